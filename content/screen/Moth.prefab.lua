-- A moth that can't leave the light alone: Moth = { center = "Lantern" }
return {
  name = "Moth", picture = "screen/motes#moth1", scale = 0.8,
  Moth = { xRange = 0.9, yRange = 0.8, zRange = 0.1, speed = 1.6, rotateSpeed = 4 },
  Animator = {
    rig = {
      states = {
        Flutter = {
          loop = true,
          clip = {
            length = 0.16,
            tracks = { ["."] = { picture = { 0, "screen/motes#moth1", 0.08, "screen/motes#moth2" } } },
          },
        },
      },
    },
  },
}
