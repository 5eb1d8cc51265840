-- Inside the booth: somebody breathes behind the grille, or nobody does.
local secret = "Int('SideQuests.TheSecretInConfessionRoom')"
local talks = "SideQuests/TheSecretInConfessionRoom/"
local isGivenAway = "Bool('SideQuests.TheSecretInConfessionRoom.GivePWToFakeFather')"
local hasErrand = "Within('SideQuests.TheSecretInConfessionRoom', 5, 14)"
local waitsForWord = "Within('SideQuests.TheSecretInConfessionRoom', 30, 39)"

-- When somebody sits behind the grille. Those who were only sitting in go as soon as they have said what they want.
local isTaken = table.concat({
  "Int('TimeLine') <= 2",
  "Int('TimeLine') == 4 and " .. secret .. " <= 4",
  "Int('TimeLine') == 5 and Int('SideQuests.SubGodfather') == 2",
  "Int('TimeLine') == 6 and " .. hasErrand,
  "Int('TimeLine') == 6 and " .. waitsForWord,
  "Int('TimeLine') == 7 and (" .. secret .. " <= 89 or not " .. isGivenAway .. ")",
  "Within('TimeLine', 9, 10)",
}, " or ")

-- Out of the grille, towards whoever kneels there.
local smoke = {
  name = "Poison", active = false, position = { -0.25, -0.2, 1.2 },
  ParticleSystem = {
    sortingLayer = "NPC", pictures = { "screen/motes#smoke" }, rate = 14, duration = 14, most = 80, shape = "box",
    extent = { 1.5, 0.9 }, speed = { 0.2, 0.6 }, angle = 90, spread = 150, life = { 4, 6 }, size = { 0.6, 1.2 },
    spin = { -20, 20 }, sizeOverLife = { 0.4, 1.2, 2 }, colorOverLife = { "#a8c87800", "#a8c878b0", "#a8c87800" },
  },
}

return include "places/place.lua" ("regions/church/ConfessionRoom", {
  place = "Location/ConfessionRoom",
  chalk = { grille = { 598, 292, 400, 440, shape = "frame", depth = 4.9 }, Paper = {} },
  taps = { grille = "City/ConfessionRoom/Grille" },
  reads = { Parchment = "ConfessionRoom/Note" },
  objects = {
    smoke,
    { name = "Breathing", active = false, SoundEmitter = { event = "breathing", whileShown = true } },
    {
      name = "Booth",
      UILogicConfessionRoom = { father = "father", paper = "Paper", fingers = "fingers", poison = "Poison" },
    },
  },
  dress = {
    Paper = { Collider2D = { fit = "bounds", isTrigger = true },
      Tap = call("Booth", "UILogicConfessionRoom.PickUpNote") },
    fingers = { active = false },
    breath = { Swaying = { degrees = 1.5, period = 4 } },
  },
  rules = {
    { when = "true", hide = "breath palm" },
    { when = isTaken, show = "father", follows = true },
    { on = "D1 N1", show = "breath palm Breathing" },
    -- What he has to say is in his note: that alone has a circle.
    { on = "N1", talk = talks .. "TalkToTheFather",
      run = "Tell('grille/Chalk', 'ChalkCircleController.ForceCircleOff')" },
    -- Whoever went without his answer, or slept in between, finds it where it was put down.
    { on = "N1", when = secret .. " == 2 and not Bool('SideQuests.TheSecretInConfessionRoom.ReadTheNote')",
      show = "Paper" },
    { on = "N2", when = secret .. " <= 4", talk = talks .. "Night2/FakeFather" },
    {
      on = "D3", when = "Int('SideQuests.SubGodfather') == 2",
      talk = "SideQuests/SubstituteGodfather/CathedralConfession/BeingAGodFather",
    },
    { on = "N3", when = hasErrand, talk = talks .. "Night3/FakeFather" },
    { on = "N3", when = waitsForWord, talk = talks .. "Night3/GetBackToConfessionRoom" },
    { on = "D4", when = "not " .. isGivenAway, show = "breath Breathing" },
    { on = "D4", when = secret .. " <= 89", talk = talks .. "Day4/ConfessionRoom" },
    { on = "D5 N5", when = secret .. " <= 199", talk = talks .. "Day5Night5/NewFather" },
    { on = "D6", talk = talks .. "Day6/NoOne" },
  },
  right = {
    { when = "Bool('IsMorning')", to = "CathedralConfession", step = "stepWood" },
    { to = "CathedralConfessionNight", step = "stepWood" },
  },
})
