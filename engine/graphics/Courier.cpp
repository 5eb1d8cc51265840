#include "engine/graphics/Courier.h"

#include <SDL.h>

namespace engine {

Courier::Courier() : window_(SDL_CreateWindow("", 0, 0, 16, 16, SDL_WINDOW_OPENGL | SDL_WINDOW_HIDDEN)) {}

void Courier::Begin() {
  SDL_Window* shown = SDL_GL_GetCurrentWindow();
  SDL_GLContext current = SDL_GL_GetCurrentContext();
  SDL_GL_SetAttribute(SDL_GL_SHARE_WITH_CURRENT_CONTEXT, 1);
  if (window_) context_ = SDL_GL_CreateContext(window_);
  SDL_GL_SetAttribute(SDL_GL_SHARE_WITH_CURRENT_CONTEXT, 0);
  SDL_GL_MakeCurrent(shown, current);
  if (!context_) return;
  std::promise<bool> isBegun;
  auto answer = isBegun.get_future();
  thread_ = std::thread(&Courier::Work, this, std::move(isBegun));
  isWorking_ = answer.get();
}

Courier::~Courier() {
  {
    std::lock_guard lock(mutex_);
    ending_ = true;
  }
  news_.notify_all();
  if (thread_.joinable()) thread_.join();
  if (context_) SDL_GL_DeleteContext(context_);
  if (window_) SDL_DestroyWindow(window_);
}

bool Courier::Run(std::function<void()> work) {
  if (!isWorking_) return false;
  {
    std::lock_guard lock(mutex_);
    waiting_.push_back(std::move(work));
  }
  news_.notify_all();
  return true;
}

void Courier::Work(std::promise<bool> isBegun) {
  bool mayDraw = SDL_GL_MakeCurrent(window_, context_) == 0;  // some drivers let only one thread draw
  isBegun.set_value(mayDraw);
  if (!mayDraw) return SDL_TLSCleanup();
  std::unique_lock lock(mutex_);
  while (true) {
    news_.wait(lock, [this] { return ending_ || !waiting_.empty(); });
    if (ending_) break;
    auto work = std::move(waiting_.front());
    waiting_.pop_front();
    lock.unlock();
    work();
    lock.lock();
  }
  waiting_.clear();  // pictures that nobody will see go while their context is in use
  SDL_GL_MakeCurrent(window_, nullptr);
  SDL_TLSCleanup();  // what the library keeps for each thread
}

}  // namespace engine
