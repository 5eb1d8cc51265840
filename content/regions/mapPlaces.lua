-- The places of a map, for its configuration: `at(x, y, size, scenes)` puts the feather on a pixel of the map's
-- drawing; a fifth word, "left", hangs his name on that side. Keys walk from place to place; keep those in their order
-- from left to right, so that "right" goes right.
local perPixel = 2 * 3 * math.tan(math.rad(30)) / 720  -- what the resting camera sees is 720 pixels high

return function()
  local places = {}
  local function at(x, y, size, scenes, side)
    for state in scenes:gmatch("%S+") do
      places[#places + 1] = { x = (x - 640) * perPixel, y = (360 - y) * perPixel, size = size, state = state,
        isNamedLeft = side == "left" }
    end
  end
  return places, at
end
