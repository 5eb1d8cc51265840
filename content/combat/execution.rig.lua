-- The finishing move: he takes the blade in both hands, lightning gathers in it, and two strokes go through the whole
-- picture. The boss has the last word.
--
-- The picture leaps nearer with the first stroke, so it draws back as he bursts. If it did so later, through the flying
-- scraps, it would flicker beyond what sensitive eyes bear.
local function cut(at)
  return {
    active = { 0, false, at, true, at + 0.16, false },
    scale = { at, 0.3, at + 0.05, 1, "OutCubic", at + 0.16, 1.1 },
  }
end
local both = { active = { 0, true, 1.5, false } }
return {
  parameters = { "Execution" },
  states = {
    Idle = {},
    Execution = { clip = {
      length = 4.4,
      tracks = {
        FirstStroke = cut(1), SecondStroke = cut(1.12), ownSecondHand = both, ownSecondFingers = both,
        FinishingLight = {
          active = { 0, false, 0.3, true, 1.4, false },
          alpha = { 0.3, 0.1, 0.45, 0.8, 0.5, 0.4, 0.6, 1, 0.66, 0.6, 0.75, 1, 0.8, 0.7, 0.95, 1, 1.2, 1, 1.4, 0 },
        },
      },
      events = {
        0, { call("BeforeStartExecution"), call("Take", "raised") },
        0.3, call("StartExecution"),
        1.0, { call("CameraZoomInShake"), call("TimeSlow"), call("Stroke", 2.4, 1.5, -2.2, -1) },
        1.06, call("TimeNormal"),
        1.12, call("Stroke", -2.4, 1.5, 2.2, -1),
        1.14, call("CallExecution"),
        1.2, call("Take", "low"),
        2.2, call("Free"),
        3, call("EndExecution"),
        4.2, call("LastWord"),
      },
    } },
  },
  transitions = { { on = "Execution", to = "Execution" }, { from = "Execution", to = "Idle" } },
}
