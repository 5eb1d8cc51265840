#include "game/core/NPCType.h"

namespace game {

// They bear the same names, but for the witch.
NPCType CharacterOf(Companion companion) {
  NPCType type = NPCType::none;
  if (companion == Companion::Rosebeth) return NPCType::Witch;
  engine::FromName(engine::NameOf(companion), type);
  return type;
}

Companion CompanionOf(NPCType type) {
  Companion companion = Companion::none;
  if (type == NPCType::Witch) return Companion::Rosebeth;
  engine::FromName(engine::NameOf(type), companion);
  return companion;
}

}  // namespace game
