-- The elder's glider: canvas in strips, its two wings hang down like sleeves. Its bar stands at (x, y).
function hangGlider(x, y, size, cut, lit)
  local strips = { "#f6ead0", "#e8d8b4", "#f6ead0", red, "#f6ead0", "#e8d8b4", "#f6ead0" }
  at(x, y, size, 0, 1, function()
    cut(line("M0 -266V-12", "#8a6040", 9) .. line("M-232 -124Q-120 -174 0 -174T234 -124", "#8a6040", 7))
    for side = -1, 1, 2 do
      local function q(px, py) return { side * px, py - 424 } end
      cut(many(5, function(i)
        local a, b = (i - 1) / 5, i / 5 - 0.012
        return shape(path("M", q(a * 190, 160 + a * 2), "L", q(b * 190, 160 + b * 2), "L",
          q(20 + b * 244, 352 - b * 24 + (i % 2) * 10), "Q", q(10 + (a + b) * 122, 338 - a * 20),
          q(20 + a * 244, 352 - a * 24), "Z"),
          lit(mix(i == 3 and red or strips[i], "#6a6888", side > 0 and 0.16 or 0), x + side * a * 200 * size,
            y - 164 * size, 1.12))
      end), { rough = 3, shadow = { 8, 12, 12, 0.32 } })
    end
    cut(line("M-190 -262L-274 -98M190 -262L274 -98", "#a87850", 6))
    cut(shape("M-80 -12H80L72 0H-72Z", "#8a6040") .. line("M0 -124L-72 -10M0 -124L74 -10", "#5a4a44", 3))
    -- a patch
    cut(shape("M-108 -184L-70 -190L-64 -154L-102 -148Z", "#7fa8b0"), { edge = 1.2, shadow = { 1, 2, 2, 0.3 } })
  end)
end
