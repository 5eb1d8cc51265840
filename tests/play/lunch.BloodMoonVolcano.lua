-- Lunch beside a volcano, a bill, a ghost who dusts, and the way home: through ten thousand years in which somebody
-- puts out the bins, past one kitchen.
local function stage() return story "TheMainStory.TheTimeTraveler" end

arrive "BloodMoonVolcano"
order [[Set("Day", 4) Set("IsMorning", true) Set("TheMainStory.TheTimeTraveler", 200)]]
enter "DebugScene" arrive "DebugScene" enter "BloodMoonVolcano" arrive "BloodMoonVolcano"
see("Panel", 8) readUntil(function() return stage() == 250 end) hear()

-- Its door can be played with. Igor says something at every fourth slam.
for slam = 1, 4 do
  touch "Door" wait(2.6)
  expect(sees "Panel" == (slam == 4), "at the fourth")
end
hear()
touch "IgorHere" hear()
expect(state() == "BloodMoonVolcano" and stage() == 250, "first the colleague")
go("Right", "BloodMoonVolcano2")
touch "ghost" hear()
expect(stage() == 250, "first the bill")
touch "desk" hear()
touch "ghost" hear "Should I tell Igor something?"
expect(stage() == 350)
go("Left", "BloodMoonVolcano")
touch "IgorHere" readUntil(function() return state() == "InsideTimeMachine" end, "It wasn't the sums.")
see("Panel", 8) readUntil(function() return stage() == 405 end) hear()
touch "helm" touch "mirror"
touch "IgorDialogue" hear "Take off."
readUntil(function() return state() == "Training" end)
expect(stage() == 410)
-- A dream, and a laboratory in which somebody has been waiting for one breath, or for twenty years.
readUntil(function() return state() == "Lab1_1" end)
readUntil(function() return stage() == 420 end) hear()
go("Backward", "ToWindMill1_2")
