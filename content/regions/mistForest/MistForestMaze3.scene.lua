-- A street lamp without a street. The guide hangs beside it, as high and as bright: his only colleague.
local clip, stage = include "places/clip.lua", "Int('TheMainStory.VedOvidIrezav')"

local moths = {}
for i = 1, 5 do
  local wide, high, period = 0.2 + i * 0.05, 0.12 + i % 2 * 0.08, 2 + i * 0.45
  local function side(t) return i % 2 == 0 and t or -t end
  local round = {
    x = { 0, 0, period / 4, side(wide), "OutSine", period * 3 / 4, side(-wide), "InOutSine", period, 0, "InSine" },
    y = { 0, high, period / 2, -high, "InOutSine", period, high, "InOutSine" },
    rotation = { 0, -14, period / 2, 14, "InOutSine", period, -14, "InOutSine" },
  }
  moths["moth" .. i] = { Animator = clip(period, round, "again") }
end

return include "regions/mistForest/lower.lua" ("MistForestMaze3", {
  guide = { 610, 220 }, isMaze = true, leads = 450,
  dress = moths,
  taps = { lamp = { run = "LampFlickers()" } },
  exact = "lamp",  -- beside it are the path and the guide
  functions = { LampFlickers = [[
    Vanish('cone', 0) Tint('lamp', '#9aa8a8', 0)
    wait 0.09
    Appear('cone', 0) Tint('lamp', '#ffffff', 0)
    wait 0.35
    Vanish('cone', 0) Tint('lamp', '#9aa8a8', 0)
    wait 0.06
    Appear('cone', 0.3) Tint('lamp', '#ffffff', 0.3)
  ]] },
  rules = {
    { when = stage .. " <= 449", talk = "VedOvidIrezav/Day4/MistForest/MistForestMaze3", wait = 2 },
    { when = stage .. " >= 450", run = "NavigatorSetSmoke(true)" },
  },
  doors = { way = { to = "MistForestBattleScene3" }, wayBack = { to = "MistForestBattleScene2" } },
})
