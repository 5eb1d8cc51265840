-- Stepping stones to a sun that is a cap. Joe has sold all of it.
local first = "SideQuests.JoeMission.BeenIn1_1"
return include "places/place.lua" ("regions/mushroomForest/MushroomForest1_1", {
  place = "Location/MushroomForest1_1",
  cast = { always = "Joe" },
  objects = { { prefab = "screen/Fireflies" } },
  rules = {
    {
      when = "not Bool('" .. first .. "')",
      run = "Set('" .. first .. "', true)",
      talk = "SideQuests/JoeMission/Day3/MushroomForest1_1",
    },
  },
  forward = { { to = "MushroomForest1_2", step = "stepLeaves" } },
})
