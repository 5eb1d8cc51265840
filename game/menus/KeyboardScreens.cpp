/*
 * Keeps the screens sorted by falling order and gives a key to the first one that is up; what its
 * handler returns is the answer.
 */
#include "game/menus/KeyboardScreens.h"

#include <algorithm>

#include "engine/core/Services.h"

namespace game {

void KeyboardScreens::Add(Screen screen) {
  auto& screens = engine::Use<KeyboardScreens>().screens_;
  // Equal orders keep their sequence of arrival: among 5, 3, 1 a new 3 goes just before the 1.
  auto behind = std::find_if(screens.begin(), screens.end(), [&](auto& other) { return other.order < screen.order; });
  screens.insert(behind, std::move(screen));
}

bool KeyboardScreens::Press(Key key) {
  auto& screens = engine::Use<KeyboardScreens>().screens_;
  std::erase_if(screens, [](auto& screen) { return !screen.owner; });
  auto front = std::find_if(screens.begin(), screens.end(), [](auto& screen) { return screen.isUp(); });
  if (front == screens.end()) return false;
  auto onKey = front->onKey;  // the list may change meanwhile
  return onKey(key);
}

}  // namespace game
