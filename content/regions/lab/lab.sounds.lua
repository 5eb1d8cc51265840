-- Paper and a fan in the laboratory; and a kettle in a kitchen that goes past the window of the time machine.
require "noises"

-- It rises until it is beside us, and falls as it does when one drives past something.
local function kettle(seconds, beside)
  local pitch = { 0, 1560, beside * 0.8, 1720, beside, 1690, beside + 0.35, 1330, seconds, 1290 }
  local over = { 0, 2340, beside, 2560, beside + 0.35, 1990, seconds, 1930 }
  return sine(pitch, seconds):add(sine(over, seconds):gain(0.3)):add(noise(seconds):band(pitch, 9):peak(), 0, 0.5)
end

sound("kettlePasses", { volume = 0.5, loop = false }, function()
  return tremble(kettle(2.6, 2.1), 17, 0.25):shape { 0, 0, 1.2, 0.16, 2, 0.9, 2.1, 1, 2.35, 0.3, 2.6, 0 }
end)
-- Once more, very far away, just before it would have boiled.
sound("kettleFar", { volume = 0.12, loop = false }, function()
  return tremble(sine({ 0, 1380, 1.8, 1560 }, 1.8), 15, 0.3):shape { 0, 0, 1.5, 1, 1.8, 0 }:low(1800):room(2.4, 0.5)
end)

sound("plansUnroll", { volume = 0.45, loop = false }, function()
  return paper(0.45, 1.1, { 0, 0.2, 0.3, 1, 0.4, 0.5, 0.45, 0 }):add(strike("wood", 620, { hard = 0.4, ring = 0.2 }),
    0.38, 0.5)
end)
sound("plansSnap", { volume = 0.45, loop = false }, function()
  return paper(0.16, 1.5, { 0, 0.5, 0.1, 1, 0.16, 0 }):add(strike("wood", 880, { hard = 0.6, ring = 0.2 }), 0.1, 0.7)
end)
-- It has to think about coming on.
sound("computerFan", { volume = 0.3, loop = false }, function()
  local turns = { 0, 60, 1.2, 210, 9, 205, 12, 90 }
  return noise(12):band({ 0, 200, 1.2, 900, 9, 880, 12, 300 }, 1.4):gain(0.5)
    :add(tremble(sine(turns, 12), 9, 0.2):gain(0.25))
    :add(strike("metal", 1900, { ring = 0.1 }), 0.05, 0.4)
    :shape { 0, 0, 0.8, 1, 9, 0.8, 12, 0 }
end)
