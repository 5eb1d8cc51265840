-- A door in a door in a door, alone on a dark sea, with a line of light under it.
local here = "regions/dreams/TheGate"
local sheet = include("screen/sheets.lua") (here)
local opens = 32  -- seconds, as `MoveToHome` waits

-- The smallest leaf opens first; each turns on its left side and lets more light through, and something else stands up
-- by the house.
local open, events = {}, { 0.4, call("TheGateAnimationTrigger.PlayRewindSound") }
for i = 7, 1, -1 do
  local from = 2.5 + (7 - i) * 3.4
  open["door" .. i] = { scale = { 0, 1, from, 1, from + 2.4, { 0.04, 1, 1 }, "InOutSine" },
    alpha = { 0, 1, from + 2.2, 1, from + 2.5, 0 } }
  open["home" .. i] = { scaleY = { 0, 0.02, from + 1.2, 0.02, from + 2, 1, "OutBack" },
    alpha = { 0, 0, from + 1.2, 0, from + 1.5, 1 } }
  events[#events + 1], events[#events + 2] = from, call("TheGateAnimationTrigger.GateOpen")
end
open.lineOfLight = { alpha = { 0, 1, 21, 1, 25, 0 } }

local knock = {
  bell = { rotation = { 0, 0, 0.12, 24, 0.5, -18, 0.95, 12, 1.5, -6, 2.2, 0 } },
  lineOfLight = { scale = { 0, 1, 0.15, { 1.05, 1.9, 1 }, 1.6, 1 } },
}
for i = 1, 7 do knock["door" .. i] = { scale = { 0, 1, 0.1, { 0.97, 1.01, 1 }, 0.3, { 1.01, 1, 1 }, 0.7, 1 } } end

local parts = { sheet "bell", sheet "lineOfLight" }
for i = 1, 7 do
  parts[#parts + 1] = sheet("door" .. i)
  parts[#parts + 1] = sheet("home" .. i)
end

return include "places/place.lua" (here, {
  isClear = true,
  hasBook = false,  -- whoever comes here is asleep
  air = "gateAmb",
  cast = { always = "Aelred" },
  dress = include "regions/sea/tide.lua" (here),
  objects = {
    {
      name = "Gate",
      UILogicTheGate = { rootAnimator = "Gate", threshold = "gateLight" },
      TheGateAnimationTrigger = {},
      Animator = {
        rig = {
          parameters = { "OpenGate", "Ring" },
          first = "Shut",
          states = {
            Shut = { loop = true, clip = { length = 1, tracks = { bell = { rotation = 0 } } } },
            Ring = { clip = { length = 2.2, tracks = knock } },
            Open = { clip = { length = opens, tracks = open, events = events } },
          },
          transitions = { { on = "Ring", to = "Ring" }, { from = "Ring", to = "Shut", ended = true },
            { on = "OpenGate", to = "Open" } },
        },
      },
      children = parts,
    },
  },
  fades = { SetCandle = "candle" },
  -- Between the knocks it is dark behind the door.
  functions = { KnockBack = [[
    PlayOneShot('knocksBack')
    wait 0.25
    Vanish('lineOfLight', 0.1)
    wait 0.47
    Appear('lineOfLight', 0)
    wait 0.25
    Vanish('lineOfLight', 0.1)
    wait 0.47
    Appear('lineOfLight', 0)
    wait 0.25
    Vanish('lineOfLight', 0.1)
    wait 1.4
    Appear('lineOfLight', 1)
  ]] },
  rules = {
    { when = "Bool('TheMainStory.TheTimeTraveler.IsGateToAnotherWorldOpend')", talk = "Dream/TheGate/Open" },
    { when = "not Bool('TheMainStory.TheTimeTraveler.IsGateToAnotherWorldOpend')", talk = "Dream/TheGate/NotOpend" },
  },
})
