#pragma once
#include <functional>
#include <string>

#include "engine/data/Data.h"
#include "game/core/Singleton.h"

namespace game {

// The server that counts how players decide. Each call posts a table as JSON to <address>/<call> and gets one back:
//
//   login      { player = "5f0c..." }                    -> { ticket = "..." }   sent along with each later call
//   records    { set = { IsConnect = "true" } }, or {}    -> the player's own records by their keys
//   title      {}                                         -> settings for the whole game by their keys
//   statistic  { name = "Question1", value = 3 }          -> {}
//   function   { name = "SendPlayerDecision", parameter = {...}, isRecorded = true } -> { result = ... }
class Backend : public Singleton<Backend> {
 public:
  // What came back; or nothing, and what went wrong.
  using Then = std::function<void(const engine::Data& answer, const std::string& error)>;

  // Whether there is a server at all. Without one no call does anything.
  static bool HasAddress();
  // As that player, who is new when the server doesn't know him.
  void Login(engine::Referable* owner, const std::string& player, Then then);
  void SetRecords(engine::Referable* owner, const engine::Data& records, Then then);
  void GetRecords(engine::Referable* owner, Then then);
  void GetTitle(engine::Referable* owner, Then then);
  void SetStatistic(engine::Referable* owner, const std::string& name, int value, Then then);
  // Something that the server works out; it notes each of these calls.
  void Run(engine::Referable* owner, const std::string& function, const engine::Data& parameter, Then then);

 private:
  void Call(engine::Referable* owner, const std::string& call, const engine::Data& what, Then then);
  std::string ticket_;
};

}  // namespace game
