-- Who killed the pigeon? Somebody asks the suspects first, and finds two heroes in the laboratory on the way.
dofile(debug.getinfo(1, "S").source:match "@(.*/)" .. "roads/murder.lua")
arrive "CastleMap"
solve {  -- the suspects first, the mound while they are invited
  "corridor toLionsRoom lionInScene back toLab crocodileManInScene back back jail toCastleMap",
  "barrack toRoom1Door wallBrick back crossBowInScene toExitDoor",
  "jail mound hyenaManInScene toCastleMap corridor toLionsRoom lionInScene back toLab crocodileManInScene",
  "back toLionsRoom key back toLab toLab2 iceBlock dogsInLab back back back",
  answer = "The hyena. He was at the door.", dead = "hyenaManDead", number = 2,
}
-- Two heroes have been given a blanket that nobody sees.
walk "toCaslteFountain tail1 back toCastleMap kitchen letterInKitchen toCastleMap"
expect(story "SideQuests.HeroDogs" == 50)
