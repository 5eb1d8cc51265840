/*
 * Reads acts from data and ties them to the commands of conversations. Reading turns a list of
 * pauses and calls into steps, each with its time from the start of the act; playing puts the
 * script's argument into them and runs them at once or later, linked to the character.
 */
#include "game/characters/CharacterRig.h"

#include "engine/dialogue/Dialogue.h"
#include "engine/tweens/Sequence.h"

using namespace engine;

namespace game {

static const Known<CharacterRig> known("CharacterRig");

static bool IsGiven(const Data& data) { return data.Text() == "<given>"; }

// The call is taken by value, so the stored one keeps its "<given>" for the next time.
static AnimationCall WithArgument(AnimationCall call, const Data& given) {
  for (Data& argument : call.arguments)
    if (IsGiven(argument)) argument = given;
  return call;
}

void CharacterAct::Play(Ref<Object> character, const Data& given) const {
  for (auto& step : steps) {
    auto run = [character, call = WithArgument(step.call, given)] { call.Run(*character); };
    // For { 2, "<given>", call } and an argument of 3, the call comes after 5 seconds; a negative
    // argument adds nothing.
    double time = step.time + (step.waits ? std::max(0.0, given.Number()) : 0);
    if (time > 0) Sequence().CallAt(time, run).Link(character);
    else run();
  }
}

void CharacterCommand::Run(Ref<Object> character, const Data& given) const {
  act.Play(character, given);
  // True and 1.7 count as 1, false and 0.5 as 0; without an argument it is -1, and neither side
  // plays.
  double number = given.IsBool() ? given.Bool() : std::trunc(given.Number(-1));
  if (number == 1) on.Play(character, given);
  if (number == 0) off.Play(character, given);
}

void CharacterRig::OnCreated() {
  if (!alwaysObeys) return;
  appears.Play(object, {});
  Obey();
}

void CharacterRig::OnEnabled() {
  if (alwaysObeys) return;
  appears.Play(object, {});
  Obey();
}

void CharacterRig::OnDisabled() {
  leaves.Play(object, {});
  if (!alwaysObeys) Forget();
}

void CharacterRig::OnDestroyed() { Forget(); }

void CharacterRig::Obey() {
  // The handler refers to the entry in `commands`, so none may be erased while it is registered.
  for (auto& [name, command] : commands)
    Dialogue::Register(name, this, [this, &command](Data given) { command.Run(object, given); });
}

void CharacterRig::Forget() {
  for (auto& [name, command] : commands) Dialogue::Unregister(name, this);
}

}  // namespace game

namespace engine {

void Convert<game::CharacterAct>::Read(const Data& data, game::CharacterAct& value, Reading& reading) {
  double time = 0;
  bool waits = false;
  for (auto& item : data["call"] ? Data::List{data} : data.Items()) {
    time += item.Number();
    waits |= game::IsGiven(item);
    std::vector<AnimationCall> calls;
    if (item.IsTable()) ReadValue(item, calls, reading);
    for (auto& call : calls) value.steps.push_back({time, waits, call});
  }
  // The check comes later and refers to `value`, which must stay where it is until then. Calls
  // with "<given>" are checked less strictly, since the real argument is known only when they run.
  reading.Later([&value, owner = Ref<Object>(reading.owner)](Reading& r) {
    for (auto& step : value.steps)
      step.call.Check(*owner, r, std::none_of(step.call.arguments.begin(), step.call.arguments.end(), game::IsGiven));
  });
}

void Convert<game::CharacterCommand>::Read(const Data& data, game::CharacterCommand& value, Reading& reading) {
  if (data["on"]) ReadValue(data["on"], value.on, reading);
  if (data["off"]) ReadValue(data["off"], value.off, reading);
  ReadValue(data, value.act, reading);
}

}  // namespace engine
