-- Places that hardly anybody comes to: by night on the road and in town, and in half a house. Each lets one out again.
arrive "CityNight"
order [[Set("Day", 3) Set("IsMorning", false) Set("TimeLine", 6)]]
for _, place in ipairs { "PlazaNight", "FountainNight", "ToForestNight" } do
  enter(place) arrive(place)
  go("Backward", "CityNight")
end
enter "ToWindMill" arrive "ToWindMill"
go("Left", "ToWindMill1_2")
go("Backward", "ToWindMill")
touch "gate" touch "Back to town." arrive "CityNight"

order [[Set("Day", 5) Set("IsMorning", true) Set("TimeLine", 9)]]
enter "ToMistForest3" arrive "ToMistForest3"
go("door1", "ToForest3Interior1")
go("Backward", "ToMistForest3")
