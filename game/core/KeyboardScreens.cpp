#include "game/core/KeyboardScreens.h"

#include <algorithm>
#include <cmath>

#include "engine/canvas/Canvases.h"

namespace game {

float FarOff(engine::Vec2 from, engine::Vec2 to, engine::Vec2 way) {
  constexpr float kAside = 2.5f, kHardly = 0.1f;
  engine::Vec2 path = to - from;
  float along = path.x * way.x + path.y * way.y, aside = std::fabs(path.x * way.y) + std::fabs(path.y * way.x);
  return along <= kHardly * aside ? kNowhere : along + kAside * aside;
}

void KeyboardScreens::Add(Screen screen) {
  auto& screens = engine::Use<KeyboardScreens>().screens_;
  auto liesBehind = [&](auto& other) { return other.Layer() < screen.Layer(); };
  screens.insert(std::find_if(screens.begin(), screens.end(), liesBehind), std::move(screen));
}

// A canvas without an order of its own is only a part of the canvas around it.
engine::Ref<engine::Canvas> KeyboardScreens::CanvasOf(const engine::Object& object) {
  auto canvas = object.Get<engine::Canvas>();
  if (canvas && canvas->order != engine::Canvas::kOuter) return canvas;
  return object.Parent() ? CanvasOf(*object.Parent()) : nullptr;
}

// Doesn't look at screens behind the front one. So they keep the numbers of their openings, and when they are uncovered
// the same one hears the keys as before.
KeyboardScreens::Screen* KeyboardScreens::Front() {
  std::erase_if(screens_, [](auto& screen) { return !screen.owner; });
  Screen* front = nullptr;
  for (auto& screen : screens_) {
    if (front && screen.Layer() < front->Layer()) break;
    if (!screen.isUp()) screen.opened = 0;
    else if (screen.opened == 0) screen.opened = ++opened_;
    if (screen.opened > (front ? front->opened : 0)) front = &screen;
  }
  return front;
}

bool KeyboardScreens::Press(Key key) {
  Screen* front = engine::Use<KeyboardScreens>().Front();
  if (!front) return false;
  // A screen that still waits for its pictures can't be seen: the player can only close it.
  if (key != Key::Exit && engine::Canvases::IsAwaited(front->canvas.Get())) return true;
  auto onKey = front->onKey;  // the list may change meanwhile
  return onKey(key);
}

bool KeyboardScreens::Hears(const engine::Referable* owner) {
  Screen* front = engine::Use<KeyboardScreens>().Front();
  return front && front->owner == owner;
}

bool KeyboardScreens::IsPlaceInFront() {
  Screen* front = engine::Use<KeyboardScreens>().Front();
  return front && !front->canvas;
}

}  // namespace game
