-- Five in a boat for two, and somebody small who steers.
local here = "regions/sea/Island_Sail"
local pixel = include("places/pixel.lua").size(4.9)

-- The oars come from the fisherman to somebody who sits so many pixels further along.
local function pass(by) return ("Shift('Oars', %.3f, 0, 0.7) PlayOneShot('touchedWood')"):format(by * pixel) end

return include "places/place.lua" (here, {
  isClear = true,
  cast = { always = "Vasco Meelia Fisherman SmallCaterpillar" },
  objects = { { name = "Oars", carries = "oar" } },
  functions = {
    -- Whatever it is asked, the boat has gone by then.
    ShowBlackBG = {
      on = "Appear('blackBG', 1) Vanish('boatScene Oars', 1)", off = "Vanish('blackBG boatScene Oars', 1)",
    },
    OarsToVasco = pass(122), OarsToVazev = pass(-128),
  },
  dress = include "regions/sea/tide.lua" (here, {
    boatScene = { Swaying = { degrees = 1.4, period = 5 }, Drifting = { by = { 0.06, 0.035, 0 }, period = 3.7 } },
    oar = { Swaying = { degrees = 15, period = 2.8 }, Drifting = { by = { 0.06, 0.035, 0 }, period = 3.7 } },
    splash = { Drifting = { by = { 0.22, 0.05, 0 }, period = 5.4 } },
  }),
  rules = { { talk = "Island/Island_Sail/FirstTime", wait = 0 } },
})
