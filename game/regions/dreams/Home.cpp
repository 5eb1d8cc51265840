/*
 * Shows the house in the dream and decides what is seen there when the player arrives. The state
 * reads the story when it starts and either opens a talk or picks one of the constant endings,
 * which bundles the achievement, view and talk that belong together. It reaches the scene objects
 * through UIProxy with pointers to members, so it holds no reference to the panel itself. The same
 * kind of pointer names a view, both in the endings and where the panel switches its objects.
 */
#include "engine/core/Log.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/tweens/LookTweens.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/Play.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/places/Fading.h"
#include "game/saves/AchievementManager.h"
#include "game/screen/UILogicBlackScreen.h"
#include "game/screen/UILogicLocation.h"

using namespace engine;

namespace game {
namespace {

// The house with the clocks, in all that it can be. One view is seen at a time.
class UILogicHome : public UILogicBase {
 public:
  using View = Ref<Object> UILogicHome::*;
  Ref<Object> morning, sunset, broken, deathPath, anotherWorldPanel;
  Ref<Object> lizardHead, treasurePanel, lionsFightingPanel, morningPeople, day5OldMan, day5OldManShadow;
  Ref<Object> BrokenOldManPosA, BrokenOldManPosB, BrokenOldManPosBShadow, brokenTimeMachineLight;
  Ref<ParticleSystem> day5OldManFogPS;
  std::vector<Ref<Object>> BladeArray;

  // Compares pointers to members, not objects: the entry equal to `view` is switched on and the
  // other four off. A member outside this list hides all five.
  void Show(View view) {
    for (View other : {&UILogicHome::morning, &UILogicHome::sunset, &UILogicHome::broken, &UILogicHome::deathPath,
                       &UILogicHome::anotherWorldPanel})
      (this->*other)->SetActive(other == view);
  }
  // Who stands before it. The old man is Igor.
  void SetMorningPeople(bool isActive) {
    for (auto& somebody : {morningPeople, day5OldMan, day5OldManShadow}) somebody->SetActive(isActive);
  }
  void SetBrokenOldManPosA(bool isActive) { BrokenOldManPosA->SetActive(isActive); }
  void SetBrokenTimeMachineLight(bool isActive) {
    constexpr double kSeconds = 0.4;
    if (isActive) Appear(brokenTimeMachineLight, kSeconds);
    else Vanish(brokenTimeMachineLight, kSeconds);
  }

  // Fog comes, and takes him along.
  void OldManFadeOut() {
    day5OldManFogPS->Play();
    // The fog has three seconds to thicken before man and shadow fade together, so both are gone
    // four seconds after the call.
    Sequence().Wait(3).Call([this] {
      Vanish(day5OldMan, 1);
      Vanish(day5OldManShadow, 1);
    }).Link(object);
  }

  // From what he has lost to where it might be.
  void MoveBrokenOldManAToB() {
    // The step is relative to where he stands, and nothing here puts him back, so a second call
    // would start 0.25 further on. B begins to appear when A's fade ends.
    Move(&BrokenOldManPosA->transform, {0.25f, 0, 0}, 1).Relative().Link(object);
    Vanish(BrokenOldManPosA, 1);
    Sequence().Wait(1).Call([this] {
      Appear(BrokenOldManPosB, 1);
      Appear(BrokenOldManPosBShadow, 1);
    }).Link(object);
  }

  // The blades are counted from 0. The first one ends the looking at close-ups.
  void ShowBlade(int index) {
    if (index < 0 || index >= int(BladeArray.size())) return Warning("has no blade " + std::to_string(index));
    // A null pointer to member equals neither close-up, so both are hidden. Blades shown earlier
    // stay on.
    ShowPanel(nullptr);
    BladeArray[size_t(index)]->SetActive(true);
    Play("cutFlesh");
  }

  // One of the two close-ups, or neither.
  void ShowPanel(View panel) {
    for (View other : {&UILogicHome::treasurePanel, &UILogicHome::lionsFightingPanel})
      (this->*other)->SetActive(other == panel);
  }

  void ShowLizardHeadPanel(bool isActive) {
    if (!isActive) return Vanish(lizardHead, 1);
    constexpr float kCoarse = 4, kSharp = 512;
    Appear(lizardHead, 1);
    MaterialRef look = FindMaterial("Sharpening");
    // The tween below is given only its end, so the coarse start must be set first. With InCirc
    // the picture sharpens late: after one of the two seconds, when it has fully appeared, the
    // value is only about 72 of 512.
    look->SetFloat("_PixelateSize", kCoarse);
    MaterialFloat(*look, "_PixelateSize", kSharp, 2).Ease(InCirc).Link(lizardHead);
  }

  template <class V> static void Describe(V& v) {
    // A new field or operation must be listed here as well as declared.
    FIELDS(morning, sunset, broken, deathPath, anotherWorldPanel, lizardHead, treasurePanel, lionsFightingPanel,
           morningPeople, day5OldMan, day5OldManShadow, BrokenOldManPosA, BrokenOldManPosB, BrokenOldManPosBShadow,
           brokenTimeMachineLight, day5OldManFogPS, BladeArray);
    OPERATIONS(OldManFadeOut, ShowBlade, MoveBrokenOldManAToB);
    v.Operation("ShowLizardHeadPanelFadeIn", &V::Self::ShowLizardHeadPanel);
  }
};

// How the way home ends, by what has been done with the elixir.
struct Ending {
  AchievementType achievement;
  // Play also compares this to decide who stands before the house.
  UILogicHome::View view;
  const char* talk;
  bool hasName;  // the house is called home
};
constexpr Ending kAnotherWorld{AchievementType::VazevEnding4, &UILogicHome::anotherWorldPanel,
                               "Dream/Home/Night5/AnotherWorld", false};
constexpr Ending kDestroyed{AchievementType::VazevEnding2, &UILogicHome::broken,
                            "Dream/Home/Night5/MountainPeakDestoried", true};
constexpr Ending kSurvives{AchievementType::VazevEnding1, &UILogicHome::morning,
                           "Dream/Home/Night5/MountainPeakSurvive", true};
constexpr Ending kDeathPath{AchievementType::VazevEnding3, &UILogicHome::deathPath,
                            "Dream/Home/Night5/MountainPeakDeathPath", false};

// Home: with the father on the fourth night, and as one of four endings on the fifth.
class Home : public State {
 public:
  void Awake() override {
    Offer("StartVazevFather2", [this](double delay) { StartTalk(delay, "Dream/Home/Night4/VazevFather2"); });
    Offer("SetSunset",
          [this](double delay) { After(delay, [] { UIProxy::Call(&UILogicHome::Show, &UILogicHome::sunset); }); });
    Offer("SetBrokenTimeMachineLight", [this](bool isOn) {
      After(1, [isOn] { UIProxy::Call(&UILogicHome::SetBrokenTimeMachineLight, isOn); });
    });
    Offer("ToTreasurePanel", [this] { ToPanel(&UILogicHome::treasurePanel); });
    Offer("ToLionsFightingPanel", [this] { ToPanel(&UILogicHome::lionsFightingPanel); });
  }

  // The two conditions are tested independently and for equality: a story value of 1251 no longer
  // starts the fourth night's talk.
  void Start() override {
    constexpr int kAsleepInTheCarriage = 1250, kNight5 = 10;
    if (Story().Int("TheMainStory.TheTimeTraveler") == kAsleepInTheCarriage) {
      ShowName();
      StartTalk(kArrival, "Dream/Home/Night4/VazevFather1");
    }
    if (Story().Int("TimeLine") == kNight5) Play(ChooseEnding());
  }

 private:
  static constexpr double kArrival = 3;  // seconds to look around

  // The side quest outranks the elixir. Otherwise 0 and 2 give the destroyed house, 1 the
  // surviving one, and any other number, such as 3, the death path. The constants outlive the
  // state, so returning a reference is fine.
  static const Ending& ChooseEnding() {
    // The order matters, since these names stand for the numbers 0, 1 and 2 kept in the story.
    enum { Aelred, Igor, Fisherman };
    if (Story().Bool("SideQuests.UltimateGoal.TakeMeeliaToTheSaint")) return kAnotherWorld;
    switch (Story().Int("TheMainStory.GiveHemomorphElixirTo")) {
      case Aelred: case Fisherman: return kDestroyed;
      case Igor: return kSurvives;
      default: return kDeathPath;
    }
  }

  // Within this class the name hides the free Play that takes the name of a sound.
  void Play(const Ending& ending) {
    AchievementManager::Instance().GetAchievement(ending.achievement);
    if (ending.hasName) ShowName();
    UIProxy::Call(&UILogicHome::Show, ending.view);
    // Both groups are set for each ending, also to false, so nobody is left over from how the
    // scene was set up.
    UIProxy::Call(&UILogicHome::SetMorningPeople, ending.view == &UILogicHome::morning);
    UIProxy::Call(&UILogicHome::SetBrokenOldManPosA, ending.view == &UILogicHome::broken);
    StartTalk(kArrival, ending.talk);
  }

  static void ShowName() { UIProxy::Call(&UILogicLocation::Show, "Location/Home", true); }
  // Only the pointer is kept during the delay, not the text, so `title` must outlive it. String
  // literals do.
  void StartTalk(double delay, const char* title) { After(delay, [title] { Dialogue::Start(title); }); }

  // The change happens behind black, which lasts no longer than that.
  void ToPanel(UILogicHome::View panel) {
    UIProxy::Call(&UILogicBlackScreen::SetBlackScreenInSecond, 0);
    After(1, [panel] { UIProxy::Call(&UILogicHome::ShowPanel, panel); });
  }
};

const KnownState<Home> known(FSMState::Home);
const Known<UILogicHome> knownPanel("UILogicHome");

}  // namespace
}  // namespace game
