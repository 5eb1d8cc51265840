#pragma once
#include <functional>
#include <map>
#include <string>

#include "engine/data/Data.h"

namespace engine {

// Plays the game from a Lua script, through the same input events as a person: no clock, no chance, no sound card.
// The script's verbs stand in `verbs.lua`; what it can ask about the game comes from `Answer`.
class Driver {
 public:
  using Question = std::function<Data(const Data::List&)>;
  // Gives scripts a function: Answer("state", ...) makes state() work. What it throws stops the script.
  void Answer(const std::string& name, Question question) { questions_[name] = std::move(question); }
  // Plays a script to its end: 0 when all that it expects held, else 1 with the line that failed.
  int Play(const std::string& file);

 private:
  std::map<std::string, Question> questions_;
};

}  // namespace engine
