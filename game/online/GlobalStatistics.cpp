/*
 * Logs the player in, fetches the counts, records and settings, and reacts when a question of the
 * story is answered. A successful login sends four requests, whose replies fill the fields that
 * PlayerMadeDecision and its helpers read later. An answer is first compared with the counts and
 * shown on a strip, then sent to the server if the player's records are there and don't hold it
 * yet. Errors are logged and leave the data as it was.
 */
#include "game/online/GlobalStatistics.h"

#include <random>

#include "engine/core/Log.h"
#include "engine/saves/Preferences.h"
#include "engine/text/Texts.h"
#include "engine/tweens/LookTweens.h"
#include "game/online/Backend.h"

using namespace engine;

namespace game {
namespace {

const Known<GlobalStatistics> known("GlobalStatistics");

constexpr char kPlayer[] = "player";  // a preference

// By which the server knows him again. It says nothing about him or his machine, and goes with the preferences.
std::string Player() {
  // The name is made once and then read back. Making a new one would turn the player into a
  // stranger, whose earlier answers no longer hold back new ones.
  std::string player = Preferences::Get(kPlayer);
  if (!player.empty()) return player;
  std::random_device chance;
  for (int i = 0; i < 4; ++i) {
    // Eight digits and the closing zero. Leading zeros are kept, so four parts give a name of 32
    // characters.
    char part[9];
    std::snprintf(part, sizeof part, "%08x", chance());
    player += part;
  }
  Preferences::Set(kPlayer, player);
  return player;
}

void Replace(std::string& text, const std::string& mark, const std::string& by) {
  // Only the first mark is replaced; a text without it stays as it is.
  if (size_t at = text.find(mark); at != text.npos) text.replace(at, mark.size(), by);
}

}  // namespace

void GlobalStatistics::OnStart() {
  if (Backend::HasAddress()) Login();
}

void GlobalStatistics::OpenMenuAction(bool isOn) {
  if (isOn) TryLogin();
}

void GlobalStatistics::TryLogin() {
  // The flag keeps a second attempt from starting while one is under way. The reply to Login or a
  // successful Ping clears it.
  if (isTryingToLogin || !Backend::HasAddress()) return;
  isTryingToLogin = true;
  if (hasLogin) Ping();
  else Login();
}

void GlobalStatistics::ReTryLogin() {
  if (!hasLogin) Login();
}

void GlobalStatistics::CallOnMainMenu() {
  if (hasLogin) UpdateStatistics();
  else Login();
}

void GlobalStatistics::Login() {
  Backend::Instance().Login(this, Player(), [this](const Data&, const std::string& error) {
    // Cleared on success and failure alike, or TryLogin would refuse from then on.
    isTryingToLogin = false;
    if (!error.empty()) {
      loginFailAction();
      return Log::Info("Nobody can be logged in: ", error);
    }
    hasLogin = true;
    UpdateStatistics();
    loginSuccessAction();
  });
}

void GlobalStatistics::Ping() {
  Data records;
  // What is written matters little here: a reply without an error shows that the server still
  // takes the player's ticket.
  records.Set("IsConnect", "true");
  Backend::Instance().SetRecords(this, records, [this](const Data&, const std::string& error) {
    hasLogin = error.empty();
    if (hasLogin) return void(isTryingToLogin = false);
    Log::Info("The server is gone: ", error);
    // The flag stays set meanwhile, as this login belongs to the same attempt and clears it
    // itself.
    Login();
  });
}

// The four requests don't wait for each other. Their replies may come in any order, and one that
// fails leaves the others' data alone.
void GlobalStatistics::UpdateStatistics() {
  GetAllTimeStatistics();
  GetPlayerTitleData();
  GetRecentStatistics();
  GetGlobalTitleData();
}

void GlobalStatistics::GetAllTimeStatistics() {
  // Being static, it can be used in the reply without a capture, long after this method has
  // returned.
  static constexpr char kFeed[] = "FeedPlayerStatisticsData";
  Backend::Instance().Run(this, kFeed, {}, [this](const Data& answer, const std::string& error) {
    if (!error.empty()) return Log::Info(kFeed, ": ", error);
    questionDataAllTime = QuestionData::From(answer);
    // Until this is set PlayerMadeDecision ignores answers. A failed request leaves it as it was,
    // so a later update can still set it.
    hasReceivedAllTimeData = true;
  });
}

void GlobalStatistics::GetRecentStatistics() {
  static constexpr char kFeed[] = "FeedPlayerRecentStatisticsData";
  Backend::Instance().Run(this, kFeed, {}, [this](const Data& answer, const std::string& error) {
    if (!error.empty()) return Log::Info(kFeed, ": ", error);
    questionDataRecent = QuestionData::From(answer);
  });
}

void GlobalStatistics::GetPlayerTitleData() {
  Backend::Instance().GetRecords(this, [this](const Data& answer, const std::string& error) {
    if (!error.empty()) return Log::Info("The player's records: ", error);
    playerTitleData = answer;
    updatePlayerTitleAction();
    Log::Info("Updated PlayerTitleData");
  });
}

void GlobalStatistics::GetGlobalTitleData() {
  Backend::Instance().GetTitle(this, [this](const Data& answer, const std::string& error) {
    if (!error.empty()) return Log::Info("The settings for all: ", error);
    // An empty reply keeps the settings that came earlier, and no listener is called.
    if (answer.Named().empty()) return;
    globalTitleData = answer;
    updateGlobalTitleAction(globalTitleData);
  });
}

void GlobalStatistics::PlayerMadeDecision(int questionIndex, int decisionIndex) {
  bool isQuestion = questionIndex >= 0 && questionIndex < MAX_QUESTIONS;
  bool isAnswer = decisionIndex >= 0 && decisionIndex < MAX_ANSWERS;
  // The checks come before the mark is set, so an answer refused here doesn't use up its question.
  // The recent counts aren't waited for; until they come they are zeros.
  if (!isQuestion || !isAnswer || !hasReceivedAllTimeData || statisticsArray[size_t(questionIndex)]) return;
  statisticsArray.set(size_t(questionIndex));
  ShowShare(questionIndex, decisionIndex);
  SendPlayerDecision(questionIndex, decisionIndex);
}

// Nothing is said about a question that nobody has answered yet.
void GlobalStatistics::ShowShare(int question, int answer) {
  const QuestionDecision &ever = questionDataAllTime[question], &recent = questionDataRecent[question];
  // The player's own answer isn't in these counts yet. Answer 0 has no count, so `same` is 0 for
  // it.
  int same = ever.Of(answer) + recent.Of(answer), all = ever.Total() + recent.Total();
  if (all == 0) return;
  constexpr float kDigits = 10'000;
  // Rounds to four decimals, which makes two in the percentage: 3 of 7 is 0.42857, becomes 0.4286
  // and is shown as 42.86.
  float share = std::nearbyint(float(same) / float(all) * kDigits) / kDigits;
  // The texts count questions from 1 but answers as they are: question 0 with answer 2 gives Q1A2.
  ShowStatistics(share * 100, same, Text("Q", question + 1, "A", answer));
}

void GlobalStatistics::ShowStatistics(float percentage, int decisions, const std::string& answer) {
  char share[16];
  std::snprintf(share, sizeof share, "%.2f", percentage);
  std::string text = Localize("Stat");
  Replace(text, "x1", share);
  Replace(text, "x2", std::to_string(decisions));
  // The answer's text goes in last, so an x1 or x2 inside it isn't taken for a mark.
  Replace(text, "x3", Localize(answer));
  statisticsText->text = text;
  statisticsCanvas->SetEnabled(true);
  statisticsStrip->alpha = 0;
  // An earlier strip may still be running. Its last step would switch the canvas off in the middle
  // of this one.
  showStatisticsSeq.Kill();
  showStatisticsSeq = Sequence();
  showStatisticsSeq.Append(Fade(statisticsStrip, 1, 1)).Wait(3).Append(Fade(statisticsStrip, 0, 1));
  showStatisticsSeq.Call([this] { statisticsCanvas->SetEnabled(false); }).Link(object);
}

// The first answer counts, also one of an earlier game.
void GlobalStatistics::SendPlayerDecision(int question, int answer) {
  std::string name = QuestionData::NameOf(question);
  // Without the records nobody can tell whether the question was answered in an earlier game, so
  // nothing is sent then.
  if (!playerTitleData || playerTitleData[name]) return;
  Data what;
  what.Set("question", name);
  what.Set("decision", answer);
  Backend::Instance().Run(this, "SendPlayerDecision", what, [this](const Data&, const std::string& error) {
    if (!error.empty()) return Log::Info("SendPlayerDecision: ", error);
    Log::Info("Sent Player decision to server");
    // Fetches the records anew, since the check above goes by them and they are changed nowhere
    // else.
    GetPlayerTitleData();
  });
}

}  // namespace game
