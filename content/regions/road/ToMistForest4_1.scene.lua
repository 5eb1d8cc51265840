-- A closed lake that reflects a tree which isn't there. In the other one somebody has built a nest.
local clip = include "places/clip.lua"
local isHere = "Bool('TheMainStory.TheMissingWoman.isRosebethSentToMistForest') and Bool('TheMainStory.TheMissingWoman.isRosebethAlive')"

local function ring(late)
  return { Animator = clip(5, {
    scale = { 0, 0.3, 5, 1.15, "OutSine" }, alpha = { 0, 0, 0.8, 1, 5, 0 }, lag = late,
  }, "again") }
end

return include "places/place.lua" ("regions/road/ToMistForest4_1", {
  air = "mistForestAmb",
  place = "Location/ToMistForest4_1",
  color = 1,
  isClear = true,
  cast = { always = "Vasco" },
  taps = {
    vascoDeadBody = { "TheMissingWoman/Day4/ToMistForest4_1/Alone", when = "Bool('IsDead.Vasco')" },
    lake = "ToMistForest/ToMistForest4_1/Lake",
  },
  doors = {
    nest = {
      { when = "Bool('IsDead.Vasco')", talk = "TheMissingWoman/Day4/ToMistForest4_1/Alone" },  -- one sees it beside him
      { when = isHere, talk = "TheMissingWoman/Day4/ToMistForest4_1/StartBattle" },
      { talk = "ToMistForest/ToMistForest4_1/Nest" },
    },
  },
  offers = { SetVascosLetter = "vascosLetter" },
  cards = { SetClosedLadePanel = "regions/road/ToMistForest4_1CloseUps#closedLake" },
  dress = {
    ring1 = ring(0), ring2 = ring(1.7), ring3 = ring(3.3), veil = { Swaying = { degrees = 1.6, period = 4.8 } },
    lake = { sprite = { material = "Water" } }, reflection = { Swaying = { degrees = 0.7, period = 6 } },
  },
  objects = { { name = "Surface", Water = {} } },
  rules = {
    { when = "Bool('IsDead.Vasco')", show = "vascoDeadBody" },
    { when = "Bool('IsDead.Vasco') and Item('FarewellLetter') < 1", show = "vascosLetter" },
    { when = "not Bool('TheMainStory.TheMissingWoman.isRosebethSentToMistForest')", hide = "nest veil" },
    { when = "not Bool('IsDead.Vasco') and " .. isHere, talk = "TheMissingWoman/Day4/ToMistForest4_1/StartBattle" },
  },
  fights = {
    {
      when = isHere, begins = "StartHarpyFight", boss = "Harpy",
      run = "PlayOneShot('WingsFlapping')",
      -- She has the last word, then the ring is found. Until then nobody leaves.
      wait = 4.2,
      won = [[
        Set('TheMainStory.TheMissingWoman.isRosebethAlive', false)
        wait 4.1
        AcquireItem('HarpyBone', true)
      ]],
    },
  },
  backward = { { to = "ToMistForest4", step = "stepGrass" } },
})
