-- Into the story by mouse, by finger and by keys.
local function list()
  waitFor(function() return state() == "DebugScene" and sees "LeaveTheJail" end, 20)
  wait(0.5)
end
local function check(scene, time)
  arrive(scene)
  expect(story "TimeLine" == time, "the calendar is right")
  wait(0.5)
  order [[ChangeScene("DebugScene")]]
end

list()
use "touch"
for _ = 1, 10 do
  if sees "Night4SewerStarting" then break end
  drag({ 400, 500 }, { 400, 300 }, 0.5) wait(0.7)
end
order [[Set("SideQuests.Cycle.SoldHisBirthday", true)]]
tap "Night4SewerStarting"
check("SewerStarting", 8)

list()
use "mouse"
tap "LeaveTheJail"
arrive "Island1_1"
expect(story "SideQuests.Cycle.SoldHisBirthday", "a checkpoint leaves alone what it doesn't name")
check("Island1_1", 1)

list()
for _ = 1, 30 do press "Down" end
expect(sees "JoeEndAdventurer", "keys bring the end of the list into sight")
press "Return"
arrive "FutureAirshipStation"
