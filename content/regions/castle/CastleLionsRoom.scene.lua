-- The dressing room of somebody who has died very often, and never well enough.
local quest = include "regions/castle/quest.lua"
local talks = "SideQuests/TinasQuest/"
local close = "regions/castle/CastleLionsRoomCloseUps#"

return include "regions/castle/room.lua" ("CastleLionsRoom", {
  leaving = "stepWood",
  cast = { always = "Guganza LionMan" },
  people = {
    {
      "LionMan", name = "lionInScene", eyes = { 566, 334 }, depth = 5.3, size = 0.34, when = quest.from(0, 359),
      talk = {
        { when = quest.from(300, 339), talk = talks .. "Clue/LionMan" },
        { when = quest.invites "Lion", talk = talks .. "Invite/LionMan" },
      },
    },
  },
  chalk = { bolt = false, key = false, painting = {} },
  taps = {
    lioness = talks .. "CastleLionsRoom/Wall", bolt = talks .. "CastleLionsRoom/Bolt",
    paper = talks .. "CastleLionsRoom/Reviews",
    key = talks .. "Clue/CastleKey", painting = { run = "SetPaintingPanel(true) Clap()" },
  },
  backward = {
    { to = "CastleCorridor", door = "doorSmallClose", arrow = quest.from(20) },
    { to = "CastleCorridor", door = "doorSmallClose", after = "OpenTheWay" },
  },
  cards = {
    SetCastleKey = { close .. "castleKey", signs = {
      { "Castle/KeyLabel", 772, 472, width = 300, size = 40 },
      { "Castle/KeyLipstick", 772, 526, width = 300, size = 48, ink = "#c8203c", turn = 3 },
    } },
    SetLionWomanPic = { close .. "lionWomanPic", signs = {
      { "Castle/LionessSigns", 636, 468, width = 190, size = 33, ink = "#fff4dc", turn = 4 },
    } },
    SetCrossBolt = close .. "crossBolt", SetPaintingPanel = close .. "paintingPanel",
  },
  reads = { Parchment = "CastleLionsRoom/Note" },
  rules = {
    { run = "Flicker()" },
    -- He wears it until he goes to the funeral, in black.
    { when = quest.from(360) .. " and not " .. quest.found(7), show = "key", follows = true },
    { when = quest.from(360), show = "chalkCross" },
    { when = quest.from(0, 19), talk = talks .. "CastleLionsRoom/Start" },
  },
  functions = {
    -- All these hands, once.
    Clap = [[
      Stretch('CloseUps/Cards/paintingPanel', 1.03, 1.03, 0.06) PlayOneShot('landedPaper')
      wait 0.09
      Stretch('CloseUps/Cards/paintingPanel', 1, 1, 0.12) PlayOneShot('landedPaper')
    ]],
    -- The lights of the mirror go down, but one thinks about it.
    ShowMovement = "OpenTheWay() PlayOneShot('stepWood') Fade('bulbs', 0.55, 1.2)",
    Flicker = [[
      wait 3.4
      Fade('looseBulb', 0.2, 0.05)
      wait 0.15
      Fade('looseBulb', 1, 0.05)
      wait 0.2
      Fade('looseBulb', 0.3, 0.05)
      wait 0.3
      Fade('looseBulb', 1, 0.4)
      again
    ]],
    SetParchment = { on = "ShowParchment()", off = "HideParchment()" },
  },
})
