-- Who clicks once too often at the end of a talk stays where he is, though an arrow comes up just there.
local function click(x, y) pointer("down", x, y) frame() pointer("up", x, y) frame() end

arrive "InnIndoor" wait(1) hear() wait(1)
talk "Dungeon/Dungeon1_1_Bed"
see "Panel" wait(1)
local x, y = place "Panel"
waitFor(function()
  click(x, y) wait(0.2)
  return player "talking" == 0
end, 30)
click(x, y) wait(1.5)
expect(state() == "InnIndoor", "he has walked out by the arrow")
click(x, y)
arrive "Inn"
