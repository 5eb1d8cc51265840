#pragma once
#include "engine/canvas/Label.h"
#include "engine/canvas/Image.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/tweens/Sequence.h"

// Changes of how things look: sprites, images, texts, materials, cameras, canvases.
namespace engine {

template <class T> concept Coloured = requires(T t) { t.color.a; };

// To an alpha.
template <Coloured T> Tween Fade(Ref<T> t, float alpha, double time) {
  return Change<float>(t, [=] { return t->color.a; }, [=](float a) { t->color.a = a; }, alpha, time);
}
inline Tween Fade(Ref<CanvasGroup> t, float alpha, double time) {
  return Change<float>(t, [=] { return t->alpha; }, [=](float a) { t->alpha = a; }, alpha, time);
}
template <Coloured T> Tween Tint(Ref<T> t, Color color, double time) {
  return Change<Color>(t, [=] { return t->color; }, [=](Color c) { t->color = c; }, color, time);
}
inline Tween FillAmount(Ref<Image> t, float fill, double time) {
  return Change<float>(t, [=] { return t->Fill(); }, [=](float f) { t->SetFill(f); }, fill, time);
}
inline Tween MoveAnchored(Ref<Layout> t, Vec2 to, double time) {
  return Change<Vec2>(t, [=] { return t->position; }, [=](Vec2 p) { t->position = p; }, to, time);
}
inline Tween Resize(Ref<Layout> t, Vec2 to, double time) {
  return Change<Vec2>(t, [=] { return t->size; }, [=](Vec2 s) { t->size = s; }, to, time);
}
inline Tween FieldOfView(Ref<Camera> t, float degrees, double time) {
  return Change<float>(t, [=] { return t->fieldOfView; }, [=](float f) { t->fieldOfView = f; }, degrees, time);
}
// A material's own value; take `OwnMaterial()` of whoever wears it.
inline Tween MaterialFloat(Material& material, const std::string& name, float to, double time) {
  Ref<Material> m(&material);
  return Change<float>(m, [=] { return m->GetFloat(name); }, [=](float v) { m->SetFloat(name, v); }, to, time);
}
inline Tween MaterialVector(Material& material, const std::string& name, Color to, double time) {
  Ref<Material> m(&material);
  return Change<Color>(m, [=] { return m->GetVector(name); }, [=](Color v) { m->SetVector(name, v); }, to, time);
}

}  // namespace engine
