/*
 * Eases opened things into the picture and draws closed ones a little longer. `Frames` enters the
 * component in the view and notes its place, `Begin` then runs in every picture that shows it, and
 * `Show` keeps a copy of its triangles while returning them in their present pose. When `Begin` is
 * no longer called, `IsLeaving` holds for a short time and `DrawLast` draws the kept copy in its
 * leaving pose. `Forget` must come between two pictures, or the copies would pile up.
 */
#include "engine/canvas/ComesAndGoes.h"

#include <algorithm>

#include "engine/canvas/Canvases.h"
#include "engine/core/Services.h"
#include "engine/core/Time.h"
#include "engine/graphics/Graphics.h"

namespace engine {
namespace {

const Known<ComesAndGoes> known("ComesAndGoes");

constexpr double kComes = 0.22, kGoes = 0.13;  // seconds
constexpr float kSmall = 0.86f;                // the size at which what grows begins

// A little beyond its place, and back.
float Settled(float time) {
  // Runs from 0 to 1 and passes 1 on the way: 0.5 gives 1 + 0.25 * 0.35 = 1.0875.
  constexpr float kBeyond = 1.7f;
  float left = time - 1;
  return 1 + left * left * ((kBeyond + 1) * left + kBeyond);
}

}  // namespace

void ComesAndGoes::OnCreated() { Use<Canvases>().passing_.push_back(this); }
void ComesAndGoes::OnDestroyed() {
  if (Services::Current().Has<Canvases>()) std::erase(Use<Canvases>().passing_, this);
}

bool ComesAndGoes::Frames(CanvasView& view) const {
  view.passing = const_cast<ComesAndGoes*>(this);
  place_ = view.box.Bounds();
  return true;
}

void ComesAndGoes::Begin(long picture, std::pair<int, size_t> layer) {
  // Comes once for each item below it; the first of them sets the layer.
  if (picture_ == picture) return;
  if (picture_ != picture - 1) cameAt_ = Time::realNow - Time::kStep;  // in its first picture one sees it already
  picture_ = picture, layer_ = layer, wentAt_ = Time::realNow;
  float time = std::min(1.f, float((Time::realNow - cameAt_) / kComes));
  pose_ = time < 1 ? PoseOf(comes, Settled(time)) : Pose{};
}

void ComesAndGoes::Forget() {
  for (size_t i = 0; i < used_; ++i) layers_[i].vertices.clear(), layers_[i].indices.clear();
  used_ = 0;
}

bool ComesAndGoes::IsLeaving(long picture) const {
  return goes != Passing::AtOnce && picture_ >= 0 && picture_ != picture && Time::realNow - wentAt_ < kGoes;
}

ComesAndGoes::Pose ComesAndGoes::PoseOf(Passing how, float there) const {
  // Distances that take it out of the window downwards and upwards: at y 100, 200 high, in a
  // window of 1080, these are 300 and 980, so it slides down.
  float lower = place_.y + place_.height, upper = Graphics::Size().y - place_.y;
  switch (how) {
    case Passing::AtOnce: return {};
    case Passing::Fades: return {.alpha = Clamp01(there)};
    // `there` may pass 1, which lets the size overshoot while the alpha is held.
    case Passing::Grows: return {.scale = kSmall + (1 - kSmall) * there, .alpha = Clamp01(there)};
    case Passing::Slides: return {.up = (1 - there) * (lower < upper ? -lower : upper)};
  }
  return {};
}

std::span<const Vertex> ComesAndGoes::Put(std::span<const Vertex> vertices, const Pose& pose) {
  Vec2 middle = place_.Centre();
  moved_.assign(vertices.begin(), vertices.end());
  for (auto& vertex : moved_) {
    vertex.position.x = middle.x + (vertex.position.x - middle.x) * pose.scale;
    vertex.position.y = middle.y + (vertex.position.y - middle.y) * pose.scale + pose.up;
    vertex.color.a *= pose.alpha;
  }
  return moved_;
}

ComesAndGoes::Layer& ComesAndGoes::LayerFor(const Texture& page, const Material* material, const Rect* clip,
                                            size_t vertices) {
  constexpr size_t kMost = 60000;
  if (used_ > 0) {
    // Joins the last layer at most, so that the kept triangles stay in drawing order.
    Layer& last = layers_[used_ - 1];
    bool isClippedAlike = clip ? last.clip && *last.clip == *clip : !last.clip;
    // `isPlain` tells a layer without material from one whose material has gone since.
    bool looksAlike = last.page == &page && last.material == material && last.isPlain == !material;
    if (looksAlike && isClippedAlike && last.vertices.size() + vertices < kMost) return last;
  }
  if (used_ == layers_.size()) layers_.emplace_back();
  Layer& layer = layers_[used_++];
  layer.page = &page, layer.material = material, layer.isPlain = !material;
  layer.clip.reset();
  if (clip) layer.clip = *clip;
  return layer;
}

std::span<const Vertex> ComesAndGoes::Show(const Texture& page, const Material* material,
                                           std::span<const Vertex> vertices, std::span<const uint16_t> indices,
                                           const Rect* clip) {
  // Kept before the pose is applied, since `DrawLast` starts from the place of rest.
  if (goes != Passing::AtOnce) {
    Layer& layer = LayerFor(page, material, clip, vertices.size());
    size_t first = layer.vertices.size();
    layer.vertices.insert(layer.vertices.end(), vertices.begin(), vertices.end());
    for (uint16_t index : indices) layer.indices.push_back(uint16_t(first + index));
  }
  bool rests = pose_.scale == 1 && pose_.alpha == 1 && pose_.up == 0;
  return rests ? vertices : Put(vertices, pose_);
}

// Pages and looks may have gone with a scene.
void ComesAndGoes::DrawLast(Painter& painter) {
  float time = Clamp01(float((Time::realNow - wentAt_) / kGoes));
  // Starts slowly and ends fast: halfway through the time it is still 0.875 there.
  Pose pose = PoseOf(goes, 1 - time * time * time);
  for (size_t i = 0; i < used_; ++i) {
    Layer& layer = layers_[i];
    if (!layer.page || (!layer.isPlain && !layer.material)) continue;
    painter.Clip(layer.clip ? &*layer.clip : nullptr);
    painter.Triangles(*layer.page, layer.material.Get(), Put(layer.vertices, pose), layer.indices);
  }
  painter.Clip(nullptr);
}

}  // namespace engine
