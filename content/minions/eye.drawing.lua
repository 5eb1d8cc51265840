-- The watcher of the dungeon: mostly eye, in a collar of armour. Drawn in one piece, so that it can be cut in two.
require "beasts"
drawing()

local steels = { "#7f8fc0", "#6f9ab0", "#8f7fc0", "#9a86a8" }

-- A blade of its collar, pointing up from (0, 0), with thorns along one edge.
local function blade(length, width, lean, colour)
  local l, w, h = length, width, lean * length
  hide(
    shape(
      path(
        "M", -w * 0.5, 30, "Q", -w * 0.86, -l * 0.42, h, -l, "Q", w * 0.74, -l * 0.5, w * 0.5, 30,
        "Q0 52", -w * 0.5, 30, "Z"
      ),
      fade(
        { { 0, "#e6ecff" }, { 0.26, colour }, { 0.6, mix(colour, "#241444", 0.62) }, { 1, "#140a24" } },
        0, 0, 1, 0.25
      )
    ),
    { edge = 2.2 }
  )
  add(shape(
    path("M", w * 0.02, 28, "Q", w * 0.12, -l * 0.4, h * 0.92, -l * 0.93, "Q", w * 0.5, -l * 0.4, w * 0.42, 34, "Z"),
    "#0a0418",
    { opacity = 0.5 }
  ))
  hide(many(3, function(i)
    local t = i * 0.2 - 0.02
    return shape(
      path("M", -w * 0.5 * (1 - t * 0.75) - w * 0.16 + h * t * 0.6 + 6, -l * t + 14, "l-20 -16l24 -10Z"),
      "#fff0d4"
    )
  end)
    .. disc(-w * 0.1 + h * 0.2, -l * 0.26, 6, "#1a0c2a")
    .. disc(-w * 0.06 + h * 0.4, -l * 0.5, 5, "#1a0c2a"), { shadow = { 1, 2, 2, 0.4 }, edge = 1 })
end

local function body()
  local d = dice(3)
  hide(many(9, function(k)
    local a = 2.5 + k * 17.5
    return spike(
      math.cos(math.rad(a)) * 104,
      math.sin(math.rad(a)) * 96,
      d:between(150, 230),
      34,
      a + d:between(-8, 8),
      "#7a3f9a",
      { foot = "#2a1048", bend = d:between(-0.25, 0.25) }
    )
  end), { edgeShare = 0.45 })
  hide(disc(0, 0, 140, halo { { 0, "#c85a8a" }, { 0.62, "#7a2f6a" }, { 1, "#2a1048" } }))
end

local function ball()
  local d = dice(7)
  hide(disc(0, 0, 106, halo({ { 0, "#fffaf0" }, { 0.6, "#f2dcd0" }, { 1, "#c07a8a" } }, 0.38, 0.34, 0.75)))
  add(many(17, function(i)
    local a, vein = i * 6.283 / 17 + d:between(-0.1, 0.1), {}
    for _, r in ipairs { 104, 88, 74, 60 } do
      local turn = a + d:between(-0.13, 0.13)
      vein[#vein + 1] = { math.cos(turn) * r, math.sin(turn) * r }
    end
    return line(curve(vein, true), "#c8283e", d:between(1.6, 4), { opacity = 0.65 })
  end))
  hide(disc(0, 0, 62, "#5a1220") .. disc(0, 0, 58, "#f0a03a") .. many(36, function(i)
    local a = i * 6.283 / 36
    return shape(straight { { math.cos(a - 0.07) * 58, math.sin(a - 0.07) * 58 },
      { math.cos(a + 0.07) * 58, math.sin(a + 0.07) * 58 }, { math.cos(a) * 24, math.sin(a) * 24 } },
      ({ "#ffd24a", "#f08a2a", "#d8482a" })[i % 3 + 1])
  end), { shadow = { 2, 4, 4, 0.5 } })
  hide(shape("M0 -54C22 -24 22 24 0 54C-22 24 -22 -24 0 -54Z", "#0e0410")
    .. disc(-26, -28, 13, "#ffffff")
    .. disc(20, 30, 6, "#ffffff", { opacity = 0.7 }),
    { shadow = { 1, 2, 3, 0.5 }, edgeShare = 0.3 })
end

local function lids()
  hide(shape("M-112 -26C-104 -92 -44 -122 10 -116C70 -110 110 -66 112 -8C74 -60 30 -58 6 -30C-24 -66 -74 -62 -112 -26Z",
    fade({ { 0, "#d8648a" }, { 0.5, "#8a2f62" }, { 1, "#3a1044" } }, 0, 0, 0.6, 1))
    .. line(curve({ { -104, -42 }, { -50, -66 }, { 4, -42 }, { 44, -66 }, { 104, -26 } }, true), "#3a0f3a", 4)
    .. line(curve({ { -92, -62 }, { -44, -88 }, { 6, -70 }, { 50, -88 }, { 96, -52 } }, true), "#3a0f3a", 3),
    { shadow = { 2, 10, 8, 0.6 } })
  hide(shape("M-110 22C-80 66 -30 74 0 66C40 72 84 60 112 20C110 78 60 112 0 112C-60 112 -104 76 -110 22Z",
    fade({ { 0, "#b8487a" }, { 1, "#3a1044" } }, 0, 0, 0.6, 1)),
    { shadow = { 0, -4, 5, 0.5 } })
end

group("whole", { depth = 2.6, scale = 1, joint = { 640, 330 } }, function()
  at(640, 330, 0.62, 0, 1, function()
    body()
    for _, isMiddle in ipairs { false, true } do
      for i = 0, 11 do
        if (i % 3 == 1) == isMiddle then
          local turn = -135 + i // 3 * 90 + (i % 3 - 1) * 27
          local a = math.rad(turn)
          at(math.cos(a) * 104, math.sin(a) * 104, 1, turn + 90, 1, function()
            blade(
              isMiddle and 176 or 126,
              isMiddle and 100 or 84,
              i % 3 == 0 and -0.34 or isMiddle and 0.12 or 0.34,
              steels[i // 3 + 1]
            )
          end)
        end
      end
    end
    ball()
    lids()
  end)
end)
