-- An advertisement for ropes. It hangs from one.
local clip = include "places/clip.lua"
local forest = "Int('TheMainStory.VedOvidIrezav')"
return include "places/place.lua" ("regions/mistForest/middle/MistForestMiddleMaze3", {
  air = "mistDeepAmb",
  place = "Location/MistForestMiddleMaze3",
  isClear = true,
  reads = { Parchment = "MistForestMiddleMaze3/Advertisement", WithYourLine = "MistForestMiddleMaze3/AskTheEcho" },
  taps = { parchment = {
    run = "if Bool('TheMainStory.VedOvidIrezav.AskedTheEcho') then ShowWithYourLine() else ShowParchment() end",
  } },
  finds = include "regions/mistForest/middle/finds.lua".rope,
  dress = {
    parchment = { Swaying = { degrees = 2.4, period = 5 } }, tornEnd = { Swaying = { degrees = 3, period = 4.2 } },
    lizard = { Animator = clip(5, { rotation = { 0, 0, 2.4, 0, 2.6, 7, 3.6, 7, 3.8, -3, 4.6, 0 } }, "again") },
  },
  rules = { {
    when = forest .. " <= 1459", talk = "VedOvidIrezav/Day4/MistForestMiddle/MistForestMiddleMaze3",
    wait = 2.2,  -- the paper would cover the name of the place
  } },
  left = "MistForestMiddleMaze2",
  right = { { when = forest .. " < 1500", to = "MistForestMiddleBattle2" }, { to = "MistForestMiddleBranchEnd" } },
  leaving = "stepWood",
})
