/*
 * Writes small conversations into a scratch folder and lets the writers' tools read them: the
 * check for slips, the lists of story numbers and orders, the naming of lines and the random
 * reader. Problems are collected in one shared list, which the tests read after CheckTalks. Places
 * are given as file and line, so the expected numbers depend on the line breaks in the texts.
 */
#include <gtest/gtest.h>

#include <fstream>

#include "engine/core/Files.h"
#include "engine/data/Problems.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/dialogue/Talks.h"
#include "engine/writing/LineIds.h"
#include "engine/writing/Orders.h"
#include "engine/writing/Rehearsal.h"
#include "engine/writing/StoryNumbers.h"
#include "engine/writing/TalkCheck.h"
#include "tests/ScratchFolder.h"

using namespace engine;

// Content with one file of conversations and two people in it.
class WritingTest : public testing::Test {
 protected:
  Services services;
  ScratchFolder folder;
  void Write(const std::string& talks) {
    folder.Write("a.talk", talks);
    folder.Write("actors.lua", "return { { name = 'Vasco' }, { name = 'Vazev' } }");
    Files::AddRoot(folder);
  }
  // Reads the file back from the disk, to see what a tool has written into it.
  std::string Heard() const {
    std::ifstream in(folder / "a.talk");
    return {std::istreambuf_iterator<char>(in), {}};
  }
};

struct Slip { const char* talk; const char* place; const char* words; };
// GoogleTest prints a parameter through this function, so a failing case is named by its words.
void PrintTo(const Slip& slip, std::ostream* out) { *out << slip.words; }
class SlipTest : public WritingTest, public testing::WithParamInterface<Slip> {};

TEST_P(SlipTest, IsNamedWithItsLine) {
  Write(std::string("conversation \"Talk\"\nVasco: Good evening.  #a1\n") + GetParam().talk);
  Referable owner;
  // Known with a whole number as its argument, which makes the call with a text in one of the
  // cases a slip.
  Dialogue::Register("ChangeScene", &owner, [](int) {});
  KnownNames game;
  game.AddFunction("ShowWindow");
  game.AddGift("AddCoin");
  CheckTalks(game);
  // Exactly one: a slip may not draw further complaints after it, and the lines below read entry
  // 0.
  ASSERT_EQ(Problems::All().size(), 1u);
  EXPECT_EQ(Problems::All()[0].file, GetParam().place);
  EXPECT_NE(Problems::All()[0].Line().find(GetParam().words), std::string::npos) << Problems::All()[0].Line();
}

INSTANTIATE_TEST_SUITE_P(
    Talks, SlipTest,
    testing::Values(Slip{"Vaso: Good evening.  #a2", "a.talk:3", "Vaso"},
                    Slip{"Vasco: Good evening.  #a1", "a.talk:3", "#a1"},
                    Slip{"do Set(\"Day\", 1", "a.talk:3", "expected"},
                    Slip{"do ChangeScene(\"Dungeon\")", "a.talk:3", "ChangeScene"},
                    Slip{"do ShowWindow(true)\ndo ShowWindw(false)", "a.talk:4", "ShowWindow"},
                    Slip{"do AddCoin(1)", "a.talk:3", "each time"},
                    Slip{"if Once(\"Paid\")\n  do AddCoin(1)\nelse\n  do AddCoin(1)", "a.talk:6", "each time"},
                    Slip{"if not Once(\"Paid\")\n  do AddCoin(1)\n  end\ndo AddCoin(1)", "a.talk:4", "each time"},
                    Slip{"> Take it.  [if Once(\"Paid\")]  #a2\n  end", "a.talk:3", "more than once"},
                    Slip{"do Stage = 3", "a.talk:3", "Set"},
                    Slip{"if Int(\"Day\")\n  Vazev: Good evening.  #a2", "a.talk:3", "always true"},
                    Slip{"label hall\n  > Out.  #a2\n    -> hall", "a.talk:4", "never comes to an end"},
                    Slip{"do Set(\"TheKey.isFound\", true)\nif Bool(\"TheKey.isFond\")\n  end", "a.talk:4", "isFound"},
                    Slip{"do ShowWindow(true)\ndo ShowWidnow(false)", "a.talk:4", "ShowWindow"},
                    Slip{"if Bool(\"Late\")\n  Vazev: Late.  #a2\nelse\n  Vazev: Early.  #a3\n  > Go.  #a4\n    end",
                         "a.talk:7", "only with the else"}));

TEST_F(WritingTest, TranslatorsKeepToTheirGlossaryAndToTheirMarks) {
  folder.Write("glossary.lua", "return { { en = 'Inn', zh = '旅店', never = { zh = { '客棧' } } } }");
  // The first line uses a word the glossary forbids, the second ends in a narrow exclamation mark
  // instead of a wide one, and the third is right. Hence two problems.
  folder.Write("a.zh.talk", "#a1 客棧！\n#a2 冷靜地去!\n#a3 旅店關了。\n");
  Write("conversation \"Talk\"\nVasco: The inn!  #a1\nVasco: Calmly!  #a2\nVasco: The inn is shut.  #a3\n");
  CheckTalks({});
  ASSERT_EQ(Problems::All().size(), 2u);
  EXPECT_EQ(Problems::All()[0].Line(), "a.talk: zh #a1: 客棧 is called 旅店 here");
  EXPECT_EQ(Problems::All()[1].place, "zh #a2");
}

TEST_F(WritingTest, UnfinishedThingsAreCountedAndNoMistakes) {
  Write(
      "conversation \"Talk\"\ndo OpenTheGate(true)\nVasco: Good evening.\nif Int(\"Moon\") > 2\n  do Set(\"Sun\", "
      "1)\n");
  std::map<std::string, size_t> counts;
  // Adds up the names under the first name of their part. A part without names still makes the
  // entry "" with 0, which is why that stands in the expected map.
  for (auto& part : CheckTalks({})) counts[part.names.empty() ? "" : part.names[0]] += part.names.size();
  EXPECT_TRUE(Problems::All().empty());
  EXPECT_EQ(counts, (std::map<std::string, size_t>{
                        {"", 0}, {"OpenTheGate", 1}, {"Talk", 1}, {"Moon", 1}, {"Sun", 1}, {"a.talk:3", 1}}));
}

TEST_F(WritingTest, ANumberOfTheStoryIsFoundWithWhoSetsItAndWhoAsks) {
  folder.Write("Square.scene.lua",
               "local stage = \"Int('Road.East')\" return { rules = { { when = stage .. ' >= 20' } } }");
  // RoadXEast differs from Road.East only at the dot; a search that took the dot for any character
  // would find its 30 as well.
  Write("conversation \"Talk\"\nif Within(\"Road.East\", 10, 19)\n"
        "  do Set(\"Road.East\", 20)\ndo Set(\"RoadXEast\", 30)\n");
  auto numbers = ReadStoryNumbers("Road.East");
  // Asked before the lookups below, because looking up a missing number in a map would add it.
  EXPECT_EQ(numbers.size(), 3u);
  EXPECT_EQ(numbers[10].asked, std::set<std::string>{"a.talk:2"});
  EXPECT_EQ(numbers[20].set, std::set<std::string>{"a.talk:3"});
  EXPECT_EQ(numbers[20].asked, std::set<std::string>{"Square.scene.lua"});
}

TEST_F(WritingTest, AnOrderIsThereByItsRegistrationAndExplainedByItsCode) {
  Referable owner;
  for (const char* name : {"Appear", "Fade", "Dead", "Unexplained"}) Dialogue::Register(name, &owner, [] {});
  folder.Write("game/Orders.cpp", R"code(
  order("Appear", +[](Ref<Object> part, float seconds) { Appear(part, seconds); });
  // To a part of its strength:
  // one sees what is behind it.
  order("Fade", +[](Ref<Object> part, float strength, float seconds) { Appear(part, seconds, strength); });
  tell("Dead", [] { FSM::Instance().Switch(FSMState::Dead); });
  order("Nobody", [](int registered) {});)code");
  auto orders = ReadOrders(folder / "game");
  // The four registered names count: Unexplained is there without any code, and Nobody is left out
  // although the code names it.
  EXPECT_EQ(orders.size(), 4u);
  EXPECT_EQ(orders["Appear"].about, "");
  EXPECT_EQ(orders["Fade"].takes, "part, strength, seconds");
  // The two comment lines above the order are joined into one sentence, and they belong to Fade
  // alone: Appear before them has none.
  EXPECT_EQ(orders["Fade"].about, "To a part of its strength: one sees what is behind it.");
  EXPECT_EQ(orders["Dead"].takes, "");
}

TEST_F(WritingTest, NewLinesGetIdsAndOldOnesKeepTheirs) {
  Write("conversation \"One\"\nVasco: Hm.  #c7\nVazev: Hm?\n  > Well.\n\nconversation \"Two\"\nVasco: Hm!\n");
  // Three lines lack an id. In the first conversation they go on from #c7 with #c8 and #c9; the
  // second has none to follow and begins with #a1.
  EXPECT_EQ(NameAllLines(), 3);
  std::string text = Heard();
  for (const char* id : {"Hm.  #c7\n", "#c8\n", "#c9\n", "#a1\n"})
    EXPECT_NE(text.find(id), std::string::npos) << id << text;
  // Drops the conversations already read, so that the second pass starts from the file as it is
  // now and finds nothing left to name.
  services.Drop<Talks>();
  EXPECT_EQ(NameAllLines(), 0);
}

TEST_F(WritingTest, ARandomReaderFindsWhatNobodyCanReach) {
  Write(
      "conversation \"Talk\"\nVasco: Left?\n  > Yes.\n    Vasco: Fine.\n  > No. [if Int(\"Age\") > 40]\n    Vasco: "
      "Then not.\n"
      "if Int(\"Age\") > 4 and Int(\"Age\") < 3\n  Vasco: Both.\ndo error(\"Hm\")\n");
  RandomReading reading = ReadAtRandom(50);
  // The error stands on the last line, which each of the 50 readings reaches whatever it chose
  // before.
  EXPECT_EQ(reading.faults, 50);
  EXPECT_EQ(reading.unread, std::vector<std::string>{"a.talk:8"});
}
