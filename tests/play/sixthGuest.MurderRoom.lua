-- There are five suppers, and somebody comes for the blow in each. Called once more, the last room comes instead, and
-- stays however often somebody calls.
arrive "MurderRoom" wait(1)
order "EnterRoom1()" wait(2.5) readUntil(function() return player "talking" == 0 end)
for _ = 1, 5 do order "StartEncounter()" wait(0.1) end
expect(not sees "oldMan")
for _ = 1, 2 do
  order "StartEncounter()" wait(4)
  expect(sees "oldMan", "the last room isn't there")
end
