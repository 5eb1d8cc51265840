-- The crazy mouse. The head is worth all the rest; its jaw and the tip of its tail are what it hurts with.
local thorns = "bodyThorn1 bodyThorn2 bodyThorn3 bodyThorn4 tailThorn1 tailThorn2 tailThorn3"
local parts = {
  body = {}, tail = {},
  head = { hp = "headHP", lock = true, vital = true, wounds = call("HeadOff") },
  jaw = { hp = "jawHP", lock = true, kills = false, shakes = false, wounds = call("Drop", "jaw") },
  tail2 = { hp = "tailHP", lock = true, kills = false, shakes = false, wounds = {
    call("Drop", "tail2"), call("Hide", "tailThorn1"), call("Hide", "tailThorn2"), call("Hide", "tailThorn3"),
    call("Animator.SetTrigger", "Idle"),
  } },
}

return {
  name = "CrazyMouse",
  active = false,
  children = {
    {
      name = "Body",
      Animator = { rig = "minions/crazyMouse", startsAnywhere = true },
      CrazyMouse = {
        figures = include "minions/CrazyMouseConfig.lua",
        rootAnimator = "Body", shakingTrans = "Shaking", shakingStrength = 0.05, heart = "body",
        uiOffSet = { 0, 1.75, 0 },
        electrocuted = { 0.25, 1.2, 0 }, scream = "crazyMouseScream", deadSound = "crazyMouseDead",
        parts = parts,
        attacks = {
          bite = { damage = "biteDamage", blockDamage = "biteBlockDamage", onHit = "minions/Scratch" },
          thorn = { damage = "thornDamage", blockDamage = "thornBlockDamage", thrown = "minions/MouseThorn" },
        },
        actions = {
          { trigger = "Attack" }, { trigger = "Thorn", needs = "tail2", instead = "Attack" }, { trigger = "Buff" },
          { phase = "IsThornOn", trigger = "Attack" }, { phase = "IsThornOn", trigger = "Thorn", needs = "tail2",
            instead = "Attack" },
        },
      },
      children = {
        { name = "Shadow", picture = "minions/crazyMouse#shadow", position = { 0.08, 0, 0 }, scale = 0.6,
          sprite = { sortingLayer = "Monster", order = -1 } },
        { name = "Shaking", children = { { name = "Stand", children = {
          include "combat/puppet.lua" ("minions/crazyMouse", { at = { -0.1, 0.22, 0 }, scale = 0.6, bare = thorns }),
        } } } },
      },
    },
  },
}
