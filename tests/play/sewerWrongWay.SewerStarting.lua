-- The sewer by somebody who goes straight on, wins what he needn't yet, and leaves while somebody is about to speak.
local function chest() return story "SideQuests.AelredChest" end

arrive "SewerStarting"
order [[Set("TheMainStory.TheTimeTraveler", 1600)]]
enter "Sewer1Left" arrive "Sewer1Left"
local health = player "hp"
for _, words in ipairs {
  "Twenty arrows stick in the floor. They have left out two boots. You are in them.",
  "They have drawn you again. It's getting more like you each time.",
} do
  touch "Forward" see(words, 8)
  hear()
end
expect(state() == "Sewer1Left" and player "hp" == health, "they have drawn him, not hit him")

-- The fights of the right side first: the seal says what it is, and nothing begins.
go("Right", "Sewer1Mid") go("Right", "Sewer1Right")
skipFight() see "Forward"
go("Forward", "Sewer2Right")
skipFight() wait(3)
expect(not sees "Panel")
touch "seal" hear()
expect(chest() == nil)

order [[Set("Sewer.isHandleAcquired", true)]]
enter "Sewer1Left" arrive "Sewer1Left"
touch "lever" wait(1)
go("Forward", "Sewer2Left") go("tunnel", "Sewer2Mid")
touch "Skull" hear()
go("tunnel", "Sewer2Left")
skipFight(4) wait(0.5)
enter "Sewer2Mid" arrive "Sewer2Mid"
expect(chest() == 1, "nobody has spoken yet")
go("tunnel", "Sewer2Left")
see("Panel", 6) hear()
expect(chest() == 2)
go("Backward", "Sewer1Left")
wait(1)
enter "Sewer1Mid" arrive "Sewer1Mid"
go("Left", "Sewer1Left") hear()
expect(chest() == 3)
enter "Sewer2Right" arrive "Sewer2Right"
see("Panel", 6) hear()
expect(chest() == 4)
go("Backward", "Sewer1Right") go("Forward", "Sewer2Right")
go("entry", "SewerExit")
touch "letter" hear("What are you coughing at?", "Read it to him.")
expect(chest() == 60)
go("Forward", "SewerUnderKitchen") go("Backward", "SewerExit")
wait(1)
expect(sees "Forward" and not sees "FlyingSkull")
