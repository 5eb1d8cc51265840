-- Five in a boat for two, and somebody small who steers.
local here = "regions/sea/Island_Sail"
local pixels = include "places/pixel.lua"
local pixel = pixels.size(4.9)
local stand = include "places/people.lua"

-- The oars come from the fisherman to somebody who sits so many pixels further along.
local function pass(by) return ("Shift('Oars', %.3f, 0, 0.7) PlayOneShot('touchedWood')"):format(by * pixel) end

-- Who sits between the boards goes up and down with them.
local boat, crew = pixels.at(640, 510, 5), {}
for i, sits in ipairs {
  { "Fisherman", "body head", 624 }, { "Vasco", "body normal", 748 }, { "Meelia", "hair normalBody normal", 868 },
} do
  local who, groups, x = table.unpack(sits)
  crew[i] = stand(who, groups, { eyes = { x, 346 - i * 4 }, depth = 5.05, size = 0.22 })
  for axis = 1, 3 do crew[i].position[axis] = crew[i].position[axis] - boat[axis] end
end
local rolls = { Swaying = { degrees = 1.4, period = 5 }, Drifting = { by = { 0.06, 0.035, 0 }, period = 3.7 } }

return include "places/place.lua" (here, {
  isClear = true,
  cast = { always = "Vasco Meelia Fisherman SmallCaterpillar" },
  objects = { { name = "Oars", carries = "oar" } },
  functions = {
    -- Whatever it is asked, the boat has gone by then.
    ShowBlackBG = {
      on = "Appear('blackBG', 1) Vanish('boatBack boatScene Oars', 1)",
      off = "Vanish('blackBG boatBack boatScene Oars', 1)",
    },
    OarsToVasco = pass(122), OarsToVazev = pass(-128),
  },
  dress = include "regions/sea/tide.lua" (here, {
    boatBack = rolls, boatScene = { Swaying = rolls.Swaying, Drifting = rolls.Drifting, children = crew },
    oar = { Swaying = { degrees = 15, period = 2.8 }, Drifting = { by = { 0.06, 0.035, 0 }, period = 3.7 } },
    splash = { Drifting = { by = { 0.22, 0.05, 0 }, period = 5.4 } },
  }),
  rules = { { talk = "Island/Island_Sail/FirstTime", wait = 0 } },
})
