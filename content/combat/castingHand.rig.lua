-- The left hand: a fist that waits, five fingers with lightning between them, a throw.
local unit = 2 * math.tan(math.rad(30)) * 3 / 720
local fingers = { ownLittle = 14, ownRing = 5, ownMiddle = -2, ownIndex = -10, ownThumb = -14 }

-- The open hand with the orb, where `arm` takes it. The fist is somewhere else.
local function open(arm, o)
  local tracks = {
    ownLeftArm = arm,
    ownLeftFist = { active = false },
    ownCastingOrb = { active = o.light, scale = o.orb, rotation = o.turn },
    ownCastingOrbGlow = { active = o.light, scale = o.orb },
    ownCastingLightning = {
      active = o.light,
      scale = o.crackle,
      rotation = o.turn and { 0, 0, 0.3, 70, 0.6, 140, 0.9, 220, 1.2, 360 },
    },
  }
  for name, turn in pairs(fingers) do tracks[name] = { active = true, rotation = turn } end
  return tracks
end

local x, y, turn = 290 * unit, 30 * unit, 40
local up = { x = x, y = { 0, y, 0.6, y + 0.03, 1.2, y }, rotation = { 0, turn, 0.6, turn + 1.5, 1.2, turn } }
local flicker = { 0, 1, 0.1, 0.82, 0.2, 1.08, 0.35, 0.9, 0.5, 1.1, 0.7, 0.85, 0.9, 1.05, 1.2, 1 }

return {
  parameters = { "Casting", "Release", "CancelCasting", IsBlock = false },
  states = {
    Idle = { loop = true, clip = { length = 3.4, tracks = {
      ownLeftArm = { y = { 0, 0, 1.7, -0.016, 3.4, 0 }, rotation = { 0, 0, 1.7, -0.8, 3.4, 0 } },
    } } },
    -- Already in its first frame the hand is open and on its way.
    Cast = { tag = "CastingBlock", clip = {
      length = 0.22,
      tracks = open(
        {
          x = { 0, x * 0.3, 0.2, x, "OutCubic" },
          y = { 0, y * 0.3, 0.2, y, "OutCubic" },
          rotation = { 0, turn * 0.3, 0.2, turn, "OutBack" },
        },
        { light = true, orb = { 0, 0.35, 0.22, 1, "OutBack" }, crackle = { 0, 0.3, 0.22, 1 } }
      ),
      events = { 0, call("StartCasting") },
    } },
    Held = { tag = "CastingBlock", loop = true, clip = {
      length = 1.2,
      tracks = open(up, {
        light = true,
        orb = { 0, 1, 0.3, 1.07, 0.6, 0.96, 0.9, 1.05, 1.2, 1 },
        crackle = flicker,
        turn = { 0, 0, 1.2, 40, "Linear" },
      }),
    } },
    -- Who blocks while he casts spreads the light before him.
    Shield = { tag = "CastingBlock", loop = true, leave = { call("HideLightingBlock") }, clip = {
      length = 1.2,
      tracks = open(
        { x = x + 0.35, y = { 0, y + 0.12, 0.6, y + 0.15, 1.2, y + 0.12 }, rotation = turn - 8 },
        { light = true, orb = 0.7, crackle = flicker }
      ),
      events = { 0, call("ShowLightingBlock") },
    } },
    Throw = { clip = {
      length = 0.5,
      tracks = open(
        {
          x = { 0, x + 0.08, 0.06, x + 0.2, 0.2, x + 0.14, 0.5, 0, "InOutSine" },
          y = { 0, y + 0.08, 0.06, y + 0.2, 0.2, y + 0.12, 0.5, -0.5, "InOutSine" },
          rotation = { 0, turn - 18, 0.06, turn - 30, 0.2, turn - 24, 0.5, 0 },
          scale = { 0, 1.05, 0.06, 1.12, 0.5, 1 },
        },
        { light = { 0, true, 0.1, false }, orb = { 0, 1.15, 0.1, 0.2 }, crackle = { 0, 1.1, 0.1, 0.6 } }
      ),
      events = { 0, call("ReleaseLightingStrike"), 0.45, call("StopCasting") },
    } },
    Cancel = { clip = {
      length = 0.4,
      tracks = open(
        { x = { 0, x, 0.4, 0 }, y = { 0, y, 0.4, 0 }, rotation = { 0, turn, 0.4, 0 } },
        { light = { 0, true, 0.3, false }, orb = { 0, 1, 0.3, 0.1 }, crackle = { 0, 0.5, 0.3, 0.1 } }
      ),
      events = { 0, call("StopCastingSound"), 0.35, call("StopCasting") },
    } },
  },
  transitions = {
    { on = "Casting", to = "Cast" },
    { from = "Cast", on = "Release", to = "Throw" },
    { from = "Held", on = "Release", to = "Throw" },
    { from = "Shield", on = "Release", to = "Throw" },
    { from = "Cast", on = "CancelCasting", to = "Cancel" },
    { from = "Held", on = "CancelCasting", to = "Cancel" },
    { from = "Shield", on = "CancelCasting", to = "Cancel" },
    { from = "Held", on = "IsBlock", to = "Shield", blend = 0.1 },
    { from = "Shield", off = "IsBlock", to = "Held", blend = 0.1 },
    { from = "Cast", to = "Held" },
    { from = "Throw", to = "Idle", blend = 0.15 },
    { from = "Cancel", to = "Idle", blend = 0.15 },
  },
}
