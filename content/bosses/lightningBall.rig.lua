-- The ring closes once in two seconds. Closed means struck.
return {
  parameters = {},
  states = { Charge = { tag = "Idle", loop = true, clip = {
    length = 2,
    tracks = {
      orb = {
        scale = { 0, 1.25, 0.3, 0.9, "OutCubic", 1.7, 1.02, 1.95, 1.3, "InQuad", 2, 1.25 },
        rotation = { 0, 0, 2, 90, "Linear" },
      },
      ring = { scale = { 0, 1.25, 1.95, 0.44, "InQuad", 2, 1.25 }, alpha = { 0, 0, 0.3, 0.5, 1.4, 1, 1.95, 1, 2, 0 } },
    },
    events = {
      1.36, call("Warn", "orb", { 0, 0 }), 1.95, call("Bolt", "ParticleSystem.Play", true), 1.95,
      call("Sound", "demonLBAttack"), 1.96, call("Strike", "bolt"),
    },
  } } },
}
