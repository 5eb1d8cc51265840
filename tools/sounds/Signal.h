#pragma once
#include <cstddef>
#include <vector>

constexpr int kRate = 48000;

// A number that may change along a sound: either one value, or pairs of a time and a value.
class Curve {
 public:
  Curve(double value) : points_{{0, value}} {}
  explicit Curve(std::vector<std::pair<double, double>> points) : points_(std::move(points)) {}
  // Straight from point to point; `InOctaves` moves evenly for the ear, as pitches should.
  double At(double seconds) const { return Find(seconds, false); }
  double InOctaves(double seconds) const { return Find(seconds, true); }
  double End() const { return points_.back().first; }

 private:
  double Find(double seconds, bool octaves) const;
  std::vector<std::pair<double, double>> points_;
  mutable size_t near_ = 1;  // where the last answer was found: sounds ask in order
};

struct Mode { double frequency, gain, ring; };  // `ring`: seconds until it has faded by 60 dB

// A piece of sound while it is made: one channel, or two once something gave it a place.
class Signal {
 public:
  Signal() : channels(1) {}
  explicit Signal(double seconds) : channels(1, std::vector<float>(size_t(seconds * kRate))) {}

  static Signal Noise(double seconds, unsigned seed);
  enum class Wave { Sine, Triangle, Saw, Square };
  static Signal Tone(Wave wave, const Curve& frequency, double seconds);
  static Signal Pluck(double frequency, double seconds, double brightness, unsigned seed);

  size_t Length() const { return channels[0].size(); }
  double Seconds() const { return double(Length()) / kRate; }
  bool IsStereo() const { return channels.size() == 2; }
  void Resize(size_t length);
  void MakeStereo();

  // All of these change the sound itself.
  void Shape(const Curve& volume);
  void Fade(double seconds);  // like a bell, by 60 dB in so many seconds
  enum class Pass { Low, High, Band };
  void Filter(Pass pass, const Curve& frequency, double resonance);
  void Body(const std::vector<Mode>& modes);  // what the sound makes of a thing that it strikes or shakes
  void Drive(double amount);
  void Add(const Signal& other, double at, double volume);
  void Times(const Signal& other);
  void Speed(const Curve& factor);
  void Reverse();
  void Pan(double side);
  void Echo(double seconds, double feedback);
  void Room(double seconds, double share, double brightness);
  // Puts everything deeper than this into the middle, where every speaker can carry it.
  void CentreBass(double frequency);
  // Drops what nobody hears before the sound really begins, but no more than so many seconds.
  void BeginAtOnce(double most);

  // The sound goes on at its start with what hangs over the end, so that it can turn for ever.
  void Wrap(size_t length);
  // Makes a loop of a noise without rhythm: its end flows into its start.
  void Seamless(double seconds);
  // A loop that begins with something heard only once: from its end it goes back to this frame.
  void TurnTo(size_t frame);
  // Loudness as the ear takes it, from the loudest tenth of a second or, with `whole`, from all of it.
  double Loudness(bool whole) const;
  double Peak() const;
  void Scale(double factor);

  std::vector<std::vector<float>> channels;
  size_t loopFrom = 0;
  double bar = 0;  // seconds, of music that changes while it plays
};
