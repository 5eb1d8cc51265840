-- Somebody on the sofa walks through the first day with a pad and nothing else: the cross leads the ring to everything
-- that can be touched, and everything is touched.
local function p(button, seconds) press("pad:" .. button) wait(seconds or 0.12) end
local places = {}
local touched = { ["ToBeach boat"] = true, ["ToBeach FishermanD1D4"] = true }  -- the sea has plays of its own

-- Hears what is said, and leaves whatever has opened.
local function settle()
  local quiet, answered = 0, 0
  for _ = 1, 600 do
    if sees "Answer1" then
      for _ = 1, answered % 4 do p "dpdown" end
      p "a"
      answered, quiet = answered + 1, 0
    elseif player "talking" == 1 or sees "Panel" or sees "Keep it" or sees "Reading" then p "a" quiet = 0
    elseif player "menu" == 1 then p "b" quiet = 0
    elseif player "busy" == 1 then
      p "a"
      expect(not sees "Ring" or player "busy" == 0, "a ring lies on what one only watches, in " .. state())
      p "b"
      quiet = 0
    elseif winAtOnce() or state() == "" then quiet = 0
    else quiet = quiet + 1 end
    if quiet > 5 then return end
    wait(0.12)
  end
  error("nobody gets out of " .. state())
end

local function find(name)
  for _, thing in ipairs(things()) do if thing.name == name then return thing end end
end
local function isOn(thing)
  local x, y = place "Ring"
  return x and math.abs(x - thing.x) + math.abs(y - thing.y) < 16
end
-- The way that a player would press who sees the thing: the longer one first, the other when that leads nowhere.
local function lead(name)
  if not sees "Ring" then p "a" end
  for try = 1, 24 do
    local thing, x, y = find(name), place "Ring"
    if not thing or not x then return false end
    if isOn(thing) then return true end
    local aside, up = thing.x - x, thing.y - y
    local isAside = math.abs(aside) > math.abs(up)
    if try % 4 == 0 then isAside = not isAside end
    p(isAside and (aside < 0 and "dpleft" or "dpright") or (up < 0 and "dpup" or "dpdown"))
  end
  return false
end

local function next_thing()
  for _, thing in ipairs(things()) do
    local id = state() .. " " .. thing.name
    if not touched[id] then return thing.name, id end
  end
end

-- Leaves by the way that was taken least: an arrow, a door, on the map so many places further.
local ways = { Forward = "dpup", Backward = "dpdown", Left = "dpleft", Right = "dpright" }
local taken, before = {}, ""
local function leave()
  if sees "Ring" then p "b" end
  local least, way = 1e9, nil
  local function weigh(name)
    local times = taken[state() .. " " .. name] or 0
    if times < least then least, way = times, name end
  end
  for _, thing in ipairs(things()) do if thing.name:lower():match "door$" then weigh(thing.name) end end
  for _, arrow in ipairs { "Forward", "Left", "Right", "Backward" } do if sees(arrow) then weigh(arrow) end end
  if not way then return end
  taken[state() .. " " .. way] = least + 1
  if ways[way] then p(ways[way], 0.5) elseif lead(way) then p("a", 0.5) end
end
local function travel()
  local further, least = 1, 1e9
  for i = 1, 8 do
    local times = taken[before .. i] or 0
    if times < least then least, further = times, i end
  end
  taken[before .. further] = least + 1
  for _ = 1, further do p("dpright", 0.2) end
  p("a", 1.3) p("a", 0.5)
end

arrive "MainMenu" checkpoint "Day1Begin" wait(3) settle()
local town = { "InnIndoor", "ConfessionRoom", "PlazaMorning", "GeneralStore", "WeaponShop", "Fountain" }
local function hasSeenAll()
  for _, where in ipairs(town) do if not places[where] then return false end end
  return not next_thing()
end
for _ = 1, 200 do
  settle()
  local here = state()
  if here ~= "CityMorning" then before, places[here] = here, true end
  if hasSeenAll() then break end
  local name, id = next_thing()
  if here == "CityMorning" then travel()
  elseif not name then leave()
  else
    touched[id] = true
    expect(lead(name), "the cross doesn't lead to " .. id)
    expect(name ~= "people" or select(2, place "Ring") < 500, "the ring lies on the ground that they stand round")
    p("a", 0.4)
  end
end
expect(hasSeenAll(), "he doesn't find his way through the town")
