-- What one hears in single places besides the music and the ambience of their area, by the names of the places.
local air = {}
local function hear(sound, places)
  for place in places:gmatch "%S+" do air[place] = sound end
end

hear("mistDeepAmb", [[
  MistForestBattleScene1 MistForestBattleScene2 MistForestBattleScene3 MistForestBattleScene1_2 MistForestCave
  MistForestBattleSceneForSpiderHeart MistForestMiddleMaze1 MistForestMiddleMaze2 MistForestMiddleMaze3
  MistForestMiddleMaze4 MistForestMiddleMaze5 MistForestMiddleMaze6 MistForestMiddleBattle1
  MistForestMiddleBattle2 MistForestMiddleBattle3 MistForestMiddleBattle4 MistForestMiddleBattle5
  MistForestMiddleBattle6 MistForestMiddleBattle1_2 MistForestMiddleBattle1_3 MistForestMiddleBattle2_2
  MistForestMiddleBattle2_3 MistForestMiddleBattle4_2 MistForestMiddleBattle5_2 MistForestMiddleBranchEnd
  MistForestMiddleRelic
]])
hear("treeTownAmb", [[
  MistForestTownEntry MistForestBottomTreeHouses MistForestMiddleTreeHouses MistForestFountain
]])
hear("treeHouseAmb", "MistForestMiddleTreeHousesElderRoom MistForestShop MistForestHypnotistRoom")
hear("mistHighAmb", "MistForestTopMaze1 MistForestTopMaze2")
return air
