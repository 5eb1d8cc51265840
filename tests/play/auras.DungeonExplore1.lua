-- An aura that has been learned goes on and off by its button or its key; the others stay under their paper.
arrive "DungeonExplore1"
local function begin()
  waitFor(function() return fight "Caterpillar" end)
  waitFor(function() return enemy().hp end)
  wait(1.2)
end
begin()
press "2"
expect(not sees "ownLightningBladeEffect", "he can what he never learned")
local rested = player "energy"
drag({ 136, 215 }, { 500, 300 }) frame()
expect(player "energy" < rested, "what is no button yet stops the blade")
skipFight()
checkpoint "Day2End"  -- he has learned to put lightning into his blade
arrive "InnIndoor"
waitFor(isFree, 20)
touch "bottle" touch "Slot1" touch "Yes" see "Remove" tap "Close" wait(1)
order [[UnlearnLB()]]
openPage(0) arrive "LoadingSavingFile" arrive "InnIndoor"  -- and the page remembers it
wait(1)
enter "DungeonExplore1" arrive "DungeonExplore1"
begin()
press "2"
expect(sees "ownLightningBladeEffect", "the blade stays dark")
press "pad:dpup"
expect(not sees "ownLightningBladeEffect" and not sees "Ring", "the cross aims where an aura lies on it")
expect(sees "LB", "who has a pad isn't told which button blocks")
press "pad:dpup"
-- A slash weighs on him when it is made, and nothing when he blocks instead.
local function weight(finish)
  waitFor(function() return player "energy" > 45 end)
  local before = player "pressure"
  pointer("down", 500, 360) frame()
  for i = 1, 20 do pointer("move", 500 + i * 15, 360) frame() end
  finish() frame() frame()
  local added = player "pressure" - before
  pointer("up", 800, 360) frame() release "Space"
  return added
end
expect(weight(function() hold "Space" end) <= 0, "a slash that he dropped weighs on him")
expect(weight(function() pointer("up", 800, 360) end) > 4, "a lightning slash weighs nothing")
tap "AttackInc"
expect(not sees "ownLightningBladeEffect", "the blade doesn't go out")
tap "AttackInc"
press "1"
expect(sees "ownLightningBladeEffect" and not plays "healingAura", "he heals by what he never learned")
skipFight()
expect(not sees "ownLightningBladeEffect", "lightning outlasts the fight")
