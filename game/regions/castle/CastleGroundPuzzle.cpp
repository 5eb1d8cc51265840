/*
 * Keeps the score of the board: who stands where, how many steps are left, and whether the play is
 * solved or lost. A press moves a knight in positionDataArray at once and spends a step, while
 * tweens carry him over in two seconds. His arrival on a circle lets the magnets draw, and so does
 * the turning of a card; busyUntil_ holds back presses meanwhile. Whether all cards have left is
 * asked frame by frame, but a loss is judged only when the last step has been walked.
 */
#include "game/regions/castle/CastleGroundPuzzle.h"

#include "engine/core/Time.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/Play.h"
#include "game/places/Moves.h"

using namespace engine;

namespace game {
namespace {

const Known<CastleGroundPuzzle> known("CastleGroundPuzzle");

constexpr int kRow = 3;
constexpr double kBreath = 0.1;   // before somebody may press again: his magnet comes first
constexpr double kArrives = 2.2;  // until what a magnet draws is there
constexpr float kString = 4;      // from the calendar up to where nobody sees it

}  // namespace

void CastleGroundPuzzle::OnStart() {
  // Taken before anybody moves, for a move changes the live array and ResetPuzzle needs the
  // beginning back.
  initPositionDataArray = positionDataArray;
  // Here and not in CastlePuzzleInit, which runs again with each reset and would subscribe once
  // more.
  for (auto& piece : floatingObjects) piece->OnTurned.Subscribe(this, &CastleGroundPuzzle::ActivateMagnets);
  CastlePuzzleInit();
}

void CastleGroundPuzzle::CastlePuzzleInit() {
  for (auto& spot : positionDataArray) {
    if (spot.knightIndex < 0) continue;
    auto& knight = knights[size_t(spot.knightIndex)];
    knight->object->transform.SetLocalPosition(spot.position);
    knight->object->transform.SetLocalScale({spot.size, spot.size, 1});
    knight->Init(spot.KnightType, spot.circleColor);
  }
  stepRemain = limitStep;
  busyUntil_ = 0;
  ShowSteps();
}

void CastleGroundPuzzle::ResetPuzzle() {
  isGameFailSeq.Kill();
  isGameDone = isGameLost = false;
  positionDataArray = initPositionDataArray;
  for (auto& knight : knights) KillTweensOf(&knight->object->transform);
  // Stops the flights as well, so nothing lands on a knight after he has been dressed anew.
  for (auto& piece : floatingObjects) piece->ResetThis();
  CastlePuzzleInit();
}

int CastleGroundPuzzle::GetPosIndex(int knightIndex) const {
  for (size_t i = 0; i < positionDataArray.size(); ++i)
    if (positionDataArray[i].knightIndex == knightIndex) return int(i);
  return -1;
}

bool CastleGroundPuzzle::IsPosOccupied(int spot) const {
  return spot < 0 || spot >= int(positionDataArray.size()) || positionDataArray[size_t(spot)].knightIndex >= 0;
}

int CastleGroundPuzzle::NextSpot(int from) const {
  // A man on 4 going up tries 7, then 1. On 7 he finds 10 outside the board and turns back to 4,
  // if that is free; the turn is recorded by MoveKnightToPos.
  int way = positionDataArray[size_t(from)].isKnightMovingUp ? kRow : -kRow;
  if (!IsPosOccupied(from + way)) return from + way;
  return IsPosOccupied(from - way) ? -1 : from - way;
}

void CastleGroundPuzzle::MoveKnight(int knightIndex) {
  if (isGameDone || IsBusy()) return;
  if (stepRemain < 1) return Swing(calendar, 14, 1);  // no step is left: the empty calendar shakes
  int from = GetPosIndex(knightIndex);
  if (from < 0) return;
  isTouched_ = true;
  int to = NextSpot(from);
  if (to < 0) return Refuse(knightIndex, from);
  // The tenth of a second reaches past his arrival, when ActivateMagnets may add 2.2 seconds more,
  // so no press slips in between.
  SetBusy(MOVE_DURATION + kBreath);
  MoveKnightToPos(from, to);
  UIMoveOneStep();
  if (stepRemain > 0) return;
  isGameFailSeq = Sequence().Wait(MOVE_DURATION).Call([this] { IsGameFail(); });
  isGameFailSeq.Link(object);
}

void CastleGroundPuzzle::MoveKnightToPos(int from, int to) {
  auto &left = positionDataArray[size_t(from)], &taken = positionDataArray[size_t(to)];
  // `to` must be free and not `from`: whoever stood there would be lost from the array.
  taken.knightIndex = std::exchange(left.knightIndex, -1);
  taken.KnightType = std::exchange(left.KnightType, KnightStatusType::Nothing);
  // The way he went becomes his direction, so a knight sent back from 7 to 4 tries 1 next.
  taken.isKnightMovingUp = to > from;

  auto knight = knights[size_t(taken.knightIndex)];
  Transform* own = &knight->object->transform;
  Play("trapSwitch");
  MoveLocal(own, taken.position, MOVE_DURATION).Link(knight->object);
  Scale(own, {taken.size, taken.size, 1}, MOVE_DURATION).Link(knight->object);
  Punch(Shakeable::Angles(own), {0, 0, 2.5f}, 0.35).Link(knight->object);  // he jolts; his knees don't bend
  LeaveTraces(taken.knightIndex);

  if (taken.circleColor == MagnetColor::None) {
    ShowColorTaken(taken);
    return knight->ChangeColor(MagnetColor::None);
  }
  constexpr double kShines = 0.5, kClicks = 0.25;  // before he has come
  // The colour shows 1.5 seconds after he sets out, the click comes at 1.75. The reference points
  // into positionDataArray, which must keep its size until then.
  Sequence().Wait(MOVE_DURATION - kShines).Call([this, &taken] { ShowColorTaken(taken); }).Link(object);
  Sequence().Wait(MOVE_DURATION - kClicks).Call([] { Play("puzzleCircle"); }).Link(object);
  for (auto& piece : knight->Choose(floatingObjects, taken.circleColor)) piece->LeanTo(taken.position, MOVE_DURATION);
  knight->ChangeColorDelay(MOVE_DURATION, taken.circleColor, [this] { ActivateMagnets(); });
}

void CastleGroundPuzzle::ShowColorTaken(const CastleCorridorPuzzlePosData& spot) {
  changeColorParticle->object->transform.SetLocalPosition(spot.position);
  changeColorParticle->colors = {ToneOf(spot.circleColor)};
  changeColorParticle->Play();
}

// The tea trembles as he passes. Where nobody has moved for years he leaves a clean track, the first time.
void CastleGroundPuzzle::LeaveTraces(int knightIndex) {
  if (auto tea = Resolve("tea")) Swing(tea, 3, 1.6);
  auto track = Resolve("track" + std::to_string(knightIndex + 1));
  if (!track || track->IsActive()) return;
  Stretch(track, {1, 0}, 0);
  track->SetActive(true);
  Stretch(track, {1, 1}, MOVE_DURATION);
}

// Whoever stands in his way shakes his head.
void CastleGroundPuzzle::Refuse(int knightIndex, int spot) {
  constexpr double kShakes = 0.8;
  SetBusy(kShakes);
  knights[size_t(knightIndex)]->Refuse(1);
  for (auto& other : positionDataArray) {
    // The distance in the array: from 4 the neighbours are 1 and 7, from 1 only 4. A refusal means
    // that each of them is held by a knight, so its index is good.
    long way = &other - &positionDataArray[size_t(spot)];
    if (std::abs(way) == kRow) knights[size_t(other.knightIndex)]->Refuse(-2);
  }
}

// The knights choose one after the other: what flies to the first is no longer there for the second.
void CastleGroundPuzzle::ActivateMagnets() {
  for (auto& knight : knights)
    if (knight->Activate(floatingObjects)) SetBusy(kArrives);
}

void CastleGroundPuzzle::SetBusy(double seconds) { busyUntil_ = std::max(busyUntil_, Time::now + seconds); }
bool CastleGroundPuzzle::IsBusy() const { return Time::now < busyUntil_; }

// ---------------------------------------------------------------- solved, or lost

bool CastleGroundPuzzle::IsGameDone() const {
  // True as soon as the last card has set off, before it lands, and also for a board without
  // cards.
  return std::all_of(floatingObjects.begin(), floatingObjects.end(), [](auto& piece) { return piece->IsDone(); });
}

void CastleGroundPuzzle::OnFrame() {
  ShowWays();
  PluckAtWhatFits();
  if (isGameDone || !IsGameDone()) return;
  isGameDone = true;
  onSolved.Run();
}

// Lost when somebody needs a thing that nothing left can become.
void CastleGroundPuzzle::IsGameFail() {
  if (!IsEnabled() || stepRemain > 0 || isGameDone || isGameLost) return;
  // A knight on red without a helmet needs {Red, Helmet}. A hanging helmet of green and red offers
  // both colours, and its second offer strikes the need out. One offer meets one need at most. On
  // a plain square the need is for None, which no coloured card can meet.
  auto needs = GetRemainKnightPos();
  for (auto& offer : GetRemainFloatingObjectList())
    if (auto met = std::find(needs.begin(), needs.end(), offer); met != needs.end()) needs.erase(met);
  isGameLost = !needs.empty();
  if (isGameLost) onLost.Run();
}

std::vector<MagnetFloatingObject> CastleGroundPuzzle::GetRemainKnightPos() const {
  std::vector<MagnetFloatingObject> needs;
  for (auto& knight : knights)
    for (MagnetType type : {MagnetType::Helmet, MagnetType::Sword})
      if (knight->Lacks(type)) needs.push_back({knight->GetColor(), type});
  return needs;
}

std::vector<MagnetFloatingObject> CastleGroundPuzzle::GetRemainFloatingObjectList() const {
  std::vector<MagnetFloatingObject> offers;
  // Each colour is offered, not just the one showing, since blows cost no steps.
  for (auto& piece : floatingObjects)
    if (!piece->IsDone())
      for (MagnetColor color : piece->availableColorArray) offers.push_back({color, piece->magnetType});
  return offers;
}

void CastleGroundPuzzle::PutAway() {
  for (auto& knight : knights) knight->LieDown();
  for (auto* hands : {&gloves, &fists})
    for (auto& hand : *hands) hand->SetActive(false);
  HideUI();
  // If OnFrame went on, ShowWays would switch the gloves on again.
  SetEnabled(false);
}

// ---------------------------------------------------------------- what tells the rules

// The finger points to where one goes next, and taps until somebody has understood.
void CastleGroundPuzzle::ShowWays() {
  constexpr double kTapsEvery = 3, kTaps = 0.5;
  constexpr float kFar = 0.09f;
  for (size_t i = 0; i < gloves.size(); ++i) {
    // Each knight with a glove must stand on the board, for the -1 of GetPosIndex would be no
    // index.
    int spot = GetPosIndex(int(i)), next = NextSpot(spot);
    bool isAhead = next < 0 ? positionDataArray[size_t(spot)].isKnightMovingUp : next > spot;
    gloves[i]->SetActive(!IsBusy());
    fists[i]->SetActive(IsBusy());
    gloves[i]->transform.SetLocalEuler({0, 0, isAhead ? 0.f : 180.f});
    double phase = std::fmod(Time::now, kTapsEvery);
    // Half a sine wave in the first half second of three: after 0.25 seconds the finger is
    // furthest out, at 0.09.
    float tap = isTouched_ || phase > kTaps ? 0 : kFar * float(std::sin(kPi * phase / kTaps));
    Vec3 rest = fists[i]->transform.LocalPosition();
    gloves[i]->transform.SetLocalPosition(rest + Vec3{0, isAhead ? tap : -tap, 0});
  }
}

// Now and then a magnet plucks at what would fit if one turned it over.
void CastleGroundPuzzle::PluckAtWhatFits() {
  constexpr double kEvery = 4;
  if (Time::now < nextHint_) return;
  // Set before the checks, so a busy board waits another four seconds for its hint.
  nextHint_ = Time::now + kEvery;
  if (IsBusy() || isGameDone) return;
  for (auto& piece : floatingObjects)
    for (auto& knight : knights) {
      MagnetColor color = knight->GetColor();
      if (!piece->IsDone() && knight->Lacks(piece->magnetType) && piece->GetMagnetColor() != color && piece->Has(color))
        return piece->Pluck();
    }
}

void CastleGroundPuzzle::ShowSteps() {
  leaf->SetActive(stepRemain > 0);
  numText->text = std::to_string(stepRemain);
}

// The leaf is torn off and slides under the board.
void CastleGroundPuzzle::UIMoveOneStep() {
  // Before the count goes down: the torn leaf bears 3 while the calendar shows 2.
  tornText->text = std::to_string(stepRemain);
  --stepRemain;
  ShowSteps();
  torn->SetActive(true);
  SlideOut(torn, {0.6f, -5}, 0.9);
  Swing(calendar, 5, 1);
  Play("landedPaper");
}

void CastleGroundPuzzle::ShowUI() { if (!calendar->IsActive()) Drop(calendar, kString, 0.5); }
void CastleGroundPuzzle::HideUI() { Lift(calendar, kString, 0.4); }
void CastleGroundPuzzle::HideUIInstanly() { calendar->SetActive(false); }

}  // namespace game
