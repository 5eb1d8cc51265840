-- The beach: the sea comes and goes, gulls cross it, palms lean into the wind. The bottle takes letters, that is, saves.
local sheet = include("screen/sheets.lua") "regions/island/Island1_1"

-- Sheets that go to and fro: by how far, in how many seconds, and how late.
local function tide(moves)
  local tracks, length = {}, 24
  for name, move in pairs(moves) do
    local keys = {}
    for i = 0, length / move[2] * 2 do
      keys[#keys + 1], keys[#keys + 2] = i * move[2] / 2, i % 2 == 0 and -move[1] or move[1]
    end
    tracks[name] = { x = keys, y = move[4], lag = move[3] }
  end
  return { rig = { states = { Tide = { loop = true, clip = { length = length, tracks = tracks } } } } }
end

local function gull(name, y, speed, pause)
  return sheet(name, { position = { -19 - pause, y, 12 }, ShiftTransform = { from = { -19, y, 12 }, to = { 22, y + 2, 12 }, speed = speed },
    Animator = { speed = speed * 0.8, rig = { states = { Fly = { loop = true, clip = { length = 3, tracks = { ["."] = { scale = { { 0, { 1, 1, 1 } }, { 0.25, { 1.1, -0.2, 1 } }, { 0.5, { 1, 1, 1 } }, { 0.75, { 1.1, -0.2, 1 } }, { 1, { 1, 1, 1 } }, { 3, { 1, 0.9, 1 } } } } } } } } } } })
end

return {
  picture = "regions/island/Island1_1",
  objects = {
    {
      name = "Beach",
      Visit = { left = "Island1_1_Branch", right = "Island1_2", place = "Island1_1", leaving = "stepGrass" },
      Water = {},
    },
    { name = "Sky", Animator = tide { cloud1 = { 1.6, 24, 0 }, cloud2 = { 2.2, 24, 5 }, cloud3 = { 1.2, 24, 11 }, cloud4 = { 2, 24, 16 } },
      children = { sheet "cloud1", sheet "cloud2", sheet "cloud3", sheet "cloud4" } },
    { name = "Waves", Animator = tide { wave1 = { 0.22, 8, 0 }, wave2 = { 0.26, 6, 1 }, wave3 = { 0.24, 8, 2.4 }, wave4 = { 0.26, 6, 3.4 } },
      children = { sheet("sea", { sprite = { material = "Water" } }), sheet "wave1", sheet "wave2", sheet "wave3", sheet "wave4" } },
    gull("gull1", 3.4, 1.5, 0), gull("gull2", 4.6, 1.1, 9),
    sheet("palm1", { Swaying = { degrees = 0.9, period = 5.4 } }),
    sheet("palm2", { Swaying = { degrees = 1.3, period = 4.3 } }),
    sheet("bottle", { Collider2D = { fit = "bounds", isTrigger = true }, Tap = call("Saves", "SaveScreen.OpenSaveSlot", true),
      children = { { name = "Glint", position = { 0, 0.06, -0.01 }, ParticleSystem = { pictures = { "screen/motes#spark" }, rate = 0.45, looping = true, shape = "circle", extent = { 0.12, 0 }, speed = 0, life = 0.7, size = { 0.1, 0.24 }, spin = { -60, 60 }, sizeOverLife = { 0, 1, 0 } } } } }),
  },
}
