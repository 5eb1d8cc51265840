-- The laboratory has four faces: Day 3, the night after it, Day 4 with an Igor who is twenty years older, and nobody.
local function stage() return story "TheMainStory.TheTimeTraveler" end
local function on(day, isMorning, stage)
  order(('Set("Day", %d) Set("IsMorning", %s)'):format(day, tostring(isMorning)))
  order(('Set("TheMainStory.TheTimeTraveler", %d)'):format(stage))
  enter "DebugScene" arrive "DebugScene" enter "Lab1_1" arrive "Lab1_1"
end

arrive "Lab1_1"
on(3, true, 1)
see("Panel", 6)
enter "DebugScene" arrive "DebugScene"  -- away in the middle of it
expect(stage() == 1)
enter "Lab1_1" arrive "Lab1_1" see("Panel", 6) hear("What do you want with a time machine?")
expect(stage() == 5)
see "igor30InScene"
touch "Day3CaterPillarInScene" hear()
touch "computer" see "Words1" hear()
touch "mug50" hear()

on(3, false, 5)
see "igor30InScene"
expect(not sees "Day3CaterPillarInScene" and not sees "Panel")
touch "igor30InScene" hear()

on(4, true, 410)
see("Panel", 6) hear()
expect(stage() == 420)
touch "computer" see "Words2" hear()
see "igor50InScene"
expect(not sees "igor30InScene", "he is there twice")

on(5, true, 3500) wait(1)
expect(not sees "igor30InScene" and not sees "igor50InScene" and not sees "Panel", "nobody is there")
touch "Backward" arrive "ToWindMill1_2"
touch "bigCow" wait(0.5)
expect(not sees "Panel", "the cows' guard hasn't come today")
