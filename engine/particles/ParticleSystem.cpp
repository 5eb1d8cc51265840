/*
 * Simulates particles and draws them as quads. Particles::Step first moves all enabled systems,
 * then lets Touch compare particles with colliders and triggers, and raises the events last.
 * Within a system, Step ages the living before Born adds new ones, so these first move in the next
 * step. With `world` set, positions and velocities are stored in world coordinates, otherwise in
 * the object's own, and Emit, Born and Draw must agree on that.
 */
#include "engine/particles/ParticleSystem.h"

#include <algorithm>

#include "engine/core/Time.h"
#include "engine/physics/Physics2D.h"

namespace engine {

static const Known<ParticleSystem> known("ParticleSystem");

template <class Do> void ParticleSystem::Each(bool below, Do action) {
  action(*this);
  if (!below) return;
  for (auto& system : object->All<ParticleSystem>())
    if (system && system.Get() != this) action(*system);
}

void ParticleSystem::Play(bool below) {
  Each(below, [](ParticleSystem& s) {
    if (!s.IsRunning()) return;
    // A paused system goes on where it was, and one that is playing is left alone. A fresh start
    // with a delay of 2 sets the time to -2.
    if (!s.emitting_ || s.paused_) s.time_ = s.paused_ ? s.time_ : -s.delay;
    s.emitting_ = true, s.paused_ = false;
  });
}
void ParticleSystem::Stop(bool below) {
  // Living particles stay and fade out by themselves, since Step goes on moving them.
  Each(below, [](ParticleSystem& s) { s.emitting_ = s.paused_ = false, s.owed_ = 0; });
}
void ParticleSystem::Pause(bool below) {
  Each(below, [](ParticleSystem& s) { s.paused_ = s.IsPlaying(); });
}
void ParticleSystem::Clear(bool below) {
  Each(below, [](ParticleSystem& s) { s.particles_.clear(); });
}

void ParticleSystem::OnEnabled() {
  auto& all = Use<Particles>();
  all.systems_.push_back(this);
  // The lowest bit is set because Chance could never leave a state of 0.
  chance_ = ++all.made_ * 2654435761u | 1;
  particles_.clear();
  emitting_ = paused_ = false;
  owed_ = 0;
  if (playOnShow) Play(false);
  constexpr float kStep = 0.05f;
  // Runs the system ahead, so that it appears with particles already under way; it ends early when
  // emission does.
  for (float passed = 0; emitting_ && passed < ahead; passed += kStep) Step(kStep);
}
void ParticleSystem::OnDisabled() {
  std::erase(Use<Particles>().systems_, this);
  emitting_ = false;
  particles_.clear();
}

// Particles have chances of their own: taken from `Random`, they would change what the game draws next.
float ParticleSystem::Chance() {
  chance_ ^= chance_ << 13, chance_ ^= chance_ >> 17, chance_ ^= chance_ << 5;
  // The upper 24 bits of a 32-bit state fit a float exactly, so the result stays below 1.
  return float(chance_ >> 8) / float(1 << 24);
}

void ParticleSystem::Emit(int count, Vec3 place) {
  Vec3 own = world ? place : object->transform.ToLocal(place);
  for (int i = 0; i < count; ++i) Born(own, true);
}
void ParticleSystem::Emit(int count) {
  for (int i = 0; i < count; ++i) Born({}, false);
}

void ParticleSystem::Born(Vec3 place, bool placed) {
  if (!IsRunning() || int(particles_.size()) >= most) return;
  particles_.reserve(size_t(most));  // whoever is told of some may make more, and those must stay where they are
  // The root spreads particles evenly over the disc: a chance of 0.25 gives half the radius, and
  // that inner circle holds a quarter of the area.
  float around = Chance() * 2 * kPi, out = std::sqrt(Chance());
  Vec2 where;
  if (shape == EmitterShape::Circle || shape == EmitterShape::Ring)
    where = Vec2{std::cos(around), std::sin(around)} * (extent.x * (shape == EmitterShape::Ring ? 1 : out));
  else if (shape != EmitterShape::Point)
    where = {extent.x * (Chance() - 0.5f), shape == EmitterShape::Box ? extent.y * (Chance() - 0.5f) : 0};
  // Outward reuses the angle of the birthplace. Otherwise an angle of 90 with a spread of 30 gives
  // 75 to 105 degrees.
  float way = outward ? around : (angle + spread * (Chance() - 0.5f)) * kDegrees;
  Vec3 velocity = Vec3{std::cos(way), std::sin(way), 0} * speed.At(Chance());
  const Mat4& here = object->transform.World();
  Particle p;
  p.position = placed ? place + where : world ? here.Point(where) : Vec3{where};
  p.velocity = world ? object->transform.Rotation() * velocity : velocity;
  // Never zero, because Draw divides by `startLife`.
  p.life = p.startLife = std::max(life.At(Chance()), 1e-3f);
  // In world coordinates the object's scale is fixed at birth; otherwise Draw applies it anew each
  // time.
  p.size = size.At(Chance()) * (world ? Length(here.Direction({1, 0, 0})) : 1);
  p.rotation = {tumble.most > 0 ? Chance() * 360 : 0, 0, turn.At(Chance())};
  p.spin = {tumble.At(Chance()), 0, spin.At(Chance())};
  if (!colors.empty()) p.color = colors[std::min(size_t(Chance() * float(colors.size())), colors.size() - 1)];
  p.position.z += depth * (Chance() - 0.5f);
  if (!pictures.empty()) p.picture = std::min(int(Chance() * float(pictures.size())), int(pictures.size()) - 1);
  particles_.push_back(p);
}

void ParticleSystem::Step(float delta) {
  if (paused_) return;
  constexpr float kGravity = -9.81f;
  Vec3 pull{force.x, force.y + kGravity * gravity, 0};
  // Without the limit a drag of 3 over 0.5 s would give -0.5 and turn the particles around.
  float kept = std::max(0.f, 1 - drag * delta);
  for (auto& p : particles_) {
    p.velocity = (p.velocity + pull * delta) * kept;
    p.position += p.velocity * delta, p.rotation += p.spin * delta;
    if (flutter != 0) p.position.x += flutter * std::sin(p.life * 4 + p.startLife * 97) * delta;
    p.life -= delta;
  }
  std::erase_if(particles_, [](auto& p) { return p.life <= 0; });
  if (!emitting_) return;
  double before = time_;
  time_ += delta;
  // Fires in the one step that passes 0, thus after the delay.
  if (before <= 0 && time_ > 0) Emit(burst);
  // Fractions carry over: a rate of 30 over 0.05 s owes 1.5, so one is born and 0.5 stays for the
  // next step.
  if (time_ > 0) owed_ += double(rate) * delta;
  for (; owed_ >= 1; --owed_) Born({}, false);
  if (time_ < duration) return;
  // Back to 0 and not to the delay, so the next step fires the burst again.
  if (looping) time_ = 0;
  else emitting_ = false, owed_ = 0;
}

void ParticleSystem::Touch(const std::vector<Collider2D*>& colliders) {
  unsigned layers = 0;
  for (Layer layer : collides) layers |= Layers(layer);
  touched_.clear(), entered_.clear();
  for (auto& p : particles_) {
    Vec3 at = ToWorld(p.position), before = ToWorld(p.position - p.velocity * float(Time::delta));
    // Only crossing the edge counts: inside now, but outside one frame of velocity ago. A particle
    // that stays inside is not reported again.
    auto meets = [&](const auto& c) { return c.Contains(at) && !c.Contains(before); };
    auto enters = [&](auto& trigger) { return trigger && trigger->IsRunning() && meets(*trigger); };
    if (std::any_of(triggers.begin(), triggers.end(), enters) ||
        std::any_of(triggers3D.begin(), triggers3D.end(), enters))
      entered_.push_back(&p);
    for (Collider2D* c : colliders)
      if (layers >> int(c->object->layer) & 1 && meets(*c)) {
        touched_.push_back(at);
        // Only marks it: the next Step removes it, so the pointers in `entered_` stay valid for
        // the event.
        if (diesOnTouch) p.life = 0;
        break;
      }
  }
  // Waits until the loop is over, as emitting could add to the very particles it walks through.
  if (splat)
    for (Vec3 place : touched_) splat->Emit(1, place);
}

void Particles::Step() {
  for (auto* system : systems_) system->Step(float(Time::delta));
  auto& colliders = Use<Physics2D>().Colliders();
  // Whoever hears of it may switch off or destroy any system.
  std::vector<Ref<ParticleSystem>> news;
  for (auto* system : systems_) {
    if (system->particles_.empty() ||
        (system->collides.empty() && system->triggers.empty() && system->triggers3D.empty()))
      continue;
    system->Touch(colliders);
    if (!system->touched_.empty() || !system->entered_.empty()) news.push_back(system);
  }
  for (auto& system : news) {
    // Tested before each event, since the first may already have destroyed the system.
    if (system && !system->touched_.empty()) system->onCollision(system->touched_);
    if (system && !system->entered_.empty()) system->onTrigger(system->entered_);
  }
}

void ParticleSystem::Draw(Painter& painter) const {
  static const Picture kPlain;
  for (auto& p : particles_) {
    const Picture& picture = pictures.empty() ? kPlain : pictures[size_t(p.picture)];
    float share = 1 - p.life / p.startLife, size = p.size * sizeOverLife.At(share, 1);
    Vec2 pixels = picture ? picture.Size() : Vec2{1, 1};
    // The longer side gets the full size: a picture of 64 by 32 at size 2 becomes a quad of 2 by
    // 1.
    Vec2 half = pixels * (size / std::max(pixels.x, pixels.y) / 2);
    Vec3 rotation = p.rotation;
    if (aligned) {
      // Lays the picture's upward side along the flight: straight up is 90 degrees, which leaves
      // no extra turn.
      rotation.z += std::atan2(p.velocity.y, p.velocity.x) / kDegrees - 90;
      half.y *= 1 + stretch * Length(p.velocity);
    }
    Quat turned = Quat::FromEuler(rotation);
    if (!world) {
      turned = object->transform.Rotation() * turned;
      half = half * Length(object->transform.World().Direction({1, 0, 0}));
    }
    Vec3 at = ToWorld(p.position), across = turned * Vec3{half.x, 0, 0}, up = turned * Vec3{0, half.y, 0};
    Color color = p.color * colorOverLife.At(share, Color{});
    Rect uv = picture ? picture.Uv() : Rect{0, 0, 1, 1};
    // The system's own material goes first, then the one for light pictures; null when neither
    // applies.
    painter.Quad(picture.Page(), material ? material.get() : picture.IsLight() ? &LightMaterial() : nullptr,
                 {{at - across - up, {uv.x, uv.y + uv.height}, color, uv},
                  {at + across - up, {uv.x + uv.width, uv.y + uv.height}, color, uv},
                  {at + across + up, {uv.x + uv.width, uv.y}, color, uv},
                  {at - across + up, {uv.x, uv.y}, color, uv}});
  }
}

}  // namespace engine
