-- The branch ends as a diving board. A snail wanted to be alone here, and a crow was hungry.
local here = "regions/mistForest/middle/MistForestMiddleBranchEnd"
local near = here .. "CloseUps#"
local talk = "SideQuests/Cycle/Day4/MistForestMiddleBranchEnd/"
local rope = "Int('SideQuests.Cycle')"
local isEaten = "Bool('MistForest.Day4.MistForestMiddleBranchEnd.isBirdEatsSnailShown')"
local isDropped, hasShell = "Bool('MistForest.isShellDrop')", "Bool('MistForest.isAcquiredShell')"
local canTake = rope .. " >= 10"

-- Each blow wakes her a little more. Then a feather is gone, and she sleeps on, bald on one side.
local function looks(group)
  return { loop = true, clip = { length = 1, tracks = { ["."] = { picture = { 0, here .. "#" .. group } } } } }
end
local wakes = {
  parameters = { "Struck", "Bald" }, first = "Sleeps",
  states = {
    Sleeps = looks "crow", Blinks = looks "crowBlinks", Looks = looks "crowWakes", Bald = looks "crowIsBald",
  },
  transitions = {
    { on = "Bald", to = "Bald" },
    { from = "Sleeps", on = "Struck", to = "Blinks" }, { from = "Blinks", on = "Struck", to = "Looks" },
  },
}

return include "places/place.lua" (here, {
  air = "mistDeepAmb",
  place = "Location/MistForestMiddleBranchEnd",
  isClear = true,
  cast = { always = "Guganza Baguer Gale Joe" },
  people = { { "Baguer", feet = { 716, 424 }, depth = 4.9, size = 0.18,
    waits = true, talk = talk .. "Baguer" } },
  offers = { ShowBaguerInScene = "BaguerHere", ShowRopeUI = "Finds" },
  cards = { ShowParasite = {
    near .. "parasite " .. near .. "parasiteMid",
    near .. "parasite " .. near .. "parasiteHalfLeft " .. near .. "parasiteHalfRight " .. near .. "parasiteBlood",
    near .. "parasite " .. near .. "parasiteLeft " .. near .. "parasiteRight",
  } },
  finds = include "regions/mistForest/middle/finds.lua".rope,
  cuts = {
    crow = { of = "Destructible", blows = 4, takes = "feather",
      onBlow = call("Animator.SetTrigger", "Struck"), run = "Cue('crow', 'Bald') ",
      when = canTake .. " and not Bool('MistForest.isAcquiredFeather')" },
    shellOnTwig = { of = "Metal", blows = 5, when = canTake, run = [[
      Set('MistForest.isShellDrop', true) PlayOneShot('hitMetal')
      SlideOut('shellOnTwig', 0.1, -2.6, 0.5) Turn('shellOnTwig', -140, 0.5)
      wait 0.5
      Appear('shell', 0) Throw('shell', 0, 0, 0.3) PlayOneShot('singleStepWood')
    ]] },
  },
  functions = {
    -- He has been at the bottom.
    ShowBaguerJump = [[
      Stretch('board', 1, 0.9, 0.1) PlayOneShot('boing')
      wait 0.1
      Stretch('board', 1, 1, 0.25) SlideIn('BaguerHere', 0, -5, 0.7)
    ]],
    -- The snail is gone from its leaf, that is how fast it is. Then she only looks at us.
    ShowBirdEatsSnail = [[
      PlayOneShot('wingFlaps') SlideIn('birdEatsSnail', 9, 4, 0.7) Turn('birdEatsSnail', -34, 0)
      wait 0.05
      Turn('birdEatsSnail', 0, 0.7)
      wait 0.25
      Vanish('snail', 0)
      wait 1.85
      PlayOneShot('crowScream') Turn('birdEatsSnail', -12, 0.12)
      wait 0.3
      Vanish('birdEatsSnail', 0) Appear('crow shellOnTwig', 0)
    ]],
  },
  dress = {
    snail = { Swaying = { degrees = 1.2, period = 4 } },
    crow = { Animator = { rig = wakes }, SlashAnswer = {
      effect = "bosses/FeatherBurst", sound = "HarpyFeatherSound", isShy = true,
      cries = { "crowScream", "swordOnFlesh" }, shakes = true,
    } },
    shellOnTwig = {}, birdEatsSnail = {}, feather = {}, shell = {},
  },
  rules = {
    { when = isEaten, show = "crow", hide = "snail", follows = true },
    { when = "Bool('MistForest.isAcquiredFeather')", run = "Cue('crow', 'Bald')" },
    { when = isEaten .. " and not " .. isDropped, show = "shellOnTwig", follows = true },
    { when = isDropped .. " and not " .. hasShell, show = "shell" },
    { when = canTake .. " and " .. rope .. " < 30", show = "BaguerHere" },
    { when = rope .. " <= 9", talk = talk .. "Parasite" },
  },
  backward = "MistForestMiddleMaze3",
  leaving = "stepWood",
})
