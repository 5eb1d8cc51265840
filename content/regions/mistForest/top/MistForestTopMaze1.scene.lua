-- Light, at last. A glider hangs there to dry, and somebody looks over the edge of the bough above.
local forest = "Int('TheMainStory.VedOvidIrezav')"
local rifle = "Bool('IsDead.Gale') and not Bool('MistForest.Day4.MistForestTopMaze1.RifleGun')"

-- Four eyes; she draws back when one moves, and looks again.
local peeps = include "places/clip.lua" (9, {
  y = { 0, 1.3, 2.6, 1.3, 4, 0, "OutQuad", 7.8, 0, 8.2, 1.3, "InQuad", 9, 1.3 },
  rotation = { 0, 176, 4.4, 176, 6, 184, 7.6, 178, 9, 176 },
}, "again")

return include "places/place.lua" ("regions/mistForest/top/MistForestTopMaze1", {
  air = "mistHighAmb",
  place = "Location/MistForestTopMaze1",
  isClear = true,
  taps = { rifleGun = "VedOvidIrezav/Day4/MistForestTop/Maze1/Rifle", hangGlider = { of = "Cloth" } },
  cards = { SetRiflePanel = "regions/mistForest/top/MistForestTopMaze1CloseUps#riflePanel" },
  functions = { SetRifleActive = { on = "Appear('rifleGun', 0)", off = "Take('rifleGun')" } },
  dress = {
    hangGlider = { Swaying = { degrees = 1.6, period = 4 } }, rifleGun = { active = false },
    clouds = { Drifting = { by = { 0.8, 0, 0 }, period = 30 } },
  },
  objects = {
    { name = "Bough", position = { 4, 3.5, 5.6 }, active = false, children = {
      { name = "Peeps", Animator = peeps,
        children = { include "combat/puppet.lua" ("bosses/spiderQueen",
          { at = { 0, 0, 0 }, scale = 0.9, plain = true }) } },
    } },
  },
  rules = { { when = forest .. " < 2200", show = "Bough" }, { when = rifle, show = "rifleGun" } },
  chalk = { entryToTopMaze2 = { 1134, 624, 180 } },
  doors = { entryToTopMaze2 = { to = "MistForestTopMaze2" } },
  backward = "MistForestMiddleMazeTreeHeart",
  leaving = "stepWood",
})
