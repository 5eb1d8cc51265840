#pragma once
#include "engine/animation/Pose.h"

namespace engine {

// Moves the parts below its object as a rig says, and calls what the clips call. Code sets its triggers and switches:
//   animator->SetTrigger("Attack"); if (animator->Tag() == "Idle") ...
// Switched off, it keeps its pose. When its object is hidden the state ends, triggers are dropped and switches are
// kept; shown again, it begins anew.
class Animator : public Component {
 public:
  RigRef rig;
  float speed = 1;  // 0 freezes clips, calls and states
  bool startsAnywhere = false;  // loops do: so that twins don't breathe in step

  // Stays set until a transition uses it.
  void SetTrigger(const std::string& name);
  void ResetTrigger(const std::string& name);
  void SetBool(const std::string& name, bool on);
  // That of the first layer's state; a state that is only blending in counts at once.
  const std::string& Tag() const;
  const std::string& State(size_t layer = 0) const;

  void OnEnabled() override;
  void OnDisabled() override;

  template <class V> static void Describe(V& v) {
    FIELDS(rig, speed, startsAnywhere);
    OPERATIONS(SetTrigger, ResetTrigger, SetBool);
  }

 private:
  friend class Animators;
  struct Layer {
    const Rig::Layer* data;
    Pose pose{};
    int state = 0;
    double time = 0, blend = 0, blended = 0;  // of the state, of the way into it, and how much of that is done
    const Rig::State& State() const { return data->states[size_t(state)]; }
    bool IsOver() const;
  };
  void Prepare();
  char* Find(const std::string& name);
  void Begin();
  void End();
  void Step();
  void Advance(Layer& layer, double passed);
  void Enter(Layer& layer, const Rig::Transition& transition, double passed);
  void Announce(const Clip& clip, double from, double to);
  const Rig::Transition* Due(const Layer& layer) const;

  std::vector<Layer> layers_;
  std::vector<char> values_, used_;  // by parameter
  int appearance_ = 0;               // which showing of the object it has begun with
  bool begun_ = false, fresh_ = false;
};

// All animators that run. The frame gives them their poses, then makes the calls that their clips have passed.
class Animators {
 public:
  void Step();

 private:
  friend class Animator;
  struct Due { Ref<Animator> animator; const std::vector<AnimationCall>* calls; bool leaves; };
  std::vector<Ref<Animator>> running_;
  std::vector<Due> due_;
};

}  // namespace engine
