#include "engine/physics/Contacts2D.h"

#include <algorithm>

#include "engine/core/Services.h"

namespace engine {

void Contacts2D::Update(const std::vector<Collider2D*>& colliders, std::vector<Contact2D>& news) {
  now_.clear();
  FindPairs(colliders);
  std::sort(now_.begin(), now_.end(), [](auto& a, auto& b) { return a.key < b.key; });
  auto tell = [&](const Pair& pair, Contact2D::Kind kind) {
    news.push_back({kind, pair.a, pair.b, pair.objectB});
    news.push_back({kind, pair.b, pair.a, pair.objectA});
  };
  auto same = [](const Pair& a, const Pair& b) { return a.revisions[0] == b.revisions[0] && a.revisions[1] == b.revisions[1]; };
  // Both lists run in the same order: ends come before beginnings.
  size_t next = 0;
  for (auto& old : before_) {
    while (next < now_.size() && now_[next].key < old.key) ++next;
    bool goesOn = next < now_.size() && now_[next].key == old.key && now_[next].touching && same(old, now_[next]);
    if (old.touching && !goesOn) tell(old, Contact2D::kExit);
  }
  next = 0;
  for (auto& pair : now_) {
    while (next < before_.size() && before_[next].key < pair.key) ++next;
    bool wasThere = next < before_.size() && before_[next].key == pair.key && before_[next].touching && same(before_[next], pair);
    if (pair.touching && !wasThere) tell(pair, Contact2D::kEnter);
  }
  std::swap(before_, now_);
}

void Contacts2D::FindPairs(const std::vector<Collider2D*>& colliders) {
  edges_.clear();
  for (Collider2D* collider : colliders) {
    const Rect& box = collider->WorldBounds();
    if (!collider->WorldPaths().empty()) edges_.push_back({box.x, box.x + box.width, collider});
  }
  std::sort(edges_.begin(), edges_.end(), [](auto& a, auto& b) { return a.low < b.low; });
  for (size_t i = 0; i < edges_.size(); ++i)
    for (size_t k = i + 1; k < edges_.size() && edges_[k].low <= edges_[i].high; ++k) Examine(*edges_[i].collider, *edges_[k].collider);
}

void Contacts2D::Examine(Collider2D& first, Collider2D& second) {
  if (!first.isTrigger && !second.isTrigger) return;
  if (!Overlap(first.WorldBounds(), second.WorldBounds()) || first.object == second.object) return;
  if (!Use<LayerTable>().Touch(first.object->layer, second.object->layer) || !(first.Body() || second.Body())) return;
  Collider2D &a = first.Number() < second.Number() ? first : second, &b = &a == &first ? second : first;
  Pair pair{uint64_t(a.Number()) << 32 | uint64_t(b.Number()), &a, &b, a.object->Id(), b.object->Id(),
            {a.Revision(), b.Revision()}, {a.object->transform.Version(), b.object->transform.Version()}};
  auto old = std::lower_bound(before_.begin(), before_.end(), pair.key, [](auto& p, uint64_t key) { return p.key < key; });
  bool known = old != before_.end() && old->key == pair.key && std::equal(pair.revisions, pair.revisions + 2, old->revisions) &&
               std::equal(pair.versions, pair.versions + 2, old->versions);
  pair.touching = known ? old->touching : Overlap(a.WorldPaths(), b.WorldPaths());
  now_.push_back(std::move(pair));
}

}  // namespace engine
