/*
 * Moves the weather and small life of a scene, through tweens or frame by frame. Most components
 * work alone, but rain that ends also tells the `Overcast` above it to clear. Lightning and
 * moonlight keep the time of their next turn in `next_` and start a sequence when it comes. The
 * sun and the grass share the timers of `Interlude::Swing`, and each applies the value in its own
 * way.
 */
#include "game/screen/Weather.h"

#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/objects/World.h"
#include "engine/tweens/Tween.h"
#include "game/core/Play.h"
#include "game/core/UIProxy.h"
#include "game/screen/Glowgrading.h"

using namespace engine;

namespace game {

static const Known<RainController> knownRain("RainController");
static const Known<Overcast> knownOvercast("Overcast");
static const Known<Thunderstorm> knownThunder("Thunderstorm");
static const Known<Moonlight> knownMoon("Moonlight");
static const Known<Sun> knownSun("Sun");
static const Known<TerrainWindColorChanger> knownTerrain("TerrainWindColorChanger");
static const Known<Water> knownWater("Water");
static const Known<Moth> knownMoth("Moth");

// The two sounds overlap for the last three seconds: with 10 seconds the light one starts at 7 and
// the medium one stops at 10. With 2 seconds the clamp gives 0, so the light one starts at once.
void RainController::MediumToLight(float time) {
  Thin(1 / 3.f, time);
  SetMediumRainVolumn(1, 0.7f, time);
  After(Clamp(time - 3, 0, std::max(time, 0.f)), [this] { SetRainLightSoundEmitter(true); }).Real().Link(object);
  After(time, [this] { SetRainMediumSoundEmitter(false); }).Real().Link(object);
}

void RainController::LightToEnd(float time) {
  SetRainMediumSoundEmitter(false);
  Thin(0, time);
  SetLightRainVolumn(1, 0, time);
  After(time, [this] { SetRainLightSoundEmitter(false); }).Real().Link(object);
  if (auto clouds = object->Get<Overcast>(Where::Above)) clouds->Clear(time);
}

// The share is taken of the rate at the moment of the call, so calls multiply: a third of 90 is
// 30, and a third of that 10.
void RainController::Thin(float share, float time) {
  for (auto& rain : {frontRain, collisionRain}) {
    if (!rain) continue;
    for (auto& drops : rain->object->All<ParticleSystem>())
      Change<&ParticleSystem::rate>(drops, drops->rate * share, time);
  }
}

void RainController::SetMediumRainVolumn(float initValue, float endValue, float time) {
  Value(this, &RainController::SetMediumRainVolumnHelperFunction, initValue, endValue, time);
}
void RainController::SetLightRainVolumn(float initValue, float endValue, float time) {
  Value(this, &RainController::SetLightRainVolumnHelperFunction, initValue, endValue, time);
}

void RainController::SetEmitter(Ref<SoundEmitter> emitter, bool isActive) {
  if (!emitter) return;
  emitter->object->SetActive(isActive);
  emitter->SetEnabled(isActive);
}

// In the first frame, when the whole scene is there.
void Overcast::OnFrame() {
  // `OnEnabled` sets the flag, so `Begin` runs once each time the clouds are enabled.
  if (std::exchange(isNew_, false)) Begin();
}

void Overcast::Begin() {
  scene_.clear();
  for (auto& sprite : AllOf<SpriteRenderer>()) {
    bool isCloud = sprite->object->IsSameOrBelow(object.Get());
    // Kept objects and the clouds' own sprites are left out and so stay as bright as they are.
    // Colours must be noted before `Darken` changes them.
    if (!sprite->object->IsKept() && !isCloud) scene_.push_back({sprite, sprite->color});
  }
  Darken(1);
  UIProxy::Call(&Glowgrading::SetLutTexture, Glowgrading::LutTextureType::raining);
  UIProxy::Call(&Glowgrading::SetLutOn, 0, colours, 0);
}

void Overcast::Clear(float time) {
  Value(this, &Overcast::Darken, 1, 0, time);
  UIProxy::Call(&Glowgrading::SetLutOff, time);
}

void Overcast::OnDisabled() {
  // An empty list means there is nothing to give back.
  if (scene_.empty() || object->IsEnding()) return;
  Darken(0);
  scene_.clear();
  UIProxy::Call(&Glowgrading::SetLutOff, 0);
}

// Who fades meanwhile goes on fading.
void Overcast::Darken(float amount) {
  // With a shade of 0.6, an amount of 1 leaves 0.6 of the light, 0.5 leaves 0.8 and 0 all of it.
  // It multiplies the noted colours, not the present ones, so repeated calls don't add up.
  float light = 1 + (shade - 1) * amount;
  for (auto& [sprite, color] : scene_)
    if (sprite) sprite->color = {color.r * light, color.g * light, color.b * light, sprite->color.a};
}

void Thunderstorm::OnStart() { next_ = Time::now + Random::Float(minInterval, maxInterval); }

void Thunderstorm::OnFrame() {
  if (Time::now >= next_) Strike();
}

void Thunderstorm::Strike() {
  constexpr double kBolt = 0.1, kUntilLight = 0.2, kRise = 0.07;
  auto pause = [](float longest) { return Random::Float(0, longest); };
  struct Flicker { float light; double time, rest; };
  // Brightness to reach, seconds to get there, seconds to stay. With the bolt and the wait before
  // it, a flash lasts from 1.17 to 2.57 seconds, as the three random pauses fall out.
  const Flicker flickers[] = {{1, kRise, 0}, {0.4f, kRise, 0}, {0.7f, kRise, 0}, {0.2f, kRise, pause(0.3f)},
                              {0.8f, kRise, pause(0.3f)}, {0.1f, kRise, 0}, {1, 0.15, pause(0.8f)}, {0, 0.3, 0}};
  next_ = Time::now + Random::Float(minInterval, maxInterval);
  flash_.Kill();
  // Clears the lights before they are switched on, or they would show with the brightness left
  // from before.
  Shine(0);
  for (auto& light : lights) light->SetActive(true);
  ShowBolt(true);
  flash_ = Sequence().Wait(kBolt).Call([this] { ShowBolt(false); }).Wait(kUntilLight);
  float from = 0;
  for (auto& flicker : flickers) {
    flash_.Append(Value(this, &Thunderstorm::Shine, from, flicker.light, flicker.time)).Wait(flicker.rest);
    // Each flicker begins where the last one ended: 0 to 1, 1 to 0.4, 0.4 to 0.7, and at last down
    // to 0.
    from = flicker.light;
  }
  flash_.Call([this] { GoDark(); }).Link(object);
  Play("thunderStrike");
  Play("thunderStrike", 0.5f);
}

void Thunderstorm::Shine(float light) {
  for (auto& part : lights)
    for (auto& sprite : part->All<SpriteRenderer>()) sprite->color.a = light;
}

void Thunderstorm::GoDark() {
  for (auto& light : lights) light->SetActive(false);
}

// The first time it comes early, so that nobody misses it.
void Moonlight::OnStart() {
  Shine(weakest);
  // With a `minDuration` of 5, the first light comes after 1.25 to 3 seconds.
  next_ = Time::now + Random::Float(0.25f, 0.6f) * minDuration;
}

void Moonlight::OnFrame() {
  if (Time::now < next_) return;
  // A shine of 8 seconds rises for 1.6, stays for 4.8 and fades for 1.6. The clouds' time is added
  // after that.
  double duration = Random::Float(minDuration, maxDuration), change = 0.2 * duration;
  next_ = Time::now + duration + Random::Float(minClouds, maxClouds);
  shining_.Kill();
  shining_ = Sequence();
  shining_.Append(Value(this, &Moonlight::Shine, weakest, strongest, change)).Wait(duration - 2 * change);
  shining_.Append(Value(this, &Moonlight::Shine, strongest, weakest, change)).Link(object);
}

void Moonlight::Shine(float light) {
  for (auto& part : lights)
    for (auto& sprite : part->All<SpriteRenderer>()) sprite->color.a = light;
}

bool Interlude::Swing(float from, float to, float& value) {
  intervalTimer += Time::delta;
  // While it rests, `value` is left untouched and the callers change nothing.
  if (intervalTimer < interval || to == from) return false;
  durationTimer += Time::delta;
  // Folds the way back at the far end: from 0 to 10 at speed 30, half a second gives 15, which
  // turns into 5. `copysign` below lets `to` lie under `from` as well.
  float way = PingPong(std::fabs(current - from) + float(durationTimer) * changingSpeed, std::fabs(to - from));
  value = from + std::copysign(way, to - from);
  if (durationTimer <= duration) return true;
  // The next swing goes on from here, after a whole rest, since both timers start again.
  current = value, intervalTimer = durationTimer = 0;
  return false;
}

void Sun::OnFrame() {
  float x = 0;
  if (Swing(starting.x, xMax, x)) object->transform.SetEuler({x, starting.y, starting.z});
}

void TerrainWindColorChanger::OnStart() {
  // The sprites are gathered once; `Tint` passes over those that are gone by then.
  if (myTerrain) grass_ = myTerrain->All<SpriteRenderer>();
  Tint(current = 1);
}

void TerrainWindColorChanger::OnFrame() {
  float light = 1;
  if (Swing(xMin, xMax, light)) Tint(light);
}

void TerrainWindColorChanger::Tint(float light) {
  for (auto& sprite : grass_)
    if (sprite) sprite->color = {light, light, light, sprite->color.a};
}

static Vec2 Circling(float speed, float distance) {
  // Speed is in degrees a second, so 0.4 takes 900 seconds for a round. The start at 45 degrees
  // and the root of 2 make the first shift equal to `distance` on both axes: 2 gives (2, 2).
  float turn = (45 + float(std::fmod(Time::now * speed, 360))) * kDegrees;
  return Vec2{std::cos(turn), std::sin(turn)} * (std::sqrt(2.f) * distance);
}

void Water::OnFrame() {
  Vec2 shift = Circling(UvRotateSpeed, UvRotateDistance), bump = Circling(UvBumpRotateSpeed, UvBumpRotateDistance);
  SetGlobalFloat("_WaterLocalUvX", shift.x), SetGlobalFloat("_WaterLocalUvZ", shift.y);
  SetGlobalFloat("_WaterLocalUvNX", bump.x), SetGlobalFloat("_WaterLocalUvNZ", bump.y);
}

// Must come before `PositionChange`, which needs the centre and the scale noted here.
void Moth::OnCreated() {
  centerPos = center->transform.Position();
  Vec3 scale = object->transform.LocalScale();
  xScale = scale.x, yScale = scale.y;
}

void Moth::PositionChange() {
  newPosition = centerPos;
  newPosition.x += Random::Float(-xRange, xRange);
  newPosition.y += Random::Float(-yRange, yRange);
  newPosition.z += Random::Float(-zRange, zRange);
  bool toRight = newPosition.x > object->transform.Position().x;
  // Turns the picture by the sign of its x scale, always from the noted size, so that turns don't
  // pile up.
  object->transform.SetLocalScale({toRight ? -xScale : xScale, yScale, 1});
}

void Moth::OnFrame() {
  Transform& own = object->transform;
  // Depth doesn't count here. Each step covers only a share of the way left, so the moth slows
  // down near its goal; a goal closer than 1 therefore counts as reached.
  if (Length(Vec2(newPosition) - Vec2(own.Position())) < 1) PositionChange();
  if (isFollowCenter && center) centerPos = center->transform.Position();
  own.SetLocalPosition(Lerp(own.Position(), newPosition, float(Time::delta) * speed));
  LookAt2D(centerPos);
}

void Moth::LookAt2D(Vec3 lookAtPosition) {
  Transform& own = object->transform;
  Vec3 way = lookAtPosition - own.Position();
  // Measured from straight up, clockwise, hence the axis of -1 below: a centre right above gives
  // 0, one to the right 90.
  float angle = std::atan2(way.x, way.y) / kDegrees;
  if (lock90ZRotation) angle = Clamp(angle, -lockZRotationValue, lockZRotationValue);
  // Held at 1 so that a long frame doesn't turn too far: 0.3 seconds at speed 5 would give 1.5.
  float share = Clamp01(float(Time::delta) * rotateSpeed);
  own.SetRotation(Quat::Slerp(own.Rotation(), Quat::AroundAxis({0, 0, -1}, angle), share));
}

}  // namespace game
