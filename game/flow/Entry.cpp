#include "engine/core/Time.h"
#include "game/combat/Display.h"
#include "game/combat/UILogicAura.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/flow/Gamecore.h"

namespace game {
namespace {

// The start: waits until everything that lives for the whole run is there, then opens the title.
class Entry : public State {
 public:
  // Before the scene counts as entered: nobody is seen to sheathe a blade that he hasn't drawn.
  void Awake() override { PlayerData::Instance().SetBattle(false, true); }

  void Start() override {
    PlayerData::Instance().isSheath = true;
    SetDisplay(Hides::title, false);
    UIProxy::Call(&UILogicAura::SetSettingButton, false);
    shown_ = 0;
  }

  void Update() override {
    shown_ += engine::Time::delta;
    if (shown_ >= SHOW_LOGO_DURATION && engine::Find("MustHave") && engine::Find("Dialogue Manager"))
      Gamecore::EnterFirstScene();
  }

 private:
  static constexpr double SHOW_LOGO_DURATION = 1;
  double shown_ = 0;
};

const KnownState<Entry> known(FSMState::Entry);

}  // namespace
}  // namespace game
