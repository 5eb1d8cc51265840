#pragma once
#include <vector>

#include "engine/data/Problems.h"
#include "engine/writing/KnownNames.h"

namespace engine {

// A condition or an order that stands outside of conversations, in a scene or a table, and where.
struct StoryCode {
  std::string place, code;
  bool isOrder = false;
};

// Reads every conversation as a strict editor does. Mistakes go to `Problems` with file and line: what can't be read,
// unknown speakers, wrong arguments, answers that lead nowhere. What is merely unfinished is the answer: commands that
// no scene registers yet, variables that nobody reads or sets, lines without an id or a translation. `game` holds the
// names of the game's code and data, and the functions that it will register; of those that are registered now the
// arguments are tried. `elsewhere` reads and changes the story as well.
std::vector<Unfinished> CheckTalks(KnownNames game, const std::vector<StoryCode>& elsewhere = {});

}  // namespace engine
