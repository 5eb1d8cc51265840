-- Who else is out on the sea in the fifth night: a caravan that nobody has told about water, and a second heart.
require "noises"

-- A camel's bell: as large as an egg, and never on the beat.
local function bells(seconds, from, to)
  local s, at = silence(0.1), 0
  while at < seconds do
    local near = from + (to - from) * at / seconds
    s:add(strike("bell", chance(1150, 1900), { hard = 0.3, ring = 0.12 }), at, near * chance(0.5, 1))
    at = at + chance(0.16, 0.42)
  end
  return s
end
local function cough(pitch)
  local function khm(seconds, loud)
    return noise(0.05):band(1500, 1):shape { 0, 0, 0.006, 1, 0.05, 0 }:peak():gain(0.5 * loud)
      :add(
        throat(seconds, {
          pitch = { 0, pitch, seconds, pitch * 0.78 }, vowels = "ou", breath = 0.8, rough = 0.5,
          shape = { 0, 0, 0.012, 1, seconds, 0 },
        }),
        0.02, loud
      )
  end
  return khm(0.12, 1):add(khm(0.16, 0.7), 0.24)
end

sound("caravanBells", { volume = 0.3 }, function() return bells(5, 0.3, 1):room(1.8, 0.3):peak() end)
-- They pass. It takes a long time, and one hears it longer.
sound("caravanCoughs", { volume = 0.34 }, function()
  return bells(5, 1, 0.1):gain(0.5)
    :add(cough(150), 0.5, 0.7)
    :add(cough(118), 2.2, 0.45)
    :add(cough(190), 3.4, 0.3)
    :low(2600)
    :add(cough(105):low(900), 6, 0.22)
    :room(2.2, 0.4)
    :peak()
end)

-- Yours, and his. They are nearly of one mind.
sound("twoHearts", { volume = 0.7 }, function()
  local function heart(from, to) return thump(from, to, 0.28):add(thump(from * 0.86, to * 0.9, 0.26), 0.27, 0.8) end
  local s = silence(0.1)
  for i = 0, 4 do s:add(heart(72, 36), i * 1.05):add(heart(58, 30), i * 1.05 + 0.42 + i * 0.03, 0.6) end
  return s:low(400):peak()
end)

-- A saint has a nose like everybody else. He uses it twice, and looks.
sound("blowsHisNose", { volume = 0.3 }, function()
  local function honk(seconds, pitch, loud)
    return throat(seconds, {
      pitch = { 0, pitch * 0.9, 0.05, pitch, seconds, pitch * 0.86 }, vowels = "ee", breath = 0.5, rough = 0.7,
      shape = { 0, 0, 0.03, 1, seconds * 0.8, 0.7, seconds, 0 },
    }):add(noise(seconds):band(900, 1):shape { 0, 0, 0.03, 0.5, seconds, 0 }, 0, 0.5):gain(loud)
  end
  return honk(0.42, 205, 1):add(honk(0.3, 232, 0.8), 0.62):low(2200):room(2, 0.35):peak()
end)
