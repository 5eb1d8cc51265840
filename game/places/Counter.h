#pragma once
#include <map>

#include "engine/canvas/Image.h"
#include "engine/canvas/Label.h"
#include "engine/objects/References.h"
#include "engine/tweens/Sequence.h"
#include "game/core/UILogicBase.h"

namespace game {

// What is being counted, on a tag at the upper edge: a picture of it, the number, and under it the time that is left.
// `places/Counter` is its prefab; the scene says which pictures it needs.
class Counter : public UILogicBase {
 public:
  void SetUIActive(bool isShown);
  void SetNum(int number) { SetText(std::to_string(number)); }
  // The tag hops when the words are new.
  void SetText(std::string words);
  // One of `pictures` by its name; none for an empty one.
  void ShowPicture(std::string name);

  // Three, two, one, a second each.
  void ShowCountDown();
  // The time that is left, 0 to 1. It has no bar until it is first set.
  void SetTime(float share);
  void HideTime();
  // Lets the time run out by itself.
  void RunOut(double seconds, double delay = 0);

  template <class V> static void Describe(V& v) { FIELDS(tag, number, picture, pictures, time, bar, countDown); }

 private:
  engine::Ref<engine::Layout> tag;
  engine::Ref<engine::Label> number, countDown;
  engine::Ref<engine::Image> picture, bar;
  engine::Ref<engine::Object> time;
  std::map<std::string, engine::Picture> pictures;
  engine::Tween slide_, running_;
  engine::Sequence counting_;
};

}  // namespace game
