#pragma once
#include "engine/objects/Calls.h"
#include "game/core/UILogicBase.h"
#include "game/regions/castle/BoardPieces.h"

namespace game {

// One of the nine spots: 0 to 2 are nearest to us, 6 to 8 at the door.
struct CastleCorridorPuzzlePosData {
  engine::Vec3 position;
  float size = 1;  // of whoever stands there
  MagnetColor circleColor = MagnetColor::None;
  int knightIndex = -1;
  KnightStatusType KnightType = KnightStatusType::Nothing;  // what its knight wears at the beginning
  bool isKnightMovingUp = true;
  template <class V> static void Describe(V& v) { FIELDS(position, size, circleColor, knightIndex, KnightType); }
};

// The board of the tower. Whoever presses a knight moves him one square on, and back when he has come to an end. On a
// circle he takes its colour, and draws what has the same and he lacks. When nothing hangs any more the board is
// solved; when the steps are used up, and what is left can't reach who needs it, it is lost.
class CastleGroundPuzzle : public UILogicBase {
 public:
  engine::Calls onSolved, onLost;  // once, until somebody resets the board

  // Puts everybody where he stands at the beginning.
  void CastlePuzzleInit();
  void MoveKnight(int knightIndex);
  void ResetPuzzle();
  // The calendar, which counts the steps.
  void ShowUI();
  void HideUI();
  void HideUIInstanly();
  // It has been solved: all that stands on the board goes, and the calendar with it.
  void PutAway();
  bool IsSolved() const { return isGameDone; }
  bool IsLost() const { return isGameLost; }

  void OnStart() override;
  void OnFrame() override;

  template <class V> static void Describe(V& v) {
    FIELDS(positionDataArray, knights, floatingObjects, gloves, fists);
    FIELDS(changeColorParticle, limitStep, calendar, leaf, torn, numText, tornText, onSolved, onLost);
    OPERATIONS(MoveKnight, ResetPuzzle, ShowUI, PutAway);
  }

 private:
  static constexpr double MOVE_DURATION = 2;

  int GetPosIndex(int knightIndex) const;
  bool IsPosOccupied(int spot) const;
  // Where he goes next: a spot, or -1 when both ways are shut.
  int NextSpot(int from) const;
  void MoveKnightToPos(int from, int to);
  void ShowColorTaken(const CastleCorridorPuzzlePosData& spot);
  void LeaveTraces(int knightIndex);
  void Refuse(int knightIndex, int spot);
  void UIMoveOneStep();
  void ShowSteps();
  void ActivateMagnets();
  void SetBusy(double seconds);
  bool IsBusy() const;
  bool IsGameDone() const;
  void IsGameFail();
  std::vector<MagnetFloatingObject> GetRemainKnightPos() const;
  std::vector<MagnetFloatingObject> GetRemainFloatingObjectList() const;
  void ShowWays();
  void PluckAtWhatFits();

  std::vector<CastleCorridorPuzzlePosData> positionDataArray, initPositionDataArray;
  std::vector<engine::Ref<KnightStatue>> knights;
  KnightStatue::Pieces floatingObjects;
  std::vector<engine::Ref<engine::Object>> gloves, fists;  // fingers show where who goes, and fists that all wait
  engine::Ref<engine::ParticleSystem> changeColorParticle;  // plays where somebody takes a colour
  int limitStep = 3, stepRemain = 3;
  engine::Ref<engine::Object> calendar, leaf, torn;
  engine::Ref<engine::WorldText> numText, tornText;
  bool isGameDone = false, isGameLost = false, isTouched_ = false;
  double busyUntil_ = 0, nextHint_ = 0;
  engine::Sequence isGameFailSeq;
};

}  // namespace game
