/*
 * Builds tweens of looks by handing `Change` a target, an end value and a way to read and write
 * it: a member, a getter with its setter, or two lambdas. `Change` then aims the tween at the
 * target and registers it.
 */
#pragma once
#include "engine/canvas/Image.h"
#include "engine/canvas/Label.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/tweens/Sequence.h"

// Tweens of how things look: sprites, images, texts, materials, cameras, canvases.
namespace engine {

template <class T> concept Coloured = requires(T t) { t.color.a; };

// To an alpha.
template <Coloured T> Tween Fade(Ref<T> t, float alpha, double time) {
  auto get = [t = t.Get()] { return t->color.a; };
  // Writes the alpha alone and leaves the other parts as they are; `Tint` writes the whole color,
  // alpha included, so the two compete on one target.
  auto set = [t = t.Get()](float a) { t->color.a = a; };
  return Change<float>(t, get, set, alpha, time);
}
inline Tween Fade(Ref<CanvasGroup> t, float alpha, double time) { return Change<&CanvasGroup::alpha>(t, alpha, time); }
template <Coloured T> Tween Tint(Ref<T> t, Color color, double time) { return Change<&T::color>(t, color, time); }

inline Tween FillAmount(Ref<Image> t, float fill, double time) {
  return Change<&Image::Fill, &Image::SetFill>(t, fill, time);
}
inline Tween MoveAnchored(Ref<Layout> t, Vec2 to, double time) { return Change<&Layout::position>(t, to, time); }
inline Tween MoveAnchored(Ref<Layout> t, Axis axis, float to, double time) {
  // Gives out one coordinate by reference, so that tweens of X and Y can run side by side. Any
  // axis but X means Y.
  auto part = [t = t.Get(), axis]() -> float& { return axis == Axis::X ? t->position.x : t->position.y; };
  return Change<float>(t, [part] { return part(); }, [part](float v) { part() = v; }, to, time);
}
inline Tween FieldOfView(Ref<Camera> t, float degrees, double time) {
  return Change<&Camera::fieldOfView>(t, degrees, time);
}

// A material's own value; take `OwnMaterial()` of whoever wears it.
inline Tween MaterialFloat(Material& material, const std::string& name, float to, double time) {
  // The name is copied because the lambdas outlive this call; the material is only referred to.
  auto get = [&material, name] { return material.GetFloat(name); };
  auto set = [&material, name](float v) { material.SetFloat(name, v); };
  return Change<float>(Ref<Material>(&material), get, set, to, time);
}

}  // namespace engine
