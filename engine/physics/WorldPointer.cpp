/*
 * Finds the component that hears the pointer at a place of the window. The cast through the main
 * camera passes over colliders whose own object has no running PointerHandler, so they don't cover
 * a listener behind them. When a touch meets nothing, the same cast is tried on rings around it.
 * Connect offers this search to Input as a surface, and while the switch is off the answer is
 * null.
 */
#include "engine/physics/WorldPointer.h"

#include "engine/core/Services.h"
#include "engine/graphics/Graphics.h"
#include "engine/input/Input.h"
#include "engine/physics/Physics2D.h"

namespace engine {

static Component* Listener(const Object& object) {
  for (auto& component : object.Components())
    if (component->IsRunning() && dynamic_cast<PointerHandler*>(component.get())) return component.get();
  return nullptr;
}

static Component* At(const Camera& camera, Vec2 screen) {
  Ref<Collider2D> front = PointCast(camera, screen, kAllLayers,
                                    [](Collider2D& c) { return Listener(*c.object) != nullptr; });
  return front ? Listener(*front->object) : nullptr;
}

// A finger is thick and hides what it aims at: where it meets nothing, it means the nearest thing around.
static Component* Around(const Camera& camera, Vec2 screen) {
  constexpr float kReach = 50.f / 1080;  // of the picture's height
  constexpr int kRings = 4, kWays = 12;
  for (int i = 0; i < kRings * kWays; ++i) {
    // The quotient picks the ring, the remainder the direction. With a height of 1080, i = 13
    // looks 25 away at 30 degrees. Inner rings come first, so a closer ring wins.
    float away = Graphics::Size().y * kReach * float(1 + i / kWays) / kRings, turn = float(i % kWays) * 2 * kPi / kWays;
    if (Component* found = At(camera, screen + Vec2{std::cos(turn), std::sin(turn)} * away)) return found;
  }
  return nullptr;
}

Ref<Component> WorldPointer::At(Vec2 screen, bool isExact) {
  Ref<Camera> camera = IsOn() ? Camera::Main() : nullptr;
  if (!camera) return nullptr;
  Component* found = engine::At(*camera, screen);
  return found || isExact || Input::CurrentDevice() != Device::Touch ? found : Around(*camera, screen);
}

void WorldPointer::Connect() { Input::AddSurface(0, [](Vec2 screen) { return At(screen); }); }
void WorldPointer::SetOn(bool on) { Use<WorldPointer>().on_ = on; }
bool WorldPointer::IsOn() { return Use<WorldPointer>().on_; }

}  // namespace engine
