#pragma once
#include <memory>
#include <string>
#include <vector>

namespace engine {

// A conversation as it is run: lines, answers and orders in a row, with jumps between them. Writers write it so:
//
//   conversation "Enter/NeedKeyToOpenDoor"
//   Vasco: The door is locked.                                          #a1
//     > Break it.  [if Int("TheMainStory.EscapeTheJail") >= 15]         #a2
//         do AddPersonality("Courage")
//         Vazev: Stand back.                                            #a3
//     > Leave it.  [exit]                                               #a4
//         end
//   Vasco: Told you.  [if Bool("Door.Open")]                            #a5
//   wait 2
//   do ChangeScene("Dungeon1_2")
//
// Further: if CONDITION / else if CONDITION / else with deeper lines below, label NAME, -> NAME, and
// run NPC("Vasco", true, -3, 0). Conditions and orders are Lua; they know Int, Bool and Text of a story variable,
// Set(name, value), Item(name, field), Quest(name), and what the game has registered. A line that starts with -- is a
// note. The #ids tie translations to their lines and never change.
struct ScriptResponse {
  std::string text, id, condition;
  bool isExit = false;
  size_t target = 0;
  int line = 0;
};

struct ScriptStep {
  enum Kind { Say, Choose, Do, Wait, Jump, JumpUnless, End };
  Kind kind = End;
  int line = 0;  // in its file
  std::string speaker, text, id;  // `text` is the words, or the Lua of an order or condition
  std::vector<ScriptResponse> responses;
  size_t target = 0;  // of a jump; of answers: what stands behind the whole menu
};

struct Script {
  std::string title, file;
  std::vector<ScriptStep> steps;
};

struct ScriptError { int line; std::string text; };

// Reads one conversation from the lines of its file; `first` is the number of its first line.
Script ParseScript(const std::string& title, const std::string& file, const std::vector<std::string>& lines, int first,
                   std::vector<ScriptError>& errors);

}  // namespace engine
