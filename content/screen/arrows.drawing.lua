-- The ways out of a place: folded darts that turn red under the finger.
require "interface"
board()

for _, way in ipairs { { "forward", 640, 470, 0 }, { "left", 190, 400, -90 }, { "right", 1090, 400, 90 },
  { "back", 640, 640, 180 } } do
  local name, x, y, turn = table.unpack(way)
  group(name, { joint = { x, y } }, function() dart(x, y, turn) end)
  group(name .. "Pressed", { joint = { x, y }, instead = name }, function() dart(x, y, turn, true) end)
end
