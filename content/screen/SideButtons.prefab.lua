-- The hint for a button at the side. The scene says which panel shows it, and for which button, counted from 0:
--   { prefab = "screen/SideButtons", UILogicPuzzleTutorial = { button = 1, rootAnimator = "SideButtons",
--     sideButtonsText = "SideButtons/Strip/Words", place = "SideButtons/Place" } }
local screens = include "core/screens.lua"
local corner = { 0, 1 }  -- that on which the buttons hang
return {
  name = "SideButtons", Canvas = { order = screens.dimmer }, CanvasGroup = {},
  Animator = { rig = "screen/sideButtons" },
  children = {
    {
      name = "Place", CanvasGroup = {},
      rect = { anchorMin = corner, anchorMax = corner, position = { 206, -325 }, size = { 10, 10 } },
      children = {
        { name = "Ring", image = "screen/hints#ring", rect = { size = { 190, 190 } } },
        { name = "Hand", image = "screen/hints#hand", rect = { pivot = { 0.13, 0.93 }, position = { 66, -50 } } },
      },
    },
    include "screen/strip.lua" ({ 0, 0 }, { 405, 48 }, 1130, {  -- below the people there
      prefab = "menus/keyHint", BindingDisplay = { action = "Skill1" },
    }),
  },
}
