-- What bosses have around them. Places are seen from the joint on which they stand.
--
--   local around = include "bosses/around.lua"
--   around.floor(-1)                                        -- on which the pieces come to lie
--   around.shadow("bosses/ninja", { 0, 0, 0 })              -- the sheet "shadow" of that drawing
--   around.motes("Dust", { 0, 0.1, 0 }, { burst = 60 })     -- a ParticleSystem that waits for its clip
local around = {}

function around.floor(y)
  return { name = "Floor", layer = "Enviroment", position = { 0, y }, Collider2D = { box = { 30, 2 } } }
end

function around.shadow(drawing, at)
  return {
    name = "Shadow", picture = drawing .. "#shadow", position = at,
    sprite = { sortingLayer = "Monster", order = -1 },
  }
end

-- Of several tables the later ones win.
function around.motes(name, at, ...)
  local o = { playOnShow = false, sortingLayer = "Monster", order = 60, pictures = { "screen/motes#mote" } }
  for _, more in ipairs { ... } do
    for key, value in pairs(more) do o[key] = value end
  end
  return { name = name, position = at, ParticleSystem = o }
end

-- They come out of nothing, and fade into it.
around.glow = { "#ffffff00", "#ffffff", "#ffffff00" }

return around
