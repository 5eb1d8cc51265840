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
