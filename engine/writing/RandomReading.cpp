/*
 * Plays conversations with random answers and an imagined story, to find faults and lines that are
 * never reached. For each talk the reader resets the story, draws values near those its conditions
 * mention, and lets HearAtRandom drive the dialogue to its end. Meanwhile its subscriptions note
 * the lines that come and count log messages above the info level. What was heard adds up over all
 * talks, and Unread compares it with every script.
 */
#include <set>

#include "engine/core/Log.h"
#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/dialogue/Talks.h"
#include "engine/writing/CodeWords.h"
#include "engine/writing/Rehearsal.h"

namespace engine {
namespace {

constexpr int kLongest = 20'000;  // frames of one talk

void Imagine(const std::string& kind, const std::string& name, CodeWords& values) {
  // Makes sure there is a number to draw even when the conditions mention none.
  values.numbers.insert(values.numbers.end(), {0, 1});
  auto any = [](auto& list) { return list[size_t(Random::Int(0, int(list.size())))]; };
  auto& story = Use<StoryStore>();
  if (kind == "Int" || kind == "Bool" || kind == "Once") story.Set(name, any(values.numbers));
  if (kind == "Text") story.Set(name, any(values.texts));
  if (kind == "Item") {
    story.SetItemField(name, "Number", any(values.numbers));
    story.SetItemField(name, "IsOwn", Random::Int(0, 2) == 1);
  }
  // Sets a single bit, since each state is a flag of its own.
  if (kind == "Quest") story.SetQuestState(name, QuestState(1 << Random::Int(0, 5)));
}

class RandomReader : public Referable {
 public:
  RandomReader() {
    Dialogue::Line().Subscribe(this, &RandomReader::OnLine);
    Dialogue::MenuShown().Subscribe(this, &RandomReader::OnMenu);
    Log::Written().Subscribe(this, &RandomReader::OnLog);
    Use<Dialogue>().Lua().standIn = [](auto&, auto&) { return Data(); };
  }

  void Read(const std::string& title) {
    // Must be set before the talk starts, because OnLine and OnMenu look up their lines in it.
    script_ = Use<Talks>().Read(title);
    // Comes before Imagine, which would otherwise lose its values, and keeps one talk's story out
    // of the next.
    Use<StoryStore>().Reset();
    Imagine(*script_);
    if (!HearAtRandom(title)) Log::Error("The conversation \"", title, "\" finds no end");
  }

  // What never came, of all that can be said.
  std::vector<std::string> Unread() const {
    std::vector<std::string> places;
    for (auto& title : Use<Talks>().Titles()) {
      auto script = Use<Talks>().Read(title);
      auto look = [&](int line) {
        if (!heard_.count({script->file, line})) places.push_back(Text(script->file, ":", line));
      };
      for (auto& step : script->steps) {
        if (step.kind == ScriptStep::Say) look(step.line);
        for (auto& response : step.responses) look(response.line);
      }
    }
    return places;
  }
  int faults = 0;

 private:
  void OnLine(const Dialogue::State& talk) {
    // Entries count from 1, so entry 1 is steps[0].
    heard_.insert({script_->file, script_->steps[size_t(talk.entry) - 1].line});
  }
  void OnLog(Log::Level level, const std::string&) { faults += level > Log::kInfo; }

  void OnMenu(const std::vector<Response>& responses) {
    // All answers on show count as heard, whichever is chosen.
    for (auto& response : responses) heard_.insert({script_->file, response.line});
  }

  std::shared_ptr<const Script> script_;
  std::set<std::pair<std::string, int>> heard_;
};

}  // namespace

void Imagine(const Script& script) {
  // Keyed by function and first text, so a variable that several conditions ask about gets one
  // value, drawn from the numbers of all of them.
  std::map<std::pair<std::string, std::string>, CodeWords> asked;
  auto ask = [&](const std::string& code) {
    CodeWords words = ReadCode(code);
    for (auto& call : words.calls) {
      CodeWords& all = asked[{call.name, call.text}];
      all.texts.insert(all.texts.end(), words.texts.begin(), words.texts.end());
      // For `Int("gold") >= 5` it offers 4, 5 and 6, so that the condition can turn out either
      // way.
      for (double number : words.numbers) all.numbers.insert(all.numbers.end(), {number - 1, number, number + 1});
    }
  };
  for (auto& step : script.steps) {
    if (step.kind == ScriptStep::JumpUnless) ask(step.text);
    for (auto& response : step.responses) ask(response.condition);
  }
  for (auto& [call, values] : asked) Imagine(call.first, call.second, values);
}

bool HearAtRandom(const std::string& title) {
  Dialogue::Start(title);
  for (int frames = 0; Dialogue::IsActive(); ++frames) {
    // A talk that goes round in circles is stopped here, so that the next can start from a clean
    // state.
    if (frames == kLongest) {
      Dialogue::StopAll();
      return false;
    }
    // Time moves first, so that Step sees a new frame.
    Time::Advance();
    Use<Dialogue>().Step();
    Dialogue::Continue();
    // Asked for anew after Continue, since the talk may have ended and there may be none.
    auto* talk = Dialogue::Current();
    if (talk && !talk->responses.empty())
      Dialogue::Choose(talk->responses[size_t(Random::Int(0, int(talk->responses.size())))].index);
  }
  return true;
}

RandomReading ReadAtRandom(int talks) {
  RandomReader reader;
  auto titles = Use<Talks>().Titles();
  // Goes round the titles in turn: with 3 of them, 7 talks read the first one three times and the
  // others twice.
  for (int i = 0; i < talks && !titles.empty(); ++i) reader.Read(titles[size_t(i) % titles.size()]);
  return {reader.faults, reader.Unread()};
}

int PrintRandomReading(int talks) {
  if (talks < 1) {
    fprintf(stderr, "Say how many conversations to read, as in --talks 500.\n");
    return 2;
  }
  RandomReading reading = ReadAtRandom(talks);
  for (auto& place : reading.unread) printf("%s never came\n", place.c_str());
  printf("%d conversations, %d faults, %zu lines never came.\n", talks, reading.faults, reading.unread.size());
  // Lines that never came don't make it fail; only faults do.
  return reading.faults ? 1 : 0;
}

}  // namespace engine
