#pragma once
#include "Signal.h"

struct Note { double start, length, key, velocity; };

// Players of real instruments, from the system's SoundFont.
class Orchestra {
 public:
  static constexpr int kDrums = 128;  // as a program: keys are drums then
  // Takes a second or two; worker processes that fork afterwards share what was read.
  static void Gather();
  // Plays notes on one instrument (a General MIDI program from 0). `swell` makes long notes breathe.
  static Signal Play(int program, const std::vector<Note>& notes, bool swell);
};
