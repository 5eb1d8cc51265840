#pragma once
#include <map>
#include <optional>
#include <string>

namespace game {

// What is known of the story while content is checked: numbers by the names of their variables. True and false are 1
// and 0.
using Facts = std::map<std::string, int>;

// "D3" is the third day, "N3" its night.
Facts FactsOf(const std::string& moment);
// Whether a condition holds, as far as the facts tell.
std::optional<bool> Holds(const std::string& condition, const Facts& facts);
// Adds what is so because a condition holds.
void Learn(const std::string& condition, Facts& facts);

}  // namespace game
