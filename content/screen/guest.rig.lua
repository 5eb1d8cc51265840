-- How a guest of the murder rooms floats, and how he bows when all of them do.
local idle = { Figure = { y = { 0, 0, 1.2, 0.05, 2.4, 0 } } }
local bow = { Figure = {
  rotation = { 0, 0, 0.5, 24, 1, 24, 1.5, 0 }, y = { 0, 0, 0.5, -0.12, 1, -0.12, 1.5, 0 },
} }
return {
  parameters = { "Move" },
  states = {
    Idle = { loop = true, clip = { length = 2.4, tracks = idle } }, Move = { clip = { length = 1.5, tracks = bow } },
  },
  transitions = { { on = "Move", to = "Move", blend = 0.1 }, { from = "Move", to = "Idle", blend = 0.2 } },
}
