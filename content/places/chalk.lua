-- The circles of chalk round people who like to talk, and round what is of use.
--   local chalk = include "places/chalk.lua"
--   children = { chalk.round(sheet) }   a sheet as places/atlas.lua finds it
--   children = { chalk.circle({ 0, 0, 0.01 }, 120, nil, pixel.size(depth), "ground") }
local pixel = include "places/pixel.lua"
local atlas = include "places/atlas.lua"
local kinds = {
  circle = { "once", "twice", "inTwo", "passing" }, frame = { "frame", "frameTwice" },
  ground = { "ground", "groundTwice", "groundInTwo" },
}

-- Where its middle is, seen from what it marks; how wide and high it is, in pixels of the place's drawing; how much one of
-- them is in units of what it marks; and whether it is a "circle", a "frame" on a wall, or lies on the "ground", where it
-- is as high as that looks.
local function circle(at, width, height, unit, shape)
  local isWide, sprites = math.max(width, height or 0) > 190, {}
  for i, kind in ipairs(kinds[shape]) do sprites[i] = "places/chalk#" .. kind .. (isWide and "Wide" or "") end
  local size = unit / pixel.size(0) / (isWide and 300 or 150)  -- how wide they are drawn
  return {
    name = "Chalk", position = at, scale = { width * size, (height or width) * size, 1 },
    SpriteRenderer = { picture = sprites[1] }, ChalkCircleController = { sprites = sprites },
  }
end

-- A circle round a small thing, on the ground round a large one, as round somebody's feet, or a frame on the wall round
-- one that hangs. `o` changes that: { x, y, width, height, shape = "frame" }. With `depth = 4.9` it is drawn on a floor
-- or wall of that depth, where the floor or wall would cover it at the depth of the thing.
local function round(sheet, o)
  o = o or {}
  local small, ground = 130, 480
  local x, y, wide, high = sheet.x + sheet.width / 2, sheet.y + sheet.height / 2, sheet.width, sheet.height
  local shape = o.shape or math.max(wide, high) < small and "circle" or y + high / 2 < ground and "frame" or "ground"
  if shape == "ground" then y, wide, high = y + high / 2 - 16, math.min(wide * 1.1, 300), nil end
  if shape == "circle" then wide, high = wide + 12, high + 12 end
  x, y, wide, high = o[1] or x, o[2] or y, o[3] or wide, o[4] or high
  local depth, middle = o.depth or sheet.depth, atlas.joint(sheet)
  local at, from = pixel.at(x, y, depth), pixel.at(middle[1], middle[2], sheet.depth)
  local place = { at[1] - from[1], at[2] - from[2], at[3] - from[3] + 0.01 }
  return circle(place, wide, high, pixel.size(depth), shape)
end

return { circle = circle, round = round }
