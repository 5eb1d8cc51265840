-- How seven eyes swim, look about, and notice somebody.
local idle, click = {}, {}
for i = 1, 7 do
  local s = i % 2 == 0 and 1 or -1
  idle["eye" .. i] = { y = { 0, 0, 1.8, 0.03 * s, 3.6, 0 }, rotation = { 0, -4, 1.8, 5, 3.6, -4 }, lag = i * 0.3 }
  idle["iris" .. i] = { x = { 0, 0, 0.6, 0.05 * s, 1.4, 0.05 * s, 1.6, -0.05, 2.6, -0.04, 2.9, 0, 3.6, 0 },
    lag = i * 0.35 }
  -- All at once, and wide.
  click["eye" .. i] = { scale = { 0, 1, 0.12, 1.1, "OutQuad", 1.6, 1.06, 2, 1 }, rotation = { 0, 0, 0.12, 0, 2, 0 } }
  click["iris" .. i] = { x = { 0, 0, 0.1, 0, 2, 0 }, y = { 0, 0, 0.1, -0.02, 1.7, -0.02, 2, 0 },
    scale = { 0, 1, 0.1, 0.7, "OutQuad", 0.5, 1.2, 1.7, 1.2, 2, 1 } }
end
return {
  parameters = { "Click" },
  states = { Idle = { tag = "Idle", loop = true, clip = { length = 3.6, tracks = idle } },
    Click = { clip = { length = 2, tracks = click } } },
  transitions = { { on = "Click", to = "Click", blend = 0.08 }, { from = "Click", to = "Idle", blend = 0.4 } },
}
