-- What is left of the sixth Lord Aelred, drifting. He has a candle end on his head and doesn't know it.
local drawing = "regions/sewer/SewerThings#"
local face, candle = 0.62, { 0, 0.3, -0.02 }

-- Drawn as he looks to the right.
local function turned(name, side)
  return { name = name, active = false, position = { 0, 0, 0 }, scale = { side * face, face, 1 }, picture = drawing .. "flyingSkull" }
end
local function beam(name, x, y)
  local ray = { name = "ray", position = { 0, 0, 0 }, scale = { 0.4, 0.45, 1 }, picture = drawing .. "beam" }  -- drawn 2.5 units long
  return { name = name, active = false, position = { x, y, -0.03 }, children = { ray } }
end

return {
  name = "FlyingSkull",
  Collider2D = { radius = 0.42, isTrigger = true },
  ConversationTrigger = { title = "SideQuests/AelredChest/AskTheSkull" },
  SewerSkullInScene = {
    SkullFaceLeft = "faceLeft", SkullFaceRight = "faceRight", back = "back", candle = "candle", trail = "trail",
    beams = { "beam1", "beam2" }, teleportSound = "FlyingSkull",
  },
  SoundEmitter = { event = "teleport" },
  children = {
    { name = "trail", ParticleSystem = {
      pictures = { "screen/motes#mote" }, rate = 5, looping = true, shape = "box", extent = { 0.4, 0.3 }, speed = { 0.02, 0.08 },
      life = { 1.2, 2 }, size = { 0.02, 0.05 }, colors = { "#d8f8a0" }, colorOverLife = { "#ffffff00", "#ffffffc0", "#ffffff00" },
    } },
    turned("faceLeft", -1), turned("faceRight", 1),
    { name = "back", active = false, position = { 0, 0, 0 }, scale = face, picture = drawing .. "skullBack" },
    { name = "candle", position = candle, scale = face, picture = drawing .. "skullFlame", Swaying = { degrees = 6, period = 1.1 } },
    beam("beam1", -0.1, 0.02), beam("beam2", 0.1, 0.02),
  },
}
