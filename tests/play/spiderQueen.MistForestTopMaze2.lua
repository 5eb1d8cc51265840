-- The spider queen at her own table: without cutlery she doesn't carve, her children fight for her while she is away,
-- and then she ends. In the evening the elder sits there.
local function queen() return enemy "SpiderQueen" end
local function hers(name) return partOf(queen(), name) end
local function cut(part, length)
  waitFor(function() return player "energy" > 45 end)
  weaken(100)
  slash(part, length, 10)
end
-- Of those of her children who fight, what can be hit.
local function child()
  for _, one in ipairs(enemies()) do
    for _, part in ipairs(one.name:sub(1, 5) == "Child" and one.parts or {}) do
      if part.name == "bodyTop" and part.y < 620 then return part end
    end
  end
end

arrive "MistForestTopMaze2"
waitFor(function() return queen().state == "Idle" end)
act "MeleeAttack" wait(0.75) hold "Space" wait(0.7) release "Space"
expect(player "parries" > 0, "her cutlery wasn't caught")

-- One blow at a part of hers or, while she is away, at her children, until they are dead.
local left = 0
local function fightOn(part, length)
  if queen().state == "Away" and child() then
    left = left + 1
    local before = queen().hp
    while child() do cut(child(), 400) end
    expect(queen().hp == before, "she was hurt while she was away")
    waitFor(function() return queen().state == "Idle" end)
  elseif hers(part) then
    cut(hers(part), length)
  end
  frame()
end

for _, leg in ipairs { "leftLeg1_2", "leftLeg2_2", "rightLeg1_2", "rightLeg2_2" } do
  while hers(leg) or queen().state ~= "Idle" do fightOn(leg, 160) end
  expect(not hers(leg:gsub("2$", "1")), "the tool stays without its leg")
end

local carves = false
while queen().hp and queen().hp > 0 do
  if queen().state == "MeleeAttack" then carves = true end
  fightOn("head", 420)
end
expect(left == 2, "she left the table " .. left .. " times")
expect(not carves, "she carves without cutlery")
waitFor(function() return #enemies() == 0 end, 12)
gone("body4Skin", 14)

see("Is that him, on the stairs?", 12)
hear()
waitFor(function() return story "TheMainStory.VedOvidIrezav" == 2200 end)
tap "Backward" arrive "MistForestTopMaze1"
order [[Set("TheMainStory.TheTimeTraveler", 600) Set("TheMainStory.VedOvidIrezav", 2500)]]
enter "MistForestTopMaze2" arrive "MistForestTopMaze2"
expect(not queen().hp, "she has come back")
readUntil(function() return state() == "Flying" end)
