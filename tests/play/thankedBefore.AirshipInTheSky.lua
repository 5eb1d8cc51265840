-- The names go by over the valley. Whoever has been thanked before may leave; whatever one touches down there jumps.
arrive "AirshipInTheSky"
order [[Set("TheMainStory.JoeEnd", 2) Set("IsDead.BigCow", true) GetAchievement("thankYou")]]
enter "AirshipInTheSky" wait(0.2) arrive "AirshipInTheSky"
expect(not sees "BookButton" and not sees "Exit")
readUntil(function() return sees "Exit" end)
local x, y = place "calf"
tap "calf" wait(0.05)
local nowX, nowY = place "calf"
expect(x ~= nowX or y ~= nowY, "nobody is startled")
tap "Exit" arrive "FutureGeneralStore"
