/*
 * Reads scenes and prefabs and checks what their Visits, triggers and finds name: days, parts,
 * sounds, talks, people and functions. The constructor first loads the source code of the places'
 * classes, because a class can load people and begin talks as well. Read then goes through one
 * file at a time, reports what that file alone can show, and gathers conditions, orders, offers
 * and calls in the members. ReadCalls and ReadDeadEnds compare these across files, so they must
 * come after the last Read. To know what a talk may do on a day, its steps are followed with the
 * facts that hold then.
 */
#include "game/debug/PlaceCheck.h"

#include <regex>

#include "engine/core/Log.h"
#include "engine/core/Words.h"
#include "engine/data/Problems.h"
#include "engine/dialogue/Talks.h"
#include "engine/objects/References.h"
#include "engine/physics/Collider2D.h"
#include "engine/saves/SafeFile.h"
#include "engine/writing/CodeWords.h"
#include "game/core/State.h"
#include "game/core/UILogicBase.h"
#include "game/debug/Facts.h"
#include "game/debug/SoundCheck.h"
#include "game/places/SceneOrders.h"

using namespace engine;

namespace game {
namespace {

// All orders that a place gives, and where it says so.
std::vector<std::pair<std::string, std::string>> OrdersOf(const Visit& visit) {
  std::vector<std::pair<std::string, std::string>> all;
  auto add = [&](const std::string& where, const std::string& orders) {
    // One text may hold several steps, and each with orders gets an entry of its own under the
    // same `where`. Steps without orders add nothing.
    for (auto& step : StepsOf(orders))
      if (!step.orders.empty()) all.push_back({where, step.orders});
  };
  for (auto& rule : visit.rules) add("rules.run", rule.run);
  for (auto& fight : visit.fights.all) {
    add("fights.run", fight.run);
    add("fights.won", fight.won);
  }
  for (auto& [place, way] : visit.ways.All()) add(place + ".run", way->run);
  for (auto& [name, moments] : visit.functions)
    for (auto& moment : moments.all) {
      add("functions." + name, moment.on);
      add("functions." + name, moment.off);
    }
  return all;
}

// The orders that a talk can come to from there. One talk often serves several places and days, each with a branch of
// its own.
std::vector<std::string> OrdersWithin(const Script& talk, const Facts& atFirst) {
  std::vector<std::string> orders;
  // The facts belong to the key, since the same step can lead elsewhere when other facts hold.
  // They also bring the search to an end where a talk jumps back: facts are only ever taken away
  // on the path, so the pairs run out.
  std::set<std::pair<size_t, Facts>> seen;
  std::vector<std::pair<size_t, Facts>> ahead = {{0, atFirst}};  // steps, and what is still so there
  while (!ahead.empty()) {
    auto [at, facts] = ahead.back();
    ahead.pop_back();
    if (at >= talk.steps.size() || !seen.insert({at, facts}).second) continue;
    const ScriptStep& step = talk.steps[at];
    if (step.kind == ScriptStep::End) continue;
    if (step.kind == ScriptStep::Jump) {
      ahead.push_back({step.target, facts});
      continue;
    }
    if (step.kind == ScriptStep::JumpUnless) {
      // Holds has three answers. True goes on to the next step only, false goes to the target
      // only, and no answer follows both ways, as the facts can't decide it.
      auto holds = Holds(step.text, facts);
      if (!holds || !*holds) ahead.push_back({step.target, facts});
      if (holds && !*holds) continue;
    }
    if (step.kind == ScriptStep::Choose) {
      // After a choice the talk goes on at the step's own target or at that of a response, so the
      // step that merely stands next isn't followed.
      ahead.push_back({step.target, facts});
      for (auto& response : step.responses) ahead.push_back({response.target, facts});
      continue;
    }
    if (step.kind == ScriptStep::Do) {
      orders.push_back(step.text);
      // Once a talk sets a value, what was known of it at first no longer counts. The fact is
      // dropped rather than replaced, so later conditions on it are undecided and both their
      // branches are read.
      for (auto& call : engine::ReadCode(step.text).calls)
        if (call.name == "Set" || call.name == "Once") facts.erase(call.text);
    }
    ahead.push_back({at + 1, facts});
  }
  return orders;
}

// No days means every day, and no moment means that the scene knows no days, so either one fits.
// Otherwise "D1 N2" fits N2 but not D2.
bool IsOn(const std::string& days, const std::string& moment) {
  return days.empty() || moment.empty() || HasWord(days, moment);
}

// The days and nights of which the scene speaks; one without a name when it doesn't care.
std::set<std::string> MomentsOf(const Visit& visit) {
  std::string all;
  for (auto& [on, who] : visit.cast) all += on + " ";
  for (auto& rule : visit.rules) all += rule.on + " ";
  // Days named twice fall together: "D1 D2" in the cast and "D2" in a rule give D1 and D2. The
  // result is never empty, so whoever loops over it comes round at least once.
  auto words = Words(all);
  std::set<std::string> moments(words.begin(), words.end());
  if (moments.empty()) moments.insert("");
  return moments;
}

// Whether a part can be there on a day: what is hidden at first comes with a rule, or when a talk shows it.
bool CanBeThere(const std::string& part, const Visit& visit, const std::string& moment) {
  bool comesWithRule = false, comesToday = false;
  for (auto& rule : visit.rules) {
    bool isToday = IsOn(rule.on, moment);
    // A rule without a condition that hides the part today settles it, even when another rule
    // shows the part today.
    if (HasWord(rule.hide, part) && rule.when.empty() && isToday) return false;
    if (!HasWord(rule.show, part)) continue;
    comesWithRule = true;
    comesToday |= isToday;
  }
  // With a single rule that shows "Ghost" on N2, the part can be there on N2 and not on D1. A part
  // that no rule shows counts as there from the start. The `when` of a showing rule isn't asked,
  // since it may come true.
  return comesToday || !comesWithRule;
}

std::set<NPCType> LoadedOn(const std::string& moment, const Visit& visit) {
  std::set<NPCType> loaded;
  for (auto& [on, who] : visit.cast)
    if (IsOn(on, moment)) loaded.insert(who.begin(), who.end());
  // A rule's `when` isn't asked, so people whom it loads under a condition count as loaded.
  for (auto& rule : visit.rules)
    if (IsOn(rule.on, moment)) loaded.insert(rule.load.begin(), rule.load.end());
  return loaded;
}

std::vector<PossibleTalk> TalksOn(const std::string& moment, const Visit& visit, const Object& objects) {
  std::vector<PossibleTalk> talks;
  for (auto& trigger : objects.All<ConversationTrigger>())
    if (CanBeThere(trigger->object->Name(), visit, moment)) talks.push_back({trigger->title, trigger->condition});
  // Rules, fights and ways without a talk add an entry with an empty title, so callers must be
  // ready for one.
  for (auto& rule : visit.rules)
    if (IsOn(rule.on, moment)) talks.push_back({rule.talk, rule.when});
  for (auto& fight : visit.fights.all)
    if (IsOn(fight.on, moment)) talks.push_back({fight.talk, fight.when});
  for (auto& [place, way] : visit.ways.All())
    if (IsOn(way->on, moment)) talks.push_back({way->talk, way->when});
  // OrdersOf doesn't tell the day or the condition of an order, so a talk begun by one counts for
  // every moment and without a condition.
  for (auto& [where, orders] : OrdersOf(visit))
    for (auto& call : engine::ReadCode(orders).calls)
      if (call.name == "Talk") talks.push_back({call.text, ""});
  return talks;
}

// A condition that holds when both do; one that isn't there always does.
std::string Both(const std::string& one, const std::string& other) {
  return one.empty() ? other : other.empty() ? one : one + " and " + other;
}

// Both ends belong to the range.
struct NumberAsked { std::string variable; int least, most; };

// The numbers of the story for which conditions ask, each with the lowest and the highest value that they name.
std::vector<NumberAsked> NumbersIn(const std::vector<std::string>& conditions) {
  // Takes the name in quotes, the first number after it and, right after a comma, a second one.
  // Within("Tide", 2, 5) gives 2 to 5, and Int("Tide") >= 3 gives 3 to 3. The comparison itself
  // isn't read.
  static const std::regex kAsked(R"((?:Int|Within)\(["']([^"']+)["'][^\d]+(\d+)(?:,\s*(\d+))?)");
  std::map<std::string, NumberAsked> all;
  for (auto& condition : conditions)
    for (std::sregex_iterator asked(condition.begin(), condition.end(), kAsked), end; asked != end; ++asked) {
      int from = NumberOf((*asked)[2]), to = (*asked)[3].matched ? NumberOf((*asked)[3]) : from;
      // try_emplace leaves an entry that is already there alone, and the next two lines widen it:
      // 3 to 3 and then 5 to 7 become 3 to 7.
      auto& number = all.try_emplace((*asked)[1], NumberAsked{(*asked)[1], from, to}).first->second;
      number.least = std::min(number.least, from);
      number.most = std::max(number.most, to);
    }
  std::vector<NumberAsked> list;
  for (auto& [name, number] : all) list.push_back(number);
  return list;
}

// A place and its night may share a class.
std::set<std::string> FunctionsOfClass(const std::string& file) {
  std::set<std::string> functions;
  for (auto& [name, value] : Names(FSMState{}))
    for (const char* hour : {"", "Night"})
      if (file.ends_with("/" + SceneOf(FSMState{int(value)}) + hour + ".scene.lua"))
        functions.merge(State::FunctionsOf(FSMState{int(value)}));
  return functions;
}

}  // namespace

PlaceCheck::PlaceCheck(const std::filesystem::path& classes) {
  // With an error code, a folder that can't be opened gives an empty loop instead of an exception,
  // and then no place has a class.
  std::error_code none;
  // Finds the line by which a class makes itself known, either with FSMState::Inn) or with
  // ("Inn"), and takes Inn from it. A dot doesn't match a line break, so all of it must stand on
  // one line. The pattern contains a bracket followed by a quote, which would end a raw string
  // without a delimiter of its own.
  static const std::regex kServes(R"code(KnownState<.*FSMState::(\w+)\)|Known<.*\("(\w+)"\))code");
  for (auto& entry : std::filesystem::recursive_directory_iterator(classes, none)) {
    if (entry.path().extension() != ".cpp") continue;
    const std::string code = ReadWhole(entry.path());
    // A source file that makes several names known is kept under each of them.
    for (std::sregex_iterator place(code.begin(), code.end(), kServes), end; place != end; ++place)
      classes_[(*place)[1].matched ? (*place)[1] : (*place)[2]] = code;
  }
}

const std::string& PlaceCheck::CodeOf(const std::string& file) const {
  // "places/Inn.scene.lua" gives "Inn". Without a slash rfind returns npos, and adding 1 makes
  // that 0, the start of the text.
  size_t name = file.rfind('/') + 1;
  return CodeOfClass(file.substr(name, file.find('.', name) - name));
}

const std::string& PlaceCheck::CodeOfClass(const std::string& name) const {
  // Static, because the method returns a reference that must stay valid after it.
  static const std::string none;
  auto found = classes_.find(name);
  return found == classes_.end() ? none : found->second;
}

void PlaceCheck::Read(const Object& objects, const std::string& file) {
  for (auto& trigger : objects.All<ConversationTrigger>())
    ReadTrigger(*trigger, file);
  for (auto& find : objects.All<PickUpItemInScene>()) ReadFind(*find, file);
  for (auto& visit : objects.All<Visit>()) {
    places.insert(file.substr(file.rfind('/') + 1));
    ReadCode(*visit, file);
    ReadWaysOn(*visit, objects, file);
    ReadOffers(*visit, objects, file);
    ReadDays(*visit, file);
    ReadPairs(*visit, file);
    ReadSounds(*visit, file);
    ReadParts(*visit, objects, file);
  }
  // Stands outside the loop because it takes all Visits of the scene together, and also reads a
  // scene that has none.
  if (file.ends_with(".scene.lua")) ReadCast(objects, file);
}

void PlaceCheck::ReadTrigger(const ConversationTrigger& trigger, const std::string& file) {
  const std::string& name = trigger.object->Name();
  code.push_back({file + ": " + name + ".ConversationTrigger.condition", trigger.condition});
  bool canBeTouched = !trigger.object->All<Collider2D>().empty();
  // Only a talk that waits for a tap needs a collider; other triggers pass without one.
  if (trigger.when == TalkStart::tap && !canBeTouched)
    Problems::Report({file, name, "waits for a tap and can't be touched: it has no Collider2D"});
}

// What happens once it is taken, or when somebody tries to too early.
void PlaceCheck::ReadFind(const PickUpItemInScene& find, const std::string& file) {
  const std::string place = file + ": " + find.object->Name() + ".PickUpItemInScene";
  code.push_back({place, find.when});
  for (auto* answer : {&find.clickEvent, &find.tooEarly})
    for (auto& call : answer->All()) {
      // Only Visit.Do carries orders, and it must have an argument, since `at` throws without one.
      // The `true` below marks the entries as orders, from which ReadDeadEnds takes the values of
      // numbers.
      if (call.component != "Visit" || call.operation != "Do") continue;
      for (auto& step : StepsOf(call.arguments.at(0).Text())) code.push_back({place, step.orders, true});
    }
}

void PlaceCheck::ReadWaysOn(const Visit& visit, const Object& objects, const std::string& file) {
  // Scenes with a class are left out here, so ReadDeadEnds never sees them.
  if (!file.ends_with(".scene.lua") || !CodeOf(file).empty()) return;
  for (auto& moment : MomentsOf(visit)) {
    // The entry arises even when nothing is added. An empty list names no numbers, so ReadDeadEnds
    // reports nothing for it.
    auto& hopes = hopes_[file][moment];
    for (auto& [place, way] : visit.ways.All())
      if (IsOn(way->on, moment)) hopes.push_back(Both(way->arrow, way->when));
    for (auto& talk : TalksOn(moment, visit, objects))
      if (!talk.title.empty()) hopes.push_back(talk.when);
    for (auto& fight : visit.fights.all)
      if (IsOn(fight.on, moment)) hopes.push_back(fight.when);
  }
}

// This method hides engine::ReadCode within the class, which is why the other methods call that
// one with its namespace.
void PlaceCheck::ReadCode(const Visit& visit, const std::string& file) {
  auto asks = [&](const std::string& where, const std::string& condition) {
    code.push_back({file + ": Visit." + where, condition, false});
  };
  for (auto& rule : visit.rules) asks("rules.when", rule.when);
  for (auto& fight : visit.fights.all) asks("fights.when", fight.when);
  for (auto& [place, way] : visit.ways.All()) {
    asks(place + ".when", way->when);
    asks(place + ".arrow", way->arrow);
  }
  for (auto& [where, orders] : OrdersOf(visit)) code.push_back({file + ": Visit." + where, orders, true});
}

void PlaceCheck::ReadOffers(const Visit& visit, const Object& objects, const std::string& file) {
  auto offers = [&](const std::string& name) {
    if (name.empty()) return;
    // Kept twice: by file, to tell what this place offers, and in `functions`, to tell what any
    // place offers. ReadCalls needs both.
    offers_[file].insert(name);
    functions.insert(name);
    bool isTaken = Use<Dialogue>().Lua().Knows(name);  // no scene runs now: such a function is always there
    if (isTaken)
      Problems::Report({file, "Visit", "offers " + name + ", which talks can call everywhere: give it another name"});
  };
  for (auto& name : FunctionsOfClass(file)) offers(name);
  for (auto& panel : objects.All<UILogicBase>())
    for (auto& operation : panel->GetType().operations) offers(operation.name);
  for (auto* shown : {&visit.offers, &visit.fades, &visit.closeUps})
    for (auto& [name, parts] : *shown) offers(name);
  for (auto& [name, moments] : visit.functions) offers(name);
  // Talks call these names too: `begins` starts a fight, and `after` is what the `before` of a way
  // waits for.
  for (auto& fight : visit.fights.all) offers(fight.begins);
  for (auto& [place, way] : visit.ways.All()) offers(way->after);
}

void PlaceCheck::ReadDays(const Visit& visit, const std::string& file) {
  // Each day must be followed by a space or the end, so "D1 N2" fits, while "D1N2" and "D7" don't.
  // An empty text fits as well and stands for every day.
  static const std::regex kDays(R"(([DN][1-6](\s+|$))*)");
  auto expect = [&](const std::string& where, const std::string& on) {
    if (!std::regex_match(on, kDays))
      Problems::Report({file, "Visit." + where, "knows no \"" + on + "\": days are D1 to D6, nights N1 to N6"});
  };
  for (auto& [on, who] : visit.cast) expect("cast", on);
  for (auto& rule : visit.rules) expect("rules.on", rule.on);
  for (auto& fight : visit.fights.all) expect("fights.on", fight.on);
  for (auto& [place, way] : visit.ways.All()) expect(place + ".on", way->on);
}

// The `before` of a way needs the `after` of another one, and `waves` do nothing beside `begins`.
void PlaceCheck::ReadPairs(const Visit& visit, const std::string& file) {
  // The empty name is there from the start, so ways without a `before` pass. All `after` names are
  // gathered before any is compared, so the order of the ways doesn't matter.
  std::set<std::string> awaited = {""};
  for (auto& [place, way] : visit.ways.All()) awaited.insert(way->after);
  for (auto& [place, way] : visit.ways.All())
    if (!awaited.contains(way->before))
      Problems::Report({file, "Visit." + place + ".before", "no other way has after = \"" + way->before + "\""});
  for (auto& fight : visit.fights.all)
    if (!fight.begins.empty() && !fight.waves.empty())
      Problems::Report({file, "Visit.fights.waves", "never come where a talk begins the fight: " + fight.begins});
}

void PlaceCheck::ReadSounds(const Visit& visit, const std::string& file) {
  ExpectSound(visit.leaving, file, "Visit.leaving");
  for (auto& [place, way] : visit.ways.All()) {
    ExpectSound(way->step, file, "Visit." + place + ".step");
    ExpectSound(way->door, file, "Visit." + place + ".door");
  }
  for (auto& [where, orders] : OrdersOf(visit))
    for (auto& call : engine::ReadCode(orders).calls)
      if (call.name == "PlayOneShot") ExpectSound(call.text, file, "Visit." + where);
}

void PlaceCheck::ReadParts(const Visit& visit, const Object& objects, const std::string& file) {
  auto expect = [&](const std::string& names) {
    for (auto& name : Words(names)) {
      // A minus in front belongs to the order and not to the name: "-Lamp" looks for "Lamp".
      if (name[0] == '-') name.erase(0, 1);
      if (!FindBelow(objects, name)) Problems::Report({file, "Visit", "the scene has no part " + name});
    }
  };
  for (auto& rule : visit.rules) {
    expect(rule.show);
    expect(rule.hide);
  }
  for (auto* functions : {&visit.offers, &visit.fades, &visit.closeUps})
    for (auto& [name, parts] : *functions)
      for (auto& one : parts.all) expect(one);
  for (auto& [where, orders] : OrdersOf(visit))
    for (auto& call : engine::ReadCode(orders).calls)
      if (IsForParts(call.name)) expect(call.text);
}

void PlaceCheck::ReadCast(const Object& objects, const std::string& file) {
  std::string code = CodeOf(file);
  // A panel in the scene can load people and begin talks as well, so its class is read as part of
  // the place's code.
  for (auto& panel : objects.All<UILogicBase>()) code += CodeOfClass(panel->GetType().name);
  // Vazev counts as loaded in every place. Others join when the code mentions them, wherever in it
  // that is.
  People byClass = {NPCType::Vazev};
  for (auto& [who, value] : Names(NPCType{}))
    if (code.find("NPCType::" + std::string(who)) != code.npos) byClass.insert(NPCType{int(value)});

  People everybody = byClass;
  std::vector<const Visit*> visits;
  for (auto& visit : objects.All<Visit>()) visits.push_back(visit.Get());
  // A scene without a Visit is read as if it had an empty one, so the talks of its triggers are
  // still checked. It is declared out here because the list keeps a pointer to it.
  const Visit saysNothing;
  if (visits.empty()) visits.push_back(&saysNothing);
  for (auto* visit : visits) {
    for (auto& moment : MomentsOf(*visit)) {
      People loaded = LoadedOn(moment, *visit);
      everybody.insert(loaded.begin(), loaded.end());
      loaded.insert(byClass.begin(), byClass.end());
      for (auto& talk : TalksOn(moment, *visit, objects)) ExpectPeople(talk, moment, loaded, file);
    }
  }
  // What a class begins may come on any day.
  if (code.empty()) return;
  // The quotes keep a title from being found within a longer one. The day is unknown here, so
  // whoever is loaded on at least one day counts as there.
  for (auto& title : Use<Talks>().Titles())
    if (code.find('"' + title + '"') != code.npos) ExpectPeople({title, ""}, "", everybody, file);
}

void PlaceCheck::ExpectPeople(const PossibleTalk& talk, const std::string& moment, const People& loaded,
                              const std::string& file) {
  Facts facts = FactsOf(moment);
  // A talk is left out only when its condition surely fails on that day; one that can't be decided
  // may still begin.
  if (!Dialogue::Exists(talk.title) || !Holds(talk.when, facts).value_or(true)) return;
  // The talk begins only when its condition holds, so the facts take that in, and branches that
  // contradict it aren't followed.
  Learn(talk.when, facts);
  const std::string when = moment.empty() ? "" : " on " + moment;
  People called;
  for (auto& order : OrdersWithin(*Use<Talks>().Read(talk.title), facts))
    for (auto& call : engine::ReadCode(order).calls) {
      // Every call is noted before the test for people, because ReadCalls checks them all later.
      // The set keeps a call that comes on several days only once.
      calls_.insert({file, talk.title, call.name});
      NPCType who;
      if (!call.name.starts_with("NPCFadeIn") || !FromName(call.text, who) || loaded.contains(who)) continue;
      // Someone who fades in several times is reported once for this talk and day.
      bool isFirst = called.insert(who).second;
      if (isFirst)
        Problems::Report({file, talk.title, "needs " + call.text + when + ", whom the place doesn't load: cast"});
    }
}

// The values that the story gives its numbers, in talks and by the orders of places.
void PlaceCheck::ReadStages(const std::string& orders) {
  // Reads only whole numbers that stand in the order itself: Set("Tide", 3) adds 3 to the stages
  // of Tide, while a flag or a computed value adds nothing.
  static const std::regex kSet(R"(Set\(["']([^"']+)["'],\s*(\d+)\))");
  for (std::sregex_iterator set(orders.begin(), orders.end(), kSet), end; set != end; ++set)
    stages_[(*set)[1]].insert(NumberOf((*set)[2]));
}

// Names the places that nobody leaves at some stage of the story: every arrow and door is shut then, and there is no
// talk and no fight that could change it. A place with a class of its own may have other ways.
void PlaceCheck::ReadDeadEnds() {
  for (auto& title : Use<Talks>().Titles())
    for (auto& step : Use<Talks>().Read(title)->steps)
      if (step.kind == ScriptStep::Do) ReadStages(step.text);
  // Needs the orders of all places, since one place may set a number for which another asks.
  for (auto& one : code)
    if (one.isOrder) ReadStages(one.code);
  for (auto& [file, moments] : hopes_)
    for (auto& [moment, hopes] : moments)
      for (auto& [variable, least, most] : NumbersIn(hopes))
        for (int value : stages_[variable]) {
          // Only values between the lowest and the highest that the conditions name are tried. If
          // they ask for Tide 2 and Tide 4 and the story sets 1 and 3, then 1 is passed over, and
          // 3 is reported when all of them fail there.
          if (value < least || value > most) continue;
          Facts facts = FactsOf(moment);
          facts[variable] = value;
          // Only a sure false is in vain. An answer that can't be decided doesn't equal false, so
          // it remains a hope and prevents the report.
          auto isVain = [&](auto& hope) { return Holds(hope, facts) == false; };
          if (!std::all_of(hopes.begin(), hopes.end(), isVain)) continue;
          std::string when = moment.empty() ? "" : " on " + moment;
          Problems::Report({file, "Visit", Text("has no way on", when, " while ", variable, " is ", value)});
        }
}

void PlaceCheck::ReadCalls(const KnownNames& names) const {
  // Talks may use these anywhere, so no place has to offer them.
  const std::set<std::string> always = {"Set", "Int", "Within", "Bool", "Text", "Item", "Quest", "Once", "EachTime"};
  for (auto& [file, talk, function] : calls_) {
    // A file from which ReadOffers took no name has no entry here, and its calls aren't checked.
    auto here = offers_.find(file);
    if (here == offers_.end() || here->second.contains(function) || always.contains(function)) continue;
    if (Use<Dialogue>().Lua().Knows(function)) continue;
    // Reported when some other place offers the function, or when `names` doesn't have it either.
    // A function that no place offers but `names` has passes.
    if (functions.contains(function) || !names.HasFunction(function))
      Problems::Report({file, talk, "calls " + function + ", which the place doesn't offer: functions, offers"});
  }
}

}  // namespace game
