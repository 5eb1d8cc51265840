#pragma once
#include <cstdint>

#include "engine/objects/Object.h"

namespace engine {

// A simple body in space that notices others: a sphere (`radius`), a standing capsule (`radius` and `height`) or a box.
// Most of them are things that fly at the player.
class Collider3D : public Component {
 public:
  float radius = 0.5f;
  float height = 0;  // of a capsule, with both caps
  Vec3 box;          // of a box
  Vec3 offset;

  bool Contains(Vec3 world) const;
  bool Touches(const Collider3D& other) const;
  int Number() const { return number_; }

  void OnEnabled() override;
  void OnDisabled() override;

  template <class V> static void Describe(V& v) { FIELDS(radius, height, box, offset); }

 private:
  // All three are a box with some or no extent, and everything that lies within `round` of it.
  struct Core {
    Vec3 centre, half;
    Quat turn;
    float round = 0;
    Vec3 Nearest(Vec3 p) const;
  };
  Core Now() const;
  int number_ = 0;
};

struct Contact3D {
  Ref<Collider3D> own, other;  // the other may have been switched off by its own handler, or be gone at an end
  int otherObject = 0;
};

// Derive a component from this too, and it hears what touches the Collider3D of its object.
class ContactHandler3D {
 public:
  virtual ~ContactHandler3D() = default;
  virtual void OnTriggerEnter3D(const Contact3D&) {}
  virtual void OnTriggerStay3D(const Contact3D&) {}  // every step, from the first on
  virtual void OnTriggerExit3D(const Contact3D&) {}
};

// All contacts in space. Layers notice each other as in `layers.lua`.
class Triggers3D {
 public:
  void Step();

 private:
  friend class Collider3D;
  struct Pair {
    uint64_t key;
    Ref<Collider3D> a, b;
    int objectA, objectB;
  };
  enum Kind { kEnter, kStay, kExit };
  static void Tell(const Pair& pair, Kind kind);

  std::vector<Collider3D*> colliders_;
  std::vector<Pair> before_, now_;
  int lastNumber_ = 0;
};

}  // namespace engine
