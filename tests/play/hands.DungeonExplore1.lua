-- His hands answer in the frame of the press: the blade is raised, lightning gathers, is thrown, or becomes a shield.
arrive "DungeonExplore1"
expect(not sees "ownRightFingers", "he draws his blade before there is a fight")
tap { 640, 600 }
expect(not sees "ownRightFingers", "he draws his blade for a tap")
drag({ 500, 300 }, { 800, 420 })
expect(sees "ownRightFingers", "he cuts without a hand")
wait(0.5)
waitFor(function() return fight "Caterpillar" end)
waitFor(function() return enemy().hp end)
wait(1)
see "ownRightFingers"
hold "Space"
expect(sees "ownBlock" and not sees "ownRightFingers", "the blade isn't raised at once")
wait(0.3)
release "Space"
wait(0.3)
expect(sees "ownRightFingers" and not sees "ownBlock", "the blade stays up")

waitFor(function() return player "lightning" >= player "lightningStrikeCD" end, 10)
press "Q"
expect(player "isCasting" == 1 and sees "ownCastingOrb", "no lightning in his hand")
-- Casting, he can't raise the blade; light covers him instead.
hold "Space"
wait(0.3)
expect(sees "ownLightningShieldCore" and not sees "ownBlock", "he stands there without a shield")
release "Space"
wait(0.2)
expect(not sees "ownLightningShieldCore", "the shield stays")
local whole = enemy().hp
local head = enemy().parts[1]
tap { head.x, head.y }
expect(enemy().hp < whole, "nothing was struck")
wait(0.6)
expect(player "isCasting" == 0 and not sees "ownCastingOrb" and player "lightning" < 1, "the hand holds on to it")

-- A slash needs a free hand, and gets the blade into the picture.
waitFor(function() return player "energy" > 45 end)
whole = enemy().hp
slash(enemy().parts[1])
expect(enemy().hp < whole, "the blade did nothing")
win()
waitFor(function() return player "battle" == 0 end)
gone "ownRightFingers"

-- Whoever dies behind his light and in killer vision takes neither along.
waitFor(function() return fight "Caterpillar" end)
waitFor(function() return enemy().hp end)
waitFor(function() weaken(100) return player "vision" >= 100 end, 60)
frame()
press "W" press "Q"
expect(player "isVisionOn" == 1)
see "Frame"
hold "Space"
wait(0.4)
weaken(-1)
waitFor(function() return player "hp" > 50 end)
release "Space"
arrive "Dungeon1_1"
hear()
enter "DungeonExplore1" arrive "DungeonExplore1"
wait(1)
expect(not sees "ownLightningShieldCore", "his shield follows him through death")
expect(not sees "Frame", "killer vision follows him through death")
