-- The ninja with the sword: he jumps from a hand that draws, is four for a while, loses what he needs for it, and is
-- alone. While he speaks, nobody strikes.
local stage = "SideQuests.TheAmazingStone"
local function he() return enemy "NinjaWithSword" end
local function his(name) return partOf(he(), name) end
local function cut(name, length, turn)
  cutPart(he, name, length, turn) wait(0.4)
  if sees "Panel" then hear() end
end
-- Once half the player's health is gone he has something to say, and the fight waits. Nobody is hurt before that.
local function stand(seconds) for _ = 1, seconds * 60 do weaken(100) frame() end end
local function idle() waitFor(function() weaken(100) return he().state == "Idle" end, 20) end

arrive "ToWindMill1_3"
order [[Set("Day", 3) Set("IsMorning", true) Set("SideQuests.TheAmazingStone.IsGivenTheStoneToChristie", true)]]
enter "ToWindMill1_3" arrive "ToWindMill1_3"
see "Panel" hear()
waitFor(function() return he().hp end, 20)
idle()
act "MeleeAttack" wait(0.55) hold "Space" wait(0.7) release "Space"
expect(player "parries" > 0, "his sword wasn't caught")

stand(8)
idle()
local stood = his("body").x
slash(his "body", 300)
wait(0.4)
expect(math.abs(his("body").x - stood) > 150, "he doesn't care for the hand")

idle()
act "ShadowClone" stand(4)
expect(he().state == "Run" and #enemies() == 1, "his shadows can be hurt")
weaken(45)
see "Panel" wait(4)
expect(player "hp" == 45, "he strikes while he speaks")
hear() weaken(100)
idle()

-- Two shadows come together where he stands. That is announced, and can be caught.
local parries = player "parries"
act "Ultimate"
waitFor(function() return he().warned < 0.05 end, 6) wait(0.25) hold "Space" wait(0.7) release "Space"
expect(player "parries" > parries, "it can't be caught")
idle()

while his "rightArm" do cut("rightArm", 150, 80) end
while his "mask" do cut("mask", 150, 80) end
while (he().hp or 0) > 0 do cut("body", 420) end
waitFor(function() return player "battle" == 0 end, 12)
see("Panel", 15) hear()
waitFor(function() return story(stage) == 30 end)

-- On the hard road his ink shuts one's eyes for some seconds.
enter "DungeonExplore1" arrive "DungeonExplore1"
waitFor(function() return fight "NinjaWithSwordHard" end, 20)
waitFor(function() return he().hp end, 20)
idle()
act "CastShadow"
waitFor(function() weaken(100) return player "dark" > 0.5 end, 3)
waitFor(function() weaken(100) return player "dark" == 0 end, 60)  -- he may do it again
