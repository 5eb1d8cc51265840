-- The twins of the church: the same habit, cut from the same sheet. What they did with it is their own.
require "standing"

local bone, night = "#f6f2ea", "#1e2040"

-- A starched coif like a gull that has landed; `lean` says to which side it wants to fly off.
function coif(lean, lining)
  local function wing(s)
    local up = s == lean and 46 or 0
    local function x(v) return s * v + 4 end
    piece(shape(path("M", x(6), -196, "C", x(60), -206, x(120), -176 - up, x(262), -196 - up,
      "C", x(232), -120 - up * 0.6, x(186), -60, x(104), -22, "C", x(108), -70, x(84), -118, x(6), -132, "Z"),
      fade({ { 0, s < 0 and "#ffffff" or mix(bone, night, 0.12) },
        { 1, s < 0 and mix(bone, night, 0.16) or mix(bone, night, 0.42) } }, 0, 0, s < 0 and 0.2 or 1, 1)),
        { shadow = { 4, 10, 8, 0.45 } })
    add(shape(path("M", x(262), -196 - up, "C", x(232), -120 - up * 0.6, x(186), -60, x(104), -22,
      "C", x(150), -70, x(190), -130 - up * 0.5, x(262), -196 - up, "Z"), lining, { opacity = 0.9 })
      .. line(path("M", x(30), -178, "C", x(90), -170, x(150), -150 - up, x(226), -176 - up),
        mix(bone, night, 0.35), 2.4, { opacity = 0.6 }))
  end
  wing(-lean)
  wing(lean)
  piece(
    shape(
      "M-108 -30C-112 -110 -70 -168 4 -172C80 -168 118 -110 108 -30L92 -24C96 -90 60 -126 4 -126C-56 -126 -92 -90 -90 -24Z",
      fade({ { 0, "#ffffff" }, { 1, mix(bone, night, 0.3) } }, 0, 0, 1, 0.4)
    ),
    { shadow = { 2, 6, 5, 0.45 } }
  )
end

-- The white cloth round face and neck.
function wimple()
  piece(shape(
    "M-104 -40C-112 -150 -60 -170 4 -170C80 -166 116 -130 108 -30C116 60 100 150 60 170H-60C-100 130 -112 50 -104 -40Z",
    mix(bone, night, 0.5)
  ))
  piece(shape("M-100 -30C-112 40 -106 120 -70 168C-96 190 -110 212 -112 236C-40 282 60 282 124 232C120 210 108 190 88 168C116 110 116 40 104 -30C110 40 92 120 60 146C20 168 -24 164 -58 140C-88 110 -104 40 -100 -30Z",
    fade({ { 0, "#ffffff" }, { 0.5, bone }, { 1, mix(bone, night, 0.42) } }, 0, 0, 1, 0.3)),
    { shadow = { 3, 7, 6, 0.45 } })
  folds(
    {
      { { -64, 160 }, { -70, 240 }, { -40, 250 } },
      { { 70, 160 }, { 60, 246 }, { 94, 236 } },
      { { 10, 176 }, { 0, 258 }, { 26, 258 } },
    },
    0.16,
    night
  )
end

-- The habit from the shoulders down, with a scapular in the sister's colour.
function habit(colour)
  piece(
    shape(
      "M-76 172C-140 190 -190 216 -206 270C-214 420 -240 600 -262 760"
        .. whole("H280", "C-274 880 -284 990 -290 1080Q8 1106 308 1080C300 980 292 860 280 760")
        .. "C256 600 232 420 222 270C204 216 150 190 84 172Z",
      cloth(night, 0.16, 0.5)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  folds(
    { { { -150, 340 }, { -210, 760 }, { -150, 760 } }, { { 170, 340 }, { 180, 760 }, { 240, 760 } } },
    0.5,
    "#080a1c"
  )
  piece(
    shape("M-84 196L-100 760" .. whole("H118", hem(-114, 132, 1034) .. "L118 760") .. "L100 196Q10 250 -84 196Z",
      cloth(colour, 0.22, 0.45)),
    { shadow = { 3, 7, 6, 0.45 } }
  )
  folds({ { { -50, 330 }, { -76, 760 }, { -30, 760 } }, { { 60, 360 }, { 56, 760 }, { 96, 760 } } }, 0.26)
end

-- Beads along points, with a cross or whatever she hung there.
function beads(points, colour)
  local out = ""
  for i = 1, #points - 1 do
    local a, b = points[i], points[i + 1]
    local n = math.floor(math.sqrt((b[1] - a[1]) ^ 2 + (b[2] - a[2]) ^ 2) / 15)
    for k = 0, n - 1 do out = out .. disc(a[1] + (b[1] - a[1]) * k / n, a[2] + (b[2] - a[2]) * k / n, 6, colour) end
  end
  piece(out, { shadow = { 2, 3, 2, 0.5 } })
end
