#pragma once
#include <string>
#include <vector>

#include "engine/objects/Component.h"

namespace game {

struct LeaderboardSingle { std::string name; int score = 0; };
struct Leaderboard { std::vector<LeaderboardSingle> leaderboardSingleList; };
struct PlayerDecision { std::string name; int question = 0, decision = 0; };

// Tries the calls of a statistics server and logs what comes back. It works with the tester's account of
// `OnlineConfig` and stands in no scene of the game: a developer puts it into one of his own.
class LoginManager : public engine::Component {
 public:
  void Login();
  void GetPlayerDecision();
  void SavePlayerDecision();
  void GetTitleData();
  void ExecuteButton();
  void OnExecuteSucess2(const std::string& result);
  void SendLeaderboard(int score);
  void GetLeaderBoard() {}

  void OnStart() override { Login(); }
  template <class V> static void Describe(V& v) {
    OPERATIONS(Login, GetPlayerDecision, SavePlayerDecision, GetTitleData, ExecuteButton, SendLeaderboard);
  }
};

// Places for what a server may be asked one day.
class NetworkTest : public engine::Component { public: template <class V> static void Describe(V&) {} };
class WriteToServer : public engine::Component { public: template <class V> static void Describe(V&) {} };
class StoreManager : public engine::Component {
 public:
  static constexpr bool Initialized = false;
  template <class V> static void Describe(V&) {}
};

}  // namespace game
