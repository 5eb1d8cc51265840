-- Somebody who tries every door, person and answer in town, on each day and night. He finds no dead end, no line that
-- breaks, nobody who is there twice or out of reach. For a long walk by hand:
--   WANDER=2000 SEED=5 build/vazev --scene CityMorning --drive tests/play/wanderTown.CityMorning.lua
local steps, seed = tonumber(os.getenv "WANDER" or 25), tonumber(os.getenv "SEED" or 3)
local days = { "Day1Begin", "Day1End", "Night1Begin", "Day2Begin", "Day2End", "Night2Begin", "Day3Begin", "Day3End",
  "Night3Begin",
  "Night3End", "Day4Begin", "Day5Begin", "Day5End", "Night5Begin" }
local town = {}
for name in ([[ToBeach ToBeachNight Fountain FountainNight Shops ShopsNight GeneralStore WeaponShop WeaponShopNight WeaponShopBasement
  PlazaMorning PlazaNight Church ChurchNight CathedralMain CathedralMainNight CathedralConfession CathedralConfessionNight
  ConfessionRoom Inn InnNight InnIndoor InnRoom CityMorning CityNight ArenaRing]]):gmatch "%S+" do town[name] = true end
math.randomseed(seed)

local function home() enter(story "IsMorning" and "CityMorning" or "CityNight") end

arrive "CityMorning"
for round = 1, os.getenv "WANDER" and #days or 2 do
  checkpoint(days[os.getenv "WANDER" and round or math.random(#days)]) wait(0.5)
  waitFor(function() return state() ~= "" end, 30)
  home()
  waitFor(function() return state() ~= "" end, 30)
  stroll(town, steps, home)
end
