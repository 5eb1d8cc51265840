-- A fish that leaps out of the water, across the picture and back in. What is cut of it falls.
local function part(name)
  return {
    name = name, tag = "Slice", layer = "Flesh", picture = "regions/sea/Fish#" .. name,
    Collider2D = { fit = "picture" }, Body2D = {},
    SlicedObjectSettings = { dropValue = 1, sliceable = false },
  }
end
-- Up from behind the nearest wave, over, and down again.
local leap = {
  x = { 0, -3.1, 1.7, 3.1, "Linear" },
  y = { 0, 0, 0.85, 4.1, "OutQuad", 1.7, 0, "InQuad" },
  rotation = { 0, 62, 1.7, -62, "Linear" },
}
return {
  name = "Fish",
  active = false,
  Fish = { leap = "Leap", body = "body", fin = "fin", sparkle = "Sparkle", rootAnimator = "Fish", minY = -0.5,
    maxY = 0.7, timeMin = 0.6, timeMax = 4 },
  Animator = {
    rig = {
      parameters = { "Move" },
      first = "Under",
      states = { Under = { loop = true, clip = { length = 1, tracks = { Leap = { x = 0 } } } },
        Move = { clip = { length = 1.7, tracks = { Leap = leap } } } },
      transitions = { { on = "Move", to = "Move" }, { from = "Move", to = "Under" } },
    },
  },
  children = {
    { name = "Leap", active = false, position = { 0, -3.5, 3.2 }, scale = 1.05,
      children = { part "fin", part "body" } },
    {
      name = "Sparkle", position = { -2.6, -2.3, 3.1 },
      ParticleSystem = {
        playOnShow = false, pictures = { "screen/motes#spark", "screen/motes#mote" }, burst = 12, duration = 0.1,
        shape = "circle",
        extent = { 0.3, 0 }, angle = 80, spread = 70, speed = { 1, 3 }, gravity = 0.7, life = { 0.4, 0.8 },
        size = { 0.06, 0.16 },
        colors = { "#ffffff", "#d8f4ff", "#fff0b0" },
      },
    },
  },
}
