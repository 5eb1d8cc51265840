#pragma once
#include <array>
#include <string>
#include <vector>

#include "engine/objects/Object.h"
#include "engine/tweens/Ease.h"

namespace engine {

// Something that a clip or state calls on its animator's object: call("SlashDamage"), call("ShootStar", 2). With a
// class, call("Knight.SlashDamage"), or a part below, call("Smoke", "Particles.Play"), it says exactly whose.
struct AnimationCall {
  std::string part, component, operation;
  Data::List arguments;

  void Run(Object& object) const;
  // Reports what can't be found, and arguments that don't fit unless others will take their places.
  void Check(const Object& object, Reading& reading, bool complete = true) const;
};
template <> struct Convert<std::vector<AnimationCall>> {
  static void Read(const Data& data, std::vector<AnimationCall>& value, Reading& reading);
  static Data Write(const std::vector<AnimationCall>&) { return {}; }
};

// What a clip can do to a part.
enum class Motion { Position, Rotation, Scale, Colour, Active, Picture, FieldOfView };
using Values = std::array<float, 4>;

// One piece of movement, as designers write it:
//   { length = 1.2,
//     tracks = { ["Body/Arm"] = { rotation = { 0, 0,  0.4, 70, "OutCubic",  1.2, 0 }, y = ..., alpha = 0.5 },
//                ["Tail/*"] = { alpha = { 0, 0, 1, 1 } } },
//     events = { 0.4, call("SlashDamage") } }
// Keys are time, value and the ease that leads there (`InOutSine` when there is none); braces around each are welcome.
// Everything counts from how the part rests: places and angles are added, sizes and colours multiply. "*" means a part
// with all below it, for colours. `lag` lets a part follow late, as tails do.
struct Clip {
  struct Key { float time = 0; Values value{}; Ease ease = InOutSine; };
  struct Track {
    std::string part;
    Motion motion;
    int first, count;  // which of the four values it moves
    float lag = 0;
    std::vector<Key> keys;
    int slot = 0;
    Values At(float time) const;
  };
  struct Event { float time; std::vector<AnimationCall> calls; };

  float length = 0;
  std::vector<Track> tracks;
  std::vector<Event> events;          // by time
  std::vector<std::string> pictures;  // those that `picture` tracks show, by number
};
template <> struct Convert<Clip> {
  static void Read(const Data& data, Clip& value, Reading& reading);
  static Data Write(const Clip&) { return {}; }
};

}  // namespace engine
