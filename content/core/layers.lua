-- Which layers notice each other (`touch`), and which bump into each other (`push`). One that isn't named meets all
-- that don't refuse it.
local scenery = { "Enviroment" }
return {
  touch = {
    PlayerWeapon = { "Flesh", "Wood", "Metal", "Destructible" },
  },
  push = {
    Default = scenery, Flesh = scenery, Wood = scenery, Metal = scenery, Destructible = scenery,
    PlayerWeapon = {}, EnemySpell = {},
  },
}
