// Where sounds begin: noise, waves, strings.
#include <cmath>

#include "Signal.h"

namespace {

struct Chance {
  unsigned state;
  float Next() {
    state ^= state << 13, state ^= state >> 17, state ^= state << 5;
    // Divided by 2^31, the 32 bits lie between 0 and 2; the 1 taken away centres them on 0.
    return float(state) / 2147483648.f - 1;
  }
};

// Takes the edge off a jump that falls between two samples.
double Smooth(double phase, double step) {
  // Distances in samples from the jump at phase 0: since the last one, and, negative, to the next.
  // With step 0.02, phase 0.01 gives after = 0.5 and the result -0.25, so a saw's -0.98 becomes
  // -0.73.
  double after = phase / step, before = (phase - 1) / step;
  if (after < 1) return after + after - after * after - 1;
  if (before > -1) return before * before + before + before + 1;
  return 0;
}

double Sample(Signal::Wave wave, double phase, double step) {
  switch (wave) {
    case Signal::Wave::Sine: return std::sin(2 * M_PI * phase);
    case Signal::Wave::Triangle: return 1 - 4 * std::abs(phase - 0.5);
    case Signal::Wave::Saw: return 2 * phase - 1 - Smooth(phase, step);
    case Signal::Wave::Square:
      // The square rises at phase 0 and falls at 0.5. Half a turn more brings the fall to 0, where
      // Smooth expects a jump.
      return (phase < 0.5 ? 1 : -1) + Smooth(phase, step) - Smooth(std::fmod(phase + 0.5, 1), step);
  }
  return 0;
}

}  // namespace

Signal Signal::Noise(double seconds, unsigned seed) {
  Signal noise(seconds);
  Chance chance{seed * 2654435761u + 88172645u};
  for (int i = 0; i < 8; ++i) chance.Next();
  for (float& x : noise.channels[0]) x = chance.Next();
  return noise;
}

Signal Signal::Tone(Wave wave, const Curve& frequency, double seconds) {
  Signal tone(seconds);
  double phase = 0;
  for (size_t i = 0; i < tone.Length(); ++i) {
    double step = frequency.InOctaves(double(i) / kRate) / kRate;
    tone.channels[0][i] = float(Sample(wave, phase, step));
    // Adding up steps lets the pitch glide without breaking the wave; dropping whole turns keeps
    // the phase below 1, as Smooth needs.
    phase += step, phase -= std::floor(phase);
  }
  return tone;
}

// A string: a burst of noise that runs round and loses its edge at each turn.
Signal Signal::Pluck(double frequency, double seconds, double brightness, unsigned seed) {
  Signal string = Noise(seconds, seed);
  auto& out = string.channels[0];
  double period = kRate / frequency - 0.5;
  size_t whole = size_t(period);
  // A period of 100.25 gives whole = 100 and share = 0.25: a is then three quarters of the sample
  // 100 back and one quarter of that 101 back.
  float share = float(period - double(whole)), soft = float(1 - brightness) * 0.5f, last = 0;
  for (size_t i = 0; i < out.size(); ++i) {
    if (i <= whole) {
      last = out[i] = out[i] * float(brightness) + last * float(1 - brightness);
      continue;
    }
    // Just after the burst, whole + 2 reaches back before the start, which counts as silence.
    auto at = [&](size_t back) { return back <= i ? out[i - back] : 0.f; };
    float a = at(whole) * (1 - share) + at(whole + 1) * share, b = at(whole + 1) * (1 - share) + at(whole + 2) * share;
    out[i] = 0.998f * (a * (1 - soft) + b * soft);
  }
  return string;
}
