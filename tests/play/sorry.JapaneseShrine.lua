-- The same road for somebody who looks before he strikes, and says that he is sorry: the demon has gone hungry. On the
-- way he dies once, and the corridor remembers how far he came.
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

-- He leaves in the middle of the first flight, and it begins anew.
tap "loopRoomSprite" arrive "JapaneseLoop"
readUntil(function() return not sees "Panel" and player "talking" == 0 end)
wait(2.5)
enter "JapaneseShrine" arrive "JapaneseShrine" wait(1)
expect(sees "loopRoomSprite" and not plays "loopRoomSpace", "the eye hasn't come back, or the sky still hums")
tap "loopRoomSprite" arrive "JapaneseLoop" see "Panel"
readUntil(function() return player "battle" == 1 end)
skip() skip()
readUntil(function() return state() == "JapaneseLoop2" end)

readUntil(function() return player "battle" == 1 end)
foe()
waitFor(function() weaken(1) return state() == "Dead" or state() == "JapaneseShrine" end, 60)
arrive("JapaneseShrine", 40) hear()
expect(stage() == 8)
wait(1) tap "loopRoomSprite" arrive "JapaneseLoop2"
readUntil(function() return player "battle" == 1 end)
skip() skip()
see("Panel", 20)
readUntil(function() return stage() == 9 and player "talking" == 0 end, "Turn round.")
arrive("JapaneseShrine", 40)

-- Three killers, and in the last rooms, where there is none, twice the monk.
wait(1) tap "murderRoomSprite" arrive "MurderRoom"
see "candle" wait(1) tap "candle"
for room, who in ipairs { "Killer", "Killer", "Killer", "Monk", "Monk" } do
  readUntil(function() return story "TheMainStory.TheOrientalWarrior.Room" == room end)
  hear()
  expect(player "battle" == 0, "the house waits for a blow")
  if room == 4 then
    pointer("move", 300, 200) wait(1)
    local before = place "Room4YourArm"
    pointer("move", 900, 100) wait(1)
    expect(math.abs(place "Room4YourArm" - before) > 50, "he doesn't lift his arm when you do")
  end
  local x, y = place("Room" .. room .. who)
  -- One long cut through two of them strikes the first; while the rooms move nobody can be struck.
  drag({ x - 110, y - 60 }, { x + (room == 2 and 330 or 110), y + 10 }, 0.15)
  see "Panel"
  if who == "Monk" then
    readUntil(function() return enemy().parts end, "I'm sorry.")
    skip()
  else
    hear()
    for _ = 1, 8 do drag({ 300, 250 }, { 1000, 330 }, 0.1) wait(0.1) end
  end
end
see("oldMan", 15) wait(2) tap "oldMan"
readUntil(function() return state() == "JapaneseShrine" end)
expect(story "TheMainStory.TheOrientalWarrior.DemonLevel" == 0 and stage() == 10)

arrive "JapaneseShrine" wait(3) tap "demonRoomSprite" arrive "DemonRoom"
see "Panel" hear() tap "bossDoorLeft"
local function demon() return enemy "Demon" end
expect(foe().maxHP == 2250, "somebody has fed him")
while (demon().hp or 0) > 0 do cutPart(demon, "body", 420) end
see("Panel", 12) hear()
see("chalk", 15) tap "stone"
see("Panel", 8) hear()
see "EntryToTheLastRoom" tap "EntryToTheLastRoom"
see "bottle" wait(1) tap "bottle"
see("Panel", 9) readUntil(function() return stage() == 12 end)
see("EntryToLeaveTheLastRoom", 5) tap "EntryToLeaveTheLastRoom" arrive "JapaneseShrine"
wait(1) tap "road" hear() arrive "ToWindMill1_3"
skip() wait(3)
go("Backward", "ToWindMill1_2") go("Backward", "ToWindMill")
see "Panel" hear()
wait(0.5) tap "gate" see "Back to town." hear "Back to town."
arrive "CityMorning"
see "Inn" wait(0.3) tap "Inn" see "Yes" tap "Yes" arrive "Inn"
see "door" wait(0.5) tap "door" arrive "InnIndoor"
see "Right" tap "Right" hear()
arrive "InnRoom"
wait(1) tap "bed" see "Panel"
readUntil(function() return state() == "Tibet" end)
readUntil(function() return state() == "InnRoom" end)
expect(story "TheMainStory.TheTimeTraveler" == 1)
