#include <algorithm>
#include <limits>

#include "engine/core/Services.h"
#include "engine/physics/Physics2D.h"

namespace engine {
namespace {

template <class Visit> void Each(unsigned layers, Visit visit) {
  for (Collider2D* collider : Use<Physics2D>().Colliders())
    if (layers >> int(collider->object->layer) & 1) visit(*collider);
}

// What one sees where a collider is: its own sprite, one on it, or the one that it lies on.
DrawOrder OrderOf(const Collider2D& collider) {
  const Object& object = *collider.object;
  for (Where where : {Where::Here, Where::Below, Where::Above})
    if (Ref<Drawable> drawable = object.Get<Drawable>(where, false)) return drawable->Order();
  return {SortingLayer::Default, 0, object.transform.Position().z, std::numeric_limits<int>::max()};
}

// Keeps the front-most of those that it is offered; of equals the one that came last.
struct Front {
  const ColliderFilter& filter;
  Collider2D* collider = nullptr;
  DrawOrder order;
  void Offer(Collider2D& other) {
    if (filter && !filter(other)) return;
    DrawOrder its = OrderOf(other);
    if (!collider || !(its < order)) collider = &other, order = its;
  }
};

struct Ray { Vec3 from, way; };
Ray RayThrough(const Camera& camera, Vec2 screen) {
  Vec3 eye = camera.object->transform.Position();
  Rect pixels = camera.Pixels();
  Vec2 away = (screen - pixels.Centre()) / (pixels.height / 2) * std::tan(camera.fieldOfView * kDegrees / 2);
  return {eye, Normalise(camera.object->transform.World().Direction({away.x, away.y, 1}))};
}

}  // namespace

std::vector<Hit2D> LineCast(Vec2 from, Vec2 to, unsigned layers) {
  std::vector<Hit2D> hits;
  Rect box{std::min(from.x, to.x), std::min(from.y, to.y), std::fabs(to.x - from.x), std::fabs(to.y - from.y)};
  Each(layers, [&](Collider2D& collider) {
    Hit2D hit{&collider};
    if (Overlap(collider.WorldBounds(), box) && Crosses(collider.WorldPaths(), from, to, hit.enter, hit.exit)) hits.push_back(hit);
  });
  auto away = [&](const Hit2D& hit) { return Dot(hit.enter - from, to - from); };
  std::stable_sort(hits.begin(), hits.end(), [&](auto& a, auto& b) { return away(a) < away(b); });
  return hits;
}

Ref<Collider2D> PointCast(Vec2 point, unsigned layers, const ColliderFilter& filter) {
  Front front{filter};
  Each(layers, [&](Collider2D& collider) {
    if (collider.Contains(point)) front.Offer(collider);
  });
  return front.collider;
}

Ref<Collider2D> PointCast(const Camera& camera, Vec2 screen, unsigned layers, const ColliderFilter& filter) {
  Ray ray = RayThrough(camera, screen);
  Front front{filter};
  Each(layers, [&](Collider2D& collider) {
    float distance;
    if (collider.IsUnder(ray.from, ray.way, distance)) front.Offer(collider);
  });
  return front.collider;
}

Ref<Collider2D> RayCast(const Camera& camera, Vec2 screen, unsigned layers, float reach) {
  Ray ray = RayThrough(camera, screen);
  Collider2D* nearest = nullptr;
  Each(layers, [&](Collider2D& collider) {
    float distance;
    if (collider.IsUnder(ray.from, ray.way, distance) && distance <= reach) nearest = &collider, reach = distance;
  });
  return nearest;
}

}  // namespace engine
