-- What only the desert sounds like.
require "noises"

-- A rib comes down into its place: somebody puts a xylophone away.
sound("ribFalls", { volume = 0.5 }, function()
  local low = strike("wood", chance(190, 240), { hard = 0.3 })
  return strike("wood", chance(380, 760), { hard = 0.5, ring = 1.6 }):add(low, 0.02, 0.6):room(1.2, 0.3):peak()
end)
-- A blind is let down, or flies up and rattles.
sound("blindRolls", { volume = 0.45 }, function()
  local roll = silence(0.1)
  for i = 0, 9 do roll:add(strike("wood", chance(900, 1300), { hard = 0.7, ring = 0.2 }), i * 0.03, 1 - i * 0.06) end
  return roll:add(strike("box", 170, { hard = 0.3 }), 0.3, 0.9):room(0.6, 0.2):peak()
end)
-- What has been chewed goes down.
sound("swallows", { volume = 0.5 }, function()
  local throat = sine({ 0, 150, 0.09, 330 }, 0.1):fade(0.1)
  return sine({ 0, 420, 0.1, 130 }, 0.12):fade(0.12)
    :add(thump(150, 60, 0.12), 0.07, 0.9)
    :add(throat, 0.17, 0.4)
    :room(0.5, 0.15)
    :peak()
end)
