-- The second morning: breakfast, the ambush before the gate, and Vasco back at the inn with a hole in him.

arrive "InnIndoor"
order [[Set("Day", 2) Set("TimeLine", 3) Set("IsRaining",
  true) Set("TheMainStory.TheMissingWoman", 2) Set("TheMainStory.VedOvidIrezav", 4)]]
enter "InnIndoor" arrive "InnIndoor"
see "Panel" hear "I am."
go("Backward", "Inn") see "Panel" hear()
go("Backward", "CityMorning")
travel "ToWindMill" arrive "ToWindMill"

see "Panel"
local before = player "hp"
hear "Vasco, behind you."
expect(player "hp" == before - 50, "what it spits hurts")
expect(sees "rainClouds" and not sees "Left", "it rains, and nobody walks on")
skipFight(3)
see("Panel", 20) hear()
arrive "CityMorning"
expect(story "TheMainStory.TheMissingWoman" == 10)
travel "Inn" arrive "Inn"
wait(1) tap "door" arrive "InnIndoor" see "Panel" hear()
expect(story "TheMainStory.VedOvidIrezav" == 5 and story "TheMainStory.TheMissingWoman" == 11)

-- Whoever walks on from the town hears its gate shut behind him. Whoever dies before it doesn't.
enter "CityMorning" arrive "CityMorning"
travel "ToWindMill" arrive "ToWindMill" see "Left"
tap "Left" wait(0.2) expect(heard "gateWithChain", "the gate stays open")
arrive "ToWindMill1_2"
enter "CityMorning" arrive "CityMorning"
travel "ToWindMill" arrive "ToWindMill" see "Left"
order "Dead()" wait(0.2) expect(not heard "gateWithChain", "somebody shuts the gate behind a dead man")
