/*
 * Chooses the mouse picture for the thing below the pointer and hands it to the cursor panel. A
 * component looks up the hovered object each frame; when that changes, ClickOn asks the object's
 * components whether one answers a click, then picks the picture by what the object carries.
 */
#include "game/places/ClickOn.h"

#include <algorithm>

#include "engine/input/Pointers.h"
#include "engine/input/Tap.h"
#include "engine/physics/Collider2D.h"
#include "game/characters/ConversationTrigger.h"
#include "game/core/Singleton.h"
#include "game/core/UIProxy.h"
#include "game/places/Standing.h"
#include "game/places/Visit.h"

using namespace engine;

namespace game {
namespace {

using Cursor = CursorEnter::CursorType;

// A ConversationTrigger decides for itself. A Tap is silent while the visit has shut the way with
// its object's name; without a Visit it answers, as other running pointer handlers do.
bool Answers(Component& component) {
  if (!component.IsRunning() || !dynamic_cast<PointerHandler*>(&component)) return false;
  if (auto* trigger = dynamic_cast<ConversationTrigger*>(&component)) return trigger->Answers();
  auto place = dynamic_cast<Tap*>(&component) ? First<Visit>() : nullptr;
  return !place || !place->ways.IsShut(component.object->Name());
}

// The mouse's picture says what a click would do to the thing below it.
class CursorOverThings : public Component {
 public:
  void OnFrame() override {
    Ref<Object> under = Selector::IsOn() ? Use<Pointers>().Hovered() : nullptr;
    // Stores the new object and compares the old one, so the panel is called only on a change.
    if (std::exchange(under_, under) == under) return;
    UIProxy::Call(&UILogic_Cursor::Show, under && under->Get<Collider2D>() ? ClickOn(*under) : Cursor::Default);
  }

 private:
  Ref<Object> under_;
};

const Known<CursorOverThings> known("CursorOverThings");

}  // namespace

CursorEnter::CursorType ClickOn(const Object& thing) {
  auto& components = thing.Components();
  auto answers = std::find_if(components.begin(), components.end(), [](auto& c) { return Answers(*c); });
  if (answers == components.end()) return Cursor::Default;
  // An own CursorEnter goes before the other pictures, but not before silence.
  if (auto own = thing.Get<CursorEnter>()) return own->cursorType;
  if (thing.Get<Standing>()) return Cursor::ConversationCursor;
  return dynamic_cast<ConversationTrigger*>(answers->get()) ? Cursor::InspectCursor : Cursor::GrabCursor;
}

}  // namespace game
