-- A caterpillar in a fight, from its drawing. Every ring but the head sheds a part of each blow; the lips are armour.
--
--   return include "minions/caterpillar.lua" ("Caterpillar", "minions/caterpillar", { spit = "minions/AcidSpit" })
--
--   spit            what it throws
--   layer           what it is made of
--   monster, body   what else these have to say
return function(name, drawing, o)
  local row, parts, falls = { "lips", "head", "body1", "body2", "body3", "body4", "body5" }, {}, {}
  for i, ring in ipairs(row) do
    parts[ring] = { defense = ring ~= "head" and "bodyDefense" or nil,
      killing = { call("Sound", "eyemonsterDie"), table.unpack(falls) } }
    falls[i] = call("Drop", ring)
  end
  parts.lips.hp, parts.lips.kills, parts.lips.lock, parts.lips.shakes = "lipHP", false, true, false
  parts.lips.wounds = call("Drop", "lips")

  local monster = {
    figures = include "minions/CaterpillarConfig.lua",
    rootAnimator = "Body", shakingTrans = "Shaking", bone1 = "Side", uiOffSet = { 0, 1.95, 0 }, heart = "head",
    electrocuted = { 0.2, 1.4, 0 }, scream = "CaterpillarScream", deadSound = "CaterpillarDead", parts = parts,
    attacks = {
      bite = { damage = "meleeDamage", blockDamage = "meleeBlockDamage", onHit = "minions/Scratch" },
      spit = { damage = "spitDamage", blockDamage = "spitBlockDamage", condition = "Poison", thrown = o.spit },
    },
    actions = {
      { trigger = "Move", wait = 3, instead = "StandUp" }, { trigger = "StandUp", wait = 30, instead = "Attack" },
      { phase = "Stand", trigger = "Move", wait = 3, instead = "Attack" },
      { phase = "Stand", trigger = "LieDown", wait = 30, instead = "Attack" },
      { phase = "Stand", trigger = "Flip", wait = 30, instead = "Attack" },
      { phase = "Stand", trigger = "Attack" }, { phase = "Stand", trigger = "Spit" },
    },
  }
  for key, value in pairs(o.monster or {}) do monster[key] = value end
  local body = {
    name = "Body",
    Animator = { rig = "minions/caterpillar", startsAnywhere = true },
    Caterpillar = monster,
    children = {
      { name = "Shadow", picture = "minions/wheelMonster#shadow", position = { 0, 0, 0 },
        sprite = { sortingLayer = "Monster", order = -1 } },
      { name = "Shaking", children = { { name = "Side", children = {
        include "combat/puppet.lua" (drawing, { at = { 0.42, 0.36, 0 }, scale = 0.6, layer = o.layer }),
      } } } },
    },
  }
  for key, value in pairs(o.body or {}) do body[key] = value end

  -- The outer object is what its wave shows and its death puts away, with all that fell off.
  return { name = name, active = false, children = { body } }
end
