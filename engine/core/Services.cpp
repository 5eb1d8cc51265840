/*
 * Chains nested games through before_ and ends each game's services in reverse order of making.
 */
#include "engine/core/Services.h"

#include <algorithm>
#include <cstdio>
#include <cstdlib>

#include "engine/core/Time.h"

namespace engine {

Services::Services() : before_(current_) {
  current_ = this;
  Time::Reset();
}

// current_ moves back last, so that a service's destructor can still reach earlier services
// through Use.
Services::~Services() {
  while (!order_.empty()) Drop(order_.back().slot);
  current_ = before_;
}

size_t Services::NextSlot() {
  static size_t count = 0;
  if (count < kMost) return count++;
  std::fputs("There are more kinds of services than Services::kMost.\n", stderr);
  std::abort();
}

void Services::Keep(size_t slot, void* service, End end) {
  made_[slot] = service;
  order_.push_back({slot, end});
}

void Services::Drop(size_t slot) {
  auto made = std::find_if(order_.begin(), order_.end(), [&](const Made& m) { return m.slot == slot; });
  if (made == order_.end()) return;
  // The entry goes before the end runs, since that destructor may itself make or drop services and
  // so move order_.
  End end = made->end;
  order_.erase(made);
  end(made_[slot]);
  made_[slot] = nullptr;
}

}  // namespace engine
