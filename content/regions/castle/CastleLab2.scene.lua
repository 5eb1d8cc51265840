-- The inner laboratory keeps cool what should last: a block of ice, and two heroes who look for a blanket.
local quest = include "regions/castle/quest.lua"
local talks = "SideQuests/TinasQuest/"
local hasBlanket = "Bool('SideQuests.HeroDogs.isGivenInvisibleBlanket')"
local blanket = "SideQuests/HeroDogs/Night4/Blanket"

-- The block from near, in its layers.
local near = { name = "Near", position = { -0.3, 0.12, 0 }, scale = 0.85, children = {} }
for order, sheet in ipairs { "mainPanel", "iceBG", "bloodArrow", "iceFG" } do
  near.children[order] = {
    name = sheet, picture = "regions/castle/CastleLab2CloseUps#" .. sheet, active = false,
    sprite = { sortingLayer = "NPC", order = 60 + order },
  }
end

return include "regions/castle/room.lua" ("CastleLab2", {
  air = "castleLabAmb",
  leaving = "stepWood",
  cast = { always = "SmallDog BigDog Guganza" },
  people = {
    {
      "SmallDog", name = "dogsInLab", head = "Glasses",
      feet = { 270, 642 }, depth = 4.16, size = 0.18, when = "not " .. hasBlanket,
      talk = blanket,
    },
    {
      "BigDog", name = "bigDogInLab", head = "Glasses",
      feet = { 390, 634 }, depth = 4.17, size = 0.216, when = "not " .. hasBlanket,
      talk = blanket,
    },
  },
  taps = {
    iceBlock = { talks .. "Clue/BloodArrow", when = "not " .. quest.found(8) },
    itemsOnTable = talks .. "CastleLab2/Notes",
  },
  chalk = {
    iceBlock = { 726, 380, 250, 220, shape = "frame" }, itemsOnTable = { 928, 462, 166, 72, shape = "circle" },
  },
  backward = { to = "CastleLab", door = "doorMediumClose" },
  objects = {
    near,
    {
      name = "Night",
      Moonlight = { lights = { "moonlight", "tableShadow", "tableShadow2" }, minClouds = 4, maxClouds = 6 },
    },
  },
  reads = { Parchment = "CastleLab2/Note", DarkBloodDiseaseStudy2 = "CastleLab2/DarkBloodDiseaseStudy2" },
  rules = { { run = "Drip()" }, { when = hasBlanket, show = "itemsOnTable", follows = true } },
  functions = {
    Drip = [[
      Appear('drip1 drip2', 0.8)
      wait 1.4
      each 0.7 Throw('drip1 drip2', 0, -1.15, 0.4)
      wait 0.4
      Vanish('drip1 drip2', 0)
      wait 0.1
      Shift('drip1 drip2', 0, 1.15, 0)
      again
    ]],
    SetBloodArrowHideInIce = {
      on = "Appear('mainPanel iceBG bloodArrow iceFG', 0.15)",
      off = "Vanish('mainPanel iceBG bloodArrow iceFG', 0.15)",
    },
    -- Its front slides down like that of a drawer.
    SetBloodArrowAboveIce = {
      on = "Appear('mainPanel iceBG bloodArrow', 0) SlideOut('iceFG', 0, -3, 0.5) PlayOneShot('moveBrick')",
      off = "Vanish('mainPanel iceBG bloodArrow', 0.15)",
    },
    -- The rest melts off it, and it turns until it points at us.
    SetBloodArrowOnly = {
      on = [[
        Appear('mainPanel bloodArrow', 0) Turn('bloodArrow', 74, 1.2)
        Shift('iceBG', 0, -0.8, 1) Vanish('iceBG', 1)
      ]],
      off = "Vanish('mainPanel bloodArrow', 0.15)",
    },
    SetParchment = { on = "ShowParchment()", off = "HideParchment()" },
  },
})
