#pragma once

namespace engine { class Driver; }

namespace game {

// What driver scripts may ask about the game: state() is the name of the scene, story("Day") a variable of the story.
void AnswerDriver(engine::Driver& driver);

}  // namespace game
