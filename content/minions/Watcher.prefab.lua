-- One of the eyes of the dungeon, not yet there. `Watchers` counts them and lets the blade through.
return {
  name = "Watcher", active = false,
  Animator = {
    rig = {
      states = {
        Hover = {
          loop = true,
          clip = { length = 2.3, tracks = { body = { y = { 0, -0.09, 1.15, 0.09, 2.3, -0.09 } } } },
        },
      },
    },
  },
  children = { { name = "body", layer = "Flesh", tag = "Untagged", picture = "minions/eye#whole", position = { 0, 0, 0 }, Collider2D = { fit = "picture" }, Body2D = {},
    DestructibleSprite = { indestructible = true } } },
}
