-- A stand-in without a class of its own: all of it is data.
local clip = {
  length = 1.2,
  tracks = { body = { scale = { 0, 1, 0.7, 1.3, 0.8, 0.9, 1.2, 1 } } },
  events = { 0.3, call("Warn", "body", { 0, 0 }), 0.8, call("Strike", "attack") },
}
return {
  name = "GhostCandy", active = false,
  children = { { name = "Body",
    Animator = { rig = { parameters = { "Attack" }, states = { Idle = { tag = "Idle", loop = true, clip = { length = 2, tracks = { body = { y = { 0, 0, 1, 0.2, 2, 0 } } } } }, Attack = { clip = clip } },
      transitions = { { on = "Attack", to = "Attack" }, { from = "Attack", to = "Idle" } } } },
    GhostCandy = {
      rootAnimator = "Body",
      shakingTrans = "body",
      uiOffSet = { 0, 1, 0 },
      parts = { body = {} },
      attacks = { attack = { damage = "attackDamage" } },
      actions = { { trigger = "Attack" } },
    },
    children = { { name = "body", position = { 0, 1.6, 0 }, children = { { name = "bodySkin", layer = "Flesh", picture = "minions/eye#whole", position = { 0, 0, 0 }, Collider2D = {}, Body2D = {}, TriggerHandler = {}, SlicedObjectSettings = { dropValue = 1 }, sprite = { sortingLayer = "Monster" } } } } } } },
}
