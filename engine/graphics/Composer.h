#pragma once
#include <vector>

#include "engine/graphics/Composition.h"
#include "engine/graphics/Program.h"
#include "engine/graphics/ScreenPrograms.h"
#include "engine/graphics/Texture.h"

namespace engine {

// Carries out the composition on the graphics card: a chain of smaller copies, then one pass over the picture.
class Composer {
 public:
  Composer();
  ~Composer();
  // Everything drawn from now on goes into a picture of that size. In a deep one solid surfaces hide what lies behind
  // them ...
  void Begin(int width, int height, bool isDeep = false);
  // ... which this brings to a part of the window, with all effects.
  void Finish(const Composition& look, const Rect& pixels);
  void SetTable(const ColorTable& table);
  // The picture as it was drawn.
  const Texture& Picture() const { return *targets_[0].picture; }
  // While nobody watches: readies one more of the effects that talks and fights begin with, which takes a while.
  void MakeAhead(Vec2 window);

 private:
  struct Target { std::unique_ptr<Texture> picture; unsigned frame = 0; };
  Target& Sized(size_t index, int width, int height);
  void Copy(const Target& from, const Target& to);
  const Target& Shrink(const Composition& look);
  void Cover();
  Program& ProgramFor(int parts);

  Program copy_;
  std::vector<std::unique_ptr<Program>> compose_{kScreenVariants};  // by their parts
  unsigned array_ = 0, table_ = 0, depth_ = 0;
  Vec2 deep_;  // the size of the picture that depth was last kept for
  std::vector<Target> targets_{6};
};

}  // namespace engine
