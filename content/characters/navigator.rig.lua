-- The navigator hovers and looks about; angry, it stares and trembles; broken, it lies on its side and twitches.
local function flaps(seconds, power)
  local left, right = {}, {}
  for i = 0, math.floor(seconds / 0.12 + 0.5) do
    local turn = i % 2 == 0 and 12 or -26 * power
    for _, v in ipairs { i * 0.12, turn } do left[#left + 1] = v end
    for _, v in ipairs { i * 0.12, -turn } do right[#right + 1] = v end
  end
  return { wingLeft = { rotation = left }, wingRight = { rotation = right } }
end

return {
  parameters = { "Broken", Angry = false },
  states = {
    Idle = {
      clip = {
        length = 3.6,
        tracks = flaps(3.6, 1),
        events = {
          0.02, call("NavigatorNPC.SetToNormal"), 0.4, call("NavigatorNPC.MoveEye"), 2.1, call("NavigatorNPC.MoveEye"),
        },
      },
      loop = true,
    },
    Angry = {
      clip = { length = 1.2, tracks = flaps(1.2, 1.7), events = { 0.02, call("NavigatorNPC.SetAngry") } },
      loop = true,
    },
    Broken = {
      clip = {
        length = 2.4,
        tracks = {
          wingLeft = { rotation = { 0, 60, 1.1, 66, 1.2, 40, 1.35, 66, 2.4, 60 } },
          wingRight = { rotation = { 0, -78, 2.4, -78 } },
          beak = { rotation = { 0, 24 } },
        },
        events = { 0.02, call("NavigatorNPC.SetAngry") },  -- the eye stays narrow
      },
      loop = true,
    },
  },
  transitions = {
    { from = "Idle", to = "Angry", on = "Angry", blend = 0.2 },
    { from = "Angry", to = "Idle", off = "Angry", blend = 0.2 },
    { on = "Broken", to = "Broken", blend = 0.15 },
  },
}
