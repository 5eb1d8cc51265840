-- What the poisoned mushrooms make one see: the mountain on which Robert's father lies. It covers the clearing and its
-- blur. The snow in the foreground sinks slowly, as if one climbed; when the mountain is shown again, that doesn't
-- begin anew.
local sinks = { snowMountainFG = { 0, -0.5, 0 }, snowMountainStone = { 0.7, -1.1, 0 } }

local children = {}
for _, group in ipairs(include "regions/mushroomForest/SnowMountain.atlas.lua".groups) do
  local by = sinks[group.name]
  children[#children + 1] = {
    ShiftingObj = by and { finalPos = by, time = 16, EaseType = "OutSine" },
    children = { {
      name = group.name, picture = "regions/mushroomForest/SnowMountain#" .. group.name,
      sprite = { sortingLayer = "NPC", order = -1 },
    } },
  }
end
return {
  name = "SnowMoutain", active = false, children = children,
  SoundEmitter = { event = "heavySnowingWithCampFire", whileShown = true },
}
