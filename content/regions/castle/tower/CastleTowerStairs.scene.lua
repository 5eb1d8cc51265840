-- An oak door, a steel door, and between them a stair that nobody climbs in one go.
local stage = "Int('TheMainStory.TheTimeTraveler')"
local isOpen = "Bool('TheMainStory.TheTimeTraveler.IsGateToAnotherWorldOpend')"
local talks, closeUps = "TheTimeTraveler/Night4/CastleTower/", "regions/castle/tower/CastleTowerStairsCloseUps#"

-- The study lies behind whichever door hangs there.
local study = {
  { when = stage .. " < 2550", talk = talks .. "Stairs/ScientificDoor" },
  { when = stage .. " < 2600", of = "Lock" },
  { to = "CastleTowerStudyRoom", step = "doorHudeOpen" },
}

return include "places/place.lua" ("regions/castle/tower/CastleTowerStairs", {
  place = "Location/CastleTowerStairs",
  air = "castleTowerAmb",
  isClear = true,
  cast = { always = "Guganza Aelred SmallCaterpillar" },
  people = {
    {
      "Aelred", feet = { 860, 587 }, depth = 4.4, size = 0.243,
      when = "Within('TheMainStory.TheTimeTraveler', 2700, 2899)", talk = talks .. "Stairs/Aelred",
    },
    {
      "Guganza", feet = { 470, 577 }, depth = 4.4, size = 0.216,
      when = stage .. " >= 2900", talk = talks .. "Stairs/Leave",
    },
    {
      "SmallCaterpillar", feet = { 380, 622 }, depth = 4.3, size = 0.126,
      when = stage .. " >= 2900 and not Bool('IsDead.smallCaterPillar')",
    },
  },
  cards = {
    SetBloodDemon = closeUps .. "bloodDemon", SetVulture = closeUps .. "vulture",
    ShowMask1 = closeUps .. "mask1", ShowMask2 = closeUps .. "mask2", ShowMask3 = closeUps .. "mask3",
  },
  chalk = { down = { 992, 664, 340 }, doorToAelredRoom = { 640, 378, 130, shape = "ground" } },
  taps = { mask1 = { run = "ShowMask1()" }, mask2 = { run = "ShowMask2()" }, mask3 = { run = "ShowMask3()" } },
  functions = {
    -- The second bell rings by itself, and out of the wall, like a drawer, comes a door.
    ShowControlRoom = [[
      PlayOneShot('aiStart') Stretch('toControlRoom', 0.9, 0.9, 0)
      wait 0.4
      Appear('toControlRoom', 0.2) Stretch('toControlRoom', 1, 1, 0.4)
    ]],
    SetDoorToAelredRoomActive = {
      on = "Appear('doorToAelredRoom', 0.4) PlayOneShot('doorSmallOpen')",
      off = "Vanish('doorToAelredRoom', 0)",
    },
    SetMasksOff = "SetBloodDemon(false) SetVulture(false) ShowMask1(false) ShowMask2(false) ShowMask3(false)",
    -- Three steps, a rest, a cough.
    ClimbUp = [[
      each 0.6 PlayOneShot('stepStone stepStone stepStone')
      wait 0.8
      PlayOneShot('aelredCoughs')
      wait 2.6
      each 0.6 PlayOneShot('stepStone stepStone stepStone')
    ]],
  },
  rules = {
    -- With the gate there is a draught on the stairs.
    { when = isOpen, show = "woodDoor", hide = "scientificDoor", run = "Turn('mask1 mask2 mask3 smoke', 9, 0)" },
    { when = "not " .. isOpen, show = "scientificDoor", hide = "woodDoor" },
    { when = stage .. " < 2550", hide = "toControlRoom" },
    { when = stage .. " < 2800", hide = "doorToAelredRoom" },
    { when = stage .. " == 2650", run = "ClimbUp()", wait = 3.2, talk = talks .. "CastleTowerStairs/BackFromTheGate" },
  },
  doors = {
    scientificDoor = study, woodDoor = study,
    toControlRoom = { to = "CastleTowerControlRoom", step = "doorMediumOpen" },
    doorToAelredRoom = { to = "CastleTowerAelredRoom", step = "doorSmallOpen" },
    down = { to = "CastleTowerKnightBossBG", step = "stepStone" },
  },
})
