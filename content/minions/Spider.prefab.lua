-- The spider: every part of her is worth the same. Cut what you can reach, and the threads of her web at once.
local parts = { bodyBottom = {}, bodyTop = {}, head = {} }
local hang = {}
for _, side in ipairs { "leftLeg", "rightLeg" } do
  for i = 1, 4 do
    local leg = side .. i
    local lower, upper = leg .. "_1", leg .. "_2"
    parts[lower] = { hp = "bottomLegHP", poise = false, wounds = call("Drop", lower) }
    parts[upper] = {
      hp = "topLegHP", lock = true,
      wounds = { call("Drop", upper), call("Drop", lower), call(leg .. "Drips", "ParticleSystem.Play", true) },
    }
    parts[leg .. "_3"] = {}
    hang[upper] = { { name = leg .. "Drips", position = { 0, 0, 0 }, ParticleSystem = {
      playOnShow = false, looping = true, sortingLayer = "Monster", order = 40, pictures = { "combat/slash#drop" },
      rate = 5,
      angle = -90, spread = 30, life = { 0.5, 0.8 }, speed = { 0.1, 0.4 }, size = { 0.04, 0.08 }, gravity = 0.8,
      sizeOverLife = { 0.5, 1, 1 },
    } } }
  end
end

return {
  name = "Spider",
  active = false,
  children = {
    {
      name = "Body",
      Animator = { rig = "minions/spider" },
      Spider = {
        figures = include "minions/SpiderConfig.lua",
        rootAnimator = "Body", shakingTrans = "Shaking", shakingStrength = 0.12, isDamageable = false, hesitates = 2,
        heart = "bodyTop",
        spiderWebController = "Web", retrieveWebString = "Thread",
        uiOffSet = { 0, 1.75, 0 }, electrocuted = { 0, 0.6, 0 },
        scream = "spiderScream", deadSound = "spiderDead", fallsApart = false,
        parts = parts,
        wounds = { 0.85, call("Animator.SetTrigger", "Hurt"), 0.33, call("Animator.SetTrigger", "Hurt") },
        attacks = {
          scratch = { damage = "meleeDamage", blockDamage = "meleeBlockDamage", sound = "Sharp",
            onHit = "minions/Scratch" },
          bite = {
            damage = "jumpAttckDamge", blockDamage = "jumpAttckBlockDamge", shaking = "strong", sound = "strongAttack",
            onHit = "minions/Scratch",
          },
          spit = { damage = "spitDamage", blockDamage = "spitBlockDamage", sound = "normalHit" },
        },
        actions = {
          { trigger = "Attack", percent = "meleeAttackPercent" },
          { trigger = "JumpAttack", percent = "jumpAttackPercent" },
          { trigger = "Spit", percent = "spitPercent" },
        },
      },
      children = {
        { name = "Shaking", children = {
          include "combat/puppet.lua" ("minions/spider", {
            at = { 0, 0.49, 0 }, scale = 0.62, bare = "eyes eyesBurn backEyes backEyesBurn teeth1 teeth2", hang = hang,
          }),
        } },
        { name = "Wool", picture = "minions/scraps#web", active = false, position = { -0.95, 0.1, 0 }, scale = 0.4,
          sprite = { sortingLayer = "Monster", order = 60 } },
        { name = "Shadow", picture = "minions/spider#shadow", position = { 0, 0.02, 0 }, scale = 0.62,
          sprite = { sortingLayer = "Monster", order = -1 } },
      },
    },
    include "minions/web.lua" ("Web", "head", 5),
    { name = "Ceiling", position = { 0, 4.6, 0 } },
    {
      name = "Thread",
      layer = "Destructible",
      LineRenderer = { sortingLayer = "Monster", order = -2000, picture = "screen/props#thread" },
      RopeBridge3D = { StartPoint = "Ceiling", EndPoint = "bodyBottom", segmentLength = 9, lineWidth = 0.025 },
      LineCollision = {}, RetrieveWebString = {}, Body2D = {}, Collider2D = { isTrigger = true, box = { 0.01, 0.01 } },
    },
  },
}
