#include "engine/dialogue/Dialogue.h"

#include <algorithm>

#include "engine/core/Log.h"
#include "engine/core/Time.h"
#include "engine/dialogue/Talks.h"

namespace engine {

constexpr int kMostSteps = 10'000;  // in one frame: a script that only jumps is stopped

// Reads the titles of all talks now, so that the first talk begins without a wait.
Dialogue::Dialogue() { Use<Talks>(); }

bool Dialogue::Exists(const std::string& title) { return Use<Talks>().Has(title); }
bool Dialogue::IsActive() { return Use<Dialogue>().running_ != nullptr; }
const Dialogue::State* Dialogue::Current() { return IsActive() ? &Use<Dialogue>().state_ : nullptr; }
void Dialogue::Pause(Reason why, bool paused) {
  int& pauses = Use<Dialogue>().pauses_;
  pauses = paused ? pauses | why : pauses & ~why;
}
Event<>& Dialogue::Started() { return Use<Dialogue>().started_; }
Event<>& Dialogue::Ended() { return Use<Dialogue>().ended_; }
Event<const Dialogue::State&>& Dialogue::Line() { return Use<Dialogue>().line_; }
Event<std::vector<Response>&>& Dialogue::ResponseMenu() { return Use<Dialogue>().menu_; }
Event<const std::vector<Response>&>& Dialogue::MenuShown() { return Use<Dialogue>().menuShown_; }

void Dialogue::Start(const std::string& title) {
  auto& self = Use<Dialogue>();
  auto script = Use<Talks>().Read(title);
  if (!script) return Log::Warning("There is no conversation \"", title, "\"");
  if (self.running_) return self.waiting_.push_back(script);
  self.Become(script);
  self.Announce();
}

void Dialogue::Offer(const std::string& name, Referable* owner, size_t least, size_t most, Function function) {
  lua_.Register(name, owner, [=, this](const Data::List& arguments) {
    Reading reading(lua_.Place());
    auto scope = reading.In(name);
    size_t given = arguments.size();
    if (lua_.isRehearsing && (given < least || given > most))
      reading.Problem("takes " + std::to_string(most) + " values, not " + std::to_string(given));
    return function(arguments, reading);
  });
}

bool Dialogue::MayRun(Reading& arguments) {
  if (Use<Dialogue>().lua_.isRehearsing) return false;
  arguments.Finish();
  return !arguments.problems();
}

void Dialogue::Become(std::shared_ptr<const Script> script) {
  running_ = std::move(script);
  state_ = {};
  state_.title = running_->title;
  at_ = said_ = 0;
  mode_ = Ready;
  since_ = Time::frame;
  ++turn_;
  isAnnounced_ = false;
  for (auto& step : running_->steps) {
    if (step.kind != ScriptStep::Say) continue;
    state_.name = step.speaker;
    break;
  }
}

void Dialogue::Announce() {
  isAnnounced_ = true;
  started_();
}

// The next one is current before anybody hears that this one has ended: nothing slips in between.
void Dialogue::End() {
  bool wasHeard = isAnnounced_;
  running_ = nullptr;
  if (!waiting_.empty()) {
    auto next = waiting_.front();
    waiting_.pop_front();
    Become(next);
  }
  int turn = turn_;
  if (wasHeard) ended_();
  if (IsStill(turn)) Announce();
}

void Dialogue::StopAll() {
  auto& self = Use<Dialogue>();
  self.waiting_.clear();
  if (self.running_) self.End();
}

std::string Dialogue::Place(const ScriptStep& step) const { return running_->file + ":" + std::to_string(step.line); }

void Dialogue::Step() {
  if (!running_ || pauses_ || since_ == Time::frame) return;
  for (int steps = 0; running_ && !pauses_ && RunStep();)
    if (++steps > kMostSteps) {
      Log::Error("The conversation \"", state_.title, "\" runs in a circle");
      return End();
    }
}

bool Dialogue::RunStep() {
  if (mode_ == Waiting && (left_ -= Time::delta) <= 1e-5) mode_ = Ready;
  if (mode_ != Ready) return false;
  auto script = running_;  // an order may end it
  int turn = turn_;
  if (at_ >= script->steps.size()) {
    End();
    return true;
  }
  const ScriptStep& step = script->steps[at_++];
  std::string place = Place(step);
  switch (step.kind) {
    case ScriptStep::Say: Say(step); return false;
    case ScriptStep::Choose: return !OpenMenu(step);
    case ScriptStep::Do: lua_.Run(step.text, place); return IsStill(turn);
    case ScriptStep::Wait: mode_ = Waiting, left_ = lua_.Run(step.text, place).Number(); return false;
    case ScriptStep::Jump: at_ = step.target; return true;
    case ScriptStep::JumpUnless: at_ = Holds(step.text, place) ? at_ : step.target; return true;
    case ScriptStep::End: End(); return false;
  }
  return false;
}

bool Dialogue::Holds(const std::string& condition, const std::string& place) {
  return lua_.Holds(condition, place);
}

std::string Dialogue::Translated(const std::string& id, const std::string& text) const {
  return Use<Talks>().Translated(running_->file, id, text);
}

const ScriptStep& Dialogue::Ahead() const {
  size_t at = at_;
  for (int jumps = 0; running_->steps[at].kind == ScriptStep::Jump && jumps < 100; ++jumps)
    at = running_->steps[at].target;
  return running_->steps[at];
}

void Dialogue::Say(const ScriptStep& step) {
  said_ = at_ - 1;
  state_.entry = int(at_);
  state_.name = step.speaker;
  state_.text = Translated(step.id, step.text);
  state_.menuFollows = Ahead().kind == ScriptStep::Choose && !Offered(Ahead()).empty();
  mode_ = Speaking;
  line_(state_);
}

std::vector<Response> Dialogue::Offered(const ScriptStep& step) {
  std::vector<Response> responses;
  for (size_t i = 0; i < step.responses.size(); ++i) {
    auto& r = step.responses[i];
    if (Holds(r.condition, running_->file + ":" + std::to_string(r.line)))
      responses.push_back({Translated(r.id, r.text), i, r.isExit, r.line});
  }
  return responses;
}

// False when no answer is possible now: the talk then goes on behind the menu.
bool Dialogue::OpenMenu(const ScriptStep& step) {
  int turn = turn_;
  state_.responses = Offered(step);
  if (!state_.responses.empty()) {
    mode_ = Choosing;
    menu_(state_.responses);
  }
  if (!IsStill(turn)) return true;
  if (state_.responses.empty()) {
    mode_ = Ready;
    at_ = step.target;
    return false;
  }
  menuShown_(state_.responses);
  return true;
}

double Dialogue::Silence() {
  auto& self = Use<Dialogue>();
  return self.running_ && self.mode_ == Waiting ? self.left_ : 0;
}

void Dialogue::Continue() {
  auto& self = Use<Dialogue>();
  if (self.running_ && !self.pauses_ && self.mode_ == Speaking) self.mode_ = Ready;
}

bool Dialogue::Choose(size_t index) {
  auto& self = Use<Dialogue>();
  if (!self.running_ || self.pauses_ || self.mode_ != Choosing) return false;
  auto& offered = self.state_.responses;
  if (std::none_of(offered.begin(), offered.end(), [&](auto& response) { return response.index == index; }))
    return false;
  self.at_ = self.running_->steps[self.at_ - 1].responses[index].target, self.mode_ = Ready;
  offered.clear();
  return true;
}

void Dialogue::ShowAgain() {
  auto& self = Use<Dialogue>();
  if (!self.running_ || (self.mode_ != Speaking && self.mode_ != Choosing)) return;
  auto& steps = self.running_->steps;
  if (!self.state_.text.empty()) {
    self.state_.text = self.Translated(steps[self.said_].id, steps[self.said_].text);
    self.line_(self.state_);
  }
  if (self.mode_ != Choosing) return;
  for (auto& response : self.state_.responses) {
    auto& written = steps[self.at_ - 1].responses[response.index];
    response.text = self.Translated(written.id, written.text);
  }
  self.menuShown_(self.state_.responses);
}

}  // namespace engine
