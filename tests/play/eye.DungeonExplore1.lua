-- The eye monster: its shadow hurts, is parried, and never comes again once its three fans of blades are off.
arrive "DungeonExplore1"
waitFor(function() return fight "NewEyeMonster" end)
local function next_shadow() waitFor(function() return enemy().warned and enemy().warned < 0.05 end, 20) end

next_shadow()
local whole = player "hp"
wait(0.8)
expect(whole - player "hp" >= 5, "the shadow did no harm")
next_shadow()
whole = player "hp"
wait(0.25) hold "Space" wait(0.5) release "Space"
expect(player "hp" == whole and player "parries" == 1, "the shadow was not parried")

-- It waits for whoever looks up his keys, and goes on where it was.
press "Escape" see "Leave"
wait(15)
expect(player "hp" == whole, "a fight goes on behind the settings")
press "Escape"
next_shadow()

for _, letter in ipairs { "A", "B", "C" } do
  local function blade()
    for _, part in ipairs(enemy().parts) do
      if part.name:sub(1, 1) == letter then return part end
    end
  end
  while blade() do
    waitFor(function() return player "energy" > 30 end)
    slash(blade(), 110, letter == "A" and 0 or 90)
  end
end
local hp = player "hp"
wait(8)
expect(enemy().hp and player "hp" == hp, "it can still throw")
-- Lightning finds the eye behind its lid.
local before = enemy().hp
press "Q"
for _, part in ipairs(enemy().parts) do
  if part.name == "eyeBall" then pointer("down", part.x, part.y) frame() frame() pointer("up", part.x, part.y) frame()
  end
end
expect((enemy().hp or 0) < before, "lightning went by")
win()
waitFor(function() return player "battle" == 0 end)
