// What a sound passes through: filters, bodies, rooms.
#include <algorithm>
#include <array>
#include <cmath>

#include "Signal.h"

void Signal::Filter(Pass pass, const Curve& frequency, double resonance) {
  for (auto& channel : channels) {
    double s1 = 0, s2 = 0, g = 0, k = 1 / std::max(0.3, resonance);
    for (size_t i = 0; i < channel.size(); ++i) {
      if (i % 16 == 0) g = std::tan(M_PI * std::clamp(frequency.InOctaves(double(i) / kRate), 10.0, 21000.0) / kRate);
      double high = (channel[i] - (k + g) * s1 - s2) / (1 + g * (g + k)), band = g * high + s1, low = g * band + s2;
      s1 = g * high + band, s2 = g * band + low;
      channel[i] = float(pass == Pass::Low ? low : pass == Pass::High ? high : band * k);
    }
  }
}

void Signal::Body(const std::vector<Mode>& modes) {
  for (auto& channel : channels) {
    std::vector<float> result(channel.size());
    for (auto& mode : modes) {
      if (mode.frequency > kRate * 0.45) continue;
      double radius = std::pow(0.001, 1 / (mode.ring * kRate)), angle = 2 * M_PI * mode.frequency / kRate;
      double a = 2 * radius * std::cos(angle), b = radius * radius, y1 = 0, y2 = 0, gain = mode.gain * std::sin(angle);
      for (size_t i = 0; i < channel.size(); ++i) {
        double y = gain * channel[i] + a * y1 - b * y2;
        y2 = y1, y1 = y;
        result[i] += float(y);
      }
    }
    channel = std::move(result);
  }
}

void Signal::CentreBass(double frequency) {
  if (!IsStereo()) return;
  Signal side;
  side.channels[0].resize(Length());
  for (size_t i = 0; i < Length(); ++i) side.channels[0][i] = (channels[0][i] - channels[1][i]) / 2;
  Signal kept = side;
  for (int way = 0; way < 2; ++way) {  // there and back: what is higher keeps its place to the sample
    kept.Filter(Pass::High, frequency, 0.7);
    kept.Reverse();
  }
  for (size_t i = 0; i < Length(); ++i) {
    float bass = side.channels[0][i] - kept.channels[0][i];
    channels[0][i] -= bass;
    channels[1][i] += bass;
  }
}

void Signal::Echo(double seconds, double feedback) {
  size_t delay = std::max(size_t(1), size_t(seconds * kRate));
  size_t turns = feedback > 0.01 ? size_t(std::log(0.01) / std::log(feedback)) + 1 : 1;
  Resize(Length() + turns * delay);
  for (auto& channel : channels)
    for (size_t i = delay; i < channel.size(); ++i) channel[i] += float(feedback) * channel[i - delay];
}

namespace {

// Smears each sound, so that the room answers with a wash and not with single echoes.
class Smear {
 public:
  explicit Smear(std::array<size_t, 4> lengths) {
    for (size_t i = 0; i < 4; ++i) lines_[i].resize(lengths[i]);
  }
  float Step(float x) {
    for (auto& line : lines_) {
      float& old = line[at_ % line.size()];
      float y = old - 0.65f * x;
      old = x + 0.65f * y;
      x = y;
    }
    ++at_;
    return x;
  }

 private:
  std::array<std::vector<float>, 4> lines_;
  size_t at_ = 0;
};

// Eight paths of different length through a room; at their ends all meet and part again.
class Hall {
 public:
  Hall(double seconds, double brightness) : damp_(float(1 - brightness)) {
    constexpr std::array<size_t, 8> kLengths = {1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797};
    for (size_t i = 0; i < 8; ++i) {
      lines_[i].resize(size_t(double(kLengths[i]) * std::clamp(0.6 + seconds * 0.25, 0.5, 1.6)));
      keep_[i] = float(std::pow(0.001, double(lines_[i].size()) / (seconds * kRate)));
    }
  }
  std::pair<float, float> Step(float left, float right) {
    left = left_.Step(left), right = right_.Step(right);
    std::array<float, 8> ends;
    float sum = 0;
    for (size_t i = 0; i < 8; ++i) {
      float end = lines_[i][at_ % lines_[i].size()];
      soft_[i] = end + damp_ * (soft_[i] - end);
      sum += ends[i] = soft_[i] * keep_[i];
    }
    for (size_t i = 0; i < 8; ++i) lines_[i][at_ % lines_[i].size()] = ends[i] - sum / 4 + (i % 2 ? left : right);
    ++at_;
    return {ends[0] + ends[2] - ends[4] - ends[6], ends[1] + ends[3] - ends[5] - ends[7]};
  }

 private:
  Smear left_{{229, 173, 612, 447}}, right_{{241, 163, 593, 467}};
  std::array<std::vector<float>, 8> lines_;
  std::array<float, 8> keep_{}, soft_{};
  float damp_;
  size_t at_ = 0;
};

}  // namespace

void Signal::Room(double seconds, double share, double brightness) {
  MakeStereo();
  Resize(Length() + size_t(seconds * kRate));
  Hall hall(seconds, brightness);
  for (size_t i = 0; i < Length(); ++i) {
    auto [left, right] = hall.Step(channels[0][i], channels[1][i]);
    channels[0][i] += float(share) * left, channels[1][i] += float(share) * right;
  }
}
