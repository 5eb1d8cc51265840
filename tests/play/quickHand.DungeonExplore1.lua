-- A hand that draws quickly across the picture often begins on a button of the fight. It cuts all the same, and does
-- nothing that the button would have done.
use "touch"
arrive "DungeonExplore1"
waitFor(function() return fight "Caterpillar" end)
waitFor(function() return enemy().hp end)
wait(2)
for _, button in ipairs { "Lightning", "AttackMode", "AttackInc", "Shield", "KillerVisionHud" } do
  waitFor(function() weaken(100) return player "energy" > 80 end)
  local x, y = place(button)
  local foe, whole = enemy().parts[2], enemy().hp
  drag({ x, y }, { foe.x + (foe.x - x) * 0.3, foe.y + (foe.y - y) * 0.3 }, 0.15)
  wait(0.15)
  expect(enemy().hp < whole, "a stroke from " .. button .. " cuts nothing")
  expect(player "isCasting" == 0 and player "isVisionOn" == 0 and player "isBlock" == 0, button .. " was pressed")
end
