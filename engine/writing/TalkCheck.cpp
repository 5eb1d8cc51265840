#include "engine/writing/TalkCheck.h"

#include <algorithm>
#include <climits>
#include <set>

#include "engine/core/Log.h"
#include "engine/data/Problems.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/dialogue/Talks.h"
#include "engine/text/Texts.h"
#include "engine/writing/CodeWords.h"
#include "engine/writing/Glossary.h"

namespace engine {
namespace {

constexpr size_t kMostAnswers = 4;  // that a screen can hold

bool IsStory(const std::string& name) {
  return name == "Int" || name == "Within" || name == "Bool" || name == "Text" || name == "Item" || name == "Quest" ||
         name == "Once" || name == "EachTime";
}

bool Calls(const std::string& code, const std::string& function) {
  auto calls = ReadCode(code).calls;
  return std::any_of(calls.begin(), calls.end(), [&](auto& call) { return call.name == function; });
}

// Which steps are reached again whenever the talk is heard: all but those below an `if Once(...)`, and those behind an
// `if not Once(...)` that leads out of the talk.
std::vector<bool> StepsThatComeAgain(const Script& script) {
  std::vector<bool> come(script.steps.size() + 1);
  std::vector<size_t> ahead = {0};
  while (!ahead.empty()) {
    size_t at = ahead.back();
    ahead.pop_back();
    if (come[at]) continue;
    come[at] = true;
    if (at == script.steps.size()) continue;
    const ScriptStep& step = script.steps[at];
    if (step.kind == ScriptStep::JumpUnless && Calls(step.text, "Once")) {
      ahead.push_back(step.text.starts_with("not Once") ? at + 1 : step.target);
      continue;
    }
    bool leadsElsewhere = step.kind == ScriptStep::Jump || step.kind == ScriptStep::Choose;
    if (!leadsElsewhere && step.kind != ScriptStep::End) ahead.push_back(at + 1);
    if (leadsElsewhere || step.kind == ScriptStep::JumpUnless) ahead.push_back(step.target);
    for (auto& response : step.responses) ahead.push_back(response.target);
  }
  return come;
}

// From which steps the end of the talk can be reached.
std::vector<bool> StepsWithAWayOut(const Script& script) {
  std::vector<bool> out(script.steps.size() + 1);
  out.back() = true;
  for (bool isNew = true; isNew;) {
    isNew = false;
    for (size_t i = script.steps.size(); i-- > 0;) {
      const ScriptStep& step = script.steps[i];
      bool leads = step.kind == ScriptStep::End ||
                   (step.kind != ScriptStep::Jump && step.kind != ScriptStep::Choose && out[i + 1]);
      if (step.kind == ScriptStep::Jump || step.kind == ScriptStep::JumpUnless) leads |= out[step.target];
      for (auto& response : step.responses) leads |= out[response.target];
      if (leads && !out[i]) out[i] = isNew = true;
    }
  }
  return out;
}

// Lua takes every number for a yes, also 0.
bool IsNumber(const CodeWords& words) {
  if (words.calls.size() != 1) return false;
  const std::string& name = words.calls[0].name;
  return name == "Int" || name == "Quest" || (name == "Item" && words.texts.size() == 1);
}

struct Editor {
  KnownNames game, talked;
  Talks& talks = Use<Talks>();
  ScriptLua& lua = Use<Dialogue>().Lua();
  std::map<std::string, std::string> read, written;  // variables, and where they are named first
  Unfinished commands{"commands of conversations that nothing registers", {}};
  Unfinished unread{"variables of the story that nothing reads", {}},
      unwritten{"variables of the story that nothing sets", {}};
  Unfinished unheard{"talks that nobody begins", {}};
  Unfinished nameless{"lines without an id (--ids gives them one)", {}},
      untranslated{"lines without a translation", {}};
  std::map<std::string, std::set<std::string>> ids;  // by file
  const Script* script = nullptr;  // none once all talks are read
  bool comesAgain = true;          // what is read now, whenever its talk is heard

  std::string At(int line) const { return Text(script->file, ":", line); }
  void Wrong(int line, const std::string& text) { Problems::Report({At(line), "", text}); }

  void Code(const std::string& code, int line, bool isCondition) { Code({At(line), code, !isCondition}); }

  void Gift(const CodeWords& words, const std::string& place) {
    auto calls = [&](auto test) { return std::any_of(words.calls.begin(), words.calls.end(), test); };
    if (!comesAgain || calls([](auto& call) { return call.name == "Once" || call.name == "EachTime"; })) return;
    if (calls([this](auto& call) { return game.IsGift(call.name); }))
      Problems::Report({place, "", "gives something each time: put it below if Once(\"...\"), or add EachTime()"});
  }
  // Conditions of answers and arrows are read again and again: `Once` would be used up before anybody chooses.
  static void Repeated(const std::string& condition, const std::string& place) {
    if (Calls(condition, "Once"))
      Problems::Report({place, "", "is asked more than once: ask for Bool(...) here, and for Once(...) below it"});
  }

  void Code(const StoryCode& found) {
    if (found.code.empty()) return;
    auto& [place, written, isOrder] = found;
    const std::string code = isOrder ? written : "return " + written;
    std::string error;
    if (!lua.Compiles(code, error)) return Problems::Report({place, "", error});
    CodeWords words = ReadCode(code);
    if (isOrder) Gift(words, place);
    if (std::ranges::any_of(words.numbers, [](double number) { return number > INT_MAX; }))
      Problems::Report({place, "", "has a number that is too large"});
    for (auto& text : words.texts) talked.Add(text);
    bool isStory = true;
    for (auto& call : words.calls) {
      isStory &= IsStory(call.name);
      Call(call, place);
    }
    if (!isOrder && !words.compares && IsNumber(words))
      Problems::Report({place, "", "is always true, for it is a number: compare it with one"});
    if (isOrder || isStory) lua.Run(code, place);
  }

  void Call(const CodeWords::Call& call, const std::string& place) {
    auto& story = Use<StoryStore>();
    if (call.name == "Once") read.emplace(call.text, place);
    if (call.name == "Set" || call.name == "Once") written.emplace(call.text, place);
    else if (call.name == "Item") Expect(story.Items(), "item", call.text, place);
    else if (call.name == "Quest") Expect(story.Quests(31), "quest", call.text, place);
    else if (IsStory(call.name)) read.emplace(call.text, place);
    else if (!lua.Knows(call.name) && !game.HasFunction(call.name)) UnknownFunction(call.name, place);
  }
  static void Expect(const std::vector<std::string>& known, const std::string& what, const std::string& name,
                     const std::string& place) {
    if (!Has(known, name)) Problems::Report({place, "", "there is no " + what + " " + name});
  }
  static bool Has(const std::vector<std::string>& names, const std::string& name) {
    return std::find(names.begin(), names.end(), name) != names.end();
  }

  // What can be called in this talk: two places may have functions of nearly the same name.
  bool IsCalledHere(const std::string& function) const {
    return lua.Knows(function) || !script || std::any_of(script->steps.begin(), script->steps.end(), [&](auto& step) {
      return step.text.find(function + "(") != std::string::npos;
    });
  }

  // Talks may be written before the scene that lends them its functions. A scene knows what it has.
  void UnknownFunction(const std::string& name, const std::string& place) {
    std::string near = game.NearFunction(name);
    if (!IsCalledHere(near)) near = "";
    if (script || !near.empty()) Missing(commands, name, near, place);
    else Problems::Report({place, "", "there is no function " + name});
  }

  // An unknown name either belongs to something that isn't written yet, or is a typing error.
  void Missing(Unfinished& list, const std::string& name, const std::string& near, const std::string& place) {
    if (!near.empty()) Problems::Report({place, "", "there is no " + name + "; is it " + near + "?"});
    else if (!Has(list.names, name)) list.names.push_back(name);
  }

  void Words(const std::string& id, int line) {
    if (id.empty()) return nameless.names.push_back(At(line));
    if (!ids[script->file].insert(id).second) Wrong(line, "has the id of another line: #" + id);
    for (auto& language : Texts::Languages())
      if (language.code != "en" && !talks.TranslationsOf(script->file, language.code).count(id))
        untranslated.names.push_back(At(line) + " " + language.code);
  }

  void Answers(const ScriptStep& step, const std::vector<bool>& out) {
    size_t always = 0;
    for (auto& response : step.responses) {
      Words(response.id, response.line);
      Code(response.condition, response.line, true);
      Repeated(response.condition, At(response.line));
      always += response.condition.empty();
      if (!out[response.target]) Wrong(response.line, "this answer never comes to an end of the talk");
    }
    if (always > kMostAnswers) Wrong(step.line, Text("has ", always, " answers, and a screen holds ", kMostAnswers));
  }

  void Talk(const std::string& title) {
    std::vector<ScriptError> errors;
    auto read = talks.Read(title, &errors);
    script = read.get();
    for (auto& error : errors) Wrong(error.line, error.text);
    auto out = StepsWithAWayOut(*script);
    auto again = StepsThatComeAgain(*script);
    for (auto& step : script->steps) {
      comesAgain = again[size_t(&step - script->steps.data())];
      if (step.kind == ScriptStep::Choose) Answers(step, out);
      else if (step.kind != ScriptStep::Say) Code(step.text, step.line, step.kind == ScriptStep::JumpUnless);
      else if (Words(step.id, step.line); !Use<StoryStore>().FindActor(step.speaker))
        Wrong(step.line, "nobody is called " + step.speaker);
    }
  }

  // Scenes, code and other talks begin them by their titles. Code may put one together of pieces that end at a slash or
  // before a number.
  bool IsBegun(const std::string& title) const {
    size_t number = title.find_last_not_of("0123456789") + 1;
    if (game.Has(title) || talked.Has(title) || (number < title.size() && game.Has(title.substr(0, number))))
      return true;
    for (size_t end = title.find('/') + 1; end > 0; end = title.find('/', end) + 1)
      if (game.Has(title.substr(0, end)) && IsBegun(title.substr(end))) return true;
    return false;
  }
  void Beginnings() {
    for (auto& title : talks.Titles())
      if (!IsBegun(title)) unheard.names.push_back(title);
  }

  std::string NearVariable(const std::string& name) const {
    std::string near = game.Near(name);
    return near.empty() ? talked.Near(name) : near;
  }

  void Variables() {
    for (auto& [name, value] : Use<StoryStore>().Variables()) game.Add(name);
    for (auto* names : {&read, &written})
      for (auto& [name, place] : *names) talked.Add(name);
    for (auto& [name, place] : read)
      if (!written.count(name) && !game.Has(name)) Missing(unwritten, name, NearVariable(name), place);
    for (auto& [name, place] : written)
      if (!read.count(name) && !game.Has(name)) unread.names.push_back(name);
  }

  void Translations() {
    Glossary glossary;
    for (auto& [file, known] : ids)
      for (auto& language : Texts::Languages()) {
        const std::string& code = language.code;
        if (code == "en") continue;
        for (auto& [id, words] : talks.TranslationsOf(file, code)) {
          if (!known.count(id)) Problems::Report({file, code, "translates #" + id + ", which no line has"});
          glossary.Check(words, code, file, code + " #" + id);
        }
      }
  }
};

}  // namespace

std::vector<Unfinished> CheckTalks(KnownNames game, const std::vector<StoryCode>& elsewhere) {
  Editor editor{std::move(game)};
  ScriptLua& lua = editor.lua;
  auto standIn = std::exchange(lua.standIn, [](auto&, auto&) { return Data(); });
  lua.isRehearsing = true;
  for (auto& title : editor.talks.Titles()) editor.Talk(title);
  editor.script = nullptr, editor.comesAgain = true;
  for (auto& found : elsewhere) {
    if (!found.isOrder) editor.Repeated(found.code, found.place);
    editor.Code(found);
  }
  lua.isRehearsing = false, lua.standIn = standIn;
  Use<StoryStore>().Reset();
  editor.Beginnings();
  editor.Variables();
  editor.Translations();
  return {editor.commands, editor.unheard, editor.unread, editor.unwritten, editor.nameless, editor.untranslated};
}

}  // namespace engine
