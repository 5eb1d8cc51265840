-- What hangs between two places of the forest: mist, as a sheet of tracing paper on a line. One lifts it aside, and is
-- further on.
require "regions/mistForest/wood"
drawing()

local m = mists.grey
local cloth = sheets { rough = 5, edge = 2.2, edgeColour = "#ffffff", edgeShare = 0.8, shadow = { 6, 12, 20, 0.34 },
  shadowColour = m.dark }
local peg = sheets { rough = 0.8, edge = 1.3, edgeColour = "#fff0d0", edgeShare = 0.8, shadow = { 2, 4, 3, 0.45 },
  shadowColour = m.dark }

local function lineAt(x) return 30 + 26 * math.sin(math.pi * (x + 320) / 1920) end
group("line", { depth = 1.1, scale = 1 }, function()
  peg(line(path("M", -330, lineAt(-330), "Q", 640, 82, 1610, lineAt(1610)), "#d8c8a0", 5), { rough = 0 })
end)

-- Half of it, from x0 to x1; it hangs from pegs, and what is behind shows as a shade. Its joint is where it is
-- gathered.
local function half(name, x0, x1, seed, gathered)
  group(name, { depth = 1, scale = 0.9, joint = { gathered, 40 } }, function()
    local d, hem = dice(seed), {}
    for i = 0, 12 do hem[i + 1] = { x1 + (x0 - x1) * i / 12, 700 + d:between(-14, 60) } end
    local outline = path("M", x0, lineAt(x0) + 6, "Q", (x0 + x1) / 2, lineAt((x0 + x1) / 2) + 16, x1, lineAt(x1) + 6)
      .. curve(hem, true, 0.8):gsub("^M", "L")
      .. "Z"
    cloth(shape(outline, fade({ { 0, "#f2f7ee" }, { 0.5, "#dce8e0" }, { 1, "#b8ccc4" } }), { opacity = 0.93 }))
    inside(outline, function()
      -- Stems behind it, and folds that run down from each peg.
      soft(many(7, function(i)
        return shape(path("M", x0 + (x1 - x0) * i / 8 + d:between(-30, 30), -20, "h", d:between(14, 46),
          "l", d:between(-14, 14), 800, "h", -d:between(20, 60), "Z"),
        "#7f9a94") end), 13, 0.26)
      soft(many(8, function(i)
        local x = x0 + (x1 - x0) * (i - 0.5) / 8
        return shape(path("M", x, 20, "Q", x + d:between(-30, 10), 380, x + d:between(-46, 20), 780, "l", 34, 0,
          "Q", x + 30, 380, x, 20, "Z"), i % 2 == 0 and "#ffffff" or "#8fa8a0")
      end), 7, 0.4)
    end)
    peg(many(8, function(i)
      local x = x0 + (x1 - x0) * (i - 0.5) / 8
      local y = lineAt(x) + 6
      return shape(path("M", x - 6, y - 18, "h", 12, "l", -1, 42, "h", -10, "Z"), i == 3 and red or "#c89a64")
    end))
  end)
end
half("left", -330, 654, 3, -330)
half("right", 628, 1610, 8, 1610)
