-- Tears, by year. He collects them, and says that he doesn't cry.
local quest = include "regions/castle/quest.lua"
local talks = "SideQuests/TinasQuest/"

return include "regions/castle/room.lua" ("CastleLab", {
  air = "castleLabAmb",
  leaving = "stepWood",
  cast = { always = "CrocodileMan Guganza" },
  people = {
    {
      "CrocodileMan", name = "crocodileManInScene", eyes = { 702, 334 }, depth = 5.3, size = 0.33,
      when = quest.from(0, 359),
      talk = {
        { when = quest.from(300, 339), talk = talks .. "Clue/CrocodileMan" },
        { when = quest.invites "Crocodile", talk = talks .. "Invite/CrocodileMan" },
      },
    },
  },
  chalk = { toLab2 = { 990, 550, 210 } },
  doors = {
    toLab2 = {
      { when = quest.from(0, 369), talk = "Enter/NeedKeyToOpenDoor" }, { to = "CastleLab2", step = "doorMediumOpen" },
    },
  },
  taps = { goodYear = "Castle/Lab/GoodYear", handkerchiefs = "Castle/Lab/Handkerchiefs" },
  backward = {
    { to = "CastleCorridor", door = "doorSmallClose", arrow = quest.from(30) },
    { to = "CastleCorridor", door = "doorSmallClose", after = "OpenTheWay" },
  },
  dress = { flame = { Swaying = { degrees = 1.5, period = 0.8 } } },
  rules = { { run = "Drip()" }, { when = quest.from(0, 29), talk = talks .. "CastleLab/Start" } },
  functions = {
    ShowMovement = "OpenTheWay() PlayOneShot('stepWood')",
    -- A tear, and another one.
    Drip = [[
      Appear('drop', 0.6)
      wait 1.6
      Throw('drop', 0, -1.35, 0.35)
      wait 0.35
      Vanish('drop', 0)
      wait 0.1
      Shift('drop', 0, 1.35, 0)
      wait 1.2
      again
    ]],
  },
})
