-- What the roads through the desert share. They end with two worms, a noon that comes again, and what it takes each time:
--   throughTheNoons("Wave back.", "Blow it out.")      what one answers by day and by night
function throughTheNoons(byDay, byNight)
  local function stage() return story "SideQuests.Cycle" end
  -- The big worm, and after it the small one.
  readUntil(function() return player "battle" == 1 end)
  win() readUntil(function() return player "battle" == 1 end)
  expect(stage() == 125, "the small one is still to come")
  win() leaveBy("Forward", "MistForestDesertLong2")
  expect(stage() == 131)
  leaveBy("Forward", "MistForestDesert3")

  for round = 1, 2 do
    leaveBy("Forward", "MistForestDesert3Sunset", byDay)
    leaveBy("Forward", "MistForestDesert3Night")
    leaveBy("Forward", round == 1 and "MistForestDesert3" or "MistForestDesert3Cycle", byNight)
  end
  for phase = 1, 5 do
    readUntil(function() return sees "Forward" and player "talking" == 0 end)
    expect(stage() == 200 + phase * 10, "each step takes one thing away")
    expect(plays "forgottenNoon" == (phase < 5), "the music goes last")
    tap "Forward" wait(0.5)
  end
  readTo "MistForestMiddleMazeTreeHeart"
  expect(stage() == 300)
end

-- The nights: touches one thing after the other, each when nobody speaks.
function touchInTurn(...)
  for _, thing in ipairs { ... } do
    readUntil(function() return isFree() and not sees "Panel" end)
    touch(thing)
  end
end
