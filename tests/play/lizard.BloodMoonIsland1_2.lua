-- The lizard: a stagger shuts his doors, monuments can be caught one by one, and at half of his health it is over.
local function he() return enemy "Lizard" end
local function cut() cutPart(he, "body", 400, 20) end
local function does(what) waitFor(function() return he().state == what end, 20) end

arrive "BloodMoonIsland1_2"
see "Panel" hear()
does "Idle"
-- Whoever comes back after a death hears nothing twice.
enter "DebugScene" arrive "DebugScene" enter "BloodMoonIsland1_2" arrive "BloodMoonIsland1_2"
does "Idle"
expect(not sees "Panel" and not sees "Forward" and not sees "lifeForm")
local whole = he().hp

act "SpecialAttack2"
waitFor(function() return he().warned < 0.05 end)
wait(0.45) hold "Space" wait(0.5) release "Space"
expect(player "parries" > 0, "the monument wasn't caught")
while he().state ~= "Stagger" do cut() frame() end
wait(1.2)
local before = player "hp"
wait(0.6)
expect(player "hp" >= before, "monuments still come from a spell that was broken")

does "Idle"
act "SpecialAttack1"
see "Portal1"
while he().state ~= "Stagger" do cut() frame() end
gone "doorLeaf"
local least = whole
while he().hp do
  least = he().hp
  cut() frame()
end
expect(least > whole * 0.4, "he fights on below the half")
gone("bodySkin", 5)
expect(player "execution" == 0, "he was executed")
see "Panel"
expect(story "TheMainStory.TheTimeTraveler" == 200 and player "battle" == 0)
readUntil(function() return state() == "BloodMoonVolcano" end)
