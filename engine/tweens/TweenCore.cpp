/*
 * Turns elapsed time into a loop number and an eased share, which Show applies. Step adds the time
 * gained by a tween's own clock to elapsed_ and hands the sum to GoTo, which reads the start
 * values on the first go and makes the calls. Step then drops those that have ended. Restart
 * resets the state alone, so a dropped tween moves in Step again only after Add.
 */
#include "engine/tweens/TweenCore.h"

#include <algorithm>

namespace engine {

// A sum of many small steps may fall a hair short of a full time.
constexpr double kSlack = 1e-5;

void TweenCore::Restart(int grown) {
  elapsed_ = 0;
  loop_ = 0;
  grown_ = before_ = grown;
  ++starts_;
  killed_ = done_ = paused = false;
  // Before Begin has run there are no start values to go back to.
  if (begun_ && !Lost()) Rewind();
}

bool TweenCore::PutAway(const Object& root) {
  if (!(body_ && body_->IsSameOrBelow(&root)) && !(link_ && link_->IsSameOrBelow(&root))) return false;
  (keep ? paused : killed_) = true;
  return true;
}

void TweenCore::GoTo(double time, bool back) {
  double length = duration * std::max(loops, 1);
  time -= delay;
  if (!IsRunning() || (back ? time > length + kSlack : time < -kSlack)) return;
  if (Lost()) return Kill();
  int start = starts_;
  if (!begun_) {
    begun_ = true;
    Begin();
    if (onStart) onStart();
  }
  bool over = back ? time < kSlack : loops >= 0 && time > length - kSlack;
  // With a duration of 2 and 3 loops, time 3.5 gives loop_ 1 and share 0.75, or 0.25 when it goes
  // back and forth. At time 6 the division gives 3, which the next line holds at 2, the last loop.
  loop_ = duration > 0 ? int(std::max(0., time + kSlack) / duration) : 0;
  if (loops >= 0) loop_ = std::min(loop_, std::max(loops, 1) - 1);
  double share = over ? !back : duration > 0 ? std::clamp(time / duration - loop_, 0., 1.) : 1;
  if (loop == Loop::BackAndForth && loop_ % 2) share = 1 - share;
  grown_ = before_ + (loop == Loop::Incremental ? loop_ : 0);
  Show(Eased(ease, share));
  // Any of these calls may have ended this, or started it anew.
  if (!over || killed_ || starts_ != start) return;
  done_ = true;
  if (onEnd) onEnd();
}

void Tweens::Add(const std::shared_ptr<TweenCore>& core) {
  if (core->listed_) return;
  core->listed_ = true;
  core->clock_ = core->Now();
  if (!core->number_) core->number_ = ++lastNumber_;
  unsorted_ |= !running_.empty() && running_.back()->number_ > core->number_;
  running_.push_back(core);
}

void Tweens::Step() {
  auto older = [](auto& a, auto& b) { return a->number_ < b->number_; };
  if (std::exchange(unsorted_, false)) std::sort(running_.begin(), running_.end(), older);
  // The count is taken first, so tweens that a call adds wait for the next frame. The copied
  // pointer keeps this one alive if running_ grows.
  for (size_t i = 0, count = running_.size(); i < count; ++i) {
    std::shared_ptr<TweenCore> tween = running_[i];
    // The clock moves on even while paused, so a pause is not made up for later.
    double now = tween->Now(), passed = now - std::exchange(tween->clock_, now);
    if (tween->Lost()) tween->Kill();
    if (tween->paused || tween->step_) continue;
    tween->GoTo(tween->elapsed_ += passed);
  }
  // One that is paused stays as long as somebody can make it go on.
  std::erase_if(running_, [](auto& tween) {
    tween->listed_ = tween->IsRunning() && !tween->step_ && !(tween->paused && tween.use_count() == 1);
    return !tween->listed_;
  });
}

}  // namespace engine
