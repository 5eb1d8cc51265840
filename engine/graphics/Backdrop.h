#pragma once
#include <span>
#include <vector>

#include "engine/graphics/Batch.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/Texture.h"

namespace engine {

// The sheets of a scene that stand still, from the farthest to the first that moves, are drawn once and kept as a
// picture. Every frame asks in this order: Look, Show, and when there is more to keep, Keep.
class Backdrop {
 public:
  ~Backdrop();
  // Finds out which of the sheets are as they were. They come from back to front.
  void Look(const Camera& camera, std::span<Drawable* const> sheets);
  // Brings the kept picture to where is drawn now, and says how many sheets that spares.
  size_t Show(Batch& batch) const;
  // How many sheets have stood still for long enough; 0 when they aren't worth a picture.
  size_t Still() const;
  // Takes what has been drawn: so many sheets, and nothing else.
  void Keep(size_t sheets);

 private:
  // How the first, the first two, three ... sheets look, in this picture and the last.
  std::vector<uint64_t> sums_, before_;
  size_t still_ = 0, least_ = 0;
  int pictures_ = 0;  // seen since it was last decided what stands still
  size_t kept_ = 0;
  uint64_t keptSum_ = 0;
  std::unique_ptr<Texture> picture_;
  unsigned frame_ = 0;
};

}  // namespace engine
