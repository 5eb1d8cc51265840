-- The beach below the jail: half a chain, palms, gulls, and a bottle that takes letters, that is, saves.
local here = "regions/island/Island1_1"
local gull = include "regions/island/gull.lua" (here)
local stage = "Int('TheMainStory.LeaveTheIsland')"
local spark = {
  pictures = { "screen/motes#spark" }, rate = 0.45, looping = true, shape = "circle", extent = { 0.12, 0 }, speed = 0,
  life = 0.7,
  size = { 0.1, 0.24 }, spin = { -60, 60 }, sizeOverLife = { 0, 1, 0 },
}

return include "places/place.lua" (here, {
  place = "Island1_1",
  cast = { always = "Vasco Meelia SellSword Fisherman SmallCaterpillar" },
  taps = {
    flotsam = "Island/Island1_1_Chain",
    boat = "Island/Island1_1_Boat",
    jailDoor = "Island/Island1_1_JailDoor",
    notice = "Island/Beach/Notice",
    sign = "Island/Beach/Sign",
  },
  chalk = {
    flotsam = { 386, 668, 236, shape = "ground" },  -- round the chain, without the shells
    jailDoor = { 246, 500, 150, depth = 4.9 },
  },
  saves = "bottle",
  dress = include "regions/sea/tide.lua" (here, {
    palm1 = { Swaying = { degrees = 0.9, period = 5.4 } },
    palm2 = { Swaying = { degrees = 1.3, period = 4.3 } },
    -- The chain, without the shells.
    flotsam = { Collider2D = { box = { 2, 0.5 }, offset = { -2.64, 0.14 }, isTrigger = true } },
    bottle = { children = { { name = "Glint", position = { 0, 0.06, -0.01 }, ParticleSystem = spark } } },
  }),
  objects = { gull("gull1", 3.4, 1.5, 0), gull("gull2", 4.6, 1.1, 9) },
  rules = {
    -- Eyes that come out of a jail first get used to the light.
    {
      when = stage .. " == 0",
      run = "SetBlurAndBloom(0.32, 0, 5, 0, 3)",
      wait = 2.8,
      talk = "Island/Island1_1_FirstTime_Start",
    },
    { when = stage .. " == 15", talk = "Vasco_Island" },
  },
  left = { to = "Island1_1_Branch", at = { 92, 548 } },
  right = { to = "Island1_2", at = { 1150, 520 } },
  leaving = "stepGrass",
})
