#include "game/core/State.h"

#include <unordered_map>

namespace game {
namespace {

auto& Makers() {
  static std::unordered_map<FSMState, std::function<std::unique_ptr<State>()>> makers;
  return makers;
}

}  // namespace

void State::Register(FSMState state, std::function<std::unique_ptr<State>()> make) {
  Makers()[state] = std::move(make);
}

bool State::IsWritten(FSMState state) { return Makers().contains(state); }

std::unique_ptr<State> State::Make(FSMState state) {
  auto maker = Makers().find(state);
  return maker == Makers().end() ? std::make_unique<State>() : maker->second();
}

}  // namespace game
