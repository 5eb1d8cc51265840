-- What the poisoned mushrooms make one see: the mountain on which Robert's father lies. It lies over the clearing and
-- its blur, and the snow before it sinks as one climbs.
local children = {}
for _, group in ipairs(include "regions/mushroomForest/SnowMountain.atlas.lua".groups) do
  children[#children + 1] = {
    name = group.name, picture = "regions/mushroomForest/SnowMountain#" .. group.name,
    sprite = { sortingLayer = "NPC", order = -1 },
  }
end
return {
  name = "SnowMoutain", active = false, children = children,
  SoundEmitter = { event = "heavySnowingWithCampFire", whileShown = true },
  Animator = { rig = { states = { Climb = { clip = { length = 16, tracks = {
    snowMountainFG = { y = { 0, 0, 16, -0.5, "OutSine" } },
    snowMountainStone = { y = { 0, 0, 16, -1.1, "OutSine" }, x = { 0, 0, 16, 0.7, "OutSine" } },
  } } } } } },
}
