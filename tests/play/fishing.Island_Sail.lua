-- Over the sea: three fish out of the air, and ashore. Later the fisherman makes a contest of it, which one can lose.
local function cutFish()
  for _, part in ipairs { "body", "fin" } do
    local x, y = place(part)
    if sees(part) and y < 480 then drag({ x - 190, y - 60 }, { x + 190, y + 60 }, 0.05) end
  end
end

arrive "Island_Sail"
readUntil(function() return state() == "Island_Sea" end)
readUntil(function() return sees "Three fish. Use the sword." end)
hear()
see "3"
waitFor(function() cutFish() return sees "Keep it" end, 60)
tap "Keep it"
expect(order "return Item('Fish')" == 1)
see "Forward" tap "Forward" readUntil(function() return state() == "ToBeach" end, "Yes. Ashore.")
see "FishermanD1D4"
expect(not twice(), "whoever talked at sea is still on the stage")

order [[Set("TheMainStory.LeaveTheIsland", 45)]]
enter "Island_Sea" arrive "Island_Sea"
expect(not sees "Forward")
hear()
see "10"
see("Sea won. Khm. It trains daily.", 40)
readUntil(function() return state() == "ToBeach" end, "Take me home.")
