/*
 * Shows one child of its object at a time; start and arrows alike go through Enter, which clears
 * leftovers, switches the rooms and offers the exits.
 */
#include "game/screen/Gallery.h"

#include "engine/pools/Pools.h"
#include "game/core/Store.h"
#include "game/core/UIProxy.h"
#include "game/screen/Exits.h"
#include "game/screen/Splats.h"
#include "game/screen/UILogicMovement.h"

using namespace engine;

namespace game {

static const Known<Gallery> known("Gallery");

void Gallery::Enter(int room) {
  // Thrown things and drops aren't part of a room, so they don't go with it.
  for (auto pool : {"ArrowOnGround", "Spells", "Leaves"}) DespawnAll(pool);
  for (auto& drops : AllOf<ParticleSubEmitter>()) drops->HideSubSplat();
  int count = int(object->Children().size());
  // Adding the count keeps the remainder from going negative: going back from room 0 of 5 gives
  // (-1 + 5) % 5 = 4. It needs at least one child.
  room_ = (room + count) % count;
  for (int i = 0; i < count; ++i) object->Child(size_t(i))->SetActive(i == room_);
  UIProxy::Call(&UILogicMovement::RemoveListeners);
  OfferExits(this, {.left = &Gallery::Previous, .right = &Gallery::Next});
}

void Gallery::GiveCoins(int count) { Store::Instance().AddItem("Coin", false, count, true); }

}  // namespace game
