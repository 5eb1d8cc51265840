-- Which layers notice each other (`touch`), and which bump into each other (`push`). One that isn't named meets all
-- that don't refuse it.
local scenery = { "Enviroment" }
return {
  touch = {
    -- All but itself: the parts of monsters lie over each other all the time, and nobody wants to know.
    Flesh = { "Default", "Wood", "Metal", "Destructible", "PlayerWeapon", "EnemySpell", "Enviroment" },
    PlayerWeapon = { "Flesh", "Wood", "Metal", "Destructible" },
  },
  push = {
    Default = scenery, Flesh = scenery, Wood = scenery, Metal = scenery, Destructible = scenery,
    PlayerWeapon = {}, EnemySpell = {},
  },
}
