-- The gate that stays shut, and the elixir that isn't given: kept, or taken over his body.
local function stage() return story "TheMainStory.TheTimeTraveler" end
local function to(at, name)
  order(('Set("TheMainStory.TheTimeTraveler", %d)'):format(at))
  enter(name) arrive(name)
end

arrive "CastleTowerStairs" waitFor(isFree) wait(1)
local x, y = place "mask1"
tap { x, y } wait(0.5) expect(player "busy" == 1, "a mask comes nearer")
tap { x, y } wait(0.5) expect(isFree(), "the tap that puts it away takes it up again")
order [[Set("Day", 4) Set("IsMorning", false)]]
to(2600, "CastleTowerStudyRoom")
touch "door0" hear "Leave it shut."
expect(stage() == 2650 and sees "door0" and sees "Scene0")
touch "door0" hear()
expect(stage() == 2650, "one decides about it once")
go("Backward", "CastleTowerStairs")
see("Panel", 6) hear() see("AelredHere", 10)
expect(sees "scientificDoor" and not sees "woodDoor")
touch "AelredHere" hear()
go("doorToAelredRoom", "CastleTowerAelredRoom")
hear("Give it to him.", "Wait.", "This is for the sixth.", "Leave the sword where it is.", "Keep it.")
expect(stage() == 2900 and story "TheMainStory.GiveHemomorphElixirTo" == 3)
expect(order "return Item('HemomorphElixir')" == 1)
expect(sees "aelredInScene")
go("Backward", "CastleTowerStairs") go("doorToAelredRoom", "CastleTowerAelredRoom")
expect(sees "aelredInScene" and sees "ballInScene" and not sees "Panel")

order [[Set("IsDead.smallCaterPillar", true)]]
to(2800, "CastleTowerAelredRoom")
hear("This is for the sixth.", "Draw.")
expect(story "IsDead.Aelred" and stage() == 2900)
expect(sees "aelredDeadInScene" and not sees "aelredInScene" and sees "flame", "the chair isn't free")
go("Backward", "CastleTowerStairs")
expect(not sees "SmallCaterpillarHere")
go("doorToAelredRoom", "CastleTowerAelredRoom")
expect(sees "aelredDeadInScene" and sees "slippers" and not sees "nightcap7")
