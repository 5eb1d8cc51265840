-- The coachman strikes. Measured as people are, from the point between the eyes.
require "characters/coachman"
figure { beyond = { 0.25, 0.4 } }

local coat, red, leather = coachman.coat, coachman.red, coachman.leather
local string = "#2a1a1c"

part("body", function()
  coachman.clothes()
  fist(138, 520, -64, leather, 0.94)
  coachman.head { 0, -12, 0.7, -0.1, 0, 0, -0.2, 0, 0.9 }
end)

-- Lifted, with the lash behind his hat.
part("lashBehind", function()
  add(line("M-412 -322C-470 -420 -330 -470 -190 -400C-40 -330 120 -420 210 -330C270 -262 330 -300 350 -350", string, 6))
end)
part("armUp", function()
  sleeve({ -140, 292 }, { -290, 250 }, { -262, 70 }, coat, { widths = { 104, 92, 68 }, cuff = red })
  at(-256, 20, 1, -24, 1, coachman.whip)
  fist(-256, 30, -14, leather, 1.02, -1)
  piece(pin(-160, 282, 9))
end)

-- And down, so near that it is larger than he is.
part("armDown", { hidden = true }, function()
  sleeve({ -140, 292 }, { -238, 452 }, { -80, 500 }, coat, { widths = { 104, 116, 104 }, cuff = red })
  piece(shape("M-44 540L14 548L-44 900H-150Z", fade({ { 0, leather }, { 1, "#8a5a44" } }, 0, 0, 0, 1)))
  fist(-26, 512, -72, leather, 1.8, -1)
  piece(pin(-160, 290, 9))
end)
