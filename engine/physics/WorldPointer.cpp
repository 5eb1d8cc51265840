#include "engine/physics/WorldPointer.h"

#include "engine/core/Services.h"
#include "engine/input/Input.h"
#include "engine/physics/Physics2D.h"

namespace engine {

static Component* Listener(const Object& object) {
  for (auto& component : object.Components())
    if (component->IsRunning() && dynamic_cast<PointerHandler*>(component.get())) return component.get();
  return nullptr;
}

static Ref<Component> Touched(Vec2 screen) {
  Ref<Camera> camera = WorldPointer::IsOn() ? Camera::Main() : nullptr;
  if (!camera) return nullptr;
  Ref<Collider2D> front = PointCast(*camera, screen, kAllLayers,
                                    [](Collider2D& c) { return Listener(*c.object) != nullptr; });
  return front ? Listener(*front->object) : nullptr;
}

void WorldPointer::Connect() { Input::AddSurface(0, Touched); }
void WorldPointer::SetOn(bool on) { Use<WorldPointer>().on_ = on; }
bool WorldPointer::IsOn() { return Use<WorldPointer>().on_; }

}  // namespace engine
