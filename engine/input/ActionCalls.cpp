#include "engine/input/ActionCalls.h"

#include "engine/input/Input.h"

namespace engine {

static const Known<ActionCalls> known("ActionCalls");

void Convert<Ref<Action>>::Read(const Data& data, Ref<Action>& value, Reading& reading) {
  const std::string& name = data.Text();
  size_t slash = std::min(name.find('/'), name.size());
  Action& found = Input::Get(name.substr(0, slash), name.substr(std::min(slash + 1, name.size())));
  value = found.bindings.empty() ? nullptr : &found;
  if (!value) reading.Problem("finds no action \"" + name + "\"");
}

void ActionCalls::OnEnabled() {
  if (action) action->Subscribe(this, &ActionCalls::Hear);
}
void ActionCalls::OnDisabled() {
  if (action) action->Unsubscribe(this, &ActionCalls::Hear);
}

bool ActionCalls::Hear(const ActionEvent& event) {
  if (event.phase != phase) return false;
  calls.Run();
  return true;
}

}  // namespace engine
