#include "engine/dialogue/Dialogue.h"

#include <algorithm>
#include <sstream>

#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/core/Time.h"
#include "engine/text/Texts.h"

namespace engine {
namespace {

constexpr int kMostSteps = 10'000;  // in one frame: a script that only jumps is stopped

std::vector<std::string> Lines(const std::string& text) {
  std::vector<std::string> lines;
  std::istringstream in(text);
  for (std::string line; std::getline(in, line);) lines.push_back(line);
  return lines;
}

}  // namespace

// Only the titles are read at the start; a conversation is read when somebody begins it.
Dialogue::Dialogue() {
  for (auto& file : Files::Ending(".talk")) {
    if (file.ends_with(".zh.talk") || file.ends_with(".zh_CN.talk")) continue;
    auto lines = Lines(Files::Read(file));
    Source* open = nullptr;
    for (size_t i = 0; i <= lines.size(); ++i) {
      bool begins = i < lines.size() && lines[i].starts_with("conversation \"");
      if ((begins || i == lines.size()) && open) open->to = i;
      if (!begins) continue;
      std::string title = lines[i].substr(14, lines[i].rfind('"') - 14);
      if (sources_.count(title)) Problems::Report({file, "line " + std::to_string(i + 1), "there are two conversations \"" + title + "\""});
      open = &(sources_[title] = {file, i + 1, 0, int(i) + 2});
    }
  }
}

std::vector<std::string> Dialogue::Titles() const {
  std::vector<std::string> titles;
  for (auto& [title, source] : sources_) titles.push_back(title);
  return titles;
}

std::shared_ptr<const Script> Dialogue::Read(const std::string& title, std::vector<ScriptError>* errors) {
  auto source = sources_.find(title);
  if (source == sources_.end()) return nullptr;
  auto& known = scripts_[title];
  if (known && !errors) return known;
  auto all = Lines(Files::Read(source->second.file));
  std::vector<std::string> lines(all.begin() + long(source->second.from), all.begin() + long(std::min(source->second.to, all.size())));
  std::vector<ScriptError> found;
  known = std::make_shared<Script>(ParseScript(title, source->second.file, lines, source->second.line, found));
  if (errors) *errors = found;
  else for (auto& error : found) Problems::Report({source->second.file, "line " + std::to_string(error.line), error.text});
  return known;
}

bool Dialogue::Exists(const std::string& title) { return Use<Dialogue>().sources_.count(title); }
bool Dialogue::IsActive() { return Use<Dialogue>().running_ != nullptr; }
const Dialogue::State* Dialogue::Current() { return IsActive() ? &Use<Dialogue>().state_ : nullptr; }
void Dialogue::Pause(bool paused) { Use<Dialogue>().paused_ = paused; }
Event<>& Dialogue::Started() { return Use<Dialogue>().started_; }
Event<>& Dialogue::Ended() { return Use<Dialogue>().ended_; }
Event<const Dialogue::State&>& Dialogue::Line() { return Use<Dialogue>().line_; }
Event<std::vector<Response>&>& Dialogue::ResponseMenu() { return Use<Dialogue>().menu_; }
Event<const std::vector<Response>&>& Dialogue::MenuShown() { return Use<Dialogue>().menuShown_; }

void Dialogue::Start(const std::string& title) {
  auto& self = Use<Dialogue>();
  auto script = self.Read(title);
  if (!script) return Log::Warning("There is no conversation \"", title, "\"");
  if (self.running_) self.waiting_.push_back(script);
  else self.Begin(script);
}

void Dialogue::Begin(std::shared_ptr<const Script> script) {
  running_ = std::move(script);
  state_ = {};
  state_.title = running_->title;
  at_ = 0, mode_ = Ready, since_ = Time::frame;
  for (auto& step : running_->steps) {
    if (step.kind != ScriptStep::Say) continue;
    state_.name = step.speaker;
    if (auto* actor = Use<StoryStore>().FindActor(step.speaker)) state_.speaker = actor->id;
    break;
  }
  started_();
}

// The next one is current before anybody hears that this one has ended: nothing slips in between.
void Dialogue::End() {
  std::shared_ptr<const Script> next;
  if (!waiting_.empty()) next = waiting_.front(), waiting_.pop_front();
  running_ = next;
  ended_();
  if (next && running_ == next) Begin(next);
}

void Dialogue::StopAll() {
  auto& self = Use<Dialogue>();
  self.waiting_.clear();
  if (self.running_) self.End();
}

std::string Dialogue::Place(const ScriptStep& step) const { return running_->file + ":" + std::to_string(step.line); }

void Dialogue::Step() {
  if (!running_ || paused_ || since_ == Time::frame) return;
  for (int steps = 0; running_ && !paused_ && RunStep();)
    if (++steps > kMostSteps) {
      Log::Error("The conversation \"", state_.title, "\" runs in a circle");
      return End();
    }
}

bool Dialogue::RunStep() {
  if (mode_ == Waiting && Time::now >= until_ - 1e-5) mode_ = Ready;
  if (mode_ != Ready) return false;
  auto script = running_;  // an order may end it
  if (at_ >= script->steps.size()) return End(), true;
  const ScriptStep& step = script->steps[at_++];
  std::string place = Place(step);
  switch (step.kind) {
    case ScriptStep::Say: Say(step); return false;
    case ScriptStep::Choose: return !OpenMenu(step);
    case ScriptStep::Do: lua_.Run(step.text, place); return running_ == script;
    case ScriptStep::Wait: mode_ = Waiting, until_ = Time::now + lua_.Run(step.text, place).Number(); return false;
    case ScriptStep::Jump: at_ = step.target; return true;
    case ScriptStep::JumpUnless: {
      Data holds = lua_.Run(step.text, place);
      if (!holds || (holds.IsBool() && !holds.Bool())) at_ = step.target;
      return true;
    }
    case ScriptStep::End: End(); return false;
  }
  return false;
}

// Translations stand beside the talks: `dungeon.zh.talk` has a line "#a1 words" for each id.
std::string Dialogue::Translated(const std::string& id, const std::string& text) {
  const std::string& language = Texts::Language();
  if (language == "en" || id.empty()) return text;
  std::string file = running_->file.substr(0, running_->file.size() - 4) + language + ".talk";
  auto [found, isNew] = translations_.try_emplace(file);
  if (isNew)
    for (auto& line : Lines(Files::Read(file)))
      if (size_t blank = line.find(' '); line[0] == '#' && blank != line.npos) found->second[line.substr(1, blank - 1)] = line.substr(blank + 1);
  auto words = found->second.find(id);
  return words == found->second.end() ? text : words->second;
}

void Dialogue::Say(const ScriptStep& step) {
  auto* actor = Use<StoryStore>().FindActor(step.speaker);
  state_.entry = int(at_), state_.speaker = actor ? actor->id : 0, state_.name = step.speaker;
  state_.text = Translated(step.id, step.text);
  state_.menuFollows = at_ < running_->steps.size() && running_->steps[at_].kind == ScriptStep::Choose;
  mode_ = Speaking;
  line_(state_);
}

// False when no answer is possible now: the talk then goes on behind the menu.
bool Dialogue::OpenMenu(const ScriptStep& step) {
  state_.responses.clear();
  for (size_t i = 0; i < step.responses.size(); ++i) {
    auto& r = step.responses[i];
    Data holds = r.condition.empty() ? Data(true) : lua_.Run(r.condition, Place(step));
    if (holds && !(holds.IsBool() && !holds.Bool())) state_.responses.push_back({Translated(r.id, r.text), i, r.isExit});
  }
  if (state_.responses.empty()) return at_ = step.responses.empty() ? at_ : running_->steps[step.responses.back().target].target, false;
  mode_ = Choosing;
  menu_(state_.responses);
  menuShown_(state_.responses);
  return true;
}

void Dialogue::Continue() {
  auto& self = Use<Dialogue>();
  if (self.running_ && !self.paused_ && self.mode_ == Speaking) self.mode_ = Ready;
}

void Dialogue::Choose(size_t index) {
  auto& self = Use<Dialogue>();
  if (!self.running_ || self.paused_ || self.mode_ != Choosing) return;
  auto& responses = self.running_->steps[self.at_ - 1].responses;
  if (index >= responses.size()) return;
  self.at_ = responses[index].target, self.mode_ = Ready;
  self.state_.responses.clear();
}

void Dialogue::ShowAgain() {
  auto& self = Use<Dialogue>();
  if (!self.running_) return;
  const ScriptStep& step = self.running_->steps[self.at_ ? self.at_ - 1 : 0];
  if (self.mode_ == Speaking) self.state_.text = self.Translated(step.id, step.text), self.line_(self.state_);
  if (self.mode_ == Choosing) self.OpenMenu(step);
}

}  // namespace engine
