-- The hint for the buttons at the side. The scene says which panel shows it:
--   { prefab = "screen/SideButtons", UILogicPuzzleTutorial = { rootAnimator = "SideButtons", sideButtonsText = "SideButtons/Strip/Words" } }
local side = { 0, 0.5 }
return {
  name = "SideButtons", Canvas = { order = 150 }, CanvasGroup = {}, Animator = { rig = "screen/sideButtons" },
  children = {
    {
      name = "Ring",
      image = "screen/hints#ring",
      rect = { anchorMin = side, anchorMax = side, position = { 206, 90 }, size = { 210, 450 } },  -- around all three
    },
    {
      name = "Hand",
      image = "screen/hints#hand",
      rect = { anchorMin = side, anchorMax = side, pivot = { 0.13, 0.93 }, position = { 272, 40 } },
    },
    include "screen/strip.lua" (side, { 390, 130 }, 1130),
  },
}
