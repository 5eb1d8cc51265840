-- Up the tower to the man upstairs: the climb, the old hall, the corridor that isn't there, a gate that is opened, and
-- an elixir that is given away.
local function stage() return story "TheMainStory.TheTimeTraveler" end

arrive "CastleTower"
order [[Set("Day", 4) Set("IsMorning", false) Set("TheMainStory.TheTimeTraveler", 1750)]]
order [[Set("SideQuests.HeroDogs.isGivenInvisibleBlanket", true)]]
wait(22.5)
expect(sees "litWindow" and not sees "door", "the view hasn't come to the top")
see("Panel", 10) hear()
expect(stage() == 1850)
go("Forward", "CastleTowerPuzzle1") hear()
-- He comes back, and lets the tower run down.
enter "CastleTower" arrive "CastleTower" wait(3)
expect(not sees "Forward")
tap { 400, 200 } see("Panel", 4) hear()
go("Forward", "CastleTowerPuzzle1")

order [[Set("TheMainStory.TheTimeTraveler", 2300)]]
enter "CastleTowerPuzzle6" arrive "CastleTowerPuzzle6"
expect(not sees "Backward" and not sees "Entry")
see("Panel", 6) hear "Wave."
expect(stage() == 2400 and not sees "table")
go("Entry", "CastleTowerKnightBossBG")
hear()
waitFor(function() return player "battle" == 1 end, 12)
skipFight()
waitFor(function() return stage() == 2500 end, 12)
see("Forward", 15) hear() go("Forward", "CastleTowerStairs")

touch "scientificDoor" hear "Ring."
expect(stage() == 2550)
touch "scientificDoor" wait(1)
expect(state() == "CastleTowerStairs", "it isn't open yet")
go("toControlRoom", "CastleTowerControlRoom")
touch "computer" hear "So do you."
expect(stage() == 2600)
go("Backward", "CastleTowerStairs")
go("scientificDoor", "CastleTowerStudyRoom")
local function pulls() return plays "gateFromTheOtherWorld" end
touch "door0" readUntil(pulls, "Open it.", "Take your hand away.", "Open it.", "Open it all the same.") hear()
expect(not pulls(), "the gate is still heard on the stairs")
see("Panel", 15) hear() see("AelredHere", 10)
expect(story "TheMainStory.TheTimeTraveler.IsGateToAnotherWorldOpend" == true)
expect(stage() == 2700 and sees "woodDoor" and not sees "scientificDoor")

-- Two dogs under a blanket sit before the other world.
go("woodDoor", "CastleTowerStudyRoom")
touch "tail1" hear()
expect(story "SideQuests.HeroDogs" == 60 and not sees "tail1")
go("Backward", "CastleTowerStairs")

touch "AelredHere" hear "Who are you?"
expect(stage() == 2800)
go("doorToAelredRoom", "CastleTowerAelredRoom")
hear("Give it to him.", "Drink.", "Yours.")
expect(stage() == 2900 and story "TheMainStory.GiveHemomorphElixirTo" == 0 and sees "ballInScene")
expect(order "return Item('HemomorphElixir')" == 0)
go("Backward", "CastleTowerStairs")
expect(not sees "AelredHere")
touch "GuganzaHere" hear "Let's go down."
arrive "CastleMap"
expect(stage() == 3000)
