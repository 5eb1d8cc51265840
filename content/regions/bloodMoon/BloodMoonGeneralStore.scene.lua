-- Jars for customers who haven't been born. Christie is there only if she died in the age that comes.
return include "regions/bloodMoon/lastNight.lua" ("BloodMoonGeneralStore", {
  dead = {
    "christieDeath", inScene = "christieInScene", death = "christiesDeath", talk = "Christie",
    when = "Bool('IsDead.Christie')",
  },
  backward = { to = "BloodMoonShops", step = "stepCarpet", door = "doorSmallClose" },
})
