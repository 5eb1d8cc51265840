#include "engine/audio/Audio.h"
#include "engine/audio/SoundInstance.h"
#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/graphics/Drawings.h"
#include "engine/graphics/ScenePictures.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/tweens/Sequence.h"
#include "engine/tweens/TransformTweens.h"
#include "game/bosses/BossSignals.h"
#include "game/core/AudioManager.h"
#include "game/core/UIProxy.h"
#include "game/places/Fading.h"
#include "game/screen/UILogicPopText.h"

using namespace engine;

namespace game {
namespace {

constexpr float kUnderHisPiece = 0.12f;  // how loud the sounds of the place are while he fights

// Sheets that pass by as one rises: each hangs there once more above itself, and comes in again once it has left below.
// Near ones pass faster.
class RollingSky : public Component {
 public:
  std::vector<Ref<Object>> sheets;  // tiles as high as a drawing, the bleed included

  // After a delay the speed goes over from one value to another; below 0 all sinks.
  void StartToMove(float from, float to, double seconds, double delay);
  void OnStart() override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(sheets); }

 private:
  struct Tile { Ref<Object> sheet; float rest, height, share; };
  std::vector<Tile> tiles_;
  float speed_ = 0;
};

// Where the Saint is fought: the island at night, and what lies above it. He decides how high the fight has come. The
// way there keeps its own times, whatever he does meanwhile.
class UILogicIslandNight : public UILogicBase {
 public:
  // His last words, by their key, for so many seconds.
  void Say(std::string words, float seconds) {
    UIProxy::Call(&UILogicPopText::SetText, words, seconds, Vec3{0, -0.8f, 0});
  }

  template <class V> static void Describe(V& v) {
    FIELDS(bg, auroraRoot, saintHand, leftBehind, rollingSky, windLine);
    FIELDS(sky, fogFlyingToOuterSpace, skyParticle, earthParticle);
    FIELDS(outerSpace, flatEarth, outerSpaceParticle, inOuterSpaceParticle);
    FIELDS(heaven, fogFlyingToHeaven, heavenDust, gate, gateLeft, gateRight, gateClouds, towersAndStairs);
    OPERATIONS(Say);
  }

 protected:
  void AwakeInit() override;
  void Release() override { StopAllBGM(); }

 private:
  using Part = Ref<Object>;
  using Parts = std::vector<Part>;
  using Particles = Ref<ParticleSystem>;
  void Follow(const TheSaintSignals::GoesTo& saint);
  void HushLoops(const TheSaintSignals::IsBack&) { SetLoudness(kUnderHisPiece); }
  void FlyUp();               // he enters
  void ChangeToOuterSpace();  // below 80 %
  void ChangeToHeaven();      // below half
  void BackToNormal();        // it is over
  Sequence& Plan();
  void RaiseEarth();
  void OpenGate();
  void SetLoudness(float loudness);
  void StopAllBGM();

  Part bg, auroraRoot, saintHand;
  Parts leftBehind;  // fade as the island begins to sink, or one would see their edges
  Ref<RollingSky> rollingSky;
  Particles windLine;

  Part sky, fogFlyingToOuterSpace;
  Particles skyParticle, earthParticle;  // who has let go, and what came along from the island

  Parts outerSpace, flatEarth;
  Particles outerSpaceParticle, inOuterSpaceParticle;  // stars that fall, and what drifts about up there

  Parts heaven;
  Part fogFlyingToHeaven;
  Particles heavenDust;
  Part gateLeft, gateRight;
  Parts gate, gateClouds, towersAndStairs;

  SoundInstance skyLoop_, outerSpaceLoop_, heavenLoop_;
  float loudness_ = 0;
  Sequence flight_ = Sequence();
};

// Their pictures are read meanwhile.
void PrepareAll(const std::vector<Ref<Object>>& parts) {
  Use<Drawings>().Prepare(PicturesOf(*parts.front()->Parent()));
}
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
    float away = place.z + kEye, height = kTile * 2 * kHalfView * away;
    Ref<Object> above = Clone(sheet, sheet->Parent());
    above->transform.SetLocalPosition(place + Vec3{0, height, 0});
    above->SetParent(sheet);
    above->SetActive(true);
    tiles_.push_back({sheet, place.y, height, 1 + 6 / away});
  }
}

void RollingSky::StartToMove(float from, float to, double seconds, double delay) {
  Value(from, to, seconds, [this](float speed) { speed_ = speed; }).Ease(InCubic).Delay(delay).Link(object);
}

void RollingSky::OnFrame() {
  constexpr float kFar = 60;  // a tile of the backdrop, by which speed is measured
  for (auto& tile : tiles_) {
    Vec3 place = tile.sheet->transform.LocalPosition();
    float step = speed_ / kFar * tile.height * tile.share * float(Time::delta);
    float moved = std::fmod(place.y - tile.rest + step, tile.height);
    if (moved > 0) moved -= tile.height;
    tile.sheet->transform.SetLocalPosition({place.x, tile.rest + moved, place.z});
  }
}

void UILogicIslandNight::AwakeInit() {
  skyLoop_ = CreateInstance("IslandNightToSky");
  outerSpaceLoop_ = CreateInstance("IslandNightSpace");
  heavenLoop_ = CreateInstance("cathedral");
  Subscribe<TheSaintSignals::GoesTo>(this, &UILogicIslandNight::Follow);
  Subscribe<TheSaintSignals::IsBack>(this, &UILogicIslandNight::HushLoops);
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
  PrepareAll(outerSpace);
  Vanish(auroraRoot, 2);
  Vanish(saintHand, 2);
  VanishAll(leftBehind, 1.5);
  Appear(sky, 3);
  MoveLocal(&bg->transform, Axis::Y, kOutOfSight, 13).Ease(InCubic).Link(bg);
  rollingSky->StartToMove(0, -15, 10, 3);
  SetLoudness(kUnderHisPiece);
  Sequence& flight = Plan();
  flight.CallAt(2, [this] { windLine->Play(); });
  flight.CallAt(4, [this] {
    skyLoop_.Start();
    AudioManager::Instance().SetAmbience(false);  // the sea stays below
  });
  flight.CallAt(13, [this] {
    bg->SetActive(false);
    skyParticle->Play();
  });
}

// The earth comes up from below, and is flat.
void UILogicIslandNight::RaiseEarth() {
  constexpr float kBelow = -9;
  for (auto& part : flatEarth) {
    Vec3 rest = part->transform.LocalPosition();
    part->transform.SetLocalPosition(rest + Vec3{0, kBelow, 0});
    MoveLocal(&part->transform, rest, 14).Ease(OutCubic).Link(part);
    Appear(part, 1);
  }
}

void UILogicIslandNight::ChangeToOuterSpace() {
  PrepareAll(heaven);
  SetLoudness(1);
  Appear(sky, 0);
  Appear(fogFlyingToOuterSpace, 4);
  earthParticle->Play();
  rollingSky->StartToMove(-15, -0.3f, 15, 1);
  Sequence& flight = Plan();
  flight.CallAt(8, [this] {
    skyLoop_.Stop();
    windLine->Stop();
    RaiseEarth();
  });
  flight.CallAt(13, [this] { outerSpaceLoop_.Start(); });
  flight.CallAt(18, [this] {
    Vanish(sky, 5);
    AppearAll(outerSpace, 5);
  });
  flight.CallAt(20, [this] { outerSpaceParticle->Play(); });
  flight.CallAt(22, [this] { skyParticle->Stop(); });
  flight.CallAt(54, [this] { inOuterSpaceParticle->Play(); });
  flight.CallAt(84, [this] { VanishAll(flatEarth, 4); });
}

void UILogicIslandNight::ChangeToHeaven() {
  constexpr float kFallsBack = -2;
  SetLoudness(1);
  skyLoop_.Stop();
  earthParticle->Stop();
  skyParticle->Stop();
  VanishAll(flatEarth, 3);
  Vanish(sky, 3);
  AppearAll(outerSpace, 1);
  rollingSky->StartToMove(-0.3f, -10, 12, 0);
  rollingSky->StartToMove(-10, -0.8f, 10, 13);
  MoveLocal(&inOuterSpaceParticle->object->transform, Axis::Y, kFallsBack, 15).Link(object);
  Sequence& flight = Plan();
  flight.CallAt(3, [this] { windLine->Play(); });
  flight.CallAt(6, [this] { Appear(fogFlyingToHeaven, 4); });
  flight.CallAt(7, [this] {
    outerSpaceParticle->Stop();
    outerSpaceLoop_.Stop();
  });
  flight.CallAt(9, [this] { AppearAll(gateClouds, 5); });
  flight.CallAt(11, [this] { heavenLoop_.Start(); });
  flight.CallAt(14, [this] {
    VanishAll(outerSpace, 5);
    AppearAll(heaven, 5);
    AppearAll(gate, 4);
  });
  flight.CallAt(15, [this] { inOuterSpaceParticle->Stop(); });
  flight.CallAt(18, [this] {
    VanishAll(gateClouds, 5);
    Vanish(fogFlyingToHeaven, 5);
    windLine->Stop();
    heavenDust->Play();
  });
  flight.CallAt(23, [this] { AppearAll(towersAndStairs, 4); });
  flight.CallAt(24, [this] { OpenGate(); });
  flight.CallAt(64, [this] { VanishAll(gate, 4); });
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
  AudioManager::Instance().SetAmbience(true);
  Plan();
  for (auto& particles : {windLine, skyParticle, earthParticle, outerSpaceParticle, inOuterSpaceParticle, heavenDust})
    particles->Stop();
  for (auto& parts : {outerSpace, flatEarth, heaven, gate, gateClouds, towersAndStairs}) VanishAll(parts, 2);
  VanishAll({sky, fogFlyingToHeaven}, 2);
  bg->transform.SetLocalPosition({});
  AppearAll(leftBehind, 0);
  Appear(bg, 2);
  auroraRoot->SetActive(false);
  saintHand->SetActive(false);
}

// How loud the sounds of the place are: while he is away nothing else is heard.
void UILogicIslandNight::SetLoudness(float loudness) {
  constexpr double kSeconds = 2;
  auto set = [this](float now) {
    loudness_ = now;
    for (SoundInstance* loop : {&skyLoop_, &outerSpaceLoop_, &heavenLoop_}) loop->SetVolume(now);
  };
  Value(loudness_, loudness, kSeconds, set).Link(object);
}

void UILogicIslandNight::StopAllBGM() {
  for (SoundInstance* loop : {&skyLoop_, &outerSpaceLoop_, &heavenLoop_}) loop->Stop();
}

const Known<RollingSky> knownSky("RollingSky");
const Known<UILogicIslandNight> known("UILogicIslandNight");

}  // namespace
}  // namespace game
