#pragma once
#include "engine/canvas/Label.h"
#include "engine/objects/References.h"
#include "engine/tweens/Sequence.h"
#include "game/core/KeyboardScreens.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/UILogicBase.h"
#include "game/menus/Question.h"
#include "game/places/Visit.h"
#include "game/regions/city/MapConfigs.h"

namespace game {

// A map that the player travels by: the town by day and by night, the castle. A feather shows the place that he turns
// to, and he is asked before he goes there. Which places there are is up to the scene's rules: what they hide can be
// neither touched nor reached with keys, and a mark hangs on its place.
class LocationMap : public UILogicBase {
 public:
  struct Zone {
    engine::Ref<engine::Object> icon;
    FSMState to = FSMState::None;
    std::string name;  // the key of what the question calls it
    template <class V> static void Describe(V& v) { FIELDS(icon, to, name); }
  };
  // Places that he doesn't go to yet, and the talk that says why.
  struct Refusal {
    std::string on, when, places;
    TalkTitle talk;
    template <class V> static void Describe(V& v) { FIELDS(on, when, places, talk); }
  };

  // Somebody wants to go there: it is refused, or the feather flies there and asks.
  void MoveFeather(FSMState place) { PickOut(place, false); }
  // Whether one of the places leads there, hidden or not.
  bool LeadsTo(FSMState place) const;

  // For keys and pads: one place on or back, or, while it asks, one answer.
  void PressLeftButton() { Turn(-1); }
  void PressRightButton() { Turn(1); }
  void Enter();

  void OnStart() override;
  void OnFrame() override;

  template <class V> static void Describe(V& v) {
    FIELDS(isCastle, zones, refusals, home, feather, day, dayKey, question);
    OPERATIONS(MoveFeather);
  }

 protected:
  void AwakeInit() override;

 private:
  bool IsUp() const { return true; }
  bool OnKey(Key key);
  bool IsFree() const;
  void SetTarget(FSMState place);
  void PickOut(FSMState place, bool withKey);
  void Turn(int by);
  void Climb(engine::Vec2 way);
  void MoveTo(FSMState place);
  void Fly(FSMState place, double time, bool asks);
  void HangName(bool isLeft);
  void Ask();
  void Yes();
  void No();
  const Zone* Find(FSMState place) const;
  std::vector<const Zone*> Available() const;
  int Start(const std::vector<const Zone*>& places) const;  // which of them he came from
  MapConfig::Position FeatherPos(FSMState place) const;
  void UpdateText();
  void OnLanguage(const LanguageChange&) { UpdateText(); }

  bool isCastle = false;
  std::vector<Zone> zones;  // in the order in which keys walk them
  std::vector<Refusal> refusals;
  FSMState home = FSMState::None;  // where the feather stands for those who come from nowhere on the map
  engine::Ref<engine::Object> feather;
  engine::Ref<engine::Label> day;
  std::string dayKey;  // its text, with an X for the number
  engine::Ref<Question> question;

  FSMState from_ = FSMState::None, target_ = FSMState::None;
  int steps_ = 0;  // taken with keys, to the right; they count from where the player came from
  bool isSettled_ = false, isPickedWithKey_ = false;
  engine::Sequence flight_;
};

}  // namespace game
