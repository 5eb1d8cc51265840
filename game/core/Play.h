#pragma once
#include <string>

namespace game {

// Plays a sound by its name, at once or so many seconds later, also when the scene has changed meanwhile. No name is
// silence. `./play --check` reads the names in the code and reports a sound that nobody has made.
void Play(const std::string& sound, double delay = 0);

}  // namespace game
