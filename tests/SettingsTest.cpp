/*
 * Runs the settings, save and talk screens on the game's own content, with a scratch folder for
 * what is written. Start builds a whole new game on the same folder, so a test can change
 * something, start again and see what was kept. Between steps, Wait and Press let frames pass,
 * since screens and keys are handled frame by frame.
 */
#include <gtest/gtest.h>

#include <filesystem>

#include "engine/app/Application.h"
#include "engine/audio/Audio.h"
#include "engine/core/Files.h"
#include "engine/core/Signals.h"
#include "engine/data/LuaData.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/frame/Frame.h"
#include "engine/objects/Blueprint.h"
#include "engine/saves/Preferences.h"
#include "engine/saves/Saves.h"
#include "engine/text/Texts.h"
#include "game/core/FSM.h"
#include "game/flow/ConversationManager.h"
#include "game/menus/CustomKeystroke.h"
#include "game/menus/KeyboardTalk.h"
#include "game/menus/SaveScreen.h"
#include "game/menus/SettingsManager.h"
#include "game/menus/SettingsPages.h"
#include "game/saves/SaveLoadManager.h"
#include "tests/ScratchFolder.h"

using namespace engine;
using namespace game;

namespace {

// The settings and the saves as they are shipped, started as often as a test wants on one folder.
class Settings : public testing::Test {
 protected:
  ScratchFolder folder;
  std::unique_ptr<Services> game;

  void SetUp() override { Start(); }
  // Nobody hears that the game before ended: it was killed.
  void Start() {
    // The old game has to be gone before the new one is made. The assignment alone would build the
    // new Services first and drop the old ones afterwards, so both would exist for a moment.
    game.reset();
    game = std::make_unique<Services>();
    // A talk with two answers that leave different numbers in the story, so a test can tell which
    // was chosen, and 0 means none.
    folder.Write("try.talk",
                 "conversation \"Try\"\nMeelia: Well?\n  > One.\n      do Set(\"Chosen\", 1)\n  > Two.\n      do "
                 "Set(\"Chosen\", 2)\n");
    Files::AddRoot(folder), Files::AddRoot("content"), Files::AddRoot(BUILT "/content");
    Saves::SetFolder(folder), Preferences::SetFolder(folder);
    SaveLoadManager::Instance().Awake();
    for (const char* prefab : {"characters/Talk", "menus/settings", "menus/saves"})
      Blueprint::Build(LoadLua(std::string(prefab) + ".prefab.lua"), prefab);
    Wait(0.1);
  }
  void Wait(double seconds) {
    // Goes by the engine's real time and not by a number of frames, so it steps as often as the
    // given seconds need.
    for (double end = Time::realNow + seconds; Time::realNow < end;) StepFrame();
  }
  void Press(const std::string& key) {
    // Down and up get a frame each. Pushed within one frame, the press could be over before a
    // screen looks at it.
    for (bool down : {true, false}) Input::PushButton(key, down), StepFrame();
  }
  static std::string KeyOf(const char* action) { return Input::Get("InGame", action).bindings[0].path; }
  // There must be a SaveScreen already, as the result is used without a check; Start builds the
  // menus before a test begins.
  static SaveScreen& Page() { return *First<SaveScreen>(); }
};

}  // namespace

TEST_F(Settings, AreThereAfterACrash) {
  SettingsManager* settings = &SettingsManager::Instance();
  settings->ToggleSettings();
  for (int i = 0; i < 6; ++i) settings->Change(SubtitleSelection::Master, -1);
  settings->Change(SubtitleSelection::SubtitleSize, 1);
  // Read after the master volume was lowered, so that the next change shows the effect of the
  // ambience setting alone.
  float effects = Audio::Volume("bus:/Master/SFX"), ambience = Audio::Volume("bus:/Master/Ambience");
  settings->Change(SubtitleSelection::Ambience, -1);
  EXPECT_LT(Audio::Volume("bus:/Master/Ambience"), ambience);
  EXPECT_EQ(Audio::Volume("bus:/Master/SFX"), effects);
  settings->Change(SubtitleSelection::Language, -1);
  // The setting now waits for a key. Q belongs to LightningStrike, so the two swap:
  // LightningStrike gets "1", and after the restart Skill1 still has "Q".
  settings->Act(SubtitleSelection::HealingKey);
  Press("Q");
  EXPECT_EQ(KeyOf("LightningStrike"), "1") << "a key that was taken changes places with the old one";
  // The next Start ends the game without a word, so whatever should survive has to be on disk by
  // the end of this second.
  Wait(1);

  Start();
  EXPECT_NEAR(SettingsManager::Instance().GetMenuSettings().masterVolume, 0.5, 0.001);
  EXPECT_NEAR(SettingsManager::Instance().GetMenuSettings().subtitleSize, 0.25, 0.001);
  EXPECT_EQ(Texts::Language(), "zh_CN");
  EXPECT_EQ(KeyOf("Skill1"), "Q");
}

// Values out of range go to the nearest bound: -7 becomes 0 and 900 becomes 1. An unknown language
// becomes "en".
TEST_F(Settings, FromAnOddFileAreBroughtIntoBounds) {
  Data kept = Data::Table();
  kept.Set("subtitleSize", -7.0);
  kept.Set("masterVolume", 900.0);
  ASSERT_EQ(Saves::WriteRecord(GameSettings::GLOBAL_SETTINGS_SAVESLOT, "MenuSettingsSaver", kept), "");
  Preferences::Set("language", "xx");
  // One line for each binding: group, action and index, then the key. The first key does not
  // exist, so Skill1 keeps its own, which is 1. That makes the second line a clash, and
  // LightningStrike has to stay on Q.
  Preferences::Set("rebinds", "InGame/Skill1/0=Nonesuch\nInGame/LightningStrike/0=1");
  std::string key = KeyOf("Skill1");
  Start();
  EXPECT_EQ(Texts::Language(), "en");
  EXPECT_EQ(KeyOf("Skill1"), key);
  EXPECT_EQ(KeyOf("LightningStrike"), "Q") << "one key would do two things";
  EXPECT_EQ(SettingsManager::Instance().GetMenuSettings().subtitleSize, 0) << "the words would stand on their heads";
  EXPECT_EQ(SettingsManager::Instance().GetMenuSettings().masterVolume, 1);
}

TEST_F(Settings, BeginInTheLanguageOfTheDesktop) {
  const std::pair<const char*, const char*> cases[] = {
      {"zh_TW.UTF-8", "zh"}, {"zh_HK", "zh"}, {"zh_CN.UTF-8", "zh_CN"}, {"de_DE.UTF-8", "en"}, {"C", "en"}};
  // These variables would hold over LANG, so they must be gone before the cases can be told apart
  // by LANG alone.
  for (const char* other : {"LANGUAGE", "LC_ALL", "LC_MESSAGES"}) unsetenv(other);
  for (auto& [desktop, language] : cases) {
    setenv("LANG", desktop, 1);
    EXPECT_EQ(SettingsManager::AutoDetectLanguage(), language) << desktop;
  }
  // This variable may list several languages in order of preference; the first, zh_TW, decides
  // here, although LANG still says "C".
  setenv("LANGUAGE", "zh_TW:en", 1);
  EXPECT_EQ(SettingsManager::AutoDetectLanguage(), "zh") << "this variable holds over the others";
  unsetenv("LANGUAGE");
}

// The language is compared when the screen closes, not at each step. One step there and one back
// send nothing; a single step is heard once, and only after the second ToggleSettings.
TEST_F(Settings, ReachTheGameWhenTheirScreenCloses) {
  struct Listener : Referable {
    int count = 0;
    void Hear(const LanguageChange&) { ++count; }
  } listener;
  Subscribe<LanguageChange>(&listener, &Listener::Hear);
  SettingsManager& settings = SettingsManager::Instance();
  settings.ToggleSettings();
  settings.Change(SubtitleSelection::Language, 1);
  settings.Change(SubtitleSelection::Language, -1);
  settings.ToggleSettings();
  EXPECT_EQ(listener.count, 0) << "there and back is no change";
  settings.ToggleSettings();
  settings.Change(SubtitleSelection::Language, 1);
  EXPECT_EQ(listener.count, 0);
  settings.ToggleSettings();
  EXPECT_EQ(listener.count, 1);
}

TEST_F(Settings, AreAskedBeforeAGameIsLostWithItsWindow) {
  SettingsManager& settings = SettingsManager::Instance();
  // Asks as the window does: whoever wants the game to stay open sets the flag, and without an
  // objection it closes.
  auto closes = [] {
    bool stays = false;
    Application::Closing()(stays);
    return !stays;
  };
  for (FSMState nothingToLose : {FSMState::Entry, FSMState::MainMenu}) {
    FSM::Instance().curStateEnum = nothingToLose;
    EXPECT_TRUE(closes()) << NameOf(nothingToLose);
  }
  FSM::Instance().curStateEnum = FSMState::ToWindMill;
  EXPECT_FALSE(closes());
  // Leaving the question also forgets the first attempt. The next attempt is therefore refused
  // again, and only the one directly after it goes through.
  settings.OnKey(Key::Exit);
  EXPECT_FALSE(settings.IsOpen()) << "who says no goes on where he was";
  EXPECT_FALSE(closes());
  EXPECT_TRUE(closes()) << "who closes it twice means it";
}

TEST_F(Settings, ASaveThatFailsLeavesTheOldOneWhole) {
  ASSERT_EQ(SaveLoadManager::Instance().Save(0), "");
  std::filesystem::path slot = folder / "slot-0.json";
  auto before = std::filesystem::file_size(slot);
  std::filesystem::create_directory(
      folder / ("slot-0.json." + std::to_string(getpid()) + ".new"));  // stands in the way of the new file
  // From here the test goes the player's way, through the page and its keys, because the failure
  // has to reach the screen and not just the return value. The next Enter puts the warning away.
  Page().OpenSaveSlot(true);
  Page().Save(0);
  Page().OnKey(Key::Left), Page().OnKey(Key::Enter);
  EXPECT_TRUE(Page().ISWarningPanelOn()) << "it has to be said";
  EXPECT_EQ(std::filesystem::file_size(slot), before);
  Page().OnKey(Key::Enter);
  EXPECT_FALSE(Page().ISWarningPanelOn());
}

TEST_F(Settings, KeptGamesTellTheirTimes) {
  // Parts of a second are cut off: 3725.9 is one hour, two minutes and five seconds. Hours run on
  // past a day, so 90000 gives 25, and the display stops at 999:59:59. The last case is also more
  // than a 32-bit int can hold.
  for (auto [seconds, text] : std::initializer_list<std::pair<float, const char*>>{
           {0, "00:00:00"}, {3725.9f, "01:02:05"}, {90000, "25:00:00"}, {3e9f, "999:59:59"}})
    EXPECT_EQ(SaveScreen::PlayTime(seconds), text);
  // Odd numbers are days and even ones nights, two to a day: 12 is the night of day 6. Outside 1
  // to 12 the text is empty.
  for (auto [line, text] : std::initializer_list<std::pair<int, const char*>>{
           {0, ""}, {1, "Day 1"}, {2, "Night 1"}, {12, "Night 6"}, {13, ""}})
    EXPECT_EQ(SaveScreen::GetDay(line), text);
}

TEST_F(Settings, KeysAnswerInTalksButNotByAccident) {
  Create("talks")->Add<ConversationManager>();
  Create("keys")->Add<KeyboardTalk>();
  Dialogue::Start("Try");
  auto chosen = [] { return Use<StoryStore>().Int("Chosen"); };
  auto press = [this](Key key) { KeyboardScreens::Press(key), Wait(0.1); };
  // Waits until the answers are there, but for 100 rounds at the longest, so that a talk that does
  // not come up fails the test instead of hanging it.
  for (int i = 0; i < 100 && (!Dialogue::Current() || Dialogue::Current()->responses.empty()); ++i) Wait(0.02);
  // Comes right after the answers appeared and must not choose one. After another 0.7 seconds the
  // keys count, and two steps down and Enter take the second answer.
  press(Key::Enter);
  EXPECT_EQ(chosen(), 0) << "who reads on quickly has not answered";
  Wait(0.7);
  press(Key::Down), press(Key::Down), press(Key::Enter);
  EXPECT_EQ(chosen(), 2);
}

TEST(KeyRepeat, GetsFasterUpToItsStage) {
  KeyRepeat key;
  std::vector<double> fired;
  for (int step = 0; step < 2000; ++step)
    if (key.Step(true, 5, 0.001)) fired.push_back(step * 0.001);
  // The gaps shrink from 1/2 second over 1/3, 1/4 and 1/5 to 1/6, and at stage 5 they stay there:
  // 1.28, 1.45, 1.62. Steps of a millisecond add small errors, hence the tolerance.
  const double expected[] = {0, 0.5, 0.83, 1.08, 1.28, 1.45, 1.62};
  ASSERT_GE(fired.size(), std::size(expected));
  for (size_t i = 0; i < std::size(expected); ++i) EXPECT_NEAR(fired[i], expected[i], 0.02) << i;
  key.Step(false, 5, 0.001);
  EXPECT_TRUE(key.Step(true, 5, 0.001)) << "let go and pressed again, it fires at once";
}
