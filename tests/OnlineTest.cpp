/*
 * Runs the game's online side against small local servers and looks at what is sent, shown and
 * remembered. The fixture answers as the statistics service would; Start builds a fresh game
 * around an address, and Until steps frames until a reply has had its effect. The server and its
 * records outlive a restarted game, which is how a test sees that an answer is not sent twice.
 * Other tests cover silent and very long replies, the plain web requests, and when advertisements
 * are loaded and shown.
 */
#include <gtest/gtest.h>

#include <chrono>

#include "engine/canvas/Canvas.h"
#include "engine/canvas/Label.h"
#include "engine/core/Files.h"
#include "engine/core/Time.h"
#include "engine/data/LuaData.h"
#include "engine/frame/Frame.h"
#include "engine/objects/Blueprint.h"
#include "engine/objects/References.h"
#include "engine/saves/Preferences.h"
#include "game/core/FSM.h"
#include "game/online/AdMobManager.h"
#include "game/online/GlobalStatistics.h"
#include "game/online/WebRequests.h"
#include "tests/LocalServer.h"
#include "tests/ScratchFolder.h"

using namespace engine;
using namespace game;

namespace {

// The statistics as the game has them, with a server that counts three answers to question 12 and can be told to fail.
class Online : public testing::Test {
 protected:
  ScratchFolder folder;
  std::unique_ptr<Services> game;
  // What the server has stored for the player. It stays when Start makes a new game, so the second
  // game finds the answers of the first.
  std::string records = "{}", failing;
  // Words are looked for in path and body together and the first match wins, so the order of these
  // lines decides what a request means.
  LocalServer server{[this](const LocalServer::Asked& asked) -> std::string {
    auto has = [&](const char* word) { return (asked.path + asked.body).find(word) != std::string::npos; };
    if (!failing.empty() && has(failing.c_str())) return "HTTP/1.1 500 No\r\nConnection: close\r\n\r\n";
    if (has("/login")) return R"({ "ticket": "t1" })";
    if (has("/records")) return records;
    if (has("/title")) return R"({ "numStateShowInter": "2" })";
    // Stores the answer as it replies, so a later request for /records already contains it.
    if (has("SendPlayerDecision")) return records = R"({ "questionDecision12": "2" })";
    if (has("FeedPlayerStatisticsData")) return R"({ "result": { "questionDecision12": { "decision1": 4, "decision2": 2 } } })";
    // The other half of the counts, for requests that matched nothing above. The "no" is no number
    // and must add nothing: with the feed above, decision1 has 4, decision2 has 2 + 1 = 3 and
    // decision3 has 1, 8 in all.
    return R"({ "result": { "questionDecision12": { "decision2": 1, "decision3": 1, "decision1": "no" } } })";
  }};

  void Start(const std::string& address) {
    // The old game has to go before the new one is made. Assigning alone would construct the
    // second Services while the first still lives.
    game.reset();
    game = std::make_unique<Services>();
    // The address reaches the game through this file, so it must be written and its folder added
    // as a root before the prefab is built.
    folder.Write("online/OnlineConfig.lua", "return { address = '" + address + "' }");
    Files::AddRoot("content"), Files::AddRoot(BUILT "/content"), Files::AddRoot(folder);
    Preferences::SetFolder(folder);
    Blueprint::Build(LoadLua("online/Statistics.prefab.lua"), "online/Statistics");
  }
  // Frames until something is so, or two seconds have passed.
  template <class Is> static bool Until(Is is) {
    for (auto end = std::chrono::steady_clock::now() + std::chrono::seconds(2);
         std::chrono::steady_clock::now() < end;) {
      if (is()) return true;
      StepFrame();
      std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
    // Asked once more after the time is up, so that what the last frame brought still counts.
    return is();
  }
  // Dereferences what First finds, so it may be called only after Start has built the prefab.
  static GlobalStatistics& Statistics() { return *First<GlobalStatistics>(); }
  // The words as the player would see them: nothing while the canvas is disabled, whatever the
  // label holds.
  static std::string Told() {
    bool isShown = Find("Share")->Get<Canvas>()->IsEnabled();
    return isShown ? Find("Words")->Get<Label>()->text : "";
  }
};

}  // namespace

TEST_F(Online, NothingIsSentOrKeptWithoutAnAddress) {
  Start("");
  Statistics().PlayerMadeDecision(11, 2);
  Statistics().OpenMenuAction(true);
  // There is no event to wait for when nothing should happen, so a fixed number of frames gives a
  // stray request its chance.
  for (int i = 0; i < 20; ++i) StepFrame();
  EXPECT_TRUE(server.Heard().empty());
  EXPECT_EQ(Preferences::Get("player"), "");
  EXPECT_EQ(Told(), "");
}

TEST_F(Online, AnAnswerIsComparedAndSentOnce) {
  Start(server.Address());
  // The title serves as the sign that the game's first questions have been answered. Decisions
  // made earlier are treated otherwise, as the next test shows.
  ASSERT_TRUE(Until([] { return Statistics().GetGlobalTitle("numStateShowInter") == "2"; }));
  // Just outside the range at both ends: neither may be told or sent, or the count of two below
  // would be higher.
  for (int wrong : {-1, 4}) Statistics().PlayerMadeDecision(11, wrong);
  Statistics().PlayerMadeDecision(10, 1);
  EXPECT_EQ(Told(), "") << "nobody has answered that one yet";
  Statistics().PlayerMadeDecision(11, 2);
  // Decision 11 is stored as questionDecision12, one higher. Of its 8 counted answers 3 chose the
  // second, and 3 / 8 is 37.50%. The player's own answer is not among them.
  EXPECT_EQ(Told(), "You said good evening to a tree. So did 37.50% (3).");
  Statistics().PlayerMadeDecision(11, 1);
  // Two sends are right: one for decision 10, sent though there was nothing to compare, and one
  // for 11. The second answer to 11 is dropped.
  EXPECT_TRUE(Until([&] { return server.Count("\"SendPlayerDecision\"") == 2; }));
  EXPECT_EQ(server.Count("questionDecision12"), 1);
  EXPECT_EQ(server.Count(".0"), 0) << "whole numbers are sent whole";
  EXPECT_NE(server.Heard().back().headers.find("Authorization: Bearer t1"), std::string::npos);

  // A new game with the same server: its records now hold questionDecision12, so the same question
  // must not be sent again.
  Start(server.Address());
  ASSERT_TRUE(Until([] { return Statistics().GetGlobalTitle("numStateShowInter") == "2"; }));
  Statistics().PlayerMadeDecision(11, 1);
  for (int i = 0; i < 50; ++i) StepFrame();
  EXPECT_EQ(server.Count("questionDecision12"), 1) << "the server has it already";
}

TEST_F(Online, AnAnswerBeforeTheCountsHaveComeMayBeGivenAgain) {
  Start(server.Address());
  // Given before there are counts to compare with, this answer is neither shown nor sent. It must
  // not mark the question as answered either, so the next one counts, and a single send is heard.
  Statistics().PlayerMadeDecision(11, 1);
  ASSERT_TRUE(Until([] { return Statistics().GetGlobalTitle("numStateShowInter") == "2"; }));
  EXPECT_EQ(Told(), "");
  Statistics().PlayerMadeDecision(11, 2);
  EXPECT_EQ(Told(), "You said good evening to a tree. So did 37.50% (3).");
  EXPECT_TRUE(Until([&] { return server.Count("SendPlayerDecision") == 1; }));
}

TEST_F(Online, NobodyWaitsForASilentServer) {
  LocalServer silent([](auto&) { return ""; });
  Start(silent.Address());
  // Waits until the request is truly under way, since ending a game that has asked nothing would
  // prove little.
  ASSERT_TRUE(Until([&] { return !silent.Heard().empty(); }));
  auto begin = std::chrono::steady_clock::now();
  // Ends the game while its request hangs. This must take under a second, and it happens before
  // the local server goes out of scope.
  game.reset();
  EXPECT_LT(std::chrono::steady_clock::now() - begin, std::chrono::seconds(1));
}

TEST_F(Online, NoAnswerHoldsUpThePicture) {
  // A reply of 60,001 entries, long enough that reading it within one frame could be felt. The
  // last entry has no comma, which keeps it valid JSON.
  records = "{";
  for (int i = 0; i < 60'000; ++i) records += "\"" + std::to_string(i) + "\":0,";
  records += "\"end\":0}";
  Start(server.Address());
  std::chrono::duration<double> longest{};
  int framesSinceAsked = 0;
  // Goes on for 300 frames after the request was heard, so that the arrival and reading of the
  // reply fall within the measured time. The upper bound ends the loop if nobody asks.
  for (int i = 0; i < 20'000 && framesSinceAsked < 300; ++i) {
    auto begin = std::chrono::steady_clock::now();
    StepFrame();
    longest = std::max<std::chrono::duration<double>>(longest, std::chrono::steady_clock::now() - begin);
    if (server.Count("/records")) ++framesSinceAsked;
    std::this_thread::sleep_for(std::chrono::milliseconds(1));
  }
  // Without this the test would pass even if the records were never asked for.
  EXPECT_GT(server.Count("/records"), 0);
  EXPECT_LT(longest.count(), 1);
}

TEST_F(Online, ServersAreAskedInEveryWay) {
  Start("");
  // Sends back method, path, content type and body with a space between them. Without a content
  // type and body, two spaces are left at the end, as in "GET /a?b=1  ".
  LocalServer echo([](const LocalServer::Asked& asked) -> std::string {
    if (asked.path == "/gone") return "HTTP/1.1 404 No\r\nConnection: close\r\n\r\n";
    size_t type = asked.headers.find("Content-Type: ");
    std::string said =
        type == std::string::npos ? "" : asked.headers.substr(type + 14, asked.headers.find('\r', type) - type - 14);
    return asked.method + " " + asked.path + " " + said + " " + asked.body;
  });
  std::string heard;
  auto fine = [&](const std::string& text) { heard = text; };
  auto wrong = [&](const std::string& text) { heard = "wrong: " + text; };
  // Empties what was heard, so that the next wait cannot end on an old reply. If none comes within
  // Until's two seconds it gives "".
  auto hear = [&] {
    Until([&] { return !heard.empty(); });
    return std::exchange(heard, "");
  };
  WebRequests& web = WebRequests::Instance();
  web.Get(echo.Address() + "/a?b=1", wrong, fine);
  EXPECT_EQ(hear(), "GET /a?b=1  ");
  // A form is encoded: the space becomes %20, the & within a value %26, and é its two UTF-8 bytes.
  // A string, as below, is sent as it stands.
  web.Post(echo.Address() + "/", WebRequests::Form{{"a", "1 & 2"}, {"b", "é"}}, wrong, fine);
  EXPECT_EQ(hear(), "POST / application/x-www-form-urlencoded a=1%20%26%202&b=%C3%A9");
  web.Post(echo.Address() + "/", std::string("a=1"), wrong, fine);
  EXPECT_EQ(hear(), "POST / application/x-www-form-urlencoded a=1");
  web.PostJson(echo.Address() + "/", "{}", wrong, fine);
  EXPECT_EQ(hear(), "POST / application/json {}");
  web.Put(echo.Address() + "/x", "body", wrong, fine);
  EXPECT_TRUE(hear().starts_with("PUT /x"));
  web.Get(echo.Address() + "/gone", wrong, fine);
  EXPECT_EQ(hear(), "wrong: the server answers 404");
  // The echo answers with success but plain text, so the failure must come from decoding and not
  // from the status.
  web.GetTexture(echo.Address() + "/", wrong, [&](auto&) { heard = "a picture"; });
  EXPECT_EQ(hear(), "wrong: it is no picture");
}

// What is asked of an advertiser while the player goes about.
TEST_F(Online, AdvertisementsAreDueEveryFourScenesFromTheIslandOn) {
  // Always ready, and it notes each showing. The callback passed to Show is not called. The log is
  // the test's local string, so it may be written to only while the test body runs.
  struct Shown : Ad {
    std::string& log;
    explicit Shown(std::string& log) : log(log) {}
    bool CanShow() const override { return true; }
    void Show(std::function<void()>) override { log += "show "; }
  };
  // Answers at once, within Initialize and Load, so the order in the log depends on the scenes
  // alone and not on timing.
  struct Network : AdNetwork {
    std::string& log;
    explicit Network(std::string& log) : log(log) {}
    void Initialize(std::function<void()> done) override { done(); }
    void Load(AdKind, const std::string&, const std::string&, Loaded loaded) override {
      log += "load ";
      loaded(std::make_unique<Shown>(log), "");
    }
  };
  Start("");
  StepFrame();
  std::string log;
  AdMobManager& ads = AdMobManager::Instance();
  ads.Use(std::make_unique<Network>(log));
  using enum FSMState;
  for (FSMState place : {MainMenu, Dungeon1_1, Island_Sail, SeaMorning, Dead, SeaMorning, ToBeach, Inn, MainMenu,
                         LoadingSavingFile, Inn})
    FSM::Instance().StateIn(place);
  EXPECT_EQ(log, "load show load load load ") << "the title and a loaded game ask again while one is due";
  Data settings;
  // A text where a number is expected: the interval in force must stay, and the next showing comes
  // within the two scenes that follow.
  settings.Set("numStateShowInter", "none");
  ads.GetGobalTitle(settings);
  for (FSMState place : {Inn, ToBeach}) FSM::Instance().StateIn(place);
  EXPECT_EQ(log, "load show load load load show ") << "a setting that is no number changes nothing";
}
