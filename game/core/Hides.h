#pragma once

namespace game {

// Why the display at the edges of the screen is away. Several may hide it at once: see Halt.h.
enum class Hides {
  scene,  // a scripted moment; it ends with the place
  title,  // until a game has begun
  death,
  talk,
  book,
  card,   // a found item is shown
  busy,   // nobody may do anything until a moment is over
};

}  // namespace game
