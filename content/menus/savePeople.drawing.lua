-- Those who travel with the player, each in a small round window of the saved games. They are the people of the stage:
-- their own drawings run here, and this keeps only what a first glance would see.
require "people"
require "interface"
drawing { loose = true, grain = 0.17 }

local seen = {}
function figure() seen = {} end
function part(_, options, draw)
  if type(options) == "function" then draw, options = options, {} end
  if not options.hidden and not options.instead then seen[#seen + 1] = draw end
end

local count = 0
local function window(name, ground, x, y)
  count = count + 1
  local cx, cy = 60 + (count - 1) % 5 * 120, 60 + (count - 1) // 5 * 120
  local parts, circle = seen, path("M", cx - 36, cy, "a36 36 0 1 0 72 0a36 36 0 1 0 -72 0Z")
  group(name, function()
    leaf(shape(circle, ground), { shadow = { 1, 3, 3, 0.45 } })
    inside(circle, function()
      at(cx + (x or 0), cy + (y or 0) + 3, 0.18, 0, 1, function() for _, draw in ipairs(parts) do draw() end end)
    end)
    add(line(circle, gold, 2.6))
  end)
end

require "characters/vasco.drawing"
window("Vasco", "#6f83c0")
require "characters/meelia.drawing"
window("Meelia", "#3f7f86")
require "characters/gale.drawing"
window("Gale", "#8a4a50")
require "characters/yanny.drawing"
window("Yanny", "#d98f6a")
require "characters/joe.drawing"
window("Joe", "#5fae8a")
require "characters/witch.drawing"
window("Rosebeth", "#54548a")
require "characters/haruko.drawing"
window("Haruko", "#c8743a")
require "characters/guganza.drawing"
window("Guganza", "#4a6e58")
require "characters/baguer.drawing"
window("Baguer", "#6a4a9a")
