-- Places are said in pixels of their drawing, which is 1280 wide and 720 high. What that is in the scene:
--   local pixel = include "places/pixel.lua"
--   position = pixel.at(426, 240, 4.6)      where that pixel is seen, at depth 4.6
--   radius = 30 * pixel.size(4.6)           how wide one is there
local function size(depth) return 1.1547 * (depth + 3) / 720 end

return {
  size = size,
  at = function(x, y, depth) return { (x - 640) * size(depth), (360 - y) * size(depth), depth } end,
}
