-- A lamp of the flying coach: the eye monster in a lantern of ice, which somebody cares for.
local lamp = include "minions/NewEyeMonster.prefab.lua"
local body = lamp.children[1]
lamp.name = "NewEyeMonsterFrost"
body.NewEyeMonsterFrost, body.NewEyeMonster = body.NewEyeMonster, nil
body.NewEyeMonsterFrost.paper = "FrostEye"
body.NewEyeMonsterFrost.healing = "Healing"
body.children[#body.children + 1] = {
  name = "frostArmor", picture = "minions/newEyeMonster#frostArmor", position = { 0, 0, 0 }, scale = 1.3,
  sprite = { sortingLayer = "Monster", order = -2 },
}
body.children[#body.children + 1] = { name = "Healing", ParticleSystem = {
  playOnShow = false, sortingLayer = "MonsterSkill", order = 57, pictures = { "screen/motes#mote" }, rate = 40,
  looping = true, shape = "circle",
  extent = { 0.7, 0 }, angle = 90, spread = 20, speed = { 0.3, 0.9 }, life = { 0.7, 1.3 }, size = { 0.08, 0.2 },
  colors = { "#9ff0c8" },
  sizeOverLife = { 0.4, 1, 0 },
} }
return lamp
