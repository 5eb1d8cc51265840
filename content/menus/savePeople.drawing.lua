-- Those who travel with the player, each in a small round window of the saved games, as they look on the stage.
require "people"
require "interface"
drawing { loose = true, grain = 0.17 }

local count = 0
local function window(name, who, ground)
  count = count + 1
  local cx, cy = 60 + (count - 1) % 5 * 120, 60 + (count - 1) // 5 * 120
  local person, circle = lent(who), path("M", cx - 36, cy, "a36 36 0 1 0 72 0a36 36 0 1 0 -72 0Z")
  group(name, function()
    leaf(shape(circle, ground), { shadow = { 1, 3, 3, 0.45 } })
    inside(circle, function()
      at(cx, cy + 3, 0.18, 0, 1, function() bust(person) end)
    end)
    add(line(circle, gold, 2.6))
  end)
end

window("Vasco", "characters/vasco.drawing", "#6f83c0")
window("Meelia", "characters/meelia.drawing", "#3f7f86")
window("Gale", "characters/gale.drawing", "#8a4a50")
window("Yanny", "characters/yanny.drawing", "#d98f6a")
window("Joe", "characters/joe.drawing", "#5fae8a")
window("Rosebeth", "characters/witch.drawing", "#54548a")
window("Haruko", "characters/haruko.drawing", "#c8743a")
window("Guganza", "characters/guganza.drawing", "#4a6e58")
window("Baguer", "characters/baguer.drawing", "#6a4a9a")
