-- What the guardroom shows while it teaches: the dark, in front of it the one button that counts, and before that a
-- strip and a hand.
local screens = include "core/screens.lua"
local strip = include "screen/strip.lua"
local bolt, shield, eye = "screen/bars#bolt", "combat/gauges#shield", "screen/bars#eye"
local blade, knob = "combat/gauges#drawn", "combat/gauges#byItself"
local lightning, halves = { "FightButtons/Lightning" }, { "Carrion/Halves/left", "Carrion/Halves/right" }

-- What is done to something in the room: with keys, a ring lies on it already.
local function inRoom(prompt)
  prompt.map, prompt.action = "GamePlay", "Click"
  return prompt
end

local prompts = {
  Tutorial_LS = { text = "TutorialLS", sign = bolt, does = "Tap", action = "LightningStrike", at = lightning },
  Tutorial_LS_Click = inRoom { text = "TutorialLS", sign = bolt, does = "Tap", at = halves },
  Tutorial_Carcass = inRoom { text = "TutorialCarcass", sign = blade, does = "Draw", at = halves },
  Tutorial_Block = {
    text = "TutorialBlockButton", sign = shield, does = "Hold", action = "Block", at = { "FightButtons/Block" },
  },
  Tutorial_SliceMonster = inRoom {
    text = "TutorialSliceMonster", sign = blade, does = "Draw", at = { "monterTutorial1/Body/Shaking/body/eyeBall" },
  },
  Tutorial_Streak = { text = "TutorialStreak", sign = blade },
  Tutorial_AttackingMode = {
    text = "TutorialAttackingMode", sign = knob, does = "Tap", action = "AttackingMode",
    at = { "FightButtons/AttackMode" },
  },
  Tutorial_AttackingMode_Found = { text = "TutorialAttackingMode", sign = knob },
  Tutorial_AttackingMode_On = inRoom {
    text = "TutorialAttackingMode", sign = knob, does = "Tap", at = { "monterTutorial2/Body/Shaking/body/eyeBall" },
  },
  Tutorial_LSDamage = { text = "TutorialLSDamage", sign = bolt, action = "LightningStrike" },
  Tutorial_KillerVision = {
    text = "TutorialKillerVision", sign = eye, does = "Tap", action = "KillerVision", at = { "KillerVisionHud" },
  },
  Tutorial_KillerVisionDesc = { text = "TutorialKillerVisionDesc", sign = eye },
  Tutorial_Parry = { text = "TutorialParry", sign = shield, action = "Block", isHigh = true },
}

local function line(name, y, size, more)
  local rect = { anchorMin = { 0, 0.5 }, anchorMax = { 1, 0.5 }, position = { 48, y }, size = { -260, 62 } }
  return {
    name = name, rect = rect, Lettering = { size = size },
    Label = { align = "centre", vertical = "middle", smallest = 24, wraps = false, color = more },
  }
end

local taught = strip({ 0.5, 0 }, { 0, 64 }, 1240, {
  name = "Sign",
  image = bolt,
  rect = { anchor = { 0, 0.5 }, pivot = { 0.5, 0.5 }, position = { 86, 14 }, size = { 124, 124 } },
  children = { { prefab = "menus/keyHint", BindingDisplay = { action = "LightningStrike" } } },
})
taught.name, taught.CanvasGroup, taught.rect.size[2] = "Taught", { alpha = 0, touchable = false }, 172
taught.children[1] = line("Words", 36, "alterTextSize")
taught.children[3] = line("How", -22, "settingsDescTextSize", "#a8283c")

local warning = strip({ 0.5, 0 }, { 0, 240 }, 860)
warning.name, warning.CanvasGroup = "Warning", { alpha = 0, touchable = false }
warning.children[1].Label.key = "TutorialSliceWarning"
warning.children[1].Lettering = { size = "alterTextSize" }

local sparks = {
  pictures = { "screen/motes#spark", "screen/motes#mote" }, playOnShow = false, duration = 0.15, burst = 12,
  world = false, shape = "ring", extent = { 0.12, 0 }, speed = { 0.4, 1.1 }, drag = 3, life = { 0.25, 0.5 },
  size = { 0.05, 0.12 }, colors = { "#ffe2a0", "#fff6d8" }, sizeOverLife = { 1, 0.8, 0 },
}

return {
  name = "Lesson",
  UILogicDungeon1_2 = {
    prompts = prompts, strip = "Taught", sign = "Taught/Sign", words = "Taught/Words", how = "Taught/How",
    key = "Taught/Sign/KeyHint", hand = "Hand", night = "Night", warning = "Warning",
  },
  children = {
    { name = "Dark", Canvas = { order = screens.dimmer }, children = {
      {
        name = "Night", rect = "fill", Image = { color = "#0a0a1ccc" },
        CanvasGroup = { alpha = 0, touchable = false },
      },
    } },
    { name = "Strips", Canvas = { order = screens.lesson }, children = {
      taught,
      warning,
      {
        name = "Hand", rect = { anchorMin = { 0, 0 }, anchorMax = { 0, 0 }, size = { 10, 10 } },
        CanvasGroup = { touchable = false },
        Animator = { rig = "regions/dungeon/lesson" },
        TutorialHandAnimation = { clickPS = "Hand/Sparks", longClickPS = "Hand/Sparks" },
        children = {
          { name = "Ring", image = "screen/hints#ring" },
          { name = "Cut", image = "screen/hints#cut" },
          { name = "Sparks", rect = { size = { 10, 10 } }, ParticleSystem = sparks },
          { name = "Finger", image = "screen/hints#hand", rect = { pivot = { 0.13, 0.93 } } },
        },
      },
    } },
  },
}
