-- Into the mist: forty-one coats, a hanger that is free, and six candles that somebody has lit for a picnic.
local function stage() return story "TheMainStory.VedOvidIrezav" end
local failed, abandoned = 8, 16
local function quest(name) return order(("return Quest('%s')"):format(name)) end

arrive "ToMistForest4"
order [[Set("Day", 4) Set("IsMorning", true) Set("SideQuests.UltimateGoal", 70) Set("SideQuests.Backlash", 40)]]
see "sheet" wait(0.5) tap "sheet" arrive "MistForestEntry"
wait(2)
local _, before = place "coat1"
wait(6)
local _, below = place "coat1"
expect(below > before + 150, "the view rises along the coats")
see "way" tap "way" wait(1)
expect(state() == "MistForestEntry", "nobody leaves while he counts")
see("Panel", 12) hear "Go home, Joe."
expect(stage() == 150)
expect(quest "UltimateGoal" ~= abandoned and quest "Backlash" == abandoned and quest "Farewell" == abandoned)
expect(quest "OniTheOnly" == failed)
see "GaleHere" gone "JoeHere"
see "Backward" tap "way" arrive "MistForestMaze1"

enter "MistForestBattleScene1" arrive "MistForestBattleScene1"
see "flame6" gone("flame6", 5)
win()
hear "Drink some tea."
expect(stage() == 300 and not sees "steam", "he has drunk it")
waitFor(function() return place "Navigator" < 700 end, 5)  -- he shows the way
tap "wayBack" arrive "MistForestMaze1"
enter "MistForestBattleScene1" arrive "MistForestBattleScene1" wait(3)
expect(player "battle" == 0 and not sees "flame1" and not sees "steam")
tap "way" arrive "MistForestBattleScene1_2"
