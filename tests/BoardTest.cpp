/*
 * Plays written strings of moves on the boards of rooms 2 to 5 and checks whether each ends won,
 * lost or open. A room is built from its scene data with only the parts a board needs, then each
 * move is given and the world is stepped until it has settled, and only then is the end read. One
 * test replays known lines, the other plays seeded random games. A room must be entered before
 * anything is played, since playing resets the board found there.
 */
#include <gtest/gtest.h>

#include <random>

#include "engine/core/Files.h"
#include "engine/core/Time.h"
#include "engine/data/LuaData.h"
#include "engine/objects/Blueprint.h"
#include "engine/physics/Physics2D.h"
#include "engine/tweens/Tween.h"
#include "game/regions/castle/CastleGroundPuzzle.h"

using namespace engine;
using namespace game;

namespace {

enum class End { Open, Won, Lost };

// The four boards of the tower as their rooms lay them out. Moves are said as "1" and "2" for the knights, "a" and "b"
// for a blow at what hangs there.
class Board : public testing::Test {
 protected:
  Services services;
  Ref<CastleGroundPuzzle> board;
  KnightStatue::Pieces pieces;

  void SetUp() override {
    Time::Reset();
    Files::AddRoot("content");
    Files::AddRoot(BUILT "/content");
  }
  void TearDown() override { Use<World>().Quit(); }
  // A win is asked for first, so a board that called itself both solved and lost would count as
  // won.
  End Now() const { return board->IsSolved() ? End::Won : board->IsLost() ? End::Lost : End::Open; }

  void Enter(int room) {
    Data scene = LoadLua("regions/castle/tower/CastleTowerPuzzle" + std::to_string(room) + ".scene.lua");
    Data parts = Data::Table(), stage = Data::Table();
    for (auto& part : scene["objects"].Items()) {
      std::string name = part["name"].Text();
      if (name == "Board" || name == "calendar" || (!name.empty() && std::isdigit(name.back()))) parts.Add(part);
    }
    stage.Set("name", "Room");
    stage.Set("children", parts);
    auto root = Blueprint::Build(stage, "a room");
    board = root->Get<CastleGroundPuzzle>(Where::Below);
    pieces = root->All<FloatingObjectsForMagnet>();
    Wait(0.1);
  }
  static void Wait(double seconds) {
    // A second is sixty turns of the whole loop, so 4.5 seconds make 270.
    for (int i = 0; i < int(seconds * 60); ++i) {
      Time::Advance();
      Use<World>().Start(), Use<World>().FixedStep(), Use<Physics2D>().Step();
      Use<World>().Frame(), Use<Tweens>().Step(), Use<World>().Free();
    }
  }
  void Do(char move) {
    // Characters become indices from zero: '2' - '1' is 1, the second knight, and 'b' - 'a' is 1,
    // the second piece in the order All gave. A letter must have its piece, as nothing checks the
    // range.
    if (move == '1' || move == '2') board->MoveKnight(move - '1');
    else pieces[size_t(move - 'a')]->object->Get<TriggerHandler>()->Slice({});
    Wait(move < 'a' ? 4.5 : 2.5);  // until nothing moves any more
  }
  End Play(const std::string& moves) {
    board->ResetPuzzle();
    for (char move : moves) Do(move);
    return Now();
  }
};

TEST_F(Board, EachIsWonInItsOwnWayAndLostInOthers) {
  struct Case { int room; const char* moves; End end; };
  const Case kCases[] = {
      {2, "11", End::Won}, {2, "ab11ab", End::Won},
      {3, "1a2", End::Won}, {3, "111", End::Lost}, {3, "ab12", End::Open}, {3, "ab12b", End::Won},
      {4, "a1b22", End::Won}, {4, "122", End::Lost},  // the hat goes to the first whom it fits
      {5, "1a12b", End::Won}, {5, "2b21a", End::Won}, {5, "111", End::Lost},
      {5, "1a212b", End::Won},  // who can't move spends no step
  };
  int room = 0;
  for (auto& one : kCases) {
    // Neighbouring cases of one room share the built room, and Play resets it between them.
    if (std::exchange(room, one.room) != one.room) Enter(room);
    EXPECT_EQ(int(Play(one.moves)), int(one.end)) << "room " << one.room << ": " << one.moves;
  }
}

TEST_F(Board, WhoeverPlaysAtRandomIsNeverLeftWithoutAnEnd) {
  constexpr int kMoves = 80;  // far more than anybody needs
  // The fixed seed repeats the same games, and a failure prints the moves that led to it.
  std::mt19937 dice(7);
  for (int room = 2; room <= 5; ++room) {
    Enter(room);
    for (int game = 0; game < 60; ++game) {
      Play("");
      std::string moves;
      // A game that is still open after 80 moves leaves the loop too and then fails below.
      while (Now() == End::Open && moves.size() < kMoves) {
        moves += "12ab"[dice() % 4];
        Do(moves.back());
      }
      EXPECT_NE(int(Now()), int(End::Open)) << "room " << room << ": " << moves;
      if (room == 2) EXPECT_EQ(int(Now()), int(End::Won)) << moves;
    }
  }
}

}  // namespace
