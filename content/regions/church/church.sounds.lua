-- Somebody behind the grille, who breathes like a bellows.
require "noises"

sound("breathing", { volume = 0.35, loop = true, fade = 1 }, function()
  local breath = silence(0.1)
  for i = 0, 3 do
    breath:add(noise(1.3):band(520, 0.5):shape { 0, 0, 0.5, 1, 1.3, 0 }, i * 4.2, 0.5)
    breath:add(noise(1.8):band(340, 0.5):shape { 0, 0, 0.4, 1, 1.8, 0 }, i * 4.2 + 1.7, 0.8)
  end
  return breath:cut(16.8):peak()
end)

-- Two strokes of a bell that is too small for its tower.
sound("churchBell", { volume = 0.45 }, function()
  local s = strike("bell", 587, { hard = 0.4, ring = 0.8 })
  return s:add(s:copy(), 0.55, 0.6):room(2, 0.25):peak()
end)
