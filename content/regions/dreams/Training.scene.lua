-- The yard at the bottom of your sleep: straw men in your coat, apples, leaves, and somebody who teaches and begs.
local here, targets = "regions/dreams/Training", "regions/dreams/TrainingTargets"
local traveller = "Int('TheMainStory.TheTimeTraveler')"
local nextId = 0

-- What can be cut; its own component says what that means.
local function target(picture, component, settings, o)
  nextId = nextId + 1
  local object = {
    name = picture .. nextId, layer = "Destructible", picture = targets .. "#" .. picture, position = o.at,
    scale = o.size or 1,
    Collider2D = { fit = "picture" }, Body2D = {}, DestructibleSprite = {},
  }
  object[component] = settings
  for key, value in pairs(o.more or {}) do object[key] = value end
  return object
end

-- A mat of straw on its stake.
local function mat(x, y, z, size)
  return {
    name = "CuttingMat", position = { x, y, z }, scale = size,
    children = {
      { name = "Stake", picture = targets .. "#stake", position = { 0, -0.5, 0.02 } },
      target("mat", "CuttingMat", {}, {
        at = { 0, 0, 0 }, more = { DestructibleSprite = { isCutAgain = true } },
      }),
    },
  }
end

-- Thrown up from below, again and again.
local function thrown(x, height, period, lag)
  return target("appleRed", "CuttingApple", {}, {
    at = { x, -3.5, 3 }, size = 0.85, more = { Tossed = { height = height, period = period, lag = lag } },
  })
end
local function rain(count, period)
  local apples = {}
  for i = 1, count do
    apples[i] = thrown(-2.5 + (i * 4 % count) * 5 / (count - 1), 3.6 + i % 3 * 0.45, period + i % 2 * 0.3,
      i * 0.37 % 1 * period)
  end
  return apples
end

-- Apples that rise and sink, each in its own time. All red ones meet in a row when `beat` is over; the green ones are
-- elsewhere then. With keys, too, one stroke goes through the whole row.
local function dance(beat, reds, greens)
  local apples = {}
  local function add(picture, x, times, late, isRed)
    apples[#apples + 1] = target(picture, "CuttingApple", { isRed = isRed }, {
      at = { x, 0.1, 3 }, size = 0.8, more = {
        DestructibleSprite = { reach = 5.5 },
        Drifting = { by = { 0, 1.15, 0 }, period = 2 * beat / times, lag = late },
      },
    })
  end
  local step = 5 / (#reds + #greens - 1)
  local place = 0
  for i, times in ipairs(reds) do
    add("appleRed", -2.5 + place * step, times, 0, true)
    place = place + 1
    if greens[i] then
      add("appleGreen", -2.5 + place * step, greens[i], beat / greens[i] / 2, false)
      place = place + 1
    end
  end
  return apples
end

local leaf = { leafExplosion = "regions/dreams/LeafExplosion" }

local function set(name, children) return { name = name, active = false, children = children } end

-- Twelve cuts within some seconds; then so many red apples with so few strokes, without any hurry. Straw is cut for as
-- long as there is time.
local talks = "Dream/Training/Cutting"
local function test(what, seconds, talk)
  return { set = what .. "Test", counter = what, cuts = 12, setAt = 2, swordAt = 3, seconds = seconds,
    untilTheEnd = what == "mat",
    passed = talks .. talk .. "TestCompleted", failed = talks .. talk .. "TestFailed" }
end
local function challenge(number, apples, strokes, passed)
  return { set = "appleChallenge" .. number, counter = "sword", cuts = apples, strokes = strokes,
    setAt = 2, swordAt = 2, clearAfterCut = 0, talkAfter = 1.5,
    passed = talks .. passed, failed = talks .. "AppleChallengeFail" .. number }
end

return include "places/place.lua" (here, {
  place = "Location/Training",
  isRepeatable = true,
  cast = { always = "SecretMan" },
  fades = { SetBeggingHandActive = "beggingHand" },
  functions = {
    ShowCuttingMatWarmUp = "Learn('matWarmup')",
    ShowCuttingMatTest = "Learn('matTest')",
    ShowCuttingAppleWarmup = "Learn('appleWarmup')",
    ShowCuttingAppleTest = "Learn('appleTest')",
    ShowCuttingAppleChallenge1 = "Learn('challenge1')",
    ShowCuttingAppleChallenge2 = "Learn('challenge2')",
    ShowCuttingAppleChallenge3 = "Learn('challenge3')",
    ShowFallingLeaves = "Learn('leaves')",
  },
  fights = { {
    on = "N3", begins = "BeginWithFriends", spawner = "NewEyeMonsterTutorialNoDamage",
    talk = "Dream/Training/Day3ToNight3/TutorialEnd",
  } },
  dress = {
    cutMan = { Swaying = { degrees = 0.8, period = 4.1 } },
    fence1 = { Drifting = { by = { 0.02, 0, 0 }, period = 5 } },
    apple1 = { Swaying = { degrees = 4, period = 2.9 } },
    apple2 = { Swaying = { degrees = 5, period = 3.3 } },
    apple3 = { Swaying = { degrees = 4, period = 2.6 } },
    apple4 = { Swaying = { degrees = 5, period = 3.1 } },
  },
  objects = {
    set("matWarmup", { mat(0, -0.5, 4, 1.05) }),
    set("matTest", {
      mat(-3.3, -0.5, 5.4, 0.95), mat(-1.1, -0.9, 4.6, 0.95), mat(1.2, -0.5, 5.4, 0.95), mat(3, -0.95, 4.6, 0.95),
      mat(0.1, 0, 6.6, 0.95),
    }),
    set("appleWarmup", rain(7, 3.2)),
    set("appleTest", rain(15, 2.4)),
    set("appleChallenge1", dance(4, { 1, 2, 1, 2, 1, 2 }, { 1 })),
    set("appleChallenge2", dance(3.6, { 1, 2, 1, 2, 1, 2, 1 }, { 2, 1 })),
    set("appleChallenge3", dance(3, { 2, 1, 2, 1, 2, 1 }, { 1, 2, 1 })),
    {
      name = "fallingLeaves", active = false, LeavesCollision = { colliderGO = "fallingLeaves/leafTemplate",
        completeSize = 7 },
      children = { set("leafTemplate", { target("leaf", "CuttingLeave", leaf, { at = { 0, 0, 3 }, size = 0.9 }) }) },
    },
    {
      name = "Yard",
      UILogicTraining = { lessons = {
        matWarmup = { set = "matWarmup", cuts = 1, talkAfter = 0, passed = talks .. "MatTest" },
        matTest = test("mat", 7, "Mat"),
        appleWarmup = { set = "appleWarmup", counter = "apple", cuts = 4, passed = talks .. "AppleTest" },
        appleTest = test("apple", 10, "Apple"),
        challenge1 = challenge(1, 5, 2, "AppleChallenge2"),
        challenge2 = challenge(2, 6, 3, "AppleChallenge3"),
        challenge3 = challenge(3, 5, 2, "FallingLeaves"),
        leaves = { set = "fallingLeaves", counter = "leaf", cuts = 10, seconds = 40, insteadOf = "ground",
          clearAfterCut = 2, clearAfterTime = 2, talkAfter = 2,
          passed = talks .. "FallingLeavesDone", failed = talks .. "FallingLeavesDone" },
      } },
    },
    {
      prefab = "places/Counter",
      Counter = {
        pictures = { apple = targets .. "#appleRed", mat = targets .. "#mat", leaf = targets .. "#leaf",
          sword = "menus/items#Katana" },
      },
    },
    {
      prefab = "screen/SideButtons",
      UILogicPuzzleTutorial = {
        text = "TutorialBV", button = 2, rootAnimator = "SideButtons", sideButtonsText = "SideButtons/Strip/Words",
        place = "SideButtons/Place",
      },
    },
  },
  rules = {
    { on = "D3", talk = "Dream/Training/CuttingMatWarmup" },
    { on = "N3", talk = "Dream/Training/Day3ToNight3/Start" },
    { on = "D4", when = traveller .. " < 250", talk = "Dream/Training/Night3/Start" },
    { on = "D4", when = traveller .. " >= 250", talk = "Dream/Training/Night3/InTimeMachine" },
    { on = "N4", when = traveller .. " == 3250", talk = "Dream/Training/Night4/Start" },
  },
})
