#include <algorithm>
#include <utility>

#include "engine/input/Pointers.h"
#include "engine/input/Tap.h"
#include "engine/physics/Collider2D.h"
#include "game/characters/ConversationTrigger.h"
#include "game/core/UIProxy.h"
#include "game/places/Standing.h"
#include "game/places/Visit.h"
#include "game/screen/UILogic_Cursor.h"

using namespace engine;

namespace game {
namespace {

using CursorType = CursorEnter::CursorType;

// Parts of a place may answer on some days only.
bool IsSilent(const Object& part) {
  auto place = First<Visit>();
  auto found = place ? place->touches.find(part.Name()) : decltype(place->touches.begin())();
  if (!place || found == place->touches.end()) return false;
  auto& ways = found->second.all;
  return std::none_of(ways.begin(), ways.end(), [&](auto& way) { return place->Holds(way.on, way.when); });
}

CursorType CursorFor(const Object& thing) {
  if (!thing.Get<Collider2D>()) return CursorType::Default;  // buttons say it themselves
  auto talk = thing.Get<ConversationTrigger>();
  if (talk ? !talk->Answers() : IsSilent(thing)) return CursorType::Default;
  if (auto own = thing.Get<CursorEnter>()) return own->cursorType;
  if (thing.Get<Standing>()) return CursorType::ConversationCursor;
  return talk ? CursorType::InspectCursor : CursorType::GrabCursor;
}

// Lets the mouse say what a click would do: an eye looks, a bubble talks, a hand opens or takes.
class CursorHints : public Component {
 public:
  void OnFrame() override {
    Ref<Object> thing = Selector::IsOn() ? Use<Pointers>().Hovered() : nullptr;
    int id = thing ? thing->Id() : 0;
    if (std::exchange(id_, id) == id) return;
    UIProxy::Call(&UILogic_Cursor::Show, thing ? CursorFor(*thing) : CursorType::Default);
  }
  template <class V> static void Describe(V&) {}

 private:
  int id_ = 0;  // of what it speaks
};

const Known<CursorHints> known("CursorHints");

}  // namespace
}  // namespace game
