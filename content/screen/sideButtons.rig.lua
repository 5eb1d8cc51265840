-- Slides in from the left, taps the buttons there until the player has done so, and goes.
local function shown(alpha, tracks)
  tracks["."] = { alpha = alpha }
  return { loop = true, clip = { length = 1.2, tracks = tracks } }
end
return {
  parameters = { "SideButtonsOn", "SideButtonTapped", "SideButtonsOff" },
  first = "Off",
  states = {
    Off = shown(0, { Strip = { x = -80 }, Place = { alpha = 0 } }),
    On = shown(1, {
      Strip = { x = 0 }, Place = { alpha = 1 },
      ["Place/Hand"] = { x = { 0, 0, 0.5, -34, 0.65, -34, 1.2, 0 }, y = { 0, 0, 0.5, 20, 0.65, 20, 1.2, 0 } },
      ["Place/Ring"] = { scale = { 0, 1, 0.5, 0.94, 0.75, 1.16, 1.2, 1 } },
    }),
    Read = shown(1, { Strip = { x = 0 }, Place = { alpha = 0 } }),
  },
  transitions = {
    { on = "SideButtonsOn", to = "On", blend = 0.35 },
    { on = "SideButtonTapped", to = "Read", blend = 0.35 },
    { on = "SideButtonsOff", to = "Off", blend = 0.35 },
  },
}
