#include "game/combat/ShardoDragToSlice.h"

#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/input/Input.h"
#include "engine/physics/Physics2D.h"
#include "engine/pools/Pools.h"
#include "engine/slicing/DestructibleSprite.h"
#include "engine/tweens/Tween.h"
#include "game/combat/EnergyBarController.h"
#include "game/combat/SlicedObjectSettings.h"
#include "game/combat/TriggerHandler.h"
#include "game/combat/UILogicPlayer.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/PoolConfigObjects.h"
#include "game/core/UIProxy.h"

using namespace engine;

namespace game {
namespace {

const Known<ShardoDragToSlice> known("ShardoDragToSlice");

Ref<Object> Show(Template PoolConfigObjects::*effect, Vec3 at) {
  return Spawn("Basic", Config<PoolConfigObjects>().*effect, at);
}

// A blow harms by its length, so a key strikes a finger with the same sweep that a hand at ease would draw.
constexpr float kBlow = 2.2f;

// 0 is straight up, and it grows clockwise.
float AngleOf(Vec3 way) { return std::atan2(way.x, way.y) / kDegrees; }

}  // namespace

void ShardoDragToSlice::OnStart() {
  auto keep = [&](Template PoolConfigObjects::*effect) {
    Ref<Object> shown = Show(effect, {});
    Hold(shown, object);
    if (shown) shown->transform.SetLocalScale({0, 0, 0});
    return shown;
  };
  indicatorInstance_ = keep(&PoolConfigObjects::indicator);
  indicatorAfterReleaseInstance_ = keep(&PoolConfigObjects::indicatorReleased);
  sliceReleased_ = keep(&PoolConfigObjects::sliceReleased);
  PlayerData::Instance().OnAttackModeManul.Subscribe(this, &ShardoDragToSlice::AttackMode);
}

// Drops a slash that is under way. The energy bar charges the last price that it was told, so now it is told 0.
void ShardoDragToSlice::Cancel() {
  PlayerData& player = PlayerData::Instance();
  if (player.isAiming) {
    CalculateSlashRangeAndDamage(0);
    CallIfThere(&EnergyBarController::SetEnergyCostOnAutoAttack);
  }
  player.isAiming = down_ = false;
  if (indicatorInstance_) indicatorInstance_->transform.SetLocalScale({0, 0, 0});
}

bool ShardoDragToSlice::IsBlocked() const {
  const PlayerData& player = PlayerData::Instance();
  return player.IsListening() || player.isMenuOn || player.isBlock || player.isCasting || player.currentEnergy < 0 ||
         player.isExecutionOn || FSM::Instance().isSceneTransited || player.isOnBusy || player.isPickingUp;
}

// In a fight it is drawn by itself.
bool ShardoDragToSlice::IsSheathed() const {
  const PlayerData& player = PlayerData::Instance();
  return player.isSheath && !player.IsBattle();
}

void ShardoDragToSlice::OnFrame() {
  PlayerData& player = PlayerData::Instance();
  ShowPress();
  isBegun_ |= Input::MainPointer().pressed;
  if (IsBlocked() || IsSheathed()) {
    if (!IsBlocked() && Input::MainPointer().IsStroke() && !Input::MainPointer().onInterface)
      player.OnSheathedStroke();
    isBegun_ = player.isBlock && Input::MainPointer().held;  // becomes a slash once the shield is down
    Cancel();
    if (indicatorAfterReleaseInstance_) indicatorAfterReleaseInstance_->transform.SetLocalScale({0, 0, 0});
    return;
  }
  constexpr double kLies = 0.1;
  indicatorAfterReleaseInstanceCounter_ += Time::delta;
  if (player.isAttackModeManual || !player.IsBattle()) ManualSlice();
  else AutoSlice();
  isBegun_ = Input::MainPointer().held && Input::MainPointer().onInterface;  // a drag from a button goes on as a slash
  if (indicatorAfterReleaseInstanceCounter_ >= kLies && indicatorAfterReleaseInstance_)
    indicatorAfterReleaseInstance_->transform.SetLocalScale({0, 0, 0});
}

// What each press shows, also when the blade stays where it is.
void ShardoDragToSlice::ShowPress() {
  const PlayerData& player = PlayerData::Instance();
  auto& pointer = Input::MainPointer();
  if (!pointer.pressed) return;
  if (!player.IsBattle()) Show(&PoolConfigObjects::click, OnPlane(pointer.position));
  ShowLackOfPower(OnPlane(pointer.position));
}

void ShardoDragToSlice::ShowLackOfPower(Vec3 at) {
  if (PlayerData::Instance().currentEnergy >= 0 || isRunOutOfPowerIconShown_) return;
  Play("Unavailable");
  isRunOutOfPowerIconShown_ = true;
  Show(&PoolConfigObjects::runOutOfPowerIcon, at);
  After(1, [this] { isRunOutOfPowerIconShown_ = false; }).Real().Link(object);
}

void ShardoDragToSlice::ManualSlice() {
  PlayerData& player = PlayerData::Instance();
  auto& pointer = Input::MainPointer();
  // Only a fresh press begins a slash: a finger that stayed down through a menu or a talk doesn't.
  if (isBegun_ && !down_ && !pointer.onInterface) {
    down_ = player.isAiming = true;
    startMousePosition_ = pointer.from;
    player.Intercept = 0;
  }
  if (!pointer.held && down_) {
    down_ = player.isAiming = player.hasHitATrigger = false;
    if (indicatorInstance_) indicatorInstance_->transform.SetLocalScale({0, 0, 0});
    if (Camera::Main()) Release({OnPlane(startMousePosition_), OnPlane(pointer.position)});
  }
  if (down_) Aim();
}

void ShardoDragToSlice::Aim() {
  if (!Camera::Main()) return;
  ProbeDepth();
  Line line{OnPlane(startMousePosition_), OnPlane(Input::MainPointer().position)};
  float length = Length(line.end - line.start);
  CalculateSlashRangeAndDamage(length);
  Lay(indicatorInstance_, line, {Thickness, length, length});
}

void ShardoDragToSlice::AutoSlice() {
  PlayerData& player = PlayerData::Instance();
  auto& pointer = Input::MainPointer();
  if (!pointer.held) down_ = false;
  if (!isBegun_ || down_ || !Camera::Main() || pointer.onInterface) return;
  down_ = true;
  player.Intercept = 0;
  ProbeDepth();
  constexpr float kReach = 0.8f;
  Vec3 middle = OnPlane(pointer.position);
  Vec2 chance = Random::InCircle(), way = Normalise(Vec2{middle.x * chance.x, middle.y * chance.y});
  if (Same(way, Vec2{})) way = Same(chance, Vec2{}) ? Vec2{0, 1} : Normalise(chance);  // in the very middle
  SlashAtOnce({middle + way * kReach, middle - way * kReach});
}

// A slash that nobody aimed: all that a drag tells the fight on its way is told now.
void ShardoDragToSlice::SlashAtOnce(Line line) {
  PlayerData& player = PlayerData::Instance();
  player.isAiming = player.hasHitATrigger = false;
  CalculateSlashRangeAndDamage(Length(line.end - line.start));
  CallIfThere(&EnergyBarController::SetEnergyCostOnAutoAttack);
  Release(line);
}

// Props that fall apart, and whoever takes blows. What has been cut lies about in pieces, which nobody aims at. Some
// can be cut again, until only dust is left.
bool ShardoDragToSlice::CanCut(const Object& thing) {
  constexpr float kDust = 0.1f;  // units wide
  Ref<Collider2D> shape = thing.Get<Collider2D>();
  Ref<SpriteRenderer> sprite = thing.Get<SpriteRenderer>();
  Ref<DestructibleSprite> prop = thing.Get<DestructibleSprite>();
  if (!shape || !shape->IsRunning()) return false;
  bool isCutAgain = prop && prop->isCutAgain && shape->WorldBounds().width > kDust;
  if (sprite && sprite->cutout && !isCutAgain) return false;
  if (prop) return prop->IsRunning() && !prop->indestructible;
  Ref<Body2D> body = shape->Body();
  if (!body || body->type == BodyType::Static) return false;
  return body->object->Get<TriggerHandler>() || body->object->Tag() == "Slice";
}

Vec3 ShardoDragToSlice::MiddleOf(const Object& thing) {
  return {thing.Get<Collider2D>()->WorldBounds().Centre(), thing.transform.Position().z};
}

void ShardoDragToSlice::Cut(const Object& thing) {
  ShowLackOfPower(MiddleOf(thing));
  if (IsBlocked() || !Camera::Main()) return;
  PlayerData& player = PlayerData::Instance();
  if (IsSheathed()) return player.OnSheathedStroke();
  Rect box = thing.Get<Collider2D>()->WorldBounds();
  Vec3 middle = MiddleOf(thing), half{box.width * 0.6f, box.height * 0.2f, 0};
  player.Intercept = middle.z;
  if (player.IsBattle()) half = half * std::max(1.f, kBlow / 2 / Length(half));
  if (auto prop = thing.Get<DestructibleSprite>(); prop && prop->reach > 0) half = {prop->reach, 0, 0};
  SlashAtOnce({middle - half, middle + half});
}

void ShardoDragToSlice::Release(Line line) {
  PlayerData& player = PlayerData::Instance();
  Slash& slash = player.slash;
  slash.SlashVector = line.end - line.start;
  slash.SlashMidPointPos = line.start + slash.SlashVector / 2;
  slash.SlashAngle = AngleOf(slash.SlashVector);
  if (player.isLightningBladeOn)
    player.currentPressure += slash.curslashRange / player.slashBase * player.pressureGenPerLightningBlade;
  LayBlade(line);
  UIProxy::Call(&UILogicPlayer::Slash, line.start, line.end);
  if (Length(slash.SlashVector) >= player.slashBase) {
    Play("cutNothing");
    if (player.isLightningBladeOn) Play("lightningBlade");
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
    if (auto blade = indicatorAfterReleaseInstance_->Get<Collider2D>()) {
      Outline paths = blade->Paths();
      for (size_t i = 1; !paths.empty() && i < paths[0].size(); ++i) paths[0][i].y = 0;
      blade->SetPaths(paths);  // written anew, so that it touches everything anew
    }
  if (sliceReleased_) {  // its clip begins again
    sliceReleased_->SetActive(false);
    sliceReleased_->SetActive(true);
  }
  Lay(sliceReleased_, line, Vec3{1, 1, 1} * (1.1f * length));
  if (PlayerData::Instance().isLightningBladeOn)
    Lay(Show(&PoolConfigObjects::lightningBladeSlash, line.start), line,
        Vec3{1, 1, 1} * std::min(length, kLongestLightning));
}

void ShardoDragToSlice::SliceAndForce(Line line) {
  Blade blade{line.start, line.end, Camera::Main()->object->transform.Position()};
  m_SlicedSpriteInfo_.clear();
  Kerfline::CustomizedSliceAllSprites(blade, m_SlicedSpriteInfo_, "Slice", PlayerData::Instance().slash);
  bool anyFell = false;
  for (auto& info : m_SlicedSpriteInfo_)
    for (auto& piece : info.ChildObjects) anyFell |= piece && piece->Get<SlicedObjectSettings>()->isDrop;
  if (anyFell) Despawn(Show(&PoolConfigObjects::windBlastSmallPoolPrefab, (line.start + line.end) / 2), 0.1);
  DestructibleSprite::SplitAll(blade);
}

void ShardoDragToSlice::CalculateSlashRangeAndDamage(float distance) {
  constexpr float kMostDamage = 3.5f;
  PlayerData& player = PlayerData::Instance();
  player.slash.curslashRange = Clamp(distance, 0, player.slashMaxRange);
  player.slash.damageModifier = std::min(player.slash.curslashRange, kMostDamage);
}

// The slash lies at the depth of the first thing under the finger.
void ShardoDragToSlice::ProbeDepth() {
  constexpr unsigned kCanBeHit = Layers(Layer::Flesh, Layer::Wood, Layer::Metal, Layer::Destructible);
  Ref<Collider2D> first = RayCast(*Camera::Main(), Input::MainPointer().position, kCanBeHit);
  if (first) PlayerData::Instance().Intercept = first->object->transform.Position().z;
}

Vec3 ShardoDragToSlice::OnPlane(Vec2 screen) const {
  Ref<Camera> camera = Camera::Main();
  return camera ? camera->ScreenToWorld(screen, PlayerData::Instance().Intercept) : Vec3{screen};
}

void ShardoDragToSlice::Lay(const Ref<Object>& indicator, Line line, Vec3 scale) const {
  if (!indicator) return;
  indicator->transform.SetPosition(line.start);
  indicator->transform.SetRotation(Quat::FromEuler({0, 0, -AngleOf(line.end - line.start)}));
  indicator->transform.SetLocalScale(scale);
}

}  // namespace game
