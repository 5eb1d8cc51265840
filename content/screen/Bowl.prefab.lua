-- A singing bowl. A tap sends the stick round its rim.
local u = 0.00481
local round = {}
for i = 0, 8 do
  local turn = i * math.pi / 4
  round[#round + 1] = { i * 0.28, { (math.cos(turn) - 1) * 70 * u, -math.sin(turn) * 14 * u, 0 }, "Linear" }
end
return {
  name = "Bowl",
  children = { { name = "Cushion", picture = "screen/props#cushion", position = { 0, 0, 0 },
    BowlAndStick = { rootAnimator = "Cushion" },
  Animator = { rig = { parameters = { "Spin" },
    states = {
      Idle = { clip = { length = 1, tracks = {} } },
      Spin = {
        clip = {
          length = 2.24,
          tracks = { Stick = { position = round }, Rim = { rotation = { 0, 0, 0.1, 1.2, 0.2, -1.2, 0.3, 0 } } },
        },
      },
    },
    transitions = { { on = "Spin", to = "Spin" }, { from = "Spin", to = "Idle", blend = 0.2 } } } },
  children = {
    {
      name = "Rim",
      picture = "screen/props#bowl",
      position = { 0, 30 * u, -0.001 },
      Collider2D = { fit = "bounds", isTrigger = true },
      Tap = call("Cushion", "BowlAndStick.SpinStick"),
    },
    { name = "Stick", picture = "screen/props#stick", position = { 76 * u, 104 * u, -0.002 } },
  }, } },
}
