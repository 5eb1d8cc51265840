#pragma once

namespace engine {

// Carries the running game through one step of 1/60 s, phase by phase. Everything else relies on this order.
void StepFrame();
// The outer loop: runs the steps that are due and draws, until the window is closed or the game says so.
void RunFrames();

}  // namespace engine
