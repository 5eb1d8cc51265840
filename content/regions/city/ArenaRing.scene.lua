-- A boxing ring between the veins of a leaf. The crowd is all caterpillar, and has one question.
local stand = include "regions/city/townsfolk.lua" "day"
local function bar(name, x, color, anchor)
  return {
    name = name, rect = { anchor = anchor, position = { x, -46 }, size = { 560, 44 } }, Image = { color = "#10240ce0" },
    children = { { name = "Health", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, size = { -12, -12 } },
      Image = { color = color } } },
  }
end

return include "places/place.lua" ("regions/city/ArenaRing", {
  people = {
    stand("SellSword", { name = "sellSword", feet = { 640, 660 }, size = 0.378, depth = 3.9, talk = false }),
  },
  offers = { SetLeftEyeBlock = "leftEyeBlock" },
  objects = {
    {
      name = "Bout", Canvas = { order = 6 },
      UILogicArenaRing = {
        sellSword = "sellSword", enemiesHPBar = "Bout/Enemy/Health", playersHPBar = "Bout/Player/Health",
        seconds = "Bout/Seconds",
      },
      children = {
        bar("Player", 310, "#b8f07a", { 0, 1 }), bar("Enemy", -310, "#c8344a", { 1, 1 }),
        {
          name = "Seconds", rect = { anchor = { 0.5, 1 }, position = { 0, -20 }, size = { 160, 100 } },
          Label = { size = 76, align = "centre", vertical = "middle", color = "#f4ffd0" },
        },
      },
    },
  },
  rules = { { run = "IsDrugActive(true)", talk = "SideQuests/TheMeaningOfLife/ArenaRing", wait = 0 } },
})
