-- The frog's chest for those who don't ask for numbers, and for one who dials with a pad. A line across the lock is no
-- tap on the chest.
arrive "ToWindMill"
order [[Set("Day", 3) Set("TimeLine", 5) Set("SideQuests.JoeMission", 60) AcquireItem("Katana", false)]]
enter "CaveInMushroomForest" arrive "CaveInMushroomForest" wait(1.5)
local x, y = place "chestLock"
for _ = 1, 14 do
  if sees "Panel" then break end
  expect(story "SideQuests.JoeMission" ~= 70, "nobody tapped it")
  drag({ x - 140, y + 10 }, { x + 140, y - 6 }, 0.12) wait(1)
end
expect(story "SideQuests.JoeMission" == 80 and not story "SideQuests.JoeMission.Dialled")
hear()
tap "chestClose" see "Panel" hear "It was my sword. Thirty."
expect(story "SideQuests.JoeMission.TookAll")

order [[Set("SideQuests.JoeMission", 70)]]
enter "CaveInMushroomForest" arrive "CaveInMushroomForest" wait(1.5)
tap "chestLock" see "Wheel1"
local function go(...) for _, key in ipairs { ... } do press("pad:" .. key) wait(0.2) end end
go("a", "dpleft", "dpup", "dpup", "dpup", "dpup", "dpright", "dpup", "dpright", "dpdown", "dpdown", "dpdown")
expect(story "SideQuests.JoeMission" == 80 and story "SideQuests.JoeMission.Dialled", "417 opens it")
