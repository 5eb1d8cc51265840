-- A gap in the road. Baguer knows a rope that holds.
local clip = include "places/clip.lua"
local here = "regions/mistForest/middle/MistForestMiddleMaze2"
local forest, rope = "Int('TheMainStory.VedOvidIrezav')", "Int('SideQuests.Cycle')"
local isHung = rope .. " >= 30"
local isOpen = "not (" .. isHung .. ")"


-- He runs in on the footprints, leaps, and stays in the air as long as nobody reads on.
local leaps = {
  x = { 0, 3.3, 0.7, 1.1, "Linear", 1.2, 0, "OutSine" }, y = { 0, -1.15, 0.7, -1.1, 1.2, 0, "OutCubic" },
  rotation = { 0, 6, 0.23, -6, 0.46, 6, 0.7, -10, 1.2, 0 },
}
local hangs = { rotation = { 0, 0, 0.4, 2, 1.2, -2, 1.6, 0 }, y = { 0, 0, 0.8, 0.02, 1.6, 0 } }
local leap = {
  first = "Leap",
  states = {
    Leap = { clip = { length = 1.2, tracks = { ["."] = leaps }, events = { 0.7, call("SoundEmitter.Play") } } },
    Hang = { loop = true, clip = { length = 1.6, tracks = { ["."] = hangs } } },
  },
  transitions = { { from = "Leap", to = "Hang" } },
}
-- Once the rope holds he can't stop crossing.
local cross = clip(6, {
  x = { 0, 1.95, 2.2, -1.7, 3, -1.7, 5.2, 1.95, 6, 1.95 },
  y = { 0, -1.3, 1.1, -1.55, 2.2, -1.3, 3, -1.3, 4.1, -1.55, 5.2, -1.3, 6, -1.3 },
  rotation = { 0, 0, 0.5, 6, 1.1, -5, 1.7, 5, 2.2, 0, 3, 0, 3.6, -6, 4.2, 5, 4.8, -5, 5.2, 0, 6, 0 },
}, "again")

return include "places/place.lua" (here, {
  air = "mistDeepAmb",
  place = "Location/MistForestMiddleMaze2",
  isClear = true,
  cast = { always = "Guganza Baguer Gale Joe" },
  doors = { wayBack = { to = "MistForestMiddleMaze1" } },
  finds = include "regions/mistForest/middle/finds.lua".rope,
  cuts = { vine = { of = "Wood", blows = 5, takes = "vine", tooEarly = "TryTheVine()" } },
  functions = { TryTheVine = [[
    Swing('vine', 5, 1.8) PlayOneShot('touchedWood')
    wait 0.9
    if Once('MistForest.TriedTheVine') then Talk('VedOvidIrezav/Day4/MistForestMiddle/MistForestMiddleMaze2/Vine') end
  ]] },
  offers = { ShowBaguerJump = "Jumper -BaguerFalls", ShowJoeJump = "joe" },
  dress = {
    rope = { active = false }, tornRope = { active = false },
    vine = { Swaying = { degrees = 1.5, period = 7 } },
    lightFromGap = { Swaying = { degrees = 0.6, period = 9 } },
  },
  objects = {
    -- Not named "Baguer": that is the name of his figure in talks, which comes later.
    { name = "Jumper", active = false, children = {
      { name = "leaps", picture = here .. "#baguer", Animator = { rig = leap },
        SoundEmitter = { event = "smallCaterpillarJump" } },
      -- Nobody can switch himself on: the one above does it.
      { name = "leash", Animator = clip(1.21, { taut = { active = { 0, false, 1.15, true } } }),
        children = { { name = "taut", picture = here .. "#leash", active = false } } },
      { name = "crosses", picture = here .. "#baguer", active = false, Animator = cross },
    } },
    -- Shown when the other one goes: that is how he falls.
    { name = "BaguerFalls", active = false, children = {
      { name = "falls", picture = here .. "#baguer",
        Animator = clip(1.3, { y = { 0, 0, 0.4, -7.6, "InCubic" } }, "once", 1.1, call("SoundEmitter.Play")),
        SoundEmitter = { event = "ding" } },
      { name = "swings", picture = here .. "#tornRope",
        Animator = clip(1.8, { rotation = { 0, -14, 0.3, 9, 0.7, -5, 1.1, 3, 1.5, -1, 1.8, 0 } }) },
    } },
  },
  rules = {
    { when = isHung, show = "rope Jumper/crosses", hide = "Jumper/leaps Jumper/leash" },
    { when = isOpen .. " and " .. forest .. " >= 1400", show = "tornRope" },
    { when = rope .. " > 30 and " .. rope .. " < 320", show = "Jumper" },
    { when = forest .. " <= 1399", talk = "VedOvidIrezav/Day4/MistForestMiddle/MistForestMiddleMaze2" },
    { when = rope .. " == 30", talk = "SideQuests/Cycle/Day4/MistForestMiddleMaze2/RopeDone" },
  },
  left = { { arrow = isHung, when = forest .. " > 1599", to = "MistForestMiddleMaze4" },
    { arrow = isHung, to = "MistForestMiddleBattle3" } },
  right = { { arrow = isOpen, when = forest .. " < 1450", to = "MistForestMiddleBattle1" },
    { arrow = isOpen, to = "MistForestMiddleMaze3" } },
  leaving = "stepStone",
})
