-- The room of a polite man. One candle, eight hooks, seven nightcaps, and a portrait in the best chair.
local stage = "Int('TheMainStory.TheTimeTraveler')"
local talks = "Castle/AelredRoom/"
return include "places/place.lua" ("regions/castle/tower/CastleTowerAelredRoom", {
  place = "Location/CastleTowerAelredRoom",
  air = "castleTowerAmb",
  isClear = true,
  cast = { always = "Guganza Aelred SmallCaterpillar" },
  people = { { "SmallCaterpillar", feet = { 960, 463 }, depth = 4.3, size = 0.108, waits = true } },
  taps = {
    nightcaps = { talks .. "Nightcaps", when = "not Bool('IsDead.Aelred')" },  -- then he wears the seventh
    bestChair = talks .. "BestChair", ballInScene = talks .. "GlassBall",
  },
  dress = {
    twoShadows = { sprite = { sortingLayer = "NPC" } },
    flame = { Swaying = { degrees = 3, period = 1.1 } },
    curtain = { Swaying = { degrees = 0.6, period = 5 } },
  },
  objects = {
    {
      name = "Night", active = false,
      picture = "regions/castle/CastleHallDinner#dark", sprite = { sortingLayer = "NPC" },
    },
    -- The first strike is there before one has looked round.
    {
      name = "Storm", Thunderstorm = { lights = { "thunderBG" } },
      AtStart = { calls = { call("Storm", "Thunderstorm.Strike") } },
    },
  },
  functions = {
    ShowAelredAnimationInRoom = "if 'given' == 'Cough' then Cough() elseif 'given' == 'Greet' then LiftTheCrown() end",
    -- Three coughs; the candle bows with each.
    Cough = [[
      Swing('aelredInScene crown', 4, 0.5) Swing('flame candle', 5, 0.6) PlayOneShot('aelredCoughs')
      wait 0.7
      Swing('aelredInScene crown', 4, 0.5) Swing('flame candle', 5, 0.6)
      wait 0.7
      Swing('aelredInScene crown', 7, 0.8) Swing('flame candle', 9, 1.2)
    ]],
    -- Out of your pocket, in one hop, onto the letters.
    MoveCaterpillarToDesk = [[
      PlayOneShot('smallCaterpillarJump') SlideIn('SmallCaterpillarHere', 0.4, -2.6, 0.5)
      wait 0.5
      Throw('SmallCaterpillarHere', 0, 0, 0.35)
    ]],
    -- The length of the desk. At its edge it thinks about it.
    RollBottle = [[
      PlayOneShot('bottleRolls') Shift('elixir', 0.75, 0, 1.3) Turn('elixir', -720, 1.3)
      wait 1.6
      Throw('elixir', 0.2, -3, 0.6) Turn('elixir', -990, 0.6)
      wait 0.6
      Vanish('elixir', 0)
    ]],
    -- He greets, as if one had just come in.
    LiftTheCrown = [[
      SlideIn('arm', 0, -0.7, 0.4)
      wait 0.4
      Shift('crown arm', 0, 0.32, 0.35)
      wait 0.9
      Shift('crown arm', 0, -0.32, 0.4)
      wait 0.4
      SlideOut('arm', 0, -0.7, 0.4)
    ]],
    SetBallInScene = { on = "Appear('ballInScene', 0.5)", off = "Vanish('ballInScene', 0)" },
    SetAelredInScene = { on = "Appear('aelredInScene crown', 0)", off = "Vanish('aelredInScene crown', 0)" },
    -- Two shadows on the wall, and then the chair is free.
    SetAelredDeadInScene = [[
      wait 0.7
      Appear('twoShadows', 0) PlayOneShot('thunderStrike')
      wait 0.3
      Appear('Night', 0) Vanish('flame twoShadows', 0)
      wait 1.4
      Vanish('aelredInScene crown nightcap7 Night', 0) Appear('aelredDeadInScene slippers flame', 0)
    ]],
  },
  rules = {
    { when = "not Bool('IsDead.Aelred')", show = "aelredInScene crown" },
    { when = "Bool('IsDead.Aelred')", show = "aelredDeadInScene slippers", hide = "nightcap7" },
    { when = stage .. " < 2900", hide = "ballInScene" },
    { when = stage .. " >= 2900", hide = "elixir" },
    {
      when = "Within('TheMainStory.TheTimeTraveler', 2800, 2899)",
      talk = "TheTimeTraveler/Night4/CastleTower/AelredRoom/Start",
    },
  },
  backward = { to = "CastleTowerStairs", step = "stepWood", door = "doorSmallClose" },
})
