-- A flag on its pole, four strips that hang on each other.
-- (What its parts call lies inside, so that a scene may have several and name them as it likes.)
local u = 0.00481
local function strip(i, operation, child)
  return {
    name = "Flag" .. i, picture = "screen/props#flag" .. i,
    position = i == 1 and { 6 * u, 216 * u, -0.001 } or { 60 * u, 5 * u, -0.001 },
    Collider2D = { fit = "bounds", isTrigger = true },
    Tap = { call("Staff", "FlagController." .. operation), call("Staff", "SoundEmitter.Play") },
    children = { child },
  }
end

return {
  name = "Flag",
  children = { {
    name = "Staff", picture = "screen/props#pole", position = { 0, 0, 0 },
    Animator = { rig = "screen/flag" }, FlagController = { rootAnimator = "Staff" },
    SoundEmitter = { event = "touchedCloth" },
    children = { strip(1, "TriggerLeft", strip(2, "TriggerMid", strip(3, "TriggerMid", strip(4, "TriggerRight")))) },
  } },
}
