-- The town in the trees, from its gate to the way up: nine shutters, a heart that somebody else has taken, and two
-- ways to get it. Once with the ghosts and with Joe, then by force and without him.
local town, heart = "TheMainStory.VedOvidIrezav", "TheMainStory.VedOvidIrezav.GetHeartWithViolent"
local function told(stage, ...)
  see("Panel", 20) hear(...)
  expect(story(town) == stage, ("%s, not %s"):format(story(town), stage))
end

local function walk(withJoe, choice)
  order(([[
    Set("Day", 4) Set("IsMorning", true) Set("%s", 500) Set("%s.IsJoeGoingToMistForest", %s) Set("%s", false)
    Set("TheMainStory.VedOvidIrezav.MetTheHypnotist", false) Set("SideQuests.TheMeaningOfLife", 0)
  ]]):format(town, town, withJoe, heart))
  enter "MistForestTownEntry" arrive "MistForestTownEntry"
  readUntil(function() return player "battle" == 1 end)
  skipFight(4) wait(1)
  expect(plays "mistForestBattle", "the music breaks off with the last blow")
  told(550)
  see "ropePile" see("hand4", 15) wait(1)
  local x, y = place "hand4"
  pointer("move", x, y) wait(0.7)
  expect(select(2, place "hand4") < y - 20, "whoever lies there pulls in his hand")
  go("ropeBridge", "MistForestBottomTreeHouses") told(600)
  go("shopDoor", "MistForestShop") go("Backward", "MistForestBottomTreeHouses")
  go("basket", "MistForestMiddleTreeHouses") go("elderDoor", "MistForestMiddleTreeHousesElderRoom") told(700)
  expect(not sees "Forward")
  go("Backward", "MistForestMiddleTreeHouses") told(750)
  go("basket", "MistForestBottomTreeHouses")
  go("Backward", "MistForestTownEntry")
  see("Panel", 12) readUntil(function() return state() == "MistForestBattleSceneForSpiderHeart" end)
  told(800)
  go("Forward", "MistForestTownEntry")
  go("ropeBridge", "MistForestBottomTreeHouses") told(850)
  go("shopDoor", "MistForestShop") told(950)
  go("Backward", "MistForestBottomTreeHouses") told(980, "Not yet.")
  go("shopDoor", "MistForestShop") go("Backward", "MistForestBottomTreeHouses") told(1100, choice)
  go("shopDoor", "MistForestShop") told(1200)
  expect(not sees "spiderHeart")
  go("Backward", "MistForestBottomTreeHouses")
  waitFor(isFree, 5) see "warningDialogue" expect(not sees "shopDoor") tap "warningDialogue" see "Panel" hear()
  go("hypnotistDoor", "MistForestHypnotistRoom") told(1300)
  go("Backward", "MistForestBottomTreeHouses")
  go("basket", "MistForestMiddleTreeHouses") go("elderDoor", "MistForestMiddleTreeHousesElderRoom")
  see("Panel", 12) hear()
  go("Forward", "MistForestMiddleMaze1")
end

arrive "MistForestTownEntry"
walk(true, "Then let the three of them shop.")
expect(story(heart) == false)
walk(false, "I'll take the heart. He can keep the jar.")
expect(story(heart) == true)
