-- Every small monster, with its moves and its relatives: ./play --scene monsters
-- The buttons on the left are its moves, those on the right its levels and colours; it can be cut, too.
local function button(name, side, i, what)
  return {
    name = name .. " button",
    rect = { anchor = { side, 1 }, position = { side == 0 and 24 or -24, -130 - i * 84 }, size = { 300, 92 } },
    image = "screen/hud#button",
    Button = { onClick = what },
    children = { {
      name = "Text",
      rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 7 }, size = { -50, -30 } },
      Label = { text = name, size = 24, smallest = 13, align = "centre", vertical = "middle", color = "#fff4dc" },
    } },
  }
end

-- name, rig, and the relatives; x and y are where it stands when that isn't the middle of the floor.
local function cage(name, rig, others, x, y)
  local buttons, moves = {}, 0
  for _, trigger in ipairs(include("minions/" .. rig .. ".rig.lua").parameters) do
    buttons[#buttons + 1] = button(trigger, 0, moves, call("Cage", "MonsterCage.Do", trigger))
    moves = moves + 1
  end
  buttons[#buttons + 1] = button("Fight", 0, moves, call("Cage", "MonsterCage.Free"))
  for i, other in ipairs { name, table.unpack(others) } do
    buttons[#buttons + 1] = button(other, 1, i - 1, call("Cage", "MonsterCage.Put", "minions/" .. other))
  end
  return {
    name = name .. " room",
    active = false,
    children = {
      { name = "Cage", MonsterCage = { monster = "minions/" .. name, place = { x or 0.1, y or -1.22, 0 } } },
      { name = "Buttons", Canvas = { order = 90 }, children = buttons },
    },
  }
end

-- Those who never fight: what stands there, and the words of its buttons.
local function guest(name, place, calls)
  local buttons = {}
  for i, one in ipairs(calls) do buttons[i] = button(one[1], 0, i - 1, one[2]) end
  return { name = name .. " room", active = false, children = {
    { prefab = "minions/" .. name, position = place }, { name = "Buttons", Canvas = { order = 90 }, children = buttons },
  } }
end

return {
  picture = "core/bareStage",
  objects = {
    { name = "Floor", layer = "Enviroment", position = { 0, -2.22 }, Collider2D = { box = { 30, 2 } } },
    { name = "Gallery", Gallery = {}, children = {
      cage("WheelMonster", "wheelMonster", { "WheelMonsterLV2" }, 1.1),
      cage("GhostCandyMonster", "ghostCandy", {}),
      cage("GhostLampMonster", "ghostLamp", { "GhostLampLV2" }, 0.4, -0.1),
      cage("GhostFacelessMonster", "ghostFaceless", {}),
      cage("DesertDemon", "desertDemon", {}, 0.1, -1.3),
      cage("SandWorm", "sandWorm", {}, 0.1, -1.3),
      cage("Spider", "spider", { "SpiderLV2", "SpiderWhite" }),
      guest("GhostBigFoot", { 0, 0, 0 }, { { "Stamp", call("GhostBigFoot", "GhostBigFoot.Attack") } }),
      guest("SmokingOldMan", { 0, -1.22, 0 }, {
        { "Smoke", call("SmokingOldMan", "GhostOldMan.Smoke") }, { "Fog", call("SmokingOldMan", "Animator.SetTrigger", "Fog") },
      }),
      guest("EyesInAJar", { -0.2, -1.2, 0 }, { { "Tap the glass", call("EyesInAJar", "EyesInAJar.Click") } }),
      guest("HeadInAJar", { -0.2, -1.2, 0 }, { { "Bubbles", call("HeadInAJar", "HeadInAJar.PlayBubble") } }),
    } },
  },
}
