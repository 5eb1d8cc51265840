-- A stone face that has been waiting with its mouth open. With its eyes back it smiles, and one can walk up its teeth.
local here = "regions/mistForest/middle/MistForestMiddleMaze4"
local talk = "VedOvidIrezav/Day4/MistForestMiddle/"
local forest = "Int('TheMainStory.VedOvidIrezav')"
local isRisen = forest .. " >= 2100"
local allIn = "Bool('MistForest.Socket1Filled') and Bool('MistForest.Socket2Filled') and Bool('MistForest.Socket3Filled')"
local isReady = allIn .. " and " .. forest .. " < 2100"

local rules = {
  { when = isRisen, show = "stair stair2 stair3 stair4 stair5", follows = true },
  { when = isRisen, show = "Gaze", follows = true },
  { when = isRisen, hide = "wayRight", run = "Stretch('cyclops', 1.02, 1, 0)" },
  { when = forest .. " <= 1649", talk = talk .. "MistForestMiddleMaze4" },
  { when = isReady, talk = talk .. "MistForestMiddleMaze4/AfterFillingSockets" },
}
local doors, dress = { wayRight = { to = "MistForestMiddleBattle4" } },
  { cyclops = { SoundEmitter = { event = "earthquake" } } }
for i = 1, 5 do
  local row = i == 1 and "stair" or "stair" .. i
  doors[row], dress[row] = { to = "MistForestMiddleMazeTreeHeart", when = isRisen }, { active = false }
end
for i = 1, 3 do
  local filled, eye = ("Bool('MistForest.Socket%dFilled')"):format(i), "eyeInSocket" .. i
  dress[eye] = { active = false }
  -- It comes from where all three are counted, rolls once, and looks for its owner.
  doors["eyeSocket" .. i] = {
    { when = ("Bool('MistForest.isAcquiredEye%d') and not %s"):format(i, filled), run = ([[
      Vanish('Find%d', 0.2) SlideIn('%s', -4, 2.4, 0.7) Turn('%s', 360, 0.7)
      wait 0.7
      PlayOneShot('hitFlesh') Talk('%sSocket%d')
    ]]):format(i, eye, eye, talk, i) },
    { talk = talk .. "Socket" .. i },
  }
  rules[#rules + 1] = { when = filled .. " and not (" .. isRisen .. ")", show = eye, follows = true }
end

-- From then on they follow one's finger, a little late.
local gaze = { name = "Gaze", active = false, children = {} }
for i = 1, 3 do
  gaze.children[i] = { name = "gaze" .. i, picture = here .. "#eyeInSocket" .. i,
    KeepsAnEye = { reach = 0.1, haste = 3 } }
end

-- Row after row comes up behind the one before it, and each is a note.
local rises = [[
  Shake(0.01, 4) PlayOneShot('murderRoomEarthquake') Stretch('wayRight', 0.04, 1, 1)
  wait 0.6
  SlideIn('stair', 0, -0.42, 0.35) PlayOneShot('Do')
  wait 0.4
  Vanish('wayRight', 0)
  wait 0.2
  SlideIn('stair2', 0, -0.42, 0.35) PlayOneShot('Re')
  wait 0.6
  SlideIn('stair3', 0, -0.42, 0.35) PlayOneShot('Mi')
  wait 0.6
  SlideIn('stair4', 0, -0.42, 0.35) PlayOneShot('Fa')
  wait 0.6
  SlideIn('stair5', 0, -0.42, 0.35) PlayOneShot('So')
  wait 0.4
  Stretch('cyclops', 1.02, 1, 0.6)
]]

return include "places/place.lua" (here, {
  air = "mistHighAmb",
  place = "Location/MistForestMiddleMaze4",
  isClear = true,
  cast = { always = "Gale Guganza Joe" },
  finds = include "regions/mistForest/middle/finds.lua".eyes,
  taps = { cyclops = talk .. "Cyclops" },
  chalk = {
    wayRight = { 1110, 600, 150, depth = 5.9 }, eyeSocket1 = false, eyeSocket2 = false, eyeSocket3 = false,
    -- The stairs end in the circle round the face (`cyclops`).
    stair = false, stair2 = false, stair3 = false, stair4 = false, stair5 = false,
  },
  doors = doors, dress = dress, rules = rules,
  functions = {
    -- Up on its nose. It draws a breath, and he is somewhere else.
    Boing = "CameraBoing() PlayOneShot('boing') SlideIn('GuganzaHere', 0.6, 5, 0.45)",
    SandDrop = [[
      Stretch('cyclops', 1.015, 1.03, 0.45)
      wait 0.5
      Stretch('cyclops', 1, 1, 0.08) Shake(0.01, 2.5) PlayOneShot('earthquake')
      Appear('Sneeze', 0) Stretch('sand', 1.3, 1, 0.15)
      SlideOut('GuganzaHere', 4, 5, 0.6) Turn('GuganzaHere', -300, 0.6)
      wait 1.5
      Stretch('sand', 1, 1, 2)
    ]],
    RiseStair = rises,
    RiseStairIfReady = ("if %s then Talk('%sMistForestMiddleMaze4/AfterFillingSockets') end"):format(isReady, talk),
  },
  people = { { "Guganza", feet = { 612, 313 }, depth = 5, size = 0.126, waits = true } },
  objects = { gaze, { name = "Sneeze", active = false, position = { -0.4, -0.9, 4.7 }, ParticleSystem = {
    pictures = { "screen/motes#mote" }, burst = 90, duration = 0.25, shape = "circle", extent = { 1.3, 0.2 },
    angle = -90, spread = 110, speed = { 1, 4.5 }, gravity = 0.5,
    life = { 0.8, 2 }, size = { 0.05, 0.2 }, colors = { "#ffe4a4", "#e8b868", "#c8905a" }, sizeOverLife = { 1, 1, 0 },
  } } },
  backward = "MistForestMiddleMaze2",
  leaving = "stepWood",
})
