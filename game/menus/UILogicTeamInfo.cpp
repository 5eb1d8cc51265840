#include "game/menus/UILogicTeamInfo.h"

#include "engine/dialogue/StoryStore.h"
#include "engine/tweens/LookTweens.h"
#include "game/characters/UILogicCompanion.h"
#include "game/core/UIProxy.h"

using namespace engine;

namespace game {
namespace {

const Known<TeamInfoData> data("TeamInfoData");
const Known<UILogicTeamInfo> known("UILogicTeamInfo");

// What fills a bar: as much as the best have at the end of the game.
constexpr float MAX_HP = 700, MAX_DAMAGE = 85, MAX_DEFENSE = 0.9f, MAX_SPEED = 10;
constexpr double BAR_FILLTIME = 0.7;

void FillBar(Ref<Image> bar, float to) {
  KillTweensOf(bar);
  bar->SetFill(0);
  FillAmount(bar, Clamp01(to), BAR_FILLTIME);
}

void Show(const TeamInfoData& card, const CompanionInfo& companion) {
  std::string name = NameOf(companion.companionType);
  card.nameText->text = Use<StoryStore>().DisplayName(NameOf(CharacterOf(companion.companionType)));
  card.portrait->picture = Picture::Find("menus/savePeople#" + name);
  FillBar(card.hpBar, companion.maxHP / MAX_HP);
  FillBar(card.cdBar, (MAX_SPEED - companion.cd) / MAX_SPEED);
  FillBar(card.attackBar, companion.damage / MAX_DAMAGE);
  FillBar(card.defenseBar, (1 - (1 - companion.blockRate) * (1 - companion.defense)) / MAX_DEFENSE);
}

}  // namespace

void UILogicTeamInfo::OnEnabled() {
  auto companions = UIProxy::Call(&UILogicCompanion::GetCompanionInfoList);
  alone->SetActive(companions.empty());
  for (size_t i = 0; i < teamInfodataArray.size(); ++i) {
    bool isThere = i < companions.size();
    teamInfodataArray[i]->object->SetActive(isThere);
    if (isThere) Show(*teamInfodataArray[i], companions[i]);
  }
}

void UILogicTeamInfo::SpeakTo(int card) {
  auto companions = UIProxy::Call(&UILogicCompanion::GetCurrentCompanionAry);
  if (card < 1 || card > int(companions.size())) return;
  UIProxy::Call(&UILogicCompanion::StartConverSation, companions[size_t(card - 1)]);
}

}  // namespace game
