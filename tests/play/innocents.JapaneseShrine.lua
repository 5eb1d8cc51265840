-- The second day behind the red gate, for somebody who strikes whoever has done nothing: the corridor and back, five
-- suppers, a demon who has eaten all that, and the way to bed.
dofile(debug.getinfo(1, "S").source:match "@(.*/)" .. "roads/shrine.lua")
local function stage() return story "TheMainStory.TheOrientalWarrior" end

beginTheSecondDay()
tap "murderRoomSprite" see "Panel" hear()
expect(state() == "JapaneseShrine", "one trial after the other")

-- Forwards. Nobody walks, the rooms do.
tap "loopRoomSprite" arrive "JapaneseLoop"
readUntil(function() return player "battle" == 1 end)
foe() win()
skip()
readUntil(function() return state() == "JapaneseLoop2" end, "Knock.")

throughTheSecondHalf()

-- Somebody innocent wherever there is one.
sitDownToSupper()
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
beatTheDemon(function(health) return health > 2250 * 1.3 end, "he has eaten for nothing")
goToBed()
