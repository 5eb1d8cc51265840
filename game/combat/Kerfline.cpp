#include "game/combat/Kerfline.h"

#include "engine/core/Random.h"
#include "engine/physics/Physics2D.h"
#include "engine/pools/Pools.h"
#include "engine/slicing/Scraps.h"
#include "game/combat/SlicedObjectSettings.h"
#include "game/combat/SlicesPoolManager.h"
#include "game/combat/TriggerHandler.h"
#include "game/core/Play.h"
#include "game/core/PoolConfigObjects.h"

using namespace engine;

namespace game {
namespace {

using ObjectRef = Ref<Object>;

// A full pool hands out its oldest piece, which may be the very one that is being cut.
ObjectRef TakePiece(const ObjectRef& whole) {
  for (int i = 0; i < 2; ++i) {
    ObjectRef piece = Spawn("Slices", Config<PoolConfigObjects>().gameObject, whole->transform.Position());
    if (piece != whole) return piece;
  }
  return nullptr;
}

// Small pieces fall, large ones stay as they were, a hair's breadth off the cut.
void SetSlicedObjectSettings(const ObjectRef& parent, const ObjectRef& child, const Parting& parting,
                             const Parting::Part& part, float rootArea) {
  Ref<SlicedObjectSettings> from = parent->Get<SlicedObjectSettings>(), to = child->Get<SlicedObjectSettings>();
  to->dropValue = from ? from->dropValue : SlicedObjectSettings::kDropValue;
  to->sliceable = true;
  to->isDrop = part.area <= rootArea * to->dropValue;
  if (to->isDrop) {
    DropPart(*child, parting, part);
    SlicesPoolManager::Instance().ResetSliceParent(child);
  }
  if (from && !from->sliceable) child->SetTag("Untagged");
}

bool CanBeCut(const Hit2D& hit) {
  if (!hit.collider || !hit.collider->IsRunning()) return false;
  Ref<Body2D> body = hit.collider->Body();
  return body && body->type != BodyType::Static;
}

// Right across a thing, somewhere near its middle.
Blade RandomCut(const Rect& bounds, float depth) {
  float a = Random::Float(0, 2 * kPi), b = Random::Float(0, 2 * kPi), length = bounds.width + bounds.height;
  Vec3 centre{bounds.Centre() + Vec2{bounds.width * std::sin(b), bounds.height * std::cos(b)} * 0.25f, depth};
  Vec3 way{std::sin(a) * length, std::cos(a) * length, 0};
  return {centre + way, centre - way};
}

}  // namespace

bool Kerfline::Cut(const ObjectRef& whole, const Blade& blade, KerflineSliceInfo& info) {
  Parting parting = FindParts(*whole, blade);
  if (parting.parts.size() < 2) return false;
  Scraps::Fly(*whole, parting);
  Ref<SlicedSprite> before = whole->Get<SlicedSprite>();
  for (auto& part : parting.parts) {
    ObjectRef piece = TakePiece(whole);
    if (!piece) break;
    BecomePart(*piece, *whole, parting, part);
    Ref<SlicedSprite> sliced = piece->Get<SlicedSprite>();
    sliced->rootArea = before ? before->rootArea : parting.area;
    sliced->CutsSinceParentObject = before ? before->CutsSinceParentObject + 1 : 1;
    sliced->ExplosionsSinceParentObject = before ? before->ExplosionsSinceParentObject : 0;
    SetSlicedObjectSettings(whole, piece, parting, part, sliced->rootArea);
    info.ChildObjects.push_back(piece);
  }
  if (info.ChildObjects.empty()) return false;
  if (whole->layer == Layer::Flesh) Play("cutFlesh");
  info.SlicedObject = whole;
  if (before) whole->SetParent(SlicesPoolManager::Instance().object);
  whole->SetActive(false);
  return true;
}

void Kerfline::CustomizedSliceAllSprites(const Blade& blade, Infos& slicedObjectInfo, const std::string& tag,
                                         const Slash& slash) {
  auto hits = LineCast(blade);
  std::erase_if(hits, [](auto& hit) { return !CanBeCut(hit); });
  for (auto& hit : hits) {
    auto handler = CanBeCut(hit) ? hit.collider->Body()->object->Get<TriggerHandler>() : nullptr;
    if (handler) handler->Slice(slash);
  }
  // Those who were hit may have blown their parts apart meanwhile, or may be gone.
  for (auto& hit : hits) {
    if (!CanBeCut(hit)) continue;
    ObjectRef whole = hit.collider->Body()->object;
    KerflineSliceInfo info{nullptr, hit.enter, hit.exit, {}};
    if (whole->Tag() == tag && Cut(whole, blade, info)) slicedObjectInfo.push_back(std::move(info));
  }
}

std::vector<ObjectRef> Kerfline::CutAll(const std::vector<ObjectRef>& things, const Blade& blade) {
  std::vector<ObjectRef> left;
  for (auto& thing : things) {
    KerflineSliceInfo info;
    if (Cut(thing, blade, info)) left.insert(left.end(), info.ChildObjects.begin(), info.ChildObjects.end());
    else left.push_back(thing);
  }
  return left;
}

void Kerfline::ExplodeSprite(ObjectRef sprite, int numCuts, float explosionForce, int maxExplosionDepth) {
  Ref<Collider2D> shape = sprite ? sprite->Get<Collider2D>() : nullptr;
  Ref<SlicedSprite> before = sprite ? sprite->Get<SlicedSprite>() : nullptr;
  int explosions = before ? before->ExplosionsSinceParentObject : 0;
  if (!shape || (maxExplosionDepth >= 0 && explosions >= maxExplosionDepth)) return;
  Rect bounds = shape->WorldBounds();
  Vec3 place = sprite->transform.Position();
  std::vector<ObjectRef> pieces{sprite};
  for (int i = 0; i < numCuts; ++i) pieces = CutAll(pieces, RandomCut(bounds, place.z));
  for (auto& piece : pieces) {
    if (piece == sprite) continue;
    piece->Get<SlicedSprite>()->ExplosionsSinceParentObject = explosions + 1;
    Ref<Body2D> body = piece->Get<Body2D>();
    if (explosionForce != 0) {
      body->type = BodyType::Dynamic;
      body->AddForce({0, explosionForce}, place);
    }
  }
}

}  // namespace game
