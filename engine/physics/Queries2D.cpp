/*
 * Answers what lies under a blade, a point or a ray by asking all colliders of the wanted layers.
 * Point queries pick the front-most by drawing order through Front, RayCast the nearest by
 * distance, and LineCast returns every hit in order along the blade.
 */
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
DrawOrder OrderOf(const Collider2D& collider, Vec3 ahead) {
  const Object& object = *collider.object;
  // The order of this list decides: the object's own drawable wins over one below it, and that
  // over one above.
  for (Where where : {Where::Here, Where::Below, Where::Above})
    if (Ref<Drawable> drawable = object.Get<Drawable>(where, false)) return drawable->Order(ahead);
  return {SortingLayer::Default, 0, Dot(object.transform.Position(), ahead), std::numeric_limits<int>::max()};
}

// Keeps the front-most of those that it is offered; of equals the one that came last.
struct Front {
  const ColliderFilter& filter;
  Vec3 ahead{0, 0, 1};
  Collider2D* collider = nullptr;
  DrawOrder order;
  void Offer(Collider2D& other) {
    if (filter && !filter(other)) return;
    DrawOrder its = OrderOf(other, ahead);
    // `!(its < order)` lets an equal one replace the earlier. Colliders come in the order of their
    // switching on, so the latest wins.
    if (!collider || !(its < order)) collider = &other, order = its;
  }
};

struct Ray { Vec3 from, way; };
Ray RayThrough(const Camera& camera, Vec2 screen) {
  Vec3 eye = camera.object->transform.Position();
  Rect pixels = camera.Pixels();
  // Half the window's height stands for half the field of view. In a window of 800 by 600 with 90
  // degrees, a place 300 pixels right of the centre gives x = 1, which is 45 degrees to the side.
  Vec2 away = (screen - pixels.Centre()) / (pixels.height / 2) * std::tan(camera.fieldOfView * kDegrees / 2);
  return {eye, Normalise(camera.object->transform.World().Direction({away.x, away.y, 1}))};
}

}  // namespace

std::vector<Hit2D> LineCast(const Blade& blade, unsigned layers) {
  struct Found { float away; Hit2D hit; };
  std::vector<Found> found;
  Each(layers, [&](Collider2D& collider) {
    const Transform& sheet = collider.object->transform;
    Vec2 from, to, enter, exit;
    if (!blade.On(sheet, from, to) || !Crosses(collider.Paths(), from, to, enter, exit)) return;
    // Measured as a share of the blade on this collider's own sheet, 0 at its start, so that hits
    // on different sheets can be compared. The lower limit keeps a blade without length from
    // dividing by zero.
    found.push_back({Length(enter - from) / std::max(Length(to - from), 1e-9f),
                     {&collider, sheet.ToWorld(enter), sheet.ToWorld(exit)}});
  });
  // Stable, so that colliders which all contain the start, each with 0, stay in the order of their
  // switching on.
  std::stable_sort(found.begin(), found.end(), [&](auto& a, auto& b) { return a.away < b.away; });
  std::vector<Hit2D> hits;
  for (auto& one : found) hits.push_back(std::move(one.hit));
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
  Front front{filter, camera.Ahead()};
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
    // `reach` shrinks to each hit, so whatever is found later has to be at least as near.
    if (collider.IsUnder(ray.from, ray.way, distance) && distance <= reach) nearest = &collider, reach = distance;
  });
  return nearest;
}

}  // namespace engine
