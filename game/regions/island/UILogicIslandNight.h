#pragma once
#include "engine/audio/SoundInstance.h"
#include "engine/objects/References.h"
#include "engine/tweens/Sequence.h"
#include "game/bosses/BossSignals.h"
#include "game/core/UILogicBase.h"

namespace game {

// Sheets that pass by as one rises: each comes in again above once it has left below. Near ones pass faster.
class RollingSky : public engine::Component {
 public:
  std::vector<engine::Ref<engine::Object>> sheets;  // tiles as high as a drawing, the bleed included

  // After a delay the speed goes over from one value to another; below 0 all sinks.
  void StartToMove(float from, float to, double seconds, double delay);
  void OnStart() override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(sheets); }

 private:
  struct Tile { engine::Ref<engine::Object> first, second; float rest, height, share; };
  std::vector<Tile> tiles_;
  float speed_ = 0;
};

// Where the Saint is fought: the island at night, and what lies above it. He decides how high the fight has come.
class UILogicIslandNight : public UILogicBase {
 public:
  void SetAurora(bool isActive) { auroraRoot->SetActive(isActive); }
  void TurnAuroraOff();
  void SetSaintHand(bool isActive);

  void FlyUp();               // he enters
  void ChangeToOuterSpace();  // below 80 %
  void ChangeToHeaven();      // below half
  void BackToNormal();        // it is over

  template <class V> static void Describe(V& v) {
    FIELDS(bg, sky, outerSpace, heaven, auroraRoot, saintHand, rollingSky, windLine, flatEarth, leftBehind);
    FIELDS(fogFlyingToOuterSpace, fogFlyingToHeaven, heavenDust, gateLeft, gateRight, gateClouds, towersAndStairs);
    OPERATIONS(FlyUp, ChangeToOuterSpace, ChangeToHeaven, BackToNormal);
  }

 protected:
  void AwakeInit() override;
  void Release() override { StopAllBGM(); }

 private:
  void Follow(const TheSaintSignals::GoesTo& saint);
  using Part = engine::Ref<engine::Object>;
  engine::Sequence& Plan();
  void RaiseEarth();
  void OpenGate();
  void StopAllBGM();

  Part bg, sky, outerSpace, heaven, auroraRoot, saintHand, windLine;
  Part fogFlyingToOuterSpace, fogFlyingToHeaven, heavenDust, gateLeft, gateRight;
  std::vector<Part> flatEarth, gateClouds, towersAndStairs;
  std::vector<Part> leftBehind;  // of the island, what would be seen to end
  engine::Ref<RollingSky> rollingSky;
  engine::SoundInstance skyLoop_, outerSpaceLoop_;
  engine::Sequence flight_ = engine::Sequence();
};

}  // namespace game
