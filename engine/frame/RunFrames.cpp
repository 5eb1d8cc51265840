#include <chrono>
#include <thread>

#include "engine/app/Application.h"
#include "engine/frame/Frame.h"
#include "engine/frame/Pace.h"
#include "engine/graphics/Graphics.h"
#include "engine/input/Input.h"

namespace engine {

// Somebody may still see the window, or close it.
static void Rest() {
  Input::Listen();
  if (!Application::IsHidden()) Graphics::DrawFrame();
  std::this_thread::sleep_for(std::chrono::milliseconds(50));
}

void RunFrames() {
  using Clock = std::chrono::steady_clock;
  Pace pace;
  for (auto last = Clock::now(); !Application::IsQuitting();) {
    if (Application::IsPaused()) {
      Rest();
      last = Clock::now();
      continue;
    }
    auto now = Clock::now();
    int steps = pace.Due(std::chrono::duration<double>(now - last).count());
    last = now;
    // Nothing changes between two steps, so it isn't drawn more often, however quick the display is.
    if (!steps) {
      std::this_thread::sleep_for(pace.Left());
      continue;
    }
    while (steps-- > 0 && !Application::IsQuitting()) StepFrame();
    Graphics::DrawFrame();
  }
}

}  // namespace engine
