-- Through the sewer as its mice would have it: handle, lever, the skull and his ribs, his seal, his letter, and a rope.
local function chest() return story "SideQuests.AelredChest" end

arrive "SewerStarting"
hear "I slept through most of it."
expect(story "TheMainStory.TheTimeTraveler" == 1600 and not sees "lampInside", "somebody has turned over")
go("Forward", "Sewer1Mid")
go("Left", "Sewer1Left")

touch "lever" hear()
touch "handle" see "Found1" gone "handle"
expect(not sees "slitShut")
touch "lever" see("slitShut", 3)
expect(sees "leverHandle" and not sees "circle")
go("Forward", "Sewer2Left")
wait(1)
expect(player "battle" == 0, "the opposition waits for the lord")

go("tunnel", "Sewer2Mid")
touch "Skull" hear "I want half."
see "Found2"  -- once the news no longer hangs there
expect(chest() == 1 and sees "FlyingSkull" and not sees "portal")
go("tunnel", "Sewer2Left")
win() hear()
expect(chest() == 2 and sees "bound", "the sitting goes on")
go("Backward", "Sewer1Left")
hear "How did you die?"
expect(chest() == 3)

go("Right", "Sewer1Mid") go("Right", "Sewer1Right")
win()
go("Forward", "Sewer2Right")
win()
see("Panel", 6) hear()
expect(chest() == 4)
go("entry", "SewerExit")
wait(0.5)
expect(not sees "Forward", "he leaves before he has read it")
touch "letter" hear "Congratulations."
expect(chest() == 50 and not sees "FlyingSkull")

go("Forward", "SewerUnderKitchen")
expect(not sees "rope")
touch "hole" hear "The waiter."
touch "rope" hear "Climb."
arrive "CastleKitchen"
expect(story "TheMainStory.TheTimeTraveler" == 1750)
