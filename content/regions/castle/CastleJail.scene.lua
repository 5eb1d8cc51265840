-- Somewhere quiet, for somebody who can't stop laughing. It isn't locked.
local quest = include "regions/castle/quest.lua"
local talks = "SideQuests/TinasQuest/"

return include "regions/castle/room.lua" ("CastleJail", {
  place = "Location/CaslteJail",
  leaving = "stepConcrete",
  cast = { always = "Guganza HyenaMan" },
  people = {
    {
      "HyenaMan", name = "hyenaManInScene", eyes = { 640, 372 }, depth = 4.8, size = 0.3, legs = "trousers", cloth = "#4a2c58",
      when = quest.from(0, 359), talk = { { when = quest.from(340), talk = talks .. "Invite/HyenaMan" } },
    },
  },
  taps = { mound = talks .. "Clue/Letter" },
  doors = { toCastleMap = "CastleMap" },
  objects = { { name = "Night", Moonlight = { lights = { "moonlight" }, weakest = 0.25 } } },
  rules = {
    { hide = "bottleOfBlood" },
    { when = quest.from(300), show = "mound", hide = "man2" },
    { when = quest.from(0, 49), talk = talks .. "CastleJail/Start" },
    { when = quest.from(300, 300) .. " and not " .. quest.found(4), talk = talks .. "CastleJail/HyenaMan" },
  },
  functions = {
    -- Its label turns away from him, and it leans towards whoever will carry it.
    SetBottleOfBlood = {
      on = "Appear('bottleOfBlood', 0) PlayOneShot('landedMetal') Turn('bottleOfBlood', -9, 0.8)",
      off = "Take('bottleOfBlood')",
    },
  },
})
