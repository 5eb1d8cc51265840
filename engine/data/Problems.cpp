#include "engine/data/Problems.h"

#include <algorithm>

#include "engine/core/Log.h"
#include "engine/core/Services.h"

namespace engine {

void Problems::Report(Problem problem) {
  Log::Error(problem.Line());
  Use<Problems>().all_.push_back(std::move(problem));
}

void Problems::ReportOnce(Problem problem) {
  auto isSame = [&](const Problem& other) { return other.Line() == problem.Line(); };
  if (std::none_of(All().begin(), All().end(), isSame)) Report(std::move(problem));
}

const std::vector<Problem>& Problems::All() { return Use<Problems>().all_; }

}  // namespace engine
