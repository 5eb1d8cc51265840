-- The corridor, backwards: what one has come through is taken down.
local clip = include "places/clip.lua"
local objects = include "regions/shrine/corridor.lua" { startsInARoom = false, returns = { 90, 0 } }
-- At the speed of light stars become threads.
objects[#objects + 1] = { name = "Threads", Canvas = { order = 5 }, children = { {
  name = "streaks", active = false, rect = { size = { 1920, 1080 } },
  Image = { picture = "regions/shrine/JapaneseLoop2#streaks" },
  Animator = clip(8, {
    alpha = { 0, 0, 3, 1 }, scale = { 0, 0.5, 8, 3.5, "InQuad" },
  }),
} } }

return include "places/place.lua" ("regions/shrine/JapaneseLoop2", {
  picture = false,
  isClear = true,
  objects = objects,
  functions = { PlaySeeThirdBlackHole = "Cue('CutScene', 'SeeThirdBlackHole')" },
})
