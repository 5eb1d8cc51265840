#include <cmath>

#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/physics/Body2D.h"
#include "engine/pools/Pools.h"
#include "engine/slicing/DestructibleSprite.h"
#include "engine/tweens/LookTweens.h"
#include "engine/tweens/Sequence.h"
#include "game/combat/Monster.h"
#include "game/combat/PlayerHands.h"
#include "game/combat/rewards/RewardController.h"
#include "game/core/AudioManager.h"
#include "game/core/Exploring.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/minions/RoomGhosts.h"
#include "game/places/BeginFight.h"
#include "game/places/Fading.h"
#include "game/places/Moves.h"
#include "game/places/Visit.h"
#include "game/regions/shrine/JapaneseDoorController.h"
#include "game/screen/Glowgrading.h"
#include "game/screen/Splats.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

// Who sits at the table of one murder room. The first who is struck counts; the others can't be cut from then on.
class MurderRooms : public Component {
 public:
  enum class ShadowType { None, Killer, Monk, Innocent };
  // Broadcast when somebody has been struck.
  struct MurderRoomEnum { ShadowType shadowType = ShadowType::None; Vec3 place; };

  void SetIndestructibleSprite(bool isIndestructible) {
    for (auto& figure : object->All<DestructibleSprite>()) {
      figure->indestructible = isIndestructible || isDone;
      figure->object->Get<Collider2D>()->SetEnabled(!figure->indestructible);
    }
  }
  // Called by the blade, with what he was: "Killer".
  void Strike(ShadowType who, const std::string& figure) {
    if (std::exchange(isDone, true)) return;
    SetIndestructibleSprite(true);
    if (auto shadow = object->Child(figure + "Shadow")) shadow->SetActive(true);
    onStruck.Run();
    if (!otherCut.empty()) CutAgain(object->Child(figure));
    Broadcast(MurderRoomEnum{who, object->Child(figure)->transform.Position()});
  }

  template <class V> static void Describe(V& v) {
    FIELDS(onStruck, otherCut);
    OPERATIONS(Strike);
  }

 private:
  void CutAgain(const Ref<Object>& figure) {
    constexpr double kMoment = 0.07;
    After(kMoment, [this, figure] {
      Ref<DestructibleSprite> paper = figure->Get<DestructibleSprite>();
      Vec2 feet = figure->transform.Position();
      paper->indestructible = false;
      paper->Split({feet + otherCut[0], feet + otherCut[1]});
      paper->indestructible = true;
    }).Link(figure);
  }

  Calls onStruck;  // what else happens at that moment
  // Somebody else strikes at the same moment: from where to where, seen from the figure's feet.
  std::vector<Vec2> otherCut;
  bool isDone = false;
};

std::span<const EnumName> Names(MurderRooms::ShadowType) {
  static constexpr EnumName all[] = {{"None", 0}, {"Killer", 1}, {"Monk", 2}, {"Innocent", 3}};
  return all;
}

void Talk(const std::string& name) { Dialogue::Start("TheOrientalWarrior/Shrine/MurderRoom/" + name); }

void SetStrikeable(const Ref<Object>& room, bool isStrikeable) {
  if (auto figures = room->Get<MurderRooms>()) figures->SetIndestructibleSprite(!isStrikeable);
}

// The second trial: one supper in five rooms, and somebody is struck in each. Who it was decides whether a ghost comes
// for it, and how strong the demon next door will be. The rooms stand one behind the other, all before the same eye:
// doors open, the next one comes, and the old one leaves past the ears.
class UILogicJapaneseMurderRoom : public UILogicBase {
 public:
  void EnterRoom1() { EnterRoom(1); }
  void MoveToNextRoom() {
    if (current_ == kEndRoom) return;
    Later(1, [this] {
      RewardController::Instance().AutoPickupItem();  // nothing lies on a floor that moves
      if (current_ + 1 < kEndRoom) EnterRoom(current_ + 1);
      else EnterEndRoom();
    });
  }

  // Somebody comes for the blow. Who that is, one after the other, stands in the scene: one for each room. When all
  // have come, the last room does.
  void StartEncounter() {
    if (encounters_ == kEndRoom - 1) return EnterEndRoom();
    SetBoundActive(false);
    First<Visit>()->Do("Encounter(" + std::to_string(encounters_++) + ")");
  }

  // The sign on the wall is washed off from below.
  void ShowWallSignOff() { DrawSign(kDrawn, kWashedOff, 1); }

  // From the second bowl on one hears him through the wall, each time a little heavier.
  void IncreaseDemonLV() {
    if (++demonLV_ < 2) return;
    Later(1.5, [weight = float(demonLV_)] {
      constexpr float kTrembles = 0.0015f;
      Play("demonEats");
      UIProxy::Call(&UILogicCamera::StartShaking, kTrembles * weight, 0.4f, 0.03f);
    });
  }
  void AssignLV() { Use<StoryStore>().Set("TheMainStory.TheOrientalWarrior.DemonLevel", demonLV_); }

  // The house waits for a blow, and the sword is out. After a while it rises a little by itself, and sinks again.
  void OnFrame() override {
    constexpr double kPatience = 15, kRises = 1.4;
    if (!isSwordOut_) return;
    if (IsExploring()) waited_ += Time::delta;
    bool isItching = std::fmod(waited_, kPatience + kRises) > kPatience;
    if (auto hands = First<PlayerHands>()) hands->Take(isItching ? "itching" : "ready");
  }

  template <class V> static void Describe(V& v) {
    FIELDS(rooms, bound, enchanceParticle, bigFoot, standing, paintings);
    OPERATIONS(EnterRoom1, MoveToNextRoom, StartEncounter, ShowWallSignOff, IncreaseDemonLV, AssignLV);
  }

 protected:
  void AwakeInit() override {
    Subscribe<MurderRooms::MurderRoomEnum>(this, &UILogicJapaneseMurderRoom::OnStruck);
    FSM::Instance().StateOut.Subscribe(this, [this](FSMState) {
      SetIntensity(0);
      PutSwordAway();
    });
  }

 private:
  using Part = Ref<Object>;
  static constexpr int kEndRoom = 6;
  static constexpr float kDrawn = -1.9f, kWashedOff = 2;  // of the sign

  static void SetIntensity(float value) { AudioManager::Instance().SetBGMIntensity("murderRoom", value); }
  void Later(double seconds, std::function<void()> step) { Sequence().Wait(seconds).Call(std::move(step)).Link(object); }
  void PutSwordAway() {
    if (auto hands = First<PlayerHands>(); hands && isSwordOut_) hands->Free();
    isSwordOut_ = false;
  }

  // ---------------------------------------------------------------- from room to room

  void EnterRoom(int number) {
    constexpr float kIntensity[] = {0, 0.5f, 0.75f, 1, 1, 1}, kGrade = 0.2f;
    constexpr double kArrives = 2;
    ShowParts("funny startingRoomEntryIncon", false);
    SetIntensity(kIntensity[number]);
    EndFight();
    PlayerData::Instance().isOnBusy = true;
    MoveToRoom(number);
    // Colours drain from room to room. In the last one they come back, which is no relief.
    UIProxy::Call(&Glowgrading::SetLutTexture, Glowgrading::LutTextureType::inMemory);
    if (number < 5) UIProxy::Call(&Glowgrading::SetLutOn, kGrade * float(number - 1), kGrade * float(number), 1);
    else UIProxy::Call(&Glowgrading::SetLutOff, 7);
    Later(kArrives, [this, number] {
      Talk("Room" + std::to_string(number));
      PlayerData::Instance().isOnBusy = false;
      PlayerData::Instance().isSheath = false;
      isSwordOut_ = true;
      waited_ = 0;
    });
  }

  // Who has been beaten hangs there as a picture, the others stand about.
  void EnterEndRoom() {
    if (current_ == kEndRoom) return;
    EndFight();
    AudioManager::Instance().StopAllBGM();
    ShowParts("funny", true);
    int beaten = Use<StoryStore>().Int("TheMainStory.TheOrientalWarrior.GhostKill");
    for (int i = 0; i < int(standing.size()); ++i) {
      paintings[size_t(i)]->SetActive(i < beaten);
      standing[size_t(i)]->SetActive(i >= beaten);
    }
    MoveToRoom(kEndRoom);
  }

  void MoveToRoom(int number) {
    constexpr float ROOM_SIZE = 6.85f;
    constexpr double kDoorsOpen = 0.5, kWaits = 1, kComes = 1.5;
    Part old = rooms[size_t(current_)], next = rooms[size_t(number)];
    current_ = number;
    WipeFloor();
    SetBoundActive(true);
    next->transform.SetLocalPosition({0, 0, ROOM_SIZE});
    next->SetActive(true);
    if (Part wall = old->Child("beyond")) wall->SetActive(false);  // there is a room now
    for (auto& room : {old, next}) SetStrikeable(room, false);
    bigFoot->Mend();
    // The candle goes out, and lights itself again.
    constexpr double kDark = 0.25;
    if (Part candle = old->Child("candle")) {
      FadeAll(candle, 0.2f, kDark);
      Later(2 * kDark, [candle] { FadeAll(candle, 1, kDark); });
    }
    Later(kDoorsOpen, [old] { old->Get<JapaneseDoorController>()->Open23Doors(); });
    auto move = [=](const Part& room, float to) {
      return MoveLocal(&room->transform, Axis::Z, to, kComes).Delay(kWaits).Link(room);
    };
    move(old, -ROOM_SIZE).OnEnd([old] { old->SetActive(false); });
    move(next, 0).OnEnd([next] { SetStrikeable(next, true); });
  }

  // Removes effects, blood and cut pieces: else they would still be there when the next guests come.
  static void WipeFloor() {
    DespawnAll("Basic");
    for (auto& blood : AllOf<ParticleSubEmitter>()) blood->HideSubSplat();
    for (auto& body : AllOf<Body2D>())
      if (Monster::HasFallenOff(*body->object)) body->object->SetActive(false);
  }

  // A rope keeps the player in as long as nobody may come. Let go at its left end it swings out to the right.
  void SetBoundActive(bool isActive) {
    constexpr Vec2 kAway{9, 1};
    constexpr double kSwings = 0.7;
    if (isActive == bound->IsActive()) return;
    if (isActive) SlideIn(bound, kAway, kSwings);
    else SlideOut(bound, kAway, kSwings);
  }

  // ---------------------------------------------------------------- a blow

  void OnStruck(const MurderRooms::MurderRoomEnum& struck) {
    using enum MurderRooms::ShadowType;
    PutSwordAway();
    if (struck.shadowType == Monk) {
      Talk("AttackMonk");
      UIProxy::Call(&UILogicCamera::StartShaking, 0.02f, 2, 0.01f);
      return Play("murderRoomEarthquake");
    }
    DrawSign(kWashedOff, kDrawn, 0);
    Play("muderRoomSign");
    enchanceParticle->object->transform.SetPosition(struck.place);
    enchanceParticle->Play();
    Talk(struck.shadowType == Killer ? "AttackKiller" : "AttackInnoncent");
  }

  // Somebody has been struck who will be missed, or should be: it appears in one stroke of a broad brush.
  void DrawSign(float from, float to, double delay) {
    Part sign = rooms[size_t(current_)]->Child("wallSign");
    Material& ink = sign->Get<SpriteRenderer>()->OwnMaterial();
    ink.SetFloat("_DisAmount", from);
    sign->SetActive(true);
    MaterialFloat(ink, "_DisAmount", to, 1).Ease(Linear).Delay(delay).Link(sign);
  }

  std::vector<Part> rooms;  // the first one is where the player comes in, the last one where he is counted
  Part bound;
  Ref<ParticleSystem> enchanceParticle;
  Ref<GhostBigFoot> bigFoot;
  std::vector<Part> standing, paintings;  // in the order in which they are met

  int current_ = 0;     // of the rooms
  int encounters_ = 0;  // how many have come for a blow
  int demonLV_ = 0;     // what the demon has been fed on this visit
  bool isSwordOut_ = false;
  double waited_ = 0;  // seconds, for a blow
};

const Known<MurderRooms> knownRooms("MurderRooms");
const Known<UILogicJapaneseMurderRoom> known("UILogicJapaneseMurderRoom");

}  // namespace
}  // namespace game
