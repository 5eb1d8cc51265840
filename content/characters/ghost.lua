-- The guests of the murder rooms: they end below the belt in mist, and small cold flames keep them company.
require "people"

-- A kimono that fades out; `lining` shows at the collar.
function shroud(colour, lining, dark)
  piece(shape("M-66 176C-130 194 -196 216 -220 276C-226 400 -250 560 -286 760H310C276 560 248 400 240 276C214 216 140 194 74 176Z",
    fade({ { 0, mix(colour, "#ffffff", 0.34) }, { 0.35, colour }, { 0.8, mix(colour, dark or "#0a0a20", 0.5), 0.75 },
      { 1, dark or "#0a0a20", 0.1 } }, 0, 0, 0.25, 1)), { shadow = { 5, 8, 9, 0.35 } })
  folds(
    {
      { { -130, 340 }, { -170, 620 }, { -110, 620 } },
      { { 150, 340 }, { 150, 620 }, { 204, 620 } },
      { { 20, 480 }, { -10, 700 }, { 40, 700 } },
    },
    0.22
  )
  piece(
    shape("M84 168L-40 430L-6 452L116 196Z", mix(colour, "#0a0a20", 0.14))
      .. line("M84 168L-40 430", lining, 13, { stroke_linecap = "butt" }),
    { shadow = { 2, 5, 5, 0.4 } }
  )
  piece(
    shape("M-76 172L46 440L78 412L-36 160Z", mix(colour, "#ffffff", 0.16))
      .. line("M-36 160L78 412", lining, 13, { stroke_linecap = "butt" }),
    { shadow = { 2, 5, 5, 0.45 } }
  )
end

function flames(places, colour)
  for _, p in ipairs(places) do
    at(p[1], p[2], p[3], p[4] or 0, 1, function()
      glow(0, 0, 70, colour, 0.5)
      add(shape("M-20 12C-24 -16 -4 -24 2 -60C22 -34 26 -8 20 12C12 30 -12 30 -20 12Z", colour, { opacity = 0.85 })
        .. shape("M-9 12C-10 -4 0 -12 3 -30C12 -14 14 2 10 12C6 20 -6 20 -9 12Z", "#ffffff", { opacity = 0.9 }))
    end)
  end
end
