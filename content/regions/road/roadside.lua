-- What the roads share: the wind and what leans with it, the mill, and the rain of the second day.
--
--   local roadside = include "regions/road/roadside.lua"
--   dress = { sails = roadside.sails },
--   weather = roadside.rain,
--   objects = { roadside.wind, roadside.wheat { { -60, 150, 690 }, { 1140, 1340, 676 } } },
local roadside = {}

-- Where a pixel of the drawing lies at some depth, and how large things are there.
local function place(x, y, depth)
  return include "places/pixel.lua".at(x, y, depth), (depth + 3) / 3
end

roadside.wind = {
  name = "Wind",
  Wind2D = {
    MagnitudeFrom = 0.05, MagnitudeTo = 0.85, SetMagnitudeOnStart = true,
    TimeToChangeMagnitureFrom = 1.6, TimeToChangeMagnitureTo = 4.4,
  },
}

roadside.sails = { WindmillFans = { timeForAFullCircle = 14 } }

-- The fourth day is golden: a rule for each place on the way to the mill.
roadside.evening = { on = "D4", run = "SetLut('evening', 0, 0.3, 0)" }

-- On the fourth day Rosebeth may come along, barefoot, from the gate to the mill.
function roadside.rosebeth(from, feet)
  return {
    "Witch", name = "rosebethOnTheWay", on = "D4",
    when = ("Within('SideQuests.UltimateGoal', %d, 50)"):format(from),
    feet = feet, depth = 4.4, size = 0.189,
  }
end

-- It rains on the second day, until there is soup.
roadside.rain = { on = "D2", when = "Bool('IsRaining')", shade = 0.72 }

-- Tufts of wheat that give way to a finger and fall to a blade: rows of
-- { from x, to x, y of the foot }. `shade` dyes them for the night.
function roadside.wheat(rows, shade)
  local tufts = {}
  for _, row in ipairs(rows) do
    local from, to, foot = table.unpack(row)
    for back = 1, 0, -1 do
      local step = 34
      for i = 0, (to - from) // step do
        local n = #tufts + 1
        local depth = 2.4 + back * 0.5
        local at, size = place(from + i * step + back * 17, foot - back * 16 + n * 5 % 7, depth)
        tufts[n] = {
          name = "Tuft" .. n, picture = "regions/road/stalks#wheat" .. n * 3 % 4 + 1, position = at,
          scale = size * (0.95 + n * 7 % 5 * 0.06), sprite = shade and { color = shade } or nil,
          InTheWind = { height = 0.55, stiffness = 55 + n * 11 % 30 },
          layer = "Wood", Collider2D = { fit = "picture" }, Body2D = {},
          DestructibleSprite = { isOneOfMany = true },
        }
      end
    end
  end
  return { name = "Wheat", children = tufts }
end

-- Poppies, one by one: { x, y of the foot } each.
function roadside.poppies(list, shade)
  local flowers = {}
  for i, flower in ipairs(list) do
    local at, size = place(flower[1], flower[2], 1.2)
    flowers[i] = {
      name = "Poppy" .. i, picture = "regions/road/stalks#poppy" .. i % 3 + 1, position = at, scale = size,
      sprite = shade and { color = shade } or nil, InTheWind = { height = 0.45, lean = 34, stiffness = 48 },
    }
  end
  return { name = "Poppies", children = flowers }
end

return roadside
