#include "game/menus/KeyboardFocus.h"

#include <algorithm>
#include <functional>

#include "engine/canvas/Button.h"
#include "engine/canvas/Canvases.h"
#include "engine/canvas/Sight.h"
#include "engine/core/Time.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/Graphics.h"
#include "engine/physics/Physics2D.h"
#include "engine/slicing/DestructibleSprite.h"
#include "engine/tweens/TransformTweens.h"
#include "game/combat/BattleManager.h"
#include "game/combat/Monster.h"
#include "game/combat/PlayerController.h"
#include "game/combat/Projectile.h"
#include "game/combat/ShardoDragToSlice.h"
#include "game/core/Exploring.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"
#include "game/core/Singleton.h"
#include "game/core/UIProxy.h"
#include "game/menus/BindingDisplay.h"
#include "game/minions/Carrion.h"
#include "game/places/ClickOn.h"
#include "game/places/Visit.h"
#include "game/screen/UILogicMovement.h"

using namespace engine;

namespace game {
namespace {

const Known<KeyboardFocus> known("KeyboardFocus");

// Who looks at something closely can't cut what lies behind it.
bool CanCut(const Object& object) {
  return !PlayerData::Instance().isOnBusy.Is(Busy::closeUp) && ShardoDragToSlice::CanCut(object);
}

// Where the ring lies on a thing. The blade reaches also what no finger touches. Who only watches touches nothing.
std::optional<Vec2> SpotOn(const Object& object) {
  Ref<Camera> camera = Camera::Main();
  bool isOnlySeen = PlayerData::Instance().isOnBusy && object.Get<Collider2D>() && !CanCut(object);
  if (isOnlySeen) return {};
  if (!camera || !CanCut(object)) return FindSeen(object);
  Vec2 at = camera->WorldToScreen(ShardoDragToSlice::MiddleOf(object)), window = Graphics::Size();
  return Rect{0, 0, window.x, window.y}.Contains(at) ? std::optional(at) : std::nullopt;
}

// What the four arrow keys mean: the arrow of a scene, and the way on the screen.
struct Way { UILogicMovement::Direction arrow; Vec2 screen; };
bool IsWay(Key key) { return key <= Key::Right; }
Way WayOf(Key key) {
  if (key == Key::Up) return {UILogicMovement::Forward, {0, 1}};
  if (key == Key::Left) return {UILogicMovement::Left, {-1, 0}};
  if (key == Key::Down) return {UILogicMovement::Backward, {0, -1}};
  return {UILogicMovement::Right, {1, 0}};
}

constexpr int kBeforeAll = -1, kAfterSkills = 2;
constexpr double kPause = 0.5;  // seconds

// What an enemy still has on him, dead or alive, and what flies at the player. Pieces that lie about are nobody any
// more.
bool IsEnemy(const Object& thing) {
  bool isSomebody = thing.Get<Monster>(Where::Above) || thing.Get<Carrion>(Where::Above);
  return CanCut(thing) && (isSomebody || thing.Get<Projectile>(Where::Above));
}

// In a fight one aims at enemies. As long as none is there, what hangs about may be cut as well.
bool IsAim(const Object& thing) {
  const BattleManager& battle = BattleManager::Instance();
  if (IsEnemy(thing)) return true;
  if (battle.HasMinionTarget() || battle.HasBossTarget() || First<Carrion>() || !CanCut(thing)) return false;
  return !thing.Get<DestructibleSprite>() && thing.Get<Collider2D>()->Body()->type == BodyType::Kinematic;
}

bool IsArrow(const Object& thing) { return bool(thing.Get<UILogicMovement>(Where::Above)); }

// Paths, doors and holes lead on as well, without an arrow.
bool LeadsOn(const Object& thing) {
  auto place = First<Visit>();
  const PlaceWay* way = place ? place->ways.Behind(thing.Name()) : nullptr;
  return way && way->to != FSMState::None;
}

}  // namespace

void KeyboardFocus::OnStart() {
  KeyboardScreens::Add(this, &KeyboardFocus::IsUp, &KeyboardFocus::OnKey);
  Input::Get("GamePlay", "SettingManagerNavigation").Subscribe(this, &KeyboardFocus::Walk, kAfterSkills);
  Input::Get("GamePlay", "Click").Subscribe(this, &KeyboardFocus::Listen, kBeforeAll);
  PlayerData::Instance().OnBattle.Subscribe(this, &KeyboardFocus::OnBattle);
  Forget();
}

bool KeyboardFocus::Listen() {
  if (!KeyboardScreens::Hears(this)) readAt_ = Time::realNow;
  return false;
}

// Who presses on after a talk or a fight doesn't mean to begin a talk: nothing is touched before he has paused, or aimed
// anew.
bool KeyboardFocus::ReadsOn() {
  if (Time::realNow - readAt_ > kPause) return false;
  readAt_ = Time::realNow;
  return true;
}

// One step a press, however long the key is held.
bool KeyboardFocus::Walk(const ActionEvent& event) {
  isNewWay_ = event.phase == Phase::Performed;
  if (!isNewWay_ || isOut_) return false;
  if (event.value.y >= 0.1f) UIProxy::Call(&UILogicMovement::MoveForwardButtonInvoke);
  if (event.value.x <= -0.1f) UIProxy::Call(&UILogicMovement::MoveLeftButtonInvoke);
  if (event.value.y <= -0.1f) UIProxy::Call(&UILogicMovement::MoveBackwardButtonInvoke);
  if (event.value.x >= 0.1f) UIProxy::Call(&UILogicMovement::MoveRightButtonInvoke);
  return false;
}

bool KeyboardFocus::OnKey(Key key) {
  bool isNewWay = std::exchange(isNewWay_, false);
  if (key != Key::Enter) readAt_ = -kPause;  // after moving the ring, Enter is meant for it
  if (FSM::Instance().isSceneTransited) return false;
  if (PlayerData::Instance().IsBattle()) return Aim(key);
  if (key == Key::Exit) {
    if (!isOut_ || !IsExploring()) return false;  // who looks at something closely wants to leave that
    PutAway();
    isWayBackKnown_ = true;
  } else if (key == Key::Enter) {
    if (PlayerData::Instance().hasFreeHands && StrikeWhoeverCame()) return true;
    if (isOut_) Touch();
    else Begin();
  } else if (key == Key::TabLeft || key == Key::TabRight) {
    Step(key == Key::TabRight ? 1 : -1);
  } else if (IsWay(key)) {
    Way way = WayOf(key);
    if (isOut_ && Roll(way.screen)) return true;
    // An arrow may stand at the left and point up: Left brings the ring to it, and then Up goes there.
    bool isOnItsArrow = isWalking_ && chosen_ == UIProxy::Call(&UILogicMovement::Arrow, way.arrow);
    if (isNewWay && isOnItsArrow) Touch();
    else if (isOut_) Jump(way.screen);
    else if (isNewWay && !UIProxy::Call(&UILogicMovement::Offers, way.arrow)) Begin(way.screen);
  }
  return true;
}

bool KeyboardFocus::Aim(Key key) {
  if (key == Key::Exit) return false;
  if (key == Key::Enter) Strike();
  else if (IsWay(key)) Jump(WayOf(key).screen);
  else Step(key == Key::TabRight ? 1 : -1);
  return true;
}

// With the blade, or with the lightning in his hand. Whoever hasn't aimed yet means what is in the middle.
void KeyboardFocus::Strike() {
  readAt_ = Time::realNow;
  if (!chosen_ || !IsAim(*chosen_)) Begin();
  if (!chosen_) return;
  if (PlayerData::Instance().isCasting) {
    Ref<Body2D> body = chosen_->Get<Collider2D>()->Body();
    PlayerController::Instance().AimLightningAt(body, ShardoDragToSlice::MiddleOf(*chosen_));
  } else {
    CallIfThere(&ShardoDragToSlice::Cut, *chosen_);
  }
}

// Somebody who is there for a moment only is struck without aiming first.
bool KeyboardFocus::StrikeWhoeverCame() {
  auto things = Touchable();
  std::erase_if(things, [](auto& thing) { return !IsEnemy(*thing.object); });
  auto nearest = NearestTo(Graphics::Size() * 0.5f, things);
  if (nearest == things.end()) return false;
  Put(*nearest);
  CallIfThere(&ShardoDragToSlice::Cut, *chosen_);
  return true;
}

std::vector<KeyboardFocus::Thing> KeyboardFocus::Choice() const {
  auto things = Touchable();
  if (PlayerData::Instance().IsBattle()) std::erase_if(things, [](auto& thing) { return !IsAim(*thing.object); });
  return things;
}

std::vector<KeyboardFocus::Thing> KeyboardFocus::Touchable() const {
  std::vector<Thing> things;
  auto add = [&](const Ref<Object>& object) {
    if (auto at = SpotOn(*object)) things.push_back({object, *at});
  };
  for (auto& button : AllOf<Button>()) {
    bool hasKey = bool(button->object->Get<BindingDisplay>(Where::Below));
    if (button->IsRunning() && button->IsUsable() && !hasKey) add(button->object);
  }
  for (Collider2D* collider : Use<Physics2D>().Colliders()) {
    auto prop = collider->object->Get<DestructibleSprite>();
    if (prop && prop->isOneOfMany) continue;
    bool isTouched = ClickOn(*collider->object) != CursorEnter::CursorType::Default;
    bool isCut = CanCut(*collider->object) && !Monster::HasFallenOff(*collider->object);
    if (isTouched || isCut) add(collider->object);
  }
  std::stable_sort(things.begin(), things.end(), [](auto& a, auto& b) { return a.at.x < b.at.x; });
  return things;
}

std::vector<KeyboardFocus::Thing>::iterator KeyboardFocus::NearestTo(Vec2 place, std::vector<Thing>& things) {
  auto isNearer = [place](auto& a, auto& b) { return Length(a.at - place) < Length(b.at - place); };
  return std::min_element(things.begin(), things.end(), isNearer);
}

// Whoever presses on leaves no place by chance: the ring comes to arrows only when it is led there.
std::vector<KeyboardFocus::Thing> KeyboardFocus::WithoutArrows() const {
  auto things = Choice();
  std::erase_if(things, [](auto& thing) { return IsArrow(*thing.object); });
  return things;
}

// The ring comes to what lies nearest to where it was, and first to the middle of the picture. Who wants to walk where
// no arrow points means a path or a door, or an arrow that stands on that side and points elsewhere.
void KeyboardFocus::Begin(Vec2 way) {
  Vec2 middle = Graphics::Size() * 0.5f;
  auto leadsOn = [&](const Thing& thing) {
    return LeadsOn(*thing.object) || (IsArrow(*thing.object) && FarOff(middle, thing.at, way) < kNowhere);
  };
  auto ways = Choice();
  std::erase_if(ways, std::not_fn(leadsOn));
  if (Length(way) > 0 && !ways.empty()) {
    ComeTo(middle + way * middle.y, std::move(ways));
    isWalking_ = true;
  } else {
    ComeTo(last_.value_or(middle), WithoutArrows());
  }
}

void KeyboardFocus::ComeTo(Vec2 place, std::vector<Thing> things) {
  auto next = NearestTo(place, things);
  if (next == things.end()) PutAway();
  else Put(*next);
}

void KeyboardFocus::Step(int by) {
  auto things = Choice();
  auto now = std::find_if(things.begin(), things.end(), [this](auto& thing) { return thing.object == chosen_; });
  if (now == things.end()) return Begin();
  int count = int(things.size());
  Put(things[size_t((int(now - things.begin()) + by + count) % count)]);
}

void KeyboardFocus::Jump(Vec2 way) {
  if (!isOut_) return Begin();
  auto far = [&](const Thing& thing) { return FarOff(*last_, thing.at, way); };
  auto things = Choice();
  std::erase_if(things, [this](auto& thing) { return thing.object == chosen_; });  // it may have moved on
  auto next = std::min_element(things.begin(), things.end(), [&](auto& a, auto& b) { return far(a) < far(b); });
  if (next != things.end() && far(*next) < kNowhere) Put(*next);
}

// What can be pulled up and down turns as it does under the wheel of a mouse.
bool KeyboardFocus::Roll(Vec2 way) {
  if (!chosen_ || way.y == 0) return false;
  PointerEvent event;
  event.screen = *last_;
  for (auto& component : chosen_->Components()) {
    auto handler = dynamic_cast<PointerHandler*>(component.get());
    if (!handler || !handler->WantsPull(way)) continue;
    handler->OnPointerWheel(event, way.y);
    return true;
  }
  return false;
}

// Whenever it comes to something it shrinks onto it, so that the eye finds it.
void KeyboardFocus::Put(const Thing& thing) {
  constexpr float kWide = 1.7f;
  bool isNew = !isOut_ || chosen_ != thing.object;
  isWalking_ = isWalking_ && !isNew;
  chosen_ = thing.object;
  last_ = thing.at;
  isOut_ = true;
  ring->position = Canvases::OnCanvas(thing.at);
  ring->object->SetActive(true);
  if (!isNew) return;
  KillTweensOf(&ring->object->transform);
  ring->object->transform.SetLocalScale({kWide, kWide, 1});
  Scale(&ring->object->transform, {1, 1, 1}, 0.25).Ease(OutBack).Real();
}

void KeyboardFocus::PutAway() {
  chosen_ = nullptr;
  isOut_ = false;
  ring->object->SetActive(false);
}

void KeyboardFocus::Forget() {
  PutAway();
  last_.reset();
}

// As a finger would: down, up, and that was a click. What has been cut for good leaves nothing to lie on.
void KeyboardFocus::Touch() {
  auto at = chosen_ ? SpotOn(*chosen_) : std::nullopt;
  if (!at) return;
  PointerEvent event;
  event.screen = *at;
  Ref<Object> object = chosen_;
  if (CanCut(*object)) {
    CallIfThere(&ShardoDragToSlice::Cut, *object);
    if (!object || !CanCut(*object)) PutAway();
    return;
  }
  if (ReadsOn()) return;
  for (auto what : {&PointerHandler::OnPointerDown, &PointerHandler::OnPointerUp, &PointerHandler::OnPointerClick})
    for (size_t i = 0; object && i < object->Components().size(); ++i)
      if (auto handler = dynamic_cast<PointerHandler*>(object->Components()[i].get())) (handler->*what)(event);
}

// The ring stays on what it lies on until that is gone. When something covers it, or an enemy has lost that part, it
// comes to what is beside it. It is only there for those who play with keys, and not while something else hears them.
void KeyboardFocus::OnFrame() {
  KeyboardScreens::Step();
  if (FSM::Instance().isSceneTransited) return Forget();
  if (!isOut_) return;
  if (!Input::IsByKeys()) return PutAway();
  bool isHeard = KeyboardScreens::Hears(this);
  ring->object->SetActive(isHeard);
  wayBack->SetActive(!isWayBackKnown_ && IsExploring() && !(chosen_ && IsArrow(*chosen_)));
  if (!isHeard) {
    coveredAt_ = Time::realNow;
    return;
  }
  bool isFight = PlayerData::Instance().IsBattle();
  if (!isFight && (!chosen_ || !chosen_->IsShown())) return PutAway();
  auto at = chosen_ && (!isFight || IsAim(*chosen_)) ? SpotOn(*chosen_) : std::nullopt;
  if (at) return Put({chosen_, *at});
  // Whoever has just spoken still goes back to his place, and one may want to ask him more.
  constexpr double kComesBack = 0.8;
  bool isAwaited = !isFight && Time::realNow - coveredAt_ < kComesBack;
  if (isAwaited) ring->object->SetActive(false);
  else ComeTo(*last_, WithoutArrows());
}

}  // namespace game
