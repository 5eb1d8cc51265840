#pragma once
#include <array>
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
  // A collider's box, laid out so that looking for neighbours touches nothing else.
  struct Box { float left, right, low, high; Collider2D* collider; };
  // Two whose boxes meet in this step. Whom a deep one covers needs no further look.
  struct Meeting { uint64_t key; Collider2D *a, *b; bool isCovered; };
  // What was found out about two. It holds until one of them moves or gets another shape.
  struct Pair {
    uint64_t key = 0;
    std::array<int, 2> revisions{}, versions{};
    bool touching = false;
    Ref<Collider2D> a, b;  // since they touched
    int objectA = 0, objectB = 0;
  };
  void FindMeetings(const std::vector<Collider2D*>& colliders);
  void FindCovered(Collider2D& deep, const std::vector<Collider2D*>& colliders);
  static bool Meet(const Collider2D& a, const Collider2D& b);
  void Add(Collider2D& first, Collider2D& second, bool isCovered = false);
  void Examine(const Meeting& meeting, Pair& pair, std::vector<Contact2D>& news);
  static void End(const Pair& pair, std::vector<Contact2D>& news);
  static void Tell(Contact2D::Kind kind, const Pair& pair, std::vector<Contact2D>& news);

  std::vector<Box> boxes_;
  std::vector<Meeting> meetings_;
  std::vector<Pair> before_, now_;  // by key
  std::vector<size_t> begun_;       // which of them
  Outline projected_;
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
