-- Ten of the queen's children are cut in the tree's heart; then it gets dark, and a hat comes down.
local heart = "MistForestMiddleMazeTreeHeart"
local shot = 0
function pic() shot = shot + 1 picture(("/tmp/h/tp/c%02d.png"):format(shot)) end

arrive(heart)
order [[Set("TheMainStory.VedOvidIrezav.IsJoeGoingToMistForest", true)]]
local coins = item and item "Coin"
see "Panel"
hear()
wait(1.5)
for i = 1, 10 do
  local x, y = place("spider" .. i)
  drag({ x - 60, y - 20 }, { x + 60, y + 20 }, 0.1)
  if i < 4 or i > 9 then pic() wait(0.1) pic() end
  wait(0.2)
  if i < 4 then pic() end
end
for i = 1, 24 do wait(0.15) pic() end
readUntil(function() return sees "Two shots." end) pic()
readUntil(function() return sees "hat" end) pic()
for i = 1, 8 do wait(0.25) pic() end
hear "Look at the coin."
expect(story "IsDead.Gale")
pic()
