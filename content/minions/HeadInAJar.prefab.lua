-- A head in a jar: whatever it says, it comes out as bubbles.
return {
  name = "HeadInAJar",
  Animator = { rig = "minions/headInAJar" },
  HeadInAJar = { bubblePS = "Bubbles" },
  Collider2D = { isTrigger = true, box = { 0.95, 1.3 }, offset = { 0, 0.68 } },
  Tap = { call("HeadInAJar.PlayBubble") },
  children = {
    include "combat/puppet.lua" ("minions/headInAJar", { at = { 0, 0, 0 }, scale = 0.6, plain = true }),
    include "minions/bubbles.lua",
  },
}
