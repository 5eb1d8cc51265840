-- Mats, apples, leaves: each lesson begins with a talk and ends as soon as it has been learned.
local function strokes(count, top, bottom)
  return function()
    for i = 0, count - 1 do
      local y = top + (bottom - top) * i / count
      if not sees "Panel" then drag({ 150, y }, { 1130, y + 8 }, 0.04) wait(0.1) end
    end
    return sees "Panel"
  end
end
-- Reads until something can be cut, and cuts until the next talk.
local function learn(target, cut, seconds)
  readUntil(function() return sees(target) end)
  wait(1)
  waitFor(cut, seconds or 20)
end

arrive "Training"
order [[Set("Day", 3) Set("IsMorning", true)]]
enter "Training" arrive "Training"
learn("mat1", strokes(1, 330, 330))
learn("mat2", strokes(8, 300, 420))
expect(not story "Dream.Training.MatFails", "twelve cuts of straw are enough")
learn("appleRed8", strokes(3, 300, 420))
learn("appleRed15", strokes(4, 280, 420))
expect(not story "Dream.Training.AppleFails", "twelve apples are enough")

-- The green ones are innocent. Then one stroke when all red ones stand in a row.
readUntil(function() return sees "appleGreen30" end)
wait(1)
local x, y = place "appleGreen30"
drag({ x - 60, y }, { x + 60, y }, 0.02)
readUntil(function() return story "Dream.Training.FirstFails" == 1 and not sees "Panel" and sees "appleRed29" end)
wait(1)
local function height(apple) return select(2, place("appleRed" .. apple)) or 0 end
waitFor(function() return math.abs(height(29) - height(31)) < 14 and math.abs(height(29) - height(32)) < 14 end, 12)
drag({ 150, height(29) }, { 1130, height(29) }, 0.02)
see "Six, with three strokes. Breathe out first. It makes room."

hear()
order [[ShowFallingLeaves()]]
waitFor(strokes(3, 250, 480), 45)
readUntil(function() return state() == "InnRoom" end)
