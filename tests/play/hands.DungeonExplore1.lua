-- His hands answer in the frame of the press: the blade is raised, lightning gathers, is thrown, or becomes a shield.
-- After a fight he is as he was before it, and the second fight is as the first.

-- What no fight may change.
local function atRest()
  local now = playing()
  for _, what in ipairs { "isBlock", "isCasting", "isVisionOn", "streak", "speed", "busy", "blood" } do
    now[#now + 1] = what .. " " .. player(what)
  end
  drag({ 400, 300 }, { 800, 420 })
  now[#now + 1] = sees "ownRightFingers" and "cuts" or "doesn't cut"
  now[#now + 1] = sees "Fallen" and "his friend lies there" or "his friend stands"
  wait(0.5)
  return table.concat(now, ", ")
end

-- Waits until his friend has fallen, then uses killer vision, and lightning in his blade until it is too hot.
local function giveAll()
  local hasFallen
  waitFor(function()
    weaken(100)
    hasFallen = hasFallen or sees "Fallen"
    return hasFallen and player "vision" >= 100
  end, 90)
  press "W" press "2"
  local all = "vision " .. player "isVisionOn" .. (sees "ownLightningBladeEffect" and ", lightning" or "")
  waitFor(function()
    weaken(100)
    if player "energy" > 0 then drag({ 440, 110 }, { 1040, 100 }, 0.1) wait(0.1) end
    return sees "Cross"
  end, 30)
  return all
end

-- The last blow falls while all of that is on and he is wounded, and he raises the blade after it.
local function endIt()
  waitFor(function()
    exhaust(1) weaken(20)
    local part = (enemy().parts or {})[1]
    if part then
      release "Space" slash(part) wait(0.2)
    else
      hold "Space"
    end
    return player "battle" == 0
  end, 60)
  release "Space"
end

arrive "DungeonExplore1"
checkpoint "Day2End" arrive "InnIndoor"  -- he has learned to put lightning into his blade
order [[AddCompanion("Joe")]]
enter "DungeonExplore1" arrive "DungeonExplore1" wait(1)
expect(not sees "ownRightFingers", "he draws his blade before there is a fight")
tap { 640, 600 }
expect(not sees "ownRightFingers", "he draws his blade for a tap")
drag({ 500, 300 }, { 800, 420 })
expect(sees "ownRightFingers", "he cuts without a hand")
wait(0.5)
local before = atRest()
waitFor(function() return fight "Caterpillar" end)
waitFor(function() return enemy().hp end)
wait(1)
see "ownRightFingers"
hold "Space"
expect(sees "ownBlock" and not sees "ownRightFingers", "the blade isn't raised at once")
wait(0.3)
release "Space"
wait(0.3)
expect(sees "ownRightFingers" and not sees "ownBlock", "the blade stays up")

waitFor(function() return player "lightning" >= player "lightningStrikeCD" end, 10)
press "Q"
expect(player "isCasting" == 1 and sees "ownCastingOrb", "no lightning in his hand")
-- Casting, he can't raise the blade; light covers him instead.
hold "Space"
wait(0.3)
expect(sees "ownLightningShieldCore" and not sees "ownBlock", "he stands there without a shield")
release "Space"
wait(0.2)
expect(not sees "ownLightningShieldCore", "the shield stays")
local whole = enemy().hp
local head = enemy().parts[1]
tap { head.x, head.y }
expect(enemy().hp < whole, "nothing was struck")
wait(0.6)
expect(player "isCasting" == 0 and not sees "ownCastingOrb" and player "lightning" < 1, "the hand holds on to it")

-- A slash needs a free hand, and gets the blade into the picture.
waitFor(function() return player "energy" > 45 end)
whole = enemy().hp
slash(enemy().parts[1])
expect(enemy().hp < whole, "the blade did nothing")
local all = giveAll()
endIt()
gone "ownRightFingers" wait(4)
local after = atRest()
expect(after == before, ("after the fight:\n  %s\n  but before it:\n  %s"):format(after, before))

-- Whoever dies behind his light and in killer vision takes neither along.
waitFor(function() return fight "Caterpillar" end)
waitFor(function() return enemy().hp end)
local again = giveAll()
expect(again == all, ("in the second fight he has %s, in the first %s"):format(again, all))
waitFor(function() weaken(100) return player "vision" >= 100 end, 60)
frame()
press "W" press "Q"
expect(player "isVisionOn" == 1)
see "Frame"
hold "Space"
wait(0.4)
weaken(-1)
waitFor(function() return player "hp" > 50 end)
release "Space"
arrive "Dungeon1_1"
hear()
enter "DungeonExplore1" arrive "DungeonExplore1"
wait(1)
expect(not sees "ownLightningShieldCore", "his shield follows him through death")
expect(not sees "Frame", "killer vision follows him through death")
