#pragma once
#include "engine/graphics/Drawable.h"
#include "engine/graphics/Picture.h"
#include "engine/particles/ParticleSettings.h"
#include "engine/physics/Collider2D.h"
#include "engine/physics/Collider3D.h"
#include "engine/pools/Pools.h"

namespace engine {

struct Particle {
  Vec3 position, velocity;  // in the system's own space, or the world's
  Vec3 rotation, spin;      // degrees, and degrees a second
  float life = 1, startLife = 1;  // seconds that are left, and that it had
  float size = 1;
  Color color;
  int picture = 0;
};

// Many small scraps that fly, fall and fade: sparks, splinters, rain, souls. Everything is data, and code may write it
// while it plays:
//   ParticleSystem = { pictures = { "combat/slash#chip" }, burst = 20, life = { 0.4, 0.9 }, speed = { 1, 4 } }
class ParticleSystem : public Drawable, public Passing {
 public:
  float rate = 0;          // born a second
  int burst = 0;           // born at once at the beginning of each round
  float duration = 1;      // of a round
  bool looping = false;    // then it plays from the moment that it is shown
  bool playOnShow = true;
  float delay = 0;
  float ahead = 0;         // seconds that it seems to have played when it is shown: rain that falls, fog that lies
  int most = 500;

  EmitterShape shape = EmitterShape::Point;
  Vec2 extent{1, 1};       // radius, or width and height, or the length of the line
  float depth = 0;         // how far they scatter towards the eye and away from it
  bool outward = false;    // they leave the middle of the shape, whatever `angle` says
  float angle = 90, spread = 360;  // the way they go, in degrees from the right, and how wide they scatter
  Range life{1}, speed{1}, size{0.1f}, turn{0}, spin{0}, tumble{0};  // `tumble` is paper turning over in the air
  std::vector<Color> colors{{}};   // each takes one of them
  std::vector<Picture> pictures;
  Course<Color> colorOverLife;
  Course<float> sizeOverLife;
  float gravity = 0, drag = 0;     // shares of the world's gravity; how much speed is lost a second
  Vec2 force;                      // sideways winds
  float flutter = 0;               // how fast they swing from side to side, as leaves and snow do
  bool world = true;               // they stay behind when the system moves on
  bool aligned = false;            // they point where they fly, stretched by their speed
  float stretch = 0;

  // Particles that touch a collider of these layers: it is announced once a frame, and they may die of it.
  std::vector<Layer> collides;
  bool diesOnTouch = true;
  Event<const std::vector<Vec3>&> onCollision;   // where
  Ref<ParticleSystem> splat;                     // leaves one of its own at each of these places
  // Those that came into one of these colliders since the last frame.
  std::vector<Ref<Collider2D>> triggers;
  std::vector<Ref<Collider3D>> triggers3D;
  Event<std::vector<Particle*>&> onTrigger;

  // These reach all systems below its object too, unless told not to. What is hidden doesn't play.
  void Play(bool below = true);   // one that plays goes on
  void Stop(bool below = true);   // no more are born, those that live play out
  void Pause(bool below = true);
  void Clear(bool below = true);
  // True until the last one is gone.
  bool IsPlaying() const override { return emitting_ || !particles_.empty(); }
  // At a place of the world, whether it plays or not.
  void Emit(int count, Vec3 place);
  void Emit(int count);
  // All that live now; they may be changed in place.
  std::vector<Particle>& Living() { return particles_; }

  void OnEnabled() override;
  void OnDisabled() override;
  void Draw(Painter& painter) const override;

  template <class V> static void Describe(V& v);

 private:
  friend class Particles;
  template <class Do> void Each(bool below, Do action);
  void Step(float delta);
  void Born(Vec3 offset, bool placed);
  void Touch(const std::vector<Collider2D*>& colliders);
  Vec3 ToWorld(Vec3 p) const { return world ? p : object->transform.ToWorld(p); }
  float Chance();

  std::vector<Particle> particles_;
  std::vector<Vec3> touched_;
  std::vector<Particle*> entered_;
  bool emitting_ = false, paused_ = false;
  double time_ = 0, owed_ = 0;
  unsigned chance_ = 1;
};

// Moves all particles, once a frame.
class Particles {
 public:
  void Step();

 private:
  friend class ParticleSystem;
  std::vector<ParticleSystem*> systems_;
  unsigned made_ = 0;
};

template <class V> void ParticleSystem::Describe(V& v) {
  Drawable::Describe(v);
  FIELDS(rate, burst, duration, looping, playOnShow, delay, ahead, depth, outward, flutter, most, shape, extent,
         angle, spread, life, speed, size, turn, spin, tumble, colors, pictures, colorOverLife, sizeOverLife, gravity,
         drag, force, world, aligned, stretch, collides, diesOnTouch, splat, triggers, triggers3D);
  OPERATIONS(Play, Stop, Clear, Pause);
}

}  // namespace engine
