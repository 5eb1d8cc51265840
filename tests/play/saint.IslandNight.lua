-- The Saint: what is cut off him comes back, he takes everybody up into space and into heaven, and only his head ends
-- it. On the way one hears the way, and not him.
local function he() return enemy "TheSaintBoss" end
local function his(name) return partOf(he(), name) end
local function hp() return enemy("TheSaintBoss").hp or 0 end
local function cut(name, length, turn) cutPart(he, name, length, turn) end
local function cutDownTo(health) while hp() > health do cut("butt", 420, 0) end end
local function comesBack() waitFor(function() return enemy("TheSaintBoss").state == "Idle" end, 40) end

arrive "IslandNight"
order [[Set("SideQuests.Farewell", 200) Set("TheMainStory.TheSaintEnd", 0)]]
for _ = 1, 12 do order [[AddPersonality("Courage")]] end  -- as strong as the road makes him
enter "DebugScene" arrive "DebugScene" enter "IslandNight" arrive "IslandNight"
comesBack()
act "SummonEnergyBalls"
waitFor(function() return player "hp" < player "maxHP" end, 8)
while his "leftHand" do cut("leftHand", 130, 60) end
see("leftPhantomHandSkin", 8)

cutDownTo(enemy("TheSaintBoss").maxHP * 0.8)
wait(2)
expect(not his "head", "he can be cut while he isn't here")
expect(plays "IslandNightToSky" and not plays "saintBattle", "his piece goes on without him")
see("Nobody is lost up here, my son. There is nowhere else to be.", 20)
see("flatEarth", 1)
wait(9) expect(he().state == "Fadeout", "he is back before the words are read")
comesBack()
expect(plays "IslandNightSpace" and plays "saintBattle")
weaken(player "maxHP")
act "Explosion" wait(1.65) hold "Space" wait(0.7) release "Space"
expect(player "parries" > 0, "his light can't be caught")

cutDownTo(enemy("TheSaintBoss").maxHP * 0.5)
see("They all said yes.", 20)
comesBack()
expect(plays "cathedral" and plays "saintBattle")
while hp() > 0 do cut("head", 200, 70) end
see("Until tomorrow.", 12)
waitFor(function() return player "battle" == 0 and story "SideQuests.Farewell" == 220 end)
see "Backward"
expect(#enemies() == 0)
