/*
 * Fades a figure out while it is on the stage of a talk or a battle runs, and in again afterwards,
 * by the alpha of its sprites.
 */
#include "game/places/Standing.h"

#include "engine/core/Time.h"
#include "engine/graphics/SpriteRenderer.h"
#include "game/characters/NPCController.h"
#include "game/core/PlayerData.h"

namespace game {

static const engine::Known<Standing> known("Standing");

void Standing::OnFrame() {
  bool isAway = NPCController::Instance().IsOnStage(who) || PlayerData::Instance().IsBattle();
  float wanted = isAway ? 0 : 1;
  // Real time, so a full fade takes a third of a second whatever the speed of the game.
  float step = 3 * float(engine::Time::realDelta);
  if (wanted == shown_) return;
  // The limits make shown_ land exactly on 0 or 1, on which the comparison above relies.
  shown_ = wanted > shown_ ? std::min(wanted, shown_ + step) : std::max(wanted, shown_ - step);
  for (auto& sprite : object->All<engine::SpriteRenderer>()) sprite->color.a = shown_;
}

}  // namespace game
