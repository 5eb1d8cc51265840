-- The lid of the box in which all this stands: black paper that slides down over the picture and up again.
--   Appear('Lid', 0) closes it at once, Cue('Lid', 'Down') and Cue('Lid', 'Up') within a second.
local above = 1200
local function slides(from, to)
  return { clip = { length = 1, tracks = { Black = { y = { 0, from, 1, to } } } } }
end

return {
  name = "Lid", active = false, Canvas = { order = 5 },
  Animator = { rig = {
    first = "Closed", parameters = { "Down", "Up" },
    states = {
      Closed = { clip = { length = 1 } }, Open = { clip = { length = 1, tracks = { Black = { y = above } } } },
      Down = slides(above, 0), Up = slides(0, above),
    },
    transitions = {
      { on = "Down", to = "Down" }, { from = "Down", to = "Closed" },
      { on = "Up", to = "Up" }, { from = "Up", to = "Open" },
    },
  } },
  children = { { name = "Black", rect = "fill", Image = { color = "#000000" } } },
}
