#pragma once
#include <functional>
#include <vector>

#include "engine/canvas/Canvas.h"

namespace game {

// What keys and pads can say to a screen. Enter and Exit are the confirm and the back button of a pad; its shoulders
// turn tabs, its triggers leaf through lists.
enum class Key { Up, Left, Down, Right, Enter, Exit, Delete, TabLeft, TabRight, IndexUp, IndexDown };

// How far off something is for whoever goes one of the four ways. What lies aside counts as farther; what lies behind
// him is nowhere.
constexpr float kNowhere = 1e9f;
float FarOff(engine::Vec2 from, engine::Vec2 to, engine::Vec2 way);

// Decides which screen hears the keys: the front-most one that is up, and no other. A screen takes part with
//   KeyboardScreens::Add(420, this, &SaveScreen::isSaveLoadMenuOpen, &SaveScreen::OnKey);
// The order is that of its canvas. `OnKey` answers whether it had a use for the key.
class KeyboardScreens {
 public:
  template <class T, class A, class B>
  static void Add(int order, T* owner, bool (A::*isUp)() const, bool (B::*onKey)(Key)) {
    Screen screen{order, engine::Ref<engine::Referable>(owner), CanvasOf(*owner->object), {}, {}};
    screen.isUp = [=] { return (owner->*isUp)(); };
    screen.onKey = [=](Key key) { return (owner->*onKey)(key); };
    Add(std::move(screen));
  }
  static bool Press(Key key);
  // Whether a screen is the one that hears them now.
  static bool Hears(const engine::Referable* owner);

 private:
  struct Screen {
    int order;
    engine::Ref<engine::Referable> owner;
    engine::Ref<engine::Canvas> canvas;
    std::function<bool()> isUp;
    std::function<bool(Key)> onKey;
  };
  static void Add(Screen screen);
  static engine::Ref<engine::Canvas> CanvasOf(const engine::Object& object);
  Screen* Front();
  std::vector<Screen> screens_;  // the front-most first
};

}  // namespace game
