#include "game/combat/UILogicSkillUI.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/places/Fading.h"

using namespace engine;

namespace game {
namespace {

// Two pictures and a voice, before the first day.
class Intro : public State {
 public:
  void Awake() override {
    Offer("SetIntro1", [](bool isActive) { ShowParts("World -Road", isActive); });
    Offer("SetIntro2", [](bool isActive) { ShowParts("Road -World", isActive); });
  }

  void Start() override {
    PlayerData::Instance().isOnBusy = false;
    PlayerData::Instance().isSheath = true;
    UIProxy::Call(&UILogicSkillUI::SetbookButtonAndKatanaIcon, false);
    Dialogue::Start("Dungeon/Intro/Start");
  }

  void OnDestroy() override { PlayerData::Instance().isOnBusy = PlayerData::Instance().isSheath = false; }
};

const KnownState<Intro> known(FSMState::Intro);

}  // namespace
}  // namespace game
