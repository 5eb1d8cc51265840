-- A coin that Gale throws. It spins in the air for as long as somebody thinks it over. Talks order it with `TossCoin()`
-- and `CatchCoin()`:
--
--   local coin = include "regions/city/tossedCoin.lua"
--   functions = coin.functions, objects = { coin.object }
local hand, rise = -1.5, 2.3  -- where it lies, and how high she throws it

-- So often round in so many seconds, seen from the side.
local function spinning(seconds, turns)
  local keys, half = {}, seconds / turns / 2
  for i = 0, turns * 2 do
    keys[#keys + 1], keys[#keys + 2] = i * half, i % 2 == 0 and 1 or { 0.08, 1, 1 }
  end
  return keys
end

return {
  functions = {
    TossCoin = "Cue('TossedCoin', 'Toss') PlayOneShot('coin')",
    CatchCoin = "Cue('TossedCoin', 'Catch')",
  },
  object = {
    name = "TossedCoin",
    Animator = { rig = {
      parameters = { "Toss", "Catch" },
      first = "Gone",
      states = {
        Gone = { loop = true, clip = { length = 1, tracks = { Disc = { alpha = 0 } } } },
        Up = { clip = { length = 0.7, tracks = {
          Disc = { y = { 0, 0, 0.7, rise, "OutSine" }, scale = spinning(0.7, 4), alpha = { 0, 0, 0.1, 1 } },
        } } },
        InTheAir = { loop = true, clip = { length = 1.2, tracks = {
          Disc = { y = { 0, rise, 0.6, rise + 0.05, "InOutSine", 1.2, rise, "InOutSine" }, scale = spinning(1.2, 5),
            alpha = 1 },
        } } },
        Down = { clip = { length = 0.5, tracks = {
          Disc = { y = { 0, rise, 0.5, 0, "InSine" }, scale = spinning(0.5, 3), alpha = { 0, 1, 0.42, 1, 0.5, 0 } },
        } } },
      },
      transitions = {
        { on = "Toss", to = "Up" }, { from = "Up", to = "InTheAir", ended = true },
        { on = "Catch", to = "Down" }, { from = "Down", to = "Gone", ended = true },
      },
    } },
    children = { { name = "Disc", picture = "combat/gauges#coin", position = { 0.6, hand, 0 },
      sprite = { sortingLayer = "NPC", order = 900, color = "#ffffff00" } } },
  },
}
