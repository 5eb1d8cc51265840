/*
 * Runs the Store on the real content and compares what it lists with what the StoryStore holds for
 * the same items and quests. The fixture counts the gained signal, so the tests can tell news from
 * repetition. The cases cover amounts, quest states, the share of progress and a book loaded from
 * very little.
 */
#include <gtest/gtest.h>

#include "engine/core/Files.h"
#include "engine/dialogue/StoryStore.h"
#include "game/core/Store.h"

using namespace engine;
using namespace game;

// The bag, the journal and the quests, with the items and quests of the real game.
class MenusStore : public testing::Test, public Referable {
 protected:
  Services services;
  // The comma adds the content folder before the Store is first asked for. Members are made in the
  // order they are declared, so services has to stay above.
  Store& store = (Files::AddRoot("content"), Store::Instance());
  int gains = 0;

  void SetUp() override { store.gained.Subscribe(this, [this] { ++gains; }); }
  int Number(const char* item) { return int(Use<StoryStore>().ItemField(item, "Number").Number()); }
  QuestState State(const char* quest) { return Use<StoryStore>().GetQuestState(quest); }
};

TEST_F(MenusStore, CoinsAddUpAndOtherThingsDont) {
  // The rows run on one store and build on each other: 995 coins and 10 more stop at 999 instead
  // of 1005, 9 less are 990, and taking 2000 stops at 0. Fish stays at one however many are added.
  struct { const char* item; int add, reduce, left; bool owned; } cases[] = {
      {"Coin", 995, 0, 995, true}, {"Coin", 10, 0, 999, true}, {"Coin", -9, 0, 990, true}, {"Coin", 0, 2000, 0, false},
      {"Fish", 5, 0, 1, true},     {"Fish", 1, 0, 1, true},    {"Fish", 1, 1, 0, false},
  };
  for (auto& c : cases) {
    store.AddItem(c.item, false, c.add, false);
    if (c.reduce) store.ReduceItem(c.item, c.reduce);
    EXPECT_EQ(Number(c.item), c.left) << c.item << " after " << c.add;
    EXPECT_EQ(store.IsItemOwn(c.item), c.owned) << c.item;
    EXPECT_TRUE(store.IsItemAcquired(c.item)) << "once had, always known";
  }
  EXPECT_EQ(store.Items()[11].itemName, "Fish") << "what was used up stays listed";
}

TEST_F(MenusStore, ALineIsNewsOnceAndReopensItsQuest) {
  store.AddQuest("JoesDream", "JoesDream_1", false);
  store.SetQuestSuccess("JoesDream");
  store.AddQuest("JoesDream", "JoesDream_1", false);
  EXPECT_EQ(State("JoesDream"), kSuccess);
  // The repeated line gave no signal and left the success alone; only a new line makes the quest
  // active again.
  EXPECT_EQ(gains, 1);
  store.AddQuest("JoesDream", "JoesDream_2", false);
  EXPECT_EQ(State("JoesDream"), kActive);
  store.AddJournal(1, "Journal2_1", false);
  store.AddJournal(1, "Journal2_1", false);
  store.AddJournal(4, "Journal5_1", false);
  EXPECT_EQ(gains, 3);
  // Journals count from 0 and their quests from 1, so journal 1 opens Journal2.
  EXPECT_EQ(State("Journal2"), kActive);
}

TEST_F(MenusStore, ALostQuestThatIsTakenUpAgainIsNotLostInTheBook) {
  // Returns a copy, so each call shows the lines as they are at that moment.
  auto lines = [this] { return store.Quests().dataArray[size_t(Store::GetQuestIndex("Twins"))].saveData; };
  store.AddQuest("Twins", "Twins_1", false);
  store.AddQuest("Twins", Store::WhyLost("Twins"), false);
  store.SetQuestFailure("Twins");
  store.AddQuest("Twins", "Twins_2", false);
  // The line about the loss is gone, and the new one follows the first directly.
  EXPECT_EQ(lines(), (std::vector<std::string>{"Twins_1", "Twins_2"}));
  store.AddQuest("Twins", Store::WhyLost("Twins"), false);
  EXPECT_EQ(lines().back(), "Twins_Failed") << "lost again: that comes last";
}

TEST_F(MenusStore, OnlyTheRoadCountsAsProgress) {
  EXPECT_EQ(store.GetProgress(), 0);
  store.AddJournal(0, "a", false);
  EXPECT_EQ(store.GetProgress(), 2);
  for (int i = 0; i < 26; ++i)
    store.AddQuest("Cycle", std::to_string(i), false), store.AddQuest("Twins", std::to_string(i), false);
  // 27 of 54 lines make 50: the journal's one and 26 of the 52 added here.
  EXPECT_EQ(store.GetProgress(), 50);
  for (int i = 0; i < 99; ++i) store.AddQuest("Farewell", std::to_string(i), false);
  EXPECT_EQ(store.GetProgress(), 100);
}

TEST_F(MenusStore, ALoadedBookIsWholeHoweverLittleWasSaved) {
  store.AddItem("Katana", false, 1, false);
  store.AddJournal(0, "Journal1_1", false);
  Data story = Use<StoryStore>().Save();
  store.ClearData();
  EXPECT_EQ(store.Items()[1].itemName, "");
  Use<StoryStore>().Load(story);
  // No items are handed over here; the Katana comes from the story, which therefore has to be
  // loaded first.
  store.Load({{{{"Journal1_1"}}}}, {}, {{true}, {}, {}});
  EXPECT_EQ(store.Items()[1].itemName, "Katana");
  EXPECT_EQ(store.Items()[0].itemName, "Coin") << "listed before there are any";
  EXPECT_TRUE(store.badges.newItemArrayBool[0]);
  // Neither this journal nor the quest below was in what was loaded, yet both must have a place to
  // write to.
  store.AddJournal(3, "Journal4_1", false);
  store.AddQuest("Farewell", "Farewell_1", false);
  EXPECT_EQ(store.GetProgress(), 6) << "three lines of 54";
}
