-- The eight places of the town, in the order in which keys walk them: from left to right.
local places = {
  { "Inn", "Inn", "InnNight", "Inn" },
  { "ToBeach", "ToBeach", "ToBeachNight", "ToBeach" },
  { "Fountain", "Fountain", "FountainNight", "FountainPlaza" },
  { "Plaza", "PlazaMorning", "PlazaNight", "JoyValleyPlaza" },
  { "Shops", "Shops", "ShopsNight", "Shops" },
  { "ToForest", "ToForest", "ToForestNight", "ToForest" },
  { "Church", "Church", "ChurchNight", "Church" },
  { "ToWindMill", "ToWindMill", "ToWindMill", "ToWindMill" },
}

return function(isNight)
  local zones = {}
  for i, place in ipairs(places) do zones[i] = { place[1], place[isNight and 3 or 2], place[4] } end
  return zones
end
