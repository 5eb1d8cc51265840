-- What happened on the mountain road is dealt out to the end, whichever answer is given. Then the flight, which nobody
-- steers.
arrive "TwoMenFighting"
waitFor(function() return plays "twoMenFighting" end, 10)
expect(#playing() == 2, "one hears more than the music and the rain")
for _, answer in ipairs { "Give him your hand.", "Hit him." } do
  enter "TwoMenFighting" arrive "TwoMenFighting"
  readUntil(function() return state() == "MistForestHypnotistRoom" end, answer)
  expect(story "TheMainStory.VedOvidIrezav" == 2400)
end
expect(not plays "twoMenFighting" and not plays "rain_medium", "it still rains")
enter "Flying" arrive "Flying"
readUntil(function() return state() == "Landing" end)
