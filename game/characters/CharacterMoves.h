#pragma once
#include "engine/graphics/SpriteRenderer.h"
#include "engine/tweens/Sequence.h"
#include "game/core/AudioManager.h"

namespace game {

// What happens to a character's body in a talk: blows, trembling, turning round. Only the figure below the character
// moves, so that nobody loses his place on the stage.
class CharacterMoves : public engine::Component {
 public:
  // A blow that swings back to where he stood.
  void Push(float strength, float seconds);
  // At whoever stands before him, and back again.
  void Lunge(float far, float seconds);
  // Up out of the picture, if it is high enough, and back to where he stood.
  void Jump(float height, float seconds);
  // Four blows in a row, each with its sound.
  void Beat(const SoundName& sound);
  void StopBeating();
  // Trembles until `StopShaking`.
  void Shake(float strength);
  void StopShaking();
  // Looks to the left or to the right, as a sheet of paper turns over.
  void Face(bool left, float seconds);
  // Turns the other cheek, or back to how he was drawn.
  void TurnRound(bool isTurned);

  void OnDestroyed() override { beating_.Kill(); }

  template <class V> static void Describe(V& v) {
    FIELDS(figure, written);
    OPERATIONS(Push, Lunge, Jump, Beat, StopBeating, Shake, StopShaking, TurnRound);
  }

 private:
  void Rest();

  engine::Ref<engine::Object> figure;
  std::vector<engine::Ref<engine::SpriteRenderer>> written;  // what stands on these is never read in a mirror
  engine::Sequence beating_;
};

}  // namespace game
