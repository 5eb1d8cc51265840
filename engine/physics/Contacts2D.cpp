/*
 * Keeps a list of collider pairs from step to step and reports what changed between them.
 * `FindMeetings` gathers candidates by overlapping boxes, and `FindCovered` by what a deep
 * collider covers from the main camera. `Update` sorts them by key and walks them alongside the
 * last step's pairs, `Examine` compares outlines where something changed, and the news goes out
 * through `Tell`.
 */
#include "engine/physics/Contacts2D.h"

#include <algorithm>
#include <limits>

#include "engine/core/Services.h"

namespace engine {

void Contacts2D::Update(const std::vector<Collider2D*>& colliders, std::vector<Contact2D>& news) {
  meetings_.clear(), now_.clear(), begun_.clear();
  FindMeetings(colliders);
  std::sort(meetings_.begin(), meetings_.end(), [](auto& a, auto& b) { return a.key < b.key; });
  auto old = before_.begin();
  auto passUpTo = [&](uint64_t key) {
    for (; old != before_.end() && old->key < key; ++old) End(*old, news);
  };
  // Both lists are in order of key. With old keys 2 and 5 and meetings 2 and 7, pair 2 is carried
  // on, 5 ends before 7 is looked at, and 7 starts blank.
  for (auto& meeting : meetings_) {
    passUpTo(meeting.key);
    bool isOld = old != before_.end() && old->key == meeting.key;
    now_.push_back(isOld ? std::move(*old++) : Pair{meeting.key});
    Examine(meeting, now_.back(), news);
  }
  passUpTo(std::numeric_limits<uint64_t>::max());
  // Held back until here so that the ends come first; indices stay good while `now_` grows.
  for (size_t begun : begun_) Tell(Contact2D::kEnter, now_[begun], news);
  std::swap(before_, now_);
}

void Contacts2D::Tell(Contact2D::Kind kind, const Pair& pair, std::vector<Contact2D>& news) {
  news.push_back({kind, pair.a, pair.b, pair.objectB});
  news.push_back({kind, pair.b, pair.a, pair.objectA});
}

void Contacts2D::End(const Pair& pair, std::vector<Contact2D>& news) {
  if (pair.touching) Tell(Contact2D::kExit, pair, news);
}

// Brings what is known about two up to date. One with a new shape, or switched on anew, begins anew.
void Contacts2D::Examine(const Meeting& meeting, Pair& pair, std::vector<Contact2D>& news) {
  Collider2D &a = *meeting.a, &b = *meeting.b;
  std::array revisions{a.Revision(), b.Revision()};
  std::array versions{a.object->transform.Version(), b.object->transform.Version()};
  bool isSame = pair.revisions == revisions;
  // A covered pair goes on past here, since the camera can move while both versions stay the same.
  if (isSame && pair.versions == versions && !meeting.isCovered) return;
  bool touches = meeting.isCovered || Overlap(a.WorldPaths(), b.WorldPaths());
  pair.revisions = revisions, pair.versions = versions;
  if (isSame && touches == pair.touching) return;
  // Tells the exit while the pair still holds its old colliders; a new shape that still touches
  // gives an exit and then an enter.
  End(pair, news);
  pair.touching = touches;
  if (!touches) return;
  pair.a = &a, pair.b = &b, pair.objectA = a.object->Id(), pair.objectB = b.object->Id();
  begun_.push_back(now_.size() - 1);
}

void Contacts2D::FindMeetings(const std::vector<Collider2D*>& colliders) {
  boxes_.clear();
  for (Collider2D* collider : colliders) {
    if (!collider->HasStarted() || collider->WorldPaths().empty()) continue;
    const Rect& box = collider->WorldBounds();
    if (collider->deep) FindCovered(*collider, colliders);
    else boxes_.push_back({box.x, box.x + box.width, box.y, box.y + box.height, collider});
  }
  std::sort(boxes_.begin(), boxes_.end(), [](auto& a, auto& b) { return a.left < b.left; });
  // Boxes are in order of their left edges, so the search from one that spans 0 to 4 stops at the
  // first that starts beyond 4.
  for (auto a = boxes_.begin(); a != boxes_.end(); ++a)
    for (auto b = a + 1; b != boxes_.end() && b->left <= a->right; ++b)
      if (a->low <= b->high && b->low <= a->high && Meet(*a->collider, *b->collider)) Add(*a->collider, *b->collider);
}

void Contacts2D::Add(Collider2D& first, Collider2D& second, bool isCovered) {
  // The lower number goes first, so that 3 with 7 and 7 with 3 both give the key 3 << 32 | 7.
  Collider2D &a = first.Number() < second.Number() ? first : second, &b = &a == &first ? second : first;
  meetings_.push_back({uint64_t(a.Number()) << 32 | uint64_t(b.Number()), &a, &b, isCovered});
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
    // With the eye at z = -10 and the deep one at 0, its outline is 20 / 10 = 2 times as large at
    // z = 10.
    float growth = (other->object->transform.Position().z - eye.z) / away;
    projected_ = deep.WorldPaths();
    for (auto& path : projected_)
      for (Vec2& p : path) p = Vec2(eye) + (p - Vec2(eye)) * growth;
    if (growth <= 0 || !Overlap(BoundsOf(projected_), other->WorldBounds()) ||
        !Overlap(projected_, other->WorldPaths()))
      continue;
    Add(deep, *other, true);
  }
}

bool Contacts2D::Meet(const Collider2D& a, const Collider2D& b) {
  if (!a.isTrigger && !b.isTrigger) return false;
  if (a.object == b.object || !Use<LayerTable>().Touch(a.object->layer, b.object->layer)) return false;
  // One body between the two is enough.
  return a.Body() || b.Body();
}

}  // namespace engine
