-- The raised blade: the hand behind it is open until a blow has been caught, then it holds tight. After a fight the
-- blade goes home.
local unit = 2 * math.tan(math.rad(30)) * 3 / 720
local function fingers(isTight)
  return { ownBlockFingers = { active = not isTight }, ownBlockFingersTight = { active = isTight } }
end

-- How far the blade's way into the scabbard has gone, in pixels to the left; it leads a little down.
local function into(pixels) return (-154 - pixels) * unit, (-38 - pixels * 0.3) * unit end
local outX, outY = into(-230)
local homeX, homeY = into(350)
local low = 1.9  -- under the picture

return {
  parameters = { "Sheathe", HoldTight = false },
  states = {
    Idle = { clip = { length = 0.1, tracks = fingers(false) } },
    Tight = { clip = { length = 0.1, tracks = fingers(true) } },
    Sheathe = { clip = {
      length = 1.15,
      tracks = {
        ownHandBlockObj = { active = false },
        Raised = {
          rotation = 14,
          scale = 0.885,
          x = { 0, outX, 0.3, outX, 0.62, homeX, "InOutSine" },
          y = {
            0, outY - 0.9, 0.26, outY, "OutCubic", 0.3, outY, 0.62, homeY, "InOutSine", 0.75, homeY, 1.15, homeY - low,
            "InQuad",
          },
        },
        Sheath = {
          active = true,
          y = { 0, -low, 0.26, 0, "OutCubic", 0.62, 0, 0.66, -0.05, 0.75, 0, 1.15, -low, "InQuad" },
        },
      },
    } },
  },
  transitions = {
    { on = "Sheathe", to = "Sheathe" },
    { from = "Idle", on = "HoldTight", to = "Tight" },
    { from = "Tight", off = "HoldTight", to = "Idle" },
  },
}
