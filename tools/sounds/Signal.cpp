/*
 * Edits and measures sound held as one or two channels of float samples, and looks up the curves
 * that steer such edits over time. Edits change the channels in place and keep both equally long;
 * where two signals meet, a mono one serves both channels of a stereo one. Wrap, Seamless and
 * TurnTo make loops by joining the sound's end to an earlier part. Loudness and Peak only measure,
 * and give what a caller needs to choose a factor for Scale.
 */
#include "Signal.h"

#include <algorithm>
#include <cmath>

double Curve::Find(double seconds, bool octaves) const {
  if (seconds <= points_.front().first) return points_.front().second;
  // near_ is at least 1, so the point before it exists. An earlier time than before starts the
  // search again, as when a second channel begins. Even this const look-up writes near_, so
  // threads must not share a Curve.
  if (near_ >= points_.size() || seconds < points_[near_ - 1].first) near_ = 1;
  for (; near_ < points_.size(); ++near_) {
    auto [t0, v0] = points_[near_ - 1];
    auto [t1, v1] = points_[near_];
    // Two points at the same time make a jump. They are passed over here, so that t1 - t0 is above
    // 0 below.
    if (seconds >= t1) continue;
    double share = (seconds - t0) / (t1 - t0);
    // Halfway from 100 to 400 this gives 200 in octaves and 250 straight.
    return octaves && v0 > 0 && v1 > 0 ? v0 * std::pow(v1 / v0, share) : v0 + (v1 - v0) * share;
  }
  return points_.back().second;
}

void Signal::Resize(size_t length) {
  for (auto& channel : channels) channel.resize(length);
}

void Signal::MakeStereo() {
  if (!IsStereo()) channels.push_back(channels[0]);
}

void Signal::Shape(const Curve& volume) {
  for (auto& channel : channels)
    for (size_t i = 0; i < channel.size(); ++i) channel[i] *= float(volume.At(double(i) / kRate));
}

void Signal::Fade(double seconds) {
  // Multiplied in once a frame, this comes to 0.001, which is -60 dB, after so many seconds.
  double step = std::pow(0.001, 1 / (seconds * kRate));
  for (auto& channel : channels) {
    double volume = 1;
    for (float& x : channel) x = float(x * volume), volume *= step;
  }
}

void Signal::Drive(double amount) {
  for (auto& channel : channels)
    for (float& x : channel) x = float(std::tanh(x * amount));
}

void Signal::Add(const Signal& other, double at, double volume) {
  if (other.IsStereo()) MakeStereo();
  size_t start = size_t(std::max(0.0, at) * kRate);
  if (Length() < start + other.Length()) Resize(start + other.Length());
  for (size_t c = 0; c < channels.size(); ++c) {
    const auto& from = other.channels[std::min(c, other.channels.size() - 1)];
    for (size_t i = 0; i < from.size(); ++i) channels[c][start + i] += float(from[i] * volume);
  }
}

void Signal::Times(const Signal& other) {
  for (size_t c = 0; c < channels.size(); ++c) {
    const auto& by = other.channels[std::min(c, other.channels.size() - 1)];
    for (size_t i = 0; i < channels[c].size(); ++i) channels[c][i] *= i < by.size() ? by[i] : 0;
  }
}

void Signal::Speed(const Curve& factor) {
  std::vector<double> places;
  // The curve is asked by the time of the new sound. A factor of 2 reads frames 0, 2, 4 and so on,
  // for half the length. The floor of 0.01 lets the loop end, and stopping a frame early leaves a
  // neighbour to interpolate with.
  for (double place = 0; place < double(Length()) - 1;
       place += std::max(0.01, factor.InOctaves(double(places.size()) / kRate)))
    places.push_back(place);
  for (auto& channel : channels) {
    std::vector<float> result(places.size());
    for (size_t i = 0; i < places.size(); ++i) {
      size_t a = size_t(places[i]);
      result[i] = channel[a] + float(places[i] - double(a)) * (channel[a + 1] - channel[a]);
    }
    channel = std::move(result);
  }
}

void Signal::Reverse() {
  for (auto& channel : channels) std::reverse(channel.begin(), channel.end());
}

void Signal::BeginAtOnce(double most) {
  constexpr float kHeard = 0.03f;  // of the loudest point
  constexpr size_t kBefore = kRate / 1000;  // the stroke itself stays whole
  float heard = float(Peak()) * kHeard;
  size_t start = Length();
  for (auto& channel : channels) {
    auto first = std::find_if(channel.begin(), channel.end(), [&](float x) { return std::abs(x) > heard; });
    start = std::min(start, size_t(first - channel.begin()));
  }
  // Keeps up to 48 frames before the first heard one: heard at 4800 with `most` at 0.05, it drops
  // min(4752, 2400) = 2400 frames.
  start = std::min(start - std::min(start, kBefore), size_t(most * kRate));
  for (auto& channel : channels) channel.erase(channel.begin(), channel.begin() + long(start));
}

void Signal::Pan(double side) {
  MakeStereo();
  // From -1 to 1: in the middle both factors are 1, at 1 the left is 0 and the right 1.41, which
  // keeps the power even.
  double angle = (side + 1) * M_PI / 4;
  for (float& x : channels[0]) x *= float(std::cos(angle) * M_SQRT2);
  for (float& x : channels[1]) x *= float(std::sin(angle) * M_SQRT2);
}

void Signal::Wrap(size_t length) {
  for (auto& channel : channels) {
    // A long tail folds over more than once: with a length of 4, frames 4 and 8 both land on 0.
    for (size_t i = length; i < channel.size(); ++i) channel[i % length] += channel[i];
    channel.resize(length);
  }
}

// Both places sound nearly alike; the last moment of the one becomes that of the other.
void Signal::TurnTo(size_t frame) {
  size_t over = std::min(frame, size_t(0.03 * kRate));
  for (auto& channel : channels)
    for (size_t i = 0; i < over; ++i) {
      // The last share is 1, so the sound ends on the sample just before `frame` and goes on from
      // there without a jump.
      float share = float(i + 1) / float(over), &end = channel[channel.size() - over + i];
      end += share * (channel[frame - over + i] - end);
    }
  loopFrom = frame;
}
void Signal::Seamless(double seconds) {
  size_t over = std::min(size_t(seconds * kRate), Length() / 2), length = Length() - over;
  for (auto& channel : channels) {
    for (size_t i = 0; i < over; ++i) {
      double share = double(i) / double(over);  // noise adds up by its power
      // The first sample becomes the one that used to follow the new end, so the turn has no step.
      channel[i] = float(channel[i] * std::sqrt(share) + channel[length + i] * std::sqrt(1 - share));
    }
    channel.resize(length);
  }
}

double Signal::Loudness(bool whole) const {
  Signal heard;
  heard.channels[0] = channels[0];
  for (size_t i = 0; IsStereo() && i < Length(); ++i) heard.channels[0][i] = (channels[0][i] + channels[1][i]) / 2;
  heard.Filter(Pass::High, 80, 0.7);  // deep tones need more to be heard
  size_t window = whole ? Length() : std::min(Length(), size_t(0.1 * kRate));
  double loudest = 0;
  // Windows overlap by half. A step of at least 1 keeps a window of one frame from looping for
  // ever.
  for (size_t start = 0; window > 0 && start + window <= Length(); start += std::max(size_t(1), window / 2)) {
    double sum = 0;
    for (size_t i = start; i < start + window; ++i) sum += double(heard.channels[0][i]) * heard.channels[0][i];
    loudest = std::max(loudest, sum / double(window));
  }
  return std::sqrt(loudest);
}

double Signal::Peak() const {
  float peak = 0;
  for (auto& channel : channels)
    for (float x : channel) peak = std::max(peak, std::abs(x));
  return peak;
}

void Signal::Scale(double factor) {
  for (auto& channel : channels)
    for (float& x : channel) x *= float(factor);
}
