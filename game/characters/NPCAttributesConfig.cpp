#include "game/characters/NPCAttributesConfig.h"

namespace game {

static const KnownConfig<NPCAttributesConfig> known("NPCAttributesConfig");

NPCAttributesConfig::Bars NPCAttributesConfig::GetAllAttributesPercentage(int index) const {
  if (NPCInfoArray.empty()) return {};
  const NPCInfo& info = NPCInfoArray[size_t(index) % NPCInfoArray.size()];
  return {info.maxHP / maxHP, info.damage / maxDamage, info.defense / maxDefense, 60 / info.speed / maxSpeed};
}

}  // namespace game
