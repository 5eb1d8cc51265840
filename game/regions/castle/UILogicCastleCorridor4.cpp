#include <vector>

#include "engine/objects/References.h"
#include "engine/tweens/Sequence.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/Play.h"
#include "game/core/UILogicBase.h"

using namespace engine;

namespace game {
namespace {

struct KinghtPosSize {
  Vec3 Pos;
  float size = 1;
  template <class V> static void Describe(V& v) { FIELDS(Pos, size); }
};

// A toy on the floor: two pieces walk to and fro on three places each. Whoever is pressed goes one place, and the other
// two. When both stand where they belong it is over; it opens nothing.
class UILogicCastleCorridor4 : public UILogicBase {
 public:
  void ClickOnKinght1() { Click(first_, second_); }
  void ClickOnKnight2() { Click(second_, first_); }

  template <class V> static void Describe(V& v) {
    FIELDS(knight1, knight2, KinghtPosSizeArray);
    OPERATIONS(ClickOnKinght1, ClickOnKnight2);
  }

 protected:
  void AwakeInit() override {
    first_ = {.piece = &knight1, .row = 0, .place = 1, .isDirectionRight = false, .goal = 2};
    second_ = {.piece = &knight2, .row = 3, .place = 3, .isDirectionRight = true, .goal = 3};
  }

 private:
  // A piece on its own row.
  struct Walker {
    Ref<Object>* piece = nullptr;
    int row = 0, place = 0;
    bool isDirectionRight = true;
    int goal = 0;
  };

  void Click(Walker& once, Walker& twice) {
    if (!isReadyToMove) return;
    constexpr double kStep = 1.5;
    isReadyToMove = false;
    Move(once), Move(twice);
    Sequence().Wait(kStep).Call([this, &twice] { Move(twice); }).Wait(kStep).Call([this] { Complete(); }).Link(object);
  }

  // One place on; at the end of its row a piece turns round, and stands in the middle.
  void Move(Walker& walker) {
    int on = walker.place + (walker.isDirectionRight ? 1 : -1);
    if (on < walker.row || on > walker.row + 2) {
      walker.isDirectionRight = !walker.isDirectionRight;
      on = walker.row + 1;
    }
    walker.place = on;
    auto& there = KinghtPosSizeArray[size_t(on)];
    Transform* piece = &(*walker.piece)->transform;
    MoveLocal(piece, there.Pos, 1).Link(*walker.piece);
    Scale(piece, there.size, 1).Ease(OutCubic).Link(*walker.piece);
    Play("trapSwitch");
  }

  void Complete() {
    bool isComplete = first_.place == first_.goal && second_.place == second_.goal;
    isReadyToMove = !isComplete;
    if (!isComplete) return;
    Play("puzzleCircle");
    for (auto& piece : {knight1, knight2})
      JumpLocal(&piece->transform, piece->transform.LocalPosition(), 0.25f, 2, 0.7).Link(piece);
  }

  Ref<Object> knight1, knight2;
  std::vector<KinghtPosSize> KinghtPosSizeArray;  // three for each, from left to right
  Walker first_, second_;
  bool isReadyToMove = true;
};

const Known<UILogicCastleCorridor4> known("UILogicCastleCorridor4");

}  // namespace
}  // namespace game
