-- What the scenes of the jail have in common.
local atlas = include "places/atlas.lua"
local chalk = include "places/chalk.lua"
local clip = include "places/clip.lua"

return {
  -- Eyes in the dark that shut for a moment every so many seconds.
  blinks = function(seconds)
    local open = { 1, 1, 1 }
    return clip(seconds, {
      scale = { { 0, open }, { seconds - 0.4, open }, { seconds - 0.28, { 1, 0.05, 1 } }, { seconds - 0.14, open } },
    }, "again")
  end,
  -- What can be looked at. The blade doesn't cut it, but it answers as its material does.
  -- `mark` is its circle of chalk, as in places.
  look = function(drawing, name, talk, material, mark)
    local sheet = atlas.find(drawing .. "#" .. name)
    return {
      name = name, layer = material, picture = drawing .. "#" .. name,
      children = mark ~= false and { chalk.round(sheet, mark) } or nil,
      Collider2D = { fit = "picture", isTrigger = true }, ConversationTrigger = { title = talk },
    }
  end,
  -- A torch's flame in a drawing. Each flickers at its own speed.
  flame = function(drawing, name, speed)
    return {
      prefab = "regions/dungeon/Flame", name = name, picture = drawing .. "#" .. name, Animator = { speed = speed },
    }
  end,
}
