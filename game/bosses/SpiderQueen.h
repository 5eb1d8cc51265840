#pragma once
#include "engine/core/Event.h"
#include "engine/particles/ParticleSystem.h"
#include "game/bosses/MonsterBase.h"
#include "game/minions/SpiderManager.h"
#include "game/minions/SpiderWeb.h"

namespace game {

// The elder's wife, who has laid the table for somebody else. Without cutlery she serves the tablecloth, without
// candles her cutlery; twice she leaves the guest to her children.
class SpiderQueen : public MonsterBase {
 public:
  engine::Event<> onHalfHP;  // once, at three fifths of her health

  // For the first meeting, where somebody else calls the spiders.
  void TurnOffCallSpider() { isForceToCallJump75 = isForceToCallJump35 = true; }
  // She is called away in the middle of the fight, and doesn't come back.
  void RunAway();

  // Called by her clips and parts.
  void ThrowSpiderWebEvent();
  void PlayPortalSpellEvent();
  void StopPortalSpellEvent() { portalSpell->Stop(); }
  void CallSpider();
  // A part has gone: when it was the last that an action needs, she says so.
  void ServeWithout(const std::string& action, const engine::NameIn<&engine::Texts::Has>& words);

  void OnCreated() override;
  engine::Vec3 CompanionAttack(float damage) override;
  template <class V> static void Describe(V& v) {
    BASE(MonsterBase);
    FIELDS(spiderManager, webs, portalSpell);
    OPERATIONS(TurnOffCallSpider, RunAway, ThrowSpiderWebEvent, PlayPortalSpellEvent, StopPortalSpellEvent);
    OPERATIONS(CallSpider, ServeWithout);
  }

 protected:
  void ChildUpdate() override;
  void ChangeAction() override;
  void ExecutionStart() override;
  void FallApart() override;

 private:
  bool WantsToJump();
  bool CanServe();
  void Jump();
  void JumpBack();

  engine::Ref<SpiderManager> spiderManager;
  std::vector<engine::Ref<SpiderWebController>> webs;
  engine::Ref<engine::ParticleSystem> portalSpell;
  int spiderSummoning = 0;
  bool isForceToCallJump75 = false, isForceToCallJump35 = false, isOnHalfHP = false;
};

}  // namespace game
