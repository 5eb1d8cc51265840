/*
 * Plays the states of a rig on its object. Once enabled, an animator stands in the shared list
 * that Animators::Step goes through: first the running animators move their clocks and write their
 * poses, then the calls that were queued on the way are made. Within a step, Due picks a
 * transition, Enter changes the state and Advance moves the clock; the last two call each other
 * while time is left over. Parameters live in `values_`, in the order of the rig's own list.
 */
#include "engine/animation/Animator.h"

#include <algorithm>

#include "engine/core/Log.h"
#include "engine/core/Random.h"
#include "engine/core/Services.h"
#include "engine/core/Time.h"

namespace engine {

static const Known<Animator> known("Animator");

// Clocks are sums of small steps and may stop just short of a mark. A clip of length 1 therefore
// counts as over from just past 0.99999.
constexpr double kSlack = 1e-5;

// Code may set parameters before the object is shown for the first time, so they exist from the first call on.
void Animator::Prepare() {
  if (values_.empty())
    for (auto& parameter : rig->parameters) values_.push_back(parameter.value);
}

char* Animator::Find(const std::string& name) {
  if (!rig) return nullptr;
  Prepare();
  int index = rig->FindParameter(name);
  if (index < 0) Log::Warning(object->Path(), " has no animation parameter ", name);
  return index < 0 ? nullptr : &values_[size_t(index)];
}

void Animator::SetTrigger(const std::string& name) {
  // Ignored while hidden: Begin doesn't clear triggers, so this one would fire at the next
  // showing.
  if (char* value = Find(name); value && object->IsShown()) *value = true;
}
void Animator::ResetTrigger(const std::string& name) {
  if (char* value = Find(name)) *value = false;
}
void Animator::SetBool(const std::string& name, bool on) {
  if (char* value = Find(name)) *value = on;
}

static const std::string kNone;
const std::string& Animator::State(size_t layer) const {
  return layer < layers_.size() ? layers_[layer].State().name : kNone;
}
const std::string& Animator::Tag() const { return layers_.empty() ? kNone : layers_[0].State().tag; }

void Animator::OnEnabled() {
  if (!rig) return;
  // Switched off and on within one showing, it goes on where it stopped. If it was already off
  // when the object was hidden, the old state is still open, and End closes it here.
  if (appearance_ != object->Appearances()) {
    End();
    Begin();
  }
  Use<Animators>().running_.push_back(this);
}

void Animator::OnDisabled() {
  auto& running = Use<Animators>().running_;
  // The place is emptied, not erased, because Animators::Step may be walking the list by index; it
  // removes empty places afterwards.
  std::replace(running.begin(), running.end(), Ref<Animator>(this), Ref<Animator>());
  if (!object->IsShown()) End();
}

void Animator::Begin() {
  appearance_ = object->Appearances(), begun_ = fresh_ = true;
  Prepare();
  // Made once, so that rest is measured at the first showing and not from a pose that a clip left
  // behind.
  if (layers_.empty())
    for (auto& data : rig->layers)
      if (!data.states.empty()) {
        layers_.push_back({&data});
        layers_.back().pose.Hold(*object, data);
      }
  for (auto& layer : layers_) {
    layer.state = layer.data->first;
    layer.time = startsAnywhere && layer.State().loop ? Random::Float(0, layer.State().clip.length) : 0;
    layer.blend = 0;
  }
}

// A state that ends because its object is hidden makes its calls; when the object is destroyed, it makes none.
void Animator::End() {
  // The flag falls first, so that a call below which hides the object can't end the state a second
  // time.
  if (!std::exchange(begun_, false)) return;
  for (size_t i = 0; i < values_.size(); ++i)
    if (rig->parameters[i].trigger) values_[i] = false;
  for (size_t i = 0; i < layers_.size() && !object->IsEnding(); ++i)
    for (auto& call : layers_[i].State().leave) call.Run(*object);
}

bool Animator::Layer::IsOver() const { return !State().loop && time > State().clip.length - kSlack; }

void Animator::Step() {
  double passed = Time::delta * speed;
  if (passed <= 0 && !fresh_) return;
  bool fresh = std::exchange(fresh_, false);
  used_.assign(values_.size(), false);
  for (auto& layer : layers_) {
    layer.blended += passed;
    if (auto* transition = Due(layer)) Enter(layer, *transition, 0);
    else if (fresh) Announce(layer.State().clip, -1, 0);
    else Advance(layer, passed);
    double share = layer.blended < layer.blend ? Eased(InOutSine, layer.blended / layer.blend) : 1;
    layer.pose.Show(layer.State().clip, float(layer.time), layer.State().loop, float(share));
  }
  // Cleared after the last layer, so that one trigger can serve several layers in the same step.
  for (size_t i = 0; i < used_.size(); ++i) values_[i] = values_[i] && !used_[i];
}

// The first that may be taken now.
const Rig::Transition* Animator::Due(const Layer& layer) const {
  auto set = [&](int parameter) { return values_[size_t(parameter)] != 0; };
  for (auto& transition : layer.data->transitions) {
    // A transition without a source must not enter its own target again at every step while a
    // switch stays on. With a trigger it may, since that is used up.
    if (transition.source >= 0 ? transition.source != layer.state
                               : transition.target == layer.state && !transition.triggered)
      continue;
    if (transition.ended && !layer.IsOver()) continue;
    if (std::all_of(transition.wanted.begin(), transition.wanted.end(), set) &&
        std::none_of(transition.unwanted.begin(), transition.unwanted.end(), set))
      return &transition;
  }
  return nullptr;
}

// What is left of the step goes into the new state, so that a row of clips keeps its time.
void Animator::Enter(Layer& layer, const Rig::Transition& transition, double passed) {
  for (int parameter : transition.wanted) used_[size_t(parameter)] = rig->parameters[size_t(parameter)].trigger;
  if (!layer.State().leave.empty()) Use<Animators>().due_.push_back({this, &layer.State().leave, true});
  layer.pose.Leave();
  layer.state = transition.target;
  layer.time = startsAnywhere && layer.State().loop ? Random::Float(0, layer.State().clip.length) : 0;
  layer.blend = transition.blend, layer.blended = passed;
  Announce(layer.State().clip, -1, 0);
  // Without the check for length, two empty states that follow each other would call Enter and
  // Advance without end.
  if (passed > 0 && layer.State().clip.length > 0) Advance(layer, passed);
}

void Animator::Advance(Layer& layer, double passed) {
  const Rig::State& state = layer.State();
  double from = layer.time, length = state.clip.length;
  layer.time += passed;
  // With length 1, a step from 0.9 to 1.2 announces 0.9 to 1 here and the start to 0.2 below.
  // Setting `from` to -1 includes events at time 0.
  while (state.loop && length > 0 && layer.time > length - kSlack) {
    Announce(state.clip, from, length);
    layer.time = std::max(0., layer.time - length), from = -1;
  }
  Announce(state.clip, from, layer.time);
  if (!layer.IsOver()) return;
  if (auto* transition = Due(layer)) Enter(layer, *transition, layer.time - length);
}

// Leaves out `from` and includes `to`, so that an event on the border of two steps is queued once.
void Animator::Announce(const Clip& clip, double from, double to) {
  for (auto& event : clip.events)
    if (event.time > from + kSlack && event.time < to + kSlack)
      Use<Animators>().due_.push_back({this, &event.calls, false});
}

void Animators::Step() {
  // Clips may show and hide other animators.
  for (size_t i = 0; i < running_.size(); ++i)
    if (Ref<Animator> animator = running_[i]) animator->Step();
  std::erase_if(running_, [](auto& animator) { return !animator; });
  // A call may hide or destroy those that wait behind it. What a state says when it ends is always heard.
  for (size_t i = 0; i < due_.size(); ++i) {
    Due due = due_[i];
    for (size_t n = 0; n < due.calls->size() && due.animator && (due.leaves || due.animator->IsRunning()); ++n)
      (*due.calls)[n].Run(*due.animator->object);
  }
  due_.clear();
}

}  // namespace engine
