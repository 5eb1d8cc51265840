-- The cliff an age ago. The sellsword waits there with a face that he wants to take off; in the end the moon breaks.
local here = "regions/bloodMoon/BloodMoonIsland1_2"
local waits = { active = false }

-- Once shown, it does this and stays so.
local function once(length, tracks)
  return { active = false, Animator = { rig = { states = { Breaks = { clip = { length = length, tracks = tracks } } } } } }
end
local function slides(x, y, turn)
  return once(5, { ["."] = {
    x = { 0, 0, 0.25, x * 0.3, "OutQuad", 1, x * 0.3, 5, x, "InOutSine" },
    y = { 0, 0, 0.25, y * 0.3, "OutQuad", 1, y * 0.3, 5, y, "InOutSine" },
    rotation = { 0, 0, 1, 0, 5, turn, "InOutSine" },
  } })
end

return include "places/place.lua" (here, {
  isClear = true,
  cast = { always = "SellSword" },
  people = {
    {
      "SellSword", name = "lifeForm", eyes = { 640, 290 }, depth = 3.4, size = 0.42, legs = "trousers", cloth = "#4a2030",
      shade = "#ffb8a8",
    },
  },
  dress = include "regions/sea/tide.lua" (here, {
    behindTheMoon = waits,
    moonPiece1 = slides(-2.6, 1.5, 5),
    moonPiece2 = slides(2.4, 1.2, -7),
    moonPiece3 = slides(0.5, -1.8, 2),
    bloodMoonIsland1_2_Shatter = once(0.4, { ["."] = { scale = { 0, 0.05, 0.4, 1, "OutCubic" } } }),
  }),
  objects = {
    include "places/figure.lua" ("lizard", "bosses/lizard", {
      active = false, position = { 0, 0.03, 0 }, sprite = { sortingLayer = "Monster" },
    }),
    { prefab = "characters/TimeMachine", name = "timeMachine", active = false },
    { name = "Quake", active = false, SoundEmitter = { event = "earthquakeloop", whileShown = true } },
  },
})
