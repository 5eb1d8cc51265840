#pragma once
#include <condition_variable>
#include <deque>
#include <functional>
#include <future>
#include <mutex>
#include <thread>

struct SDL_Window;

namespace engine {

// Works for the graphics card on a thread of its own while the game goes on drawing: making room for a large picture
// can take longer than a frame.
class Courier {
 public:
  // Call it before the game's window opens: without a desktop the mouse belongs to the window that was opened last.
  Courier();
  ~Courier();
  // Begins to work. Call it while the context of the game's window is in use; that stays so.
  void Begin();
  // Does the work soon, in the order of the calls. False when this display can't share its pictures between threads.
  bool Run(std::function<void()> work);

 private:
  void Work(std::promise<bool> isBegun);

  SDL_Window* window_ = nullptr;  // never shown: a context needs a window
  void* context_ = nullptr;
  std::mutex mutex_;
  std::condition_variable news_;
  std::deque<std::function<void()>> waiting_;
  bool isWorking_ = false, ending_ = false;
  std::thread thread_;
};

}  // namespace engine
