-- The knight: behind his shield he can't be hurt and gets well again; it cracks, it breaks, he takes the long sword,
-- loses an arm, and nobody was inside.
local function he() return enemy "Knight" end
local function his(name) return partOf(he(), name) end
local function cut(name, length, turn) cutPart(he, name, length, turn) end

local function stage() return story "TheMainStory.TheTimeTraveler" end

arrive "CastleTowerKnightBossBG"
see "Panel"
expect(not he().hp, "he fights while he talks")
hear()
waitFor(function() return he().state == "Arrive" end)
expect(not sees "towerSword", "the swords come before they are called")
see "KnightShadow"
for _ = 1, 5 do
  wait(1)
  expect(he().state == "Arrive" and player "battle" == 0, "he fights before he has woken up")
end
waitFor(function() return player "battle" == 1 end, 4)

-- Whoever comes back after a death finds him awake.
enter "DebugScene" arrive "DebugScene" enter "CastleTowerKnightBossBG" arrive "CastleTowerKnightBossBG"
waitFor(function() return he().state == "Idle" end, 1.5)
expect(not sees "Panel" and not sees "Backward", "he lets somebody go")
waitFor(function() return he().state == "Idle" end, 10)
expect(not his "upperBody", "the shield covers nothing")
act "ShieldAttack" see("towerSword", 3)
act "Bash" wait(0.55) hold "Space" wait(0.7) release "Space"
expect(player "parries" > 0, "the shield wasn't caught")

-- Companions strike what he hides behind.
order [[AddCompanion("Vasco")]]
local door = his "shield".hp
waitFor(function()
  weaken(100)
  return his "shield".hp < door
end, 20)
order [[RemoveCompanion("Vasco")]]

while his("rightFoot") and he().hp > he().maxHP * 0.9 do cut("rightFoot", 160, 0) end
waitFor(function()
  cut("shield", 120, 80)
  return he().state == "Kneel"
end, 20)
local hurt = he().hp
wait(2)
expect(he().hp > hurt, "he doesn't heal")

while his "shield" do cut("shield", 120, 80) end
expect(his "upperBody" and not his "leftArm", "half a shield covers half of him")
while his "shieldBreak" do cut("shieldBreak", 120, 80) end

-- A blow with the long sword costs more while the sword burns.
local function blow()
  waitFor(function() return he().state == "Stand" end)
  act "TwoHandedSlash"
  local most = 0
  for _ = 1, 120 do
    weaken(100) frame()
    most = math.max(most, 100 - player "hp")
  end
  return most
end
local cold = math.min(blow(), blow())  -- a sword that hovers may strike at the same moment
waitFor(function() return he().state == "Stand" end)
act "TwoHandBuff" wait(0.5)
expect(cold > 0 and blow() > cold, "the fire on his sword doesn't burn")
waitFor(function() return he().state == "Stand" end)
act "TwoHandedFireBall" see("Fire", 3)
while his "leftArm" do cut("leftArm", 120, 80) end
while (he().hp or 0) > 0 do cut("upperBody", 420, 0) end
see("The corridor is free. There is no corridor.", 12)
expect(not sees "Fire" and #enemies() == 0, "he leaves something behind")
waitFor(function() return not sees "towerSword" and not sees "headSkin" end, 12)
waitFor(function() return stage() == 2500 end)
see "Forward" tap "Backward" arrive "CastleTowerPuzzle6"
enter "CastleTowerKnightBossBG" arrive "CastleTowerKnightBossBG"
expect(not sees "KnightShadow" and not he().hp, "he is still here")
see "Forward" tap "Forward" arrive "CastleTowerStairs"
