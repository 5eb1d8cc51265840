#include "game/core/State.h"

#include <unordered_map>

namespace game {
namespace {

auto& Makers() {
  static std::unordered_map<FSMState, State::Maker> makers;
  return makers;
}

}  // namespace

void State::Leave() {
  OnDestroy();
  for (auto endings = std::move(endings_); auto& end : endings) end();
  endings_.clear();
  for (auto& name : functions_) engine::Dialogue::Unregister(name, this);
  functions_.clear();
}

std::set<std::string> State::FunctionsOf(FSMState state) {
  auto scene = Make(state);
  scene->OfferFunctions();
  for (auto& name : scene->functions_) engine::Dialogue::Unregister(name, scene.get());
  return scene->functions_;
}

engine::Sequence State::Plan() {
  engine::Sequence plan;
  endings_.push_back([plan]() mutable { plan.Kill(); });
  return plan;
}

State::Maker State::Register(FSMState state, Maker make) { return std::exchange(Makers()[state], std::move(make)); }

bool State::IsWritten(FSMState state) { return bool(Makers()[state]); }

std::unique_ptr<State> State::Make(FSMState state) {
  const Maker& make = Makers()[state];
  return make ? make() : std::make_unique<State>();
}

}  // namespace game
