#include "game/debug/Facts.h"

#include <regex>
#include <vector>

#include "engine/writing/CodeWords.h"

namespace game {
namespace {

const std::regex kTruth(R"(\s*(not )?\s*Bool\(["']([^"']+)["']\)\s*)");

bool Compare(int value, const std::string& sign, int number) {
  if (sign == "==") return value == number;
  if (sign == "~=") return value != number;
  if (sign == "<=") return value <= number;
  if (sign == ">=") return value >= number;
  return sign == "<" ? value < number : value > number;
}

// The parts of a condition that must all hold; nothing when it has a form that can't be taken apart like this.
std::vector<std::string> PartsOf(const std::string& condition) {
  static const std::regex kAnd(R"(\s+and\s+)");
  for (const char* knot : {" or ", "not ("})
    if (condition.find(knot) != condition.npos) return {};
  return {std::sregex_token_iterator(condition.begin(), condition.end(), kAnd, -1), {}};
}

}  // namespace

Facts FactsOf(const std::string& moment) {
  if (moment.empty()) return {};
  int day = moment[1] - '0', isMorning = moment[0] == 'D';
  return {{"Day", day}, {"IsMorning", isMorning}, {"TimeLine", day * 2 - isMorning}};
}

std::optional<bool> Holds(const std::string& condition, const Facts& facts) {
  if (condition.empty()) return true;
  static const std::regex kNumber(R"(\s*Int\(["']([^"']+)["']\)\s*(==|~=|<=|>=|<|>)\s*(\d+)\s*)");
  static const std::regex kWithin(R"(\s*Within\(["']([^"']+)["'],\s*(\d+),\s*(\d+)\)\s*)");
  auto parts = PartsOf(condition);
  bool isSure = !parts.empty();
  for (auto& part : parts) {
    std::smatch found;
    if (std::regex_match(part, found, kNumber) && facts.contains(found[1])) {
      if (!Compare(facts.at(found[1]), found[2], engine::NumberOf(found[3]))) return false;
    } else if (std::regex_match(part, found, kWithin) && facts.contains(found[1])) {
      int value = facts.at(found[1]);
      if (value < engine::NumberOf(found[2]) || value > engine::NumberOf(found[3])) return false;
    } else if (std::regex_match(part, found, kTruth) && facts.contains(found[2])) {
      if (bool(facts.at(found[2])) == found[1].matched) return false;
    } else {
      isSure = false;
    }
  }
  if (isSure) return true;
  return {};
}

void Learn(const std::string& condition, Facts& facts) {
  static const std::regex kForm(R"(\s*Int\(["']([^"']+)["']\)\s*==\s*(\d+)\s*)");
  for (auto& part : PartsOf(condition)) {
    std::smatch found;
    if (std::regex_match(part, found, kForm)) facts[found[1]] = engine::NumberOf(found[2]);
    else if (std::regex_match(part, found, kTruth)) facts[found[2]] = !found[1].matched;
  }
}

}  // namespace game
