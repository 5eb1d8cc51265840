-- Footsteps. A walk from scene to scene is four steps; `singleStepWood` is one. Each ground has its own heel, toe and
-- dust, and each walk is heard in four forms, so that no two doors sound alike.
require "noises"

local function heel(thing, frequency, hard, soft)
  return strike(thing, frequency * chance(.93, 1.07), { hard = hard, ring = .6 }):low(soft or 9000)
end
local function scuff(seconds, frequency, wide)
  return noise(seconds):band(frequency, wide or .8):shape { 0, 0, seconds * .25, 1, seconds, 0 }:peak()
end
local function grains(seconds, rate, low, high)
  return crackle(seconds, rate, low, high):shape { 0, .3, seconds * .3, 1, seconds, 0 }
end

local grounds = {
  Stone = function() return heel("stone", 620, .75):add(thump(130, 75, .07), 0, .7):add(scuff(.08, 3000), .05, .14) end,
  Concrete = function()
    return heel("stone", 430, .55, 5000):add(thump(115, 70, .08), 0, .8):add(scuff(.07, 1900), .05, .16)
  end,
  Wood = function()
    return heel("box", 170, .5):add(heel("wood", 340, .4), .004, .5):add(thump(100, 65, .09), 0, .5)
  end,
  Carpet = function() return thump(105, 60, .1):low(500):add(scuff(.1, 700), .02, .22) end,
  Grass = function()
    return thump(95, 60, .07):gain(.6):add(grains(.16, 520, 1800, 6500), .01, .5):add(scuff(.15, 3600), .01, .35)
  end,
  Leaves = function()
    return thump(95, 60, .07):gain(.4):add(grains(.24, 420, 1400, 7000), 0, .8):add(paper(.2, 1.3), .02, .5)
  end,
  Sand = function()
    return scuff(.17, 1500, .6):add(grains(.15, 700, 2200, 5200), 0, .35):add(thump(85, 55, .07), 0, .5)
  end,
  Gravel = function()
    return grains(.19, 330, 900, 4200)
      :add(heel("stone", 1100, .8), .01, .4)
      :add(heel("stone", 840, .8), .05, .35)
      :add(thump(100, 60, .07), 0, .5)
  end,
  Water = function() return splash(.3, .9):add(drop(), .2, .3):add(thump(110, 70, .06), 0, .3) end,
}

local function walk(step)
  return function()
    local s = silence(.05)
    for i = 0, 3 do s:add(step(), i * .36 + chance(0, .025), (1 - i * .17) * chance(.85, 1)) end  -- away from us
    return s:room(.5, .05)
  end
end

-- A hard heel is short and needs more to be heard as far as a foot in the grass.
local volumes = {
  Stone = .48, Concrete = .52, Wood = .46, Carpet = .34, Grass = .3, Leaves = .31, Sand = .26, Gravel = .3, Water = .32,
}
for ground, step in pairs(grounds) do
  sound("step" .. ground, { files = 4, volume = volumes[ground] }, walk(step))
end
sound("singleStepWood", { files = 4, volume = .4 }, function() return grounds.Wood():room(.4, .05) end)
