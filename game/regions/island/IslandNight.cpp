#include "engine/audio/Audio.h"
#include "engine/audio/SoundInstance.h"
#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/graphics/Drawings.h"
#include "engine/graphics/ScenePictures.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/tweens/Sequence.h"
#include "engine/tweens/TransformTweens.h"
#include "game/bosses/BossSignals.h"
#include "game/core/UIProxy.h"
#include "game/places/Fading.h"
#include "game/screen/UILogicPopText.h"

using namespace engine;

namespace game {
namespace {

// Sheets that pass by as one rises: each comes in again above once it has left below. Near ones pass faster.
class RollingSky : public Component {
 public:
  std::vector<Ref<Object>> sheets;  // tiles as high as a drawing, the bleed included

  // After a delay the speed goes over from one value to another; below 0 all sinks.
  void StartToMove(float from, float to, double seconds, double delay);
  void OnStart() override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(sheets); }

 private:
  struct Tile { Ref<Object> first, second; float rest, height, share; };
  std::vector<Tile> tiles_;
  float speed_ = 0;
};

// Where the Saint is fought: the island at night, and what lies above it. He decides how high the fight has come.
class UILogicIslandNight : public UILogicBase {
 public:
  // His last words, by their key, for so many seconds.
  void Say(std::string words, float seconds) {
    UIProxy::Call(&UILogicPopText::SetText, words, seconds, Vec3{0, -0.8f, 0});
  }

  template <class V> static void Describe(V& v) {
    FIELDS(bg, sky, outerSpace, heaven, auroraRoot, saintHand, rollingSky, windLine, flatEarth, leftBehind);
    FIELDS(fogFlyingToOuterSpace, fogFlyingToHeaven, heavenDust, gateLeft, gateRight, gateClouds, towersAndStairs);
    OPERATIONS(Say);
  }

 protected:
  void AwakeInit() override;
  void Release() override { StopAllBGM(); }

 private:
  using Part = Ref<Object>;
  void Follow(const TheSaintSignals::GoesTo& saint);
  void FlyUp();               // he enters
  void ChangeToOuterSpace();  // below 80 %
  void ChangeToHeaven();      // below half
  void BackToNormal();        // it is over
  Sequence& Plan();
  void RaiseEarth();
  void OpenGate();
  void StopAllBGM();

  Part bg, sky, outerSpace, heaven, auroraRoot, saintHand, windLine;
  Part fogFlyingToOuterSpace, fogFlyingToHeaven, heavenDust, gateLeft, gateRight;
  std::vector<Part> flatEarth, gateClouds, towersAndStairs;
  std::vector<Part> leftBehind;  // of the island, what would be seen to end
  Ref<RollingSky> rollingSky;
  SoundInstance skyLoop_, outerSpaceLoop_;
  Sequence flight_ = Sequence();
};

void AppearAll(const std::vector<Ref<Object>>& parts, double seconds) {
  for (auto& part : parts) Appear(part, seconds);
}
void VanishAll(const std::vector<Ref<Object>>& parts, double seconds) {
  for (auto& part : parts) Vanish(part, seconds);
}

void RollingSky::OnStart() {
  // Of the visible height, less a pixel that hides the seam; where the eye stands, and how wide it sees.
  constexpr float kTile = 863 / 720.f, kEye = 3, kHalfView = 0.5774f;
  for (auto& sheet : sheets) {
    Vec3 place = sheet->transform.LocalPosition();
    float away = place.z + kEye;
    tiles_.push_back({sheet, Clone(sheet, sheet->Parent()), place.y, kTile * 2 * kHalfView * away, 1 + 6 / away});
  }
}

void RollingSky::StartToMove(float from, float to, double seconds, double delay) {
  Value(from, to, seconds, [this](float speed) { speed_ = speed; }).Ease(InCubic).Delay(delay).Link(object);
}

void RollingSky::OnFrame() {
  constexpr float kFar = 60;  // a tile of the backdrop, by which speed is measured
  for (auto& tile : tiles_) {
    Vec3 place = tile.first->transform.LocalPosition();
    float step = speed_ / kFar * tile.height * tile.share * float(Time::delta);
    float moved = std::fmod(place.y - tile.rest + step, tile.height);
    if (moved > 0) moved -= tile.height;
    tile.first->transform.SetLocalPosition({place.x, tile.rest + moved, place.z});
    tile.second->transform.SetLocalPosition({place.x, tile.rest + moved + tile.height, place.z});
  }
}

void UILogicIslandNight::AwakeInit() {
  skyLoop_ = CreateInstance("IslandNightToSky");
  outerSpaceLoop_ = CreateInstance("IslandNightSpace");
  Subscribe<TheSaintSignals::GoesTo>(this, &UILogicIslandNight::Follow);
}

void UILogicIslandNight::Follow(const TheSaintSignals::GoesTo& saint) {
  switch (saint.place) {
    case TheSaintSignals::kGround: return BackToNormal();
    case TheSaintSignals::kSky: return FlyUp();
    case TheSaintSignals::kOuterSpace: return ChangeToOuterSpace();
    case TheSaintSignals::kHeaven: return ChangeToHeaven();
  }
}

// What had been planned for the stage below doesn't come any more.
Sequence& UILogicIslandNight::Plan() {
  flight_.Kill();
  flight_ = Sequence();
  return flight_.Link(object);
}

void UILogicIslandNight::FlyUp() {
  constexpr float kOutOfSight = -60;
  Use<Drawings>().Prepare(PicturesOf(*outerSpace));
  Vanish(auroraRoot, 2);
  Vanish(saintHand, 2);
  VanishAll(leftBehind, 1.5);
  Appear(sky, 3);
  MoveLocal(&bg->transform, Axis::Y, kOutOfSight, 11).Ease(InCubic).Link(bg);
  rollingSky->StartToMove(0, -15, 10, 1);
  Sequence& flight = Plan();
  flight.CallAt(2, [this] { Appear(windLine, 2); });
  flight.CallAt(4, [this] { skyLoop_.Start(); });
  flight.CallAt(12, [this] { bg->SetActive(false); });
}

// The earth comes up from below, and is flat.
void UILogicIslandNight::RaiseEarth() {
  constexpr float kBelow = -9;
  for (auto& part : flatEarth) {
    Vec3 rest = part->transform.LocalPosition();
    part->transform.SetLocalPosition(rest + Vec3{0, kBelow, 0});
    MoveLocal(&part->transform, rest, 14).Ease(OutCubic).Link(part);
    Appear(part, 5);
  }
}

void UILogicIslandNight::ChangeToOuterSpace() {
  Appear(sky, 0);
  fogFlyingToOuterSpace->SetActive(false);
  rollingSky->StartToMove(-15, -0.3f, 15, 1);
  Sequence& flight = Plan();
  flight.CallAt(1, [this] { Appear(fogFlyingToOuterSpace, 5); });
  flight.CallAt(7, [this] { Appear(outerSpace, 5); });
  flight.CallAt(8, [this] {
    skyLoop_.Stop();
    Vanish(windLine, 2);
    RaiseEarth();
  });
  flight.CallAt(11, [this] { Vanish(sky, 4); });
  flight.CallAt(13, [this] { outerSpaceLoop_.Start(); });
  flight.CallAt(84, [this] { VanishAll(flatEarth, 4); });
}

void UILogicIslandNight::ChangeToHeaven() {
  Use<Drawings>().Prepare(PicturesOf(*heaven));
  skyLoop_.Stop();
  VanishAll(flatEarth, 3);
  Vanish(sky, 3);
  Appear(outerSpace, 1);
  rollingSky->StartToMove(-0.3f, -10, 12, 0);
  rollingSky->StartToMove(-10, -0.8f, 10, 13);
  Sequence& flight = Plan();
  flight.CallAt(7, [this] { outerSpaceLoop_.Stop(); });
  flight.CallAt(12, [this] {
    Appear(heaven, 5);
    Appear(fogFlyingToHeaven, 3);
    AppearAll(gateClouds, 5);
  });
  flight.CallAt(14, [this] {
    AppearAll({gateLeft, gateRight}, 4);
    Vanish(outerSpace, 5);
  });
  flight.CallAt(18, [this] {
    Vanish(fogFlyingToHeaven, 4);
    Appear(heavenDust, 3);
  });
  flight.CallAt(23, [this] {
    AppearAll(towersAndStairs, 4);
    OpenGate();
  });
  flight.CallAt(64, [this] { VanishAll({gateLeft, gateRight}, 4); });
}

// It takes its time. Nobody has ever been in a hurry there.
void UILogicIslandNight::OpenGate() {
  constexpr double kSeconds = 40;
  constexpr float kAside = 4.5f;
  MoveLocal(&gateLeft->transform, {-kAside, 0, 0}, kSeconds).Relative().Ease(InOutSine).Link(object);
  MoveLocal(&gateRight->transform, {kAside, 0, 0}, kSeconds).Relative().Ease(InOutSine).Link(object);
}

void UILogicIslandNight::BackToNormal() {
  StopAllBGM();
  Plan();
  VanishAll({sky, outerSpace, heaven}, 2);
  bg->transform.SetLocalPosition({});
  AppearAll(leftBehind, 0);
  Appear(bg, 2);
  auroraRoot->SetActive(false);
  saintHand->SetActive(false);
}

void UILogicIslandNight::StopAllBGM() {
  for (SoundInstance* loop : {&skyLoop_, &outerSpaceLoop_}) loop->Stop();
}

const Known<RollingSky> knownSky("RollingSky");
const Known<UILogicIslandNight> known("UILogicIslandNight");

}  // namespace
}  // namespace game
