#pragma once
#include "engine/graphics/Material.h"
#include "engine/graphics/Painter.h"
#include "engine/objects/Object.h"

namespace engine {

// Back to front.
enum class SortingLayer { FarestBG, Default, Monster, MonsterSkill, NPC };
inline std::span<const EnumName> Names(SortingLayer) {
  static const EnumName names[] = {{"FarestBG", 0}, {"Default", 1}, {"Monster", 2}, {"MonsterSkill", 3}, {"NPC", 4}};
  return names;
}

// What is drawn later lies in front: by layer, order in the layer, from far to near, then by the place in the drawing.
struct DrawOrder {
  SortingLayer layer = SortingLayer::FarestBG;
  int order = 0;
  float depth = 0;
  int rank = 0;
  bool operator<(const DrawOrder& o) const {
    if (layer != o.layer) return layer < o.layer;
    if (order != o.order) return order < o.order;
    return depth != o.depth ? depth > o.depth : rank < o.rank;
  }
};

// Everything that cameras see in the world: sprites, cut pieces, lines, texts, particles. Drawn by sorting layer,
// order in the layer, then from far to near.
class Drawable : public Component {
 public:
  Drawable();
  ~Drawable() override;

  SortingLayer sortingLayer = SortingLayer::Default;
  int order = 0;
  // The look; several may share one material.
  MaterialRef material;
  // A copy of the material that only this one uses, made at the first call. Tween only own materials.
  Material& OwnMaterial();

  bool onCanvas = false;  // set by the canvas that shows it in place of the cameras

  virtual void Draw(Painter& painter) const = 0;
  // Whether it hides what lies behind it in space, wherever that comes in the order.
  virtual bool IsSolid() const { return false; }
  // Decides between those that lie equally deep: the place in the drawing that they came from.
  virtual int Rank() const { return 0; }
  // `ahead` is where the eye looks; see `Camera::Ahead`.
  DrawOrder Order(Vec3 ahead = {0, 0, 1}) const {
    return {sortingLayer, order, Dot(object->transform.Position(), ahead), Rank()};
  }

  // All that exist, shown or not.
  static const std::vector<Drawable*>& All();

  template <class V> static void Describe(V& v) { FIELDS(sortingLayer, order, material); }

 private:
  bool ownsMaterial_ = false;
};

}  // namespace engine
