-- A computer with a face and a crocheted cover. It likes visitors.
local talk = "TheTimeTraveler/Night4/CastleTower/ControlRoom/Computer"
local faces = { "face0", "face1", "face2", "face3", "face4", "face5" }
local all = table.concat(faces, " ")
local squares = {}
for i = 1, 24 do squares[i] = "square" .. i * 7 % 25 end  -- all of them, in no order that one sees
squares = table.concat(squares, " ")

-- It takes on a face as it takes a picture: in squares.
local function change(face)
  return ([[
    PlayOneShot('aiChangeFace')
    each 0.03 Appear('%s', 0.05)
    wait 0.2
    Vanish('%s', 0) Appear('%s', 0)
    each 0.04 Vanish('%s', 0.1)
  ]]):format(squares, all, face, squares)
end
local changes = {}
for i, face in ipairs(faces) do changes[i] = change(face) end

-- To the left, to the right, four times, exactly in time and with great seriousness.
local tilts = ([[
  Turn('FACE', -10, 0) Turn('cover', -2, 0.1) Shift('vase', 0.05, 0, 0.1)
  wait 0.47
  Turn('FACE', 10, 0) Turn('cover', 2, 0.1) Shift('vase', -0.05, 0, 0.1)
  wait 0.47
]]):rep(4) .. "Turn('FACE cover', 0, 0)"
local sways = ([[
  Shift('FACE', 0.1, -0.03, 0.12)
  wait 0.12
  Shift('FACE', -0.1, 0.03, 0.23)
  wait 0.35
]]):rep(8)
local function dance(steps)
  return "PlayOneShot('aiDance')\nwait 0.2\nInsertBGM('controlRoomBGM')\n" .. steps:gsub("FACE", all)
end

return include "places/place.lua" ("regions/castle/tower/CastleTowerControlRoom", {
  place = "Location/CastleTowerControlRoom",
  isClear = true,
  cast = { always = "Guganza" },
  saves = "bottle",
  taps = { computer = talk, button = talk },
  functions = {
    ChangeMonitors = [[
      wait 7
      Vanish('monitor0', 0) Appear('monitor1', 0)
      wait 7
      Vanish('monitor1', 0) Appear('monitor2', 0)
      wait 7
      Vanish('monitor2', 0) Appear('monitor3', 0)
      wait 7
      Vanish('monitor3', 0) Appear('monitor0', 0)
      again
    ]],
    SetAIPanelActive = {
      on = ([[
        PlayOneShot('aiStart') Shift('cover vase', 0, 0.22, 0.6) Appear('greenScreen', 0.4) Appear('%s', 0)
        wait 1
        Appear('face0', 0)
        each 0.1 Vanish('%s', 0.2)
      ]]):format(squares, squares),
      off = ([[
        RemoveInsertedBGM() Shift('cover vase', 0, -0.22, 0.4) Vanish('%s greenScreen %s', 0.3)
      ]]):format(all, squares),
    },
    ChangeAIFace = changes,
    SetAIDance = { (dance(tilts)), (dance(sways)) },
    SetBinaryImageActive = {
      on = ("PlayOneShot('dialing') Appear('%s', 0) Appear('binaryImage', 0)\neach 0.12 Vanish('%s', 0.3)"):format(squares, squares),
      off = "Vanish('binaryImage', 0)",
    },
    -- Half a second of nothing, and next door something as heavy as a church is moved.
    PressButton = [[
      Shift('button', 0, -0.03, 0.1) PlayOneShot('MenuClick')
      wait 0.2
      Shift('button', 0, 0.03, 0.2)
      wait 0.5
      PlayOneShot('doorHudeOpen') Shake(0.01, 1)
    ]],
  },
  rules = {
    { hide = all .. " greenScreen monitor1 monitor2 monitor3" },
    { run = "ChangeMonitors()" },
  },
  backward = { to = "CastleTowerStairs", door = "doorMediumClose" },
  leaving = "stepConcrete",
})
