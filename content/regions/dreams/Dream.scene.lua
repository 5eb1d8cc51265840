-- The first dreams at the inn: a dead traveller's umbrella, and it is in your hand; later, rain and somebody who teaches.
local here = "regions/dreams/Dream"
return include "places/place.lua" (here, {
  isClear = true,
  cast = { N2 = "SecretMan" },
  dress = {
    umbrella = { Swaying = { degrees = 1.2, period = 4.8 } },
    light = { Drifting = { by = { 0.04, 0, 0 }, period = 13 } },
  },
  objects = { { prefab = "screen/Rain", name = "Falling", active = false } },
  rules = {
    { on = "D2", talk = "Dream/Night1ToDay2" },
    { on = "N2", hide = "killingDream umbrella", show = "rain Falling", talk = "Dream/Day2ToNight2" },
  },
})
