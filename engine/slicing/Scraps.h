#pragma once
#include "engine/graphics/Drawable.h"
#include "engine/graphics/Picture.h"
#include "engine/slicing/Parting.h"

namespace engine {

// Chips of paper that fly from a cut, torn out of the very picture that was cut; some show their white side.
class Scraps : public Drawable {
 public:
  // Call it while the whole still shows its picture.
  static void Fly(const Object& whole, const Parting& parting);

  void OnFrame() override;
  void Draw(Painter& painter) const override;
  template <class V> static void Describe(V&) {}

 private:
  struct Chip {
    Vec3 place, speed;
    Vec2 corners[3], uv[3];
    float turn = 0, spin = 0, life = 1;
    bool white = false;
  };
  // All chips of one cut share a picture, which goes with the last of them.
  struct Burst {
    Picture picture;
    Color color;
    std::vector<Chip> chips;
  };
  void Add(Burst& burst, const class SpriteRenderer& sprite, Vec2 at, Vec2 away);
  float Between(float a, float b);

  std::vector<Burst> bursts_;
  unsigned chance_ = 7;
};

}  // namespace engine
