#include "game/core/KeyboardScreens.h"

#include <cmath>

#include "engine/canvas/Canvases.h"

namespace game {

float FarOff(engine::Vec2 from, engine::Vec2 to, engine::Vec2 way) {
  constexpr float kAside = 2.5f, kHardly = 0.1f;
  engine::Vec2 path = to - from;
  float along = path.x * way.x + path.y * way.y, aside = std::fabs(path.x * way.y) + std::fabs(path.y * way.x);
  return along <= kHardly * aside ? kNowhere : along + kAside * aside;
}

engine::Ref<engine::Canvas> KeyboardScreens::CanvasOf(const engine::Object& object) {
  auto own = object.Get<engine::Canvas>();
  return own ? own : object.Get<engine::Canvas>(engine::Where::Above);
}

KeyboardScreens::Screen* KeyboardScreens::Front() {
  std::erase_if(screens_, [](auto& screen) { return !screen.owner; });
  Screen* front = nullptr;
  for (auto& screen : screens_) {
    if (!screen.isUp()) screen.opened = 0;
    else if (screen.opened == 0) screen.opened = ++opened_;
    if (screen.opened > (front ? front->opened : 0)) front = &screen;
  }
  return front;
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
