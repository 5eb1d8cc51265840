-- The doors into the story that `./play --scene DebugScene` offers. A checkpoint is everything that stands here from
-- the beginning down to its own name, so each says only what has changed since the one before.

-- What the player has decided on the way. Change it as you need it.
local aelred, igor, fisherman, yourself = 0, 1, 2, 3
local giveHemomorphElixirTo = aelred
local endPath = "Backlash"  -- or "UltimateGoal", "Farewell", "UltimateGoalKidnapMeelia"
local isOpenWorldGate = true
local farewareIsGoingToResurrection = false
local isPlayerAcceptThePower = false
local IsSellswordSaved = true
local isVascoDead = false
local itemArray = {}  -- more to carry: { "Katana", "BrokenMask" }

local function under(prefix)
  return function(facts)
    local full = {}
    for name, value in pairs(facts) do full[prefix .. name] = value end
    return full
  end
end
local main, side, mist = under "TheMainStory.", under "SideQuests.", under "MistForest."

local function clock(day, isMorning)
  return { Day = day, IsMorning = isMorning, TimeLine = day * 2 - (isMorning and 1 or 0) }
end

local function together(...)
  local all = {}
  for _, facts in ipairs { ... } do
    for name, value in pairs(facts) do all[name] = value end
  end
  return all
end

local story = {}
local function add(step) story[#story + 1] = step end

-- `since` holds until the last night, `only` at this checkpoint and no other.
local function since(name, scene, ...) add { from = name, to = "Night5Begin", scene = scene, set = together(...) } end
local function only(name, scene, ...) add { from = name, to = name, scene = scene, set = together(...) } end

-- At every checkpoint.
add { set = together(
  side {
    Twins = 10,
    TheMovingStatue = 3,
    HeroDogs = 100,
    ["Farewell.IsGoingToResurrectionNight5"] = farewareIsGoingToResurrection,
  },
  main {
    ["TheTimeTraveler.isPlayerAcceptThePower"] = isPlayerAcceptThePower,
    ["VedOvidIrezav.IsJoeGoingToMistForest"] = true,
  },
  { IsSellswordSaved = IsSellswordSaved, ["IsDead.Vasco"] = isVascoDead }) }
for _, item in ipairs(itemArray) do add { items = { [item] = 1 } } end
add { from = "Day1Begin", items = { Coin = 5 } }
add { from = "LeaveTheJail", journal = { { "Journal1_1" } } }
add { from = "Onboard", journal = { {}, { "Journal2_1" }, { "Journal3_1" } }, set = { HideFlute = true } }
add { from = "Day1End", journal = { { "Journal1_2" } } }
add { from = "Night1End", journal = { {}, { "Journal2_2" }, { "Journal3_2", "Journal3_3" } } }
add { from = "Day2End", journal = { {}, {}, { "Journal3_4", "Journal3_5", "Journal3_6", "Journal3_7" } } }

-- The jail and the island.
only("None", "MainMenu")
only("Start", "Dungeon1_1")
only("LeaveTheJail", "Island1_1", clock(1, true), main { LeaveTheIsland = 0, VedOvidIrezav = 0, TheMissingWoman = 0,
  TheOrientalWarrior = 0 },
  side { TheAmazingStone = 0, OniTheOnly = 0, JoeMission = 0, TheMovingStatue = 0, FishingMaster = 0,
    TheMeaningOfLife = 0 })
only("Onboard", "Island1_3", clock(1, true), main { LeaveTheIsland = 30 },
  { Island1_1_Branch_completed = true, Island1_1_Branch_EncounterNinja = true,
    Island1_1_Branch_Monsters_completed = true })

-- The city, three days and nights.
since("Day1Begin", "ToBeach", clock(1, true), main { LeaveTheIsland = 45, VedOvidIrezav = 0, TheMissingWoman = 0,
  TheOrientalWarrior = 0 },
  side { TheAmazingStone = 1, OniTheOnly = 1, JoeMission = 1 })
since("Day1End", "ToBeach", main { VedOvidIrezav = 4, TheMissingWoman = 2, TheOrientalWarrior = 1 },
  side { TheAmazingStone = 3, OniTheOnly = 3, JoeMission = 2 })
add {
  from = "Day1End",
  to = "Night5Begin",
  quests = { TheAmazingStone = "TheAmazingStone_1", OniTheOnly = "OniTheOnly_1", JoesDream = "JoesDream_1" },
}
since("Night1Begin", "InnIndoor", clock(1, false))
since(
  "Night1End",
  "InnIndoor",
  main { TheMissingWoman = 6, TheOrientalWarrior = 4 },
  side { TheSecretInConfessionRoom = 2 }
)
add { from = "Night1End", to = "Night5Begin", quests = { TheSecretInConfessionRoom = "TheSecretInConfessionRoom_1" } }
since("Day2Begin", "InnIndoor", clock(2, true), { IsRaining = true })
since("Day2DoneMushroomForest", "ToWindMill1_3", { IsRaining = false },
  main { VedOvidIrezav = 5, TheMissingWoman = 11 }, side { RedMushroomWhiteMushroom = 11 })
since("Day2End", "InnIndoor", main { VedOvidIrezav = 7, TheOrientalWarrior = 30 })
add { from = "Day2End", to = "Night2End", items = { LightningStone = 1 } }
add { from = "Day2End", to = "Day2End", auras = { "LightningBlade" } }
-- Without the card that lay under his door he would never get into the laboratory, and the third day would never end.
since("Night2Begin", "InnIndoor", clock(2, false), main { VedOvidIrezav = 8, TheTimeTraveler = 1 })
since("Night2End", "InnIndoor", main { VedOvidIrezav = 10 })
since("Day3Begin", "InnIndoor", clock(3, true))
add {
  from = "Day3Begin",
  to = "Night5Begin",
  unless = "SideQuests.TheAmazingStone.IsGivenTheStoneToChristie",
  set = { ["IsDead.Christie"] = true },
}
since("Day3End", "InnIndoor", main { VedOvidIrezav = 30, TheTimeTraveler = 5 }, side { TheAmazingStone = 30 })
since("Night3Begin", "InnIndoor", clock(3, false))
since("Night3End", "InnIndoor", main { TheMissingWoman = 100 })

-- The fourth day: under the blood moon, and through the mist.
since("BloodMoonStart", "BloodMoonInnRoom", clock(4, true))
since("BloodMoonDungeon", "BloodMoonDungeon1_1", main { TheTimeTraveler = 20 })
since("Day4Begin", "Lab1_1", main { TheTimeTraveler = 350 })
since(
  "Day4MistForestBottomTreeHouses",
  "MistForestBottomTreeHouses",
  main { VedOvidIrezav = 550, TheTimeTraveler = 420 }
)
since("Day4MistForestMiddleMaze1", "MistForestMiddleMaze1", main { VedOvidIrezav = 1300 })
since("Day4MistForestMiddleDoneRope", "MistForestMiddleMaze2", main { VedOvidIrezav = 1500 }, side { Cycle = 40 },
  mist { isAcquiredLizard = true, isAcquiredVine = true, isAcquiredShell = true, isAcquiredFeather = true })
since("Day4MistForestMiddleDoneStair", "MistForestMiddleMaze2", main { VedOvidIrezav = 2100 },
  mist { Socket1Filled = true, Socket2Filled = true, Socket3Filled = true })
since("Day4Desert1", "MistForestDesert", side { Cycle = 60 })
since(
  "Day4DoneParasite", "MistForestMiddleMaze1", main { VedOvidIrezav = 2150 }, side { Cycle = 400 },
  { ["IsDead.Gale"] = true }
)
since("Day4KilledSpiderQueen", "MistForestMiddleMaze1", main { VedOvidIrezav = 2200 })

-- The castle by night.
since("Night4ArrivedAtToCastle1", "ToCastle1", clock(4, false), main { VedOvidIrezav = 2500, TheTimeTraveler = 1000 })
since("Night4SewerStarting", "SewerStarting", main { TheTimeTraveler = 1600 })
since("Night4CastleKitchenStarting", "CastleKitchen", main { TheTimeTraveler = 1750 }, side { AelredChest = 60 })
since("Night4CastleKitchenStartInvestigation", "CastleFountainRoom", side { TinasQuest = 300 })
since(
  "Night4CastleKitchenStartInvestigationPart2",
  "CastleFountainRoom",
  side { TinasQuest = 360, ["TinasQuest.FoundClue5CrossBow"] = true }
)
since("Night4CastleTowerPuzzle1Start", "CastleTowerPuzzle1", main { TheTimeTraveler = 1900 }, side { TinasQuest = 500 })
since("Night4CastleTowerStairs", "CastleTowerStairs", main { TheTimeTraveler = 2500 })
since("Night4CastleTowerReadyToLeave", "CastleTowerStairs", main { TheTimeTraveler = 2900 })

-- The last day.
since(
  "Day5ArrivedOnToForest3", "ToMistForest3", clock(5, true), main { TheTimeTraveler = 3350 }, side { TinasQuest = 550 }
)
since("Day5Begin", "InnIndoor",
  main { TheTimeTraveler = 3600, GiveHemomorphElixirTo = giveHemomorphElixirTo,
    ["TheTimeTraveler.IsGateToAnotherWorldOpend"] = isOpenWorldGate },
  { ["IsDead.fisherman"] = giveHemomorphElixirTo ~= fisherman })
since("Day5End", "InnIndoor")
since("Night5Begin", "InnIndoor", clock(5, false))

-- The side quest that leads to the chosen ending. It has to begin before the player enters the mist: without one of
-- them he can't go to bed on the fifth day.
local rosebethIsDead = main { ["TheMissingWoman.isRosebethAlive"] = false }
if endPath == "Backlash" then
  since("Day4MistForestBottomTreeHouses", nil, side { Backlash = 40 })
  since("Day5End", nil, side { Backlash = 100 })
elseif endPath == "UltimateGoal" or endPath == "UltimateGoalKidnapMeelia" then
  since("Day4MistForestBottomTreeHouses", nil, side { UltimateGoal = 70 }, rosebethIsDead)
  since("Day5End", nil, side { UltimateGoal = 100 })
  if endPath == "UltimateGoalKidnapMeelia" then
    since("Day5End", nil, side { ["UltimateGoal.TakeMeeliaToTheSaint"] = true })
  end
elseif endPath == "Farewell" then
  only(
    "Day4Begin",
    nil,
    main { ["TheMissingWoman.isRosebethSentToMistForest"] = true },
    { ["IsDead.VascoKillsOni"] = true, ["IsDead.Vasco"] = true }
  )
  since("Day4MistForestBottomTreeHouses", nil, side { Farewell = 20 }, rosebethIsDead)
  since("Day5End", nil, side { Farewell = 50 })
else
  error("there is no end path " .. tostring(endPath))
end

-- Who comes along.
add { from = "Day4MistForestBottomTreeHouses", to = "Day4MistForestMiddleDoneStair", companions = { "Joe", "Gale" } }
add { from = "Day4MistForestMiddleDoneRope", to = "Day4MistForestMiddleDoneStair", companions = { "Guganza" } }
add { from = "Day4DoneParasite", to = "Day4KilledSpiderQueen", companions = { "Joe", "Guganza" } }
add { from = "Night4SewerStarting", to = "Day5ArrivedOnToForest3", companions = { "Guganza" } }

-- What has become of Joe, fifteen years later.
for number, name in ipairs { "JoeEndRich", "JoeEndPoor", "JoeEndControlled", "JoeEndAdventurer" } do
  only(
    name,
    name == "JoeEndAdventurer" and "FutureAirshipStation" or "FutureGeneralStore",
    main { JoeEnd = number - 1 },
    { ["IsDead.fisherman"] = name ~= "JoeEndAdventurer" }
  )
end

return { story = story }
