#pragma once
#include <map>
#include <memory>

#include "engine/animation/Clip.h"

namespace engine {

// How something moves by itself: states that each play a clip, and what leads from one to the next. Designers write it
// as `content/<area>/<name>.rig.lua`:
//   return {
//     parameters = { "Attack", "Stagger", ShieldUp = false },  -- triggers by name, switches with their first value
//     states = { Idle = { clip = "breathe", tag = "Idle", loop = true },
//                Attack = { clip = { length = 1.2, ... }, leave = { call("StopHealingAura") } } },
//     transitions = { { on = "Attack", to = "Attack" },               -- from any state
//                     { from = "Attack", to = "Idle", blend = 0.2 } },  -- at the end of the clip
//     clips = { breathe = { ... } } }                                 -- or `breathe.clip.lua`, for several rigs
// It begins in `first`, or in "Idle", or in its only state. `layers = { { states = ..., transitions = ... }, ... }` run
// beside it on the same parameters and move parts of their own.
class Rig {
 public:
  struct Parameter { std::string name; bool trigger; bool value; };
  struct State {
    Data clipData;
    std::string tag;
    bool loop = false;
    std::vector<AnimationCall> leave;  // run however the state ends
    std::string name;
    Clip clip;
    template <class V> static void Describe(V& v) {
      v.Field("clip", &State::clipData);
      FIELDS(tag, loop, leave);
    }
  };
  struct Transition {
    std::string from, to;
    Data on, off;        // one parameter or several: all must be set, or none
    bool ended = false;  // also waits for the end of the clip; without parameters it always does
    float blend = 0;     // seconds in which the pose goes over
    int source = -1, target = 0;  // numbers of the states; -1 is any
    std::vector<int> wanted, unwanted;
    bool triggered = false;  // a trigger may lead into the state that is running, a switch doesn't
    template <class V> static void Describe(V& v) { FIELDS(from, to, on, off, ended, blend); }
  };
  // A part and what some clip of the layer does to it.
  struct Slot {
    std::string part;
    Motion motion;
    std::array<bool, 4> moves{};
  };
  struct Layer {
    std::vector<State> states;
    std::vector<Transition> transitions;
    std::vector<Slot> slots;
    std::vector<std::string> pictures;  // those that clips show, by number
    int first = 0;
  };

  std::string file;
  std::vector<Parameter> parameters;
  std::vector<Layer> layers;

  int FindParameter(const std::string& name) const;
  // Reports what the clips move or call and this object doesn't have.
  void Check(const Object& object, Reading& reading) const;
};

using RigRef = std::shared_ptr<const Rig>;

// Reads every rig of the content, so that what is wrong with them is reported.
void ReadAllRigs();

// In data a rig is the name of its file without the ending, or the rig itself.
template <> struct Convert<RigRef> {
  static void Read(const Data& data, RigRef& value, Reading& reading);
  static Data Write(const RigRef& value) { return value ? Data(value->file) : Data(); }
};

}  // namespace engine
