-- Half an hour in the corridor, a quarter forwards and a quarter backwards, with waves that nobody strikes: whatever
-- comes and goes meanwhile, nothing gathers.
local function stay(minutes)
  for _ = 1, minutes * 60 do
    weaken(100)
    wait(1)
  end
end
local function count()
  local sum = 0
  for _, number in pairs(census()) do if type(number) == "number" then sum = sum + number end end
  return sum
end
local function fight() waitFor(function() return enemy().parts end, 40) end
local function expectNoGrowth()
  stay(4)  -- until every room has been needed once
  local before = count()
  stay(11)
  expect(count() <= before, ("there were %d things, now there are %d"):format(before, count()))
  expect(player "battle" == 1)
end

arrive "JapaneseLoop"
readUntil(function() return player "battle" == 1 end)
fight()
expectNoGrowth()
waitFor(winAtOnce)

enter "JapaneseLoop2" arrive "JapaneseLoop2"
readUntil(function() return player "battle" == 1 end)
fight() waitFor(winAtOnce)
fight()
expectNoGrowth()
