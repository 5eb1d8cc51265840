-- The music and the ambience of every scene. A row holds for the scenes that it names; of its choices the first whose
-- condition holds is taken.

local function list(names)
  local scenes = {}
  for name, first, last in names:gmatch("([%a_][%w_]-)(%d*)%.*(%d*)%f[%s\0]") do
    if last == "" then scenes[#scenes + 1] = name .. first
    else for i = tonumber(first), tonumber(last) do scenes[#scenes + 1] = name .. i end end  -- Puzzle1..6
  end
  return scenes
end

local music, ambience = {}, {}

local function play(track, when) return { play = track, when = when } end
local function stop(what, when) return { stop = what, when = when } end
local function scenes(names, ...) music[#music + 1] = { scenes = list(names), choices = { ... } } end

-- The second day's morning belongs to the missing woman, the last time line to the farewell.
local missing = play("sad", "Within('TheMainStory.TheMissingWoman', 6, 10) and Bool('IsMorning') and Int('Day') == 2")
local farewell = play("sayGoodByeBGM", "Int('TimeLine') == 11")
local function traveller(from, to)
  return ("Within('TheMainStory.TheTimeTraveler', %d, %d)"):format(from, to or from)
end

scenes("MainMenu", play "MainMenuBGM")
scenes("Intro", stop "current")

-- dungeon, island, sea
scenes("Dungeon1_1", { stop = "inserted", remember = "dungeon1_3BGM" })
scenes("Dungeon1_2 DungeonExplore1..4 DungeonExplore2Dark Dungeon1_3", play "dungeon1_3BGM")
scenes("Dungeon1_4", stop("dungeon1_3BGM", "not Bool('Dungeon1_4_firstTime_completed')"))
music[#music].stopOnLeaving = "dungeon1_3BGM"
scenes("Island1_1 Island1_2 Island1_3 Island1_1_Branch Island_Sea", play "island1_1BGM")
scenes("Puzzle1", play "cave")
scenes("Island_Sail SeaNight", stop "all")
scenes("SeaMorning ToForest InsideAirship AirshipInTheSky", play "sayGoodByeBGM")
scenes("IslandBeachNight IslandNight", play "auroraBGM")

-- city and the roads around it
scenes("ToBeach", missing, play("SeeTheFutureBGM", traveller(3550)), farewell, play "cityMorning")
scenes("Fountain Inn PlazaMorning CityMorning", missing, farewell, play "cityMorning")
scenes("ToWindMill ToWindMill1_2..4 AirshipStation", missing, farewell, play "toWindmill")
scenes("InnIndoor", missing, farewell, play "innIndoor")
scenes("Shops ShopsNight GeneralStore WeaponShop WeaponShopNight", play "shops")
scenes("Church ChurchNight CathedralConfession CathedralMain CathedralConfessionNight CathedralMainNight ConfessionRoom", play "church")
scenes("ToBeachNight FountainNight InnNight PlazaNight CityNight",
  stop("all", "Within('SideQuests.Backlash', 260, 300)"), play "cityNight")
scenes("InnRoom", play "thinkingBeforeRest")
scenes("ArenaRing", play "battleBGM")

-- memories
scenes("Tibet", play("tibetMemory", "Within('Day', 2, 3) and Bool('IsMorning')"),
  play("tibetSad", "Int('Day') == 2 and not Bool('IsMorning')"))
scenes("Training", play("LeaveBGM", traveller(3250)), play "tibetMemory")
scenes("Home", play("bloodMoonSellsword", "Bool('SideQuests.UltimateGoal.TakeMeeliaToTheSaint')"), play "tibetSad")

-- Blood Moon, laboratory, shrine
scenes("BloodMoonInnRoom", stop("all", "Bool('IsSellswordSaved')"), play "bloodMoonCity")
scenes([[BloodMoonInnIndoor BloodMoonInn BloodMoonShops BloodMoonGeneralStore BloodMoonWeapon
  BloodMoonChurch BloodMoonFountain BloodMoonDungeon1_1_10000Ago BloodMoonDungeon1_2_10000Ago
  BloodMoonDungeon1_3_10000Ago BloodMoonDungeon1_1..4]], play "bloodMoonCity")
scenes("BloodMoonToWindMill BloodMoonToWindMill1_2..4 BloodMoonIsland1_1 BloodMoonIsland1_2",
  play "bloodMoonCityOutside")
scenes("BloodMoonVolcano BloodMoonVolcano2 Lab1_1 InsideTimeMachine CastleTowerControlRoom", play "lab")
scenes("JapaneseShrine", play "temple")
scenes("JapaneseLoop", play "loopRoom")
scenes("JapaneseLoop2", play "loopRoomReverse")
scenes("MurderRoom", play "murderRoom")
scenes("DemonRoom", play "demonRoom")

-- forests
scenes([[MushroomForestBR MushroomForestTR MushroomForestBL MushroomForestTL MushroomForestCamp MushroomForest1_1..4
  CaveInMushroomForest ToCastle1]], play "mushroomForest")
scenes("ToMistForest2", play("lab", traveller(3300, 3499)), play "sayGoodByeBGM")
scenes("ToMistForest3 ToForest3Interior1 ToForest3Interior2", play("LeaveBGM", traveller(3300, 3499)),
  play "sayGoodByeBGM")
scenes([[ToMistForest4 ToMistForest4_1 MistForestEntry MistForestMaze1..3 MistForestBattleScene1..3
  MistForestBattleScene1_2 MistForestCave MistForestTownEntry MistForestBottomTreeHouses MistForestMiddleTreeHouses
  MistForestMiddleTreeHousesElderRoom MistForestShop MistForestHypnotistRoom MistForestFountain
  MistForestBattleSceneForSpiderHeart]], play "mistForest")
scenes([[MistForestMiddleMaze1..3 MistForestMiddleBattle1..3 MistForestMiddleBattle1_2 MistForestMiddleBattle1_3
  MistForestMiddleBattle2_2 MistForestMiddleBattle2_3 MistForestMiddleBranchEnd]], play "mistForestFull")
scenes([[MistForestMiddleMaze4..6 MistForestMiddleBattle4..6 MistForestMiddleBattle4_2 MistForestMiddleBattle5_2
  MistForestMiddleRelic MistForestMiddleMazeTreeHeart MistForestTopMaze1 MistForestTopMaze2]], play "mistForestTop")
scenes([[MistForestDesert MistForestDesert2 MistForestDesert2Phase1 MistForestDesert2FaceDemon1
  MistForestDesert2FaceDemon2 MistForestDesert2RunAway1 MistForestDesert2RunAway2 MistForestDesertLong1
  MistForestDesertLong2 MistForestDesertChase MistForestDesertChase2 MistForestDesertBattleField1
  MistForestDesertBattleField2 MistForestDesertSandWormArea MistForestDesert3 MistForestDesert3Sunset
  MistForestDesert3Night MistForestDesert3Cycle]], play "desert")

-- to the castle, beneath it, in it
scenes("TwoMenFighting ToCastle2 SewerUnderKitchen", stop "all")
scenes("Flying Landing", play "flying")
scenes("ToCastle3", play "CastleShortBGM")
scenes("SewerStarting", { stop = "all", remember = "noneBGM" })
scenes("Sewer1Left Sewer1Mid Sewer1Right Sewer2Left Sewer2Mid Sewer2Right SewerExit",
  play("sewerBGM", "Int('SideQuests.AelredChest') >= 2"), stop "all")
scenes([[CastleMap CastleKitchen CastleHall CastleGate CastleJail CastleBarrack CastleBarrackRoom1 CastleBarrackRoom2
  CastleFountainRoom CastleCorridor CastleLionsRoom CastleLab CastleLab2]],
  play("CastleShortBGM", "Within('SideQuests.TinasQuest', 100, 150)"),
  play("CastleShortBGM", "Within('SideQuests.TinasQuest', 370, 400)"), play "castleLight")
scenes("CastleTower", play "castleHeavy")
scenes("CastleTowerPuzzle1..6 TheGate", play "castleTowerPuzzle")
scenes("CastleTowerStairs CastleTowerAelredRoom", play "castleTowerMain")
scenes("CastleTowerStudyRoom", stop("all", traveller(0, 2699)), play "castleTowerMain")

-- the future
scenes("LeavingCastle FutureBeach", play "LeaveBGM")
local function joe(from, to) return ("Within('TheMainStory.JoeEnd', %d, %d)"):format(from, to or from) end
scenes([[FutureAirshipStation FutureToWindMill1_2 FutureToWindMill1_3 FutureInn FutureInnIndoor FutureGeneralStore
  FuturePlaza]], play("flying", joe(0)), play("flying", joe(3)), play("SeeTheFutureBGM", joe(1, 2)), stop "all")

-- ---------------------------------------------------------------- ambience

-- Neighbours that share an ambience and don't end it hear it go on. What one place alone has to be heard is the `air`
-- of its own scene.
local function here(names, sound, stays)
  ambience[#ambience + 1] = { scenes = list(names), start = sound, stop = stays and "" or sound }
end

here("Intro Island_Sea Island_Sail SeaMorning ToBeach FutureBeach", "beachMorning")
here("Dungeon1_1..3", "dungeon1_1_Ambience", true)
here("Dungeon1_4", "dungeon1_1_Ambience")
here("Island1_1", "island1_1_Ambience")
here("Island1_2 Island1_3", "oceanAndSeagull", true)
here("Island1_1_Branch", "island1_1_Branch_waterfall")
here("Puzzle1 CaveInMushroomForest", "wetCave")
here("SeaNight IslandBeachNight IslandNight ToBeachNight", "beachNight")
here("Fountain PlazaMorning FuturePlaza", "squareDayAmb")
here([[ToForest ToWindMill ToWindMill1_2..4 AirshipStation ToMistForest2 ToMistForest3 FutureAirshipStation
  FutureToWindMill1_2 FutureToWindMill1_3]], "toWindmillAmb")
here("FountainNight InnNight ShopsNight CityNight", "cityNightAmb")
here("BloodMoonVolcano BloodMoonVolcano2", "volcanoAmb", true)
here("MushroomForestBR MushroomForestTR MushroomForestBL MushroomForestTL MushroomForest1_1..3", "mushroomForestAmb",
  true)
here("MushroomForestCamp MushroomForest1_4 ToCastle1", "mushroomForestAmb")
here("ToMistForest4 MistForestEntry MistForestMaze1..3", "mistForestAmb")
here("Flying", "flyingWindAmb")
here("ToCastle2", "castle2ForestNightAmb")
here("SewerStarting Sewer1Left Sewer1Mid Sewer1Right Sewer2Left Sewer2Mid Sewer2Right SewerExit", "sewerAmb", true)
here("SewerUnderKitchen", "sewerAmb")
here("CastleTowerPuzzle1..5", "rainingCastleTower", true)
here("CastleTowerPuzzle6", "rainingCastleTower")
here("CastleTowerControlRoom", "controlRoomAmb")

-- What talks call the music that they bring: InsertBGM("Mystery").
local inserted = {
  NewPigWarrior = "bossFightBGM", Ninja = "ninjaBoss", DungeonMinion = "dungeonMinion", IslandMinion = "islandMinion",
  Suspicious = "suspicious", BeforeDying = "beforeDying", Mystery = "mysteryBGM",
  MushroomForestBattle = "mushroomForestBattle", BloodMoonSellsword = "bloodMoonSellsword",
  Suspicious2 = "suspicious2", Sad = "sad", Deseperate = "deseperate", Warm = "warm", buddhism = "buddhism",
  Destinies = "destinies", LabMonitorGun = "labMonitorGun", MistForestBattle = "mistForestBattle",
  TreeMan = "treeManBGM", LandingBGM = "landing", CentaurBattleBGM = "centaurBattleBGM",
  SewerBattleBGM = "sewerBattle", BloodMoonCityOutside = "bloodMoonCityOutside", TibetSadInsertedBGM = "tibetSad",
}

return { music = music, ambience = ambience, inserted = inserted }
