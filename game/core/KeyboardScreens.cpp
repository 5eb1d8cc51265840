#include "game/core/KeyboardScreens.h"

#include <algorithm>
#include <cmath>

#include "engine/canvas/Canvases.h"
#include "engine/core/Services.h"

namespace game {

float FarOff(engine::Vec2 from, engine::Vec2 to, engine::Vec2 way) {
  constexpr float kAside = 2.5f, kHardly = 0.1f;
  engine::Vec2 path = to - from;
  float along = path.x * way.x + path.y * way.y, aside = std::fabs(path.x * way.y) + std::fabs(path.y * way.x);
  return along <= kHardly * aside ? kNowhere : along + kAside * aside;
}

void KeyboardScreens::Add(Screen screen) {
  auto& screens = engine::Use<KeyboardScreens>().screens_;
  auto behind = std::find_if(screens.begin(), screens.end(), [&](auto& other) { return other.order < screen.order; });
  screens.insert(behind, std::move(screen));
}

engine::Ref<engine::Canvas> KeyboardScreens::CanvasOf(const engine::Object& object) {
  auto own = object.Get<engine::Canvas>();
  return own ? own : object.Get<engine::Canvas>(engine::Where::Above);
}

KeyboardScreens::Screen* KeyboardScreens::Front() {
  std::erase_if(screens_, [](auto& screen) { return !screen.owner; });
  auto front = std::find_if(screens_.begin(), screens_.end(), [](auto& screen) { return screen.isUp(); });
  return front == screens_.end() ? nullptr : &*front;
}

bool KeyboardScreens::Press(Key key) {
  Screen* front = engine::Use<KeyboardScreens>().Front();
  if (!front) return false;
  // Nobody answers a screen that he can't see yet, but he may leave it.
  if (key != Key::Exit && engine::Canvases::IsAwaited(front->canvas.Get())) return true;
  auto onKey = front->onKey;  // the list may change meanwhile
  return onKey(key);
}

bool KeyboardScreens::Hears(const engine::Referable* owner) {
  Screen* front = engine::Use<KeyboardScreens>().Front();
  return front && front->owner == owner;
}

}  // namespace game
