-- The ninja: a mask that heals him, a left arm that cuts, a right arm that throws. Under all of it is straw.
local around = include "bosses/around.lua"

local function armLost(words, sleeve, ...)
  local calls = { call("StaggerEvent"), call("Sound", "ninjaScream"), call("Show", sleeve), call("LoseArm", words) }
  for _, part in ipairs { ... } do calls[#calls + 1] = call("Drop", part) end
  return calls
end
local function arm(lost) return { hp = "NinjaArmHP", readyAt = 0.26, lock = true, wounds = lost } end
local right = armLost(
  "NinjaWithoutRightArm", "rightSleeve", "rightArmArmor", "rightArm", "rightForeArm", "rightHand", "star"
)

local fore_arm = arm(right)
fore_arm.lock = false  -- one reticle is enough for an arm

local parts = {
  head = {}, body = {}, skirt = {}, leftForeArm = {}, leftHand = {}, rightHand = {}, chestPlate = { silent = true },
  helmet = { hp = "headArmor", readyAt = 0, silent = true, lock = true, wounds = {
    call("Say", "NinjaWithoutMask"), call("Animator.SetBool", "IsFace", true), call("Animator.SetTrigger", "Unmask"),
    call("MusicPhase", 2),
  } },
  leftArm = arm(armLost("NinjaWithoutLeftArm", "leftSleeve", "leftForeArm", "leftHand", "blade")),
  rightArm = arm(right), rightForeArm = fore_arm,
}
local straw, steel = { layer = "Destructible" }, { layer = "Metal" }
-- The feather, from side to side.
local sinks = { length = 3.2, tracks = { ["."] = {
  x = { 0, 0, 0.8, 0.35, 1.6, -0.3, 2.4, 0.24, 3.2, 0 },
  y = { 0, 0, 0.8, -0.35, 1.6, -0.75, 2.4, -1.15, 3.2, -1.46 },
  rotation = { 0, -20, 0.8, 24, 1.6, -22, 2.4, 16, 3.2, 0 },
} } }

return {
  name = "Ninja", active = false, position = { 0, -1.25, 0 }, Animator = { rig = "bosses/ninja" },
  SlashAnswer = { effect = "bosses/StrawBurst" },
  Ninja = {
    figures = include "bosses/NinjaConfig.lua",
    rootAnimator = "Ninja", shakingTrans = "Shaking", shakingStrength = 0.06,
    health = "NinjaHP", interval = "attackInterval", intervalSpread = 0,
    NinjaObj = "Figure", shadow = "Shadow", haystack = "Haystack", ninjaFeather = "Feather", healing = "Healing",
    music = "ninjaBoss",
    scream = "ninjaScream", lastWord = "Boss/Ninja", executionOffset = { 0, 1.3, 0 }, electrocuted = { 0.5, 2.3, 0 },
    wordsWinning = "NinjaWins", blood = false, bodyExplosion = false, ghostly = true,
    parts = parts,
    attacks = {
      slash = { damage = "slashDamage", blockDamage = "slashBlockDamage", sound = "Sharp", onHit = "bosses/AxeScar" },
      star = { damage = "throwDamage", blockDamage = "throwBlockDamage", thrown = "bosses/NinjaStar" },
      fastStar = { damage = "fastThrowDamage", blockDamage = "fastThrowBlockDamage", thrown = "bosses/NinjaStar" },
    },
    actions = {
      { trigger = "Slash", weight = 2, needs = "leftArm", instead = "FastThrow" },
      { trigger = "FastThrow", needs = "rightArm", instead = "Slash" },
      { trigger = "Throw", needs = "rightArm", instead = "Slash" },
    },
  },
  children = {
    around.floor(-1),
    around.shadow("bosses/ninja", { 0, 0, 0 }),
    { name = "Figure", children = { { name = "Shaking", children = {
      include "combat/puppet.lua" ("bosses/ninja", {
        at = { 0, 0.78, 0 }, bare = "hoe blade legs star rightArmArmor leftSleeve rightSleeve",
        dress = {
          skirt = straw, body = straw, leftSleeve = straw, rightSleeve = straw, chestPlate = steel,
          rightArmArmor = steel,
        },
      }),
    } } } },
    {
      name = "Haystack", active = false, layer = "Destructible", picture = "bosses/ninja#haystack",
      position = { 0, 0, 0 },
      sprite = { sortingLayer = "Monster", order = 30 }, Collider2D = {}, Body2D = {},
    },
    {
      name = "Stuck",
      active = false,
      picture = "bosses/ninja#hoe",
      position = { 0.1, 1.05, 0 },
      sprite = { sortingLayer = "Monster", order = 31 },
    },
    {
      name = "Feather", active = false, picture = "bosses/ninja#feather", position = { 0, 1.5, 0 },
      sprite = { sortingLayer = "Monster", order = 32 }, Animator = { rig = { states = { Sink = { clip = sinks } } } },
    },
    around.motes("Healing", { 0, 0.9, 0 }, {
      looping = true, order = 40, rate = 26, shape = "box", extent = { 1.2, 1.2 }, angle = 90, spread = 10,
      life = { 0.8, 1.4 }, speed = { 0.3, 0.7 }, size = { 0.05, 0.12 },
      colors = { "#9ff0c8" }, colorOverLife = around.glow,
    }),
    around.motes("Rustle", { 0, 0.9, 0 }, {
      pictures = { "bosses/ninja#stalk" },
      burst = 26, duration = 0.1, life = { 0.6, 1.3 },
      shape = "circle", extent = { 0.5, 0 }, outward = true, speed = { 0.6, 2.6 }, drag = 1.6, gravity = 0.4,
      size = { 0.12, 0.26 },
      turn = { 0, 360 }, spin = { -240, 240 }, colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
    }),
  },
}
