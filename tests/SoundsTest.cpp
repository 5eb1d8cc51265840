// What the workshop of sounds does to a finished recording (tools/sounds).
#include <gtest/gtest.h>

#include <cmath>

#include "tools/sounds/Signal.h"

// A tone that is heard on the left alone.
static Signal OnTheLeft(double frequency) {
  Signal signal = Signal::Tone(Signal::Wave::Sine, frequency, 1);
  signal.channels.emplace_back(signal.Length());
  return signal;
}

// The strongest point of one side, away from the ends, where a tone that breaks off clicks with a bass of its own.
static float Strength(const Signal& signal, size_t side) {
  float strongest = 0;
  for (size_t i = signal.Length() / 4; i < signal.Length() * 3 / 4; ++i)
    strongest = std::max(strongest, std::abs(signal.channels[side][i]));
  return strongest;
}

TEST(Sounds, TheBassComesFromTheMiddleAndTheRestStaysWhereItWas) {
  Signal bass = OnTheLeft(50), voice = OnTheLeft(800);
  bass.CentreBass(120);
  voice.CentreBass(120);
  EXPECT_NEAR(Strength(bass, 0), 0.5, 0.05);
  EXPECT_NEAR(Strength(bass, 1), 0.5, 0.05);
  EXPECT_NEAR(Strength(voice, 0), 1, 0.03);
  EXPECT_NEAR(Strength(voice, 1), 0, 0.03);
}

TEST(Sounds, AnEffectBeginsAtOnceUnlessItsSilenceIsMeant) {
  struct { const char* name; double silence, left; } cases[] = {
      {"a late step", 0.02, 0.001},
      {"one that begins already", 0, 0},
      {"a pause that is part of it", 0.5, 0.47},
  };
  for (auto& c : cases) {
    Signal signal(c.silence);
    signal.Add(Signal::Tone(Signal::Wave::Square, 1000, 0.1), c.silence, 1);
    signal.BeginAtOnce(0.03);
    EXPECT_NEAR(signal.Seconds(), c.left + 0.1, 0.0005) << c.name;
  }
}
