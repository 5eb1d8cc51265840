-- A whole game, from the answers that decide it to its three endings. Then another begins as if there had been none.
dofile(debug.getinfo(1, "S").source:match "@(.*/)" .. "endings/game.lua")
local road = "BloodMoonToWindMill"
local function isFoughtFor()
  enter(road) arrive(road) wait(2)
  return player "battle" == 1
end

play(games[6], function()
  expect(isFoughtFor()) winAtOnce() wait(1)
  enter "DemonRoom" arrive "DemonRoom"
  expect(not isFoughtFor(), "the road is free for the rest of this game")
end)

expect(not sees "BookButton", "the title has no book")
if sees "Skip" then tap "Skip" end
see "New Game" tap "New Game" arrive "Intro"
expect(story "Day" == 1 and story "SideQuests.UltimateGoal" == nil and story "TheMainStory.JoeEnd" == nil)
expect(isFoughtFor(), "the road must be fought for again")
winAtOnce() wait(1)
enter "Dungeon1_1" arrive "Dungeon1_1"
enter "Island1_1" arrive "Island1_1" see("Panel", 8) hear() see "BookButton"
