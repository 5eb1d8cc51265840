-- Every attribute starts at 10 and ends at 35. One that is raised to its end brings its own strength near the limit;
-- nobody can afford that for more than two.
local prices = {}
for purchase = 1, 50 do prices[purchase] = 3 + (purchase - 1) // 4 end

-- The attributes page of the book lights up for each what it raises here.
return {
  courage = { maxHP = 10, defense = 0.006, attackPower = 0.05 },
  aggressive = { attackPower = 0.4, magicPower = 0.1, lsCD = -0.01 },
  energetic = { maxEnergy = 2, energyGen = 0.4, maxHP = 2 },
  calm = { magicPower = 0.5, lsCD = -0.04, defense = 0.008, teamBonus = 0.005 },
  insight = { teamBonus = 0.04, maxHP = 1, maxEnergy = 0.2, energyGen = 0.05, defense = 0.002 },
  coinCost = prices,
}
