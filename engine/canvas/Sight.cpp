#include "engine/canvas/Sight.h"

#include "engine/canvas/Canvases.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/Graphics.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/input/Pointers.h"
#include "engine/objects/World.h"
#include "engine/text/WorldText.h"

namespace engine {
namespace {

bool IsRelated(const Object& a, const Object& b) { return a.IsSameOrBelow(&b) || b.IsSameOrBelow(&a); }

bool IsAwaited(const Object& object) {
  return Canvases::IsAwaited(object.Get<Canvas>().Get()) || (object.Parent() && IsAwaited(*object.Parent()));
}

bool Answers(const Object& object) {
  for (auto& component : object.All<Component>())
    if (dynamic_cast<PointerHandler*>(component.Get())) return true;
  return false;
}

// A thing that answers to touches counts as seen only where a touch would reach it.
bool IsReached(const Object& object, Vec2 at) {
  Vec2 window = Graphics::Size();
  if (!Rect{0, 0, window.x, window.y}.Contains(at) || Use<Canvases>().Covers(at)) return false;
  if (!Answers(object)) return true;
  Ref<Object> touched = Use<Pointers>().Under(at);
  return touched && IsRelated(*touched, object);
}

// Whether the thing itself lies there. A touch beside it may reach it as well.
bool IsThere(const Object& object, Vec2 at) {
  Ref<Object> thing = Use<Pointers>().InWorld(at);
  return !Answers(object) || (thing && IsRelated(*thing, object));
}

// The middle of a thing, or some other part of it that isn't hidden. Where all of it is, a place beside it does.
std::optional<Vec2> SpotOn(const Object& object, Rect box) {
  Ref<Camera> camera = Camera::Main();
  if (!camera) return {};
  auto at = [&](float x, float y) {
    return camera->WorldToScreen(object.transform.ToWorld({box.x + box.width * x, box.y + box.height * y}));
  };
  std::optional<Vec2> beside;
  auto isOn = [&](Vec2 spot) {
    if (!IsReached(object, spot)) return false;
    if (IsThere(object, spot)) return true;
    if (!beside) beside = spot;
    return false;
  };
  if (isOn(at(0.5f, 0.5f))) return at(0.5f, 0.5f);
  for (float y : {0.35f, 0.65f, 0.2f, 0.8f, 0.05f, 0.95f})
    for (float x : {0.5f, 0.35f, 0.65f, 0.2f, 0.8f, 0.05f, 0.95f})
      if (isOn(at(x, y))) return at(x, y);
  return beside;
}

}  // namespace

std::optional<Vec2> FindSeen(const std::string& thing) {
  if (auto shown = Use<Canvases>().FindReadable(thing)) return shown->box.Centre();
  for (auto& text : AllOf<WorldText>())
    if (text->IsRunning() && text->color.a > 0.05f && WithoutColors(text->Words()) == thing)
      return SpotOn(*text->object, {});
  Ref<Object> object = Find(thing);
  return object ? FindSeen(*object) : std::nullopt;
}

std::optional<Vec2> FindSeen(const Object& object) {
  if (Box box; Use<Canvases>().BoxOf(object, box)) {
    Ref<Object> touched = IsAwaited(object) ? nullptr : Use<Pointers>().Under(box.Centre());
    return touched && IsRelated(*touched, object) ? std::optional(box.Centre()) : std::nullopt;
  }
  Ref<SpriteRenderer> sprite = object.Get<SpriteRenderer>();
  if (sprite && (!sprite->IsRunning() || sprite->color.a < 0.05f)) return {};
  return SpotOn(object, sprite ? sprite->LocalBounds() : Rect{});
}

}  // namespace engine
