-- What is said of each small monster holds: what keeps a blow off, what they can lose, and what is the end of them.
see "Right"

local function part(name)
  for _, one in ipairs(enemy().parts or {}) do
    if one.name == name then return one end
  end
end
-- With short cuts that meet hardly anything else.
local function cut_off(name)
  for _ = 1, 40 do
    waitFor(function() return player "energy" > 30 end)
    if not part(name) then return end
    slash(part(name), 70, 0)
    wait(0.1)
  end
  error(name .. " never comes off", 2)
end
local function next_cage()
  tap "Right"
  waitFor(function() return enemy().hp end)
  wait(3)  -- until it has arrived
end

-- A caterpillar lives without its lips.
cut_off "lips"
expect(enemy().hp, "it died of its lips")

-- A mushroom feels nothing through its coat, and goes on without its head.
next_cage()
local whole = enemy().hp
cut_off "bodySkin"
expect(enemy().hp == whole, "the coat doesn't protect it")
cut_off "head"
expect(enemy().hp, "it died of its head")

-- A mouse can do without its jaw, but not without its head, however well it is. Lightning leaves it reeling, whatever
-- that takes off.
next_cage()
tap "Fight button"
waitFor(function() return player "lightning" >= player "lightningStrikeCD" end)
press "Q"
wait(0.3)
tap { part "tail2".x, part "tail2".y }
waitFor(function() return not part "tail2" end, 1)
expect(enemy().state == "Stagger", "it lost its tail and felt nothing")
tap "Fight button"
cut_off "jaw"
expect(enemy().hp, "it died of its jaw")
cut_off "head"
expect(not enemy().hp, "it lives without a head")

-- The wheel throws where it lands, and that can be parried.
next_cage()
next_cage()
whole = player "hp"
tap "Fight button"
waitFor(function() return enemy().warned and enemy().warned < 0.05 end)
wait(0.25) hold "Space" wait(0.5) release "Space"
expect(player "hp" >= whole, "its fire was not parried")
tap "Fight button"
-- It rolls into a slash that still hangs in the air.
waitFor(function() return enemy().state == "Idle" end)
local stood, hp = part("wheel").x, enemy().hp
act "Roll"
waitFor(function() return math.abs(part("wheel").x - stood) > 120 end)
local before = part("wheel").x + (part("wheel").x > stood and 290 or -290)
drag({ before, 300 }, { before, 420 }, 0.05)
expect(enemy().hp == hp, "it was met by the blade itself")
wait(0.2)
expect(enemy().hp < hp, "it rolls through the slash")

-- An angel that dies while it shines hurts nobody any more.
next_cage()
tap "LaserAttack button"
whole = player "hp"
waitFor(function() return player "hp" < whole end)
cut_off "leftWing"
expect(not enemy().hp, "it lives on one wing")
whole = player "hp"
wait(2)
expect(player "hp" >= whole, "a dead angel shines")
