-- The hints of the first hours, over the HUD and under the talks.
local screens = include "core/screens.lua"
local strip = include "screen/strip.lua"

local function ring(anchor, position)
  return {
    name = "Ring",
    image = "screen/hints#ring",
    rect = { anchorMin = anchor, anchorMax = anchor, position = position },
  }
end
-- It stands where its finger points to.
local function hand(anchor, position, turned)
  return {
    name = "Hand",
    image = "screen/hints#hand",
    scale = { turned and -1 or 1, 1, 1 },
    rect = { anchorMin = anchor, anchorMax = anchor, pivot = { 0.13, 0.93 }, position = position },
  }
end
-- What the finger strikes out of the paper.
local function sparks(name, anchor, position, count)
  return { name = name, rect = { anchorMin = anchor, anchorMax = anchor, position = position, size = { 10, 10 } },
    ParticleSystem = { pictures = { "screen/motes#spark", "screen/motes#mote" }, playOnShow = false, duration = 0.15,
      burst = count, world = false, shape = "ring", extent = { 0.12, 0 }, speed = { 0.4, 1.1 }, drag = 3,
      life = { 0.25, 0.5 },
      size = { 0.05, 0.12 }, colors = { "#ffe2a0", "#fff6d8" }, sizeOverLife = { 1, 0.8, 0 } } }
end

return {
  name = "Tutorial", Canvas = { order = screens.dimmer }, Animator = { rig = "screen/tutorial" },
  UILogicTutorial = { rootAnimator = "Tutorial", subAnimator = "Tutorial", menuTutorial = "Menu",
    menuTutorialBlackScreen = "Night", cuttingHand = "Slice/Place", walkingHand = "Control/Place",
    sliceTutorialText = "Slice/Strip/Words", menuTutorialText = "Menu/Strip/Words",
    controlTutorialText = "Control/Strip/Words" },
  children = {
    {
      name = "Night", active = false, rect = "fill", ComesAndGoes = { comes = "fades", goes = "fades" },
      Image = { picture = "screen/hints#night", color = "#ffffffe0" },
    },
    {
      name = "Slice", rect = "fill", CanvasGroup = { alpha = 0 },
      children = {
        {
          name = "Place", rect = { position = { -780, -20 }, size = { 10, 10 } },
          children = { { name = "Cut", image = "screen/hints#cut" }, hand({ 0.5, 0.5 }, { 0, 0 }) },
        },
        strip({ 0.5, 0.5 }, { 0, -360 }, 1180, {
          prefab = "menus/keyHint", BindingDisplay = { map = "GamePlay", action = "Click" },
        }),
      },
    },
    { name = "Menu", active = false, rect = "fill", CanvasGroup = {},
      TutorialHandAnimation = { clickPS = "Menu/Click", longClickPS = "Menu/Long" },
      children = { ring({ 1, 1 }, { -106, -90 }), sparks("Click", { 1, 1 }, { -106, -90 }, 10),
        sparks("Long", { 1, 1 }, { -106, -90 }, 24), hand({ 1, 1 }, { -196, -186 }, true),
        strip({ 1, 1 }, { -60, -420 }, 980) } },
    { name = "Control", rect = "fill", CanvasGroup = { alpha = 0 },
      TutorialHandAnimation = { clickPS = "Control/Place/Click", longClickPS = "Control/Place/Click" },
      children = {
        strip({ 0.5, 0 }, { 0, 20 }, 1180),
        {
          name = "Place", rect = { position = { 0, -165 }, size = { 10, 10 } },
          children = { sparks("Click", { 0.5, 0.5 }, { 0, 0 }, 10), ring({ 0.5, 0.5 }, { 0, 0 }),
            hand({ 0.5, 0.5 }, { 60, -45 }) },
        },
      } },
  },
}
