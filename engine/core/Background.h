#pragma once
#include <condition_variable>
#include <deque>
#include <functional>
#include <memory>
#include <mutex>
#include <thread>
#include <vector>

namespace engine {

// Work that must not hold up the picture: reading files, decoding pictures. `work` runs on another thread and
// touches nothing of the game; `then` runs on the game's own thread at the start of a later frame.
class Background {
 public:
  Background();
  ~Background();
  static void Run(std::function<void()> work, std::function<void()> then = {});
  // Called at the start of each frame: runs every `then` whose work is done, in the order of the calls.
  static void Deliver();
  // With this on, `Deliver` waits for all work, so that the same input gives the same run.
  static void SetExact(bool exact);
  static bool IsExact();

 private:
  struct Job { std::function<void()> work, then; bool done = false; };
  void Work();

  std::mutex mutex_;
  std::condition_variable news_;
  std::deque<std::shared_ptr<Job>> waiting_, delivery_;
  std::vector<std::thread> threads_;
  bool exact_ = false, ending_ = false;
};

}  // namespace engine
