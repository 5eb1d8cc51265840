/*
 * Compares the names in one monster's data with what the monster really has: parts, attacks,
 * figures, drawing, rig parameters and known sounds. Read walks the data and the calls in the
 * rig's clips and hands each name to an Expect method, which reports a missing one under the
 * monster's type and the place that names it. Figures go into an object that several monsters
 * share, so ReportIdle has its full answer only after the last Read. The check keeps references to
 * the monster, the file name and that object, and all three must outlive it.
 */
#include "game/debug/MonsterCheck.h"

#include "engine/core/Words.h"
#include "engine/data/Problems.h"
#include "game/bosses/MonsterBase.h"
#include "game/debug/SoundCheck.h"

using namespace engine;

namespace game {

void MonsterCheck::Read() {
  for (auto& [name, part] : monster_.parts) ReadPart(name, part);
  for (auto& [name, attack] : monster_.attacks) ReadAttack(name, attack);
  for (auto& action : monster_.actions) ReadAction(action);
  ExpectFigure("health", monster_.health);
  // The interval counts only for a monster that has actions, so without any it may name a figure
  // that isn't there.
  if (!monster_.actions.empty()) ExpectFigure("interval", monster_.interval);
  ExpectPart("heart", monster_.heart);
  ExpectSoundOf("scream", monster_.scream);
  ReadCalls("wounds", monster_.wounds);
  if (auto* boss = dynamic_cast<const MonsterBase*>(&monster_)) ExpectFigure("poise", boss->poise);
  ReadClips();
  // emplace keeps the first entry, so a figure that several monsters bear stays with the file that
  // was read first.
  for (auto& [figure, value] : monster_.figures) all_.said.emplace(figure, file_);
}

void MonsterCheck::ReadBusy(const std::string& doing) {
  ExpectInRig("doing", doing);
  ExpectInRig("doing", "LookUp");
}

void MonsterCheck::Figures::ReportIdle(const KnownNames& code) const {
  for (auto& [figure, file] : said)
    if (!asked.contains(figure) && !code.Has(figure)) Problems::Report({file, "figures", "nobody asks for " + figure});
}

void MonsterCheck::ReadPart(const std::string& name, const MonsterPart& part) {
  const std::string place = "parts." + name;
  // The key of the part is itself a name to check: a part "arm" needs an object "armSkin" in the
  // drawing.
  ExpectSkin(place, name);
  ExpectFigure(place + ".hp", part.hp);
  ExpectFigure(place + ".defense", part.defense);
  ExpectPart(place + ".shares", part.shares);
  ExpectPart(place + ".of", part.of);
  ExpectSoundOf(place + ".sound", part.sound);
  ReadCalls(place + ".wounds", part.wounds);
  ReadCalls(place + ".lost", part.lost);
  ReadCalls(place + ".killing", part.killing);
}

void MonsterCheck::ReadAttack(const std::string& name, const MonsterAttack& attack) {
  ExpectFigure("attacks." + name + ".damage", attack.damage);
  ExpectFigure("attacks." + name + ".blockDamage", attack.blockDamage);
}

void MonsterCheck::ReadAction(const MonsterAction& action) {
  const std::string place = "actions." + action.trigger;
  ExpectInRig(place, action.trigger);
  ExpectInRig(place + ".phase", action.phase);
  ExpectFigure(place + ".percent", action.percent);
  // `needs` and `instead` hold several names in one text: "arm tail" is checked as "arm" and then
  // as "tail".
  for (auto& part : Words(action.needs)) ExpectPart(place + ".needs", part);
  for (auto& trigger : Words(action.instead)) ExpectInRig(place + ".instead", trigger);
}

void MonsterCheck::ReadClips() {
  if (!monster_.rootAnimator || !monster_.rootAnimator->rig) return;
  for (auto& layer : monster_.rootAnimator->rig->layers)
    for (auto& state : layer.states) {
      const std::string place = "clip " + state.name;
      for (auto& event : state.clip.events)
        for (auto& call : event.calls) ReadCall(place, call);
      for (auto& call : state.leave) ReadCall(place, call);
    }
}

void MonsterCheck::ReadCalls(const std::string& place, const MonsterCalls& marks) {
  for (auto& mark : marks.all)
    for (auto& call : mark.calls) ReadCall(place, call);
}

void MonsterCheck::ReadCall(const std::string& place, const AnimationCall& call) {
  using Expect = void (MonsterCheck::*)(const std::string&, const std::string&);
  // What the first word of a call names.
  static const std::map<std::string, Expect> kNames = {
      {"Strike", &MonsterCheck::ExpectAttack},  {"Throw", &MonsterCheck::ExpectAttack},
      {"Rain", &MonsterCheck::ExpectAttack},    {"Warn", &MonsterCheck::ExpectObject},
      {"Loosen", &MonsterCheck::ExpectObject},  {"Drop", &MonsterCheck::ExpectSkin},
      {"Show", &MonsterCheck::ExpectSkin},      {"Hide", &MonsterCheck::ExpectSkin},
      {"Open", &MonsterCheck::ExpectPart},      {"ReadyToBroken", &MonsterCheck::ExpectPart},
      {"Lose", &MonsterCheck::ExpectFigure},    {"EnterPhase", &MonsterCheck::ExpectInRig},
      {"SetTrigger", &MonsterCheck::ExpectInRig}, {"Sound", &MonsterCheck::ExpectSoundOf},
  };
  // Calls addressed to a part, operations that the table doesn't have and calls without arguments
  // pass unchecked.
  auto found = kNames.find(call.operation);
  if (!call.part.empty() || found == kNames.end() || call.arguments.empty()) return;
  const std::string at = place + ": " + call.operation;
  (this->*found->second)(at, call.arguments[0].Text());
  // A throw names two things: Throw with "Rock" and "Hand" needs an attack "Rock" and an object
  // "Hand" in the drawing.
  if (call.operation == "Throw" && call.arguments.size() > 1) ExpectObject(at, call.arguments[1].Text());
}

void MonsterCheck::ExpectPart(const std::string& place, const std::string& name) {
  if (!name.empty() && !monster_.parts.contains(name)) Report(place, "has no part " + name);
}

void MonsterCheck::ExpectSkin(const std::string& place, const std::string& name) {
  if (!name.empty() && !FindBelow(*monster_.object, name + "Skin")) Report(place, "its drawing has no part " + name);
}

void MonsterCheck::ExpectObject(const std::string& place, const std::string& name) {
  if (!name.empty() && !FindBelow(*monster_.object, name)) Report(place, "finds no " + name);
}

// An empty name is looked up here like any other, while the other Expect methods let it pass.
void MonsterCheck::ExpectAttack(const std::string& place, const std::string& name) {
  if (!monster_.attacks.contains(name)) Report(place, "has no attack " + name);
}

void MonsterCheck::ExpectFigure(const std::string& place, const std::string& name) {
  // Noted before the test, so a figure counts as asked for even where this monster lacks it and
  // another one bears it.
  all_.asked.insert(name);
  if (!name.empty() && !monster_.figures.contains(name) && !monster_.FigureNow(name))
    Report(place, "has no figure " + name);
}

void MonsterCheck::ExpectInRig(const std::string& place, const std::string& name) {
  // The conditional makes a new RigRef, which the const reference keeps alive to the end of the
  // method. Without an animator or a rig there is nothing to compare with, and no report.
  const RigRef& rig = monster_.rootAnimator ? monster_.rootAnimator->rig : nullptr;
  if (!name.empty() && rig && rig->FindParameter(name) < 0) Report(place, "its rig has no parameter " + name);
}

void MonsterCheck::ExpectSoundOf(const std::string& place, const std::string& name) {
  ExpectSound(name, file_, monster_.GetType().name + "." + place);
}

void MonsterCheck::Report(const std::string& place, const std::string& text) {
  Problems::ReportOnce({file_, monster_.GetType().name + "." + place, text});
}

}  // namespace game
