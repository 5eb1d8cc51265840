#pragma once
#include <vector>

#include "game/core/Config.h"
#include "game/core/NPCType.h"
#include "game/core/Numbers.h"

namespace game {

// How strong characters are beside each other, for bars that compare them.
struct NPCAttributesConfig {
  struct NPCInfo {
    NPCType npcType = NPCType::none;
    float maxHP = 0, damage = 0, defense = 0;
    float speed = 0;  // seconds between two blows
    template <class V> static void Describe(V& v) { FIELDS(npcType, maxHP, damage, defense, speed); }
  };
  NUMBERS(Bars, maxHP, maxDamage, maxDefense, maxSpeed);

  float maxHP = 1, maxDamage = 1, maxDefense = 1, maxSpeed = 1;  // what fills a bar; speed in blows a minute
  std::vector<NPCInfo> NPCInfoArray;

  // How full the bars of a character are, 0 to 1. After the last one comes the first again.
  Bars GetAllAttributesPercentage(int index) const;

  template <class V> static void Describe(V& v) { FIELDS(maxHP, maxDamage, maxDefense, maxSpeed, NPCInfoArray); }
};

}  // namespace game
