#include "engine/data/Reading.h"

#include "engine/data/Problems.h"

namespace engine {

Reading::Reading(std::string file) : file_(std::move(file)) {}
Reading::~Reading() = default;

void Reading::Problem(const std::string& text) {
  Problems::Report({file_, place_, text});
  ++problems_;
}

Reading::Scope Reading::In(const std::string& name) {
  Scope scope{*this, place_.size()};
  if (!place_.empty()) place_ += ".";
  place_ += name;
  return scope;
}

Reading Reading::Within() const {
  Reading within(file_);
  within.place_ = place_;
  within.owner = owner;
  return within;
}

void Reading::Later(std::function<void(Reading&)> work) {
  later_.push_back({place_, std::move(work)});
}

void Reading::Finish() {
  for (size_t i = 0; i < later_.size(); ++i) {
    place_ = later_[i].place;
    auto work = std::move(later_[i].work);
    work(*this);
  }
  later_.clear();
  place_.clear();
}

}  // namespace engine
