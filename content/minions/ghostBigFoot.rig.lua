-- How the foot breaks through the ceiling, looks for somebody, stamps, and goes again. The hole stays until "Mend".
local function toes(tracks, keys)
  for i = 1, 5 do tracks["toe" .. i] = { rotation = keys(i) } end
  return tracks
end
local above, hole = 4, 0.2
return {
  first = "Above",
  parameters = { "Attack", "Mend" },
  states = {
    Above = { loop = true, clip = { length = 1, tracks = { leg = { y = above }, boards = { y = 2 },
      shadow = { scale = 0.01 } } } },
    Broken = { loop = true, clip = { length = 1, tracks = { leg = { y = above }, boards = { y = hole },
      shadow = { scale = 0.01 } } } },
    Attack = { clip = {
      length = 3.6,
      tracks = toes({
        boards = { y = { 0, 2, 0.12, 2, 0.24, 0, "OutBack", 3.1, 0, 3.5, hole },
          rotation = { 0, 0, 0.24, 3, 0.4, -2, 0.6, 0 } },
        leg = {
          y = { 0, above, 0.1, above, 0.4, 1.7, "OutCubic", 1, 1.5, 1.46, 1.75, 1.6, -0.12,
            "InQuad", 1.75, 0, 2.5, 0, 3.3, above },
          rotation = { 0, 0, 0.5, 3, 0.9, -4, 1.3, 2, 1.5, 0 },
          scale = { 0, 1, 1.46, 1, 1.6, 1.35, "InQuad", 2.5, 1.3, 3.3, 1 },
        },
        foot = { rotation = { 0, 0, 0.6, 9, 1.1, -7, 1.46, 12, 1.6, 0 } },
        tag = { rotation = { 0, 0, 0.5, 34, 0.8, -26, 1.1, 18, 1.4, -12, 1.6, 60, 1.9, -46, 2.2, 30, 2.5, -16, 3, 0 } },
        shadow = { scale = { 0, 0.01, 0.4, 0.4, 1.46, 1.1, 1.6, 1.5, 2.5, 1.5, 3.2, 0.01 } },
      }, function(i) return { 0, 0, 0.7, 0, 1.1, (3 - i) * -9, 1.46, (3 - i) * -11, 1.6, 0, 3.6, 0 } end),
      events = { 1, call("ShowIncomingAttack"), 1.6, call("AttackPlayer") },
    } },
  },
  transitions = { { on = "Attack", to = "Attack" }, { from = "Attack", to = "Broken" },
    { on = "Mend", from = "Broken", to = "Above", blend = 0.5 } },
}
