-- Two men of the town watch in one livery. The town bought the cloth before it measured them.
require "standing"

local green, plum, steel = "#7fae4a", "#5a2a5e", "#a9b4cc"

-- The quartered coat, w wide.
function livery(w)
  local outline = path(
    "M-66 178C", -w * 0.66, 194, -w * 0.94, 214, -w, 266, "C", -w * 1.02, 420, -w * 1.1, 580, -w * 1.14, 760, "H",
    w * 1.14 + 16, "C", w * 1.1 + 12, 580, w * 1.02 + 12, 420, w + 12, 266, "C", w * 0.94 + 8, 214, w * 0.66 + 10, 194,
    74, 178, "Z"
  )
  piece(shape(outline, cloth(green, 0.28, 0.45)), { shadow = { 6, 9, 9, 0.45 } })
  add(together(
    shape(path("M8 100H", w * 2, "V470H8ZM", -w * 2, 470, "H8V800H", -w * 2, "Z"), cloth(plum, 0.2, 0.5))
      .. line(path("M8 100V800M", -w * 2, 470, "H", w * 2), "#e8c870", 5),
    { clip_path = clip(outline) }
  ))
  return outline
end
function liverySleeve(a, b, c, near, widths)
  sleeve(a, b, c, near and plum or mix(green, "#0a1a10", 0.25), { widths = widths, cuff = steel })
end
-- Steel along the lower edge.
function liveryHem(w)
  local band = path("M", -w, 738, "Q8 772", w + 16, 738, "L", w + 18, 778, "Q8 812", -w - 2, 778, "Z")
  piece(shape(band, steelFill()), { shadow = { 2, 6, 5, 0.5 } })
end
function steelFill(dark)
  return fade({ { 0, "#f6f4f0" }, { 0.4, steel }, { 1, mix("#3a4468", "#0a0a20", dark or 0) } }, 0, 0, 1, 0.35)
end
