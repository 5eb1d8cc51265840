-- What is left of the sixth Lord Aelred, drifting. He has a candle end on his head and doesn't know it.
local chalk, pixel = include "places/chalk.lua", include "places/pixel.lua"
local size = 0.62

local function sheet(name, drawn, more)
  local part = { name = name, picture = "regions/sewer/SewerThings#" .. drawn, position = { 0, 0, 0 }, scale = size }
  for key, value in pairs(more or {}) do part[key] = value end
  return part
end
-- Drawn as he looks to the right.
local function face(name, side)
  return sheet(name, "flyingSkull", { active = false, scale = { side * size, size, 1 } })
end
-- From one eye; a unit long.
local function beam(name, x)
  local ray = sheet("ray", "beam", { scale = { 0.4, 0.45, 1 } })
  return { name = name, active = false, position = { x, 0.02, -0.03 }, children = { ray } }
end

return {
  name = "FlyingSkull",
  Collider2D = { radius = 0.42, isTrigger = true },
  ConversationTrigger = { title = "SideQuests/AelredChest/AskTheSkull" },
  CursorEnter = { cursorType = "ConversationCursor" },
  SoundEmitter = { event = "teleport" },
  CharacterRig = { alwaysObeys = true, commands = {
    CastLaser = { call("SewerSkullInScene.Cast") },
    CancelLaser = { call("SewerSkullInScene.CancelTarget") },
    SkullFadeOut = { call("SewerSkullInScene.FadeOut") },
  } },
  SewerSkullInScene = {
    SkullFaceLeft = "faceLeft", SkullFaceRight = "faceRight", back = "back", candle = "candle", trail = "trail",
    beams = { "beam1", "beam2" }, teleportSound = "FlyingSkull",
  },
  children = {
    chalk.circle({ 0, 0, 0.02 }, 150, nil, pixel.size(0), "circle"),
    { name = "trail", ParticleSystem = {
      pictures = { "screen/motes#mote" }, rate = 5, looping = true, shape = "box", extent = { 0.4, 0.3 },
      speed = { 0.02, 0.08 }, life = { 1.2, 2 }, size = { 0.02, 0.05 },
      colors = { "#d8f8a0" }, colorOverLife = { "#ffffff00", "#ffffffc0", "#ffffff00" },
    } },
    face("faceLeft", -1),
    face("faceRight", 1),
    sheet("back", "skullBack", { active = false }),
    sheet("candle", "skullFlame", { position = { 0, 0.3, -0.02 }, Swaying = { degrees = 6, period = 1.1 } }),
    beam("beam1", -0.1),
    beam("beam2", 0.1),
  },
}
