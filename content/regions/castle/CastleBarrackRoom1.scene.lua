-- The room of the last waiter. One brick is loose, and behind it is the pigeon's pillow.
local talks = "SideQuests/TinasQuest/CastleBarrackRoom1/"
local close = "regions/castle/CastleBarrackRoom1CloseUps#"
local function title(text) return { text, 640, 565, width = 460, size = 46 } end

return include "regions/castle/room.lua" ("CastleBarrackRoom1", {
  leaving = "stepStone",
  cast = { always = "Guganza" },
  chalk = { wallBrick = false, hole = false },
  taps = {
    wallBrick = talks .. "Wall", hole = talks .. "Wall",
    waiters = "Castle/Barrack/Waiters",
    caterpillarMenu = talks .. "Menus", lionsMenu = talks .. "Menus", roastPigMenu = talks .. "Menus",
  },
  objects = { { name = "brickBelow", active = false, picture = "regions/castle/CastleBarrackRoom1#wallBrick" }, {
    name = "WallBrickDust", active = false, position = { 1.95, 0.22, 5.5 },
    ParticleSystem = {
      pictures = { "screen/motes#mote" }, burst = 26, rate = 0, looping = false, duration = 0.1, shape = "box",
      extent = { 0.7, 0.25 },
      angle = 270, spread = 70, speed = { 0.05, 0.5 }, life = { 1, 2.4 }, size = { 0.04, 0.12 }, gravity = 0.1,
      colors = { "#c8ccdc", "#a8a4b8" }, colorOverLife = { "#ffffff00", "#ffffffb0", "#ffffff00" },
    },
  } },
  backward = { to = "CastleBarrack", door = "doorSmallClose" },
  dress = { eye = { KeepsAnEye = { reach = 0.03 } } },
  cards = {
    SetPeekHole = close .. "peekHole", SetGuganzaInHole = close .. "guganzaInHole",
    SetCaterpillarEatenPanel = { close .. "caterpillarEatenPanel", signs = { title "Castle/MenuCaterpillar" } },
    SetLionEatingPanel = { close .. "lionsEatingPanel", signs = { title "Castle/MenuLions" } },
    SetRoastedPigActive = { close .. "roastedPigPanel", signs = {
      { "Castle/Tomorrow", 640, 196, width = 240, size = 38 }, { "Castle/MenuPig", 528, 564, width = 200, size = 46 },
      { "Castle/MenuPigeon", 748, 562, width = 200, size = 54, ink = "#b8203c", turn = 4 },
    } },
  },
  reads = { DarkBloodDiseaseStudy1 = "CastleBarrackRoom1/DarkBloodDiseaseStudy1" },
  rules = { { run = "Blink()" }, {
    when = "Bool('SideQuests.TinasQuest.CastleBarrackRoom1.Wall')", hide = "wallBrick", show = "brickBelow",
    run = "Shift('brickBelow', 0.4, -2.55, 0) Turn('brickBelow', 4, 0)",
  } },
  functions = {
    Blink = "wait 4\nStretch('eye', 1, 0.1, 0.07)\nwait 0.14\nStretch('eye', 1, 1, 0.1)\nagain",
    PlayMoveBrick = "PlayOneShot('moveBrick')",
    PlayWallBrickDust = "Appear('WallBrickDust', 0)",
    -- Pushed out from behind, as it seems, and it lies on the floor.
    SetWallBrick = {
      on = "Appear('wallBrick', 0)",
      off = [[
        Stretch('wallBrick', 1.08, 1.08, 0.3)
        wait 0.7
        Throw('wallBrick', 0.4, -2.55, 0.6) Turn('wallBrick', 4, 0.6)
        wait 0.6
        PlayOneShot('landedMetal') Turn('paper', -7, 0.8) Swing('waiters', 4, 3)
      ]],
    },
  },
})
