-- The queen steps out of her mirror, is called away at three fifths of her health, and two of her children end the
-- fight.
local function queen() return enemy "SpiderQueen" end
local function stage() return story "TheMainStory.VedOvidIrezav" or 0 end

arrive "MistForestMiddleBattle5_2"
see "Panel" hear()
waitFor(function() return queen().state == "Idle" end)
expect(not sees "queenInMirror" and not sees "Forward")
local whole, least = queen().maxHP, queen().maxHP
while queen().hp do
  least = queen().hp
  cutPart(queen, "head", 420)
  frame()
end
expect(least > whole * 0.4, "she fights on")
waitFor(function() return #enemies() == 2 end, 4)
expect(stage() < 1900, "the fight is over before her children are")
win(60)
waitFor(function() return stage() == 1900 end)
see "Panel" hear("Leave it where she can see it.")
expect(player "battle" == 0)
see "ring" see "Forward" tap "Forward" arrive "MistForestMiddleMaze6"
enter "MistForestMiddleBattle5_2" arrive "MistForestMiddleBattle5_2"
wait(1)
expect(#enemies() == 0 and not sees "Panel" and not sees "queenInMirror", "she is here again")
see "Forward"
