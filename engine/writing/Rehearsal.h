#pragma once
#include <string>
#include <vector>

#include "engine/dialogue/Script.h"

namespace engine {

// Conversations without their game: what they ask of it is only written down.

// Plays one conversation on the terminal. A number chooses an answer; anything else is done as an order, such as
// Set("Day", 3), and the talk begins again. Gives 0, or 1 when there is no such conversation.
int PlayInTerminal(const std::string& title);

// Puts the story into a state that a talk asks about: each variable gets a value near one that it is compared with.
void Imagine(const Script& script);
// Hears a conversation and answers at will; false when it finds no end.
bool HearAtRandom(const std::string& title);

struct RandomReading {
  int faults = 0;                   // lines of the log that complain
  std::vector<std::string> unread;  // places of lines and answers that never came
};
// Reads so many conversations, answering at will, each time in another state of the story.
RandomReading ReadAtRandom(int talks);
// Does it and prints what it found; 1 when there were faults.
int PrintRandomReading(int talks);

}  // namespace engine
