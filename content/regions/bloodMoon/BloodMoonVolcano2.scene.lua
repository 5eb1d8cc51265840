-- A laboratory half under lava, and a ghost who dusts. One sees what he wears, and the places where there is no dust.
local clip = include "places/clip.lua"

-- He dusts in wide calm circles, one above and one below, 1.8 s each: how far the duster is from its place then.
local both = 3.6
local function duster(time)
  local angle = time * 4 * math.pi / both
  local isAbove = time % both < both / 2
  return math.sin(angle) * 0.85 - 0.6, (1 - math.cos(angle)) * (isAbove and 0.5 or -0.5)
end
local function track(value)
  local keys = {}
  for time = 0, both, both / 24 do
    for _, part in ipairs { time, value(time), "Linear" } do keys[#keys + 1] = part end
  end
  return keys
end
local circles = {
  x = track(function(time) return (duster(time)) end), y = track(function(time) return (select(2, duster(time))) end),
}

-- Where he has been the dust keeps away for three seconds.
local dust, clouds = {}, 14
for i = 1, clouds do
  local passes = both * i / clouds
  local x, y = duster(passes)
  local alpha = track(function(time)
    local since = (time - passes) % both
    return math.max(0, math.min((since - 2) / 1.2, (both - since) / 0.2, 1))
  end)
  dust[i] = { name = "Dust" .. i, position = { x, y, 0 }, children = { {
    name = "cloud" .. i, picture = "regions/bloodMoon/BloodMoonVolcano2#hangingDust",
    Animator = clip(both, { alpha = alpha }, "again"),
  } } }
end

return include "places/place.lua" ("regions/bloodMoon/BloodMoonVolcano2", {
  isClear = true,
  objects = dust,
  chalk = { card = false },
  taps = {
    desk = "TheTimeTraveler/BloodMoon/Volcano2/Card",
    card = "TheTimeTraveler/BloodMoon/Volcano2/Card",
    ghost = "TheTimeTraveler/BloodMoon/Volcano2/Ghost",
    clock = { run = [[
      Shift('clockHat', 0, 0.45, 0.25) Swing('clockHat', 14, 1) PlayOneShot('ding')
      wait 0.8
      Shift('clockHat', 0, -0.45, 0.25)
    ]] },
  },
  dress = include "regions/bloodMoon/embers.lua" ("regions/bloodMoon/BloodMoonVolcano2", {
    duster = { Animator = clip(both, circles, "again") },
    ghost = { Swaying = { degrees = 0.6, period = 5 } },
    card = { active = true },
  }),
  cards = { SetCardActive = { "regions/bloodMoon/BloodMoonVolcano2CloseUps#bill", text = "BloodMoonVolcano2/Bill" } },
  left = { to = "BloodMoonVolcano", step = "stepGravel" },
})
