#include "engine/core/Random.h"
#include "engine/core/Signals.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/tweens/LookTweens.h"
#include "game/bosses/BossSignals.h"
#include "game/characters/LoadPrefabManager.h"
#include "game/combat/BattleManager.h"
#include "game/combat/SlicesPoolManager.h"
#include "game/core/AudioManager.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/Store.h"
#include "game/core/UIProxy.h"
#include "game/places/BeginFight.h"
#include "game/places/Fading.h"
#include "game/regions/mushroomForest/TreasureChestLock.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

constexpr const char* kMission = "SideQuests.JoeMission";
constexpr int kFrogWaits = 50, kFrogIsBeaten = 60, kUnlocked = 80, kCoinsAreTaken = 90;
constexpr int kTreasure = 30;

// The chest that the frog slept on: when he is gone it falls to where he lay.
class TreasureBoxFromFrog : public Component {
 public:
  Ref<Object> box, smoke;
  Ref<Collider2D> chestClickTrigger;
  float boxDropDis = 4;

  // It can be touched two seconds later.
  void DropBox() {
    constexpr double kFalls = 0.5, kSettles = 2;
    chestClickTrigger->SetEnabled(false);
    Transform* body = &box->transform;
    float ground = body->LocalPosition().y;
    body->SetLocalPosition(body->LocalPosition() + Vec3{0, boxDropDis, 0});
    MoveLocal(body, Axis::Y, ground, kFalls).Ease(InQuad).OnEnd([smoke = smoke] {
      UIProxy::Call(&UILogicCamera::OnStrongHitShaking);
      smoke->SetActive(true);
      auto dust = smoke->Get<SpriteRenderer>();
      Scale(&smoke->transform, 1.5f, 1.4);
      Fade(dust, 0, 1.4).OnEnd([smoke] { smoke->SetActive(false); });
    });
    After(kSettles, [touch = chestClickTrigger] { touch->SetEnabled(true); }).Real().Link(object);
  }

  template <class V> static void Describe(V& v) { FIELDS(box, smoke, chestClickTrigger, boxDropDis); }
};

// The coins in the chest, which are touched to be taken.
class CaveCoinController : public Component {
 public:
  std::vector<Ref<Object>> coinsTransformArray;  // in the order in which they fly
  Ref<Collider2D> caveCoinCollider;
  Ref<Object> partner;                           // gets every second one, unless somebody has taken all

  void ClickOnCoins(int) {
    StoryStore& story = Use<StoryStore>();
    // Whoever went away with the lock open finds an open chest, and Joe beside it.
    bool isShared = story.Bool("SideQuests.JoeMission.IsShared");
    if (!isShared) return Dialogue::Start("SideQuests/JoeMission/Day3/JoeFoundChest");
    if (std::exchange(areFlying_, true)) return;
    bool isHalf = !story.Bool("SideQuests.JoeMission.TookAll");
    if (story.Int(kMission) < kCoinsAreTaken) {
      story.Set(kMission, kCoinsAreTaken);
      story.Set("SideQuests.JoeMission.GotTheTreasure", true);
      Store::Instance().AddItem("Coin", false, isHalf ? kTreasure / 2 : kTreasure, true);
    }
    for (size_t i = 0; i < coinsTransformArray.size(); ++i) {
      double late = double(i) * 0.1;
      if (isHalf && i % 2) FlyToPartner(coinsTransformArray[i], late);
      else FlyToPlayer(coinsTransformArray[i], late);
      After(late, [] { Play("coin"); }).Real().Link(object);
    }
    // Until the last coin has flown, taps reach the coins; then the chest, which says that it is empty.
    After(double(coinsTransformArray.size()) * 0.1, [this] { caveCoinCollider->SetEnabled(false); }).Link(object);
  }

  template <class V> static void Describe(V& v) {
    FIELDS(coinsTransformArray, caveCoinCollider, partner);
    OPERATIONS(ClickOnCoins);
  }

 private:
  static constexpr double kFlight = 2;
  bool areFlying_ = false;

  void FlyToPlayer(const Ref<Object>& coin, double late) {
    float side = Random::Int(0, 2) == 0 ? 1 : -1;
    Vec3 player = PlayerData::Instance().PlayerPosition - Vec3{0, 1, 0};
    BezierLocal(&coin->transform, {player, {2 * side, 2, -0.5f}, {2.5f * side, -2, 0}}, kFlight).Delay(late);
  }

  void FlyToPartner(const Ref<Object>& coin, double late) {
    Vec3 sack = object->transform.ToLocal(partner->transform.Position() + Vec3{0, 0.8f, 0});
    Vec3 over = sack + Vec3{0, 2, 0};
    BezierLocal(&coin->transform, {sack, coin->transform.LocalPosition() + Vec3{0, 2, 0}, over}, kFlight)
        .Delay(late)
        .OnEnd([coin] { coin->SetActive(false); });
  }
};

// The frog's bedroom. He lies in the dark until a talk lights it; what he lay on is a chest.
class CaveInMushroomForest : public State {
 public:
  void LoadOthers() override {
    if (Stage() == kFrogWaits) LoadPrefabManager::Instance().LoadBoss(BossType::Frog);
  }

  void OfferFunctions() override {
    Offer("SetBlackScreen", &SetBlackScreen);
    Offer("FrogAttack", this, &CaveInMushroomForest::FrogAttack);
  }

  void Awake() override {
    Hear(this, &CaveInMushroomForest::Done);
  }

  void Start() override {
    isFrogHere_ = Stage() == kFrogWaits;
    if (isFrogHere_) {
      SetBlackScreen(true);
      AudioManager::Instance().StopAllBGM();
      ShowParts("FrogAsleep", true);
      Dialogue::Start("SideQuests/JoeMission/Day3/Cave");
    }
    ShowParts("treasureChest", Stage() >= kFrogIsBeaten);
    if (Stage() >= kUnlocked) Part("treasureChest")->Get<TreasureChestLock>()->ShowOpen();
    if (Stage() >= kCoinsAreTaken) ShowParts("coins", false);
  }

 private:
  static int Stage() { return Story().Int(kMission); }

  // At once dark, and light within two seconds.
  static void SetBlackScreen(bool isActive) {
    Ref<Object> cover = Part("BlackScreen");
    auto sheet = cover->Get<SpriteRenderer>();
    sheet->color = {0, 0, 0, 1};
    if (isActive) cover->SetActive(true);
    else Fade(sheet, 0, 2).OnEnd([cover] { cover->SetActive(false); });
  }

  // The one who slept makes way for the one who fights.
  void FrogAttack() {
    ShowParts("FrogAsleep", false);
    BeginFight(BossType::Frog);
    After(1, [] { Broadcast(FrogSignals::ReadyToAttack{}); });
  }

  bool Done(const BattleManager::BossBattleEnd&) {
    if (!std::exchange(isFrogHere_, false)) return true;
    Story().Set(kMission, kFrogIsBeaten);
    PlayerData::Instance().SetBattle(false);
    PlayerData::Instance().isOnBusy = true;
    Plan().Wait(2).Call([] {
      ShowParts("treasureChest", true);
      Part("treasureChest")->Get<TreasureBoxFromFrog>()->DropBox();
      Play("ChestDrop");
    }).Wait(2).Call([] {
      PlayerData::Instance().isOnBusy = false;
      CallIfThere(&SlicesPoolManager::ResetAll);
      // The ground on which he fell to pieces lies higher than that of the chest, whose lock falls next.
      if (Ref<Object> his = Part("Floor")) his->SetActive(false);
      Dialogue::Start("SideQuests/JoeMission/Day3/KilledFrog");
    });
    return true;
  }

  bool isFrogHere_ = false;
};

const Known<TreasureBoxFromFrog> knownBox("TreasureBoxFromFrog");
const Known<CaveCoinController> knownCoins("CaveCoinController");
const KnownState<CaveInMushroomForest> known(FSMState::CaveInMushroomForest);

}  // namespace
}  // namespace game
