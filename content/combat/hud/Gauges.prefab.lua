-- Health and strength, at the upper left.
return {
  name = "Gauges",
  rect = "fill",
  HealthBarController = { healthBar = "HealthBar" },
  EnergyBarController = { energyBar = "EnergyBar" },
  children = {
    { name = "healthSlot", drawn = "screen/bars#healthSlot" }, { name = "HealthBar", drawn = "screen/bars#health" },
    { name = "energySlot", drawn = "screen/bars#energySlot" }, { name = "EnergyBar", drawn = "screen/bars#energy" },
  },
}
