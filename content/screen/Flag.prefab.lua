-- A flag on its pole, four strips that hang on each other.
local u = 0.00481
local function strip(i, operation, child)
  return { name = "Flag" .. i, picture = "screen/props#flag" .. i, position = i == 1 and { 6 * u, 216 * u, -0.001 } or { 60 * u, 5 * u, -0.001 },
    Collider2D = { fit = "bounds", isTrigger = true }, Tap = call("Flag", "FlagController." .. operation), children = { child } }
end
return {
  name = "Flag", picture = "screen/props#pole", Animator = { rig = "screen/flag" }, FlagController = { rootAnimator = "Flag" },
  children = { strip(1, "TriggerLeft", strip(2, "TriggerMid", strip(3, "TriggerMid", strip(4, "TriggerRight")))) },
}
