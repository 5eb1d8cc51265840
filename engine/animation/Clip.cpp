/*
 * Turns the tables that designers write into tracks, events and calls, and answers what a track
 * says at a given time. Reading a clip goes through its parts, then their properties, then the
 * keys of each, and the clip's length grows with the latest key or event on the way. Mistakes are
 * reported to the Reading and mostly skipped over, so that one pass can find several. Calls are
 * kept as names and looked up on the object when they are checked or run.
 */
#include "engine/animation/Clip.h"

#include <algorithm>

#include "engine/objects/Calls.h"
#include "engine/objects/References.h"

namespace engine {
namespace {

// The names that designers use. A single number for all of three turns about z, or scales evenly.
struct Property { const char* name; Motion motion; int first, count; };
// `first` and `count` say which of a track's four values are used: "color" takes 0 to 2 and
// "alpha" takes 3, so both can move one part without touching each other's numbers.
constexpr Property kProperties[] = {
    {"position", Motion::Position, 0, 3}, {"rotation", Motion::Rotation, 0, 3}, {"scale", Motion::Scale, 0, 3},
    {"x", Motion::Position, 0, 1},        {"y", Motion::Position, 1, 1},        {"z", Motion::Position, 2, 1},
    {"scaleX", Motion::Scale, 0, 1},      {"scaleY", Motion::Scale, 1, 1},      {"color", Motion::Colour, 0, 3},
    {"alpha", Motion::Colour, 3, 1},      {"active", Motion::Active, 0, 1},     {"picture", Motion::Picture, 0, 1},
    {"fieldOfView", Motion::FieldOfView, 0, 1}};

// Reads the keys of one track.
class KeyReader {
 public:
  KeyReader(Clip& clip, Clip::Track& track, Reading& reading) : clip_(clip), track_(track), reading_(reading) {}

  void Read(const Data& data) {
    if (!data.IsTable()) return Add(0, data, InOutSine);  // one value for the whole clip
    const Data::List& items = data.Items();
    // A table where a time is expected is one key in braces and is read from its own start.
    // Otherwise Key moves `i` past the two or three items it used, so both ways of writing can be
    // mixed.
    for (size_t i = 0; i < items.size();)
      if (size_t inner = 0; items[i].IsTable()) Key(items[i++].Items(), inner);
      else Key(items, i);
  }

 private:
  void Key(const Data::List& items, size_t& i) {
    if (!items.empty() && !items[i].IsNumber())
      reading_.Problem("has something that is no time at place " + std::to_string(i + 1));
    if (i + 1 >= items.size()) {
      // Moves on even though nothing was read, or the loop in Read would stay at this item.
      ++i;
      return reading_.Problem("ends with a time without a value");
    }
    double time = items[i].Number();
    const Data& value = items[i + 1];
    i += 2;
    Ease ease = InOutSine;
    // Text counts as an ease only after the value has been taken, so a picture's name isn't
    // mistaken for one. In { 0, 0, 0.4, 70, "OutCubic" } the second key gets the ease and the
    // first keeps InOutSine.
    if (i < items.size() && items[i].IsText()) ReadValue(items[i++], ease, reading_);
    Add(time, value, ease);
  }

  void Add(double time, const Data& data, Ease ease) {
    if (!track_.keys.empty() && time < track_.keys.back().time) reading_.Problem("has keys that go back in time");
    track_.keys.push_back({float(time), Value(data), ease});
    clip_.length = std::max(clip_.length, float(time));
  }

  Values Value(const Data& data) {
    if (track_.motion == Motion::Picture) {
      // The key keeps the name's place in the clip's list. The rig shifts these numbers later,
      // when it joins the lists of a layer's clips.
      clip_.pictures.push_back(data.Text());
      return Values{float(clip_.pictures.size() - 1)};
    }
    if (track_.motion == Motion::Active) return {data.Bool() ? 1.f : 0.f};
    if (track_.motion == Motion::Colour && track_.first == 0) {
      Color colour;
      ReadValue(data, colour, reading_);
      return {colour.r, colour.g, colour.b};
    }
    if (data.IsNumber()) return Single(float(data.Number()));
    Vec3 three;
    ReadValue(data, three, reading_);
    return {three.x, three.y, three.z};
  }
  Values Single(float v) const {
    if (track_.count == 3) return track_.motion == Motion::Rotation ? Values{0, 0, v} : Values{v, v, v};
    // The number goes where the track will look for it: y = 5 becomes { 0, 5, 0, 0 }.
    Values values{};
    values[size_t(track_.first)] = v;
    return values;
  }

  Clip& clip_;
  Clip::Track& track_;
  Reading& reading_;
};

void ReadPart(const std::string& part, const Data& data, Clip& clip, Reading& reading) {
  for (auto& [name, keys] : data.Named()) {
    if (name == "lag") continue;
    auto scope = reading.In(name);
    auto property = std::find_if(std::begin(kProperties), std::end(kProperties),
                                 [&](auto& p) { return p.name == name; });
    if (property == std::end(kProperties)) {
      reading.Problem("is nothing that a clip can move");
      continue;
    }
    Clip::Track track{part, property->motion, property->first, property->count, float(data["lag"].Number()), {}};
    KeyReader(clip, track, reading).Read(keys);
    // A track without keys is dropped, because At reads the first key without asking whether there
    // is one.
    if (!track.keys.empty()) clip.tracks.push_back(std::move(track));
  }
}

void ReadEvents(const Data& data, Clip& clip, Reading& reading) {
  for (auto& item : data.Items()) {
    // A number opens an event and the calls after it join the latest one, also across nested
    // tables: { 0.4, a, b, 0.9, c } gives a and b at 0.4 and c at 0.9.
    if (item.IsNumber()) clip.events.push_back({float(item.Number()), {}});
    else if (!item["call"]) ReadEvents(item, clip, reading);
    else if (clip.events.empty()) reading.Problem("has a call without a time before it");
    else {
      std::vector<AnimationCall> calls;
      ReadValue(item, calls, reading);
      for (auto& call : calls) clip.events.back().calls.push_back(call);
    }
  }
}

AnimationCall ReadCall(const Data& data, Reading& reading) {
  Data::List words = data["call"].Items();
  AnimationCall call;
  auto names = [](const Data& word) {
    return word.Text().find('.') != std::string::npos && isupper(uint8_t(word.Text()[0]));
  };
  // The first word is a part only if the second looks like "Class.Operation", with a capital and a
  // dot. So "Smoke", "Particles.Play" names a part, while "ShootStar", 2 is an operation with an
  // argument. Text arguments of that look are read the same way.
  if (words.size() > 1 && !names(words[0]) && names(words[1])) {
    call.part = words[0].Text();
    words.erase(words.begin());
  }
  if (words.empty() || words[0].Text().empty()) {
    reading.Problem("is no call(\"Operation\")");
    return call;
  }
  const std::string& name = words[0].Text();
  size_t dot = name.find('.');
  if (dot != name.npos) call.component = name.substr(0, dot);
  call.operation = dot == name.npos ? name : name.substr(dot + 1);
  call.arguments.assign(words.begin() + 1, words.end());
  return call;
}

}  // namespace

void Convert<std::vector<AnimationCall>>::Read(const Data& data, std::vector<AnimationCall>& value, Reading& reading) {
  value.clear();
  if (!data.IsTable() || (!data["call"] && !data.Named().empty())) return reading.Problem("is no call(\"Operation\")");
  for (auto& call : data["call"] ? Data::List{data} : data.Items()) value.push_back(ReadCall(call, reading));
}

void AnimationCall::Run(Object& object) const {
  // A part that isn't found makes the call do nothing; Check is what reports it.
  Object* target = part.empty() ? &object : FindBelow(object, part);
  if (target) RunOperation(*target, component, operation, arguments);
}

void AnimationCall::Check(const Object& object, Reading& reading, bool complete) const {
  const Object* target = part.empty() ? &object : FindBelow(object, part);
  if (!target) return reading.Problem("calls \"" + part + "\", which is not below " + object.Path());
  for (auto& found : target->All<Component>())
    if (auto* known = component.empty() || found->GetType().name == component
            ? found->GetType().FindOperation(operation)
            : nullptr) {
      if (complete) known->run(nullptr, arguments, reading);
      return;
    }
  reading.Problem("calls " + (component.empty() ? "" : component + ".") + operation + ", which nothing on " +
                  target->Path() + " knows");
}

Values Clip::Track::At(float time) const {
  // Finds the first key later than `time`. The key before it is then at or before `time`, so the
  // division below can't be by zero, even where two keys share a time. Halfway from 0 to 70 with
  // InOutSine gives 35.
  auto next = std::upper_bound(keys.begin(), keys.end(), time, [](float t, const Key& key) { return t < key.time; });
  if (next == keys.begin()) return keys.front().value;
  const Key& before = *(next - 1);
  // Active and Picture hold switches and list numbers, which have no values in between, so they
  // jump at their keys.
  if (next == keys.end() || motion == Motion::Active || motion == Motion::Picture) return before.value;
  float share = float(Eased(next->ease, (time - before.time) / (next->time - before.time)));
  Values values = before.value;
  for (size_t i = 0; i < values.size(); ++i) values[i] += (next->value[i] - values[i]) * share;
  return values;
}

void Convert<Clip>::Read(const Data& data, Clip& clip, Reading& reading) {
  for (auto& [name, value] : data.Named())
    if (name != "length" && name != "tracks" && name != "events") reading.Problem("has no use for " + name);
  for (auto& [part, properties] : data["tracks"].Named()) {
    auto scope = reading.In(part);
    ReadPart(part, properties, clip, reading);
  }
  ReadEvents(data["events"], clip, reading);
  // Stable, so that events at the same time keep their written order. It must come before the next
  // line, which takes the last event for the latest.
  std::stable_sort(clip.events.begin(), clip.events.end(), [](auto& a, auto& b) { return a.time < b.time; });
  if (!clip.events.empty()) clip.length = std::max(clip.length, clip.events.back().time);
  // A given length wins over the measured one, whether longer or shorter.
  if (data["length"]) clip.length = float(data["length"].Number());
}

}  // namespace engine
