#pragma once

namespace engine {

// Carries the running game through one step of 1/60 s, phase by phase. Everything else relies on this order.
void StepFrame();

}  // namespace engine
