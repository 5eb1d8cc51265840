-- The demon: he is as strong as he was fed, his storm can be cut, and with three cuts he only stands there. Behind him
-- are a stone, God, and the way out.
local function he()
  for _, one in ipairs(enemies()) do if one.name:sub(1, 5) == "Demon" and one.maxHP > 100 then return one end end
  return { parts = {} }
end
local function his(name) return partOf(he(), name) end
local function cut(name, length, turn) cutPart(he, name, length, turn) end
local function storms() return #enemies() - (he().hp and 1 or 0) end

local function stage() return story "TheMainStory.TheOrientalWarrior" end

arrive "DemonRoom"
order [[Set("TheMainStory.TheOrientalWarrior", 10) Set("TheMainStory.TheOrientalWarrior.DemonLevel", 3)]]
enter "DebugScene" arrive "DebugScene" enter "DemonRoom" arrive "DemonRoom"
see "Panel" hear()
expect(not he().hp, "he fights before the door is open")
tap "bossDoorLeft"
waitFor(function() return he().hp end)
expect(he().maxHP == 2250 * 1.3, "nobody sees what he has eaten")
waitFor(function() return storms() == 1 end, 8)
waitFor(function()
  for _, one in ipairs(enemies()) do if one.maxHP < 100 and one.parts[1] then slash(one.parts[1], 200) end end
  return storms() == 0
end, 20)

while his "legRight" do cut("thighRight", 120, 10) end
while his "upperArmRight" do cut("upperArmRight", 120, -60) end
while his "weapon" do cut("upperArmLeft", 120, 60) end
waitFor(function() weaken(100) return storms() == 0 end, 45)
wait(2)
weaken(100)
wait(8)
expect(player "hp" == 100 and he().state == "Idle", "he strikes without arms")
while (he().hp or 0) > 0 do cut("body", 420) end
see("Panel", 12)
expect(not shown "bodySkin", "his trunk hangs there while he speaks")
hear()
expect(stage() == 11 and player "battle" == 0)

see("chalk", 15) tap "stone"
see("Panel", 8) hear()
order [[Set("Carried", Item("LightningStone"))]]
expect(story "Carried" == 1, "the stone is gone")
see "EntryToTheLastRoom" wait(1)
press "pad:a" press "pad:dpright" press "pad:dpright"
local rests = place "Ring"
press "pad:dpup" wait(0.3) expect(place "Ring" == rests, "the cross works an aura and leads the ring, too")
tap "EntryToTheLastRoom"
see "bottle" wait(1) tap "bottle"
see("Panel", 9) readUntil(function() return stage() == 12 end)
see("EntryToLeaveTheLastRoom", 5) tap "EntryToLeaveTheLastRoom" arrive "JapaneseShrine"

-- He doesn't come back, but the door does.
enter "DemonRoom" arrive "DemonRoom"
wait(1)
expect(not sees "Panel" and not sees "fakeBoss")
tap "bossDoorRight" see "EntryToTheLastRoom"
expect(not he().hp)
