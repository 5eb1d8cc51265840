/*
 * Reads rigs from data or files, turning the names in them into indexes so that playing needs no
 * searching by text. Parameters are read first, then the states of a layer, then its transitions,
 * as each step looks up what the ones before it made. Clips are joined into their layer on the
 * way, sharing slots and one list of pictures. Rigs with a file are read once and shared by name.
 * What depends on the object, such as its parts and operations, is checked separately for every
 * object that uses the rig.
 */
#include "engine/animation/Rig.h"

#include <algorithm>

#include "engine/core/Files.h"
#include "engine/core/Services.h"
#include "engine/data/LuaData.h"
#include "engine/graphics/Drawings.h"
#include "engine/graphics/Picture.h"
#include "engine/objects/References.h"

namespace engine {
namespace {

// Makes a rig of its data, and reports every name that leads nowhere.
class RigReader {
 public:
  RigReader(const Data& data, Rig& rig, Reading& reading) : data_(data), rig_(rig), reading_(reading) {}

  void Read() {
    for (auto& [name, value] : data_.Named())
      if (!Known(name, {"parameters", "states", "transitions", "first", "layers", "clips"}))
        reading_.Problem("rigs have no " + name);
    // Bare names become triggers, which start unset; names with a value become switches that start
    // with it. In { "Attack", Walking = true }, Attack is a trigger and Walking is a switch that
    // is on.
    for (auto& name : data_["parameters"].Items()) rig_.parameters.push_back({name.Text(), true, false});
    for (auto& [name, value] : data_["parameters"].Named()) rig_.parameters.push_back({name, false, value.Bool()});
    // The rig's own table is also its first layer, so a simple rig needs no `layers`.
    rig_.layers.push_back(ReadLayer(data_));
    int number = 1;
    for (auto& layer : data_["layers"].Items()) {
      auto scope = reading_.In("layers." + std::to_string(number++));
      for (auto& [name, value] : layer.Named())
        if (!Known(name, {"states", "transitions", "first"})) reading_.Problem("layers have no " + name);
      rig_.layers.push_back(ReadLayer(layer));
    }
    CheckLayersApart();
  }

 private:
  static bool Known(const std::string& name, std::initializer_list<const char*> names) {
    return std::find(names.begin(), names.end(), name) != names.end();
  }

  Rig::Layer ReadLayer(const Data& data) {
    Rig::Layer layer;
    for (auto& [name, value] : data["states"].Named()) {
      auto scope = reading_.In("states." + name);
      Rig::State state;
      ReadValue(value, state, reading_);
      state.name = name;
      // Read anew for each state, even when two name the same clip, because TakeSlots writes
      // numbers into it that hold for this layer alone.
      if (state.clipData) ReadValue(ClipOf(state.clipData), state.clip, reading_);
      TakeSlots(layer, state.clip);
      layer.states.push_back(std::move(state));
    }
    if (layer.states.empty()) {
      reading_.Problem("has no states");
      return layer;
    }
    layer.first = First(layer, data["first"].Text());
    int number = 1;
    for (auto& transition : data["transitions"].Items()) {
      auto scope = reading_.In("transitions." + std::to_string(number++));
      ReadTransition(transition, layer);
    }
    CheckReached(layer);
    return layer;
  }

  // A clip may stand in the state, in the rig's list, or in a file of its own.
  Data ClipOf(const Data& clip) {
    if (!clip.IsText()) return clip;
    // Looks in the whole rig's list and not in the layer's table, so that layers can share clips.
    if (const Data& own = data_["clips"][clip.Text()]) return own;
    std::string file = clip.Text() + ".clip.lua";
    if (Files::Find(file).empty()) file = Files::Named(file);
    if (!file.empty()) return LoadLua(file);
    reading_.Problem("finds no clip \"" + clip.Text() + "\"");
    // An empty table lets reading go on, and the state just has nothing to move.
    return Data::Table();
  }

  static void TakeSlots(Rig::Layer& layer, Clip& clip) {
    for (auto& track : clip.tracks) {
      auto slot = std::find_if(layer.slots.begin(), layer.slots.end(),
                               [&](auto& s) { return s.part == track.part && s.motion == track.motion; });
      if (slot == layer.slots.end()) slot = layer.slots.insert(slot, {track.part, track.motion});
      // An index and not a pointer, as the list may move in memory while it grows.
      track.slot = int(slot - layer.slots.begin());
      for (int i = track.first; i < track.first + track.count; ++i) slot->moves[size_t(i)] = true;
      if (track.motion == Motion::Picture)
        for (auto& key : track.keys) key.value[0] += float(layer.pictures.size());
    }
    // Added after the loop above, which needs the old size: with three pictures already in the
    // layer, number 0 of this clip becomes 3.
    layer.pictures.insert(layer.pictures.end(), clip.pictures.begin(), clip.pictures.end());
  }

  static int FindState(const Rig::Layer& layer, const std::string& name) {
    for (size_t i = 0; i < layer.states.size(); ++i)
      if (layer.states[i].name == name) return int(i);
    return -1;
  }

  int First(const Rig::Layer& layer, const std::string& name) {
    // Without a name, "Idle" is meant. A layer with a single state may leave both out and starts
    // with that one. After a problem it starts with state 0, so that `first` stays a valid index.
    int first = FindState(layer, name.empty() ? "Idle" : name);
    if (first < 0 && (!name.empty() || layer.states.size() > 1))
      reading_.Problem(name.empty() ? "has no state \"Idle\" and doesn't say which is `first`"
                                    : "has no first state \"" + name + "\"");
    return std::max(first, 0);
  }

  void ReadTransition(const Data& data, Rig::Layer& layer) {
    Rig::Transition transition;
    ReadValue(data, transition, reading_);
    if (!transition.from.empty()) transition.source = FindState(layer, transition.from);
    transition.target = FindState(layer, transition.to);
    // Returning here and below leaves the transition out of the layer, so those that are kept have
    // a target that Animator can use as an index unchecked.
    if (transition.target < 0) return reading_.Problem("leads to no state \"" + transition.to + "\"");
    if (!transition.from.empty() && transition.source < 0)
      return reading_.Problem("comes from no state \"" + transition.from + "\"");
    transition.wanted = Parameters(transition.on), transition.unwanted = Parameters(transition.off);
    for (int i : transition.wanted) transition.triggered |= rig_.parameters[size_t(i)].trigger;
    // Without conditions it waits for the clip to end; otherwise it would be taken at the very
    // next step.
    transition.ended |= transition.wanted.empty() && transition.unwanted.empty();
    // A looping state is never over, so this transition could not be taken.
    if (transition.ended && transition.source >= 0 && layer.states[size_t(transition.source)].loop)
      return reading_.Problem("waits for the end of " + transition.from + ", which loops");
    layer.transitions.push_back(std::move(transition));
  }

  std::vector<int> Parameters(const Data& names) {
    std::vector<int> found;
    for (auto& name : names.IsText() ? Data::List{names} : names.Items()) {
      int index = rig_.FindParameter(name.Text());
      // Unknown names are reported and left out, so every index returned fits the rig's
      // parameters.
      if (index < 0) reading_.Problem("waits for \"" + name.Text() + "\", which is no parameter");
      else found.push_back(index);
    }
    return found;
  }

  void CheckReached(const Rig::Layer& layer) {
    for (int i = 0; i < int(layer.states.size()); ++i) {
      // Asks just whether some transition leads here, not whether there is a path from the first
      // state: two states that lead only to each other pass.
      bool reached = i == layer.first || std::any_of(layer.transitions.begin(), layer.transitions.end(),
                                                     [&](auto& t) { return t.target == i; });
      if (!reached) reading_.Problem("has no way to the state " + layer.states[size_t(i)].name);
    }
  }

  // Every layer writes its slots at each step, so the later of two with the same slot would
  // overwrite the earlier. Axes don't count: x in one layer and y in another are reported too.
  void CheckLayersApart() {
    for (size_t a = 0; a < rig_.layers.size(); ++a)
      for (size_t b = a + 1; b < rig_.layers.size(); ++b)
        for (auto& one : rig_.layers[a].slots)
          for (auto& other : rig_.layers[b].slots)
            if (one.part == other.part && one.motion == other.motion)
              reading_.Problem("moves " + one.part + " the same way in two layers");
  }

  const Data& data_;
  Rig& rig_;
  Reading& reading_;
};

// All that were read in this game.
struct Rigs { std::map<std::string, RigRef> known; };

RigRef ReadRig(const Data& data, Reading& reading, const std::string& file) {
  auto rig = std::make_shared<Rig>();
  rig->file = file;
  RigReader(data, *rig, reading).Read();
  return rig;
}

RigRef FindRig(const std::string& name) {
  // The reference stays valid while the rig is read, even if other names are added, since a
  // std::map doesn't move its entries.
  RigRef& rig = Use<Rigs>().known[name];
  if (rig) return rig;
  std::string file = name + ".rig.lua";
  Reading reading(file);
  return rig = ReadRig(LoadLua(file), reading, name);
}

}  // namespace

int Rig::FindParameter(const std::string& name) const {
  for (size_t i = 0; i < parameters.size(); ++i)
    if (parameters[i].name == name) return int(i);
  return -1;
}

void ReadAllRigs() {
  // FindRig adds the ending again, so "Knight.rig.lua" is passed as "Knight", the same key that
  // objects use.
  for (auto& name : Files::Ending(".rig.lua")) FindRig(name.substr(0, name.size() - std::string(".rig.lua").size()));
}

void Rig::Check(const Object& object, Reading& reading) const {
  auto whole = reading.In(file.empty() ? "itself" : file);
  for (auto& layer : layers) {
    // Only the check looks all pictures up now; in play `Pose` loads each when it is shown.
    for (auto& name : layer.pictures)
      if (Use<Drawings>().onlyNames && !Picture::Find(name))
        reading.Problem("shows \"" + name + "\", which is no picture");
    for (auto& slot : layer.slots) {
      std::string part = slot.part.substr(0, slot.part.find("/*"));
      if (part != "." && part != "*" && !FindBelow(object, part))
        reading.Problem("moves \"" + part + "\", which is not there");
    }
    for (auto& state : layer.states) {
      auto scope = reading.In(state.name);
      for (auto& call : state.leave) call.Check(object, reading);
      for (auto& event : state.clip.events)
        for (auto& call : event.calls) call.Check(object, reading);
    }
  }
}

void Convert<RigRef>::Read(const Data& data, RigRef& value, Reading& reading) {
  // Text names a shared rig; a table is read into a rig of this value's own, which is not kept by
  // name.
  value = data.IsText() ? FindRig(data.Text()) : ReadRig(data, reading, "");
  if (!reading.owner) return;
  // Put off because the parts and components that Check looks for may not have been read yet. The
  // rig is held by value so that it lasts until then, while the object may be gone and is asked
  // for again.
  reading.Later([rig = value, owner = Ref<Object>(reading.owner)](Reading& r) {
    if (owner) rig->Check(*owner, r);
  });
}

}  // namespace engine
