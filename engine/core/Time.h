#pragma once

namespace engine {

// The clock of the running game. One frame is one step of 1/60 s of real time; `scale` slows the game's own
// time against it. Each new game sets it back to the first frame.
struct Time {
  static constexpr double kStep = 1.0 / 60;

  static inline long frame = 0;  // the same through a whole step
  static inline double delta = 0, now = 0;
  static inline double realDelta = 0, realNow = 0;
  static inline double fixedDelta = 0, fixedNow = 0;  // there is exactly one physics step a frame
  static inline double scale = 1;                     // written at any time, acts from the next frame

  static void Reset() { frame = 0, delta = now = realDelta = realNow = fixedDelta = fixedNow = 0, scale = 1; }
  static void Advance() {
    ++frame;
    realDelta = kStep, realNow = double(frame) * kStep;
    fixedDelta = delta = scale * kStep;
    fixedNow = now += delta;
  }
};

}  // namespace engine
