#include "engine/input/Tap.h"

#include "engine/core/Services.h"
#include "engine/input/Pointers.h"
#include "engine/objects/Blueprint.h"

namespace engine {

static const Known<Tap> known("Tap");

// The whole list is one tap, not a component for each call.
static const Blueprint::Keyword keyword("Tap", [](Object& object, const Data& value, const Data&, Reading& reading) {
  ReadValue(value, object.Add<Tap>()->calls, reading);
});

// Whoever draws a line across a thing cuts it, and doesn't tap it as well.
bool Selector::IsOn() { return Use<Selector>().on_ && !Use<Pointers>().main.IsStroke(); }
void Selector::SetOn(bool on) { Use<Selector>().on_ = on; }

}  // namespace engine
