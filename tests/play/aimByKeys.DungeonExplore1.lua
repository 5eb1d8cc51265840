-- Who plays with keys sees at which part he aims, aims at another, and strikes it as often as he likes; lightning too.
arrive "DungeonExplore1"
waitFor(isFree)
-- What sheathes the blade may lie on a key that aims: in a fight it is left to the ring.
local function go(...) for _, key in ipairs { ... } do press(key) wait(0.1) end end
go("Escape", "Down", "Down", "Down") see "Draw or sheathe"
go("Return", "Down", "Return", "Up", "Escape", "Escape") gone "Draw or sheathe"
press "E"
waitFor(function() return fight "Caterpillar" end)
waitFor(function() return enemy().hp end)
wait(1)
expect(place "Knob" > place "AttackMode", "a key took the blade out of his hand before the fight")
local function part(name)
  for _, one in ipairs(enemy().parts or {}) do
    if one.name == name then return one end
  end
end
press "pad:leftstick"
expect(player "sheathed" == 0, "a thumb puts the blade away in the middle of a fight")
press "pad:dpup"
see "Ring"  -- no aura that he has learned needs the cross
press "Down"
-- Up to the head, wherever he began; from there to the lips.
local _, low = place "Ring"
for _ = 1, 7 do press "Up" end
local _, high = place "Ring"
expect(high < low - 30, "the key that sheathes doesn't aim in a fight")
local function lips() return part "lips" and part("lips").hp or 0 end
local whole = lips()
for _, way in ipairs { "Left", "Down", "Left", "Right", "Up", "Right" } do
  waitFor(function() return player "energy" > 40 end)
  press "Return"
  if lips() < whole then break end
  press(way)
end
expect(lips() < whole, "no way leads to the lips")
local left = lips()
waitFor(function() return player "energy" > 40 end)
press "Return"
expect(lips() < left, "the ring went elsewhere by itself")
waitFor(function() return player "lightning" >= player "lightningStrikeCD" end, 10)
local health = enemy().hp
press "Q" press "Return" frame()
expect(enemy().hp < health and player "isCasting" == 0, "lightning doesn't go where he aims")
