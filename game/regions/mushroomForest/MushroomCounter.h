#pragma once
#include <string>

#include "game/core/UILogicBase.h"
#include "engine/canvas/Label.h"
#include "engine/objects/References.h"

namespace game {

// The mushrooms for the soup, six of each colour. The story itself knows which are picked, and so does every save.
class MushroomCounter {
 public:
  static constexpr int kOfEach = 6;
  // False when there is none of that number, or it was picked before.
  static bool MarkWhiteMushroom(int number) { return Mark("White", number); }
  static bool MarkRedMushroom(int number) { return Mark("Red", number); }
  static bool isTheWhiteMushroomTaken(int number) { return IsTaken("White", number); }
  static bool isTheRedMushroomTaken(int number) { return IsTaken("Red", number); }
  static int whiteMushroomNum() { return Count("White"); }
  static int redMushroomNum() { return Count("Red"); }
  static bool IsAllMushroomsCollected() { return whiteMushroomNum() + redMushroomNum() == 2 * kOfEach; }

 private:
  static std::string Name(const char* colour, int number);
  static bool Mark(const char* colour, int number);
  static bool IsTaken(const char* colour, int number);
  static int Count(const char* colour);
};

// The two counts in the corner of the picture.
class UILogicMushroomForest : public UILogicBase {
 public:
  void ShowWhiteMushroomAmount(int amount) { whiteMushroomAmountText->text = OfAll(amount); }
  void ShowRedMushroomAmount(int amount) { redMushroomAmountText->text = OfAll(amount); }
  void OnStart() override;
  template <class V> static void Describe(V& v) { FIELDS(whiteMushroomAmountText, redMushroomAmountText); }

 private:
  static std::string OfAll(int amount) {
    return std::to_string(amount) + "/" + std::to_string(MushroomCounter::kOfEach);
  }

  engine::Ref<engine::Label> whiteMushroomAmountText, redMushroomAmountText;
};

}  // namespace game
