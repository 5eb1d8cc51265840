-- Grass that gives way to whoever wades through it: { prefab = "screen/Tuft", SpriteRenderer ... } or another picture.
return {
  name = "Tuft", picture = "screen/props#tuft1",
  FIBasic = {
    localSimulationPoint = { 0, 0.55, 0 }, radius = 0.25, reactivity = 2.4, springiness = 2.2, damping = 0.07,
    tetherDistance = 0.42,
  },
}
