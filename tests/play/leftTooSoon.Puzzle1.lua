-- Who leaves while the last stone still falls finds the clock as it was. On older pages that stone got lost for good.
local function cutRope(x) drag({ x - 30, 180 }, { x + 30, 180 }, 0.05) end
local function isLeft() local x = place "pendulum" return x and x < 515 end
local function isRight() local x = place "pendulum" return x and x > 605 end

arrive "Puzzle1"
see("0/3", 10)
for i, rope in ipairs { { 330, isRight }, { 420, isRight } } do
  waitFor(rope[2]) cutRope(rope[1]) see(i .. "/3", 4)
end
waitFor(isLeft) cutRope(712)
wait(0.3) tap "Right"
arrive "Island1_1_Branch"
expect(not story "Puzzle1_completed", "nobody was there to see it")

order "Set('Puzzle1_completed', true)"
enter "Puzzle1"
see("Keep it", 15) tap "Keep it"
see "HealthReg"
expect(order "return Item('HealingStone')" == 1)
