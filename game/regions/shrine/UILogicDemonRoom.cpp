/*
 * Runs the scenes of the demon's rooms: the plywood boss and his bar, the door, the walk to the
 * last room, the bottle, the hands and the stone. The steps are separate calls, and the room
 * reports its progress through RoomSignal broadcasts instead of calling the next step itself. The
 * stone is a component of its own that starts when enabled: it grows, floats, waits for a click,
 * shrinks, and then gives its reward and switches itself off.
 */
#include "game/regions/shrine/UILogicDemonRoom.h"

#include "engine/animation/Animator.h"
#include "engine/core/Signals.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/physics/Collider2D.h"
#include "engine/tweens/TransformTweens.h"
#include "game/bosses/Demon.h"
#include "game/combat/UILogicAura.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/Store.h"
#include "game/core/UIProxy.h"
#include "game/places/Fading.h"
#include "game/screen/UILogicBlackScreen.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

const Known<UILogicDemonRoom> known("UILogicDemonRoom");
const Known<DemonRoomLightningStone> knownStone("DemonRoomLightningStone");

// To where it rests, from so far beside it.
void ComeFrom(const Ref<Object>& part, Vec3 beside, double seconds) {
  // The rest is read from where the part stands now, so it must not be called again while the part
  // is still sliding. A part resting at x = 2 with -6 beside it starts at -4 and slides back to 2.
  Vec3 rest = part->transform.LocalPosition();
  part->transform.SetLocalPosition(rest + beside);
  part->SetActive(true);
  MoveLocal(&part->transform, rest, seconds).Link(part);
}

}  // namespace

void UILogicDemonRoom::SetFakeBossActive(bool isActive, int level) {
  fakeBoss->SetActive(isActive);
  fakeBoss->Get<SpriteRenderer>()->OwnMaterial().SetVector("_HSVAAdjust", Demon::Tint(level));
}

void UILogicDemonRoom::DropFakeBoss() {
  constexpr float kLies = 0.02f;
  constexpr double kFalls = 0.4;
  Ref<Object> plywood = fakeBoss;
  auto hide = [plywood] { plywood->SetActive(false); };
  Scale(&plywood->transform, {1, kLies, 1}, kFalls).Ease(InQuad).Link(plywood).OnEnd(hide);
}

void UILogicDemonRoom::MoveToTheBoss() {
  constexpr double kWalksIn = 1.4;
  // A second call ends here, so the hall moves and the signal goes out once. The signal doesn't
  // wait for the walk: listeners hear it 1.4 seconds before the door parts vanish.
  if (std::exchange(isDoorOpen_, true)) return;
  hall->Get<Animator>()->SetTrigger("Move");
  Sequence().Wait(kWalksIn).Call([this] {
    for (auto& part : bossDoor) part->SetActive(false);
  }).Link(object);
  Broadcast(RoomSignal{.isBossDoorOpen = true});
}

void UILogicDemonRoom::ShowEntryToTheLastRoom() { Appear(EntryToTheLastRoom, 1); }
void UILogicDemonRoom::ShowEntryToLeaveTheLastRoom() { Appear(EntryToLeaveTheLastRoom, 1); }

// ---------------------------------------------------------------- behind the scenery

// In the dark between the two rooms one hears only steps.
void UILogicDemonRoom::MoveToTheLastRoom() {
  constexpr double kGoesDark = 1.1, kStep = 0.35;
  if (std::exchange(isLeaving_, true)) return;
  PlayerData::Instance().isOnBusy = true;
  UIProxy::Call(&UILogicAura::MoveLeftUI, false);
  UIProxy::Call(&UILogicCamera::ZoomRight);
  UIProxy::Call(&UILogicBlackScreen::SetBlackScreen, true);
  auto step = [] { Play("singleStepWood"); };
  // Steps sound at 0, 0.35, 0.7 and 1.05 seconds, and the rooms change places at 1.1, just after
  // the last one. The camera is put back before the black screen lifts, so that its jump isn't
  // seen.
  Sequence().Call(step).CallAt(kStep, step).CallAt(2 * kStep, step).CallAt(3 * kStep, step).CallAt(kGoesDark, [this] {
    hall->SetActive(false);
    lastRoom->SetActive(true);
    UIProxy::Call(&UILogicCamera::ResetMainCameraPos);
    UIProxy::Call(&UILogicBlackScreen::SetBlackScreen, false);
    PlayerData::Instance().isOnBusy = false;
  }).Link(object);
}

void UILogicDemonRoom::ClickOnBottle() {
  // Switched off before anything else, so that the bottle can't be clicked twice and send its
  // signal again.
  bottle->Get<Collider2D>()->SetEnabled(false);
  for (auto& leaf : leaves) leaf->SetActive(true);
  Broadcast(RoomSignal{.isBottleClick = true});
}

void UILogicDemonRoom::ShowHand() {
  constexpr float kFar = 6;
  constexpr double kSeconds = 2.5;
  ComeFrom(leftHand, {-kFar, 0, 0}, kSeconds);
  ComeFrom(rightHand, {kFar, 0, 0}, kSeconds);
}

void UILogicDemonRoom::HandsCast() {
  for (auto& hand : {leftHand, rightHand}) hand->Get<Animator>()->SetTrigger("Cast");
}

void UILogicDemonRoom::ShowFakeBossHPBar() {
  constexpr float kFar = 15;
  fakeBossFrame->SetActive(true);
  ComeFrom(fakeBossHPBar, {-kFar, 0, 0}, 2);
}

void UILogicDemonRoom::DropFakeBossHPBar() {
  constexpr float kDown = -4;
  constexpr double kFalls = 0.9;
  for (auto& part : {fakeBossFrame, fakeBossHPBar}) {
    // The fall is relative, 4 down from wherever the part hangs, while the tilt goes to a fixed -5
    // degrees. Both have the same length and easing, so they bounce together.
    MoveLocal(&part->transform, {0, kDown, 0}, kFalls).Relative().Ease(OutBounce).Link(part);
    RotateLocal(&part->transform, {0, 0, -5}, kFalls).Ease(OutBounce).Link(part);
  }
  Play("woodShield", 0.3f);
}

// ---------------------------------------------------------------- the stone

void DemonRoomLightningStone::OnEnabled() {
  // Being enabled starts the whole show afresh, from a stone of no size. Its collider stays off
  // until it is fully grown, so that a click can't start the shrinking while the growing still
  // runs.
  stone->transform.SetLocalScale({});
  stone->Get<Collider2D>()->SetEnabled(false);
  chalkCircle->SetActive(false);
  ring->Play();
  Sequence()
      .Wait(preStoneEnlargeTime)
      .Call([this] { lightning->Play(); })
      .Append(Scale(&stone->transform, 1, stoneEnlargeTime))
      .Call([this] {
        stone->Get<Collider2D>()->SetEnabled(true);
        chalkCircle->SetActive(true);
        Float();
      })
      .Link(object);
}

void DemonRoomLightningStone::Float() {
  constexpr float kRises = 0.2f;
  constexpr double kTurn = 10, kUp = 3;
  // Linear easing lets one full turn run into the next without a halt. Rising takes 3 seconds and
  // sinking another 3, against 10 for a turn.
  TurnLocal(&stone->transform, {0, 360, 0}, kTurn).Ease(Linear).Loops(-1).Link(stone);
  MoveLocal(&stone->transform, {0, kRises, 0}, kUp).Relative().Ease(Linear).Loops(-1, Loop::BackAndForth).Link(stone);
}

void DemonRoomLightningStone::Click() {
  // Without this a second click during the shrinking would lead to Learn twice.
  stone->Get<Collider2D>()->SetEnabled(false);
  chalkCircle->SetActive(false);
  ring->Stop();
  lightning->Stop();
  absorb->Play();
  Play("DemonRoomLightningStoneClick");
  Scale(&stone->transform, 0, stoneShrinkTime).Ease(InCubic).Link(object).OnEnd([this] { Learn(); });
}

void DemonRoomLightningStone::Learn() {
  // The signal goes out last, so whoever hears it finds the item and the aura already given.
  Store::Instance().AddItem("LightningStone", false, 1, true);
  UIProxy::Call(&UILogicAura::LearnAura, UILogicAura::AuraType::LightningBlade);
  object->SetActive(false);
  Broadcast(UILogicDemonRoom::RoomSignal{.isLearnt = true});
}

}  // namespace game
