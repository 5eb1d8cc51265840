#include "engine/physics/Contacts2D.h"

#include <algorithm>

#include "engine/core/Services.h"

namespace engine {

// Each pair that touches in one list and not, or not in the same shapes, in the other. Both are sorted.
template <class Pairs, class Tell> static void EachOnlyIn(const Pairs& pairs, const Pairs& others, Tell tell) {
  size_t next = 0;
  for (auto& pair : pairs) {
    while (next < others.size() && others[next].key < pair.key) ++next;
    bool inBoth = next < others.size() && others[next].key == pair.key && others[next].touching &&
                  std::equal(pair.revisions, pair.revisions + 2, others[next].revisions);
    if (pair.touching && !inBoth) tell(pair);
  }
}

void Contacts2D::Update(const std::vector<Collider2D*>& colliders, std::vector<Contact2D>& news) {
  now_.clear();
  FindPairs(colliders);
  std::sort(now_.begin(), now_.end(), [](auto& a, auto& b) { return a.key < b.key; });
  auto tell = [&](Contact2D::Kind kind) {
    return [&news, kind](const Pair& pair) {
      news.push_back({kind, pair.a, pair.b, pair.objectB});
      news.push_back({kind, pair.b, pair.a, pair.objectA});
    };
  };
  EachOnlyIn(before_, now_, tell(Contact2D::kExit));
  EachOnlyIn(now_, before_, tell(Contact2D::kEnter));
  std::swap(before_, now_);
}

void Contacts2D::FindPairs(const std::vector<Collider2D*>& colliders) {
  edges_.clear();
  for (Collider2D* collider : colliders) {
    if (!collider->HasStarted() || collider->WorldPaths().empty()) continue;
    const Rect& box = collider->WorldBounds();
    if (collider->deep) FindCovered(*collider, colliders);
    else edges_.push_back({box.x, box.x + box.width, collider});
  }
  std::sort(edges_.begin(), edges_.end(), [](auto& a, auto& b) { return a.low < b.low; });
  for (size_t i = 0; i < edges_.size(); ++i)
    for (size_t k = i + 1; k < edges_.size() && edges_[k].low <= edges_[i].high; ++k)
      Examine(*edges_[i].collider, *edges_[k].collider);
}

// Lays the outline over each of the others as the main camera sees it.
void Contacts2D::FindCovered(Collider2D& deep, const std::vector<Collider2D*>& colliders) {
  Ref<Camera> camera = Camera::Main();
  if (!camera) return;
  Vec3 eye = camera->object->transform.Position();
  float away = deep.object->transform.Position().z - eye.z;
  for (Collider2D* other : colliders) {
    if (other->deep || !other->HasStarted() || other->WorldPaths().empty() || !Meet(deep, *other) || away <= 0)
      continue;
    float growth = (other->object->transform.Position().z - eye.z) / away;
    projected_ = deep.WorldPaths();
    for (auto& path : projected_)
      for (Vec2& p : path) p = Vec2(eye) + (p - Vec2(eye)) * growth;
    if (growth <= 0 || !Overlap(BoundsOf(projected_), other->WorldBounds()) ||
        !Overlap(projected_, other->WorldPaths()))
      continue;
    now_.push_back(MakePair(deep, *other));
    now_.back().touching = true;
  }
}

bool Contacts2D::Meet(const Collider2D& a, const Collider2D& b) {
  if (!a.isTrigger && !b.isTrigger) return false;
  if (a.object == b.object || !Use<LayerTable>().Touch(a.object->layer, b.object->layer)) return false;
  return a.Body() || b.Body();
}

Contacts2D::Pair Contacts2D::MakePair(Collider2D& first, Collider2D& second) const {
  Collider2D &a = first.Number() < second.Number() ? first : second, &b = &a == &first ? second : first;
  return {uint64_t(a.Number()) << 32 | uint64_t(b.Number()), &a, &b, a.object->Id(), b.object->Id(),
          {a.Revision(), b.Revision()}, {a.object->transform.Version(), b.object->transform.Version()}};
}

void Contacts2D::Examine(Collider2D& first, Collider2D& second) {
  if (!Overlap(first.WorldBounds(), second.WorldBounds()) || !Meet(first, second)) return;
  Pair pair = MakePair(first, second);
  auto old = std::lower_bound(before_.begin(), before_.end(), pair.key,
                              [](auto& p, uint64_t key) { return p.key < key; });
  bool known = old != before_.end() && old->key == pair.key &&
               std::equal(pair.revisions, pair.revisions + 2, old->revisions) &&
               std::equal(pair.versions, pair.versions + 2, old->versions);
  pair.touching = known ? old->touching : Overlap(first.WorldPaths(), second.WorldPaths());
  now_.push_back(std::move(pair));
}

}  // namespace engine
