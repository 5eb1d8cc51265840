#pragma once
#include <functional>
#include <memory>

#include "engine/graphics/Camera.h"
#include "engine/physics/Blade.h"
#include "engine/physics/Body2D.h"
#include "engine/physics/Collider2D.h"

namespace engine {

struct Hit2D {
  Ref<Collider2D> collider;
  Vec3 enter, exit;  // where the blade comes in and where it leaves, at the collider's depth
};

// Questions about colliders. They see everything where it is at this moment, triggers too.
using ColliderFilter = std::function<bool(Collider2D&)>;
// All that a blade touches, nearest to its start first; also what contains one of its ends, or both.
std::vector<Hit2D> LineCast(const Blade& blade, unsigned layers = kAllLayers);
// The front-most at a point of the world.
Ref<Collider2D> PointCast(Vec2 point, unsigned layers = kAllLayers, const ColliderFilter& filter = {});
// The front-most under a place of the window, as the camera sees it.
Ref<Collider2D> PointCast(const Camera& camera, Vec2 screen, unsigned layers = kAllLayers,
                          const ColliderFilter& filter = {});
// The first in space that the camera's ray through a place of the window meets, each at its own depth.
Ref<Collider2D> RayCast(const Camera& camera, Vec2 screen, unsigned layers = kAllLayers, float reach = 20);

// Two colliders that met. Each side gets one with itself as `own`; `other` is empty once it has been destroyed.
struct Contact2D {
  enum Kind { kEnter, kExit, kCollision } kind = kEnter;
  Ref<Collider2D> own, other;
  int otherObject = 0;  // its object's Id, which stays known
  Vec2 point;           // of a collision
  float speed = 0;      // with which they collided
};

// Derive a component from this too, and it hears what meets the colliders of its object. Trigger contacts need a
// trigger on one side, a body on either, and layers that notice each other; a collision needs a dynamic body.
class ContactHandler2D {
 public:
  virtual ~ContactHandler2D() = default;
  virtual void OnTriggerEnter2D(const Contact2D&) {}
  virtual void OnTriggerExit2D(const Contact2D&) {}
  virtual void OnCollisionBegin2D(const Contact2D&) {}
};

class Dynamics;

// All colliders and bodies of the running game. Which layers meet stands in `layers.lua`.
class Physics2D : public Referable {
 public:
  Physics2D();
  ~Physics2D();
  // Once a frame: bodies move, then handlers hear of all contacts that began or ended.
  void Step();

  const std::vector<Collider2D*>& Colliders() const { return colliders_; }
  const std::vector<Body2D*>& Bodies() const { return bodies_; }
  int BodyVersion() const { return bodyVersion_; }

 private:
  friend class Collider2D;
  friend class Body2D;
  int Add(Collider2D& collider);
  void Remove(Collider2D& collider) { std::erase(colliders_, &collider); }
  void Add(Body2D& body) {
    bodies_.push_back(&body);
    ++bodyVersion_;
  }
  void Remove(Body2D& body) {
    std::erase(bodies_, &body);
    ++bodyVersion_;
  }

  std::vector<Collider2D*> colliders_;  // by the time of their switching on
  std::vector<Body2D*> bodies_;
  int bodyVersion_ = 0, lastNumber_ = 0;
  std::vector<Contact2D> news_;
  std::unique_ptr<class Contacts2D> contacts_;
  std::unique_ptr<Dynamics> dynamics_;
};

}  // namespace engine
