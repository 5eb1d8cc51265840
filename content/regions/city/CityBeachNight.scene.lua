-- The beach by night: an upturned boat, and a fire that waits for somebody.
local stand = include "regions/city/townsfolk.lua" "night"
local backlash, goal, farewell = "Int('SideQuests.Backlash')", "Int('SideQuests.UltimateGoal')",
  "Int('SideQuests.Farewell')"
local takesMeelia = "Bool('SideQuests.UltimateGoal.TakeMeeliaToTheSaint')"
local wakesTheDead = "Within('SideQuests.Farewell', 50, 120) and Bool('SideQuests.Farewell.IsGoingToResurrectionNight5')"
local function closeUp(name) return "regions/city/ToBeachCloseUps#" .. name end

return include "places/place.lua" ("regions/city/ToBeachNight", {
  place = "ToBeach", isClear = true,
  cast = { N1 = "Fisherman Yanny", ["N2 N3"] = "Fisherman", N5 = "Witch Vasco Yanny Meelia Guganza" },
  people = {
    stand("Fisherman", { on = "N1 N2 N3", feet = { 400, 650 }, depth = 3.3, talk = "SideQuests/FishingMaster/Invite" }),
    stand("Yanny", { on = "N1", feet = { 520, 655 }, depth = 3.3 }),
    stand("Witch", {
      on = "N5", when = "Within('SideQuests.Backlash', 180, 219)", feet = { 400, 650 }, depth = 3.3,
      talk = "SideQuests/Backlash/Night5/Beach/Rosebeth",
    }),
    stand("Yanny", {
      name = "farewareYannyHere", on = "N5", when = wakesTheDead .. " and " .. farewell .. " == 120",
      feet = { 860, 660 }, depth = 3.3,
      talk = "SideQuests/Farewell/Night5/CityBeachNight/Yanny",
    }),
    stand("Guganza", { name = "backlashGuganzaHere", waits = true, feet = { 500, 650 }, depth = 3.3, talk = false }),
  },
  taps = {
    helm = { run = "Swing('helm', 24, 2.4) PlayOneShot('touchedWood')\nwait 0.8\nTalk('City/Beach/Helm')" },
    boat = "City/Beach/Boat", caterpillarGrave = "SideQuests/TheMeaningOfLife/Grave",
    campFire = { "SideQuests/Farewell/Night5/CityBeachNight/Fire", when = "Int('Day') == 5 and " .. wakesTheDead },
  },
  signs = { shack = { { "Beach/Carving", 520, 456, width = 92, ink = "#a8603c" } } },
  cards = {
    SetSmallCaterpillarGravePanel = closeUp "smallCaterpillarGravePanel",
    SetFarewareCampFirePanel = { closeUp "farewareCampFirePanel", over = closeUp "farewareCampFirePanelFire" },
  },
  offers = {
    SetFarewareCampFireParticle = "farewareCampFire farewareCampFireLight", SetFarewareYanny = "farewareYannyHere oar",
    SetBackLashGuganza = "backlashGuganzaHere",
  },
  functions = {
    -- Somebody lies under it, and wants his soup.
    BoatLifts = [[
      PlayOneShot('singleStepWood') Turn('boat', -7, 0.6)
      wait 0.5
      SlideIn('sleeve', 0.9, -0.3, 0.4)
      wait 1.8
      SlideOut('sleeve', 0.9, -0.3, 0.4)
      wait 0.4
      Turn('boat', 0, 0.3)
      wait 0.3
      PlayOneShot('landedWood')
    ]],
    -- She comes as what is left of her, and speaks as what she was.
    SetFarewareRosebethCorpseFadeIn = "Appear('farewareHush farewareRosebethLight farewareRosebethCorpse', 2)",
    ChangeRosebethToNormal = [[
      PlayOneShot('rosebethRises')
      Tell('transformation embers', 'ParticleSystem.Play', true)
      Appear('farewareRosebethNormal', 1) Vanish('farewareRosebethCorpse', 1)
    ]],
    RoseBethNormalFadeOut = [[
      PlayOneShot('rosebethRises')
      Tell('transformation', 'ParticleSystem.Play', true) Tell('embers', 'ParticleSystem.Stop', true)
      Vanish('farewareRosebethNormal farewareRosebethLight farewareHush', 1) ChangeFarewareCampFireToYellow()
    ]],
  },
  objects = { include "regions/island/peopleRain.lua" (20), include "regions/city/rosebethAtTheFire.lua" },
  dress = include "regions/sea/tide.lua" ("regions/city/ToBeachNight", {
    sand = { depth = 7.6 },
    nets = { Swaying = { degrees = 0.8, period = 6 } },
    farewareCampFire = { Swaying = { degrees = 2, period = 0.7 } },
    farewareRosebethCorpse = { position = { 0, 0, 0 } },
  }),
  rules = {
    { when = "Bool('IsDead.smallCaterPillar') and Int('TimeLine') > 5", show = "caterpillarGrave" },
    {
      on = "N3", when = "Int('SideQuests.TheSecretInConfessionRoom') == 15",
      talk = "SideQuests/TheSecretInConfessionRoom/Night3/Beach",
    },
    { on = "N5", show = "night5Boat" },
    { on = "N5", when = wakesTheDead .. " and " .. farewell .. " == 120", show = "oar" },
    { on = "N5", when = backlash .. " < 260 and " .. goal .. " < 200", show = "aurora" },
    { on = "N5", when = backlash .. " == 260", show = "PeopleRain", talk = "SideQuests/Backlash/Night5/CityBeachNight/RescuedMeelia" },
    { on = "N5", when = goal .. " == 120 and " .. takesMeelia,
      talk = "SideQuests/UltimateGoal/Night5/BeachNight/KidnapMeelia" },
    {
      on = "N5", when = goal .. " == 100 and not " .. takesMeelia,
      talk = "SideQuests/UltimateGoal/Night5/BeachNight/NotKidnapMeelia",
    },
    {
      on = "N5", when = ("not (%s) and Within('SideQuests.Farewell', 20, 119)"):format(wakesTheDead),
      talk = "SideQuests/Farewell/Night5/CityBeachNight/Start",
    },
  },
  right = { { arrow = ("%s ~= 260 and %s ~= 280"):format(backlash, backlash), to = "CityNight", step = "stepSand" } },
})
