-- A wallpaper of maps. All who drew them lost their way here, and say that it was nobody's fault.
local function leave(to)
  return { to = to, step = "stepStone", run = "Set('TheMainStory.VedOvidIrezav.IsNavigatorInCave', false)" }
end
local hasBeenHere = "Bool('TheMainStory.VedOvidIrezav.HasBeenCave')"
local hasCoins = "Bool('TheMainStory.VedOvidIrezav.MistForest.IsCoinAdd')"

return include "regions/mistForest/lower.lua" ("MistForestCave", {
  air = "mistDeepAmb",
  place = "Location/MistForestCave",
  guide = { 860, 250, isBlind = true },
  signs = { floorMap = { { "MistForestCave/Map", 966, 645, width = 130, size = 25, ink = "#8a2c34" } } },
  taps = { coin = { when = "not " .. hasCoins, run = [[
    if Once('TheMainStory.VedOvidIrezav.MistForest.IsCoinAdd') then AddCoin(5) end
    each 0.08 Take('coin1 coin2 coin3 coin4 coin')
    wait 1.8
    PlayOneShot('knockDoor') Swing('chestClose', 1.5, 0.6)
  ]] } },
  rules = {
    { run = "Set('TheMainStory.VedOvidIrezav.IsNavigatorInCave', true)" },
    { when = "not " .. hasBeenHere, talk = "VedOvidIrezav/Day4/MistForest/MistForestCave", wait = 2 },
    { when = hasBeenHere, run = "MoveNavigator()" },
    { when = hasCoins, show = "chestOpen", hide = "chestClose coin coin1 coin2 coin3 coin4" },
  },
  chalk = { tunnel = { 655, 540, 150, depth = 6.9 } },
  doors = { tunnel = leave "MistForestDeadEnd1" },
  exact = "tunnel",  -- beside it are the maps
  backward = leave "MistForestMaze2",
})
