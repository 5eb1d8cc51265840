-- The faceless ghost: his hands say what comes. Read them, then take them.
local cloth, part = { Body2D = { drag = 4, angularDrag = 2 } }, { Body2D = { drag = 1.5 } }
local parts = { head = {}, body = {}, sleeveLeft = { of = "body" }, sleeveRight = { of = "body" } }
local dress = { body = cloth, sleeveLeft = cloth, sleeveRight = cloth }
for _, side in ipairs { "left", "right" } do
  local hand, falls = side .. "Hand", {}
  for i = 1, 5 do
    parts[side .. "Finger" .. i] = { of = hand }
    falls[i] = call("Drop", side .. "Finger" .. i)
    dress[side .. "Finger" .. i] = part
  end
  parts[hand] = { hp = hand .. "HP", lock = true, lost = falls }
  dress[hand] = part
end

return {
  name = "GhostFacelessMonster",
  active = false,
  children = { {
    name = "Body",
    Animator = { rig = "minions/ghostFaceless" },
    SlashAnswer = { effect = "minions/MistCloud", sound = "hitFlesh" },
    GhostFaceless = {
      figures = include "minions/GhostFacelessConfig.lua",
      rootAnimator = "Body", shakingTrans = "Shaking", shakingStrength = 0.05, ghostly = true,
      uiOffSet = { 0, 1.95, 0 }, electrocuted = { 0, 1.1, 0 },
      scream = "ghostFacelessScream", deadSound = "ghostFacelessDead", explosion = "minions/MistBurst",
      parts = parts,
      attacks = {
        knock = { damage = "attackDamage", share = 0.1, sound = "DeepPunch" },
        fist = { damage = "attackDamage", share = 0.6, sound = "DeepPunch" },
        oath = { damage = "attack2Damage", shaking = "strong" },
      },
      actions = {
        { trigger = "Attack", weight = 2, needs = "rightHand", instead = "Defense" },
        { trigger = "Attack2", weight = 3, needs = "leftHand", instead = "Defense" },
        { trigger = "Defense", weight = 1 },
      },
    },
    children = {
      { name = "Shaking", children = {
        include "combat/puppet.lua" ("minions/ghostFaceless", {
          at = { 0, 0.78, 0 }, scale = 0.62, layer = "Destructible", bare = "light", dress = dress,
        }),
      } },
      { name = "Shadow", picture = "minions/ghostFaceless#shadow", position = { 0, 0.04, 0 }, scale = 0.62,
        sprite = { sortingLayer = "Monster", order = -1 } },
    },
  } },
}
