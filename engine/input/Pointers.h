#pragma once
#include <vector>

#include "engine/input/PointerHandler.h"
#include "engine/objects/Object.h"

namespace engine {

// The mouse and all fingers: who gets their touches, and who keeps them until the end.
class Pointers : public Referable {
 public:
  Pointers();

  // Where pointers may land: canvases (order 100) and the world (0). The highest order is asked first; the answer is a
  // component of the object under the point, or null to let it through. Only the first finger reaches orders below 100.
  using Surface = std::function<Ref<Component>(Vec2 screen)>;
  void AddSurface(int order, Surface surface);

  static constexpr long kMouse = -1;
  void Move(long id, Vec2 to);
  void Press(long id, Vec2 at);
  // A lifted finger points at nothing any more; the mouse still does.
  void Release(long id);
  void Wheel(float steps);
  // The object that a press would go to now.
  Ref<Object> Under(Vec2 screen, int finger = 0) const;
  // What itself lies there in the world. A press may mean something beside it.
  Ref<Object> InWorld(Vec2 screen) const;
  // What the mouse, or the first finger, is on.
  Ref<Object> Hovered() const { return fingers_.empty() ? nullptr : fingers_[0].hover; }
  // Once a frame: what appeared under a resting mouse, or went away from under it.
  void Look();
  // Once a frame: a finger that lies still no longer counts as pressed, so that a thumb may rest on the picture and on
  // whatever stands there. The next finger takes its place; if none does and it moves on, it presses anew.
  void Rest();
  // Takes all fingers off an object and what is below it, which get their up now: it can't be seen any more.
  void LetGo(const Object& hidden);
  // Lifts all fingers, and nothing counts as clicked.
  void ReleaseAll();

  // The first finger or the mouse. `pressed` and `released` hold for one frame each, never for the same one.
  struct Main {
    Vec2 position, from;  // now, and where the last press began
    bool held = false, pressed = false, released = false;
    bool onInterface = false;  // the press belongs to a button or the like; one that draws on quickly gives it back
    bool clicksOn = false;  // it followed at once on the one before, as in a double click
    // Whether it has just been lifted after a stroke: that was no tap.
    bool IsStroke() const;
  };
  Main main;

 private:
  struct Finger {
    long id = 0;
    Ref<Object> target, hover;
    Vec2 at{-1e5f, -1e5f}, from;
    double since = 0;  // when it began to lie there
    bool down = false, pulled = false, hidden = false, onInterface = false, rests = false;
  };
  Finger& Of(long id);
  void MakeWay(Finger& next, Vec2 at);
  Ref<Object> Holder(Finger& finger);
  int Number(const Finger& finger) const { return int(&finger - fingers_.data()); }
  void Hover(Finger& finger, Ref<Object> under, const PointerEvent& event);
  void PressMain(Vec2 at);
  void Pull(Finger& finger, const PointerEvent& event);
  void DrawOn(Finger& finger, const PointerEvent& event);
  bool ClicksOn(const Finger& finger, Vec2 at) const;
  void OnEnded(Component& component);

  std::vector<std::pair<int, Surface>> surfaces_;
  std::vector<Finger> fingers_;
};

}  // namespace engine
