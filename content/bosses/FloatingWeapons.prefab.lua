-- The swords of those who stood guard before the knight, in the order in which they come.
local centers, swords = {}, {}
-- A cold fire runs up the blade: nobody takes it for the knight's own.
local function fire(name)
  return { name = name, position = { 0, 0.2, 0 }, ParticleSystem = {
    playOnShow = false, looping = true, sortingLayer = "MonsterSkill", order = 39, pictures = { "screen/motes#mote" },
    rate = 60, shape = "box", extent = { 0.26, 1 }, life = { 0.4, 0.9 }, angle = 90, spread = 20, speed = { 0.3, 0.8 },
    size = { 0.16, 0.36 }, sizeOverLife = { 0.5, 1, 0 }, colors = { "#3f70e0", "#5f9cf0", "#8fd0ff" },
    colorOverLife = { "#ffffff00", "#ffffffa0", "#ffffff00" },
  } }
end
for i, name in ipairs { "tower", "moon", "fish", "key", "heart" } do
  local sword = name .. "Sword"
  swords[i] = sword
  centers[i] = { name = name, active = false, position = { 0, -0.1, 0 }, children = { {
    name = sword, layer = "Metal", picture = "bosses/floatingWeapon#" .. name, position = { 0, 0, 0 }, scale = 0.62,
    sprite = { sortingLayer = "MonsterSkill", order = 40 + i },
    Collider2D = {}, Body2D = {}, TriggerHandler = {}, SlicedObjectSettings = { dropValue = 1 },
    FloatingWeapon = { firePS = name .. "Fire", damagePS = "bosses/AxeScar" },
    children = { fire(name .. "Fire") },
  } } }
end
return { name = "FloatingWeapons", FloatingWeaponManager = { floatingWeaponArray = swords }, children = centers }
