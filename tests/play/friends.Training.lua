-- The third night: one learns to be hit, by friends who throw and mean no harm. They come when the aura is called up, and
-- not before.
arrive "Training"
order [[Set("Day", 3) Set("IsMorning", false)]]
enter "Training" arrive "Training"
readUntil(function() return player "battle" == 1 end)
wait(14)
expect(not enemy().name, "they come to somebody who has learned nothing")
press "3" wait(0.2) weaken(24) wait(4)
expect(player "hp" > 10, "calling up his blood takes the last of it")
waitFor(function() return enemy().parts end)
win()
readUntil(function() return state() ~= "Training" end)
