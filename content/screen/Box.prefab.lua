-- A paper box whose flaps jump up where it is touched.
local u = 0.00481
local function flap(name, x, operation)
  return {
    name = name,
    picture = "screen/props#" .. name,
    position = { x * u, 100 * u, -0.001 },
    Collider2D = { fit = "bounds", isTrigger = true },
    Tap = call("Carton", "PaperBox." .. operation),
  }
end
local function jump(part, degrees)
  return {
    clip = {
      length = 0.9,
      tracks = {
        [part] = { rotation = { 0, 0, 0.12, degrees, "OutCubic", 0.9, 0, "OutBounce" } },
        ["."] = { rotation = { 0, 0, 0.1, degrees * 0.05, 0.3, 0 } },
      },
    },
  }
end
return {
  name = "Box",
  children = { { name = "Carton", picture = "screen/props#box", position = { 0, 0, 0 },
    PaperBox = { rootAnimator = "Carton" },
  Animator = { rig = { parameters = { "TouchLeft", "TouchRight" },
    states = { Idle = { clip = { length = 1, tracks = {} } }, Left = jump("flapLeft", 70),
      Right = jump("flapRight", -70) },
    transitions = { { on = "TouchLeft", to = "Left" }, { on = "TouchRight", to = "Right" },
      { from = "Left", to = "Idle" }, { from = "Right", to = "Idle" } } } },
  children = { flap("flapLeft", -68, "TriggerLeft"), flap("flapRight", 68, "TriggerRight") }, } },
}
