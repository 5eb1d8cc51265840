-- The coachman is killed at eight. There is time.
require "characters/coachman"
figure()

local coat, leather = coachman.coat, coachman.leather
local clothes, head, whip = coachman.clothes, coachman.head, coachman.whip

part("stand1", function()
  clothes()
  sleeve({ -150, 300 }, { -276, 430 }, { -196, 500 }, coat, { widths = { 102, 90, 66 }, cuff = coachman.red })
  at(-196, 480, 1, -16, 1, function()
    whip()
    add(line("M-6 -380C60 -470 190 -420 160 -300C150 -260 190 -240 210 -270", "#2a1a1c", 5))
  end)
  fist(-196, 500, -8, leather, 1.02, -1)
  fist(138, 520, -64, leather, 0.94)
  piece(pin(-176, 270, 9))
  head({ 9, -5, 0.5, 0.15, 0, 3, 0.35, 0, 0.9 })
end)

-- Punctual.
part("getKilled", { instead = "stand1" }, function()
  at(0, 60, 1, 9, 1, function()
    clothes()
    sleeve({ -150, 300 }, { -246, 440 }, { -236, 580 }, coat, { widths = { 102, 90, 66 }, cuff = coachman.red })
    hand(-236, 590, 6, leather, 1, -1, 0.6)
    hand(140, 520, -50, leather, 0.95, 1, 0.6)
    at(0, 0, 1, -14, 1, function() head({ 6, -4, 0.05, 0, 0, 0, -0.4, 0.5, 0.8 }, true) end)
    at(96, 330, 1, 62, 1, function()
      piece(
        shape("M-6 -210H6V60H-6Z", "#a87a4a")
          .. shape("M-6 -210L-24 -236V-180L-6 -154ZM6 -210L24 -236V-180L6 -154Z", red),
        { shadow = { 3, 7, 5, 0.5 } }
      )
    end)
  end)
end)

local function blood(name, d)
  part(name, { hidden = true }, function() piece(d, { edgeColour = "#ff9a90", shadow = { 1, 4, 3, 0.4 } }) end)
end
blood(
  "bloodOnStand1",
  shape(
    "M-120 380C-40 350 50 410 130 370C140 430 96 440 90 490C84 560 56 560 54 490C40 450 0 460 -8 520C-16 590 -44 580 -46 510C-60 460 -110 450 -120 380Z",
    "#d8202c"
  )
    .. disc(130, 500, 10, "#c81a28")
    .. disc(-90, 540, 8, "#c81a28")
)
blood(
  "shoulderblood",
  shape(
    "M-210 260C-180 226 -120 230 -100 270C-90 310 -120 320 -126 370C-132 430 -156 426 -156 370C-170 330 -216 320 -210 260Z",
    "#d8202c"
  )
    .. disc(-90, 350, 8, "#c81a28")
)
part("scratch", { hidden = true }, function()
  piece(
    many(3, function(i)
      return shape(
        path(
          "M", -110 + i * 60, 250, "Q", -30 + i * 60, 380, 40 + i * 60, 500, "Q", -52 + i * 60, 390, -110 + i * 60, 250,
          "Z"
        ),
        "#fffaf0"
      )
    end),
    { shadow = { 1, 2, 3, 0.6 }, shadowColour = "#7a0a1c" }
  )
end)

-- Boots that have kicked every wheel twice.
stands(function()
  bootedLegs("#2c2a36", "#2c2630", { widths = { 120, 100, 78 }, shaft = 160, cuff = "#7a5238" })
end, { hem = 896 })
