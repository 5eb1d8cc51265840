-- The same animal, thirsty: sand runs out where it is cut, and it ends as rocks.
return include "minions/caterpillar.lua" ("CaterpillarSand", "minions/caterpillarSand", {
  spit = "minions/SandSpit",
  layer = "Destructible",
  monster = { explosion = "minions/Rocks", toughness = 1.5, strength = 2.2 },
  body = { SlashAnswer = { effect = "minions/SandSpurt", sound = "CaterpillarSandDamage" } },
})
