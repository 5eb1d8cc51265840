/*
 * Sends sample calls through the shared Backend and writes their replies to the log. Login comes
 * first, started by OnStart, because the other calls carry its ticket only after its reply has
 * come. Each reply goes through Then, which logs errors in one place and passes on only what
 * succeeded.
 */
#include "game/online/LoginManager.h"

#include "engine/core/Log.h"
#include "engine/data/Json.h"
#include "game/core/Config.h"
#include "game/online/Backend.h"
#include "game/online/OnlineConfig.h"

using namespace engine;

namespace game {
namespace {

const Known<LoginManager> known("LoginManager");
const Known<NetworkTest> knownTest("NetworkTest");
const Known<WriteToServer> knownWriting("WriteToServer");
const Known<StoreManager> knownStore("StoreManager");

// What went wrong is logged alike everywhere.
Backend::Then Then(std::function<void(const Data&)> succeeded) {
  // The given function never sees an error, so it may take the answer as a successful one.
  return [succeeded](const Data& answer, const std::string& error) {
    if (error.empty()) succeeded(answer);
    else Log::Info("Error", error);
  };
}

}  // namespace

void LoginManager::Login() {
  const std::string& tester = Config<OnlineConfig>().tester;
  if (tester.empty()) return Log::Info("OnlineConfig names no tester");
  // The ticket is kept in the one Backend, so from the reply on its other users ask as the tester
  // too.
  Backend::Instance().Login(this, tester, Then([](const Data&) { Log::Info("Succes Login"); }));
}

void LoginManager::GetPlayerDecision() {
  Backend::Instance().GetRecords(this, Then([](const Data& records) {
    Log::Info("Recieved user data!");
    // A record that isn't there is passed over without a word.
    if (records["Q2"]) Log::Info("Get Q2 Data: ", records["Q2"].Text());
  }));
}

void LoginManager::SavePlayerDecision() {
  Data records;
  // Fixed samples; GetPlayerDecision looks for the second of them.
  records.Set("Q1", "2");
  records.Set("Q2", "3");
  Backend::Instance().SetRecords(this, records, Then([](const Data&) { Log::Info("Succeed! Data Sent"); }));
}

void LoginManager::GetTitleData() {
  Backend::Instance().GetTitle(this, Then([](const Data& title) {
    if (title["Message"]) Log::Info("Result Data:", title["Message"].Text());
    else Log::Info("NO Message!");
  }));
}

void LoginManager::ExecuteButton() {
  // The result may have any shape, so it is logged as JSON.
  auto show = [](const Data& result) { Log::Info("Result: ", ToJson(result)); };
  Backend::Instance().Run(this, "UpdateGlobalValue", {}, Then(show));
}

void LoginManager::OnExecuteSucess2(const std::string& result) { Log::Info("Result: ", result); }

void LoginManager::SendLeaderboard(int score) {
  // The score always goes to the same statistic, whatever it stands for.
  Backend::Instance().SetStatistic(this, "Question1", score, Then([](const Data&) { Log::Info("LeaderBoard Send"); }));
}

}  // namespace game
