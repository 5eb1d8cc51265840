-- The candy ghost: both of his parts are alike, cut where you reach. The higher he goes, the longer you have.
local robe = { Body2D = { drag = 4, angularDrag = 3 } }
return {
  name = "GhostCandyMonster",
  active = false,
  children = { {
    name = "Body",
    Animator = { rig = "minions/ghostCandy" },
    SlashAnswer = { effect = "minions/SugarCloud", sound = "cuttingStrawMat" },
    Minion = {
      figures = include "minions/GhostCandyConfig.lua",
      rootAnimator = "Body", shakingTrans = "Shaking", shakingStrength = 0.05, ghostly = true,
      uiOffSet = { 0, 1.95, 0 }, electrocuted = { 0, 1, 0 },
      scream = "ghostCandyScream", deadSound = "ghostCandyDead", explosion = "minions/SugarBurst",
      parts = { head = {}, body = {}, arm = {} },
      wounds = call("Show", "wrapper"),
      attacks = {
        slap = { damage = "attackDamage" },
        slam = { damage = "jumpAttackDamage", shaking = "strong", onHit = "minions/SugarSlam",
          onBlock = "minions/SugarSlam" },
      },
      actions = { { trigger = "Attack" }, { trigger = "JumpAttack" } },
    },
    children = {
      { name = "Shaking", children = {
        include "combat/puppet.lua" ("minions/ghostCandy", {
          at = { 0, 0.82, 0 }, scale = 0.62, layer = "Destructible", dress = { body = robe, arm = robe },
        }),
        { name = "wrapper", position = { 0, 1.2, 0 }, children = { {
          name = "wrapperSkin", active = false, layer = "Destructible", picture = "minions/scraps#wrapper",
          position = { 0, 0, 0 },
          sprite = { sortingLayer = "Monster", order = 12 }, Collider2D = {},
          Body2D = { drag = 6, angularVelocity = 70 },
          SlicedObjectSettings = {},
        } } },
      } },
      { name = "Shadow", picture = "minions/ghostCandy#shadow", position = { 0, 0.04, 0 }, scale = 0.62,
        sprite = { sortingLayer = "Monster", order = -1 } },
    },
  } },
}
