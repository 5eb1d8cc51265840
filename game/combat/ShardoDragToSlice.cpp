#include "game/combat/ShardoDragToSlice.h"

#include "engine/canvas/Canvases.h"
#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/input/Input.h"
#include "engine/physics/Physics2D.h"
#include "engine/pools/Pools.h"
#include "engine/slicing/DestructibleSprite.h"
#include "engine/tweens/Tween.h"
#include "game/combat/EnergyBarController.h"
#include "game/combat/PoolConfigObjects.h"
#include "game/combat/SlicedObjectSettings.h"
#include "game/core/AudioConfig.h"
#include "game/core/AudioManager.h"
#include "game/core/PlayerData.h"
#include "game/flow/FSM.h"

namespace game {
namespace {

const engine::Known<ShardoDragToSlice> known("ShardoDragToSlice");

engine::Ref<engine::Object> Show(engine::Template PoolConfigObjects::*effect, engine::Vec3 at) {
  return engine::Spawn("Basic", Config<PoolConfigObjects>().*effect, at);
}

// 0 is straight up, and it grows clockwise.
float AngleOf(engine::Vec3 way) { return std::atan2(way.x, way.y) / engine::kDegrees; }

}  // namespace

void ShardoDragToSlice::OnStart() {
  auto keep = [&](engine::Template PoolConfigObjects::*effect) {
    engine::Ref<engine::Object> shown = Show(effect, {});
    engine::Hold(shown, object);
    if (shown) shown->transform.SetLocalScale({0, 0, 0});
    return shown;
  };
  indicatorInstance_ = keep(&PoolConfigObjects::indicator);
  indicatorAfterReleaseInstance_ = keep(&PoolConfigObjects::indicatorReleased);
  sliceReleased_ = keep(&PoolConfigObjects::sliceReleased);
  PlayerData::Instance().OnAttackModeManul.Subscribe(this, &ShardoDragToSlice::AttackMode);
}

// A slash that was under way is dropped: it has no length, so that nobody charges for it.
void ShardoDragToSlice::Cancel() {
  PlayerData& player = PlayerData::Instance();
  if (player.isAiming) CalculateSlashRangeAndDamage(0);
  player.isAiming = down_ = false;
  if (indicatorInstance_) indicatorInstance_->transform.SetLocalScale({0, 0, 0});
}

bool ShardoDragToSlice::IsBlocked() const {
  const PlayerData& player = PlayerData::Instance();
  return (!player.IsBattle() && player.isSheath) || player.isOnConversation || player.isMenuOn || player.isBlock || player.isCasting ||
         player.currentEnergy < 0 || player.isExecutionOn || FSM::Instance().isSceneTransited || player.isOnBusy || player.isPickingUp;
}

void ShardoDragToSlice::OnFrame() {
  const PlayerData& player = PlayerData::Instance();
  ShowPress();
  if (IsBlocked()) {
    Cancel();
    if (indicatorAfterReleaseInstance_) indicatorAfterReleaseInstance_->transform.SetLocalScale({0, 0, 0});
    return;
  }
  constexpr double kLies = 0.1;
  indicatorAfterReleaseInstanceCounter_ += engine::Time::delta;
  player.isAttackModeManual || !player.IsBattle() ? ManualSlice() : AutoSlice();
  if (indicatorAfterReleaseInstanceCounter_ >= kLies && indicatorAfterReleaseInstance_) indicatorAfterReleaseInstance_->transform.SetLocalScale({0, 0, 0});
}

// What each press shows, also when the blade stays where it is.
void ShardoDragToSlice::ShowPress() {
  const PlayerData& player = PlayerData::Instance();
  auto& pointer = engine::Input::MainPointer();
  if (!pointer.pressed) return;
  if (!player.IsBattle()) Show(&PoolConfigObjects::click, OnPlane(pointer.position));
  if (player.currentEnergy >= 0 || isRunOutOfPowerIconShown_) return;
  Play(&AudioConfig::Unavailable);
  isRunOutOfPowerIconShown_ = true;
  Show(&PoolConfigObjects::runOutOfPowerIcon, OnPlane(pointer.position));
  engine::After(1, [this] { isRunOutOfPowerIconShown_ = false; }).Link(object);
}

void ShardoDragToSlice::ManualSlice() {
  PlayerData& player = PlayerData::Instance();
  auto& pointer = engine::Input::MainPointer();
  // Only a fresh press begins a slash: a finger that stayed down through a menu or a talk doesn't.
  if (pointer.pressed && !down_ && !engine::Use<engine::Canvases>().Touch(pointer.position)) {
    down_ = player.isAiming = true;
    startMousePosition_ = pointer.position;
    player.Intercept = 0;
  }
  if (!pointer.held && down_) {
    down_ = player.isAiming = player.hasHitATrigger = false;
    if (indicatorInstance_) indicatorInstance_->transform.SetLocalScale({0, 0, 0});
    if (engine::Camera::Main()) Release({OnPlane(startMousePosition_), OnPlane(pointer.position)});
  }
  if (down_) Aim();
}

void ShardoDragToSlice::Aim() {
  if (!engine::Camera::Main()) return;
  ProbeDepth();
  Line line{OnPlane(startMousePosition_), OnPlane(engine::Input::MainPointer().position)};
  float length = Length(line.end - line.start);
  CalculateSlashRangeAndDamage(length);
  Lay(indicatorInstance_, line, {Thickness, length, length});
}

void ShardoDragToSlice::AutoSlice() {
  PlayerData& player = PlayerData::Instance();
  auto& pointer = engine::Input::MainPointer();
  if (!pointer.held) down_ = false;
  if (!pointer.pressed || down_ || !engine::Camera::Main() || engine::Use<engine::Canvases>().Touch(pointer.position)) return;
  down_ = true, player.isAiming = player.hasHitATrigger = false;
  player.Intercept = 0;
  ProbeDepth();
  constexpr float kReach = 0.8f;
  engine::Vec3 middle = OnPlane(pointer.position);
  engine::Vec2 chance = engine::Random::InCircle(), way = Normalise(engine::Vec2{middle.x * chance.x, middle.y * chance.y});
  if (Same(way, engine::Vec2{})) way = Same(chance, engine::Vec2{}) ? engine::Vec2{0, 1} : Normalise(chance);  // in the very middle
  Line line{middle + way * kReach, middle - way * kReach};
  CalculateSlashRangeAndDamage(2 * kReach);
  CallIfThere(&EnergyBarController::SetEnergyCostOnAutoAttack);
  if (player.isLightningBladeOn) player.currentPressure += player.curslashRange / player.slashBase * player.pressureGenPerLightningBlade;
  Release(line);
}

// What has been cut lies about in pieces, which nobody aims at.
bool ShardoDragToSlice::CanCut(const engine::Object& thing) {
  auto prop = thing.Get<engine::DestructibleSprite>();
  auto sprite = thing.Get<engine::SpriteRenderer>();
  return prop && prop->IsRunning() && !prop->indestructible && sprite && !sprite->cutout;
}

void ShardoDragToSlice::Cut(const engine::Object& thing) {
  if (IsBlocked() || !engine::Camera::Main()) return;
  engine::Rect box = thing.Get<engine::SpriteRenderer>()->WorldBounds();
  engine::Vec3 middle{box.Centre().x, box.Centre().y, thing.transform.Position().z}, half{box.width * 0.6f, box.height * 0.2f, 0};
  PlayerData::Instance().Intercept = middle.z;
  CalculateSlashRangeAndDamage(2 * Length(half));
  Release({middle - half, middle + half});
}

void ShardoDragToSlice::Release(Line line) {
  PlayerData& player = PlayerData::Instance();
  player.SlashVector = line.end - line.start;
  player.SlashMidPointPos = line.start + player.SlashVector / 2;
  player.SlashAngle = AngleOf(player.SlashVector);
  float length = Length(player.SlashVector);
  LayBlade(line);
  if (length >= player.slashBase) {
    Play(&AudioConfig::cutNothing);
    if (player.isLightningBladeOn) Play(&AudioConfig::lightningBlade);
  }
  SliceAndForce(line);
}

// The slash as it is seen, and the collider along it that makes things answer.
void ShardoDragToSlice::LayBlade(Line line) {
  constexpr float kLongestLightning = 2.5f;
  float length = Length(line.end - line.start);
  Lay(indicatorAfterReleaseInstance_, line, {Thickness, length, length});
  indicatorAfterReleaseInstanceCounter_ = 0;
  if (indicatorAfterReleaseInstance_)
    if (auto blade = indicatorAfterReleaseInstance_->Get<engine::Collider2D>()) {
      engine::Outline paths = blade->Paths();
      for (size_t i = 1; !paths.empty() && i < paths[0].size(); ++i) paths[0][i].y = 0;
      blade->SetPaths(paths);  // written anew, so that it touches everything anew
    }
  if (sliceReleased_) sliceReleased_->SetActive(false), sliceReleased_->SetActive(true);  // its clip begins again
  Lay(sliceReleased_, line, engine::Vec3{1, 1, 1} * (1.1f * length));
  if (PlayerData::Instance().isLightningBladeOn)
    Lay(Show(&PoolConfigObjects::lightningBladeSlash, line.start), line, engine::Vec3{1, 1, 1} * std::min(length, kLongestLightning));
}

void ShardoDragToSlice::SliceAndForce(Line line) {
  engine::Blade blade{line.start, line.end, engine::Camera::Main()->object->transform.Position()};
  m_SlicedSpriteInfo_.clear();
  Kerfline::CustomizedSliceAllSprites(blade, m_SlicedSpriteInfo_, "Slice");
  bool anyFell = false;
  for (auto& info : m_SlicedSpriteInfo_)
    for (auto& piece : info.ChildObjects) anyFell |= piece && piece->Get<SlicedObjectSettings>()->isDrop;
  if (anyFell) engine::Despawn(Show(&PoolConfigObjects::windBlastSmallPoolPrefab, (line.start + line.end) / 2), 0.1);
  engine::DestructibleSprite::SplitAll(blade);
}

void ShardoDragToSlice::CalculateSlashRangeAndDamage(float distance) {
  PlayerData& player = PlayerData::Instance();
  constexpr float kMostDamage = 3.5f;
  player.curslashRange = engine::Clamp(distance, 0, player.slashMaxRange);
  player.damageModifier = std::min(player.curslashRange, kMostDamage);
}

// The slash lies at the depth of the first thing under the finger.
void ShardoDragToSlice::ProbeDepth() {
  using engine::Layer;
  constexpr unsigned kCanBeHit = engine::Layers(Layer::Flesh, Layer::Wood, Layer::Metal, Layer::Destructible);
  engine::Ref<engine::Collider2D> first = engine::RayCast(*engine::Camera::Main(), engine::Input::MainPointer().position, kCanBeHit);
  if (first) PlayerData::Instance().Intercept = first->object->transform.Position().z;
}

engine::Vec3 ShardoDragToSlice::OnPlane(engine::Vec2 screen) const {
  engine::Ref<engine::Camera> camera = engine::Camera::Main();
  return camera ? camera->ScreenToWorld(screen, PlayerData::Instance().Intercept) : engine::Vec3{screen};
}

void ShardoDragToSlice::Lay(const engine::Ref<engine::Object>& indicator, Line line, engine::Vec3 scale) const {
  if (!indicator) return;
  indicator->transform.SetPosition(line.start);
  indicator->transform.SetRotation(engine::Quat::FromEuler({0, 0, -AngleOf(line.end - line.start)}));
  indicator->transform.SetLocalScale(scale);
}

}  // namespace game
