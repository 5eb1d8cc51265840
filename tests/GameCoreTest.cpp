/*
 * Tests the machinery that carries a game from scene to scene: switches, the pool of remembered
 * scenes, characters, companions, saves, achievements, panels and the player's numbers. Nearly all
 * scenes are replaced by a witness that writes each step it goes through into one string, and
 * tests compare that string. A switch is ordered on the state machine and completed by stepping
 * frames, so what is read too early still belongs to the old scene.
 */
#include <gtest/gtest.h>

#include <filesystem>

#include "engine/core/Background.h"
#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/data/Problems.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/frame/Frame.h"
#include "engine/saves/SafeFile.h"
#include "engine/saves/Saves.h"
#include "engine/scenes/Scenes.h"
#include "engine/tweens/Tween.h"
#include "game/characters/CachedNPC.h"
#include "game/characters/LoadPrefabManager.h"
#include "game/characters/UILogicCompanion.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/flow/Run.h"
#include "game/flow/SceneChange.h"
#include "game/saves/AchievementManager.h"
#include "game/saves/SaveLoadManager.h"
#include "tests/ScratchFolder.h"

using namespace engine;
using namespace game;

namespace {

std::string events;  // what happened, in order

// A scene that tells what is done to it and counts its own visits.
struct Witness : State {
  // Counts the awakenings of this one object. "awake2" therefore means that the scene was
  // remembered, and "awake1" that it was made anew.
  int visits = 0;
  void LoadOthers() override {
    events += "load ";
    // Asks for nobody, for Joe twice and for Vasco, who has no prefab here, so each switch also
    // goes through the loads that find nothing.
    LoadPrefabManager::Instance().LoadNPC({NPCType::none, NPCType::Joe, NPCType::Vasco, NPCType::Joe});
    LoadPrefabManager::Instance().LoadBoss(BossType::Frog);
  }
  void Awake() override { events += Text("awake", ++visits, FSM::Instance().isSceneTransited ? "(busy) " : " "); }
  void Start() override { events += FSM::Instance().isSceneTransited ? "start(busy) " : "start "; }
  void OnDestroy() override {
    events += "end ";
    // Writes into the story on the way out; the test of saved games uses it to see which story it
    // reaches.
    Use<StoryStore>().Set("ScenesLeft", Use<StoryStore>().Int("ScenesLeft") + 1);
  }
};

// A game of its own whose few scenes and characters are written here; every scene but the game's own few is a witness.
class GameCore : public testing::Test, public Referable {
 protected:
  Services services;
  ScratchFolder folder;
  // The makers that were registered before. They belong to the whole program, so TearDown must put
  // them back for the tests that follow.
  std::vector<std::pair<FSMState, State::Maker>> before;
  FSM& fsm = FSM::Instance();
  SceneChange& scenes = SceneChange::Instance();

  void SetUp() override {
    folder.Write("PlainStage.scene.lua", "return { objects = {} }");
    folder.Write("Joe.prefab.lua", "return { name = 'Joe', SpriteRenderer = {} }");
    Files::AddRoot(folder);
    Saves::SetFolder(folder);
    Background::SetExact(true);
    for (auto& name : Names(FSMState{})) {
      FSMState state{int(name.value)};
      // These two keep their real states, because the tests of death and of loading depend on what
      // they do.
      if (state == FSMState::Dead || state == FSMState::LoadingSavingFile) continue;
      before.emplace_back(state, State::Register(state, [] { return std::make_unique<Witness>(); }));
    }
    // Kept through changes of scene, as it carries components that have to outlive them.
    Create("kept")->Keep();
    Find("kept")->Add<FSMCoroutine>();
    Find("kept")->Add<CachedNPC>();
    scenes.Awake();
    // Drops whatever the setup itself has written, so a test starts with an empty record.
    events.clear();
  }
  void TearDown() override {
    for (auto& [state, maker] : before) State::Register(state, maker);
  }
  // The prefab loader and the scene change are updated by hand after each frame; without that a
  // switch would not finish.
  void Step(int frames = 1) {
    while (frames-- > 0) StepFrame(), LoadPrefabManager::Instance().Update(), scenes.Update();
  }
  std::string Visit(FSMState state) {
    fsm.Switch(state);
    // Seventy frames cover the black second and the arrival behind it. The events are handed out
    // and cleared, so the next visit starts afresh.
    Step(70);
    return std::exchange(events, "");
  }
};

TEST_F(GameCore, ADamagedSceneIsAPlainStageAndNoBlackScreen) {
  // The outer tables are never closed, so the file can't be read. The state still becomes Church,
  // but on the plain stage, and one problem is noted.
  folder.Write("Church.scene.lua", "return { objects = { { name = 'altar' }");
  Files::AddRoot(folder);
  fsm.Switch(FSMState::Church);
  for (int i = 0; i < 200; ++i) StepFrame();
  EXPECT_EQ(Scenes::Current(), "PlainStage");
  EXPECT_EQ(fsm.curStateEnum, FSMState::Church);
  EXPECT_EQ(Problems::All().size(), 1u);
}

TEST_F(GameCore, ASwitchTakesItsStepsInOrderAndIgnoresOthersMeanwhile) {
  fsm.StateOut.Subscribe(this, [](FSMState state) { events += "out:" + NameOf(state) + " "; });
  fsm.StateIn.Subscribe(this, [](FSMState state) { events += "in:" + NameOf(state) + " "; });
  PlayerData::Instance().isOnBusy = true;
  fsm.Switch(FSMState::Church);
  // Comes while the first switch is under way and must leave no trace, neither in the events nor
  // in the state at the end.
  fsm.Switch(FSMState::Shops);
  EXPECT_EQ(std::exchange(events, ""), "end out:Entry in:Church ");
  Step(58);
  EXPECT_EQ(events, "") << "the black screen holds for a second";
  EXPECT_TRUE(PlayerData::Instance().isOnBusy);
  Step(10);
  EXPECT_EQ(std::exchange(events, ""), "load awake1(busy) start ")
      << "also when a character has no prefab and a boss no address";
  EXPECT_FALSE(PlayerData::Instance().isOnBusy);
  EXPECT_EQ(fsm.curStateEnum, FSMState::Church);
  // 58 + 10 frames have been stepped since the switch began.
  EXPECT_NEAR(fsm.gameTime, 68 / 60., 1e-6) << "switches count as time played";

  fsm.Switch(FSMState::ToForestNight);
  // The whole switch happens inside the call: no frame was stepped, and there is no "load".
  EXPECT_EQ(events, "end out:Church in:ToForestNight awake1(busy) start ") << "a scene without a picture comes at once";
}

TEST_F(GameCore, FiveScenesAreRememberedAndTheOldestGoesAtEachLook) {
  using enum FSMState;
  // The pool holds five. Looking for a scene while it is full first drops the oldest, here Entry,
  // and leaves four. ToBeach fills it again, so the look for Church drops Church itself, which
  // then has to be made anew.
  for (FSMState state : {Church, Shops, Inn, Fountain}) Visit(state);  // with Entry the pool is full
  EXPECT_EQ(Visit(Shops), "end load awake2(busy) start ") << "Entry went, Shops was remembered";
  Visit(ToBeach);
  EXPECT_EQ(Visit(Church), "end load awake1(busy) start ") << "the oldest one is new when it is asked for";
  scenes.ForgetStates();
  EXPECT_EQ(Visit(ToBeach), "end load awake1(busy) start ");
}

TEST_F(GameCore, TheDeadComeBackWhereTheStoryWantsThem) {
  using enum FSMState;
  for (auto [died, back] : {std::pair{Island1_2, Island1_2},
                            {DungeonExplore4, DungeonExplore3},
                            {Sewer2Left, Sewer2Mid},
                            {Flying, MainMenu},
                            {MistForestTopMaze1, MainMenu},
                            {MistForestTopMaze2, MistForestTopMaze1},
                            {FutureBeach, CastleTowerPuzzle6}}) {
    Visit(died);
    fsm.Switch(Dead);
    // One second of black and three of death, less five frames: he must still be dead. If the
    // second switch to Dead counted, the time would start again and the 75 frames below would not
    // be enough.
    Step(60 + 3 * 60 - 5);
    EXPECT_EQ(fsm.curStateEnum, Dead);
    fsm.Switch(Dead);  // nobody dies twice
    Step(75);
    EXPECT_EQ(NameOf(fsm.curStateEnum), NameOf(back)) << "after death in " << NameOf(died);
  }
}

TEST_F(GameCore, CharactersComeOnceHiddenAndOutliveTheirScene) {
  Visit(FSMState::Church);
  Ref<Object> joe = LoadPrefabManager::Instance().GetNPC(NPCType::Joe);
  ASSERT_TRUE(joe);
  EXPECT_FALSE(joe->IsActive());
  EXPECT_FALSE(LoadPrefabManager::Instance().GetNPC(NPCType::Vasco));
  joe->SetActive(true);
  Visit(FSMState::Shops);
  ASSERT_TRUE(joe) << "kept for the next scene";
  // He was shown by hand in the last scene and must be hidden again in the new one, though the
  // object is the same.
  EXPECT_FALSE(joe->IsActive());
  EXPECT_EQ(LoadPrefabManager::Instance().GetNPC(NPCType::Joe), joe) << "and not loaded again";
}

TEST_F(GameCore, CompanionsStayUntilTheyLeave) {
  Create("hud")->Add<UILogicCompanion>()->object->Keep();
  UILogicCompanion& team = *First<UILogicCompanion>();
  Visit(FSMState::Church);
  Ref<Object> joe = LoadPrefabManager::Instance().GetNPC(NPCType::Joe);
  for (Companion companion : {Companion::Joe, Companion::Vasco, Companion::Joe}) team.AddCompanion(companion);
  EXPECT_EQ(team.GetCurrentCompanionAry(), (std::vector{Companion::Joe, Companion::Vasco})) << "nobody joins twice";
  // Seven strangers are more than the cache of five can hold, and then it is emptied as well. Joe
  // survives because the team holds him too.
  for (int i = 10; i < 17; ++i) CachedNPC::Instance().AddNPC(NPCType{i}, Create("somebody"));
  Visit(FSMState::Shops);
  CachedNPC::Instance().RemoveAllCache();
  EXPECT_TRUE(joe && team.GetNPC(NPCType::Joe) == joe) << "others come and go, he stays";

  // Two are in the team already and three more ask to join; the fifth finds no place.
  team.AddCompanion(Companion::Gale), team.AddCompanion(Companion::Yanny), team.AddCompanion(Companion::Baguer);
  EXPECT_EQ(team.GetCompanionInfoList().size(), 4u);
  team.RemoveAllCompanion();
  Step(1);
  EXPECT_TRUE(team.GetCompanionInfoList().empty() && !team.IsThisCompanionExist(NPCType::Joe));
  EXPECT_EQ(LoadPrefabManager::Instance().GetNPC(NPCType::Joe), joe) << "he may have something to say before he goes";
  // Leaving the team doesn't destroy him at once. He stays within reach until the scene has
  // changed and the cache has let go of him.
  Visit(FSMState::Fountain);
  CachedNPC::Instance().RemoveAllCache();
  Step(1);
  EXPECT_FALSE(joe);
}

TEST_F(GameCore, TheCacheKeepsFiveCharacters) {
  auto& cache = CachedNPC::Instance();
  std::vector<Ref<Object>> people;
  // The sixth pushes out the first, whose object is destroyed, so its reference turns empty.
  for (int i = 1; i <= 6; ++i) cache.AddNPC(NPCType{i}, people.emplace_back(Create("somebody")));
  EXPECT_FALSE(people[0]);
  EXPECT_TRUE(people[1] && cache.isNPCExistInCached(NPCType{6}));
  cache.RemoveAllCache();
  EXPECT_FALSE(people[5] || cache.GetNPC(NPCType{6}));
}

// Something one run remembers. Loading a page has to set it back to its defaults.
struct Visited : PerRun<Visited> { bool cave = false; };

TEST_F(GameCore, ASavedGameComesBackWhole) {
  auto& saves = SaveLoadManager::Instance();
  auto& story = Use<StoryStore>();
  saves.Awake();
  Visit(FSMState::Fountain);
  Visit(FSMState::CityMorning);
  story.Set("Day", 3);
  PlayerData::Instance().maxHP = 250;
  fsm.gameTime = 1000;
  ASSERT_EQ(saves.Save(2), "");
  // Read after saving and before the next scene is left, so it is the number that stands in the
  // page.
  int left = story.Int("ScenesLeft");

  story.Set("Day", 4);
  PlayerData::Instance().maxHP = 300;
  Visited::Instance().cave = true;
  Visit(FSMState::Church);
  // Linked to an object of the scene that is about to go. It is due within the 200 frames below,
  // so Day would become 99 if it outlived that scene.
  After(0.5, [&] { story.Set("Day", 99); }).Link(Create("something of the old scene"));
  ASSERT_EQ(saves.Load(2), "");
  Step(200);
  EXPECT_EQ(fsm.curStateEnum, FSMState::CityMorning);
  EXPECT_EQ(fsm.preStateEnum, FSMState::Fountain);
  EXPECT_EQ(story.Int("Day"), 3);
  EXPECT_EQ(story.Int("ScenesLeft"), left) << "the scene that was left wrote into the loaded story";
  // The page is entered with full health: the current value follows the saved maximum.
  EXPECT_EQ(PlayerData::Instance().currentHP, 250);
  EXPECT_NEAR(fsm.gameTime, 1000, 5);
  EXPECT_FALSE(Visited::Instance().cave) << "what the other run remembered is forgotten";
}

TEST_F(GameCore, PagesOfBeforeStillKnowThePlayersMagic) {
  auto& saves = SaveLoadManager::Instance();
  saves.Awake();
  Visit(FSMState::Church);
  PlayerData::Instance().magicPower = 41;
  ASSERT_EQ(saves.Save(2), "");
  Data page = Saves::ReadRecord(2, "PlayerDataSaver");
  // The page keeps the player's magicPower under the name magicSpell.
  EXPECT_EQ(page["magicSpell"].Number(), 41);
  EXPECT_EQ(page["lightningStrikeCost"].Number(), 50);
  EXPECT_FALSE(page["magicPower"]);
  auto loads = [&](float power) {
    // A value of its own before each load, so that the expected one can have come from the page
    // alone.
    PlayerData::Instance().magicPower = 30;
    EXPECT_EQ(saves.Load(2), "");
    Step(200);
    EXPECT_EQ(PlayerData::Instance().magicPower, power);
  };
  loads(41);
  page.Remove("magicSpell");
  // A page without magicSpell must be read by the field magicPower instead.
  page.Set("magicPower", 37);
  Saves::WriteRecord(2, "PlayerDataSaver", page);
  loads(37);
}

TEST_F(GameCore, ASaveThatCannotBeEnteredLeavesTheRunningGameAlone) {
  auto& saves = SaveLoadManager::Instance();
  saves.Awake();
  Visit(FSMState::Church);
  saves.Save(1), saves.Save(2), saves.Save(3);
  // Each slot fails in its own way: slot 1 names a state that doesn't exist, slot 2 is cut off
  // after 700 bytes, and slot 7 was never written.
  Saves::WriteRecord(1, "DisplayDataSaver", WriteValue(DisplayData{.state = FSMState{57000}}));
  std::filesystem::resize_file(folder / "slot-2.json", 700);
  Use<StoryStore>().Set("Day", 5);
  for (int slot : {1, 2, 7}) EXPECT_NE(saves.Load(slot), "") << "slot " << slot;
  fsm.Switch(FSMState::Shops);
  EXPECT_NE(saves.Load(3), "") << "a scene is on its way";
  std::string whole = ReadWhole(folder / "slot-3.json");
  EXPECT_NE(saves.Save(3), "") << "and there is no place to come back to";
  // A refused save must leave the file as it was, not half written.
  EXPECT_EQ(ReadWhole(folder / "slot-3.json"), whole);
  Step(70);
  EXPECT_EQ(fsm.curStateEnum, FSMState::Shops);
  EXPECT_EQ(Use<StoryStore>().Int("Day"), 5);
}

TEST_F(GameCore, AchievementsOutliveEveryGame) {
  AchievementManager::Instance().GetAchievement(AchievementType::SaintEnding2);
  AchievementManager::Instance().GetAchievement("Twins");
  SaveLoadManager::Instance().Awake();
  SaveLoadManager::Instance().Save(2), Saves::Delete(2);
  AchievementManager::ResetSingleton();  // another game, which doesn't begin at the title
  // Earned again before Init has read the stored ones. Init has to join the two lists, without a
  // double and without losing "Twins".
  AchievementManager::Instance().GetAchievement(AchievementType::SaintEnding2);
  AchievementManager::Instance().Init();
  EXPECT_EQ(AchievementManager::Instance().All(), (std::vector<std::string>{"SaintEnding2", "Twins"}));
}

struct Sign : UILogicBase {
  int number = 7;
  int Add(int more) { return number += more; }
};
const Known<Sign> sign("TestSign");

TEST_F(GameCore, PanelsAreReachedOnlyWhileTheyLive) {
  // Without a panel the call does nothing and gives the zero of its return type.
  EXPECT_EQ(UIProxy::Call(&Sign::Add, 1), 0);
  Ref<Object> first = Create("first"), second = Create("second");
  first->Add<Sign>();
  EXPECT_EQ(UIProxy::Call(&Sign::Add, 1), 8);
  second->Add<Sign>()->number = 20;
  Destroy(first);
  EXPECT_EQ(UIProxy::Get(&Sign::number), 20) << "the newer panel stays reachable when the older one goes";
  Destroy(second);
  EXPECT_EQ(UIProxy::Get(&Sign::number), 0);
}

// Add is inherited, so in C++ &PocketSign::Add is a pointer to a member of Sign and doesn't
// mention PocketSign. The proxy therefore has to look among the panels that derive from Sign as
// well.
struct PocketSign : Sign {};
const Known<PocketSign> pocketSign("TestPocketSign");

TEST_F(GameCore, APanelAnswersForWhatItInheritsAndWhileItIsHidden) {
  Ref<Object> pocket = Create("pocket");
  // Hidden before the panel is added, so it has never been shown when it is called.
  pocket->SetActive(false);
  pocket->Add<PocketSign>();
  EXPECT_EQ(UIProxy::Call(&PocketSign::Add, 1), 8);
  Create("wall")->Add<Sign>()->number = 20;
  EXPECT_EQ(UIProxy::Get(&Sign::number), 20) << "the panel itself comes before one that derives from it";
}

struct News {};

// Listens and plans, and leaves both to the scene machine.
struct Careless : State {
  void Awake() override {
    Hear(this, &Careless::OnNews);
    After(2, [] { events += "late "; });
  }
  void OnNews(const News&) { events += "heard "; }
};

TEST_F(GameCore, WhatASceneHearsAndPlansEndsWithIt) {
  State::Register(FSMState::Inn, [] { return std::make_unique<Careless>(); });
  Visit(FSMState::Inn);
  Broadcast(News{});
  EXPECT_EQ(std::exchange(events, ""), "heard ");
  Visit(FSMState::Church);
  Broadcast(News{});
  // The plan is due 120 frames after the Inn awoke. The visit to Church ends before that, so a
  // plan that had survived would show itself in these frames.
  Step(150);
  EXPECT_EQ(events, "");
}

TEST_F(GameCore, TheFountainsScreenStaysOpenWhenTheSettingsCloseAndEndsWithTheScene) {
  auto& isMenuOn = PlayerData::Instance().isMenuOn;
  isMenuOn = true;
  // The flag is kept for each screen apart: closing the settings takes back their own entry, not
  // the one set above.
  isMenuOn.Set(Screen::settings, true), isMenuOn.Set(Screen::settings, false);
  EXPECT_TRUE(isMenuOn);
  Visit(FSMState::Church);
  EXPECT_FALSE(isMenuOn);
}

TEST_F(GameCore, TheNumbersOfAFight) {
  auto fresh = [](auto set) {
    // Each figure starts from the defaults, so no ability is carried over from the one before. The
    // pointer is good until the next call, which resets the player again.
    PlayerData::ResetSingleton();
    PlayerData& p = PlayerData::Instance();
    set(p);
    return &p;
  };
  auto slash = [&](bool blade) {
    return fresh([&](PlayerData& p) { p.SlashStreak = 5, p.isLightningBladeOn = blade; })
        ->TotalDamage({.damageModifier = 2});
  };
  EXPECT_FLOAT_EQ(slash(false), 46);
  EXPECT_FLOAT_EQ(slash(true), 58);
  EXPECT_NEAR(fresh([](PlayerData& p) { p.SlashStreak = 5; })->GetSlashDamagePercentage(), 111.65, 0.01);
  EXPECT_NEAR(fresh([](PlayerData&) {})->LightningStrikeDamage(), 150.64, 0.01);
  EXPECT_NEAR(fresh([](PlayerData& p) { p.SlashStreak = 4; })->LightningStrikeDamage(), 166.07, 0.01);
  EXPECT_FLOAT_EQ(fresh([](PlayerData& p) {
    p.isFortificationOn = p.isSlowDown = true, p.parryBufferStack = p.slowDownStack = 2, p.slowDownEffectness = 0.1f;
  })->currentEnergyReg(), 30.8f);
  EXPECT_FLOAT_EQ(
      fresh([](PlayerData& p) { p.isHealthRegOn = p.isLightningBladeOn = p.isFortificationOn = true; })->curMaxEnergy(),
      10);

  PlayerData& hurt = *fresh([](PlayerData& p) { p.defense = 0.2f, p.isIce = true, p.iceEffectness = 0.5f; });
  hurt.TakeDamage(50);
  // Defense takes off a fifth and ice adds half: 50 * 0.8 * 1.5 = 60, which brings 100 down to 40.
  EXPECT_FLOAT_EQ(hurt.currentHP, 40);
  hurt.isExecutionOn = true;
  hurt.TakeDamage(50);
  EXPECT_FLOAT_EQ(hurt.currentHP, 40) << "nothing hurts during an execution";
}

}  // namespace
