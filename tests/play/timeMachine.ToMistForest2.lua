-- The fifth morning on the road: whoever keeps Igor's machine has to fight it. Without its gun it harms nobody, and
-- it flies home.
local function it() return enemy "TimeMachineBoss" end
local function its(name) return partOf(it(), name) end
local function cut(name, length)
  cutPart(it, name, length, 10)
  frame()
end

arrive "ToMistForest2"
order [[Set("Day", 5) Set("IsMorning", true) Set("TheMainStory.TheTimeTraveler", 3400)]]
enter "ToMistForest2" arrive "ToMistForest2"
see "Panel" hear "No. And the machine stays here."
waitFor(function() return it().hp end, 20)
local whole = it().hp
waitFor(function() return its "door" end)
cut("door", 160)
expect(it().hp == whole, "it was hurt before it had arrived")

waitFor(function() return it().state == "Idle" end)
act "SniperShot"
waitFor(function() return it().warned < 0.05 end)
wait(0.25) hold "Space" wait(0.6) release "Space"
expect(player "parries" > 0, "the shot wasn't caught")
while its "timeMachineGun" and its("timeMachineGun").hp > 0 do cut("timeMachineGun", 160) end

weaken(100)
local slid = false
waitFor(function()
  local state = it().state
  expect(state ~= "MultipleShot" and state ~= "SniperShot", "it shoots without a gun")
  slid = slid or state:sub(1, 4) == "Move"
  return slid
end, 12)
expect(player "hp" >= 100)
while it().hp and it().hp > 0 do cut("window", 400) end
waitFor(function() return story "TheMainStory.TheTimeTraveler" == 3500 end)
expect(player "battle" == 0)
gone("hullSkin", 10)
-- What is left of it needs several tries. Then the road is free.
expect(player "busy" == 1 and not sees "Forward", "he walks on beneath it")
go("Forward", "ToMistForest3")
