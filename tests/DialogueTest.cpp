/*
 * Runs small talks written in this file through the dialogue player and compares what was heard
 * with what should have been. Lines, endings and the calls of scripts to Push go into one list in
 * the order in which they happen, so a single comparison checks both content and order. Time moves
 * when a test steps it, and a step also clicks the line away. The last test leaves the player out
 * and checks where the parser reports its errors.
 */
#include <gtest/gtest.h>

#include "engine/core/Files.h"
#include "engine/core/Time.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/objects/References.h"
#include "engine/text/Texts.h"
#include "tests/ScratchFolder.h"

using namespace engine;

// The marks after # tie a line to its translation in a.zh.talk. Conditions read the story store,
// where a number that was never set counts as 0, so the answer that asks for Strength starts out
// hidden.
constexpr char kTalks[] = R"(
conversation "Door"
Vasco: The door is locked.                       #a1
  > Break it.  [if Int("Strength") >= 3]         #a2
      do Push(2.9, "hard")
      Vazev: Stand back.                         #a3
  > Leave it.  [exit]                            #a4
      end
wait 0.1
do Set("Door.Open", true)

conversation "Branches"
if Int("Stage") > 5
  Vasco: Late.
else
  Vasco: Early.
label again
do Set("Stage", Int("Stage") + 1)
if Int("Stage") < 3
  -> again
Vasco: What kept you?  [if Int("Stage") > 9]     #b1
Vasco: Done.

conversation "Crossroads"
Vasco: Left or right?
  > Left.
    Vasco: Left it is.
  > Right. [if Bool("RightIsOpen")]
    Vasco: Right it is.
  > Neither.  [if Bool("RightIsOpen")]  [exit]
    Vasco: Then stay.
do Set("Walked", Int("Walked") + 1)

conversation "Circle"
label here
-> here

conversation "Wrong"
do Nobody(1)
do Push(0/0, "x")
do error("no")
do while true do end
Vasco: Still here.
)";

class DialogueTest : public testing::Test, public Referable {
 protected:
  Services services;
  ScratchFolder folder;
  std::vector<std::string> heard;
  void SetUp() override {
    folder.Write("a.talk", kTalks);
    // One line ends in \r\n and the other in \n; both have to come out without a stray character.
    // #a3 and #a4 are left untranslated.
    folder.Write("a.zh.talk", "#a1 門鎖著。\r\n#a2 撞開它。\n");
    Files::AddRoot(folder);
    Dialogue::Line().Subscribe(this, &DialogueTest::OnLine);
    Dialogue::Ended().Subscribe(this, &DialogueTest::OnEnd);
    Dialogue::Register("Push", this, &DialogueTest::Push);
  }
  void OnLine(const Dialogue::State& state) { heard.push_back(state.text); }
  // Tells apart a talk that hands over to a waiting one ("next") from the last one ("end").
  void OnEnd() { heard.push_back(Dialogue::IsActive() ? "next" : "end"); }
  void Push(int force, std::string how) { heard.push_back("push" + std::to_string(force) + how); }
  // Time advances before the player steps, so that waits in a script run down; the click follows
  // the step and leads on to the next line.
  void Steps(int count, bool reads = true) {
    for (int i = 0; i < count; ++i) {
      Time::Advance();
      Use<Dialogue>().Step();
      if (reads) Dialogue::Continue();
    }
  }
  // Empties the list as it returns it, so each comparison sees what happened since the one before.
  std::vector<std::string> Heard() { return std::exchange(heard, {}); }
};
using Words = std::vector<std::string>;

TEST_F(DialogueTest, AnswersHideByConditionAndLeadOn) {
  Dialogue::Start("Door");
  EXPECT_TRUE(Heard().empty());
  Steps(3);
  EXPECT_EQ(Dialogue::Current()->responses.size(), 1u);
  // Strength is raised between two plays of the same talk; the call to Heard throws away what the
  // first play left in the list.
  Dialogue::StopAll();
  Use<StoryStore>().Set("Strength", 3);
  Heard();
  Dialogue::Start("Door");
  Steps(3);
  ASSERT_EQ(Dialogue::Current()->responses.size(), 2u);
  // With Strength 3 the first answer is "Break it.", whose script calls Push(2.9, "hard"). The
  // fraction is cut off on the way to an int, hence "push2hard".
  Dialogue::Choose(0);
  Steps(3);
  // The talk is now in its "wait 0.1", so the order behind it must not have run yet.
  EXPECT_FALSE(Use<StoryStore>().Bool("Door.Open"));
  Steps(10);
  EXPECT_TRUE(Use<StoryStore>().Bool("Door.Open"));
  EXPECT_EQ(Heard(), (Words{"The door is locked.", "push2hard", "Stand back.", "end"}));
}

TEST_F(DialogueTest, TwoStartedInOneFrameBothPlay) {
  Dialogue::Start("Branches");
  Dialogue::Start("Branches");
  // Set after both starts but before the first step: conditions are read when a talk gets to them.
  // The first talk raises Stage to 7 and the second to 8, so both are above 5 and say "Late."
  Use<StoryStore>().Set("Stage", 6);
  Steps(12);
  EXPECT_EQ(Heard(), (Words{"Late.", "Done.", "next", "Late.", "Done.", "end"}));
}

TEST_F(DialogueTest, WrongScriptsNeitherStopTheTalkNorTheGame) {
  Dialogue::Start("Nowhere");
  EXPECT_FALSE(Dialogue::IsActive());
  Dialogue::Start("Wrong");
  // Circle jumps to itself without a word. It has to be cut off, or the step would not return;
  // what is heard of it is its end.
  Dialogue::Start("Circle");
  Steps(6);
  EXPECT_EQ(Heard(), (Words{"Still here.", "next", "end"}));
}

TEST_F(DialogueTest, APauseHoldsLinesAndClicks) {
  Dialogue::Start("Branches");
  Dialogue::Pause(Dialogue::kPanel, true);
  // The clicks in these five steps must be lost, not saved up: after the pause a single step
  // brings the first line and no more.
  Steps(5);
  EXPECT_TRUE(Heard().empty());
  Dialogue::Pause(Dialogue::kPanel, false);
  Steps(1);
  EXPECT_EQ(Heard(), (Words{"Early."}));
}

TEST_F(DialogueTest, AnswersLeadBehindTheMenuWhateverIsHidden) {
  Dialogue::Start("Crossroads");
  Steps(3);
  Dialogue::Choose(1);  // not offered now
  EXPECT_EQ(Dialogue::Current()->responses.size(), 1u);
  // The listener gets the list of answers itself and empties it. With nothing to choose, the talk
  // goes on behind the menu, so Walked becomes 1; the first play was stopped before it got there.
  Dialogue::ResponseMenu().Subscribe(this, std::function([](std::vector<Response>& responses) { responses.clear(); }));
  Dialogue::StopAll();
  Dialogue::Start("Crossroads");
  Steps(3);
  EXPECT_FALSE(Dialogue::IsActive());
  EXPECT_EQ(Use<StoryStore>().Int("Walked"), 1);
}

TEST_F(DialogueTest, ATalkCanBeEndedByWhoeverHearsIt) {
  // The line is stopped from inside its own notification. StopAll also drops the waiting Branches,
  // so "end" is heard once and no "next".
  Dialogue::Line().Subscribe(this, std::function([](const Dialogue::State&) { Dialogue::StopAll(); }));
  Dialogue::Start("Crossroads");
  Dialogue::Start("Branches");
  Steps(5);
  EXPECT_EQ(Heard(), (Words{"Left or right?", "end"}));
}

TEST_F(DialogueTest, TheLineAndItsAnswersAreShownAgainInAnotherLanguage) {
  Use<StoryStore>().Set("Strength", 3);
  Dialogue::Start("Door");
  Steps(3);
  Texts::SetLanguage("zh");
  Heard();
  Dialogue::ShowAgain();
  EXPECT_EQ(Heard(), (Words{"門鎖著。"}));
  EXPECT_EQ(Dialogue::Current()->responses[0].text, "撞開它。");
  EXPECT_EQ(Dialogue::Current()->responses[1].text, "Leave it.") << "not translated yet";
}

TEST_F(DialogueTest, NumbersWithoutEndReachNobody) {
  enum Side { kLeft, kRight };
  Dialogue::Register("Turn", this, [this](Side) { heard.push_back("turned"); });
  auto& lua = Use<Dialogue>().Lua();
  // Infinity, not-a-number and 1e300 have no int value, and converting them would be undefined
  // behaviour in C++. Such calls are dropped whole, and Stage keeps its 0.
  for (const char* order : {"Turn(1/0)", "Turn(0/0)", "Turn(1e300)", "Push(1/0)", "Set('Stage', 0/0)"})
    lua.Run(order, "here");
  EXPECT_TRUE(Heard().empty());
  EXPECT_EQ(Use<StoryStore>().Int("Stage"), 0);
  lua.Run("Turn(1)", "here");
  EXPECT_EQ(Heard(), (Words{"turned"}));
}

TEST_F(DialogueTest, AFunctionTakesAnObjectByItsPath) {
  Ref<Object> table = Create("Table"), lamp = Create("Lamp", table);
  std::vector<Ref<Object>> lit;
  Dialogue::Register("Light", this, [&lit](const Ref<Object>& object) { lit.push_back(object); });
  auto& lua = Use<Dialogue>().Lua();
  lua.Run("Light('Table/Lamp')", "here");
  lua.Run("Light('Nowhere')", "here");
  ASSERT_EQ(lit.size(), 1u) << "what isn't there is said in the log, and nothing is lit";
  EXPECT_EQ(lit[0], lamp);
}

TEST_F(DialogueTest, AFunctionThatTakesAnothersNameGivesItBack) {
  auto& lua = Use<Dialogue>().Lua();
  // The first round withdraws the function before its owner dies, the second lets the owner die
  // without a word. Either way the fixture's Push has to answer again.
  for (bool isWithdrawn : {true, false}) {
    struct Scene : Referable {};
    auto scene = std::make_unique<Scene>();
    Dialogue::Register("Push", scene.get(), [this](int, std::string) { heard.push_back("its own"); });
    lua.Run("Push(1, 'a')", "here");
    if (isWithdrawn) Dialogue::Unregister("Push", scene.get());
    scene.reset();
    lua.Run("Push(2, 'b')", "here");
    EXPECT_EQ(Heard(), (Words{"its own", "push2b"}));
  }
}

TEST(ScriptTest, SaysWhereAScriptIsWrong) {
  struct { const char* text; int line;
  } cases[] = {{"Vasco: Hm.\n    Vasco: Hm?", 2},
               {"Vasco: Hm.\n  > Go. [unless rain]", 2},
               {"-> nowhere", 1},
               {"Vasco", 1},
               {"\tVasco: Hm.", 1},
               {"", 1},
               {"if true\n  Vasco: Hm.\n Vasco: Hm?", 3}};
  for (auto& [text, line] : cases) {
    std::vector<std::string> lines;
    std::istringstream in(text);
    for (std::string one; std::getline(in, one);) lines.push_back(one);
    std::vector<ScriptError> errors;
    ParseScript("Talk", "a.talk", lines, 1, errors);
    ASSERT_FALSE(errors.empty()) << text;
    EXPECT_EQ(errors[0].line, line) << text;
  }
}
