-- A cook without a waiter, and an oven with two doors. Here the evening begins, and here she leaves her letter.
local quest = include "regions/castle/quest.lua"
local talks = "SideQuests/TinasQuest/CastleKitchen/"
local isFuneral, isOver = quest.from(360, 399), quest.night(3000)
local isCooking = ("not (%s) and not (%s)"):format(isFuneral, isOver)
local sways = include "places/sways.lua"
local close = "regions/castle/CastleKitchenCloseUps#"
local rises = include "places/clip.lua" (3, { y = { 0, -20, 3, 50 }, alpha = { 0, 0, 1, 0.8, 3, 0 } }, "again")

return include "regions/castle/room.lua" ("CastleKitchen", {
  air = "castleKitchenAmb",
  hasOwnMask = true,
  leaving = "stepConcrete",
  cast = { always = "Guganza PigTina LionMan CrocodileMan HyenaMan" },
  people = {
    { "PigTina", name = "tinaInScene", eyes = { 1000, 334 }, depth = 5.6, size = 0.3, when = isCooking },
    -- At the funeral her guests have the middle of the table. All stand nearly equally deep, so that nobody's circle of
    -- chalk lies over his neighbour's face.
    { "PigTina", name = "tinaWhoServes", eyes = { 1146, 336 }, depth = 5.608, size = 0.29, when = isFuneral },
    {
      "HyenaMan", name = "hyenaManInScene", eyes = { 905, 350 }, depth = 5.604, size = 0.24, when = isFuneral,
      talk = talks .. "Funeral",
    },
    {
      "LionMan", name = "lionManInScene", eyes = { 985, 334 }, depth = 5.6, size = 0.27, when = isFuneral,
      talk = talks .. "Funeral",
    },
    {
      "CrocodileMan", name = "crocodileManInScene", eyes = { 1080, 340 }, depth = 5.604, size = 0.26, when = isFuneral,
      talk = talks .. "Funeral",
    },
    {
      "Guganza", name = "guganzaInScene", feet = { 700, 580 }, depth = 4.5, size = 0.24, waits = true,
      talk = talks .. "NameTheKiller",
    },
    { "PigeonMan", name = "pigeonManInScene", eyes = { 1165, 352 }, depth = 5.7, size = 0.24, waits = true },
  },
  chalk = { letterInKitchen = false, toCastleMap = { 752, 546, 130 } },
  taps = {
    letterInKitchen = talks .. "Letter", pigeonManBlackInScene = talks .. "Funeral",
    hatch = "Castle/Kitchen/Hatch", birdDoor = "Castle/Kitchen/BirdDoor",
  },
  doors = { toCastleMap = "CastleMap" },
  dress = {
    fire = sways(1.6, 0.9), birdGlow = sways(2, 0.7),
    ladle = sways(1.2, 3.1), pan = sways(0.8, 3.7), sieve = sways(1.1, 3.4), garlic = sways(0.9, 2.9),
    apron = sways(3, 2.4),
    movePigeonAnimation = { sprite = { sortingLayer = "NPC" } },
  },
  cards = { SetLetterPanel = { close .. "letterPanel", over = close .. "soupSteam", moves = rises.rig } },
  reads = { Parchment = "CastleKitchen/Letter" },
  offers = {
    SetLionManInScene = "lionManInScene", SetCrocodileManInScene = "crocodileManInScene",
    SetHyenaManInScene = "hyenaManInScene",
    SetPigeonManInScene = "pigeonManInScene",
  },
  rules = {
    { when = quest.from(0, 99), hide = "blood" },
    { when = isOver, hide = "blood", show = "apron soup plate" },
    { when = isOver .. " and not Bool('SideQuests.TinasQuest.ReadHerLetter')", show = "soupInPlate", follows = true },
    { when = quest.from(340, 359), show = "birdGlow" },
    { when = isFuneral, show = "pigeonManBlackInScene" },
    { when = isOver, show = "letterInKitchen", follows = true },
    { when = quest.from(400, 400) .. " and " .. quest.found(6, 7, 8), show = "guganzaInScene", run = "Hop()" },
    { when = quest.from(0, 9), run = "Stretch('tinaInScene', -1, 1, 0)", talk = talks .. "Start" },
    { when = quest.from(50, 99), talk = talks .. "RetrunBlood" },
    { when = quest.from(0, 339) .. " and " .. quest.found(1, 2, 3, 4, 5), talk = talks .. "InviteToFuneral" },
  },
  functions = {
    -- She was at the oven, with her back to us.
    SetTinaInScene = {
      on = "Appear('tinaInScene', 0) Stretch('tinaInScene', 1, 1, 0.2) PlayOneShot('tinaMoveBody')",
      off = "SlideOut('tinaInScene', -3, 0, 0.8)\neach 0.4 PlayOneShot('tinaMove tinaMove')",
    },
    WearMaskSound = "PlayOneShot('EquipClothes')",
    -- It slides towards whoever carried it.
    SetBloodInScene = {
      on = "Appear('blood', 0) PlayOneShot('landedMetal') Shift('blood', -0.06, -0.05, 0.7) Turn('blood', 9, 0.7)",
      off = "Vanish('blood', 0)",
    },
    SetPigeonManBlackInScene = {
      on = "Appear('pigeonManBlackInScene', 0)", off = "Vanish('pigeonManBlackInScene', 0)",
    },
    -- He can't stand still, and the pans on the rail know it.
    Hop = [[
      Throw('guganzaInScene', 0, 0, 0.3) Swing('ladle pan sieve garlic', 3, 0.6)
      wait 0.8
      again
    ]],
    -- The smaller door is for birds. He goes in as one posts a letter.
    ShowMovePigeonAnimation = {
      on = [[
        PlayOneShot('EquipClothes') SlideIn('movePigeonAnimation', 6, 0, 1.5)
        wait 1
        each 0.5 PlayOneShot('tinaMove tinaMove')
        wait 0.5
        Stretch('birdDoor', 0.12, 1, 0.3)
        wait 0.3
        Shift('movePigeonAnimation', -1, 0.35, 0.7) Stretch('movePigeonAnimation', 0.55, 0.55, 0.7)
        wait 0.8
        PlayOneShot('tinaMoveBody')
        wait 0.3
        PlayOneShot('smallCaterpillarJump') Stretch('movePigeonAnimation', 0.02, 0.3, 0.3)
        wait 0.4
        Vanish('movePigeonAnimation', 0) Stretch('birdDoor', 1, 1, 0.12) PlayOneShot('doorSmallClose')
        wait 0.5
        PlayOneShot('ding') Swing('birdBell', 25, 1.2) Appear('birdGlow', 0.8)
      ]],
      off = "Vanish('movePigeonAnimation', 0)",
    },
  },
})
