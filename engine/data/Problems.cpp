#include "engine/data/Problems.h"

#include "engine/core/Log.h"
#include "engine/core/Services.h"

namespace engine {

void Problems::Report(Problem problem) {
  Log::Error(problem.Line());
  Use<Problems>().all_.push_back(std::move(problem));
}

const std::vector<Problem>& Problems::All() { return Use<Problems>().all_; }

}  // namespace engine
