#pragma once
#include <vector>

#include "engine/canvas/Image.h"
#include "engine/canvas/Label.h"
#include "engine/objects/References.h"
#include "game/core/UILogicBase.h"

namespace game {

// One companion: who he is, and four bars.
class TeamInfoData : public engine::Component {
 public:
  engine::Ref<engine::Label> nameText;
  engine::Ref<engine::Image> portrait, hpBar, cdBar, attackBar, defenseBar;

  template <class V> static void Describe(V& v) { FIELDS(nameText, portrait, hpBar, cdBar, attackBar, defenseBar); }
};

// Those who travel with the player, a card for each. The bars fill each time the page is opened.
class UILogicTeamInfo : public UILogicBase {
 public:
  void OnEnabled() override;
  // A tap on a card. The book makes room for the answer.
  void SpeakTo(int card);

  template <class V> static void Describe(V& v) {
    v.Field("cards", &UILogicTeamInfo::teamInfodataArray);
    FIELDS(alone);
    OPERATIONS(SpeakTo);
  }

 private:
  std::vector<engine::Ref<TeamInfoData>> teamInfodataArray;
  engine::Ref<engine::Object> alone;  // what is said when nobody is there
};

}  // namespace game
