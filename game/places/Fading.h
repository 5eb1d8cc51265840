#pragma once
#include <string>

#include "engine/objects/Object.h"

// Parts of a scene that come and go, with all that hangs on them.
namespace game {

// One of them by its name. When there is none, the log says so.
engine::Object* FindPart(const std::string& name);

// By their names: ShowParts("chestOpen -chestClose", true) hides the second as it shows the first.
void ShowParts(const std::string& names, bool isShown);
// The same, as one lays down a card and takes it away again: one hears it.
void LayDown(const std::string& names, bool isShown);
// The same, softly.
void FadeParts(const std::string& names, bool isShown);

// Softly, within so many seconds. What vanishes is switched off at the end.
void Appear(engine::Ref<engine::Object> part, double seconds, float strength = 1);
void Vanish(engine::Ref<engine::Object> part, double seconds);
// All its pictures, to an alpha.
void FadeAll(engine::Ref<engine::Object> part, float alpha, double seconds);

}  // namespace game
