-- The frog's bedroom: a nest of moss and, once he doesn't need it any more, the chest that was his pillow.
local screens = include "core/screens.lua"
local clip = include "places/clip.lua"
local near = "regions/mushroomForest/CaveInMushroomForestCloseUps#"
local stage = "Int('SideQuests.JoeMission')"
local sheet = include("screen/sheets.lua") "regions/mushroomForest/CaveInMushroomForest"

-- What hangs on the chest gives way to the blade before it gives way to reason.
local function iron(name)
  return sheet(name, { layer = "Metal", Collider2D = { fit = "picture" }, Body2D = {}, TriggerHandler = {} })
end

-- Whoever touches the chest means what is in it.
local pixel, chalk = include "places/pixel.lua", include "places/chalk.lua"
local unit = pixel.size(0)
local coins, order = {}, {}
for i = 1, 12 do
  coins[i] = sheet("coin" .. i)
  order[i] = "coin" .. i
end

local chest = {
  name = "treasureChest", active = false,
  TreasureBoxFromFrog = { box = "box", smoke = "smoke", chestClickTrigger = "chestClose", boxDropDis = 5 },
  TreasureChestLock = {
    ChestOpen = "ChestOpen", ChestClose = "chestClose", chestLock = "chestLock", chestLockMetal = "chestLockMetal",
    treasureChestUI = "LockPanel",
    chestLockUI = "LockPanel/Lock", shackle = "LockPanel/Lock/shackle", submitTransform = "LockPanel/Lock/submitPlate",
    doneText = "LockPanel/Lock/submitPlate/Text",
    wheels = { "LockPanel/Lock/Wheel1", "LockPanel/Lock/Wheel2", "LockPanel/Lock/Wheel3" },
  },
  children = {
    { name = "box", children = {
      sheet("chestClose", {
        Collider2D = { fit = "bounds", isTrigger = true },
        Tap = call("treasureChest", "TreasureChestLock.ClickOnTrigger"),
      }),
      { name = "ChestOpen", active = false, children = {
        sheet("chestOpen", {
          Collider2D = { fit = "bounds", isTrigger = true },
          ConversationTrigger = { title = "SideQuests/JoeMission/Day3/JoeFoundChest", condition = stage .. " >= 90" },
        }),
        {
          name = "coins",
          Collider2D = { box = { 260 * unit, 224 * unit }, offset = { 12 * unit, -76 * unit }, isTrigger = true },
          CaveCoinController = { coinsTransformArray = order, caveCoinCollider = "coins", partner = "JoeHere" },
          Tap = call("CaveCoinController.ClickOnCoins", 12), children = coins,
        },
      } },
      iron "chestLockMetal", iron "chestLock",
      chalk.circle(pixel.at(656, 566, 3.05), 380, nil, pixel.size(3.05), "ground"),
    } },
    sheet("smoke", { active = false }),
  },
}

-- He sleeps until somebody touches him.
local frog = include "places/figure.lua" ("FrogAsleep", "bosses/frog", {
  active = false, position = { 0, -0.07, 3.4 }, scale = 1.835,
  Animator = clip(4.6, { scaleY = { 0, 1, 2, 1.03, 4.6, 1 }, scaleX = { 0, 1, 2, 0.99, 4.6, 1 } }, "again"),
})

local digits = {}
for n = 0, 9 do digits[n + 1] = near .. "digit" .. n end
local function wheel(i)
  return {
    name = "Wheel" .. i, rect = { position = { (i - 2) * 174, -99 }, size = { 128, 246 } }, CanvasMask = {},
    LockWheel = { digits = digits, drum = "Drum" },
    children = { { name = "Drum", image = near .. "digit0", rect = { position = { 0, 0 } } } },
  }
end
local panel = {
  name = "LockPanel", active = false, Canvas = { order = screens.counter },
  children = {
    { name = "Lock", rect = { size = { 1920, 1080 } }, TouchArea = { blocks = true }, children = {
      { name = "treasureChestUI", drawn = near .. "treasureChestUI" },
      { name = "shackle", drawn = near .. "shackle" },
      { name = "submitPlate", rect = { size = { 1920, 1080 } }, children = {
        { name = "Plate", drawn = near .. "submitPlate" },
        {
          name = "Text",
          rect = { position = { 0, 62 }, size = { 440, 50 } },
          Label = { size = 36, align = "centre", vertical = "middle" },
        },
      } },
      { name = "chestLockUI", drawn = near .. "chestLockUI" },
      wheel(1), wheel(2), wheel(3),
    } },
    {
      name = "Leave",
      rect = { anchor = { 0.5, 0 }, position = { 0, 40 }, size = { 330, 116 } }, image = "screen/hud#button",
      Button = { onClick = call("treasureChest", "TreasureChestLock.TurnOffUI") },
      children = { {
        name = "Text", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 9 }, size = { -60, -40 } },
        Label = {
          key = "LeaveTheLock", size = 28, smallest = 18, align = "centre", vertical = "middle", color = "#fff4dc",
        },
      }, { prefab = "menus/keyHint", BindingDisplay = { map = "GamePlay", action = "Exit", presses = true } } },
    },
  },
}

return include "places/place.lua" ("regions/mushroomForest/CaveInMushroomForest", {
  place = "Location/CaveInMushroomForest",
  cast = { always = "Joe" },
  people = {
    {
      "Joe", name = "JoeHere", when = stage .. " >= 60", feet = { 960, 572 }, depth = 3.6, size = 0.18,
    },
  },
  objects = {
    { name = "Ground", layer = "Enviroment", position = { 0, -2.5 }, Collider2D = { box = { 30, 1 } } },
    chest, panel, frog, sheet("BlackScreen", { active = false, sprite = { order = 80 } }),
    { name = "Drops", position = { 0.4, 3, 4.4 }, ParticleSystem = {
      pictures = { "screen/motes#drop" },
      rate = 1.4, looping = true, shape = "line", extent = { 7, 0 }, angle = 270, spread = 0, speed = { 3, 4 },
      gravity = 0.6,
      life = 1.2, size = { 0.1, 0.16 }, aligned = true, colors = { "#ffe8b0a0" },
    } },
  },
  offers = { SetJoeInScene = "JoeHere" },
  backward = { { arrow = stage .. " ~= 50", to = "MushroomForest1_4", step = "stepStone" } },
})
