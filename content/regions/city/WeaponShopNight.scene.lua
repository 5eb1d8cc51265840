-- The weapon shop by night: the forge breathes, and the carpet has been put back the wrong way round.
local smithy = include "regions/city/smithyThings.lua"

return include "places/place.lua" ("regions/city/WeaponShopNight", {
  air = "campFire",
  place = "Location/WeaponShop", leaving = "stepCarpet",
  chalk = { carpetTransform = false },
  taps = {
    carpetTransform = { "TheMissingWoman/Night3/WeaponShopNight/Trapdoor", when = "Int('Day') <= 3" },
    tray = "City/WeaponShop/Soup",
    BandDoor = { run = "Swing('BandDoor', 1, 0.5) PlayOneShot('bangDoor')" },
  },
  dress = smithy.dress,
  objects = smithy.objects,
  cast = { N3 = "Meelia" },
  rules = { { on = "N3 N4 N5", hide = "birdSpoon" } },
  backward = { { to = "ShopsNight", door = "doorSmallClose" } },
})
