#include "game/menus/KeyboardFocus.h"

#include <algorithm>

#include "engine/canvas/Button.h"
#include "engine/canvas/Canvases.h"
#include "engine/canvas/Sight.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/Graphics.h"
#include "engine/physics/Physics2D.h"
#include "game/combat/ShardoDragToSlice.h"
#include "game/core/PlayerData.h"
#include "game/core/Singleton.h"
#include "game/core/UIProxy.h"
#include "game/flow/FSM.h"
#include "game/screen/UILogicMovement.h"

using namespace engine;

namespace game {
namespace {

const Known<KeyboardFocus> known("KeyboardFocus");

bool Listens(const Object& object) {
  return std::any_of(object.Components().begin(), object.Components().end(),
                     [](auto& c) { return c->IsRunning() && dynamic_cast<PointerHandler*>(c.get()); });
}

// Where the ring lies on a thing. The blade reaches also what no finger touches.
std::optional<Vec2> SpotOn(const Object& object) {
  Ref<Camera> camera = Camera::Main();
  if (!camera || !ShardoDragToSlice::CanCut(object)) return FindSeen(object);
  Vec2 at = camera->WorldToScreen(ShardoDragToSlice::MiddleOf(object)), window = Graphics::Size();
  return Rect{0, 0, window.x, window.y}.Contains(at) ? std::optional(at) : std::nullopt;
}

UILogicMovement::Direction DirectionOf(Key key) {
  return key == Key::Up ? UILogicMovement::Forward : key == Key::Left ? UILogicMovement::Left : key == Key::Down ? UILogicMovement::Backward : UILogicMovement::Right;
}

constexpr int kAfterSkills = 2;

Vec2 WayOf(Key key) { return key == Key::Up ? Vec2{0, 1} : key == Key::Down ? Vec2{0, -1} : key == Key::Left ? Vec2{-1, 0} : Vec2{1, 0}; }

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
  if (PlayerData::Instance().IsBattle() || FSM::Instance().isSceneTransited || key == Key::Exit || key == Key::Delete) return false;
  if (key == Key::Enter) {
    chosen_ ? Touch() : Begin();
    return true;
  }
  if (key == Key::TabLeft || key == Key::TabRight) {
    Step(key == Key::TabRight ? 1 : -1);
    return true;
  }
  if (key <= Key::Right && !UIProxy::Call(&UILogicMovement::Offers, DirectionOf(key))) Jump(WayOf(key));
  return true;
}

// Nobody chooses in a fight: the first press strikes what lies nearest to the middle, the next ones the others in turn.
bool KeyboardFocus::Strike() {
  if (!PlayerData::Instance().IsBattle() || !KeyboardScreens::Hears(this)) return false;
  auto targets = Touchable();
  std::erase_if(targets, [](auto& thing) { return !ShardoDragToSlice::CanCut(*thing.object); });
  auto wasStruck = [this](auto& thing) { return std::find(struck_.begin(), struck_.end(), thing.object) != struck_.end(); };
  if (std::all_of(targets.begin(), targets.end(), wasStruck)) struck_.clear();
  std::erase_if(targets, wasStruck);
  auto next = NearestToTheMiddle(targets);
  if (next == targets.end()) return true;
  struck_.push_back(next->object);
  Put(*next);
  Touch();
  return true;
}

std::vector<KeyboardFocus::Thing> KeyboardFocus::Touchable() const {
  std::vector<Thing> things;
  auto add = [&](const Ref<Object>& object) {
    if (auto at = SpotOn(*object)) things.push_back({object, *at});
  };
  for (auto& button : AllOf<Button>())
    if (button->IsRunning() && button->IsUsable() && !button->object->Get<UILogicMovement>(Where::Above)) add(button->object);
  for (Collider2D* collider : Use<Physics2D>().Colliders())
    if (Listens(*collider->object) || ShardoDragToSlice::CanCut(*collider->object)) add(collider->object);
  std::stable_sort(things.begin(), things.end(), [](auto& a, auto& b) { return a.at.x < b.at.x; });
  return things;
}

std::vector<KeyboardFocus::Thing>::iterator KeyboardFocus::NearestToTheMiddle(std::vector<Thing>& things) {
  Vec2 middle = Graphics::Size() * 0.5f;
  return std::min_element(things.begin(), things.end(), [&](auto& a, auto& b) { return Length(a.at - middle) < Length(b.at - middle); });
}

// The ring first comes to what lies nearest to the middle of the picture. Book and settings have keys of their own:
// whoever presses on after a talk doesn't mean them.
void KeyboardFocus::Begin() {
  auto things = Touchable();
  std::erase_if(things, [](auto& thing) { return thing.object->Root()->IsKept(); });
  auto first = NearestToTheMiddle(things);
  if (first != things.end()) Put(*first);
}

void KeyboardFocus::Step(int by) {
  auto things = Touchable();
  auto now = std::find_if(things.begin(), things.end(), [this](auto& thing) { return thing.object == chosen_; });
  if (now == things.end()) return Begin();
  int count = int(things.size());
  Put(things[size_t((int(now - things.begin()) + by + count) % count)]);
}

// To what lies nearest in that direction; what is off to the side counts as farther away.
void KeyboardFocus::Jump(Vec2 way) {
  auto here = chosen_ ? SpotOn(*chosen_) : std::nullopt;
  if (!here) return Begin();
  auto far = [&](const Thing& thing) {
    Vec2 to = thing.at - *here;
    float along = to.x * way.x + to.y * way.y, aside = std::fabs(to.x * way.y) + std::fabs(to.y * way.x);
    return thing.object == chosen_ || along <= 1 ? 1e9f : along + 2.5f * aside;
  };
  auto things = Touchable();
  auto next = std::min_element(things.begin(), things.end(), [&](auto& a, auto& b) { return far(a) < far(b); });
  if (next != things.end() && far(*next) < 1e9f) Put(*next);
}

void KeyboardFocus::Put(const Thing& thing) {
  chosen_ = thing.object;
  ring->position = thing.at / Canvases::Scale();
  ring->object->SetActive(true);
}

// As a finger would: down, up, and that was a click.
void KeyboardFocus::Touch() {
  auto at = SpotOn(*chosen_);
  if (!at) return;
  PointerEvent event;
  event.screen = *at;
  Ref<Object> object = std::exchange(chosen_, nullptr);
  if (ShardoDragToSlice::CanCut(*object)) return CallIfThere(&ShardoDragToSlice::Cut, *object);
  for (auto what : {&PointerHandler::OnPointerDown, &PointerHandler::OnPointerUp, &PointerHandler::OnPointerClick})
    for (size_t i = 0; object && i < object->Components().size(); ++i)
      if (auto handler = dynamic_cast<PointerHandler*>(object->Components()[i].get())) (handler->*what)(event);
}

// The ring follows what it lies on, and is only there for those who play with keys.
void KeyboardFocus::OnFrame() {
  if (!ring->object->IsActive()) return;
  Device device = Input::CurrentDevice();
  bool isWanted = chosen_ && (device == Device::Keys || device == Device::Pad) && KeyboardScreens::Hears(this);
  auto at = isWanted ? SpotOn(*chosen_) : std::nullopt;
  if (at) ring->position = *at / Canvases::Scale();
  else {
    chosen_ = nullptr;
    ring->object->SetActive(false);
  }
}

}  // namespace game
