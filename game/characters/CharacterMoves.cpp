/*
 * Moves the figure by tweens on its own transform, which lets `Rest` end whichever is running and
 * put the figure back at zero. `TurnRound` alone turns the whole object, so it adds to the side
 * that `Face` has chosen.
 */
#include "game/characters/CharacterMoves.h"

#include "game/core/Play.h"

using namespace engine;

namespace game {

static const Known<CharacterMoves> known("CharacterMoves");

void CharacterMoves::Rest() {
  KillTweensOf(&figure->transform);
  figure->transform.SetLocalPosition({});
}

void CharacterMoves::Push(float strength, float seconds) { Punch(&figure->transform, {strength, 0, 0}, seconds); }

void CharacterMoves::Lunge(float far, float seconds) {
  // The side set by `Face` gives the direction: with a scale of -1, a `far` of 2 leads to -2.
  float forwards = figure->transform.LocalScale().x < 0 ? -far : far;
  Rest();
  MoveLocal(&figure->transform, Axis::X, forwards, seconds / 2).Loops(2, Loop::BackAndForth);
}

void CharacterMoves::Jump(float height, float seconds) { JumpLocal(&figure->transform, {}, height, 1, seconds); }

void CharacterMoves::Beat(const SoundName& sound) {
  StopBeating();
  beating_ = Sequence();
  for (int i = 0; i < 4; ++i) {
    beating_.Call([sound] { Play(sound); });
    beating_.Append(Punch(&figure->transform, {0.15f, 0, 0}, 0.4));
  }
}

void CharacterMoves::StopBeating() {
  // The sequence has to end before the figure is put back, or its next blow would move it again.
  beating_.Kill();
  Rest();
}

void CharacterMoves::Shake(float strength) {
  // The prefix is needed, since the method's own name hides the engine's function.
  engine::Shake(&figure->transform, {strength, strength, strength}, 2, 100, 90, false).Loops(-1);
}

void CharacterMoves::StopShaking() { Rest(); }

void CharacterMoves::Face(bool left, float seconds) {
  float side = left ? -1.f : 1.f;
  if (seconds > 0) Scale(&figure->transform, Axis::X, side, seconds).Ease(InOutSine);
  else figure->transform.SetLocalScale({side, 1, 1});
  for (auto& part : written) part->flipX = left;
}

void CharacterMoves::TurnRound(bool isTurned) { object->transform.SetLocalEuler({0, isTurned ? 180.f : 0.f, 0}); }

}  // namespace game
