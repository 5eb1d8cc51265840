-- Dinner is at eight: four guests who can't take off their masks, and a coachman who is the main course.
local quest = include "regions/castle/quest.lua"
local clip = include "places/clip.lua"
local breath = { 0, 1, 1.5, 1, 2.6, 1.22, 4, 1 }
local talks = "SideQuests/TinasQuest/CastleHall/"
local flames = "flame1 flame2 flame3 flame4 flame5 flame6 flame7"
local isOpen = quest.from(160) .. " or " .. quest.from(0, 99)
local function killer(number)
  return ("%s and Int('SideQuests.TinasQuest.KillerIndex') == %d"):format(quest.night(3000), number)
end
local function ending(number) return killer(number) .. " and " .. quest.night(0, 3000) end
local function close(name) return "regions/castle/CastleHallCloseUps#" .. name end
local function door(to)
  return {
    { when = isOpen, to = to, step = "doorSmallOpen" }, { after = "OpenTheDoors", to = to, step = "doorSmallOpen" },
    { of = "Lock" },
  }
end

return include "regions/castle/room.lua" ("CastleHallDinner", {
  place = "Location/CastleHall",
  leaving = "stepConcrete",
  cast = { always = "PigTina LionMan CrocodileMan PigeonMan HyenaMan HorseRider Guganza" },
  -- All on the far side of the table, as in a painting, and one chair free.
  people = {
    { "LionMan", name = "lionSit", eyes = { 524, 392 }, depth = 4.97, size = 0.175, waits = true },
    { "HyenaMan", name = "hyenaSitInScene", eyes = { 604, 402 }, depth = 4.96, size = 0.165, waits = true },
    { "PigeonMan", name = "pigeonSit", eyes = { 680, 406 }, depth = 4.96, size = 0.16, waits = true },
    { "CrocodileMan", name = "crocodileSit", eyes = { 758, 394 }, depth = 4.97, size = 0.175, waits = true },
    {
      "PigTina", name = "pigTinaInScene", feet = { 400, 508 }, depth = 5.2, size = 0.198, waits = true,
      talk = { { when = quest.from(0, 159), talk = talks .. "Tina" } },
    },
  },
  objects = { include "places/view.lua" ("Room", "regions/castle/CastleHall") },
  chalk = {
    toCastleMap = { 285, 496, 130, depth = 4.99 }, toCaslteFountain = { 995, 496, 130, depth = 4.99 },
    outline = false,  -- it is drawn with chalk itself
  },
  taps = { chair1 = talks .. "Dinner", meat = talks .. "Meat", outline = "Castle/Hall/Outline" },
  doors = { toCastleMap = door "CastleMap", toCaslteFountain = door "CastleFountainRoom" },
  dress = { dark = { sprite = { sortingLayer = "NPC" } } },
  cards = {
    SetShoulderPanel = { close "shoulderPanel1", close "shoulderPanel2", close "shoulderPanel3" },
    SetMeatPanel = {
      close "meatPanel", over = close "meatButton",
      moves = clip(4, { scaleX = breath, scaleY = breath }, "again").rig,
    },
  },
  offers = {
    SetNPC = "lionSit hyenaSitInScene pigeonSit crocodileSit", SetHyenaSitInScene = "hyenaSitInScene",
  },
  rules = {
    { hide = "food", run = "Glimmer()" },
    { when = quest.from(0, 99), hide = "chairs tableCandles" },
    { when = quest.from(0, 119), hide = "outline" },
    { when = quest.from(100, 100), show = "chair1 placeCard", follows = true },
    { when = quest.from(100, 100), show = "lionSit hyenaSitInScene pigeonSit crocodileSit", run = "KeepLaughing()" },
    { when = quest.from(101, 149), show = "meat" },
    -- After the funeral they have seconds.
    { when = quest.from(400, 439), show = "lionSit hyenaSitInScene crocodileSit food", run = "KeepLaughing()" },
    { when = quest.from(150, 159), show = "pigTinaInScene napkin" },
    { when = quest.from(160), show = "doorLights" },
    { when = quest.night(3000), hide = "tableCandles" },
    { when = killer(0), show = "lionManDead" },
    { when = killer(1), show = "crocodileManDead" },
    { when = killer(2), show = "hyenaManDead" },
    { when = ending(0), talk = talks .. "Ending/LionDead/Start" },
    { when = ending(1), talk = talks .. "Ending/CrocodileManDead/Start" },
    { when = ending(2), talk = talks .. "Ending/HyenaMainDead/Start" },
  },
  functions = {
    Glimmer = "Swing('" .. flames .. "', 5, 1.4)\nwait 1.5\nagain",
    -- Let down on four threads, all at once.
    SetFood = { on = "wait 0.4\nDrop('food', 5, 0.4) PlayOneShot('landedMetal')", off = "Vanish('food', 0)" },
    StrikeSeven = "wait 0.2\nFade('dark', 0.93, 3.2)\neach 0.5 Vanish('" .. flames .. "', 0.12) PlayOneShot('BigBell')",
    -- The eighth stroke is a bite.
    LightTheCandles = [[
      PlayOneShot('lionmanAttack') PlayOneShot('biteApple')
      wait 0.7
      Vanish('dark', 0) Appear(']] .. flames .. [[ outline', 0.05)
    ]],
    SetEatMeatDialogue = { on = "Appear('meat', 0.2) Vanish('food', 0.2)", off = "Vanish('meat', 0.2)" },
    -- The cloth lifts, and somebody takes back what is his.
    ReturnTheSlice = [[
      Throw('meat', 0.87, -1.3, 0.45) Turn('meat', 60, 0.45) SlideIn('hand', 0, 0.9, 0.4)
      wait 0.5
      PlayOneShot('landedPaper')
      wait 0.25
      SlideOut('hand meat', 0, 1.1, 0.5)
    ]],
    -- Nobody sees him go.
    SetPigeonSit = {
      on = "Appear('pigeonSit', 0) Vanish('napkin', 0)", off = "Vanish('pigeonSit', 0) Appear('napkin', 0)",
    },
    SetPigTinaInScene = {
      on = "WalkIn('pigTinaInScene', -2, 0, 0.9)\neach 0.4 PlayOneShot('tinaMove tinaMove')",
      off = "WalkOut('pigTinaInScene', -2, 0, 0.9)",
    },
    -- He bends over his empty plate, and sits up to laugh.
    SetHyenaEatInScene = {
      on = "Shift('hyenaSitInScene', 0, -0.22, 0.5)",
      off = "Shift('hyenaSitInScene', 0, 0.22, 0.2) Swing('hyenaSitInScene', 5, 0.9)",
    },
    KeepLaughing = [[
      wait 5
      SetHyenaEatInScene(true)
      wait 2
      SetHyenaEatInScene(false)
      again
    ]],
    ShowMovement = "OpenTheDoors() PlayOneShot('doorSmallOpen') Appear('doorLights', 0.6)",
  },
})
