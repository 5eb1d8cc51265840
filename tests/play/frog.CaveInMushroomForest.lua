-- The frog: he wakes when he is called, nobody hurts him by hand, his lamps are his life, and what he sat on is a
-- chest.
local function he() return enemy "Frog" end
local function his(name) return partOf(he(), name) end
local function cut(name, length, turn) cutPart(he, name, length, turn) end
local function share() return (he().hp or 0) / (he().maxHP or 1) end

arrive "CaveInMushroomForest"
order [[Set("SideQuests.JoeMission", 50)]]
enter "CaveInMushroomForest" arrive "CaveInMushroomForest"
see "Panel" hear()
waitFor(function() return enemy("Frog").state == "Idle" end)
cut("Body", 420)
expect(share() > 0.99, "the hill was hurt by hand")
act "Lick" wait(0.7) hold "Space" wait(0.7) release "Space"
expect(player "parries" > 0, "the tongue wasn't parried")
while his "leftMR" do cut("leftMR", 200) end
expect(share() < 0.68)
while his "midRightMR" do cut("midRightMR", 140) end
expect(his "midLeftMR" and share() > 0.6, "the twin alone is worth something")
while his "midLeftMR" do cut("midLeftMR", 200) end
while his "rightMR" do cut("rightMR", 200) end
expect(share() > 0 and share() < 0.05)
while (enemy("Frog").hp or 0) > 0 do cut("Body", 420) end
see("Panel", 20) hear()
expect(story "SideQuests.JoeMission" >= 60 and player "battle" == 0)
