-- One red house with two front doors. On the fifth day a horse without a shadow stops before it.
local clip = include "places/clip.lua"
local roadside = include "regions/road/roadside.lua"

-- Smoke that rises, thins out and comes again.
local function smoke(late)
  return { Animator = clip(9, {
    y = { 0, -0.8, 9, 0.9, "Linear" },
    x = { 0, 0, 9, 0.7, "InSine" },
    alpha = { 0, 0, 2, 1, 5, 0.8, 9, 0 },
    lag = late,
  }, "again") }
end

-- What the rider leaves behind, round horse and man.
local dust = {
  name = "HorseRiderFadeout", position = include "places/pixel.lua".at(890, 490, 5.3), ParticleSystem = {
    playOnShow = false, pictures = { "minions/scraps#puff", "minions/scraps#puff2" }, burst = 26, duration = 0.1,
    shape = "box", extent = { 2.4, 1.8 }, angle = 90, spread = 120, life = { 0.8, 2 }, speed = { 0.2, 1.1 }, drag = 1,
    size = { 0.3, 0.9 }, colors = { "#4a4468", "#6c6488", "#2c2848" }, sizeOverLife = { 0.4, 1 },
    colorOverLife = { "#ffffff00", "#ffffffc0", "#ffffff00" },
  },
}

return include "places/place.lua" ("regions/road/ToMistForest3", {
  cast = { ["D5 N5"] = "HorseRider" },
  taps = { house = "ToMistForest/ToMistForest3/House" },
  doors = { door1 = "ToForest3Interior1", door2 = "ToForest3Interior2" },
  chalk = {
    house = false,  -- its doors have circles, on the paths before them
    door1 = { 298, 540, 130, depth = 6.3 }, door2 = { 500, 540, 130, depth = 6.3 },
  },
  cards = { SetRedHousePanel = "regions/road/ToMistForest3CloseUps#redHouse" },
  exact = "house",  -- round it are sky and meadow
  dress = { wheat = { active = false }, smoke1 = smoke(0), smoke2 = smoke(3), smoke3 = smoke(6) },
  objects = { roadside.wind, roadside.wheat { { 1110, 1340, 690 } },
    roadside.poppies { { 1060, 714 }, { 1180, 706 } }, dust },
  -- The coachman leaves as he always does: he is gone.
  functions = { ShowHorseRiderLeave = [[
    Busy(true) Appear('horseRider', 0)
    wait 1
    Tell('HorseRiderFadeout', 'ParticleSystem.Play', true)
    wait 0.5
    PlayOneShot('appear')
    wait 0.5
    Vanish('horseRider', 2)
    wait 3
    Busy(false)
  ]] },
  rules = {
    { on = "D5 N5", when = "Int('TheMainStory.TheTimeTraveler') == 3350", talk = "TheTimeTraveler/Day5/ToMistForest3" },
  },
  -- From the fifth day on nobody wants to go back into the mist.
  forward = {
    {
      on = "D4 N4",
      when = "Int('SideQuests.Farewell') < 10 and Int('SideQuests.UltimateGoal') <= 69 and Int('SideQuests.Backlash') < 40",
      talk = "ToMistForest/ToMistForest3/Block",
    },
    {
      on = "D4 N4",
      when = "Int('SideQuests.Farewell') <= 19 and Int('SideQuests.UltimateGoal') <= 69 and Int('SideQuests.Backlash') < 40",
      talk = "SideQuests/Farewell/Day4/ToMistForest3/BlockMoveForward",
    },
    { on = "D1 N1 D2 N2 D3 N3 D4 N4", to = "ToMistForest4", step = "stepGrass" },
  },
  backward = { { to = "ToMistForest2", step = "stepGrass" } },
})
