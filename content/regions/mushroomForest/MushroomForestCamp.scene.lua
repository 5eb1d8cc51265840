-- Four logs round a pot, and one of them has never been sat on. With all twelve mushrooms the fire burns.
local clip = include "places/clip.lua"
local quest = "SideQuests.RedMushroomWhiteMushroom"
local stage = "Int('" .. quest .. "')"

local all = {}
for i = 0, 5 do
  all[#all + 1] = ("Bool('%s.Red%d')"):format(quest, i)
  all[#all + 1] = ("Bool('%s.White%d')"):format(quest, i)
end
local isComplete = table.concat(all, " and ")

local talk = { quest:gsub("%.", "/") .. "/Camp", when = stage .. " >= 4" }
local function sits(who, feet)
  return {
    who, name = who .. "Sits", waits = true, pose = "sits", feet = feet, depth = 2.75, size = 0.243,
    shade = "#d8c4c8", talk = talk[1],
  }
end

-- Fire never stands still.
local flames = { Animator = clip(1.3, {
  scaleY = { 0, 1, 0.3, 1.08, 0.55, 0.96, 0.9, 1.1, 1.3, 1 },
  scaleX = { 0, 1, 0.4, 0.96, 0.8, 1.04, 1.3, 1 },
}, "again") }

return include "places/place.lua" ("regions/mushroomForest/MushroomForestCamp", {
  isClear = true,  -- they sit there and talk
  people = { sits("Gale", { 262, 646 }), sits("Yanny", { 548, 640 }) },
  taps = {
    bonfire = talk, pan = talk,
    ChestClose = { "MushroomForest/Chest", when = "not Bool('" .. quest .. ".IsCoinAdd')" },
  },
  dress = { bonfire = flames, steam = { Swaying = { degrees = 4, period = 3 } } },
  offers = { ShowMushroomUI = "MushroomHud", SetTreasure = "ChestOpen -ChestClose", ShowCoinInChest = "coinInChest" },
  functions = {
    -- A moment passes in the dark, and everybody has sat down.
    GetReady = [[
      BlackScreen(true)
      wait 0.5
      Vanish('MushroomHud', 0)
      wait 1.3
      Appear('GaleSits YannySits', 0) Tell('Rain', 'RainController.MediumToLight', 7) BlackScreen(false)
    ]],
    -- It ends with the soup.
    ShowSunShine = "Appear('sunShine', 10) Appear('fireFly', 0) Tell('Rain', 'RainController.LightToEnd', 12)",
  },
  objects = { { prefab = "screen/Rain" }, { prefab = "regions/mushroomForest/MushroomHud" } },
  rules = {
    { hide = "pan woodTripod bonfire bonfireLight bonfireParticle steam" },
    { when = "Bool('" .. quest .. ".IsCoinAdd')", show = "ChestOpen -ChestClose" },
    {
      when = isComplete, show = "pan woodTripod bonfire bonfireLight bonfireParticle steam",
      run = ("if %s < 4 then Set('%s', 4) end"):format(stage, quest),
    },
    { when = stage .. " >= 9", run = "ReadyToLeave()" },
    { talk = "SideQuests/RedMushroomWhiteMushroom/ReadyToCamp" },
  },
  forward = { { after = "ReadyToLeave", at = { 716, 486 }, to = "ToWindMill1_3", step = "stepLeaves" } },
  left = { { arrow = stage .. " < 4", before = "ReadyToLeave", to = "MushroomForestTL", step = "stepLeaves" } },
  right = { { arrow = stage .. " < 4", before = "ReadyToLeave", to = "MushroomForestTR", step = "stepLeaves" } },
})
