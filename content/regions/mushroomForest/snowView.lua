-- What the poisoned mushrooms make one see: the mountain on which Robert's father lies. It lies over the clearing and
-- its blur, and the snow before it sinks as one climbs. Shown again, it is where one had got to.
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
