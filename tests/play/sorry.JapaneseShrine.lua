-- The same road for somebody who looks before he strikes, and says that he is sorry: the demon has gone hungry. On the
-- way he dies once, and the corridor remembers how far he came.
dofile(debug.getinfo(1, "S").source:match "@(.*/)" .. "roads/shrine.lua")
local function stage() return story "TheMainStory.TheOrientalWarrior" end

beginTheSecondDay()

-- He leaves in the middle of the first flight, and it begins anew.
tap "loopRoomSprite" arrive "JapaneseLoop"
readUntil(function() return not sees "Panel" and player "talking" == 0 end)
wait(2.5)
expect(not sees "BookButton", "the book hangs before the sky")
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
throughTheSecondHalf()

-- Three killers, and in the last rooms, where there is none, twice the monk.
sitDownToSupper()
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

beatTheDemon(function(health) return health == 2250 end, "somebody has fed him")
goToBed()
