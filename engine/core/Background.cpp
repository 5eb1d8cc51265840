/*
 * Five threads take jobs from one queue, while `Deliver` hands out their results from a second one
 * that holds the same jobs in the order of the `Run` calls. One mutex guards both queues and the
 * `done` marks.
 */
#include "engine/core/Background.h"

#include "engine/core/Services.h"

namespace engine {

Background::Background() {
  for (int i = 0; i < 5; ++i) threads_.emplace_back([this] { Work(); });
}

Background::~Background() {
  {
    std::lock_guard lock(mutex_);
    ending_ = true;
  }
  news_.notify_all();
  for (auto& thread : threads_) thread.join();
}

void Background::Run(std::function<void()> work, std::function<void()> then) {
  auto& self = Use<Background>();
  auto job = std::make_shared<Job>(Job{std::move(work), std::move(then)});
  {
    std::lock_guard lock(self.mutex_);
    self.waiting_.push_back(job);
    self.delivery_.push_back(job);
  }
  // Workers and a waiting `Deliver` share this condition, so waking just one thread might wake the
  // wrong one.
  self.news_.notify_all();
}

void Background::Work() {
  std::unique_lock lock(mutex_);
  while (true) {
    news_.wait(lock, [&] { return ending_ || !waiting_.empty(); });
    if (ending_) return;
    auto job = waiting_.front();
    waiting_.pop_front();
    lock.unlock();
    job->work();
    lock.lock();
    job->done = true;
    news_.notify_all();
  }
}

void Background::Deliver() {
  auto& self = Use<Background>();
  std::unique_lock lock(self.mutex_);
  while (!self.delivery_.empty()) {
    auto job = self.delivery_.front();
    if (self.exact_) self.news_.wait(lock, [&] { return job->done; });
    // An unfinished job holds back finished ones behind it, which keeps the order.
    if (!job->done) return;
    self.delivery_.pop_front();
    // `then` may call `Run`, which takes this mutex.
    lock.unlock();
    if (job->then) job->then();
    lock.lock();
  }
}

void Background::SetExact(bool exact) { Use<Background>().exact_ = exact; }
bool Background::IsExact() { return Use<Background>().exact_; }

}  // namespace engine
