#include "game/debug/PlaceCheck.h"

#include <optional>
#include <regex>
#include <sstream>

#include "engine/data/Problems.h"
#include "engine/dialogue/Talks.h"
#include "engine/objects/References.h"
#include "engine/saves/SafeFile.h"
#include "engine/writing/CodeWords.h"
#include "game/characters/ConversationTrigger.h"

using namespace engine;

namespace game {
namespace {

std::vector<VisitWay> AllWays(const Visit& visit) {
  std::vector<VisitWay> all;
  for (auto* ways : {&visit.forward, &visit.left, &visit.right, &visit.backward}) all.insert(all.end(), ways->all.begin(), ways->all.end());
  return all;
}

// A number of the story that is compared, as in Int('Day') == 3.
struct Comparison {
  std::string variable, sign;
  int number = 0;

  bool HoldsFor(int value) const {
    if (sign == "==") return value == number;
    if (sign == "~=") return value != number;
    if (sign == "<=") return value <= number;
    if (sign == ">=") return value >= number;
    return sign == "<" ? value < number : value > number;
  }
};

// Nothing when the condition asks for more than that.
std::optional<Comparison> ReadComparison(const std::string& condition) {
  static const std::regex kForm(R"((?:return)?\s*Int\(["']([^"']+)["']\)\s*(==|~=|<=|>=|<|>)\s*(\d+)\s*)");
  std::smatch found;
  if (!std::regex_match(condition, found, kForm)) return {};
  return Comparison{found[1], found[2], std::stoi(found[3])};
}

// The orders that a talk can come to when it begins under this condition. One talk often serves several places, each
// with a branch of its own, and the condition tells which.
std::vector<std::string> OrdersWithin(const Script& talk, const std::string& when) {
  auto known = ReadComparison(when);
  if (known && known->sign != "==") known.reset();
  std::vector<std::string> orders;
  std::set<std::pair<size_t, bool>> seen;
  std::vector<std::pair<size_t, bool>> ahead = {{0, known.has_value()}};  // a step, and whether the number is still so
  while (!ahead.empty()) {
    auto [at, isKnown] = ahead.back();
    ahead.pop_back();
    if (at >= talk.steps.size() || !seen.insert({at, isKnown}).second) continue;
    const ScriptStep& step = talk.steps[at];
    if (step.kind == ScriptStep::End) continue;
    if (step.kind == ScriptStep::Jump) {
      ahead.push_back({step.target, isKnown});
      continue;
    }
    if (step.kind == ScriptStep::JumpUnless) {
      auto asked = ReadComparison(step.text);
      bool isSure = isKnown && asked && asked->variable == known->variable;
      if (!isSure || !asked->HoldsFor(known->number)) ahead.push_back({step.target, isKnown});
      if (isSure && !asked->HoldsFor(known->number)) continue;
    }
    if (step.kind == ScriptStep::Choose) {
      ahead.push_back({step.target, isKnown});
      for (auto& response : step.responses) ahead.push_back({response.target, isKnown});
      continue;
    }
    if (step.kind == ScriptStep::Do) {
      orders.push_back(step.text);
      for (auto& call : engine::ReadCode(step.text).calls)
        if (isKnown && call.name == "Set" && call.text == known->variable) isKnown = false;
    }
    ahead.push_back({at + 1, isKnown});
  }
  return orders;
}

}  // namespace

PlaceCheck::PlaceCheck(const std::filesystem::path& classes) {
  std::error_code none;
  for (auto& entry : std::filesystem::recursive_directory_iterator(classes, none))
    if (entry.path().extension() == ".cpp") classes_[entry.path().stem()] = ReadWhole(entry.path());
}

void PlaceCheck::Read(const Object& objects, const std::string& file) {
  for (auto& trigger : objects.All<ConversationTrigger>())
    code.push_back({file + ": " + trigger->object->Name() + ".ConversationTrigger.condition", trigger->condition});
  for (auto& visit : objects.All<Visit>()) {
    places.insert(file.substr(file.rfind('/') + 1));
    ReadCode(*visit, file);
    ReadParts(*visit, objects, file);
  }
  if (file.ends_with(".scene.lua")) ReadCast(objects, file);
}

void PlaceCheck::ReadCode(const Visit& visit, const std::string& file) {
  auto asks = [&](const char* where, const std::string& condition) { code.push_back({file + ": Visit." + where, condition}); };
  auto orders = [&](const char* where, const std::string& order) { code.push_back({file + ": Visit." + where, order, true}); };
  for (auto& rule : visit.rules) {
    asks("rules.when", rule.when);
    orders("rules.run", rule.run);
  }
  for (auto& fight : visit.fights) {
    asks("fights.when", fight.when);
    orders("fights.run", fight.run);
    orders("fights.won", fight.won);
  }
  for (auto& way : AllWays(visit)) {
    asks("ways.when", way.when);
    asks("ways.arrow", way.arrow);
    orders("ways.run", way.run);
  }
  for (auto& [name, order] : visit.functions) orders("functions", order);
}

void PlaceCheck::ReadParts(const Visit& visit, const Object& objects, const std::string& file) {
  auto expect = [&](const std::string& names) {
    std::istringstream list(names);
    for (std::string name; list >> name;) {
      if (name[0] == '-') name.erase(0, 1);
      if (!FindBelow(objects, name)) Problems::Report({file, "Visit", "the scene has no part " + name});
    }
  };
  for (auto& rule : visit.rules) {
    expect(rule.show);
    expect(rule.hide);
  }
  for (auto* functions : {&visit.offers, &visit.fades, &visit.closeUps})
    for (auto& [name, parts] : *functions) expect(parts);
}

void PlaceCheck::ReadCast(const Object& objects, const std::string& file) {
  std::set<std::pair<std::string, std::string>> talks;  // their titles, and when they begin
  std::set<NPCType> loaded = {NPCType::Vazev};
  for (auto& trigger : objects.All<ConversationTrigger>()) talks.insert({trigger->title, trigger->condition});
  for (auto& visit : objects.All<Visit>()) {
    for (auto& [on, who] : visit->cast) loaded.insert(who.begin(), who.end());
    for (auto& rule : visit->rules) {
      loaded.insert(rule.load.begin(), rule.load.end());
      talks.insert({rule.talk, rule.when});
    }
    for (auto& fight : visit->fights) talks.insert({fight.talk, fight.when});
    for (auto& way : AllWays(*visit)) talks.insert({way.talk, way.when});
  }
  size_t name = file.rfind('/') + 1;
  const std::string& code = classes_[file.substr(name, file.find('.', name) - name)];
  if (!code.empty()) {
    for (auto& title : Use<Talks>().Titles())
      if (code.find('"' + title + '"') != code.npos) talks.insert({title, ""});
    for (auto& [who, value] : Names(NPCType{}))
      if (code.find("NPCType::" + std::string(who)) != code.npos) loaded.insert(NPCType{int(value)});
  }
  for (auto& [title, when] : talks) {
    if (!Dialogue::Exists(title)) continue;
    for (auto& order : OrdersWithin(*Use<Talks>().Read(title), when))
      for (auto& call : engine::ReadCode(order).calls)
        if (NPCType who; call.name.starts_with("NPCFadeIn") && FromName(call.text, who) && loaded.insert(who).second)
          missing.names.push_back(call.text + " in " + file + " (" + title + ")");
  }
}

}  // namespace game
