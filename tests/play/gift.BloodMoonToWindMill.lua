-- What the moon gave is felt on both roads: who never falls gets his health back, who never tires his strength, and
-- who refused it nothing. Whoever dies wakes in the hall of the inn, and finds the road as it was.
local gift = "TheMainStory.TheTimeTraveler."
arrive "BloodMoonToWindMill"
for _, road in ipairs { "BloodMoonToWindMill", "BloodMoonToWindMill1_3" } do
  for _, taken in ipairs { "Defense", "Offense", "" } do
    order(([[Set("TheMainStory.TheTimeTraveler", 20) Set("%sUnlimitDefense", %s) Set("%sUnlimitOffense", %s)]]):format(
      gift, taken == "Defense", gift, taken == "Offense"))
    enter "DebugScene" arrive "DebugScene" enter(road) arrive(road)
    waitFor(function() return player "battle" == 1 end)
    weaken(20) wait(0.7)
    expect((player "hp" > 45) == (taken == "Defense"), "health " .. taken .. " " .. player "hp")
    local _, at = waitFor(function() return #enemies() > 0 end), enemies()[1].parts[1]
    slash(at, 500) slash(at, 500)
    local before = player "energy"
    wait(0.25)
    local back = player "energy" - before
    expect((back > 20 or player "energy" > 95) == (taken == "Offense"), "strength " .. taken .. " " .. back)
  end
end
weaken(0)
arrive("BloodMoonInnIndoor", 30)
enter "BloodMoonToWindMill1_3" arrive "BloodMoonToWindMill1_3"
waitFor(function() return player "battle" == 1 end)

-- A road that was won stays free, but only in this run: whoever loads his game fights for it again.
skipFight(5)
enter "BloodMoonInnIndoor" arrive "BloodMoonInnIndoor"
enter "BloodMoonToWindMill1_3" arrive "BloodMoonToWindMill1_3" see "Forward" wait(1)
expect(player "battle" == 0, "this road was won")
enter "BloodMoonInnIndoor" arrive "BloodMoonInnIndoor"
see "bottle" wait(0.5) tap "bottle" see "Slot1" tap "Slot1" see "Yes" tap "Yes" see "Remove"
tap "Load" wait(0.3) tap "Slot1" see "Yes" tap "Yes"
waitFor(function() return state() ~= "BloodMoonInnIndoor" end)
arrive "BloodMoonInnIndoor"
enter "BloodMoonToWindMill1_3" arrive "BloodMoonToWindMill1_3"
waitFor(function() return player "battle" == 1 end)
