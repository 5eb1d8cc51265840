#pragma once
#include <functional>
#include <vector>

#include "engine/canvas/Canvas.h"
#include "engine/core/Services.h"

namespace game {

// What keys and pads can say to a screen. Enter and Exit are the confirm and the back button of a pad; its shoulders
// turn tabs, its triggers leaf through lists.
enum class Key { Up, Left, Down, Right, Enter, Exit, Delete, TabLeft, TabRight, IndexUp, IndexDown };

// How far off something is for whoever goes one of the four ways. What lies aside counts as farther; what lies behind
// him is nowhere.
constexpr float kNowhere = 1e9f;
float FarOff(engine::Vec2 from, engine::Vec2 to, engine::Vec2 way);

// Decides which of the open screens hears the keys: the one whose canvas lies in front; of several on the same layer
// the one that opened last. A screen takes part with
//   KeyboardScreens::Add(this, &SaveScreen::isSaveLoadMenuOpen, &SaveScreen::OnKey);
// `OnKey` answers whether it had a use for the key. Owners without a canvas, such as `Visit`, belong to the place,
// which lies behind all screens.
class KeyboardScreens {
 public:
  template <class T, class A, class B>
  static void Add(T* owner, bool (A::*isUp)() const, bool (B::*onKey)(Key)) {
    Screen screen{engine::Ref<engine::Referable>(owner), CanvasOf(*owner->object), {}, {}};
    screen.isUp = [=] { return (owner->*isUp)(); };
    screen.onKey = [=](Key key) { return (owner->*onKey)(key); };
    Add(std::move(screen));
  }
  // Called each frame, to notice in which order screens open.
  static void Step() { engine::Use<KeyboardScreens>().Front(); }
  static bool Press(Key key);
  // Whether this owner's screen is the one that hears the keys now.
  static bool Hears(const engine::Referable* owner);
  // Whether no screen lies over the place.
  static bool IsPlaceInFront();

 private:
  struct Screen {
    engine::Ref<engine::Referable> owner;
    engine::Ref<engine::Canvas> canvas;
    std::function<bool()> isUp;
    std::function<bool(Key)> onKey;
    long opened = 0;  // the number of its opening, the latest is the highest; 0 is closed
    int Layer() const { return canvas ? canvas->order : engine::Canvas::kOuter; }
  };
  static void Add(Screen screen);
  static engine::Ref<engine::Canvas> CanvasOf(const engine::Object& object);
  Screen* Front();
  std::vector<Screen> screens_;  // the front-most first
  long opened_ = 0;
};

}  // namespace game
