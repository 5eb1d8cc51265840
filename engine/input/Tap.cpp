#include "engine/input/Tap.h"

#include "engine/core/Services.h"
#include "engine/objects/Blueprint.h"

namespace engine {

static const Known<Tap> known("Tap");

// The whole list is one tap, not a component for each call.
static const Blueprint::Keyword keyword("Tap", [](Object& object, const Data& value, const Data&, Reading& reading) {
  ReadValue(value, object.Add<Tap>()->calls, reading);
});

bool Selector::IsOn() { return Use<Selector>().on_; }
void Selector::SetOn(bool on) { Use<Selector>().on_ = on; }

}  // namespace engine
