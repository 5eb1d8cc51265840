-- The street of the two shops, both open. Rosebeth's death has the wings that she asked for.
local asked = "Bool('TheMainStory.TheTimeTraveler.AskedTheOtherCaterpillar')"

return include "regions/bloodMoon/lastNight.lua" ("BloodMoonShops", {
  cast = { always = "SmallCaterpillar" },
  dead = {
    "roseBethDeath", inScene = "roseBethDeathInScene", death = "roseBethsDeath", talk = "Rosebeth",
  },
  people = {
    {
      "SmallCaterpillar", feet = { 322, 676 }, depth = 3.6, size = 0.144, shade = "#f08a74",
      talk = "TheTimeTraveler/BloodMoon/Shops/Caterpillar",
    },
  },
  taps = {
    storeDoor = "TheTimeTraveler/BloodMoon/Shops/Store",
    weaponDoor = "TheTimeTraveler/BloodMoon/Shops/Weapon",
  },
  rules = {
    { when = "not " .. asked, show = "leaf", follows = true },
    { when = asked, show = "leafPutDown", follows = true },
  },
  left = { to = "BloodMoonChurch", step = "stepGravel" },
  right = { to = "BloodMoonInn", step = "stepGravel" },
})
