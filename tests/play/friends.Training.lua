-- The third night: one learns to be hit, by friends who throw and mean no harm.
arrive "Training"
order [[Set("Day", 3) Set("IsMorning", false)]]
enter "Training" arrive "Training"
readUntil(function() return enemy().parts end)
win()
readUntil(function() return state() ~= "Training" end)
