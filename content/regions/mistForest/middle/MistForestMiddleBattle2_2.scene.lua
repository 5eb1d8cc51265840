-- The bard, and his audience of one snail. The spiders have hung up five of his strings, with a spoon on each.
local bard = "Int('TheMainStory.VedOvidIrezav.Bard')"
local talk = "VedOvidIrezav/Day4/MistForestMiddle/MistForestMiddleBattleScene2_2"

-- He hears a run wherever it begins, also after a wrong note, at which he flinches: first up, then down.
local hears = [[
  local waits = Int('TheMainStory.VedOvidIrezav.Bard')
  local played = (Text('TheMainStory.VedOvidIrezav.Bard.Played') .. '%d'):sub(-5)
  local tune = waits == 10 and '12345' or waits == 20 and '54321'
  Set('TheMainStory.VedOvidIrezav.Bard.Played', played)
  if played == tune then
    Set('TheMainStory.VedOvidIrezav.Bard', waits + 10)
    if waits == 10 then Throw('bard', 0, 0, 0.3) Cue('snail', 'Leave') end
    Talk('VedOvidIrezav/Day4/MistForestMiddle/MistForestMiddleBattleScene2_2/Bard')
  elseif tune and not tune:find(played:sub(-2), 1, true) then Swing('bard', 9, 0.7) end
]]
local taps = { bard = talk .. "/Bard" }
for i, note in ipairs { "Do", "Re", "Mi", "Fa", "So" } do
  local string = "note" .. i
  local lights = ("PlayOneShot('%s') Swing('%s', 7, 1.4) Tint('%s', '#ffd890', 0)\n"):format(note, string, string)
  taps[string] = { run = lights .. hears:format(i) .. ("\nwait 0.2\nTint('%s', '#ffffff', 0.3)"):format(string) }
end

-- It turns round and leaves. That takes a long time, and makes it worse.
local leaves = {
  parameters = { "Leave" }, first = "Listens",
  states = {
    Listens = { loop = true, clip = { length = 4, tracks = { ["."] = { rotation = { 0, 0, 2, 1.5, 4, 0 } } } } },
    Leaves = { clip = { length = 24,
      tracks = { ["."] = { scaleX = { 0, 1, 0.8, -1 }, x = { 0, 0, 1.5, 0, 24, -6.6, "Linear" } } } } },
    Gone = { loop = true, clip = { length = 1, tracks = { ["."] = { x = { 0, -20 } } } } },
  },
  transitions = { { on = "Leave", to = "Leaves" }, { from = "Leaves", to = "Gone" } },
}

return include "places/place.lua" ("regions/mistForest/middle/MistForestMiddleBattle2_2", {
  air = "mistDeepAmb",
  isClear = true,
  taps = taps,
  dress = { snail = { Animator = { rig = leaves } } },
  objects = { { name = "HisHat", position = { -1.2, -0.1, 0 } }, { name = "BeforeYou", position = { 0, -1, 0 } } },
  functions = { ShowReward = [[
    if Once('TheMainStory.VedOvidIrezav.PaidByTheBard') then ThrowCoins('HisHat', 'BeforeYou', 3) end
  ]] },
  rules = {
    { run = "Set('TheMainStory.VedOvidIrezav.Bard.Played', '')" },
    { when = bard .. " >= 20", hide = "snail" },
    { when = "Int('TheMainStory.VedOvidIrezav') <= 1479", talk = talk },
  },
  left = "MistForestMiddleBattle2", right = "MistForestMiddleBattle2_3",
  leaving = "stepWood",
})
