-- What gives health back: the end of a fight all of it, and the soul that sits in one block of a boss's poise some.
arrive "DungeonExplore1"
waitFor(function() return fight "NewEyeMonster" end)
waitFor(function() return enemy().hp end)
weaken(60)
win()
waitFor(function() return player "battle" == 0 end)
expect(player "hp" == player "maxHP", "the next fight begins with old wounds")

waitFor(function() return fight "NewPigWarrior" end)
local function soul()
  for block = 1, 4 do
    if sees("Soul" .. block) then return true end
  end
end
waitFor(soul)
waitFor(function()
  for _, part in ipairs(enemy().parts) do
    if part.hurts and part.y < 620 and player "energy" > 45 then slash(part) break end
  end
  return not soul()
end, 60)
weaken(50)
local low = 50
waitFor(function()
  local now = player "hp"
  local rises = now > low
  low = now
  return rises
end, 3)
