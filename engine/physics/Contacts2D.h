#pragma once
#include <cstdint>
#include <vector>

#include "engine/physics/Physics2D.h"

namespace engine {

// Finds out which colliders began or ceased to touch since the last step.
class Contacts2D {
 public:
  // Appends what a step brought, once for each side: ends before beginnings.
  void Update(const std::vector<Collider2D*>& colliders, std::vector<Contact2D>& news);

 private:
  // Two whose boxes meet. What was found out about them holds until one of them moves or gets another shape.
  struct Pair {
    uint64_t key = 0;
    Ref<Collider2D> a, b;
    int objectA = 0, objectB = 0;
    int revisions[2] = {}, versions[2] = {};
    bool touching = false;
  };
  void FindPairs(const std::vector<Collider2D*>& colliders);
  void FindCovered(Collider2D& deep, const std::vector<Collider2D*>& colliders);
  static bool Meet(const Collider2D& a, const Collider2D& b);
  Pair MakePair(Collider2D& a, Collider2D& b) const;
  void Examine(Collider2D& a, Collider2D& b);

  struct Edge { float low, high; Collider2D* collider; };
  std::vector<Edge> edges_;
  Outline projected_;
  std::vector<Pair> before_, now_;
};

// Which layers notice each other and which bump into each other, from `layers.lua`. One that the file doesn't name
// meets all that don't refuse it.
class LayerTable {
 public:
  LayerTable();
  bool Touch(Layer a, Layer b) const { return Meet(touch_, a, b); }
  bool Push(Layer a, Layer b) const { return Meet(push_, a, b); }
  unsigned PushMask(Layer a) const;

 private:
  static constexpr int kLayers = 8;
  static bool Meet(const unsigned (&masks)[kLayers], Layer a, Layer b) {
    return masks[int(a)] >> int(b) & masks[int(b)] >> int(a) & 1;
  }
  unsigned touch_[kLayers], push_[kLayers];
};

}  // namespace engine
