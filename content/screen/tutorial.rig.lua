-- The hints: a hand that cuts, one that points at the book, one that presses an arrow, one that taps at the side.
local function hint(group, length, tracks, strike)
  for _, other in ipairs { "Slice", "Menu", "Control" } do tracks[other] = { alpha = other == group and 1 or 0 } end
  return {
    clip = {
      length = length,
      tracks = tracks,
      events = strike and { strike, call(group, "TutorialHandAnimation.PlayClickPS") },
    },
    loop = true,
  }
end

local bob = { 0, 0, 0.45, 1, 0.6, 1, 1.1, 0 }
local function towards(x, y)
  local function way(far)
    local keys = {}
    for i = 1, #bob, 2 do keys[i], keys[i + 1] = bob[i], bob[i + 1] * far end
    return keys
  end
  return { x = way(x), y = way(y) }
end
local pulse = { scale = { 0, 1, 0.45, 0.94, 0.7, 1.16, 1.1, 1 } }

return {
  parameters = {
    "Tutorial_Slice", "Tutorial_Slice_Off", "Tutorial_MenuButton", "Tutorial_Control", "Tutorial_Control_Off",
  },
  first = "Off",
  states = {
    Off = hint(nil, 1, {}),
    Slice = hint("Slice", 2.6, {
      ["Slice/Place/Hand"] = { x = { 0, -150, 0.5, -150, 0.95, 165, 2.1, 165, 2.6, -150 },
        y = { 0, -98, 0.5, -98, 0.95, 107, 2.1, 107, 2.6, -98 },
        alpha = { 0, 0, 0.3, 1, 1.5, 1, 1.9, 0, 2.6, 0 } },
      ["Slice/Place/Cut"] = {
        alpha = { 0, 0, 0.7, 0, 0.9, 1, 1.3, 1, 1.8, 0, 2.6, 0 },
        scale = { 0, 0.4, 0.7, 0.4, 0.95, 0.78, 2.6, 0.78 },
      },
    }),
    Menu = hint("Menu", 1.1, { ["Menu/Hand"] = towards(26, 34), ["Menu/Ring"] = pulse }, 0.5),
    Control = hint("Control", 1.1, { ["Control/Place/Hand"] = towards(-16, 30), ["Control/Place/Ring"] = pulse }, 0.5),
  },
  transitions = {
    { on = "Tutorial_Slice_Off", to = "Off", blend = 0.3 },
    { on = "Tutorial_Control_Off", to = "Off", blend = 0.3 },
    { on = "Tutorial_Slice", to = "Slice", blend = 0.3 },
    { on = "Tutorial_MenuButton", to = "Menu", blend = 0.3 },
    { on = "Tutorial_Control", to = "Control", blend = 0.3 },
  },
}
