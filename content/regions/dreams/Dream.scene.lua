-- The first dreams at the inn: a dead traveller's umbrella, and it is in your hand; later, rain and somebody who
-- teaches.
local here = "regions/dreams/Dream"

local stains = {}
for i = 1, 3 do
  local stain = "killingDreamBlood" .. i
  stains[i] = { on = ("Appear('%s', 1.5)"):format(stain), off = ("Vanish('%s', 1.5)"):format(stain) }
end

return include "places/place.lua" (here, {
  isClear = true,
  hasBook = false, isSheathed = true,
  cast = { N2 = "SecretMan" },
  dress = {
    umbrella = { Swaying = { degrees = 1.2, period = 4.8 } },
    light = { Drifting = { by = { 0.04, 0, 0 }, period = 13 } },
  },
  objects = { { prefab = "screen/Rain", name = "Falling", active = false } },
  functions = { SetKillingDreamBloodActive = stains },
  rules = {
    { on = "D2", talk = "Dream/Night1ToDay2" },
    { on = "N2", hide = "killingDream belongings umbrella", show = "rain Falling", talk = "Dream/Day2ToNight2" },
  },
})
