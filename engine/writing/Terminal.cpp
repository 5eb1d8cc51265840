#include <iostream>

#include "engine/core/Log.h"
#include "engine/core/Time.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/dialogue/Talks.h"
#include "engine/text/Numbers.h"
#include "engine/writing/Rehearsal.h"

namespace engine {
namespace {

std::string Written(const Data& value) {
  if (value.IsText()) return "\"" + value.Text() + "\"";
  if (value.IsBool()) return value.Bool() ? "true" : "false";
  return value.IsNumber() ? PlainNumber(value.Number()) : "nothing";
}

class Terminal : public Referable {
 public:
  Terminal() {
    Dialogue::Line().Subscribe(this, &Terminal::OnLine);
    Use<Dialogue>().Lua().standIn = [](const std::string& name, const Data::List& arguments) {
      std::string line = name + "(";
      for (auto& argument : arguments) line += (&argument == &arguments[0] ? "" : ", ") + Written(argument);
      std::cout << "      [" << line << ")]\n";
      return Data();
    };
  }

  // An order changes the story, and the talk begins again in it.
  void Play(const std::string& title) {
    do {
      Dialogue::Start(title);
      ordered_ = false;
      while (Dialogue::IsActive() && !ordered_ && std::cin) Step();
      Dialogue::StopAll();
      if (!ordered_) {
        std::cout << "The end. Enter leaves.\n";
        Ask({});
      }
    } while (ordered_);
  }

 private:
  void OnLine(const Dialogue::State& talk) { std::cout << talk.name << ": " << talk.text << "\n"; }

  void ShowChanges() {
    auto& variables = Use<StoryStore>().Variables();
    for (auto& [name, value] : variables)
      if (auto old = seen_.find(name); old == seen_.end() || Written(old->second) != Written(value))
        std::cout << "      [" << name << " = " << Written(value) << "]\n";
    seen_ = variables;
  }

  void Step() {
    Time::Advance();
    Use<Dialogue>().Step();
    ShowChanges();
    Dialogue::Continue();
    if (auto* talk = Dialogue::Current(); talk && !talk->responses.empty()) Ask(talk->responses);
  }

  void Ask(const std::vector<Response>& responses) {
    for (size_t i = 0; i < responses.size(); ++i) std::cout << "  " << i + 1 << "  " << responses[i].text << "\n";
    for (std::string line; std::cout << "> " << std::flush, std::getline(std::cin, line);) {
      size_t number = size_t(std::atoi(line.c_str()));
      if (number >= 1 && number <= responses.size()) return void(Dialogue::Choose(responses[number - 1].index));
      if (line.empty() && responses.empty()) return;
      if (line.empty()) continue;
      Use<Dialogue>().Lua().Run(line, "you");
      ShowChanges();
      return void(ordered_ = true);
    }
  }

  StoryStore::Fields seen_ = Use<StoryStore>().Variables();
  bool ordered_ = false;
};

}  // namespace

int PlayInTerminal(const std::string& title) {
  if (Dialogue::Exists(title)) {
    Terminal().Play(title);
    return 0;
  }
  std::cout << "There is no conversation \"" << title << "\".\n";
  for (auto& known : Use<Talks>().Titles())
    if (known.find(title) != known.npos) std::cout << "  " << known << "\n";
  return 1;
}

}  // namespace engine
