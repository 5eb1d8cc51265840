/*
 * Runs the scene at the grave and, on the third morning, the boss fight in it. LoadOthers decides
 * whether that fight is still due, so it has to run before Awake and Start, which read its flags.
 * The functions offered by name drive the rest, up to SwitchToScene2, which swaps the scenery and
 * begins the fight. The boss's signals come back as further talks, and the end of the battle takes
 * the ink away, stores the stage and brings the reward. One story flag, read through IsStoneSold,
 * picks the easy or the hard variant.
 */
#include <cmath>

#include "engine/core/Signals.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/pools/Pools.h"
#include "engine/tweens/LookTweens.h"
#include "game/bosses/BossSignals.h"
#include "game/characters/LoadPrefabManager.h"
#include "game/combat/BattleManager.h"
#include "game/combat/Kerfline.h"
#include "game/combat/SlicesPoolManager.h"
#include "game/core/AudioManager.h"
#include "game/core/Config.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/PoolConfigObjects.h"
#include "game/core/Slowness.h"
#include "game/core/State.h"
#include "game/core/Store.h"
#include "game/core/UIProxy.h"
#include "game/places/BeginFight.h"
#include "game/places/Fading.h"
#include "game/places/Visit.h"
#include "game/screen/Glowgrading.h"
#include "game/screen/UILogicCamera.h"
#include "game/screen/UILogicVignette.h"

using namespace engine;

namespace game {
namespace {

constexpr const char* kStage = "SideQuests.TheAmazingStone";
// Both the limit in LoadOthers and the value stored after the victory: a stage of 30 no longer
// counts as waiting, so the fight doesn't come back.
constexpr int kKilledNinja = 30;

// The grave without a name. On the second day it shows what the relic remembers; on the third a ninja wants the stone,
// and the road turns to ink for as long as he fights.
class ToWindMill1_3 : public State {
 public:
  void LoadOthers() override {
    isNinjaDay_ = Story().Bool("IsMorning") && Story().Int("Day") == 3;
    isWaiting_ = isNinjaDay_ && Story().Int(kStage) < kKilledNinja;
    // ShowNinjaBoss asks Boss() again, so the kind loaded here is the one that fights as long as
    // the story flag doesn't change in between.
    if (isWaiting_) LoadPrefabManager::Instance().LoadBoss(Boss());
  }

  using Self = ToWindMill1_3;

  void OfferFunctions() override {
    Offer("SetRandomImage", this, &Self::SetRandomImage);
    Offer("ShowNinjaWalking", this, &Self::ShowNinjaWalking);
    Offer("ShowCaterpillarsKill", this, &Self::ShowCaterpillarsKill);
    Offer("FocusOnCaterpillar", [this] {
      caterpillars_->SetActive(true);
      Focus(true);
    });
    Offer("UnfocusOnCaterpillar", [this] { Focus(false); });
    Offer("FocusOnDeadBody", [this] { Focus(true); });
    Offer("Unfocus", [this] { Focus(false); });
    Offer("ShowHeartBeat", this, &Self::ShowHeartBeat);
    Offer("ShowNinjaSpell", &ShowNinjaSpell);
    Offer("ShowNinjaMagic", &ShowNinjaMagic);
    Offer("HideNinjaMagic", [] { UIProxy::Call(&Glowgrading::SetLutOff, 1); });
    Offer("SwitchToScene1", [this] { Fade(false); });
    Offer("SwitchToScene2", this, &Self::SwitchToScene2);
    Offer("ShowNinjaBoss", this, &Self::ShowNinjaBoss);
  }

  void Awake() override {
    scene2_ = Part("scene2");
    caterpillars_ = Part("CaterpillarsInScene");
    ninja_ = Part("NinjaInScene");
    vision_ = Part("RandomImage");
    if (!isNinjaDay_) return;
    Hear(this, &Self::DialogueNinja30);
    Hear(this, &Self::DialoguePlayer30);
    Hear(this, &Self::DialogueLB);
    Hear(this, &Self::DoneKillingNinja);
  }

  void Start() override {
    if (!isWaiting_) return;
    if (!IsStoneSold()) caterpillars_->SetActive(true);
    Dialogue::Start(IsStoneSold() ? "SideQuests/TheAmazingStone/Day3/NinjaEasy"
                                  : "SideQuests/TheAmazingStone/Day3/NinjaHard");
  }

  // He fights with manners: while he speaks, nobody strikes.
  void Update() override {
    // A talk without a boss target leaves the speed at 1, and so does a fight without a talk. It
    // is set anew every frame, so the fight resumes by itself when the talk ends.
    bool isFightWaiting = Dialogue::IsActive() && BattleManager::Instance().HasBossTarget();
    SetSpeed(Slow::words, isFightWaiting ? 0 : 1);
  }

 private:
  static constexpr double kFades = 2, kWalks = 6;

  static bool IsStoneSold() { return Story().Bool("SideQuests.TheAmazingStone.IsGivenTheStoneToChristie"); }
  static BossType Boss() { return IsStoneSold() ? BossType::NinjaWithSwordEasy : BossType::NinjaWithSwordHard; }

  // ---------------------------------------------------------------- what the relic shows

  // It comes slowly out of large squares.
  void SetRandomImage(bool isActive) {
    vision_->SetActive(isActive);
    auto image = vision_->Get<SpriteRenderer>();
    Material& look = image->OwnMaterial();
    // Comes before the early return, so that hiding the picture also ends a change still under
    // way. The sprite and its material are tweened separately, and each needs its own call.
    KillTweensOf(image);
    KillTweensOf(&look);
    if (!isActive) return;
    image->color = {1, 1, 1, 0};
    engine::Fade(image, 1, 10);
    look.SetFloat("_PixelateSize", 30);
    MaterialFloat(look, "_PixelateSize", 128, 20);
  }

  // ---------------------------------------------------------------- the ninja comes

  // From far up the road to where one talks; there the talk's own figure takes his place.
  void ShowNinjaWalking() { ComeNearer(ninja_); }
  void ComeNearer(const Ref<Object>& ninja) {
    ninja->SetActive(true);
    Transform* body = &ninja->transform;
    // Place and size both start from the figure's present state: a scale of 1 ends at 1.9. The
    // walk is cut into int(6 / 0.45) = 13 steps of about 0.46 seconds.
    Vec3 near = body->LocalPosition() + Vec3{0.35f, -0.8f, -1.2f};
    JumpLocal(body, near, 0.05f, int(kWalks / 0.45), kWalks);
    Scale(body, body->LocalScale() * 1.9f, kWalks).Ease(Linear);
    // The figure on the road and the one in the ink share this timer, so a new walk cancels a
    // hiding that is still planned.
    walk_.Kill();
    walk_ = Plan();
    walk_.Wait(kWalks).Call([ninja] { ninja->SetActive(false); });
  }

  // One cut through each of them, from left to right.
  void ShowCaterpillarsKill() {
    caterpillars_->SetActive(true);
    Sequence cuts = Plan();
    for (Object* one : caterpillars_->Children()) {
      // The waits add up in one sequence: the first cut falls at 0.28 seconds, the second at 0.56.
      cuts.Wait(0.28).Call([one = Ref<Object>(one)] {
        Vec3 middle = one->transform.Position();
        Vec3 way{1.8f, 0.5f, 0};
        Flash(middle - way, middle + way);
        // Goes through a copy, so that the loop stays valid if exploding a ring changes the list
        // of children.
        for (Object* ring : std::vector<Object*>(one->Children())) Kerfline::ExplodeSprite(ring, 1, 5);
        Play("ninjaSlash");
        Play("CaterpillarDead");
        UIProxy::Call(&UILogicCamera::OnHitShaking);
      });
    }
  }

  // The white of a blade, from one point to another.
  static void Flash(Vec3 from, Vec3 to) {
    Vec3 way = to - from;
    // A way straight up gives a turn of 0. For a caterpillar the way is (3.6, 1), which makes
    // about 15.5 - 90 = -74.5 degrees, and a scale of about 3.74.
    float turn = std::atan2(way.y, way.x) / kDegrees - 90;
    Ref<Object> blade = Spawn("Basic", Config<PoolConfigObjects>().sliceReleased, from, Quat::FromEuler({0, 0, turn}));
    if (blade) blade->transform.SetLocalScale(Vec3{1, 1, 1} * Length(way));
    Despawn(blade, 0.4);
  }

  // The talk's blur makes way for what there is to see.
  void Focus(bool isOn) {
    constexpr float kTalkBlur = 0.45f;
    UIProxy::Call(&UILogicCamera::SetFOV, isOn ? 46 : 60, 0.8f);
    if (isOn) UIProxy::Call(&Glowgrading::SetBlurOff, 0.4f);
    else UIProxy::Call(&Glowgrading::SetBlurOn, 0, kTalkBlur, 0.4f);
  }

  void ShowHeartBeat() {
    UIProxy::Call(&UILogicVignette::ShowBloodVignette);
    Play("HeartBeat");
  }

  // The colours in which he sees the world; under his spell everything swims, too.
  static void ShowNinjaMagic(float time) {
    UIProxy::Call(&Glowgrading::SetLutTexture, Glowgrading::LutTextureType::ninjaSpell);
    UIProxy::Call(&Glowgrading::SetLutOn, 0, 1, time);
  }

  static void ShowNinjaSpell(bool isOn) {
    constexpr float kOn = 1, kOff = 1.5f;
    if (isOn) {
      ShowNinjaMagic(kOn);
      UIProxy::Call(&Glowgrading::SetBlurOn, 0, 0.25f, kOn);
    } else {
      UIProxy::Call(&Glowgrading::SetBlurOff, kOff);
      UIProxy::Call(&Glowgrading::SetLutOff, kOff);
    }
  }

  // ---------------------------------------------------------------- the fight in ink

  static ParticleSystem& Particles(const char* name) { return *Part(name)->Get<ParticleSystem>(); }

  // The ink lies over the road, and fades in and out. Its sky comes slowly, and goes with the rest.
  void Fade(bool toInk) {
    constexpr double kSkyComes = 7;
    // A fade back may still have its hiding ahead, which would switch the ink off soon after it
    // has returned.
    hiding_.Kill();
    scene2_->SetActive(true);
    Ref<Object> sky = scene2_->Child("ninjaBG");
    for (auto& sheet : scene2_->All<SpriteRenderer>()) {
      KillTweensOf(sheet);
      // On the way in the sky and what hangs below it take 7 seconds, the other sheets 2. On the
      // way out the sky takes 2 as well, so hiding the scene after kFades cuts no sheet short.
      bool isSlow = toInk && sheet->object->IsSameOrBelow(sky.Get());
      engine::Fade(sheet, toInk, isSlow ? kSkyComes : kFades);
    }
    engine::Fade(Part("sails")->Get<SpriteRenderer>(), !toInk, kFades);  // or it would turn behind the other one
    ParticleSystem& old = Particles(toInk ? "scene1Fog" : "scene2Fog");
    old.Stop();
    old.Clear();
    Particles(toInk ? "scene2Fog" : "scene1Fog").Play();
    // The ink has to stay active while it is shown, so this way leaves before the hiding is
    // planned.
    if (toInk) return Particles("Scene2TransitionPS").Play();
    hiding_ = Plan();
    hiding_.Wait(kFades).Call([scene = scene2_] { scene->SetActive(false); });
  }

  // He vanishes in it, and comes down the road again as a shadow.
  void SwitchToScene2() {
    PlayerData::Instance().isOnBusy = true;
    caterpillars_->SetActive(false);
    Play("ninjaShadowCloak");
    Fade(true);
    // The shadow sets out after 1 second and walks for 6, so it is hidden at 7, just when the
    // other plan, after 5 and 2 seconds, begins the fight. Whoever changes kWalks or one of these
    // waits has to adjust the others.
    Plan().Wait(1).Call([this] { ComeNearer(Part("NinjaInInk")); });
    Plan().Wait(5).Call([] { ShowNinjaSpell(false); }).Wait(2).Call([this] {
      PlayerData::Instance().isOnBusy = false;
      ShowNinjaBoss();
    });
  }

  void ShowNinjaBoss() { BeginFight(Boss()); }

  void Say(const std::string& what) {
    Dialogue::Start("SideQuests/TheAmazingStone/Day3/" + std::string(IsStoneSold() ? "NinjaEasy/" : "NinjaHard/") +
                    what);
  }
  bool DialogueNinja30(const NinjaWithSwordSignals::DialogueNinja30&) {
    Say("NinjaHPBelow30");
    return true;
  }
  bool DialoguePlayer30(const NinjaWithSwordSignals::DialoguePlayer30&) {
    Say("MainHPBelow30");
    return true;
  }
  bool DialogueLB(const NinjaWithSwordSignals::DialogueLB&) {
    if (!IsStoneSold()) Say("LS");
    return true;
  }

  bool DoneKillingNinja(const BattleManager::BossBattleEnd&) {
    // Works as a latch: the first end of the battle passes, while a second one, or one on a visit
    // after the victory, stops here and brings no second reward.
    if (!std::exchange(isWaiting_, false)) return true;
    PlayerData::Instance().SetBattle(false);
    PlayerData::Instance().isDisableSelector = true;
    // The steps fall at 3, 4 and 6 seconds. The fade begins at 3 and takes 2, so the road is back
    // before the selector is freed and the visit goes on.
    Plan().Wait(3).Call([this] {
      Fade(false);
      if (IsStoneSold()) return;
      for (auto part : {"christieBody", "spade"}) Appear(Part(part), kFades);
    }).Wait(1).Call([] {
      CallIfThere(&SlicesPoolManager::ResetAll);
      Story().Set(kStage, kKilledNinja);
      if (IsStoneSold()) Dialogue::Start("SideQuests/TheAmazingStone/Day3/NinjaEasyKilled");
      else Store::Instance().AddItem("NinjaDaily", true, 1, true);
    }).Wait(2).Call([] {
      AudioManager::Instance().StopAllBGM();
      PlayerData::Instance().isDisableSelector = false;
      CallIfThere(&Visit::GoOn);
    });
    return true;
  }

  bool isNinjaDay_ = false;
  bool isWaiting_ = false;  // the ninja, for somebody who hasn't beaten him
  Ref<Object> scene2_, caterpillars_, ninja_, vision_;
  Sequence walk_, hiding_;
};

const KnownState<ToWindMill1_3> known(FSMState::ToWindMill1_3);

}  // namespace
}  // namespace game
