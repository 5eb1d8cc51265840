#pragma once

namespace game {

// What bosses tell the place where they fight, and what it tells them.
struct NinjaWithSwordSignals {
  struct DialogueNinja30 {};   // he has 30 % of his health left
  struct DialoguePlayer30 {};  // the player has half of his
  struct DialogueLB {};        // the lightning blade was switched on
};
struct FrogSignals {
  struct ReadyToAttack {};  // from the cave: he may begin
};
struct TheSaintSignals {
  enum Height { kGround, kSky, kOuterSpace, kHeaven };
  struct GoesTo { Height place; };  // he takes everybody along; back on the ground it is over
  struct IsBack {};                  // on the way there he was away; now he fights on
};

}  // namespace game
