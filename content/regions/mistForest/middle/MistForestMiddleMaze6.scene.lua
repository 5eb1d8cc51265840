-- A man who stood still one evening, and has been a tree ever since. Unless somebody is in a hurry.
local clip = include "places/clip.lua"
local here = "regions/mistForest/middle/MistForestMiddleMaze6"
local talk = "VedOvidIrezav/Day4/MistForestMiddle/MistForestMiddleMaze6/"
local forest = "Int('TheMainStory.VedOvidIrezav')"
local isFree = forest .. " >= 1950"

local function sheet(group, active) return { name = group, picture = here .. "#" .. group, active = active } end
local mask = sheet "treeFace"
mask.sprite = { order = 10 }  -- before what it leaves
local function sound(name, event) return { name = name, SoundEmitter = { event = event } } end

-- His bark goes up like a blind: a hand's breadth, to see whether she has gone, then all the way.
local blind = clip(1.4, {
  treeSkin = { y = { 0, 0, 0.3, 1, "OutQuad", 0.9, 1, 1.3, 6, "InQuad" }, active = { 0, true, 1.35, false } },
}, "once", 0.1, call("SoundEmitter.Play"))
-- His face comes off like a mask. Then, all at once, the leaves.
local killed = clip(3, {
  treeFace = { y = { 0, 0, 0.15, 0, 0.75, -7, "InQuad" }, rotation = { 0, 0, 0.15, 0, 0.75, 24 },
    active = { 0, true, 0.8, false } },
  leaves = { y = { 0, 0, 1.1, 0, 1.6, -6.4, "InQuad" }, active = { 0, true, 1.6, false } },
  fallenLeaves = { active = { 0, false, 1.52, true } },
  treeBlood = { active = { 0, false, 2.2, true }, scale = { 2.2, 0.7, 3, 1 } },
}, "once", 0.02, call("Blow", "SoundEmitter.Play"), 1.5, call("Leaves", "SoundEmitter.Play"))
local hauled = clip(2.1, { y = { 0, 0, 2, 3.4, "InOutSine" } })

local function queen(name, goes)
  return { name = name, active = false, position = { 2.7, 1.9, 3.2 }, Animator = goes, children = {
    include "combat/puppet.lua" ("bosses/spiderQueen", { at = { 0, 0, 0 }, scale = 0.34, plain = true }),
  } }
end
return include "places/place.lua" (here, {
  air = "mistHighAmb",
  place = "Location/MistForestMiddleMaze6",
  isClear = true,
  taps = { treeMan = { talk .. "TreeManFirstTime", when = forest .. " >= 1920 and not Bool('IsDead.TreeMan')" } },
  finds = include "regions/mistForest/middle/finds.lua".eyes,
  offers = { SetSpiderQueenActive = "QueenGoes" },
  functions = {
    SpiderQueenMove = "Vanish('Queen', 0) Appear('QueenGoes', 0)",
    SetTreeColliderActive = "Vanish('treeSkin', 0) Appear('Blind', 0)",
    KillTreeMan = "StopAllBGM() Vanish('treeFace', 0) Vanish('leaves', 0) Appear('treeNoFace', 0) Appear('Killed', 0)",
  },
  dress = {
    treeFace = {}, leaves = { Swaying = { degrees = 0.5, period = 7 } },
    treeNoFace = { active = false }, treeSkin = { active = false }, fallenLeaves = { active = false },
    treeBlood = { active = false },
  },
  objects = {
    queen "Queen", queen("QueenGoes", hauled),
    { name = "Blind", active = false, Animator = blind, SoundEmitter = { event = "slidingDoor" },
      children = { sheet "treeSkin" } },
    { name = "Killed", active = false, Animator = killed,
      children = { sheet("treeBlood", false), mask, sheet "leaves", sheet("fallenLeaves", false),
        sound("Blow", "swordOnWood"), sound("Leaves", "stepLeaves") } },
  },
  rules = {
    { when = forest .. " <= 1919", show = "treeSkin Queen", talk = talk .. "FirstTime" },
    { when = "Bool('IsDead.TreeMan')", show = "treeNoFace treeBlood fallenLeaves", hide = "treeFace leaves" },
  },
  left = { { arrow = isFree, to = "MistForestMiddleMaze5" },
    { after = "ShowMovementButton", to = "MistForestMiddleMaze5" } },
  right = {
    { arrow = isFree, when = forest .. " > 1999", to = "MistForestMiddleRelic" },
    { arrow = isFree, to = "MistForestMiddleBattle6" },
    { after = "ShowMovementButton", to = "MistForestMiddleBattle6" },
  },
  leaving = "stepWood",
})
