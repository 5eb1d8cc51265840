-- The player's own hands, as he sees them in a fight: the right one with the blade, the left one that casts lightning,
-- both behind the raised blade when he blocks. They hang before the camera, nearer than everything else.
local drawing = "combat/hands"
local atlas = include(drawing .. ".atlas.lua")
local unit = 2 * math.tan(math.rad(30)) * 3 / atlas.screen
local behind = 140  -- what is drawn in front of all that fights; their sparks lie over them

local numbers = {}
for i, group in ipairs(atlas.groups) do numbers[group.name] = i end

-- The scenes and monsters have hands and blades too, and are called by their names.
local function own(name) return "own" .. name:sub(1, 1):upper() .. name:sub(2) end

-- A part with all that hangs on it. `more` adds to single ones, by name.
local function part(name, more, from)
  local group, children = atlas.groups[numbers[name]], {}
  for _, other in ipairs(atlas.groups) do
    if other.parent == name then children[#children + 1] = part(other.name, more, group.joint) end
  end
  from = from or { atlas.width / 2, atlas.height / 2 }
  local made = {
    name = own(name),
    picture = drawing .. "#" .. name,
    position = { (group.joint[1] - from[1]) * unit, (from[2] - group.joint[2]) * unit, 0 },
    sprite = { sortingLayer = "MonsterSkill", order = behind + numbers[name] },
    children = children,
  }
  for key, value in pairs(more[name] or {}) do
    if key == "children" then table.move(value, 1, #value, #children + 1, children) else made[key] = value end
  end
  if not made.picture then made.picture, made.sprite = nil, nil end
  return made
end

-- Pixels to the right and down, degrees clockwise, from how it rests.
local function pose(x, y, turn) return { x = x * unit, y = -y * unit, turn = -turn } end

local away, place = { active = false }, { picture = false }
local function flickering(active)
  local clip = { length = 0.24, tracks = { ["."] = { alpha = { 0, 1, 0.06, 0.55, 0.1, 0.9, 0.17, 0.6, 0.24, 1 } } } }
  return { active = active, Animator = { rig = { states = { Idle = { clip = clip, loop = true } } } } }
end

-- A stroke of light through the whole picture.
local function stroke(name, x, turn)
  return {
    name = name, active = false, rotation = { 0, 0, turn }, picture = "combat/slash#blade", position = { x, -1.5, 0 },
    scale = 9, sprite = { sortingLayer = "MonsterSkill", order = behind - 1 },
  }
end

local right = part("rightArm", {
  lightningBladeEffect = flickering(false),
  secondHand = away,
  secondFingers = away,
  katana = { children = { {
    name = "FinishingLight", active = false, position = { 0, 0, 0 }, picture = drawing .. "#lightningBladeEffect",
    sprite = { sortingLayer = "MonsterSkill", order = behind + numbers.lightningBladeEffect },
  } } },
})

local left = part("leftArm", {
  castingOrb = away, castingOrbGlow = away, castingLightning = away,
  little = away, ring = away, middle = away, index = away, thumb = away,
})

local guard = part("Defense", {
  lightningBladeEffectBlock = flickering(false),
  blockFingersTight = away,
  blockExplosionMin = place, blockExplosionPoint = place, blockExplosionMax = place,
})

local net = { length = 0.5, tracks = {
  ownLightningShield = {
    rotation = { 0, 0, 0.5, 30 }, alpha = { 0, 1, 0.07, 0.6, 0.15, 1, 0.3, 0.7, 0.42, 1, 0.5, 1 },
  },
  ["."] = { scale = { 0, 1, 0.25, 1.03, 0.5, 1 } },
} }
local shield = part("lightningShieldCore", {
  lightningShieldCore = { active = false, Animator = { rig = { states = { Idle = { clip = net, loop = true } } } } },
  levelUpPS = place,
  lightningShieldSpark = {
    picture = false,
    ParticleSystem = {
      sortingLayer = "MonsterSkill", order = 185, pictures = { drawing .. "#lightningShieldSpark" }, burst = 2,
      duration = 0.1, playOnShow = false, life = { 0.12, 0.25 }, speed = 0, size = { 0.8, 1.6 }, turn = { 0, 90 },
      sizeOverLife = { 0.4, 1, 0.1 },
    },
  },
})

return {
  name = "Hands",
  position = { 0, 0, 2 },
  scale = 2 / 3,
  Animator = { rig = "combat/execution" },
  PlayerExecution = {},
  PlayerHands = {
    arm = "ownRightArm", hand = "ownRightHand", blade = "ownKatana", left = "LeftHand",
    tip = { 358 * unit, 502 * unit },
    shoulder = { 1000 * unit, -700 * unit },
    poses = {
      away = pose(330, 420, 30), aim = pose(10, -60, 16), raised = pose(-340, -110, -36), low = pose(-120, 120, 20),
      ready = pose(0, 0, 0), itching = pose(-70, -90, -12),
    },
  },
  children = {
    right,
    {
      name = "LeftHand",
      Animator = { rig = "combat/castingHand" },
      PlayerCasting = {
        rootAnimator = "LeftHand", lightningShield = "ownLightningShieldCore", palm = "ownCastingOrb",
        thrown = "Thrown",
      },
      children = { left },
    },
    {
      name = "Guard",
      active = false,
      Animator = { rig = "combat/guard" },
      children = {
        { name = "Raised", children = { guard } }, {
          name = "Sheath", active = false, children = { part("scabbard", {}) },
        },
      },
    },
    shield,
    stroke("FirstStroke", -3, -58),
    stroke("SecondStroke", 3, 62),
    { name = "Thrown", LineRenderer = {
      sortingLayer = "MonsterSkill", order = 139, startWidth = 0.05, endWidth = 0.09, color = "#d8f0ff",
    } },
  },
}
