-- The cliff an age ago. The sellsword waits there with a face that he wants to take off; in the end the moon breaks.
local here = "regions/bloodMoon/BloodMoonIsland1_2"
local clip, waits = include "places/clip.lua", { active = false }

-- Once shown, it does this and stays so.
local function once(length, tracks) return { active = false, Animator = clip(length, tracks) } end
local function slides(x, y, turn)
  return once(5, {
    x = { 0, 0, 0.25, x * 0.3, "OutQuad", 1, x * 0.3, 5, x, "InOutSine" },
    y = { 0, 0, 0.25, y * 0.3, "OutQuad", 1, y * 0.3, 5, y, "InOutSine" },
    rotation = { 0, 0, 1, 0, 5, turn, "InOutSine" },
  })
end

-- A cup out of the crack, so many seconds late, into the sea. The last one swims.
local function falls(late, swims)
  local splash, rocks = late + 0.9, { 0, 0 }
  for i = 1, 20 do rocks[#rocks + 1], rocks[#rocks + 2] = splash + i * 0.9, i % 2 == 0 and 9 or -9 end
  return once(splash + 18, {
    alpha = { 0, 0, late, 0, late + 0.04, 1, splash, 1, splash + 0.05, swims and 1 or 0 },
    x = { 0, 0, late, 0, splash, -0.9, "Linear" },
    y = {
      0, 0, late, 0, splash, -6.6, "InQuad",
      splash + 0.25, swims and -6 or -6.6, "OutQuad", splash + 0.6, -6.2, "InOutSine",
    },
    rotation = swims and rocks or { 0, 0, late, 0, splash, late * 70 % 300 - 150, "Linear" },
  })
end
local yawns = clip(5, {
  scale = { 0, 0.2, 1.6, 0.2, 2.5, 1, "InOutSine", 3.5, 1, 4.1, 0.2, "InOutSine", 5, 0.2 },
}, "again")

return include "places/place.lua" (here, {
  isClear = true,
  cast = { always = "SellSword" },
  people = {
    {
      "SellSword", name = "lifeForm", feet = { 640, 550 }, depth = 3.4, size = 0.378, shade = "#ffb8a8",
    },
  },
  dress = include "regions/sea/tide.lua" (here, {
    behindTheMoon = waits,
    cup1 = falls(0.4), cup2 = falls(1.5), cup3 = falls(2.2), cup4 = falls(3.7), cup5 = falls(5.4, true),
    face = waits, yawn = { active = false, Animator = yawns },
    moonPiece1 = slides(-2.6, 1.5, 5),
    moonPiece2 = slides(2.4, 1.2, -7),
    moonPiece3 = slides(0.5, -1.8, 2),
    bloodMoonIsland1_2_Shatter = once(0.4, { scale = { 0, 0.05, 0.4, 1, "OutCubic" } }),
  }),
  air = "bloodMoonSeaAmb",
  objects = {
    include "places/figure.lua" ("lizard", "bosses/lizard", {
      active = false, position = { 0, 0.03, 0 }, sprite = { sortingLayer = "Monster" },
    }),
    { prefab = "characters/TimeMachine", name = "timeMachine", active = false },
    { name = "Quake", active = false, SoundEmitter = { event = "earthquakeloop", whileShown = true } },
  },
})
