-- One of the ninja's shadows: all of him but the colour. Nothing can be done to it.
local kBehindHim = 20
local body = include "combat/puppet.lua" ("bosses/ninjaWithSword", { at = { 0, 0.93, 0 }, plain = true })
local function darken(part)
  if part.sprite then
    part.sprite.color = "#6a54a8d8"
    part.sprite.order = part.sprite.order - kBehindHim
  end
  for _, child in ipairs(part.children or {}) do darken(child) end
end
darken(body)
return {
  name = "NinjaShadow",
  Animator = {
    rig = { states = { Run = { loop = true, clip = { length = 0.5, tracks = include "bosses/ninjaRun.lua" (0.5) } } } },
  },
  children = { body },
}
