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
local function mat(x, y, z, size, isWarmup)
  return {
    name = "CuttingMat", position = { x, y, z }, scale = size,
    children = {
      { name = "Stake", picture = targets .. "#stake", position = { 0, -0.5, 0.02 } },
      target("mat", "CuttingMat", { isWarmup = isWarmup }, {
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

local function set(name, children) return { name = name, active = false, children = children } end

return include "places/place.lua" (here, {
  place = "Location/Training",
  isRepeatable = true,
  cast = { always = "SecretMan" },
  fades = { SetBeggingHandActive = "beggingHand" },
  dress = {
    cutMan = { Swaying = { degrees = 0.8, period = 4.1 } },
    fence1 = { Drifting = { by = { 0.02, 0, 0 }, period = 5 } },
    apple1 = { Swaying = { degrees = 4, period = 2.9 } },
    apple2 = { Swaying = { degrees = 5, period = 3.3 } },
    apple3 = { Swaying = { degrees = 4, period = 2.6 } },
    apple4 = { Swaying = { degrees = 5, period = 3.1 } },
  },
  objects = {
    set("matWarmup", { mat(0, -0.5, 4, 1.05, true) }),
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
      children = { set("leafTemplate", { target("leaf", "CuttingLeave", {}, { at = { 0, 0, 3 }, size = 0.9 }) }) },
    },
    {
      name = "Yard",
      UILogicTraining = {
        sets = {
          matWarmup = "matWarmup", matTest = "matTest", appleWarmup = "appleWarmup", appleTest = "appleTest",
          appleChallenge1 = "appleChallenge1", appleChallenge2 = "appleChallenge2", appleChallenge3 = "appleChallenge3",
        },
        fallingLeaves = "fallingLeaves",
      },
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
