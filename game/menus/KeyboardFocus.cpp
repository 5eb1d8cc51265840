#include "game/menus/KeyboardFocus.h"

#include <algorithm>
#include <functional>

#include "engine/canvas/Button.h"
#include "engine/canvas/Canvases.h"
#include "engine/canvas/Sight.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/Graphics.h"
#include "engine/physics/Physics2D.h"
#include "engine/slicing/DestructibleSprite.h"
#include "game/combat/Monster.h"
#include "game/combat/PlayerController.h"
#include "game/combat/Projectile.h"
#include "game/combat/ShardoDragToSlice.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"
#include "game/core/Singleton.h"
#include "game/core/UIProxy.h"
#include "game/menus/ClickOn.h"
#include "game/places/Visit.h"
#include "game/screen/UILogicMovement.h"

using namespace engine;

namespace game {
namespace {

const Known<KeyboardFocus> known("KeyboardFocus");

// Where the ring lies on a thing. The blade reaches also what no finger touches.
std::optional<Vec2> SpotOn(const Object& object) {
  Ref<Camera> camera = Camera::Main();
  if (!camera || !ShardoDragToSlice::CanCut(object)) return FindSeen(object);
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

constexpr int kAfterSkills = 2;

// What an enemy still has on him, and what flies at the player. Pieces that lie about are nobody any more.
bool IsEnemy(const Object& thing) {
  return ShardoDragToSlice::CanCut(thing) && (thing.Get<Monster>(Where::Above) || thing.Get<Projectile>(Where::Above));
}

// Paths, doors and holes lead on as well, without an arrow.
bool LeadsOn(const Object& thing) {
  auto place = First<Visit>();
  const PlaceWay* way = place ? place->ways.Behind(thing.Name()) : nullptr;
  return way && way->to != FSMState::None;
}

}  // namespace

void KeyboardFocus::OnStart() {
  KeyboardScreens::Add(0, this, &KeyboardFocus::IsUp, &KeyboardFocus::OnKey);
  Input::Get("GamePlay", "SettingManagerNavigation").Subscribe(this, &KeyboardFocus::Walk);
  Input::Get("GamePlay", "Click").Subscribe(this, &KeyboardFocus::Strike, kAfterSkills);
  ring->object->SetActive(false);
}

// One step a press, however long the key is held.
bool KeyboardFocus::Walk(const ActionEvent& event) {
  if (event.phase != Phase::Performed) return false;
  if (event.value.y >= 0.1f) UIProxy::Call(&UILogicMovement::MoveForwardButtonInvoke);
  if (event.value.x <= -0.1f) UIProxy::Call(&UILogicMovement::MoveLeftButtonInvoke);
  if (event.value.y <= -0.1f) UIProxy::Call(&UILogicMovement::MoveBackwardButtonInvoke);
  if (event.value.x >= 0.1f) UIProxy::Call(&UILogicMovement::MoveRightButtonInvoke);
  return false;
}

bool KeyboardFocus::OnKey(Key key) {
  if (FSM::Instance().isSceneTransited || key == Key::Exit || key == Key::Delete) return false;
  if (PlayerData::Instance().IsBattle()) {
    Aim(key);
    return false;  // some of these keys do something else as well
  }
  if (key == Key::Enter) {
    if (PlayerData::Instance().hasFreeHands && StrikeWhoeverCame()) return true;
    if (chosen_) Touch();
    else Begin();
    return true;
  }
  if (key == Key::TabLeft || key == Key::TabRight) {
    Step(key == Key::TabRight ? 1 : -1);
    return true;
  }
  if (IsWay(key) && !UIProxy::Call(&UILogicMovement::Offers, WayOf(key).arrow)) Jump(WayOf(key).screen);
  return true;
}

// A direction of the pad that works a skill as well doesn't aim.
void KeyboardFocus::Aim(Key key) {
  for (const char* skill : {"Skill1", "Skill2", "Skill3"})
    if (Input::Get("InGame", skill).IsHeld()) return;
  if (IsWay(key)) Jump(WayOf(key).screen);
  if (key == Key::TabRight && Input::CurrentDevice() == Device::Keys) Step(1);
}

// With the blade, or with the lightning in his hand. Whoever hasn't aimed yet means what is in the middle.
bool KeyboardFocus::Strike() {
  if (!PlayerData::Instance().IsBattle() || !KeyboardScreens::Hears(this)) return false;
  if (!chosen_ || !IsEnemy(*chosen_)) Begin();
  if (!chosen_) return true;
  if (PlayerData::Instance().isCasting) {
    Ref<Body2D> body = chosen_->Get<Collider2D>()->Body();
    PlayerController::Instance().AimLightningAt(body, ShardoDragToSlice::MiddleOf(*chosen_));
  } else {
    CallIfThere(&ShardoDragToSlice::Cut, *chosen_);
  }
  return true;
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

// The part at which he aimed has come off: the next one is the one beside it.
void KeyboardFocus::Follow() {
  auto targets = Choice();
  auto next = NearestTo(last_, targets);
  if (next != targets.end()) Put(*next);
}

std::vector<KeyboardFocus::Thing> KeyboardFocus::Choice() const {
  auto things = Touchable();
  if (PlayerData::Instance().IsBattle()) std::erase_if(things, [](auto& thing) { return !IsEnemy(*thing.object); });
  return things;
}

std::vector<KeyboardFocus::Thing> KeyboardFocus::Touchable() const {
  std::vector<Thing> things;
  auto add = [&](const Ref<Object>& object) {
    if (auto at = SpotOn(*object)) things.push_back({object, *at});
  };
  for (auto& button : AllOf<Button>()) {
    bool isArrow = bool(button->object->Get<UILogicMovement>(Where::Above));
    if (button->IsRunning() && button->IsUsable() && !isArrow) add(button->object);
  }
  for (Collider2D* collider : Use<Physics2D>().Colliders()) {
    auto prop = collider->object->Get<DestructibleSprite>();
    if (prop && prop->isOneOfMany) continue;
    bool isTouched = ClickOn(*collider->object) != CursorEnter::CursorType::Default;
    if (isTouched || ShardoDragToSlice::CanCut(*collider->object)) add(collider->object);
  }
  std::stable_sort(things.begin(), things.end(), [](auto& a, auto& b) { return a.at.x < b.at.x; });
  return things;
}

std::vector<KeyboardFocus::Thing>::iterator KeyboardFocus::NearestTo(Vec2 place, std::vector<Thing>& things) {
  auto isNearer = [place](auto& a, auto& b) { return Length(a.at - place) < Length(b.at - place); };
  return std::min_element(things.begin(), things.end(), isNearer);
}

// The ring first comes to what lies nearest to the middle of the picture. Book and settings have keys of their own:
// whoever presses on after a talk doesn't mean them. Who wants to walk where no arrow stands means a path or a door
// on that side.
void KeyboardFocus::Begin(Vec2 way) {
  auto things = Choice();
  auto isOfNoScene = [](const Thing& thing) { return thing.object->Root()->IsKept(); };
  if (!PlayerData::Instance().IsBattle()) std::erase_if(things, isOfNoScene);
  auto leadsOn = [](const Thing& thing) { return LeadsOn(*thing.object); };
  Vec2 from = Graphics::Size() * 0.5f;
  if (Length(way) > 0 && std::any_of(things.begin(), things.end(), leadsOn)) {
    std::erase_if(things, std::not_fn(leadsOn));
    from += way * from.y;
  }
  auto first = NearestTo(from, things);
  if (first != things.end()) Put(*first);
}

void KeyboardFocus::Step(int by) {
  auto things = Choice();
  auto now = std::find_if(things.begin(), things.end(), [this](auto& thing) { return thing.object == chosen_; });
  if (now == things.end()) return Begin();
  int count = int(things.size());
  Put(things[size_t((int(now - things.begin()) + by + count) % count)]);
}

// To what lies nearest in that direction; what is off to the side counts as farther away.
void KeyboardFocus::Jump(Vec2 way) {
  auto here = chosen_ ? SpotOn(*chosen_) : std::nullopt;
  if (!here) return Begin(PlayerData::Instance().IsBattle() ? Vec2{} : way);
  auto far = [&](const Thing& thing) {
    Vec2 to = thing.at - *here;
    float along = to.x * way.x + to.y * way.y, aside = std::fabs(to.x * way.y) + std::fabs(to.y * way.x);
    return thing.object == chosen_ || along <= 1 ? 1e9f : along + 2.5f * aside;
  };
  auto things = Choice();
  auto next = std::min_element(things.begin(), things.end(), [&](auto& a, auto& b) { return far(a) < far(b); });
  if (next != things.end() && far(*next) < 1e9f) Put(*next);
}

void KeyboardFocus::Put(const Thing& thing) {
  chosen_ = thing.object;
  last_ = thing.at;
  ring->position = thing.at / Canvases::Scale();
  ring->object->SetActive(true);
}

// As a finger would: down, up, and that was a click. What needs more than one cut stays chosen.
void KeyboardFocus::Touch() {
  auto at = SpotOn(*chosen_);
  if (!at) return;
  PointerEvent event;
  event.screen = *at;
  Ref<Object> object = std::exchange(chosen_, nullptr);
  if (ShardoDragToSlice::CanCut(*object)) {
    CallIfThere(&ShardoDragToSlice::Cut, *object);
    if (object && ShardoDragToSlice::CanCut(*object)) chosen_ = object;
    return;
  }
  for (auto what : {&PointerHandler::OnPointerDown, &PointerHandler::OnPointerUp, &PointerHandler::OnPointerClick})
    for (size_t i = 0; object && i < object->Components().size(); ++i)
      if (auto handler = dynamic_cast<PointerHandler*>(object->Components()[i].get())) (handler->*what)(event);
}

// The ring follows what it lies on, and is only there for those who play with keys.
void KeyboardFocus::OnFrame() {
  if (!ring->object->IsActive()) return;
  Device device = Input::CurrentDevice();
  bool isWanted = chosen_ && (device == Device::Keys || device == Device::Pad) && KeyboardScreens::Hears(this);
  bool isFight = PlayerData::Instance().IsBattle();
  auto at = isWanted && (!isFight || IsEnemy(*chosen_)) ? SpotOn(*chosen_) : std::nullopt;
  if (at) {
    last_ = *at;
    ring->position = *at / Canvases::Scale();
    return;
  }
  bool wasAiming = isFight && Input::CurrentDevice() != Device::Mouse && Input::CurrentDevice() != Device::Touch;
  chosen_ = nullptr;
  ring->object->SetActive(false);
  if (wasAiming) Follow();
}

}  // namespace game
