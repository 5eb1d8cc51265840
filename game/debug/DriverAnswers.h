#pragma once

namespace engine { class Driver; }

namespace game {

// What driver scripts may ask of the game, besides the verbs of a player:
//   state()                         the name of the scene; empty while it changes
//   story "Day"                     a variable of the story
//   enter "Dungeon1_2"              goes there as an exit would
//   talk "Dungeon/Intro/Start"      begins a conversation
//   checkpoint "Day2Begin"          begins at a place of the story that DebugScene offers
//   things()                        all that can be touched now: { name = "door", x = 640, y = 300 }
//   twice()                         the name of somebody who is seen twice
//   complaint()                     the next thing that went wrong since the first time somebody asked
//   cast "Joe"                      calls a character who isn't in the scene
//   order [[NPCFadeIn("Joe", 0)]]   what conversations can order
//   exhaust(1)                      leaves every monster at most so much health
//   census()                        how many objects there are, by their names
//   winAtOnce()                     ends the fight that goes on; false when nobody fights
//   saves()                         where the slots lie, to scratch or carry them
//   language "zh_CN"
void AnswerDriver(engine::Driver& driver);

}  // namespace game
