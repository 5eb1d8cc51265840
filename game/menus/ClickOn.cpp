/*
 * Works out what a click on a thing would do, and gives the mouse the cursor for it. ClickOn looks
 * for the first component that Answers: a conversation must pass Speaks, a Tap must pass IsOpen.
 * CursorOverThings asks ClickOn when another thing comes under the pointer, and sends the result
 * on to UILogic_Cursor.
 */
#include "game/menus/ClickOn.h"

#include <algorithm>

#include "engine/input/Pointers.h"
#include "engine/input/Tap.h"
#include "engine/physics/Collider2D.h"
#include "game/characters/ConversationTrigger.h"
#include "game/characters/NavigatorNPC.h"
#include "game/core/Exploring.h"
#include "game/core/Singleton.h"
#include "game/core/UIProxy.h"
#include "game/places/Standing.h"
#include "game/places/Visit.h"
#include "game/screen/UILogic_Cursor.h"

using namespace engine;

namespace game {
namespace {

bool Speaks(const ConversationTrigger& trigger) {
  return trigger.when == TalkStart::tap && Use<Dialogue>().Lua().Holds(trigger.condition, trigger.object->Path());
}

// A part of a place has ways of its own, and somebody may not be let through any of them.
bool IsOpen(const Object& thing) {
  auto visit = First<Visit>();
  if (!visit) return true;
  auto found = visit->touches.find(thing.Name());
  // Without a visit, or without an entry for its name, a thing is open. An entry whose list of
  // ways is empty is closed, since any_of finds nothing in it.
  if (found == visit->touches.end()) return true;
  auto& ways = found->second.all;
  return std::any_of(ways.begin(), ways.end(), [&](auto& way) {
    return visit->Holds(way.on, way.arrow) && visit->Holds("", way.when);
  });
}

bool Answers(Component& component) {
  if (!component.IsRunning() || !dynamic_cast<PointerHandler*>(&component)) return false;
  if (auto* trigger = dynamic_cast<ConversationTrigger*>(&component)) return Speaks(*trigger);
  // Only a Tap depends on the ways of the place; other running pointer handlers answer at once.
  return !dynamic_cast<Tap*>(&component) || IsOpen(*component.object);
}

// The mouse's picture says what a click would do to the thing below it.
class CursorOverThings : public Component {
 public:
  void OnFrame() override {
    auto& pointers = Use<Pointers>();
    // Outside exploring nothing counts as being under the pointer, so the default cursor comes
    // back.
    Ref<Object> under = IsExploring() ? pointers.Under(pointers.main.position) : nullptr;
    if (under == under_) return;
    under_ = under;
    Click click = under && under->Get<Collider2D>() ? ClickOn(*under) : Click::nothing;
    if (click == Click::nothing) UIProxy::Call(&UILogic_Cursor::SetDefaultCursor);
    if (click == Click::look) UIProxy::Call(&UILogic_Cursor::SetInspectCursor);
    if (click == Click::talk) UIProxy::Call(&UILogic_Cursor::SetConversationCursor);
    if (click == Click::use) UIProxy::Call(&UILogic_Cursor::SetGrabCursor);
  }

 private:
  Ref<Object> under_;
};

const Known<CursorOverThings> known("CursorOverThings");

}  // namespace

Click ClickOn(const Object& thing) {
  auto& components = thing.Components();
  auto answers = std::find_if(components.begin(), components.end(), [](auto& c) { return Answers(*c); });
  if (answers == components.end()) return Click::nothing;
  // This comes before the kind of component is looked at: a person gives talk even when it is a
  // Tap that answers.
  if (thing.Get<Standing>() || thing.Get<NavigatorNPC>()) return Click::talk;
  return dynamic_cast<ConversationTrigger*>(answers->get()) ? Click::look : Click::use;
}

}  // namespace game
