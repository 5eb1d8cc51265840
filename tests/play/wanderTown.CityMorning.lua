-- Somebody who tries every door, person and answer in town, on each day and night. He finds no dead end, no line that
-- breaks, nobody who is there twice or out of reach. For a long walk by hand:
--   WANDER=2000 SEED=5 build/vazev --scene CityMorning --drive tests/play/wanderTown.CityMorning.lua
local steps, seed = tonumber(os.getenv "WANDER" or 25), tonumber(os.getenv "SEED" or 3)
local days = { "Day1Begin", "Day1End", "Night1Begin", "Day2Begin", "Day2End", "Night2Begin", "Day3Begin", "Day3End", "Night3Begin",
  "Night3End", "Day4Begin", "Day5Begin", "Day5End", "Night5Begin" }
local town = {}
for name in ([[ToBeach ToBeachNight Fountain FountainNight Shops ShopsNight GeneralStore WeaponShop WeaponShopNight WeaponShopBasement
  PlazaMorning PlazaNight Church ChurchNight CathedralMain CathedralMainNight CathedralConfession CathedralConfessionNight
  ConfessionRoom Inn InnNight InnIndoor InnRoom CityMorning CityNight ArenaRing]]):gmatch "%S+" do town[name] = true end
math.randomseed(seed)

local here, trail, since = "", {}, 0
local function remember(what)
  trail[#trail + 1] = what
  if #trail > 12 then table.remove(trail, 1) end
end
local function check(holds, text)
  if not holds then error(("%s\n  on the way: %s"):format(text, table.concat(trail, ", ")), 0) end
end

local function answer()
  local answers = {}
  for i = 1, 4 do if sees("Answer" .. i) then answers[#answers + 1] = "Answer" .. i end end
  tap(#answers > 0 and answers[math.random(#answers)] or "Panel")
end

local function choices()
  local all = {}
  for _, thing in ipairs(things()) do if thing.name ~= "bottle" then all[#all + 1] = thing end end
  for _, arrow in ipairs { "Forward", "Left", "Right", "Backward" } do if sees(arrow) then all[#all + 1] = { name = arrow } end end
  return all
end

local function look()
  local all = {}
  for _ = 1, 60 do  -- something may be about to happen
    if sees "Panel" or state() == "" then return end
    all = choices()
    if #all > 0 then break end
    wait(0.25)
  end
  check(#all > 0, "nothing to do and no way out of " .. here)
  if not all[#all].x then  -- there are arrows, so nothing lies over the place
    local hidden = unreached()
    check(not hidden, tostring(hidden) .. " stands in " .. here .. " where nobody can touch him")
  end
  local thing = all[math.random(#all)]
  remember(thing.name)
  if thing.x then tap { thing.x, thing.y } else tap(thing.name) end
end

local function step()
  if state() == "" then return wait(0.3) end
  if state() ~= here then here, since = state(), 0 remember("[" .. here .. "]") end
  since = since + 1
  check(since < 600, "can't get out of " .. here)
  if not town[here] then enter(story "IsMorning" and "CityMorning" or "CityNight") return wait(0.5) end
  if sees "Keep it" then tap "Keep it" elseif sees "Panel" then answer() else look() end
  wait(0.25)
  local wrong, person = complaint(), twice()
  check(not wrong, wrong)
  check(not person, tostring(person) .. " is there twice, in " .. here)
end

arrive "CityMorning"
complaint()
for round = 1, os.getenv "WANDER" and #days or 2 do
  local day = days[os.getenv "WANDER" and round or math.random(#days)]
  remember("{" .. day .. "}")
  checkpoint(day) wait(0.5)
  waitFor(function() return state() ~= "" end, 30)
  enter(story "IsMorning" and "CityMorning" or "CityNight")
  waitFor(function() return state() ~= "" end, 30)
  for _ = 1, steps do step() end
end
