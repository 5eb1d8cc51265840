-- Those who can travel with the player, as they are in a fight; the best of them fills a bar.
local config = { NPCInfoArray = {}, maxHP = 0, maxDamage = 0, maxDefense = 0, maxSpeed = 0 }

for _, one in ipairs(include "combat/CompanionConfig.lua".companionInfoList) do
  local name = one.companionType == "Rosebeth" and "Witch" or one.companionType
  table.insert(config.NPCInfoArray, {
    npcType = name, maxHP = one.maxHP, damage = one.damage, defense = one.defense, speed = one.cd,
  })
  config.maxHP = math.max(config.maxHP, one.maxHP)
  config.maxDamage = math.max(config.maxDamage, one.damage)
  config.maxDefense = math.max(config.maxDefense, one.defense)
  config.maxSpeed = math.max(config.maxSpeed, 60 / one.cd)
end

return config
