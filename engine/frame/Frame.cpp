#include "engine/frame/Frame.h"

#include "engine/animation/Animator.h"
#include "engine/audio/Audio.h"
#include "engine/core/Background.h"
#include "engine/core/Time.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/graphics/Drawings.h"
#include "engine/input/Input.h"
#include "engine/network/Http.h"
#include "engine/objects/Routine.h"
#include "engine/objects/World.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/physics/Collider3D.h"
#include "engine/physics/Physics2D.h"
#include "engine/pools/Pools.h"
#include "engine/scenes/Addresses.h"
#include "engine/scenes/Scenes.h"
#include "engine/tweens/Tween.h"

namespace engine {

void StepFrame() {
  auto& world = Use<World>();
  // 1: times advance, what was loaded appears
  Time::Advance();
  Background::Deliver();
  Http::Deliver();
  Use<Drawings>().Step();
  Use<Scenes>().Begin();
  Use<Addresses>().Begin();
  Use<Pools>().Step();
  // 2: input
  Use<Input>().Step();
  // 3: starts, bodies, contacts
  world.Start();
  if (Time::delta > 0) {
    world.FixedStep();
    Use<Physics2D>().Step();
    Use<Triggers3D>().Step();
    Use<Particles>().Step();
  }
  // 4: components
  world.Frame();
  // 5: conversation
  Use<Dialogue>().Step();
  // 6: routines
  Use<Routines>().Step();
  // 7: tweens
  Use<Tweens>().Step();
  // 8: animators take their poses and make their calls
  Use<Animators>().Step();
  // 9: what was destroyed is freed, sounds go to the mixer
  world.Free();
  Audio::Step();
}

}  // namespace engine
