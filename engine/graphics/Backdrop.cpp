#include "engine/graphics/Backdrop.h"

#include <GLES3/gl3.h>

#include <algorithm>
#include <cstring>

#include "engine/graphics/Material.h"

namespace engine {
namespace {

constexpr int kPatience = 20;   // pictures
constexpr size_t kWorthIt = 3;  // sheets

// Sums up what a sheet would draw.
struct Sketch : Painter {
  uint64_t sum = 14695981039346656037u;
  bool canBeKept = true;

  void Add(const void* data, size_t bytes) {
    uint32_t word;
    for (size_t at = 0; at + sizeof word <= bytes; at += sizeof word) {
      std::memcpy(&word, static_cast<const char*>(data) + at, sizeof word);
      sum = (sum ^ word) * 1099511628211u;
    }
  }
  // Sheets with a look may change with time, and solid ones also write depth: neither can be kept as a picture.
  void Triangles(const Texture& page, const Material* material, std::span<const Vertex> vertices,
                 std::span<const uint16_t> indices, Paper paper) override {
    canBeKept &= paper != Paper::Solid && (!material || material == &LightMaterial());
    uint64_t kind[] = {page.id, material != nullptr, indices.size()};
    Add(kind, sizeof kind), Add(vertices.data(), vertices.size_bytes());
  }
  void Clip(const Rect*) override { canBeKept = false; }
};

struct Place { int frame, box[4]; };
Place DrawnInto() {
  Place now;
  glGetIntegerv(GL_DRAW_FRAMEBUFFER_BINDING, &now.frame);
  glGetIntegerv(GL_VIEWPORT, now.box);
  return now;
}

}  // namespace

Backdrop::~Backdrop() { glDeleteFramebuffers(1, &frame_); }

void Backdrop::Look(const Camera& camera, std::span<Drawable* const> sheets) {
  std::swap(sums_, before_);
  sums_.clear();
  Sketch sketch;
  Mat4 view = camera.View();
  Place place = DrawnInto();
  sketch.Add(&view, sizeof view);
  sketch.Add(&place.box[2], 2 * sizeof(int));
  sketch.Add(&camera.background, sizeof(Color));
  for (Drawable* sheet : sheets) {
    if (camera.Sees(*sheet)) sheet->Draw(sketch);
    if (!sketch.canBeKept) break;
    sums_.push_back(sketch.sum);
  }
  size_t same = size_t(std::mismatch(sums_.begin(), sums_.end(), before_.begin(), before_.end()).first - sums_.begin());
  least_ = std::min(least_, same), still_ = std::min(still_, same);
  if (++pictures_ < kPatience) return;
  still_ = least_, least_ = sums_.size(), pictures_ = 0;
}

size_t Backdrop::Still() const { return still_ < kWorthIt ? 0 : still_; }

size_t Backdrop::Show(Batch& batch) const {
  if (!kept_ || kept_ > sums_.size() || sums_[kept_ - 1] != keptSum_) return 0;
  batch.Show(*picture_);
  return kept_;
}

void Backdrop::Keep(size_t sheets) {
  int isSmoothed = 0;  // by the driver's own settings; from such a window no part can be copied
  glGetIntegerv(GL_SAMPLE_BUFFERS, &isSmoothed);
  if (isSmoothed) return;
  Place from = DrawnInto();
  auto [x, y, width, height] = from.box;
  if (!picture_ || picture_->width != width || picture_->height != height)
    picture_ = std::make_unique<Texture>(width, height);
  if (!frame_) glGenFramebuffers(1, &frame_);
  glBindFramebuffer(GL_DRAW_FRAMEBUFFER, frame_);
  glFramebufferTexture2D(GL_DRAW_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, picture_->id, 0);
  glDisable(GL_SCISSOR_TEST);
  glBlitFramebuffer(x, y, x + width, y + height, 0, 0, width, height, GL_COLOR_BUFFER_BIT, GL_NEAREST);
  glBindFramebuffer(GL_FRAMEBUFFER, unsigned(from.frame));
  kept_ = sheets, keptSum_ = sums_[sheets - 1];
}

}  // namespace engine
