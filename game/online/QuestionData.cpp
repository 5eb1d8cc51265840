/*
 * Counts the answers to each question, adds such counts together, and reads them from a server's
 * table with every number brought into a range that can be summed.
 */
#include "game/online/QuestionData.h"

#include <algorithm>

namespace game {

void QuestionDecision::IncreaseDecisionBy1(int answer) {
  // A comparison adds 1 or 0, so an answer outside 1 to 3 changes nothing.
  decision1 += answer == 1;
  decision2 += answer == 2;
  decision3 += answer == 3;
}

void QuestionDecision::Add(const QuestionDecision& other) {
  decision1 += other.decision1;
  decision2 += other.decision2;
  decision3 += other.decision3;
}

QuestionData QuestionData::From(const engine::Data& answer) {
  constexpr double kMost = 100'000'000;  // so that sums stay numbers
  QuestionData all;
  for (int i = 0; i < kQuestions; ++i) {
    const engine::Data& told = answer[NameOf(i)];
    // Clamped before it becomes an int: -5 gives 0. Even six counts at the limit, as ShowShare
    // adds them, make 600 million, which an int holds.
    auto count = [&](const char* name) { return int(std::clamp(told[name].Number(), 0.0, kMost)); };
    all[i] = {count("decision1"), count("decision2"), count("decision3")};
  }
  return all;
}

void QuestionData::Add(const QuestionData& other) {
  for (int i = 0; i < kQuestions; ++i) questions_[size_t(i)].Add(other[i]);
}

}  // namespace game
