-- Eyes in a jar: they all look at the one who taps.
return {
  name = "EyesInAJar",
  Animator = { rig = "minions/eyesInAJar" },
  EyesInAJar = { rootAnimator = "EyesInAJar", bubblePs = "Bubbles" },
  Collider2D = { isTrigger = true, box = { 0.95, 1.25 }, offset = { 0, 0.65 } },
  Tap = { call("EyesInAJar.Click") },
  children = {
    include "combat/puppet.lua" ("minions/eyesInAJar", { at = { 0, 0, 0 }, scale = 0.6, plain = true }),
    include "minions/bubbles.lua",
  },
}
