#pragma once
#include "engine/objects/Calls.h"
#include "engine/physics/Physics2D.h"

namespace engine {

// A prop that falls apart where the blade goes through: apples, mats, doors. What it hangs or stands on (the joint of
// its picture) keeps its part in place; the rest falls. Damage that doesn't cut chooses another picture.
class DestructibleSprite : public Component, public ContactHandler2D {
 public:
  bool indestructible = false;
  // For whoever aims with keys: a stalk in a field is passed by, what is left of a mat is cut on, and a stroke may go
  // farther than through the thing itself (half of it, in units).
  bool isOneOfMany = false, isCutAgain = false;
  float reach = 0;
  // How much of the way through it a blade must go; a large prop need not be crossed from end to end.
  float leastCut = 0.5f;
  Vec2 push;  // the way in which pieces fall, besides down; units a second
  // Just before it falls apart; whoever makes it indestructible now spares the pieces.
  Event<> onSplit;
  // Something touched its collider, such as the released slash.
  Event<const Contact2D&> onCollision;

  float Damage() const { return damage_; }
  void SetDamage(float damage);
  // False when the blade only scratches it, or it can't be cut.
  bool Split(const Blade& blade);
  // Splits all that a blade meets on some layers.
  static void SplitAll(const Blade& blade, unsigned layers = kAllLayers);
  // Where the pieces come from: objects with SpriteRenderer, Collider2D, Body2D and DestructibleSprite.
  static void SetSource(std::function<Ref<Object>()> source);

  void OnTriggerEnter2D(const Contact2D& contact) override;

  // The pictures that it shows from some damage on, least first.
  struct Look {
    float from = 0;
    Picture picture;
    template <class V> static void Describe(V& v) { FIELDS(from, picture); }
  };
  template <class V> static void Describe(V& v) {
    FIELDS(indestructible, isOneOfMany, isCutAgain, reach, leastCut, push);
    v.Field("damage", &DestructibleSprite::damage_);
    v.Field("looks", &DestructibleSprite::looks_);
    v.Field("onSplit", &DestructibleSprite::splitCalls_);
    v.Field("onCollision", &DestructibleSprite::collisionCalls_);
  }

 private:
  float damage_ = 0;
  std::vector<Look> looks_;
  Calls splitCalls_, collisionCalls_;
};

}  // namespace engine
