-- Every small monster, with its moves and its relatives: ./play --scene monsters
-- The buttons below are its moves, those above its levels and colours; it can be cut, too.
local widest, room = 226, 1690

-- A button at the upper (row = 1) or lower edge (0): `i` is its place in the row, `count` how many the row has.
local function button(name, row, i, what, count)
  local width = math.min(widest, room / (count or 1))
  return {
    name = name .. " button",
    rect = { anchor = { 0, row }, position = { 150 + i * width, row == 1 and -16 or 16 }, size = { width + 10, 80 } },
    image = "screen/hud#button",
    Button = { onClick = what },
    children = { {
      name = "Text",
      rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 7 }, size = { -44, -26 } },
      Label = { text = name, size = 22, smallest = 12, align = "centre", vertical = "middle", color = "#fff4dc" },
    } },
  }
end

-- name, rig, and the relatives; x and y are where it stands when that isn't the middle of the floor.
local function cage(name, rig, others, x, y)
  local buttons, moves = {}, include("minions/" .. rig .. ".rig.lua").parameters
  for i, trigger in ipairs(moves) do
    buttons[i] = button(trigger, 0, i - 1, call("Cage", "MonsterCage.Do", trigger), #moves + 1)
  end
  buttons[#buttons + 1] = button("Fight", 0, #moves, call("Cage", "MonsterCage.Free"), #moves + 1)
  for i, other in ipairs { name, table.unpack(others) } do
    buttons[#buttons + 1] = button(other, 1, i - 1, call("Cage", "MonsterCage.Put", "minions/" .. other))
  end
  return {
    name = name .. " room",
    active = false,
    children = {
      { name = "Cage", MonsterCage = { monster = "minions/" .. name, place = { x or 0.1, y or -1.22, 0 } } },
      { name = "Buttons", Canvas = { order = 120 }, children = buttons },
    },
  }
end

-- Those who never fight: what stands there, and the words of its buttons.
local function guest(name, place, calls)
  local buttons = {}
  for i, one in ipairs(calls) do buttons[i] = button(one[1], 0, i - 1, one[2]) end
  return { name = name .. " room", active = false, children = {
    { prefab = "minions/" .. name, position = place }, { name = "Buttons", Canvas = { order = 120 },
      children = buttons },
  } }
end

-- Angels as somebody calls them who has a use for them.
local function choir()
  local angels, names = {}, {}
  for i = 1, 4 do
    names[i] = "Angel" .. i
    angels[i] = { prefab = "minions/FallenAngel", name = names[i], position = { (i % 2 * 2 - 1) * 1.1, 0.1, 0 } }
  end
  return {
    name = "Choir room",
    active = false,
    children = {
      { name = "Choir", FallenAngelManager = { fallenAngelArray = names }, children = angels },
      { name = "Buttons", Canvas = { order = 120 }, children = {
        button("One more", 0, 0, call("Choir", "FallenAngelManager.ShowFallenAngel", 1)),
        button("All go", 0, 1, call("Choir", "FallenAngelManager.StopAllAngels")),
      } },
    },
  }
end

return {
  picture = "core/bareStage",
  objects = {
    { name = "Floor", layer = "Enviroment", position = { 0, -2.22 }, Collider2D = { box = { 30, 2 } } },
    { name = "Gallery", Gallery = {}, children = {
      cage("Caterpillar", "caterpillar", { "CaterpillarLV2", "CaterpillarSand" }),
      cage("Mushroom", "mushroom", { "MushroomElite" }),
      cage("CrazyMouse", "crazyMouse", { "CrazyMouseGreen" }),
      cage("NewEyeMonster", "newEyeMonster", {
        "NewEyeMonsterDark", "NewEyeMonsterBrown", "NewEyeMonsterBloodMoon", "NewEyeMonsterDarkElite",
        "NewEyeMonsterTutorial",
        "NewEyeMonsterFrost",
      }, 0.1, 0.1),
      cage("WheelMonster", "wheelMonster", { "WheelMonsterLV2" }, 1.1),
      cage("FallenAngel", "fallenAngel", {}, 0.1, 0.1),
      cage("GhostCandyMonster", "ghostCandy", {}),
      cage("GhostLampMonster", "ghostLamp", { "GhostLampLV2" }, 0.4, -0.1),
      cage("GhostFacelessMonster", "ghostFaceless", {}),
      cage("DesertDemon", "desertDemon", {}, 0.1, -1.3),
      cage("SandWorm", "sandWorm", {}, 0.1, -1.3),
      cage("Spider", "spider", { "SpiderLV2", "SpiderWhite", "SpiderSmall", "SpiderWaiter" }),
      guest("GhostBigFoot", { 0, 0, 0 }, { { "Stamp", call("GhostBigFoot", "GhostBigFoot.Attack") } }),
      guest("SmokingOldMan", { 0, -1.22, 0 }, {
        { "Smoke", call("SmokingOldMan", "GhostOldMan.Smoke") },
        { "Fog", call("SmokingOldMan", "Animator.SetTrigger", "Fog") },
      }),
      guest("EyesInAJar", { -0.2, -1.2, 0 }, { { "Tap the glass", call("EyesInAJar", "EyesInAJar.Click") } }),
      guest("HeadInAJar", { -0.2, -1.2, 0 }, { { "Bubbles", call("HeadInAJar", "HeadInAJar.PlayBubble") } }),
      choir(),
      { name = "Carrion room", active = false, children = { { prefab = "minions/Carrion" } } },
    } },
  },
}
