-- Three pictures for the README: the title, the inn by day, and a fight in the middle of a cut.
local folder = os.getenv "PICTURES"
local function take(name) picture(folder .. "/" .. name .. ".png") end

arrive "MainMenu"
wait(10)
take "title"

enter "InnIndoor"
arrive "InnIndoor"
waitFor(isFree, 60)
wait(12)
take "inn"

enter "DungeonExplore1"
arrive "DungeonExplore1"
waitFor(isFree, 60)
waitFor(function() return fight "NewPigWarrior" end, 20)
waitFor(function() return enemy().parts end, 20)
wait(2.5)
slash(enemy().parts[1])
wait(1)
slash(enemy().parts[1])
wait(0.08)
take "fight"
