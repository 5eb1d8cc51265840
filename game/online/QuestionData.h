#pragma once
#include <array>
#include <string>

#include "engine/data/Data.h"

namespace game {

// How many players gave each of the three answers to a question.
struct QuestionDecision {
  int decision1 = 0, decision2 = 0, decision3 = 0;

  int Of(int answer) const { return answer == 1 ? decision1 : answer == 2 ? decision2 : answer == 3 ? decision3 : 0; }
  int Total() const { return decision1 + decision2 + decision3; }
  void IncreaseDecisionBy1(int answer);
  void Add(const QuestionDecision& other);
};

// The same for all questions of the story.
class QuestionData {
 public:
  static constexpr int kQuestions = 55;
  // The name of a question, from 0 on, for servers: "questionDecision1".
  static std::string NameOf(int question) { return "questionDecision" + std::to_string(question + 1); }

  // As a server tells it. Questions that it doesn't mention, and numbers that make no sense, count as zeros.
  static QuestionData From(const engine::Data& answer);
  const QuestionDecision& operator[](int question) const { return questions_[size_t(question)]; }
  QuestionDecision& operator[](int question) { return questions_[size_t(question)]; }
  void Add(const QuestionData& other);

 private:
  std::array<QuestionDecision, kQuestions> questions_;
};

}  // namespace game
