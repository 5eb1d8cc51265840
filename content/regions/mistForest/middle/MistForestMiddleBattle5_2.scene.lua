-- The queen's dressing table. The mirror sees you first, and who stands behind you; then she comes out of it.
local stage = "Int('TheMainStory.VedOvidIrezav')"

-- The glass shows her without legs, and pale. She leans forward, and the frame is too small for her.
local queen = "bosses/spiderQueen"
local pale = "#b4cce4"
local looks = {
  ["."] = { rotation = { 0, -1.4, 2, 1.4, 4, -1.4 }, scale = { 0, 1, 2, 1.03, 4, 1 } },
}
local jump = {
  ["."] = {
    scale = { 0, 1, 0.5, 0.9, "OutQuad", 0.95, 2.7, "InCubic", 1.25, 3 },
    x = { 0, 0, 0.5, 0, 0.95, 1.3, "InCubic" },
    y = { 0, 0, 0.5, -0.04, "OutQuad", 0.95, 0.2, "InCubic", 1.4, 5, "InCubic" },
    rotation = { 0, 0, 0.5, 4, 0.95, -7, 1.4, 3 },
  },
}
for _, group in ipairs(include(queen .. ".atlas.lua").groups) do
  local name = group.name
  local isLeg = name:find "Leg"
  looks[name] = { color = { 0, pale }, active = (isLeg or name == "shadow") and { 0, false } or nil }
  jump[name] = { color = { 0, pale, 0.5, pale, 0.9, "#ffffff" } }
  if isLeg then jump[name].active = { 0, false, 0.55, true } end
  if name == "shadow" then jump[name].active = { 0, false } end
end
local mirrored = {
  parameters = { "Jump" },
  first = "Looks",
  states = {
    Looks = { loop = true, clip = { length = 4, tracks = looks } },
    Jumps = { clip = { length = 1.5, tracks = jump, events = {
      0.5, call("SoundEmitter.Play"), 1.5, call("StartBattle"),
    } } },
  },
  transitions = { { on = "Jump", to = "Jumps", blend = 0.1 } },
}

return include "places/place.lua" ("regions/mistForest/middle/MistForestMiddleBattle5_2", {
  air = "mistHighAmb",
  isClear = true,
  objects = {
    include "places/figure.lua" ("queenInMirror", queen, {
      position = { -1.43, 0.22, 0 }, scale = 0.34, sprite = { sortingLayer = "Monster" },
      Animator = { rig = mirrored },
      SoundEmitter = { event = "spiderQueenScream" },
      UILogicMistForestMiddleBattle5_2 = { spiderQueenGO = "SpiderQueen" },
    }),
    { prefab = "bosses/SpiderQueenBoss", name = "SpiderQueen" },
  },
  rules = {
    { when = stage .. " < 1900", talk = "VedOvidIrezav/Day4/MistForestMiddle/SpiderQueen" },
    { when = stage .. " >= 1900", hide = "queenInMirror" },
    { when = stage .. " >= 1900 and not Bool('TheMainStory.VedOvidIrezav.TookTheRing')", show = "ring",
      follows = true },
  },
  fights = { {
    when = stage .. " < 1900",
    won = "Set('TheMainStory.VedOvidIrezav', 1900) Appear('ring', 1) wait 2 PutQueenAway()",
    talk = "VedOvidIrezav/Day4/MistForestMiddle/MistForestMiddleMaze5_2/AfterBattle",
  } },
  forward = { to = "MistForestMiddleMaze6", arrow = stage .. " >= 1900" },
  leaving = "stepSand",
})
