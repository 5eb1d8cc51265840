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
readUntil(function() return sees "0/12" end)
drag({ 150, 330 }, { 1130, 330 }, 0.1) wait(0.3)
expect(not sees "A sheathed blade only cuts a fine figure.", "the blade will be drawn for him, and yet he is scolded")
learn("mat2", strokes(8, 300, 420))
expect(not story "Dream.Training.MatFails", "twelve cuts of straw are enough")
learn("appleRed8", strokes(3, 300, 420))
learn("appleRed15", strokes(4, 280, 420))
expect(not story "Dream.Training.AppleFails", "twelve apples are enough")

-- The green ones are innocent.
readUntil(function() return sees "appleGreen30" end)
wait(1)
local x, y = place "appleGreen30"
drag({ x - 60, y }, { x + 60, y }, 0.02)
readUntil(function() return story "Dream.Training.FirstFails" == 1 and not sees "Panel" and sees "appleRed29" end)
wait(1)
-- Two strokes are allowed. What else falls until the teacher speaks still counts.
for i = 29, 35 do
  local x, y = place("appleRed" .. i)
  if x then drag({ x - 25, y }, { x + 25, y }, 0.05) end
end
see "Six, with three strokes. Breathe out first. It makes room."

hear()
order [[ShowFallingLeaves()]]
waitFor(strokes(3, 250, 480), 45)
readUntil(function() return state() == "InnRoom" end)
