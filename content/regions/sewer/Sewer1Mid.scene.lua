-- A crossing with traffic lights. The mice wait for green, although nobody has ever come.
local coins = include "places/coins.lua"

-- At green a family crosses, and at the next green it comes back. It has no business there.
local function round(way)
  return ([[
    Vanish('amber green', 0) Appear('red', 0) GoAtRed(true)
    wait 9
    Appear('amber', 0)
    wait 1
    Vanish('red amber', 0) Appear('green', 0) GoAtRed(false) Shift('mice', %g, 0, 5)
    wait 6
    Vanish('green', 0) Appear('amber', 0)
    wait 1
  ]]):format(way)
end

-- Whoever goes at red hears what the smallest constable in the world thinks of it.
local function across(to) return { { to = to, after = "GoAtRed", run = "PlayOneShot('tinyWhistle')" }, { to = to } } end

return include "regions/sewer/sewer.lua" ("Sewer1Mid", {
  place = "Location/Sewer1Mid",
  chalk = { trafficLights = { 846, 516, 100 } },
  doors = { trafficLights = {
    { after = "GoAtRed", talk = "Castle/Sewer/Lights" }, { talk = "Castle/Sewer/LightsGo" },
  } },
  dress = { coins = coins("Sewer1Mid", "coins", "Ledge", { count = 3 }) },
  objects = { { name = "Ledge", position = { 1.2, -1, 0 } } },
  functions = { ChangeLights = round(4.6) .. round(-4.6) .. "again" },
  rules = { { run = "ChangeLights()" } },
  left = across "Sewer1Left",
  right = across "Sewer1Right",
  backward = "SewerStarting",
})
