-- The clock that runs on stones: what its pendulum catches isn't in the water. Who lets all three by learns something.
local function cutRope(x) drag({ x - 30, 180 }, { x + 30, 180 }, 0.05) end
local function isLeft() local x = place "pendulum" return x and x < 515 end
local function isRight() local x = place "pendulum" return x and x > 605 end

arrive "Puzzle1"
see("0/3", 10)
waitFor(isLeft)
cutRope(420)
see "The pendulum has caught the stone, and the water got nothing. The clock winds itself back." hear()
see "0/3"
wait(1)
for i, rope in ipairs { { 330, isRight }, { 420, isRight }, { 712, isLeft } } do
  waitFor(rope[2])
  cutRope(rope[1])
  see(i .. "/3", 4)
end
-- The card of the stone comes behind the open settings, and waits there.
press "Escape" see "TabOther" wait(4)
press "Escape" gone "TabOther"
see "Keep it" tap "Keep it"
expect(story "Puzzle1_completed" and order "return Item('HealingStone')" == 1)
-- He tries what he has learned as long as he likes. It doesn't hum on once its button has left, with the place.
see "HealthReg" wait(12)
tap "HealthReg"
expect(plays "healingAura")
enter "Island1_1" arrive "Island1_1"
gone "HealthReg"
expect(not plays "healingAura", "an aura goes on that nobody can switch off")
expect(sees "Settings", "the settings stay away")
