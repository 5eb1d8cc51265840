-- Haruko: one day alive, and so many door handles.
require "standing"
figure()

local light, blossom, hair, snow = "#eaf6ff", "#ff9ab8", "#2a3a6a", "#b8dcf8"
local veil = sheets {
  edge = 1.6, edgeShare = 0.9, shadow = { 2, 6, 9, 0.24 }, rough = 1.4, shadowColour = "#2a4a90",
  rim = { "#ffffff", 0.6, 1.4 },
}

part("dust", { light = true }, function()
  glow(10, 150, 460, "#7ab8ff", 0.5)
  local d = dice(31)
  for _ = 1, 26 do glow(d:between(-340, 360), d:between(-230, 640), d:between(8, 22), "#cfeaff", 0.9) end
end)

part("ghostCore", function()
  -- Where others end, she thins out.
  local function mist(colour)
    return fade({ { 0, "#ffffff" }, { 0.4, colour, 0.95 }, { 0.75, colour, 0.5 }, { 1, colour, 0 } }, 0, 0, 0.15, 1)
  end
  neck(light, 0.7)
  veil(shape(
    "M-50 176C-110 194 -150 220 -166 280C-170 420 -196 580 "
      .. whole("-230 760H250C216 580",
        "-236 760C-256 850 -240 910 -206 892Q-176 872 -160 918C-150 946 -110 930 -84 966Q-56 1000 -30 1040"
          .. "Q-8 1000 22 984C60 964 70 930 104 944Q134 956 150 916C170 900 196 930 224 898C262 860 266 800 250 750C216 580")
      .. " 190 420 184 280C166 220 120 194 60 176Z",
    mist(snow)
  ))
  arm({ 130, 300 }, { 214, 430 }, { 204, 300 }, mix(snow, "#5a8ad0", 0.2), { widths = { 84, 92, 104 } })
  hand(204, 262, 184, light, 0.95, -1, 0.5)
  veil(
    shape("M70 170L-30 390L0 410L98 194Z", light) .. line("M70 170L-30 390", blossom, 11, { stroke_linecap = "butt" }),
    { shadow = { 1, 4, 4, 0.3 } }
  )
  veil(
    shape("M-62 172L38 400L66 376L-28 160Z", "#ffffff")
      .. line("M-28 160L66 376", blossom, 11, { stroke_linecap = "butt" }),
    { shadow = { 1, 4, 4, 0.3 } }
  )
  veil(
    shape("M-136 440Q10 476 150 436L152 520Q10 562 -140 522Z", mix(blossom, "#ffffff", 0.2))
      .. line("M-136 480Q10 518 152 476", "#ffffff", 5),
    { shadow = { 1, 5, 4, 0.3 } }
  )
  -- Plum blossoms that fell on her sleeve in another age.
  local d = dice(6)
  for i = 1, 9 do
    local x, y, r = d:between(-150, 170), d:between(300, 640), d:between(9, 15)
    add(many(5, function(k)
      local a = k * math.pi * 0.4 + i
      return disc(x + r * math.cos(a), y + r * math.sin(a), r * 0.68, blossom, { opacity = 0.85 })
    end)
      .. disc(x, y, r * 0.4, "#fff0c0"))
  end
  arm({ -128, 302 }, { -226, 430 }, { -120, 420 }, snow, { widths = { 86, 94, 106 } })
  -- So that is what a door handle is like.
  at(-56, 402, 1, -18, 1, function()
    piece(
      disc(0, 0, 30, fade({ { 0, "#fff0b0" }, { 0.5, "#e0a840" }, { 1, "#7a4a20" } }, 0, 0, 1, 1))
        .. shape("M16 -9H74V9H16Z", "#c8903a")
        .. shape("M66 -34H84V34H66Z", "#e8b860")
        .. disc(-8, -9, 8, "#fffbe0"),
      { shadow = { 2, 5, 4, 0.4 } }
    )
  end)
  fist(-74, 414, 40, light, 0.84, -1)
end)

part("head", function()
  veil(lock(
    {
      { -96, 70 }, { -112, -40 }, { -76, -140 }, { 8, -160 }, { 92, -136 }, { 114, -40 }, { 104, 70 }, { 60, 92 },
      { -50, 92 },
    },
    mix(hair, "#0a1440", 0.3)
  ))
  face(
    { 11, 9, 1.2, 0, 3, 1, 0.8, 0.35, 0.8 },
    {
      skin = light, outline = "child", iris = "#4a8ae8", brows = hair, brow = 8, eyes = { 60, 27 }, nose = 0.74,
      lip = blossom, lashes = 0.8, blush = "#ff9ab8", lid = "#2a3a6a",
    }
  )
  -- Hair cut along the rim of a bowl.
  for i = 0, 6 do
    local x = -90 + i * 30
    veil(
      strand(
        { x - 4, -130 + math.abs(i - 3) * 8 },
        { x + 34, -130 + math.abs(i - 3) * 8 },
        { x + 12, -34 + i % 2 * 8 },
        mix(hair, "#8ab0ff", i % 2 == 0 and 0.14 or 0.04),
        { belly = -0.14, light = 0.16, dark = 0.2 }
      ),
      { shadow = { 1, 4, 3, 0.3 } }
    )
  end
  veil(lock(
    {
      { -110, 86 }, { -122, -30 }, { -92, -120 }, { -40, -166 }, { 10, -176 }, { 66, -164 }, { 108, -116 },
      { 126, -30 }, { 112, 86 }, { 88, 80 }, { 92, -40 }, { 60, -108 }, { 8, -124 }, { -44, -108 }, { -82, -40 },
      { -80, 80 },
    },
    hair
  ))
  add(trim({ { -76, -120 }, { -20, -152 }, { 48, -146 } }, "#a8c8ff", 4, { opacity = 0.6 }))
  piece(
    many(5, function(k)
      local a = k * math.pi * 0.4
      return disc(94 + 20 * math.cos(a), -100 + 20 * math.sin(a), 14, blossom)
    end)
      .. disc(94, -100, 9, "#fff0c0"),
    { shadow = { 1, 4, 3, 0.35 } }
  )
end)

-- What leaves her when she comes along with somebody.
part("moveToPlayer", { hidden = true, light = true }, function()
  glow(10, 260, 300, "#ffffff", 0.95)
  for i = 0, 9 do
    local a = i * math.pi / 5
    add(shape(
      straight {
        { 10 + 40 * math.cos(a - 0.12), 260 + 40 * math.sin(a - 0.12) },
        { 10 + 280 * math.cos(a), 260 + 280 * math.sin(a) },
        { 10 + 40 * math.cos(a + 0.12), 260 + 40 * math.sin(a + 0.12) },
      },
      "#dff2ff",
      { opacity = 0.5 }
    ))
  end
end)

-- She hasn't got used to the ground yet. Her shadow has.
stands(function() end, { parts = "ghostCore head", shadow = 90 })
