-- Somewhere quiet, for somebody who can't stop laughing. It isn't locked.
local quest = include "regions/castle/quest.lua"
local talks = "SideQuests/TinasQuest/"

return include "regions/castle/room.lua" ("CastleJail", {
  air = "wetCave",
  place = "Location/CaslteJail",
  leaving = "stepConcrete",
  cast = { always = "Guganza HyenaMan" },
  people = {
    {
      "HyenaMan", name = "hyenaManInScene", feet = { 640, 558 }, depth = 4.8, size = 0.27,
      shade = "#c4c4ec", when = quest.from(0, 359), talk = {
        { when = quest.invites "Hyena", talk = talks .. "Invite/HyenaMan" },
      },
    },
  },
  chalk = { mound = false, tallies = false, toCastleMap = { 172, 574, 140 } },
  taps = { mound = talks .. "Clue/Letter", tallies = "Castle/Jail/Tallies", man2 = "Castle/Jail/Coat" },
  doors = { toCastleMap = "CastleMap" },
  cards = { SetBuriedLetter = "regions/castle/CastleJailCloseUps#buriedLetter" },
  dress = { bottleOfBlood = { sprite = { sortingLayer = "NPC", order = 50 } } },
  objects = { { name = "Night", Moonlight = { lights = { "moonlight" }, weakest = 0.25 } } },
  rules = {
    { run = "KeepLaughing()" },
    { when = quest.from(300), show = "mound", hide = "man2" },
    { when = quest.from(0, 49), talk = talks .. "CastleJail/Start" },
    { when = quest.from(300, 300) .. " and not " .. quest.found(4), talk = talks .. "CastleJail/HyenaMan" },
  },
  functions = {
    -- Held out, it turns away from him and leans towards whoever will carry it.
    SetBottleOfBlood = {
      on = "SlideIn('bottleOfBlood', -4, -1, 0.5) PlayOneShot('landedMetal')\nwait 0.6\nTurn('bottleOfBlood', 14, 1.4)",
      off = "SlideOut('bottleOfBlood', 0, -6, 0.5) PlayOneShot('acquireItem')",
    },
    KeepLaughing = [[
      wait 4.5
      Swing('hyenaManInScene', 3, 0.9)
      again
    ]],
  },
})
