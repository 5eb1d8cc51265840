#pragma once
#include "engine/objects/Object.h"

// How parts of a scene change, as its orders say. Each has a place where it belongs: whoever comes ends exactly there,
// also when he is called back in the middle of his way, and whoever has left stands there again, unseen.
namespace game {

void Shift(engine::Ref<engine::Object> part, engine::Vec2 by, double seconds);
// Through the air, and as high as it needs for so long a flight.
void Throw(engine::Ref<engine::Object> part, engine::Vec2 by, double seconds);
// From and to so far beside and above its place.
void SlideIn(engine::Ref<engine::Object> part, engine::Vec2 from, double seconds);
void SlideOut(engine::Ref<engine::Object> part, engine::Vec2 to, double seconds);
// The same from above, on threads: it swings when it has come.
void Drop(engine::Ref<engine::Object> part, float height, double seconds);
void Lift(engine::Ref<engine::Object> part, float height, double seconds);
// On foot, from and to so far beside its place and behind it.
void WalkIn(engine::Ref<engine::Object> part, float x, float z, double seconds);
void WalkOut(engine::Ref<engine::Object> part, float x, float z, double seconds);
// Into the player's hand, and away.
void Take(engine::Ref<engine::Object> part);
// Round its joint to an angle, the way that the figures say: from -70 to 0 it is 70 degrees, to 720 twice round.
void Turn(engine::Ref<engine::Object> part, float degrees, double seconds);
// Swings out on its joint and comes to rest.
void Swing(engine::Ref<engine::Object> part, float degrees, double seconds);
// To so many times the size in which it is drawn.
void Stretch(engine::Ref<engine::Object> part, engine::Vec2 times, double seconds);

// The light that falls on it, over the colours in which it is drawn.
void Light(engine::Ref<engine::Object> part, engine::Color light, double seconds);

}  // namespace game
