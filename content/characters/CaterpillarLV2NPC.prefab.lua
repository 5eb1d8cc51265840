-- The big caterpillar in a talk; it ends most of them.
return include "characters/person.lua" ("CaterpillarLV2NPC", {
  alwaysObeys = true,
  always = "body head",
  hidden = "spit",
  commands = {
    CaterpillarLV2NPC_Spit = {
      call("Push", -0.06, 0.8), 1.15, call("Sound", "CaterpillarSpit"), call("Fade", "spit", 1, 0.08), 0.4,
      call("Fade", "spit", 0, 0.3),
    },
  },
})
