-- The cliff. By the last post of the fence sits your own death and has kept the place beside it free.
local here = "regions/bloodMoon/BloodMoonToWindMill1_4"
local cliff = "TheTimeTraveler/BloodMoon/Cliff"
local feet = include "places/pixel.lua".at(940, 552, 5.4)
feet[3] = 0  -- its sheets stand in their own depth
local whistled = "Bool('TheMainStory.TheTimeTraveler.WhistledForDeath')"

local sheet = include "screen/sheets.lua" (here)

-- Each word plays its clip once; then it sits still again. After the jump nobody comes back. `others` are words for
-- what it hangs on.
local function acts(clips, stays, others)
  local rig = { parameters = others or {}, states = { Sits = { clip = { length = 1 } } }, transitions = {} }
  rig.first = "Sits"
  for name, clip in pairs(clips) do
    rig.parameters[#rig.parameters + 1] = name
    rig.states[name] = { clip = { length = clip.length, tracks = { ["."] = clip.tracks } } }
    rig.transitions[#rig.transitions + 1] = { on = name, to = name }
    if name ~= stays then rig.transitions[#rig.transitions + 1] = { from = name, to = "Sits" } end
  end
  return { rig = rig }
end

-- Over the edge in one black curve, without a sound.
local death = acts({
  LooksRound = { length = 1.6, tracks = { rotation = { 0, 0, 0.5, -3, 1.1, -3, 1.6, 0 } } },
  LooksOver = { length = 3, tracks = {
    rotation = { 0, 0, 0.5, 3, "InOutSine", 1.3, 3, 1.8, -3, "InOutSine", 2.6, -3, 3, 0 },
  } },
  Jumps = { length = 1.3, tracks = {
    rotation = { 0, 0, 0.4, 5, 0.55, -16, "OutQuad", 1.2, -58, "Linear" },
    scaleY = { 0, 1, 0.4, 0.8, 0.55, 1.12, "OutQuad", 1.2, 1, "Linear" },
    x = { 0, 0, 0.4, 0, 1.2, 3.6, "Linear" },
    y = { 0, 0, 0.4, 0, 0.72, 1.1, "OutQuad", 1.2, -4.8, "InQuad" },
  } },
}, "Jumps")
local beat = { 0, 0, 0.12, -26, 0.3, 6, 0.45, -22, 0.7, 0 }
local tail = acts({
  BeatsTwice = { length = 0.7, tracks = { rotation = beat } },
  BeatsThrice = { length = 1.05, tracks = {
    rotation = { 0, 0, 0.12, -26, 0.3, 6, 0.45, -24, 0.62, 6, 0.78, -20, 1.05, 0 },
  } },
}, nil, { "LooksRound", "LooksOver", "Jumps" })

return include "regions/bloodMoon/road.lua" ("BloodMoonToWindMill1_4", {
  isClear = true,
  chalk = { fence = false, lastPost = { 925, 568, 220, depth = 5.45 } },  -- round whoever sits there
  taps = { fence = cliff, lastPost = cliff },
  objects = {
    { name = "death", position = feet, Animator = death, children = {
      { name = "outline", position = { -feet[1], -feet[2], 0 }, children = {
        sheet("yourDeathTail", { Animator = tail }),
        sheet("yourDeath", {
          Collider2D = { fit = "bounds", isTrigger = true }, ConversationTrigger = { title = cliff },
        }),
      } },
    } },
    { name = "TeleportSound", active = false, SoundEmitter = { event = "teleport", whileShown = true } },
  },
  views = {
    WalkToTheEdge = {
      z = { 0, 0, 5.6, 2.6, "InQuad", 9, 4 }, x = { 0, 0, 5.6, 0.9, "InQuad", 9, 1.4 },
      y = { 0, 0, 0.8, -0.04, 1.6, 0, 2.4, -0.04, 3.1, 0, 3.8, -0.05, 4.4, 0, 5, -0.05, 5.6, 0 },
    },
    along = "frame",
  },
  rules = {
    { when = whistled, run = "wait 1.2\nCue('death', 'LooksRound')\nwait 1.4\nCue('yourDeathTail', 'BeatsThrice')" },
    { when = "not " .. whistled, run = "wait 2\nCue('yourDeathTail', 'BeatsTwice')" },
  },
  functions = {
    LookOver = "Cue('death', 'LooksOver')",
    -- It jumps first. From below comes a landing, as of something that has known the place for a long time; then the
    -- moon swells, and you have walked to the edge without having been asked.
    TeleportFromCliff = [[
      Busy(true) Cue('death', 'Jumps')
      wait 0.5
      Vanish('deathsShadow', 0.3)
      wait 1.8
      PlayOneShot('stepGrass') StopAllBGM()
      wait 0.4
      Appear('TeleportSound', 0) Appear('groundCircle', 1) Stretch('groundCircle', 1.45, 1.45, 1)
      wait 1.3
      SetBlurAndBloom(0, 0.25, 0, 4, 5) Appear('glowCircle', 0.6) Stretch('glowCircle', 2.4, 2.4, 6) WalkToTheEdge()
      wait 6
      ChangeScene(Bool('IsSellswordSaved') and 'BloodMoonDungeon1_1' or 'BloodMoonDungeon1_1_10000Ago')
    ]],
  },
  -- Whoever turns away takes its shadow along as far as the edge of the picture.
  backward = {
    to = "BloodMoonToWindMill1_3", step = "stepGrass", wait = 0.5, run = "Shift('deathsShadow', -2.6, -0.8, 0.9)",
  },
})
