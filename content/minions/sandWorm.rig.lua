-- How the sandworm waits below, comes out of itself like a telescope, roars and looks down on people.
local gone = {
  body = { scaleX = 0.8, scaleY = 0.01 }, Mound = { scale = 0.01 },
  mouth3 = { y = -0.4 }, mouth2 = { y = -0.62 }, mouth1 = { y = -0.4 },
}
local rise = {
  Mound = { scale = { 0, 0.01, 0.7, 1.1, "OutQuad", 1, 1 },
    x = { 0, 0, 0.2, 0.04, 0.3, -0.04, 0.4, 0.04, 0.5, -0.04, 0.7, 0 } },
  body = {
    scaleX = { 0, 0.8, 0.6, 0.8, 1.3, 1.06, "OutQuad", 1.6, 1 },
    scaleY = { 0, 0.01, 0.6, 0.01, 1.3, 1.1, "OutCubic", 1.6, 1 },
    rotation = { 0, 0, 0.6, 0, 0.9, 3, 1.2, -3, 1.5, 2, 1.8, 0 },
  },
  mouth3 = { y = { 0, -0.4, 1.1, -0.4, 1.6, 0.06, "OutCubic", 1.8, 0 } },
  mouth2 = { y = { 0, -0.62, 1.4, -0.62, 1.9, 0.06, "OutCubic", 2.1, 0 } },
  mouth1 = { y = { 0, -0.4, 1.7, -0.4, 2.2, 0.06, "OutCubic", 2.4, 0 },
    rotation = { 0, 0, 2.4, 0, 2.7, -16, 3.6, -14, 4.1, 0 } },
  mouth1Skin = { scale = { 0, 1, 2.5, 1, 2.75, 1.22, 2.9, 1.14, 3, 1.24, 3.15, 1.14, 3.3, 1.22, 3.6, 1.12, 4.1, 1 } },
  mouth2Skin = { scaleY = { 0, 1, 2.6, 1, 2.85, 1.08, 3.6, 1.06, 4.1, 1 } },
}
local idle = {
  mouth3 = { rotation = { 0, -3, 2, 3, 4, -3 } },
  mouth2 = { rotation = { 0, -4, 2, 4, 4, -4 }, lag = 0.35 },
  mouth1 = { rotation = { 0, -6, 2, 6, 4, -6 }, lag = 0.7 },
  mouth1Skin = { scale = { 0, 1, 1, 1.05, 2, 1, 3, 1.05, 4, 1 } },
  mouth2Skin = { scaleY = { 0, 1, 1.3, 1.03, 2.6, 1, 4, 1 } },
}
return {
  first = "Below",
  parameters = { "FadeIn" },
  states = {
    Below = { loop = true, clip = { length = 1, tracks = gone } },
    FadeIn = { clip = { length = 4.1, tracks = rise, events = {
      0, call("Sound", "DesertSandWormFadeIn"), call("Sand", "ParticleSystem.Play", true), 2.5,
      call("Sound", "SandWormRoar"),
    } } },
    Idle = { tag = "Idle", loop = true, clip = { length = 4, tracks = idle } },
  },
  transitions = { { on = "FadeIn", to = "FadeIn" }, { from = "FadeIn", to = "Idle", blend = 0.4 } },
}
