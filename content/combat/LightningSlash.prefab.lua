-- The slash of the lightning blade.
return {
  name = "LightningSlash",
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 95, world = false, shape = "line", extent = { 0.2, 0 },
    pictures = { "combat/slash#flash" }, burst = 6, duration = 0.25, life = { 0.1, 0.25 }, speed = { 0.3, 2 },
    spread = 50, size = { 0.05, 0.16 }, colorOverLife = { "#ffffff", "#8fd0ff00" },
  },
  Animator = {
    rig = {
      states = {
        Idle = {
          clip = {
            length = 0.3,
            tracks = {
              Bolt = { alpha = { 0, 1, 0.06, 0.5, 0.1, 1, 0.3, 0 }, scaleX = { 0, 1, 0.09, 1, 0.1, -1, 0.3, -0.6 } },
            },
          },
        },
      },
    },
  },
  children = {
    {
      name = "Bolt",
      SpriteRenderer = { picture = "combat/slash#lightning", sortingLayer = "MonsterSkill", order = 96 },
    },
  },
}
