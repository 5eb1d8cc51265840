#include "engine/slicing/DestructibleSprite.h"

#include "engine/core/Services.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/physics/Body2D.h"
#include "engine/slicing/Scraps.h"

namespace engine {
namespace {

const Known<DestructibleSprite> known("DestructibleSprite");

struct Source { std::function<Ref<Object>()> make; };

Ref<Object> MakePiece() {
  if (auto& make = Use<Source>().make) return make();
  Ref<Object> piece = Create("Piece");
  piece->Add<SpriteRenderer>();
  piece->Add<Collider2D>();
  piece->Add<Body2D>();
  piece->Add<DestructibleSprite>();
  return piece;
}

// Which part stays: the one at the joint, or the largest.
size_t PartAtJoint(const Parting& parting) {
  for (size_t i = 0; i < parting.parts.size(); ++i)
    if (Contains(parting.parts[i].outline, {})) return i;
  return 0;
}

}  // namespace

void DestructibleSprite::SetSource(std::function<Ref<Object>()> source) { Use<Source>().make = std::move(source); }

void DestructibleSprite::SetDamage(float damage) {
  damage_ = damage;
  Ref<SpriteRenderer> sprite = object->Get<SpriteRenderer>();
  for (auto& look : looks_)
    if (sprite && damage_ >= look.from) sprite->picture = look.picture;
}

bool DestructibleSprite::Split(const Blade& blade) {
  if (indestructible || !IsRunning()) return false;
  Parting parting = FindParts(*object, blade, leastCut);
  if (parting.parts.size() < 2) return false;
  Ref<DestructibleSprite> self = this;
  onSplit();
  if (self) splitCalls_.Run();
  if (!self) return true;
  Scraps::Fly(*object, parting);
  size_t kept = PartAtJoint(parting);
  for (size_t i = 0; i < parting.parts.size(); ++i) {
    if (i == kept) continue;
    Ref<Object> piece = MakePiece();
    BecomePart(*piece, *object, parting, parting.parts[i]);
    DropPart(*piece, parting, parting.parts[i]);
    if (auto body = piece->Get<Body2D>()) body->velocity += push;
    if (auto again = piece->Get<DestructibleSprite>()) {
      again->indestructible = indestructible;
      again->leastCut = leastCut;
    }
  }
  KeepPart(*object, parting, parting.parts[kept]);
  return true;
}

void DestructibleSprite::OnTriggerEnter2D(const Contact2D& contact) {
  Ref<DestructibleSprite> self = this;
  onCollision(contact);
  if (self) collisionCalls_.Run();
}

void DestructibleSprite::SplitAll(const Blade& blade, unsigned layers) {
  for (auto& hit : LineCast(blade, layers))
    if (Ref<DestructibleSprite> met = hit.collider ? hit.collider->object->Get<DestructibleSprite>() : nullptr)
      met->Split(blade);
}

}  // namespace engine
