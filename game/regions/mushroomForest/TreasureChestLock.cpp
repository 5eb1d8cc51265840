/*
 * Runs a chest lock that yields to the right number or to enough blows. Each wheel reports its
 * turns to the lock, which compares the number and submits it once it fits; blows come in through
 * the trigger handlers of the two lock parts. Both ways raise the mission's stage in the story
 * store, and that stage decides what a tap on the chest does. The close-up sets two player flags,
 * which TurnOffUI clears again.
 */
#include "game/regions/mushroomForest/TreasureChestLock.h"

#include <cmath>

#include "engine/dialogue/Dialogue.h"
#include "engine/text/Texts.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

const Known<LockWheel> knownWheel("LockWheel");
const Known<TreasureChestLock> knownLock("TreasureChestLock");

constexpr const char* kMission = "SideQuests.JoeMission";
constexpr int kClicked = 70, kUnlocked = 80;

int Stage() { return Use<StoryStore>().Int(kMission); }
void Reach(int stage) { Use<StoryStore>().Set(kMission, stage); }

}  // namespace

// ---------------------------------------------------------------- a wheel

void LockWheel::SetDigit(int digit) {
  // The remainder of a negative number is negative in C++, hence the added 10: -1 becomes 9, and
  // 10 becomes 0.
  digit_ = (digit % 10 + 10) % 10;
  if (!drum || digits.size() < 10) return;
  drum->picture = digits[size_t(digit_)];
  drum->SetNativeSize();
}

void LockWheel::Turn(int by) {
  constexpr float kRow = 60;  // from a digit to its neighbour, on the canvas
  SetDigit(digit_ + by);
  auto place = drum->object->Get<Layout>();
  // A quick second turn would otherwise leave the earlier roll pulling at the same drum.
  KillTweensOf(place);
  // The new picture is already in place, so the drum starts one row off and rolls back to the
  // middle.
  place->position.y = by > 0 ? -kRow : kRow;
  MoveAnchored(place, Vec2{place->position.x, 0}, 0.14);
  Play("menuIndex");
  // Comes after the digit is set, since the listener reads all the wheels at once.
  turned();
}

void LockWheel::OnPointerDown(const PointerEvent& e) {
  Button::OnPointerDown(e);
  pulled_ = 0;
  wasPulled_ = false;
}

void LockWheel::OnPointerDrag(const PointerEvent& e) {
  constexpr float kPull = 26;  // pixels of the window a digit
  if (!IsUsable()) return;
  pulled_ += e.moved.y;
  // One event can be worth several digits, and the rest is kept for the next: a pull of 60 turns
  // twice and leaves 8, one of -30 turns back once and leaves -4.
  for (; std::fabs(pulled_) >= kPull; pulled_ -= std::copysign(kPull, pulled_)) {
    wasPulled_ = true;
    Turn(pulled_ > 0 ? 1 : -1);
  }
}

void LockWheel::OnPointerClick(const PointerEvent& e) {
  // A pull that has turned the wheel must not count as a press too, or letting go would add one
  // more digit.
  if (!wasPulled_) Button::OnPointerClick(e);
}

void LockWheel::OnPointerWheel(const PointerEvent&, float steps) {
  if (IsUsable()) Turn(steps > 0 ? 1 : -1);
}

// ---------------------------------------------------------------- the lock

void TreasureChestLock::OnCreated() {
  for (auto& wheel : wheels) {
    wheel->SetDigit(0);
    wheel->turned.Subscribe(this, &TreasureChestLock::Dialled);
  }
  chestLock->Get<TriggerHandler>()->OnTrigger.Subscribe(this, &TreasureChestLock::LockTrigger);
  chestLockMetal->Get<TriggerHandler>()->OnTrigger.Subscribe(this, &TreasureChestLock::LockMetalTrigger);
}

void TreasureChestLock::OnDestroyed() {
  // The flags live in the player's data and outlast this object, so an open close-up is closed
  // here.
  if (PlayerData::Instance().isSheath && treasureChestUI && treasureChestUI->IsActive()) TurnOffUI();
}

bool TreasureChestLock::IsPass() const {
  int number = 0;
  // Wheels at 1, 2 and 3 give 1, then 12, then 123.
  for (auto& wheel : wheels) number = number * 10 + wheel->Digit();
  return number == PASSWORD;
}

// It opens by itself as soon as the number is right.
void TreasureChestLock::Dialled() {
  if (IsPass()) Submit();
}

void TreasureChestLock::Submit() {
  constexpr float kOut = 60;
  bool isRight = IsPass();
  // Stops the previous answer, so that two sequences don't move the plate together.
  plate_.Kill();
  plate_ = Sequence();
  doneText->key = isRight ? "PasswordCorrect" : "PasswordWrong";
  plate_.Append(MoveAnchored(submitTransform, Axis::Y, kOut, 1));
  if (isRight) {
    // Stored before the plate moves: whoever leaves during the animation still finds the lock
    // open. The wheels are blocked for the same stretch.
    Reach(kUnlocked);
    Use<StoryStore>().Set("SideQuests.JoeMission.Dialled", true);  // he remembers it fifteen years later
    for (auto& wheel : wheels) wheel->SetUsable(false);
    plate_.Call([this] { Pass(); });
  } else {
    plate_.Append(MoveAnchored(submitTransform, Axis::Y, 0, 0.5));
    Play("ChestLock");
  }
  plate_.Link(object);
}

void TreasureChestLock::Pass() {
  Play("ChestUnlock");
  MoveAnchored(shackle->Get<Layout>(), Axis::Y, shackle->Get<Layout>()->position.y + 46, 0.25).Ease(OutBack);
  Drop();
  Sequence().Wait(1).Call([this] { TurnOffUI(); }).Link(object);
}

void TreasureChestLock::Drop() {
  for (auto& part : {chestLock, chestLockMetal}) part->Get<Body2D>()->type = BodyType::Dynamic;
}

void TreasureChestLock::ClickOnTrigger() {
  if (ChestOpen->IsActive()) return;
  // From the unlocked stage on a tap opens the chest. Below the clicked stage it only starts a
  // talk and moves the stage on, so the close-up comes with a later tap.
  if (Stage() >= kUnlocked) return OpenChest();
  if (Stage() < kClicked) {
    Reach(kClicked);
    return Dialogue::Start("SideQuests/JoeMission/Day3/ClickOnLock");
  }
  treasureChestUI->SetActive(true);
  PlayerData::Instance().isSheath = true;
  PlayerData::Instance().isOnBusy.Set(Busy::closeUp, true);
}

void TreasureChestLock::TurnOffUI() {
  treasureChestUI->SetActive(false);
  PlayerData::Instance().isSheath = false;
  PlayerData::Instance().isOnBusy.Set(Busy::closeUp, false);
}

void TreasureChestLock::ShowOpen() {
  ChestOpen->SetActive(true);
  for (auto& part : {ChestClose, chestLock, chestLockMetal}) part->SetActive(false);
}

void TreasureChestLock::OpenChest() {
  ShowOpen();
  Dialogue::Start("SideQuests/JoeMission/Day3/JoeFoundChest");
  Play("ChestOpen");
}

// Enough blows break a part; from then on the blade goes through it.
void TreasureChestLock::Hit(const Ref<Object>& part, float& health, float damage) {
  health -= damage;
  // With 150 health, a blow of 100 leaves 50 and the next one breaks the part.
  if (health > 0) return;
  part->SetTag("Slice");
  Drop();
  // Later blows, or the breaking of the second part, get this far again; the stage keeps the talk
  // from starting twice.
  if (Stage() >= kUnlocked) return;
  Reach(kUnlocked);
  Dialogue::Start("SideQuests/JoeMission/Day3/SliceTheLock");
}

}  // namespace game
