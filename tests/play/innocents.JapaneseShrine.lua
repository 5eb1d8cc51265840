-- The second day behind the red gate, for somebody who strikes whoever has done nothing: the corridor and back, five
-- suppers, a demon who has eaten all that, and the way to bed.
local function stage() return story "TheMainStory.TheOrientalWarrior" end
local function foe() return waitFor(function() return enemy().parts and enemy() end, 40) end
local function skip() foe() waitFor(winAtOnce) end
local function go(arrow, scene) see(arrow, 30) tap(arrow) arrive(scene) wait(1) end

arrive "JapaneseShrine"
order [[Set("TheMainStory.TheOrientalWarrior", 8) Set("TheMainStory.VedOvidIrezav", 7)]]
order [[Set("TheMainStory.TheMissingWoman", 11)]]
order [[Set("Day", 2) Set("TimeLine", 3) Set("IsMorning", true) Set("TheMainStory.RestSummary", 2)]]
enter "DebugScene" arrive "DebugScene" enter "JapaneseShrine" arrive "JapaneseShrine"
see "Panel" hear()
tap "murderRoomSprite" see "Panel" hear()
expect(state() == "JapaneseShrine", "one trial after the other")

-- Forwards. Nobody walks, the rooms do.
tap "loopRoomSprite" arrive "JapaneseLoop"
readUntil(function() return player "battle" == 1 end)
foe() win()
skip()
readUntil(function() return state() == "JapaneseLoop2" end, "Knock.")

-- Backwards, and out at the speed of light.
readUntil(function() return player "battle" == 1 end)
skip() skip()
see("Panel", 20)
readUntil(function() return stage() == 9 and player "talking" == 0 end, "Turn round.")
arrive("JapaneseShrine", 40)

-- Somebody innocent wherever there is one.
wait(1) tap "murderRoomSprite" arrive "MurderRoom"
see "candle" wait(1) tap "candle"
for room, who in ipairs { "Monk", "Mother", "Dad", "Girl", "Girl" } do
  readUntil(function() return story "TheMainStory.TheOrientalWarrior.Room" == room end)
  hear()
  local x, y = place("Room" .. room .. who)
  drag({ x - 110, y - 60 }, { x + 110, y + 10 }, 0.15)
  readUntil(function() return enemy().parts end)
  skip()
end
see("oldMan", 15) wait(2) tap "oldMan"
readUntil(function() return state() == "JapaneseShrine" end)
expect(story "TheMainStory.TheOrientalWarrior.DemonLevel" >= 8 and stage() == 10)

-- One sees what he has eaten.
arrive "JapaneseShrine" wait(3) tap "demonRoomSprite" arrive "DemonRoom"
see "Panel" hear() tap "bossDoorLeft"
local function demon() return enemy "Demon" end
expect(foe().maxHP > 2250 * 1.3, "he has eaten for nothing")
while (demon().hp or 0) > 0 do cutPart(demon, "body", 420) end
see("Panel", 12) hear()
expect(stage() == 11)
see("chalk", 15) tap "stone"
see("Panel", 8) hear()
see "EntryToTheLastRoom" tap "EntryToTheLastRoom"
see "bottle" wait(1) tap "bottle"
see("Panel", 9) readUntil(function() return stage() == 12 end)
see("EntryToLeaveTheLastRoom", 5) tap "EntryToLeaveTheLastRoom" arrive "JapaneseShrine"

-- Out into the noon, home, and to bed.
wait(1) tap "road" hear() arrive "ToWindMill1_3"
skip() wait(3)
expect(stage() == 30)
go("Backward", "ToWindMill1_2") go("Backward", "ToWindMill")
see "Panel" hear()
expect(stage() == 40)
wait(0.5) tap "gate" see "Back to town." hear "Back to town."
arrive "CityMorning"
see "Inn" wait(0.3) tap "Inn" see "Yes" tap "Yes" arrive "Inn"
see "door" wait(0.5) tap "door" arrive "InnIndoor"
see "Right" tap "Right" hear()
arrive "InnRoom"
wait(1) tap "bed" see "Panel"
readUntil(function() return state() == "Dream" end)
readUntil(function() return state() == "Tibet" end)
readUntil(function() return state() == "InnRoom" end)
expect(story "TheMainStory.TheTimeTraveler" == 1)
