-- Where one arrives with Gale: her chalk on the stems says what grows below them.
return include "regions/mushroomForest/clearing.lua" ("MushroomForestBR", {
  place = "Location/MushroomForestBR",
  cast = { always = "Yanny Gale" },
  red = { 0, 1 },
  white = { 0 },
  taps = { umbrella = "MushroomForest/Umbrella" },
  nods = { "giant1", "giant2", "giant3", "giant4" },
  rules = {
    {
      when = "Int('SideQuests.RedMushroomWhiteMushroom') == 1",
      talk = "SideQuests/RedMushroomWhiteMushroom/MushroomDetail",
    },
  },
  forward = { { to = "MushroomForestTR", step = "stepLeaves" } },
  left = { { to = "MushroomForestBL", step = "stepLeaves" } },
})
