-- The lessons with keys alone: a mat can be cut until nothing is left of it, and one stroke goes through a whole row.
arrive "Training"
order [[Set("Day", 3) Set("IsMorning", true)]]
enter "Training" arrive "Training"

-- Four presses a second, for talks, mats and apples alike.
local function pressOn(test)
  for _ = 1, 400 do
    if test() then return end
    press "Return" wait(0.22)
  end
  error("he presses on in vain", 2)
end
pressOn(function() return sees "That was my supper." end)
expect(not story "Dream.Training.MatFails", "twelve cuts of straw are too many for keys")
pressOn(function() return sees "appleGreen30" end)
expect(not story "Dream.Training.AppleFails", "twelve apples are too many for keys")

local function height(apple) return select(2, place("appleRed" .. apple)) or 0 end
wait(1)
press "Right"
waitFor(function() return math.abs(height(29) - height(31)) < 14 and math.abs(height(29) - height(32)) < 14 end, 12)
press "Return"
see "Six, with three strokes. Breathe out first. It makes room."
