#include "game/debug/PlaceCheck.h"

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
  std::set<std::string> titles;
  std::set<NPCType> loaded = {NPCType::Vazev};
  for (auto& trigger : objects.All<ConversationTrigger>()) titles.insert(trigger->title);
  for (auto& visit : objects.All<Visit>()) {
    for (auto& [on, who] : visit->cast) loaded.insert(who.begin(), who.end());
    for (auto& rule : visit->rules) {
      loaded.insert(rule.load.begin(), rule.load.end());
      titles.insert(rule.talk);
    }
    for (auto& fight : visit->fights) titles.insert(fight.talk);
    for (auto& way : AllWays(*visit)) titles.insert(way.talk);
  }
  size_t name = file.rfind('/') + 1;
  const std::string& code = classes_[file.substr(name, file.find('.', name) - name)];
  if (!code.empty()) {
    for (auto& title : Use<Talks>().Titles())
      if (code.find('"' + title + '"') != code.npos) titles.insert(title);
    for (auto& [who, value] : Names(NPCType{}))
      if (code.find("NPCType::" + std::string(who)) != code.npos) loaded.insert(NPCType{int(value)});
  }
  for (auto& title : titles) {
    if (!Dialogue::Exists(title)) continue;
    for (auto& step : Use<Talks>().Read(title)->steps) {
      if (step.kind != ScriptStep::Do) continue;
      for (auto& call : engine::ReadCode(step.text).calls)
        if (NPCType who; call.name.starts_with("NPCFadeIn") && FromName(call.text, who) && loaded.insert(who).second)
          missing.names.push_back(call.text + " in " + file + " (" + title + ")");
    }
  }
}

}  // namespace game
