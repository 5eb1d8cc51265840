-- The swords of those who stood guard before the knight, in the order in which they come.
local centers, swords = {}, {}
for i, name in ipairs { "tower", "moon", "fish", "key", "heart" } do
  local sword = name .. "Sword"
  swords[i] = sword
  centers[i] = { name = name, active = false, position = { 0, -0.1, 0 }, children = { {
    name = sword, layer = "Metal", picture = "bosses/floatingWeapon#" .. name, position = { 0, 0, 0 }, scale = 0.62,
    sprite = { sortingLayer = "MonsterSkill", order = 40 + i },
    Collider2D = {}, Body2D = {}, TriggerHandler = {}, SlicedObjectSettings = { dropValue = 1 },
    FloatingWeapon = { onHit = "bosses/AxeScar" },
  } } }
end
return { name = "FloatingWeapons", children = centers, FloatingWeaponManager = {
  floatingWeaponArray = swords, swordHP = 60, swordDamage = 15, swordBlockDamage = 4,
  attacksAfter = 3, attacksUntil = 6,
} }
