-- The buttons of the auras, one under the other beside what they cost; and what each looks like while it is on.
local function aura(name, picture, i, click, action, effect)
  return {
    name = name,
    rect = { anchor = { 0, 1 }, position = { 150, -270 - (i - 1) * 124 }, size = { 112, 112 } },
    image = "combat/auras#" .. picture,
    Button = { onClick = call("PlayerHud", "UILogicAura." .. click) },
    AuraButton = {
      ring = name, cap = name .. "/Cap", cross = name .. "/Cross", hint = name .. "/KeyHint", effect = effect,
    },
    children = {
      { name = "Cross", active = false, rect = { size = { 100, 100 } }, image = "combat/auras#cross" },
      { name = "Cap", rect = { size = { 118, 118 } }, image = "combat/auras#cap" },
      { prefab = "menus/keyHint", BindingDisplay = { action = action, presses = true } },
    },
  }
end

-- Scraps of light that rise before the player's feet.
local function light(name, o)
  local system = {
    looping = true, rate = 22, duration = 1, world = false, shape = "line", extent = { 4.2, 0 }, angle = 90,
    spread = 18, speed = { 0.5, 1.6 }, drag = 0.6, flutter = 0.3, life = { 1, 2 }, size = { 0.04, 0.12 },
    sizeOverLife = { 0.4, 1, 0 },
  }
  for key, value in pairs(o) do system[key] = value end
  return {
    name = name,
    active = false,
    rect = { anchor = { 0.5, 0 }, position = { 0, -30 }, size = { 1700, 40 } },
    ParticleSystem = system,
  }
end

return {
  name = "AuraButtons",
  rect = "fill",
  children = {
    light("HealingLight", {
      pictures = { "screen/motes#mote", "screen/motes#spark" },
      colors = { "#c8f07a", "#8fe0a0", "#fff6da" },
    }),
    light("FortifyLight", {
      pictures = { "combat/slash#ember", "combat/slash#drop" }, colors = { "#e8505a", "#a81e38", "#ff9a7a" },
      rate = 30, speed = { 0.2, 0.7 },
    }),
    aura("HealthReg", "healing", 1, "HealthReg", "Skill1", "HealingLight"),
    aura("AttackInc", "blade", 2, "AttackInc", "Skill2"),
    aura("BloodVein", "wall", 3, "BloodVeinBuff", "Skill3", "FortifyLight"),
  },
}
