#pragma once
#include <bitset>

#include "engine/canvas/Canvas.h"
#include "engine/canvas/Label.h"
#include "engine/core/Event.h"
#include "engine/objects/References.h"
#include "engine/tweens/Sequence.h"
#include "game/core/UILogicBase.h"
#include "game/online/QuestionData.h"

namespace game {

// How others answered the story's questions. When the player answers one, a strip tells how many did the same, and his
// answer goes to the server, once for each question. An answer given before the counts have come isn't counted.
// Without an address (see OnlineConfig.h) it does nothing at all.
class GlobalStatistics : public UILogicBase {
 public:
  static constexpr int MAX_QUESTIONS = QuestionData::kQuestions;  // counted from 0
  static constexpr int MAX_ANSWERS = 4;                           // 1 to 3, and 0 for none of them

  engine::Event<> loginSuccessAction, loginFailAction;
  engine::Event<> updatePlayerTitleAction;                        // the player's own records have come
  engine::Event<const engine::Data&> updateGlobalTitleAction;     // the settings for the whole game have come

  // A talk calls it where an answer counts.
  void PlayerMadeDecision(int questionIndex, int decisionIndex);
  // The settings open, or close: is the server still there?
  void OpenMenuAction(bool isOn);
  void TryLogin();
  void Login();
  void ReTryLogin();
  void CallOnMainMenu();
  void UpdateStatistics();
  // One of the settings for the whole game; empty as long as there is none.
  std::string GetGlobalTitle(const std::string& key) const { return globalTitleData[key].Text(); }

  void OnStart() override;
  template <class V> static void Describe(V& v) {
    FIELDS(statisticsCanvas, statisticsStrip, statisticsText);
    OPERATIONS(ReTryLogin, CallOnMainMenu);
  }

 private:
  void Ping();
  void GetAllTimeStatistics();
  void GetPlayerTitleData();
  void GetRecentStatistics();
  void GetGlobalTitleData();
  void ShowShare(int question, int answer);
  void ShowStatistics(float percentage, int decisions, const std::string& answer);
  void SendPlayerDecision(int question, int answer);

  engine::Ref<engine::Canvas> statisticsCanvas;
  engine::Ref<engine::CanvasGroup> statisticsStrip;
  engine::Ref<engine::Label> statisticsText;

  QuestionData questionDataAllTime, questionDataRecent;
  engine::Data playerTitleData, globalTitleData;  // nothing before they have come
  engine::Sequence showStatisticsSeq;
  bool hasReceivedAllTimeData = false, hasLogin = false, isTryingToLogin = false;
  std::bitset<MAX_QUESTIONS> statisticsArray;     // answered since the game was started
};

}  // namespace game
