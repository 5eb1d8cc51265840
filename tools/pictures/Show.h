#pragma once
#include <string>
#include <vector>

// Draws a drawing as a whole, as the resting camera sees it, for those who work on it. `states` names groups that are
// hidden at first, or that stand in for others; "all" shows each of them in a picture of its own.
void Show(const std::string& content, const std::string& name, const std::string& png,
          const std::vector<std::string>& states);
