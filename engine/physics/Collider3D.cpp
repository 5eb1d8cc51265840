/*
 * Tests spheres, capsules and boxes against each other and tells the components on both objects
 * about it. `Now` reduces each shape to a turned box with a round margin, so that one distance
 * test serves them all. `Step` collects the touching pairs, compares them by key with those of the
 * step before, and hands ends, beginnings and lasting contacts to `Tell`.
 */
#include "engine/physics/Collider3D.h"

#include <algorithm>

#include "engine/core/Services.h"
#include "engine/data/Type.h"
#include "engine/physics/Contacts2D.h"

namespace engine {

static const Known<Collider3D> collider("Collider3D");

void Collider3D::OnEnabled() {
  auto& all = Use<Triggers3D>();
  // Numbers rise in the order of `colliders_`, so a pair has the same key in each step; a collider
  // switched on again gets a new number and begins new contacts.
  number_ = ++all.lastNumber_;
  all.colliders_.push_back(this);
}
void Collider3D::OnDisabled() { std::erase(Use<Triggers3D>().colliders_, this); }

Vec3 Collider3D::Core::Nearest(Vec3 p) const {
  // In the box's own axes the nearest point is a plain clamp: with a half width of 1, an x of 3
  // becomes 1.
  Vec3 own = turn.Inverse() * (p - centre);
  return centre +
         turn * Vec3{Clamp(own.x, -half.x, half.x), Clamp(own.y, -half.y, half.y), Clamp(own.z, -half.z, half.z)};
}

Collider3D::Core Collider3D::Now() const {
  const Transform& place = object->transform;
  Vec3 scale = place.Scale();
  scale = {std::fabs(scale.x), std::fabs(scale.y), std::fabs(scale.z)};
  Core core{place.ToWorld(offset), {}, place.Rotation()};
  if (!Same(box, Vec3{})) core.half = Vec3{box.x * scale.x, box.y * scale.y, box.z * scale.z} / 2;
  else {
    core.round = radius * std::max({scale.x, scale.y, scale.z});
    // Half the height without the cap: height 4, radius 0.5 and no scaling leave 2 - 0.5 = 1.5. A
    // height of 0 leaves 0, which is a sphere.
    core.half.y = std::max(0.f, height * scale.y / 2 - core.round);
  }
  return core;
}

bool Collider3D::Contains(Vec3 world) const {
  Core core = Now();
  return Length(core.Nearest(world) - world) <= core.round + 1e-4f;
}

// Going to and fro between the nearest points of two round bodies ends where they are closest.
bool Collider3D::Touches(const Collider3D& other) const {
  Core a = Now(), b = other.Now();
  float reach = a.round + b.round + 1e-3f;
  if (Length(a.centre - b.centre) > Length(a.half) + Length(b.half) + reach) return false;
  Vec3 onA = a.centre, onB;
  for (int i = 0; i < 24; ++i) {
    onB = b.Nearest(onA);
    if (Length(onA - onB) <= reach) return true;
    Vec3 next = a.Nearest(onB);
    // The points have stopped moving while still too far apart, so more rounds would change
    // nothing.
    if (Same(next, onA)) return false;
    onA = next;
  }
  return Length(onA - onB) <= reach;
}

void Triggers3D::Tell(const Pair& pair, Kind kind) {
  for (bool first : {true, false}) {
    Contact3D contact{first ? pair.a : pair.b, first ? pair.b : pair.a, first ? pair.objectB : pair.objectA};
    if (!contact.own) continue;
    Ref<Object> object = contact.own->object;
    // The object and the number of components are looked at anew each time round, since a handler
    // may change both.
    for (size_t i = 0; object && i < object->Components().size(); ++i) {
      Component* component = object->Components()[i].get();
      auto* handler = component->IsRunning() ? dynamic_cast<ContactHandler3D*>(component) : nullptr;
      if (!handler) continue;
      if (kind == kEnter) handler->OnTriggerEnter3D(contact);
      else if (kind == kStay) handler->OnTriggerStay3D(contact);
      else handler->OnTriggerExit3D(contact);
    }
  }
}

void Triggers3D::Step() {
  now_.clear();
  auto& layers = Use<LayerTable>();
  for (size_t i = 0; i < colliders_.size(); ++i)
    for (size_t k = i + 1; k < colliders_.size(); ++k) {
      Collider3D &a = *colliders_[i], &b = *colliders_[k];
      if (!a.HasStarted() || !b.HasStarted() || a.object == b.object) continue;
      if (!layers.Touch(a.object->layer, b.object->layer) || !a.Touches(b)) continue;
      now_.push_back({uint64_t(a.Number()) << 32 | uint64_t(b.Number()), &a, &b, a.object->Id(), b.object->Id()});
    }
  auto holds = [](const std::vector<Pair>& pairs, uint64_t key) {
    return std::any_of(pairs.begin(), pairs.end(), [&](auto& pair) { return pair.key == key; });
  };
  // From here on `before_` holds this step's pairs and `now_` those of the last.
  std::swap(now_, before_);  // handlers may begin new contacts, which are news for the next step
  for (auto& old : now_)
    if (!holds(before_, old.key)) Tell(old, kExit);
  for (size_t i = 0; i < before_.size(); ++i) {
    if (!holds(now_, before_[i].key)) Tell(before_[i], kEnter);
    Tell(before_[i], kStay);
  }
}

}  // namespace engine
