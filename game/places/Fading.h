#pragma once
#include "engine/objects/Object.h"

// Parts of a scene that come and go softly, with all that hangs on them.
namespace game {

void Appear(engine::Ref<engine::Object> part, double seconds);
// It is switched off at the end.
void Vanish(engine::Ref<engine::Object> part, double seconds);
// All its pictures, to an alpha.
void FadeAll(engine::Ref<engine::Object> part, float alpha, double seconds);

}  // namespace game
