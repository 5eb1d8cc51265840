-- A hand that draws quickly across the picture often begins on a button of the fight. It cuts all the same, and does
-- nothing that the button would have done.
use "touch"
arrive "DungeonExplore1"
waitFor(function() return fight "Caterpillar" end)
waitFor(function() return enemy().hp end)
wait(2)
for _, button in ipairs { "Lightning", "AttackInc", "Block", "KillerVisionHud" } do
  waitFor(function() weaken(100) return player "energy" > 80 end)
  local x, y = place(button)
  local foe, whole = enemy().parts[2], enemy().hp
  drag({ x, y }, { foe.x + (foe.x - x) * 0.3, foe.y + (foe.y - y) * 0.3 }, 0.15)
  wait(0.15)
  expect(enemy().hp < whole, "a stroke from " .. button .. " cuts nothing")
  expect(player "isCasting" == 0 and player "isVisionOn" == 0 and player "isBlock" == 0, button .. " was pressed")
end

-- Only the knob keeps what begins on it: a pull to its other end changes the way of fighting, and so does a tap.
local x, y = place "AttackMode"
local foe, whole = enemy().parts[2], enemy().hp
drag({ x + 20, y }, { foe.x - 60, foe.y + 20 }, 0.15)
wait(0.4)
expect(enemy().hp == whole, "a stroke from the knob cuts")
tap { foe.x, foe.y } wait(0.3)
expect(enemy().hp < whole, "pulled to its left end, the knob lets every tap cut")
tap "AttackMode" wait(0.3)
whole = enemy().hp
tap { foe.x, foe.y } wait(0.3)
expect(enemy().hp == whole, "a tap on the knob gives the blade back to the hand")
