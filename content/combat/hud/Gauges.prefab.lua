-- Health and strength, at the upper left. A paler bar trails behind each, so that one sees what was lost.
local function bar(name, picture, scale)
  local corner = { anchor = { 0, 1 }, pivot = { 0.5, 0.5 } }  -- of any window
  return { name = name, drawn = "screen/bars#" .. picture, rect = corner, scale = scale }
end

-- One for each parry that still helps, behind the energy.
local charges, names = {}, {}
for i = 1, 3 do
  names[i] = "Charge" .. i
  charges[i] = {
    name = names[i],
    active = false,
    image = "combat/gauges#charge",
    rect = { anchor = { 0, 1 }, position = { 534 + (i - 1) * 34, -100 }, size = { 44, 50 } },
  }
end

-- A parry fills some of it at once.
local restored = {
  pictures = { "screen/motes#spark" }, playOnShow = false, burst = 22, duration = 0.1, world = false, shape = "line",
  extent = { 1, 0 }, angle = 90, spread = 140, speed = { 0.1, 0.5 }, life = { 0.3, 0.7 }, size = { 0.04, 0.12 },
  colors = { "#8fd0ff", "#ffffff" }, sizeOverLife = { 1, 0 },
}

return {
  name = "Gauges",
  rect = "fill",
  HealthBarController = {
    healthBar = "HealthBar", healthBarBG = "HealthTrail", largeGear = "LargeGear", smallGear = "SmallGear",
  },
  EnergyBarController = {
    energyBar = "EnergyBar", energyBarBG = "EnergyTrail", suppressBar = "HeldBack", energyReg = names,
    energyBarRestore = "Restored", energyCapsule = "Capsule",
  },
  children = {
    bar("LargeGear", "largeGear"),
    bar("SmallGear", "smallGear"),
    bar("healthSlot", "healthSlot"),
    bar("HealthTrail", "healthTrail"),
    bar("HealthBar", "health"),
    bar("energySlot", "energySlot"),
    bar("EnergyTrail", "energyTrail"),
    bar("EnergyBar", "energy"),
    bar("HeldBack", "energyHeld", { -1, 1, 1 }),
    bar("Capsule", "capsule"),
    bar("Heart", "heart"),
    { name = "Charges", rect = "fill", children = charges },
    {
      name = "Restored", rect = { anchor = { 0, 1 }, position = { 320, -130 }, size = { 40, 40 } },
      ParticleSystem = restored,
    },
  },
}
