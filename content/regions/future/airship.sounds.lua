-- Aboard: what hangs on the wall, and what falls out of the window.
require "noises"
require "score"

-- Her bell rings with each jolt, softer each time.
for i = 1, 5 do
  sound("keepsakeBell" .. i, { volume = 0.34 / i }, function()
    local again = strike("bell", 932, { hard = 0.3, ring = 0.3 })
    return strike("bell", 932, { hard = 0.5, ring = 0.35 }):add(again, 0.17, 0.5):low(4200)
  end)
end
-- Far below somebody has found something.
sound("foundFarBelow", { volume = 0.16 }, function()
  return tones("celesta", "(3gbd' g'3", { tempo = 190, key = "G" }):low(1500):room(2, 0.5)
end)
-- What was let go has arrived.
sound("splashFarBelow", { volume = 0.14 }, function() return splash(0.6, 0.8):low(1700):room(1.8, 0.5) end)
-- Fifteen years later she owns the place.
sound("henAnswers", { volume = 0.3 }, function()
  local function cluck(high, long)
    return saw({ 0, 380 * high, long * 0.4, 640 * high, long, 420 * high }, long):band(1100, 2):fade(long)
  end
  return cluck(1, 0.09):add(cluck(0.95, 0.08), 0.17, 0.8):add(cluck(1.3, 0.26), 0.34)
end)
