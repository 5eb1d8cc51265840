#include "engine/animation/Animator.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/Calls.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/physics/Collider2D.h"
#include "engine/tweens/TransformTweens.h"
#include "game/bosses/Demon.h"
#include "game/combat/UILogicAura.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/Store.h"
#include "game/core/UIProxy.h"
#include "game/places/Fading.h"
#include "game/places/Visit.h"
#include "game/screen/UILogicBlackScreen.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

// The third trial behind the shrine. The demon has eaten what was fed to him in the murder rooms; behind the scenery of
// his hall is a prop room, in which God speaks out of a bottle.
class UILogicDemonRoom : public UILogicBase {
 public:
  // Until the door is open a picture of him sits there, in the colours of what he has eaten.
  void ShowFakeBoss() {
    int level = Use<StoryStore>().Int("TheMainStory.TheOrientalWarrior.DemonLevel");
    fakeBoss->SetActive(true);
    fakeBoss->Get<SpriteRenderer>()->OwnMaterial().SetVector("_HSVAAdjust", Demon::Tint(level));
  }
  // A health bar of plywood falls like one.
  void DropFakeBossHPBar() {
    constexpr float kDown = -4;
    constexpr double kFalls = 0.9;
    for (auto& part : {fakeBossFrame, fakeBossHPBar}) {
      MoveLocal(&part->transform, {0, kDown, 0}, kFalls).Relative().Ease(OutBounce).Link(part);
      RotateLocal(&part->transform, {0, 0, -5}, kFalls).Ease(OutBounce).Link(part);
    }
    Play("woodShield", 0.3f);
  }

  // Called by taps on the door, on the way behind the scenery, and on the bottle.
  void MoveToTheBoss() {
    constexpr double kWalksIn = 1.4, kLooksRound = 2;
    if (std::exchange(isDoorOpen_, true)) return;
    hall->Get<Animator>()->SetTrigger("Move");
    Sequence().Wait(kWalksIn).Call([this] {
      for (auto& part : bossDoor) part->SetActive(false);
    }).Link(object);
    if (fakeBoss->IsActive()) return MeetHim();
    Sequence().Wait(kLooksRound).Call([this] { Appear(EntryToTheLastRoom, 1); }).Link(object);
  }

  // In the dark between the two rooms one hears only steps.
  void MoveToTheLastRoom() {
    constexpr double kGoesDark = 1.1, kStep = 0.35;
    if (std::exchange(isLeaving_, true)) return;
    PlayerData::Instance().isOnBusy = true;
    UIProxy::Call(&UILogicAura::MoveLeftUI, false);
    UIProxy::Call(&UILogicCamera::ZoomRight);
    UIProxy::Call(&UILogicBlackScreen::SetBlackScreen, true);
    auto step = [] { Play("singleStepWood"); };
    Sequence().Call(step).CallAt(kStep, step).CallAt(2 * kStep, step).CallAt(3 * kStep, step).CallAt(kGoesDark, [this] {
      hall->SetActive(false);
      lastRoom->SetActive(true);
      UIProxy::Call(&UILogicCamera::ResetMainCameraPos);
      UIProxy::Call(&UILogicBlackScreen::SetBlackScreen, false);
      PlayerData::Instance().isOnBusy = false;
    }).Link(object);
  }

  // Once. What the voice says is data.
  void ClickOnBottle() {
    bottle->Get<Collider2D>()->SetEnabled(false);
    for (auto& leaf : leaves) leaf->SetActive(true);
  }

  template <class V> static void Describe(V& v) {
    FIELDS(hall, lastRoom, bossDoor, EntryToTheLastRoom, bottle, leaves, fakeBoss, fakeBossFrame, fakeBossHPBar);
    OPERATIONS(ShowFakeBoss, MoveToTheBoss, MoveToTheLastRoom, ClickOnBottle, DropFakeBossHPBar);
  }

 private:
  // The picture was plywood. He stands behind it.
  void MeetHim() {
    constexpr float kLies = 0.02f;
    constexpr double kFalls = 0.4;
    Scale(&fakeBoss->transform, {1, kLies, 1}, kFalls).Ease(InQuad).Link(fakeBoss).OnEnd([plywood = fakeBoss] {
      plywood->SetActive(false);
    });
    First<Visit>()->Do("MeetTheDemon()");
  }

  using Part = Ref<Object>;
  Part hall, lastRoom, EntryToTheLastRoom, bottle, fakeBoss, fakeBossFrame, fakeBossHPBar;
  std::vector<Part> bossDoor;  // what lies between the player and the hall
  std::vector<Part> leaves;
  bool isDoorOpen_ = false, isLeaving_ = false;
};

// A stone with weather in it. It grows once it is shown; whoever touches it then has learned what it knows.
class DemonRoomLightningStone : public Component {
 public:
  Calls onLearnt;
  float preStoneEnlargeTime = 3, stoneEnlargeTime = 10, stoneShrinkTime = 10;  // seconds

  void Click() {
    stone->Get<Collider2D>()->SetEnabled(false);
    chalkCircle->SetActive(false);
    ring->Stop();
    lightning->Stop();
    absorb->Play();
    Play("DemonRoomLightningStoneClick");
    Scale(&stone->transform, 0, stoneShrinkTime).Ease(InCubic).Link(object).OnEnd([this] { Learn(); });
  }
  void OnEnabled() override {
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
  template <class V> static void Describe(V& v) {
    FIELDS(onLearnt, stone, ring, chalkCircle, lightning, absorb);
    FIELDS(preStoneEnlargeTime, stoneEnlargeTime, stoneShrinkTime);
    OPERATIONS(Click);
  }

 private:
  void Float() {
    constexpr float kRises = 0.2f;
    constexpr double kTurn = 10, kUp = 3;
    TurnLocal(&stone->transform, {0, 360, 0}, kTurn).Ease(Linear).Loops(-1).Link(stone);
    MoveLocal(&stone->transform, {0, kRises, 0}, kUp).Relative().Ease(Linear).Loops(-1, Loop::BackAndForth).Link(stone);
  }
  void Learn() {
    Store::Instance().AddItem("LightningStone", false, 1, true);
    UIProxy::Call(&UILogicAura::LearnAura, UILogicAura::AuraType::LightningBlade, true);
    object->SetActive(false);
    onLearnt.Run();
  }

  Ref<Object> stone, chalkCircle;
  Ref<ParticleSystem> ring, lightning, absorb;
};

const Known<UILogicDemonRoom> known("UILogicDemonRoom");
const Known<DemonRoomLightningStone> knownStone("DemonRoomLightningStone");

}  // namespace
}  // namespace game
