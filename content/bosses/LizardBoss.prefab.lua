-- The lizard, who only casts: doors with things that killed him, monuments of lost ages, fire. Nothing comes off
-- him: he sheds. A stagger ends every spell, and half of his health is all that he gives.
local around = include "bosses/around.lua"

local parts = {}
for name in ("tail body upperArmLeft armLeft handLeft upperArmRight armRight handRight neck head"):gmatch "%a+" do
  parts[name] = { lock = name == "body" }
end

local skin = { layer = "Destructible" }  -- here he sheds; elsewhere he bleeds

local function fire(name)
  return around.motes(name, { 0, -0.3, 0 }, {
    pictures = { "minions/scraps#flame", "minions/scraps#flame2" }, looping = true, rate = 22, shape = "circle",
    extent = { 0.1, 0 },
    angle = 90, spread = 30, life = { 0.25, 0.5 }, speed = { 0.4, 1.2 }, size = { 0.2, 0.42 }, turn = { -30, 30 },
    sizeOverLife = { 0.5, 1, 0 },
  })
end

local children = {
  around.shadow("bosses/lizard", { -0.2, 0, 0 }),
  { name = "Shaking", children = {
    include "combat/puppet.lua" ("bosses/lizard", {
      at = { 0, 0.38, 0 }, bare = "chain jaw",
      dress = { body = skin, tail = skin, upperArmLeft = skin, upperArmRight = skin },
      hang = { handLeft = { fire "FireLeft" }, handRight = { fire "FireRight" } },
    }),
  } },
  around.motes("BuildPortal", { 0, 0, 0 }, {
    looping = true, rate = 50, shape = "line", extent = { 5.4, 0 }, angle = 90, spread = 30, life = { 0.5, 1.1 },
    speed = { 0.5, 1.8 },
    size = { 0.05, 0.16 }, colors = { "#ff8a4a", "#ffd080" }, colorOverLife = { "#ffffff", "#ffffff00" },
  }),
}

-- A door opens by itself when it is shown, and is shut when he is done or staggers.
local door_rig = {
  parameters = { "Shut" }, first = "Open",
  states = {
    Open = { clip = { length = 1.5, tracks = {
      Frame = { scale = { 0, 0.01, 0.45, 1, "OutBack" } },
      Leaf = { scaleX = { 0, 1, 0.9, 1, 1.35, 0.12, "OutBack" } },
    } } },
    Shut = { clip = { length = 0.6, tracks = {
      Frame = { scale = { 0, 1, 0.25, 1, 0.55, 0.01, "InQuad" } },
      Leaf = { scaleX = { 0, 0.12, 0.2, 1, "InQuad" } },
    } } },
  },
  transitions = { { on = "Shut", to = "Shut" } },
}
local portals = {}
for i = 1, 4 do
  portals[i] = "Portal" .. i
  children[#children + 1] = { name = portals[i], active = false, Animator = { rig = door_rig }, children = { {
    name = "Frame", scale = 0.85, picture = "bosses/lizardSpells#doorway", position = { 0, 0, 0 },
    sprite = { sortingLayer = "Monster", order = 50 }, children = { {
      name = "Leaf",
      picture = "bosses/lizardSpells#doorLeaf",
      position = { -0.28, 0, 0 },
      sprite = { sortingLayer = "Monster", order = 51 },
    } },
  } } }
end

local building_rig = { states = { Rise = { clip = { length = 1.75, tracks = { Stone = {
  y = { 0, -3, 0.25, 0.08, "OutQuad", 0.35, 0 }, rotation = { 0, 0, 0.25, 1.5, 0.32, -1, 0.4, 0 },
  alpha = { 0, 1, 1.4, 1, 1.7, 0 },
} } } } } }
local buildings = { "libertyStatue", "arena", "easter", "pyramid", "tower" }
for i, name in ipairs(buildings) do
  children[#children + 1] = { name = name, active = false, Animator = { rig = building_rig }, children = {
    {
      name = "Stone",
      scale = 0.82,
      picture = "bosses/lizardSpells#" .. name,
      position = { 0, 0, 0 },
      sprite = { sortingLayer = "MonsterSkill", order = 30 + i },
    },
    around.motes("Rubble", { 0, 0, 0 }, {
      playOnShow = true, sortingLayer = "MonsterSkill", order = 40, burst = 26, duration = 0.1, shape = "line",
      extent = { 1.2, 0 },
      angle = 90, spread = 120, life = { 0.4, 1 }, speed = { 0.8, 3 }, drag = 1.6, gravity = 0.5, size = { 0.08, 0.3 },
      colors = { "#a0606a", "#5a3046" }, colorOverLife = { "#ffffffc0", "#ffffff00" },
    }),
  } }
end

return {
  name = "Lizard", active = false, position = { 0, -1.32, 0 }, Animator = { rig = "bosses/lizard" },
  SlashAnswer = { effect = "bosses/ShedSkin" },
  Lizard = {
    figures = include "bosses/LizardConfig.lua",
    rootAnimator = "Lizard", shakingTrans = "Shaking", shakingStrength = 0.05, interval = "attackInterval",
    poise = "maxPoise",
    portals = portals,
    posArray = { { -2.1, 0.62, 0 }, { -1.25, 0.85, 0 }, { -1.95, -0.45, 0 }, { 1.55, 0.72, 0 }, { 2.35, 0.5, 0 },
      { 2.2, -0.5, 0 } },
    things = {
      "bosses/lizardSpells#boot", "bosses/lizardSpells#spoon", "bosses/lizardSpells#throne",
      "bosses/lizardSpells#kettle",
      "bosses/lizardSpells#fish",
    },
    buildings = buildings, buildPortal = "BuildPortal", fireLeft = "FireLeft", fireRight = "FireRight",
    explosion = "bosses/LizardExplosion",
    music = "lizardBattle", ghostly = true, lettering = false,
    wordsAgain = "LizardAgain", wordsWinning = "LizardWins",
    parts = parts, wounds = { 0.75, call("MusicPhase", 2), 0.6, call("Say", "LizardNearlyHalf") },
    attacks = {
      thing = { damage = "summonItemDamage", blockDamage = "summonItemBlockDamage", thrown = "bosses/LizardThing" },
      building = { damage = "summonBuildingDamage", blockDamage = "summonBuildingBlockDamage", shaking = "strong" },
      explosion = {
        damage = "explosionDamage", blockDamage = "explosionBlockDamage", shaking = "strong", sound = "strongAttack",
        blockSound = "spell",
        onHit = "minions/FlameLick", onBlock = "minions/FlameLick",
      },
    },
    actions = {
      { trigger = "SpecialAttack1", percent = "summonItemsPercent" },
      { trigger = "SpecialAttack2", percent = "summonBuildingsPercent" },
      { trigger = "SpecialAttack3", percent = "explosionPercent" },
    },
  },
  children = children,
}
