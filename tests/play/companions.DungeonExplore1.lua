-- Those who fight along strike by themselves, heal, take their share of the blows, and get up again after the fight.
-- Their strip is always there, except in talks and where the player is alone.
arrive "DungeonExplore1"
waitFor(isFree)
order [[AddCompanion("Vasco") AddCompanion("Meelia") AddCompanion("Joe")]]
wait(0.2)
expect(sees "Face3" and not sees "attack", "the strip isn't there before the fight")
waitFor(function() return fight "Caterpillar" end)
waitFor(function() return enemy().hp end)
local foe = enemy().hp
expect(sees "Face3" and sees "attack", "the strip isn't there in the fight")
expect(not sees "Face4", "a fourth one fights along")
-- Only who is there has something to say meanwhile.
local cake = "Gale: Mind the cake."
order [[Shout("Gale", "MidFight/MistForestBattleScene1")]] wait(0.5) expect(not sees(cake), "Gale speaks from afar")
order [[Shout("Joe", "MidFight/MistForestBattleScene1")]] see(cake, 1)
-- The player only stands there: his friends do the work.
waitFor(function()
  return enemy().hp and enemy().hp < foe - 10
end, 20)
waitFor(function() return player "hp" < 95 end, 30)
local low = player "hp"
waitFor(function() local rises = player "hp" > low + 5 low = player "hp" return rises end, 30)
win()
waitFor(function() return player "battle" == 0 end)
wait(2)
expect(sees "Face1" and not sees "attack", "the strip isn't there after the fight")
order [[Talk("Dungeon/DungeonExplore1_Hearth")]]
see "Panel"
expect(not sees "Face1", "the strip stays in a talk")
hear()
expect(sees "Face1", "the strip doesn't come back")
order [[SetCompanionCanvas(false)]]
expect(not sees "Face1", "the strip is there where the player is alone")

