-- Everything that scenes can be furnished with, room by room: ./play --scene gallery
local function press(name, what)
  return function(i)
    return { name = name, rect = { anchor = { 0, 1 }, position = { 30 + i // 4 * 330, -150 - i % 4 * 88 }, size = { 330, 116 } }, image = "screen/hud#button", Button = { onClick = what },
      children = { { name = "Text", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 9 }, size = { -60, -40 } }, Label = { text = name, size = 26, smallest = 16, align = "centre", vertical = "middle", color = "#fff4dc" } } } }
  end
end

local function buttons(list)
  local children = {}
  for i, make in ipairs(list) do children[i] = make(i - 1) end
  return { name = "Buttons", Canvas = { order = 90 }, children = children }
end

-- An exhibit with its name under it.
local function exhibit(name, x, thing, y)
  return { name = name .. " stand", children = { thing, { name = "Plate", position = { x, y or -1.32, -0.2 }, WorldText = { text = name, size = 26, color = "#f4e8cf", box = { 1.6, 0.3 }, order = 60 } } } }
end
local function with(prefab, more)
  more.prefab = "screen/" .. prefab
  return more
end

local function room(name, children) return { name = name, active = false, children = children } end

local function grass()
  local tufts = {}
  for i = 0, 12 do
    tufts[#tufts + 1] = with("Tuft", { name = "Tuft" .. i, position = { -1.65 + i * 0.275, -1.05 + (i % 3) * 0.03, -0.02 * (i % 3) }, scale = 0.9 + (i * 7 % 5) * 0.06,
      picture = "screen/props#tuft" .. (i * 5 % 3 + 1) })
  end
  tufts[#tufts + 1] = { name = "Ball", picture = "screen/props#ball", position = { -2, -0.9, -0.05 }, scale = 0.9, ShiftTransform = { from = { -2.1, -0.9, -0.05 }, to = { 2.1, -0.9, -0.05 }, speed = 0.55 },
    Collider2D = { radius = 0.2, isTrigger = true }, FIInteractor = { worldSpaceRadius = 0.55, pointOffset = { 0, 0.25, 0 } } }
  return tufts
end

-- Five tiles of a row that passes by, and their names.
local function tiles(name)
  local names = {}
  for i = 1, 5 do names[i] = name .. i end
  return names
end
local function row(children, name, y, z, scale)
  for i, tile in ipairs(tiles(name)) do
    children[#children + 1] = { name = tile, picture = "screen/props#" .. name, position = { (i - 1.01) * 478 * 0.004811 * scale, y, z }, scale = scale }
  end
end
local function road()
  local children = {}
  row(children, "roadFar", -1.3, 2, 2.5)
  row(children, "roadMiddle", -1.3, 1, 2)
  row(children, "roadNear", -1.3, 0, 1.5)
  return children
end

local function grades()
  local list = { press("No colours", call("Effects", "Glowgrading.SetLutOff", 0)) }
  for _, name in ipairs { "ninjaSpell", "mushroomPoison", "inMemory", "travelAtLightSpeed", "raining", "evening", "bloodMoon", "jumpFromMountain", "desertChase", "joeFuture" } do
    list[#list + 1] = press(name, { call("Effects", "Glowgrading.SetLutTexture", name), call("Effects", "Glowgrading.SetLutOn", 0, 1, 0.3) })
  end
  return list
end

return {
  picture = "core/bareStage",
  objects = {
    { name = "Gallery", Gallery = {}, children = {
      room("Props", {
        exhibit("Flag", -1.25, with("Flag", { position = { -1.6, -1.2, 0 } })),
        exhibit("Singing bowl", -0.2, with("Bowl", { position = { -0.2, -1.1, 0 } })),
        exhibit("Paper box", 0.75, with("Box", { position = { 0.75, -1.12, 0 } })),
        exhibit("Lantern and moth", 1.55, { name = "Night", children = { with("Lantern", { position = { 1.5, 0.9, 0 } }), with("Moth", { position = { 1.2, 0.6, -0.1 }, Moth = { center = "Night/Lantern/Light" } }) } }),
      }),
      room("Rain", { with("Rain", {}), buttons { press("Rain to light", call("Rain/Rain", "RainController.MediumToLight", 4)), press("Rain ends", call("Rain/Rain", "RainController.LightToEnd", 4)) } }),
      room("Wind", { with("Leaves", {}), with("Fireflies", {}), with("Dust", {}) }),
      room("Meadow", grass()),
      room("Ropes", {
        { name = "LeftPeg", picture = "screen/props#peg", position = { -1.55, -1.2, 0 }, children = { { name = "LeftEnd", position = { 0, 0.5, 0 } } } },
        { name = "RightPeg", picture = "screen/props#peg", position = { 0.3, -1.2, 0 }, children = { { name = "RightEnd", position = { 0, 0.5, 0 } } } },
        { name = "Bridge", LineRenderer = { picture = "screen/props#rope" }, RopeBridge = { StartPoint = "LeftEnd", EndPoint = "RightEnd", ropeSegLen = 0.1, segmentLength = 21, lineWidth = 0.06 } },
        { name = "High", position = { 0.9, 1.1, 0 } }, { name = "Low", position = { 1.7, -1, 0 } },
        { name = "Thread", LineRenderer = { picture = "screen/props#thread" }, RopeBridge3D = { StartPoint = "High", EndPoint = "Low", ropeSegLen = 0.1, segmentLength = 24, lineWidth = 0.05 } },
        buttons { press("Push the thread", call("Thread", "RopeBridge3D.AddAdditionalForce", { 9, 3, 0 }, 8)) },
      }),
      room("Road", {
        { name = "Cart", MovingBG = { movingLayers = {
          { transforms = tiles("roadFar"), speed = -0.3 }, { transforms = tiles("roadMiddle"), speed = -0.9 }, { transforms = tiles("roadNear"), speed = -2.2 } } },
          children = road() },
        buttons { press("Stop the cart", call("Cart", "MovingBG.StopMoving", 0, 3)) },
      }),
      room("Arrows", {
        { name = "FarLeft", position = { -1.1, -0.75, 0 } }, { name = "FarRight", position = { 1.1, -0.75, 0 } }, { name = "NearLeft", position = { -1.7, -1.5, 0 } }, { name = "NearRight", position = { 1.7, -1.5, 0 } },
        { name = "Trap", ArrowOnTheGround = { Arrow = "screen/FallenArrow", arrowStartingY = 2.4, minSize = 0.35, maxSize = 0.8, topLeft = "FarLeft", topRight = "FarRight", bottomLeft = "NearLeft", bottomRight = "NearRight" } },
        buttons { press("Long volley", call("Trap", "ArrowOnTheGround.AutoShoot")), press("Kill volley", call("Trap", "ArrowOnTheGround.KillShoot")) },
      }),
      room("Looks", { buttons {
        press("Blur", call("Effects", "Glowgrading.SetBlurOn", 0, 4, 0.5)), press("No blur", call("Effects", "Glowgrading.SetBlurOff", 0.5)),
        press("Drunk", call("Effects", "Glowgrading.SetDrunk", 4)), press("Dreams", call("Effects", "Glowgrading.SetBlurAndBloom", 0, 3, 0, 1, 1)),
        press("Drug", call("Effects", "Glowgrading.OnDrugForASecond", 4)), press("Open eyes", call("Effects", "Glowgrading.OpenEye", 3)),
        press("Back to life", call("Effects", "Glowgrading.BackFromParallel", 0)), press("As before", call("Effects", "Glowgrading.ResetToDefault")),
      } }),
      room("Colours", { buttons(grades()) }),
      room("Camera", { buttons {
        press("Hit", call("Effects", "UILogicCamera.OnHitShaking")), press("Strong hit", call("Effects", "UILogicCamera.OnStrongHitShaking")), press("Pushed", call("Effects", "UILogicCamera.BePushed")),
        press("Boing", call("Effects", "UILogicCamera.BoingEffect")), press("Walk on", call("Effects", "UILogicCamera.ZoomIn")), press("Walk left", call("Effects", "UILogicCamera.ZoomLeft")),
        press("Walk right", call("Effects", "UILogicCamera.ZoomRight")), press("At rest", call("Effects", "UILogicCamera.ResetMainCamera")),
      } }),
      room("Papers", { buttons {
        press("Place", call("Location", "UILogicLocation.Show", "Gallery", true)), press("Item", call("ItemInfo", "UILogicItemInfo.ShowItemInfoPanel", 0)), press("Shout", call("PopText", "UILogicPopText.SetText", "GalleryShout", 2, { 0, 0.4, 0 })),
        press("Killer vision", call("Vignettes", "UILogicVignette.ShowVignette")), press("No vision", call("Vignettes", "UILogicVignette.HideVignette")), press("Wound", call("Vignettes", "UILogicVignette.ShowBloodVignette")),
        press("Black for a second", call("BlackScreen", "UILogicBlackScreen.SetBlackScreenInSecond", 1)), press("Death", call("Dead", "UILogicDead.SetBlackImage", true)), press("Fades", call("Dead", "UILogicDead.SetBlackColorFadeOut")),
      } }),
      room("Hints", { buttons {
        press("Menu hint", call("Tutorial", "UILogicTutorial.ShowMenuTutorial")),
        press("Slice hint", call("Tutorial", "UILogicTutorial.ShowSliceTutorial")),
        press("Control hint", call("Tutorial", "UILogicTutorial.ShowControlTutorial")),
      } }),
    } },
  },
}
