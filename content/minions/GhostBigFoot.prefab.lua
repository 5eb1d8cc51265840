-- The ghost foot of the murder rooms: it waits above the ceiling until the room calls it. It can't be hurt; it isn't
-- angry either.
local function drawn(group, more)
  local made = { name = group, picture = "minions/ghostBigFoot#" .. group,
    sprite = { sortingLayer = "Monster", order = 30 } }
  for key, value in pairs(more) do made[key] = value end
  return made
end
return {
  name = "GhostBigFoot",
  Animator = { rig = "minions/ghostBigFoot" },
  GhostBigFoot = { rootAnimator = "GhostBigFoot", dustPS = "Dust" },
  children = {
    drawn("shadow", { position = { 0, -1.32, 0 }, sprite = { sortingLayer = "Monster", order = -1 } }),
    { name = "Foot", children = { include "combat/puppet.lua" ("minions/ghostBigFoot",
      { at = { 0, 0.14, 0 }, plain = true }) } },
    drawn("boards", { position = { 0, 1.63, 0 } }),
    { name = "Dust", position = { 0, -1.25, 0 }, ParticleSystem = {
      playOnShow = false, sortingLayer = "MonsterSkill", order = 60,
      pictures = { "minions/scraps#puff", "minions/scraps#puff2" }, burst = 34,
      duration = 0.1, shape = "line", extent = { 2.6, 0 }, angle = 90, spread = 160, life = { 0.6, 1.3 },
      speed = { 0.8, 3 }, drag = 2,
      size = { 0.25, 0.7 }, colors = { "#b8a490", "#8a7468", "#d8c8b0" }, sizeOverLife = { 0.4, 1, 0 },
    } },
  },
}
