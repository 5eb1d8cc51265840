#include "engine/input/Pointers.h"

#include <algorithm>

#include "engine/core/Time.h"
#include "engine/graphics/Graphics.h"
#include "engine/objects/World.h"

namespace engine {
namespace {

// Calls something of all handlers of an object; one of them may destroy it.
template <class Tell> void Each(const Ref<Object>& object, Tell tell) {
  for (size_t i = 0; object && i < object->Components().size(); ++i)
    if (Component* component = object->Components()[i].get(); component->IsRunning())
      if (auto* handler = dynamic_cast<PointerHandler*>(component)) tell(*handler);
}

constexpr int kInterface = 100;  // the order from which on surfaces belong to it

// A press that strays less far is still a tap, however fine the screen.
float TapReach() { return Graphics::Size().y / 30; }

constexpr double kUntilItRests = 0.3;

}  // namespace

bool Pointers::Main::IsStroke() const { return released && Length(position - from) > TapReach(); }

Pointers::Pointers() { Use<World>().Ended().Subscribe(this, &Pointers::OnEnded); }

void Pointers::AddSurface(int order, Surface surface) {
  surfaces_.push_back({order, std::move(surface)});
  std::stable_sort(surfaces_.begin(), surfaces_.end(), [](auto& a, auto& b) { return a.first > b.first; });
}

// The first place belongs to the mouse, or to the first finger when there is no mouse in use. Who was lifted has no
// place of his own any more.
Pointers::Finger& Pointers::Of(long id) {
  if (fingers_.empty()) fingers_.emplace_back().id = kMouse;
  for (auto& finger : fingers_)
    if (finger.down && finger.id == id) return finger;
  Finger* free = nullptr;
  for (auto& finger : fingers_)
    if (!free && !finger.down) free = &finger;
  if (!free) free = &fingers_.emplace_back();
  free->id = id;
  return *free;
}

// Who still hears of the press. A thing that was hidden has been told that it ended, and hears no more of it.
Ref<Object> Pointers::Holder(Finger& finger) {
  if (std::exchange(finger.hidden, false)) finger.target = nullptr;
  return finger.target;
}

Ref<Object> Pointers::Under(Vec2 screen, int finger) const {
  for (auto& [order, surface] : surfaces_) {
    if (finger > 0 && order < kInterface) break;
    if (Ref<Component> found = surface(screen)) return found->object;
  }
  return nullptr;
}

Ref<Object> Pointers::InWorld(Vec2 screen) const {
  Ref<Component> found = surfaces_.empty() ? nullptr : surfaces_.back().second(screen);  // the world is asked last
  return found ? found->object : nullptr;
}

void Pointers::Hover(Finger& finger, Ref<Object> under, const PointerEvent& event) {
  if (under == finger.hover) return;
  Ref<Object> left = std::exchange(finger.hover, under);
  Each(left, [&](PointerHandler& handler) { handler.OnPointerExit(event); });
  Each(under, [&](PointerHandler& handler) { handler.OnPointerEnter(event); });
}

void Pointers::Move(long id, Vec2 to) {
  Finger& finger = Of(id);
  PointerEvent event{to, to - finger.at, Number(finger)};
  finger.at = to;
  if (event.finger == 0) main.position = to;
  if (!finger.down) return Hover(finger, Under(to, event.finger), event);
  if (finger.rests && event.finger == 0 && Length(to - finger.from) > TapReach()) {
    finger.rests = false;
    finger.since = Time::realNow;
    PressMain(finger.from = to);
  }
  DrawOn(finger, event);
  if (!Holder(finger) || Same(event.moved, Vec2{})) return;
  if (!finger.pulled && Length(to - finger.from) > TapReach()) {
    finger.pulled = true;
    Pull(finger, event);
  }
  Each(finger.target, [&](PointerHandler& handler) { handler.OnPointerDrag(event); });
}

// The finger has begun to drag: the nearest thing above that can be dragged takes the press over.
void Pointers::Pull(Finger& finger, const PointerEvent& event) {
  Vec2 way = finger.at - finger.from;
  Ref<Object> taker;
  for (Ref<Object> at = finger.target; at && !taker; at = at->Parent())
    Each(at, [&](PointerHandler& handler) { if (handler.WantsPull(way)) taker = at; });
  if (!taker || taker == finger.target) return;
  Ref<Object> left = std::exchange(finger.target, taker);
  Each(left, [&](PointerHandler& handler) { handler.OnPointerUp(event); });
  Each(taker, [&](PointerHandler& handler) { handler.OnPointerDown({finger.from, {}, event.finger}); });
}

// A hand that draws quickly may begin on a button: it comes out onto the picture at once, and meant that all the time.
void Pointers::DrawOn(Finger& finger, const PointerEvent& event) {
  bool isQuick = Time::realNow - finger.since < kUntilItRests, isFar = Length(finger.at - finger.from) > TapReach();
  if (event.finger > 0 || !finger.onInterface || !isQuick || !isFar || Under(finger.at, 1)) return;
  bool isPulled = false;
  Each(finger.target, [&](PointerHandler& handler) { isPulled |= handler.WantsPull(finger.at - finger.from); });
  if (isPulled) return;
  main.onInterface = finger.onInterface = false;
  Ref<Object> left = Holder(finger);
  finger.target = nullptr;
  Each(left, [&](PointerHandler& handler) { handler.OnPointerUp(event); });
}

// Who holds a button with one thumb, or rests it, still draws with the other: that is the first finger then.
void Pointers::MakeWay(Finger& next, Vec2 at) {
  bool isFree = fingers_[0].onInterface || fingers_[0].rests;
  if (isFree && Number(next) > 0 && !next.down && !Under(at, 1)) std::swap(next, fingers_[0]);
}

void Pointers::Rest() {
  if (fingers_.empty()) return;
  Finger& first = fingers_[0];
  if (!main.held || first.id == kMouse || first.onInterface) return;
  if (Length(first.at - first.from) > TapReach()) first.since = Time::realNow;  // it draws
  if (Time::realNow - first.since < kUntilItRests) return;
  first.rests = true;
  main.held = false;
}

void Pointers::PressMain(Vec2 at) {
  main.held = main.pressed = true;
  main.onInterface = fingers_[0].onInterface;
  main.from = at;
}

// So soon after the last press, and on the same spot.
bool Pointers::ClicksOn(const Finger& finger, Vec2 at) const {
  constexpr double kPause = 0.7;
  return Time::realNow - finger.since < kPause && Length(at - finger.from) < TapReach();
}

// Who clicks quickly through a talk, or twice on a button, doesn't mean what has come to light there behind it.
void Pointers::Press(long id, Vec2 at) {
  MakeWay(Of(id), at);
  Move(id, at);
  Finger& finger = Of(id);
  if (finger.down) return;
  finger.down = true;
  finger.pulled = finger.hidden = finger.rests = false;
  bool clicksOn = ClicksOn(finger, at);
  finger.onInterface = bool(Under(at, 1)) || (finger.onInterface && clicksOn);
  finger.since = Time::realNow;
  finger.from = at;
  finger.target = Under(at, finger.onInterface ? 1 : Number(finger));
  PointerEvent event{at, {}, Number(finger)};
  if (event.finger == 0) {
    PressMain(at);
    main.clicksOn = clicksOn;
  }
  Each(finger.target, [&](PointerHandler& handler) { handler.OnPointerDown(event); });
}

void Pointers::Release(long id) {
  Finger& finger = Of(id);
  if (!finger.down) return;
  finger.down = false;
  PointerEvent event{finger.at, {}, Number(finger)};
  if (event.finger == 0) main.released = std::exchange(main.held, false) || finger.rests;
  Ref<Object> target = Holder(finger);
  finger.target = nullptr;
  Each(target, [&](PointerHandler& handler) { handler.OnPointerUp(event); });
  if (target && Under(event.screen, event.finger) == target)
    Each(target, [&](PointerHandler& handler) { handler.OnPointerClick(event); });
  Hover(fingers_[size_t(event.finger)], id == kMouse ? Under(event.screen) : nullptr, event);
}

void Pointers::Wheel(float steps) {
  Finger& mouse = Of(kMouse);
  PointerEvent event{mouse.at, {}, Number(mouse)};
  for (Ref<Object> at = Under(mouse.at); at; at = at->Parent())
    Each(at, [&](PointerHandler& handler) { handler.OnPointerWheel(event, steps); });
}

void Pointers::Look() {
  if (fingers_.empty() || fingers_[0].down || fingers_[0].id != kMouse) return;
  Finger& mouse = fingers_[0];
  Hover(mouse, Under(mouse.at), {mouse.at, {}, 0});
}

void Pointers::OnEnded(Component& component) {
  for (size_t i = 0; i < fingers_.size(); ++i) {
    if (!fingers_[i].target || fingers_[i].target != component.object) continue;
    fingers_[i].hidden = !component.object->IsShown();
    PointerEvent event{fingers_[i].at, {}, int(i)};
    if (auto* handler = dynamic_cast<PointerHandler*>(&component)) handler->OnPointerUp(event);
  }
}

void Pointers::ReleaseAll() {
  for (size_t i = 0; i < fingers_.size(); ++i) {
    if (!fingers_[i].down) continue;
    if (Ref<Object> target = fingers_[i].target) LetGo(*target);
    fingers_[i].down = false;
    if (i == 0) main.held = false, main.released = true;
  }
}

void Pointers::LetGo(const Object& hidden) {
  for (size_t i = 0; i < fingers_.size(); ++i) {
    if (!fingers_[i].target || !fingers_[i].target->IsSameOrBelow(&hidden)) continue;
    PointerEvent event{fingers_[i].at, {}, int(i)};
    Ref<Object> target = std::exchange(fingers_[i].target, nullptr);
    Each(target, [&](PointerHandler& handler) { handler.OnPointerUp(event); });
  }
}

}  // namespace engine
