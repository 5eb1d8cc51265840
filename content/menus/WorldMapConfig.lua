-- Where each scene lies on the map of the book. Places are pixels of its drawing.
local places = {}
local function at(name, x, y, from, to)
  places[#places + 1] = {
    name = name, x = (x - 640) * 1.5, y = (360 - y) * 1.5, stateStart = from, stateEnd = to or from,
  }
end

at("jail", 244, 446, "Intro", "Dungeon1_4")
at("island", 300, 470, "Island1_1", "Island1_1_Branch")
at("sea", 386, 440, "Island_Sea")
at("cave", 214, 470, "Puzzle1")
at("sea", 386, 440, "Island_Sail", "SeaMorning")
at("small island", 352, 556, "IslandBeachNight", "IslandNight")
at("beach", 470, 418, "ToBeach")
at("town", 540, 346, "Fountain", "Shops")
at("forest gate", 640, 400, "ToForest")
at("windmill road", 624, 310, "ToWindMill")
at("town", 540, 346, "Church", "PlazaMorning")
at("beach", 470, 418, "ToBeachNight")
at("town", 540, 346, "FountainNight", "ArenaRing")
at("town", 540, 346, "BloodMoonInnRoom", "BloodMoonFountain")
at("windmill road", 640, 300, "BloodMoonToWindMill", "BloodMoonToWindMill1_4")
at("jail", 244, 446, "BloodMoonDungeon1_1_10000Ago", "BloodMoonDungeon1_4")
at("island", 300, 470, "BloodMoonIsland1_1", "BloodMoonIsland1_2")
at("volcano", 248, 206, "BloodMoonVolcano", "BloodMoonVolcano2")
at("windmill", 690, 200, "ToWindMill1_2", "AirshipStation")
at("shrine", 874, 286, "JapaneseShrine", "DemonRoom")
at("laboratory", 682, 312, "Lab1_1", "InsideTimeMachine")
at("mushroom forest", 800, 200, "MushroomForestBR", "CaveInMushroomForest")
at("forest road", 700, 412, "ToMistForest2", "ToMistForest4_1")
at("mist forest", 822, 430, "MistForestEntry", "MistForestTopMaze2")
at("desert", 1040, 560, "MistForestDesert", "MistForestDesert3Cycle")
at("mountains", 980, 212, "TwoMenFighting", "ToCastle3")
at("castle", 1044, 190, "SewerStarting", "TheGate")
at("windmill", 690, 200, "InsideAirship", "FutureToWindMill1_3")
at("town", 540, 346, "FutureInn", "FuturePlaza")
at("beach", 470, 418, "FutureBeach")

return { mapPosition = places }
