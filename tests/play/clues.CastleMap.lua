-- Who killed the pigeon? Somebody finds the clues as the map says it, somebody else the mound first.
dofile(debug.getinfo(1, "S").source:match "@(.*/)" .. "roads/murder.lua")
arrive "CastleMap"
solve {  -- as the map says it
  "barrack toRoom1Door wallBrick back toExitDoor corridor toLionsRoom lionInScene back toLab crocodileManInScene back",
  "back jail toCastleMap barrack crossBowInScene toExitDoor",
  "corridor toLionsRoom lionInScene back toLab crocodileManInScene back back jail hyenaManInScene toCastleMap",
  "corridor toLionsRoom key back toLab toLab2 iceBlock back back back jail mound toCastleMap",
  answer = "The lion. He had the key.", dead = "lionManDead", number = 0,
}
solve {  -- the mound first
  "jail mound toCastleMap barrack toRoom1Door hole back crossBowInScene toExitDoor",
  "corridor toLab crocodileManInScene back toLionsRoom lionInScene back back",
  "jail hyenaManInScene toCastleMap corridor toLab crocodileManInScene back toLionsRoom lionInScene",
  "key back toLab toLab2 iceBlock back back back",
  answer = "The crocodile. It was his ice.", dead = "crocodileManDead", number = 1,
}
