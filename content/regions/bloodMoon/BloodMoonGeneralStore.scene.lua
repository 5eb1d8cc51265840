-- Jars for customers who haven't been born. Christie is there only if she died in the age that comes.
local pixel = include "places/pixel.lua"

-- Two of them are taken. They stand on the counter, in the same light as all the rest.
local function redden(part)
  if part.sprite then part.sprite.color = "#ff9c88" end
  for _, child in ipairs(part.children or {}) do redden(child) end
end
local function jar(name, x)
  local made = include("minions/" .. name .. ".prefab.lua")
  redden(made)
  made.position, made.scale = pixel.at(x, 506, 3.9), 0.86
  return made
end

return include "regions/bloodMoon/lastNight.lua" ("BloodMoonGeneralStore", {
  chalk = { christieInScene = { 636, 350, 230, 250, shape = "circle" } },
  dead = {
    "christieDeath", inScene = "christieInScene", death = "christiesDeath", talk = "Christie",
    when = "Bool('IsDead.Christie')", above = "moon",
  },
  objects = { jar("EyesInAJar", 530), jar("HeadInAJar", 960) },
  backward = { to = "BloodMoonShops", step = "stepCarpet", door = "doorSmallClose" },
})
