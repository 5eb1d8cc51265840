-- Seven o'clock, as it strikes at home. Twelve clocks hang there, from a grandfather's to one for a waistcoat.
require "noises"

local notes = { 196, 262, 330, 392, 440, 523, 659, 784, 880, 1047, 1319, 1568 }

local function clocks(first, last)
  local s = silence(0.1)
  for i = first, last do s:add(strike("bell", notes[i], { hard = 0.35 + i * 0.02, ring = 0.62 - i * 0.03 }), 0,
    1 / (2.4 + i * 0.35))
  end
  return s:peak()
end

-- All of them, together for the first time.
sound("sevenTogether", { volume = 0.5 }, function()
  local all, s = clocks(1, 12), silence(0.1)
  for i = 0, 6 do s:add(all:copy(), i * 0.9) end
  return s:room(2, 0.25):peak()
end)

-- Eleven agree. The twelfth was made for somebody, and is waiting for him.
sound("sevenButOne", { volume = 0.42 }, function()
  local all, late, s = clocks(1, 11), strike("bell", notes[12], { hard = 0.5, ring = 0.3 }), silence(0.1)
  for i = 0, 6 do s:add(all:copy(), i * 0.9):add(late:copy(), i * 0.9 + 0.34 + i * 0.03, 0.4) end
  return s:room(2, 0.25):peak()
end)

-- A key in a clock: five clicks to a turn of the hand, and then the hand takes hold again.
sound("windsClock", { volume = 0.4 }, function()
  local s = silence(0.1)
  for turn = 0, 3 do
    for i = 0, 4 do
      s:add(strike("metal", 1150 + i * 40, { hard = 0.7, ring = 0.05 }), turn * 0.72 + i * 0.085, 0.7 + i * 0.06)
    end
  end
  return s:high(300):room(0.8, 0.2):peak()
end)

-- One is left. It has to think about the last stroke.
sound("sevenAlone", { volume = 0.38 }, function()
  local one, s, at = strike("bell", 440, { hard = 0.35, ring = 0.5 }), silence(0.1), 0
  for i = 0, 6 do
    s:add(one:copy(), at, 1 - i * 0.07)
    at = at + 0.95 + i * 0.06 + (i == 5 and 1.1 or 0)
  end
  return s:room(2.4, 0.32):peak()
end)

-- Somebody answers from the other side of a door. He has time, and three knuckles.
sound("knocksBack", { volume = 0.5 }, function()
  local s = silence(0.1)
  for i = 0, 2 do s:add(strike("box", 128, { hard = 0.3, ring = 0.8 }):add(thump(96, 60, 0.12), 0, 0.7), i * 0.72) end
  return s:low(900):room(1.3, 0.22):peak()
end)

-- Each blade a tone lower than the one before it.
for i = 0, 6 do
  sound("blade" .. i .. "Falls", { volume = 0.3 },
    function() return strike("bell", 830 * 2 ^ (-i / 6), { hard = 0.7, ring = 0.7 }):low(5200) end)
end
