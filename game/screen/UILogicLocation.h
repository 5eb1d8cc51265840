#pragma once
#include <set>

#include "engine/canvas/Image.h"
#include "engine/canvas/Label.h"
#include "engine/objects/References.h"
#include "engine/tweens/Sequence.h"
#include "game/core/Enum.h"
#include "game/core/UILogicBase.h"

namespace game {

// The banner with the name of a place. It comes down when a scene opens, the first time only unless told otherwise.
class UILogicLocation : public UILogicBase {
 public:
  // Of the letters: light ones hang on red, brown ones on bare paper.
  enum class ColorType : int { lightBrown = 0, Brown = 1 };

  // By the key of the name: "Location/Island1_1".
  void Show(std::string name, bool isRepeatable);
  void SetColor(ColorType colorType);
  void Stop();
  bool IsShown() const { return banner->object->IsActive(); }
  // Forgets which names were shown.
  void ClearList() { locationList.clear(); }

  template <class V> static void Describe(V& v) {
    FIELDS(banner, mainText, red, pale, stay);
    OPERATIONS(Show, Stop);
  }

  // Fights and faces need the place where the name hangs.
  void AwakeInit() override;

 private:
  void OnBattle(bool isBattle);
  void OnTalk();
  void Hang();
  engine::Ref<engine::Layout> banner;
  engine::Ref<engine::Label> mainText;
  engine::Picture red, pale;
  float stay = 3.5f;  // seconds that it hangs there
  std::set<std::string> locationList;
  engine::Sequence showing_, makingWay_;
  double shownAt_ = 0;
  bool isUnread_ = false;  // a fight has taken it away
};

}  // namespace game
