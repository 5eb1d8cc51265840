-- Three roads lead to the Saint. How each ends is settled before: in a fight with other last words, or without one.
local cases = {
  { "Farewell", 180, ending = 0, words = "Until tomorrow.", leaves = 220 },
  { "Farewell", 180, ending = 1, leaves = 220 },
  { "UltimateGoal", 160, ending = 0, words = "Until tomorrow.", leaves = 200 },
  { "UltimateGoal", 160, ending = 2, leaves = 200 },
  { "UltimateGoal", 160, ending = 4, takesMeelia = true, words = "Keep her warm, my son.", leaves = 200 },
  { "Backlash", 220, ending = 5, words = "You came back. I never doubted it.", leaves = 260, to = "ToBeachNight" },
}

arrive "IslandNight"
for _, one in ipairs(cases) do
  local road = "SideQuests." .. one[1]
  order [[Set("SideQuests.UltimateGoal", 0) Set("SideQuests.Backlash", 0) Set("SideQuests.Farewell", 0)]]
  order(("Set('%s', %d) Set('TheMainStory.TheSaintEnd', %d)"):format(road, one[2], one.ending))
  order(("Set('SideQuests.UltimateGoal.TakeMeeliaToTheSaint', %s)"):format(one.takesMeelia or false))
  enter "IslandBeachNight" arrive "IslandBeachNight" enter "IslandNight" arrive "IslandNight"
  see "Panel"
  if one.words then
    readUntil(function() return enemy().parts end)
    waitFor(winAtOnce)
    see(one.words, 3)
  end
  readUntil(function() return sees "Backward" and isFree() end)
  expect(story(road) == one.leaves, "the road doesn't go on")
  tap "Backward" arrive(one.to or "IslandBeachNight")
end
