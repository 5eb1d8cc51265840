-- The faceless ghost says it with its hands. Mostly it says: not me.
require "characters/ghost"
figure()

local jade, bone, hair = "#4f8a72", "#f2ece2", "#141a24"
local tress = sheets {
  edge = 1.4, edgeShare = 0.4, rim = { "#8ae0d0", 0.4, 1.2 }, shadow = { 4, 7, 7, 0.42 }, rough = 1.6,
  shadowColour = "#04100e",
}

part("hair", function()
  for _, s in ipairs { { { -84, -110 }, { -60, 40 }, { -230, 640 }, 0.06, 0.02 },
    { { -70, -110 }, { -30, 40 }, { -150, 700 }, 0.04, 0.12 }, { { 94, -110 }, { 60, 40 }, { 240, 650 }, -0.06, 0 },
    { { 80, -110 }, { 30, 40 }, { 160, 700 }, -0.04, 0.08 } } do
    tress(strand(s[1], s[2], s[3], mix(hair, "#6ac0b0", s[5]), { bend = s[4], belly = 0.1 }))
  end
end)

part("body", function()
  neck(bone, 0.8)
  shroud(jade, bone, "#04181a")
  local d = dice(5)
  add(many(12, function()
    local x, y, r = d:between(-190, 210), d:between(470, 700), d:between(13, 27)
    return disc(x, y, r, "none", { stroke = bone, stroke_width = 3, opacity = 0.35 })
      .. disc(x, y, r * 0.55, "none", { stroke = bone, stroke_width = 3, opacity = 0.35 })
  end))
  -- Two wide sleeves, two long hands: one asks, one denies.
  arm({ 170, 300 }, { 286, 400 }, { 262, 244 }, mix(jade, "#04181a", 0.3), { widths = { 104, 110, 118 } })
  hand(262, 226, 178, bone, 1.35, -1, 0.9)
  arm({ -164, 304 }, { -282, 420 }, { -252, 262 }, jade, { widths = { 108, 114, 122 } })
  hand(-252, 244, 186, bone, 1.4, 1, 0.9)
end)

part("head", function()
  tress(lock(
    {
      { -92, 90 }, { -112, -40 }, { -76, -150 }, { 8, -172 }, { 92, -146 }, { 116, -40 }, { 100, 90 }, { 50, 130 },
      { -40, 130 },
    },
    hair
  ))
  piece(shape(outlines.long, fade({ { 0, "#ffffff" }, { 0.5, bone }, { 1, "#9aa8a8" } }, 0, 0, 1, 0.35)))
  -- Nothing has been drawn here, only rubbed out.
  add(together(shape("M34 -130L56 -30L50 40L66 70L30 150H120V-130Z", "#2a4a50", { opacity = 0.26 })
    .. disc(-38, 0, 34, "#8aa0a4", { opacity = 0.22, ry = 17 })
    .. disc(54, 0, 26, "#5a7478", { opacity = 0.24, ry = 16 })
    .. disc(16, 92, 30, "#8aa0a4", { opacity = 0.2, ry = 9 })
    .. line("M-70 -12l64 22M-66 6l54 14M28 -8l50 18M-8 84l50 14M-4 98l40 4", "#b0bcbc", 3.4, { opacity = 0.5 }),
    { clip_path = clip(outlines.long) }))
  for _, s in ipairs { { { 0, -164 }, { 10, -120 }, { -106, 120 }, 0.2, 0.06 },
    { { 8, -164 }, { -2, -120 }, { -70, 30 }, 0.2, 0.16 }, { { 10, -164 }, { 10, -120 }, { 106, 130 }, -0.2, 0 },
    { { 4, -160 }, { 20, -120 }, { 78, 10 }, -0.22, 0.1 } } do
    tress(
      strand(s[1], s[2], s[3], mix(hair, "#6ac0b0", s[5]), { bend = s[4], belly = 0.08 }),
      { shadow = { 2, 5, 5, 0.4 } }
    )
  end
  tress(lock(
    {
      { -100, -60 }, { -90, -130 }, { -40, -174 }, { 10, -182 }, { 64, -172 }, { 100, -126 }, { 108, -60 },
      { 60, -130 }, { 8, -160 }, { -50, -128 },
    },
    mix(hair, "#6ac0b0", 0.06)
  ))
  piece(shape("M-36 -170L8 -216L54 -168Q8 -182 -36 -170Z", "#ffffff"), { shadow = { 1, 4, 3, 0.4 } })
end)

part("flames", { light = true }, function() flames({ { -330, 60, 1, -8 }, { 330, 110, 1.2, 10 } }, "#7af0d0") end)
