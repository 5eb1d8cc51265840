-- What stands for the game in a task bar: the moon over the valley, and the cut through it.
require "interface"
board { scale = 1 }

local cut = { shadow = { 2, 3, 2, 0.5 }, edge = 1.4 }
local round = "M4 64A60 60 0 0 1 124 64A60 60 0 0 1 4 64Z"

group("icon", { joint = { 64, 64 } }, function()
  inside(round, function()
    add(shape("M0 0H128V128H0Z", fade { { 0, "#3c2c6c" }, { 1, "#1a1234" } }))
    -- the upper half has slipped along the cut
    leaf(shape("M24 73A38 38 0 0 1 87 31Z", "#fff0cc"), cut)
    leaf(shape("M98 41A38 38 0 0 1 35 84Z", "#f4b26c"), cut)
    leaf(shape("M-4 104Q30 84 62 100Q96 86 132 102V132H-4Z", "#0d0a20"), cut)
  end)
  add(line("M12 90L114 21", red, 4))
  add(line(round, gold, 4))
end)
