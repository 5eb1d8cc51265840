-- What ghosts and spiders are full of: smoke cut as clouds are, flames, the paper of a sweet, a ball of thread.
require "beasts"
drawing { loose = true, width = 1600, height = 300, scale = 1.4, grain = 0.2 }

local small = { shadow = { 2, 4, 4, 0.4 }, edge = 1.2 }
local function piece(name, x, draw, options)
  options = options or {}
  options.joint = { x, 150 }
  group(name, options, function() at(x, 150, 1, 0, 1, draw) end)
end

-- White, so that every cloud can have a colour of its own.
local function puff(seed, r)
  return function()
    local d = dice(seed)
    hide(many(9, function(i)
      local a, far = i * 40 + d:between(-9, 9), r * d:between(0.55, 0.72)
      return disc(math.cos(math.rad(a)) * far, math.sin(math.rad(a)) * far, r * d:between(0.34, 0.48), "#e4e0ea")
    end) .. disc(0, 0, r * 0.8, "#e4e0ea"), small)
    add(disc(-r * 0.2, -r * 0.24, r * 0.62, halo { { 0, "#ffffff" }, { 0.6, "#ffffff", 0.6 }, { 1, "#ffffff", 0 } }))
    add(line(path("M", r * 0.1, r * 0.5, "Q", r * 0.62, r * 0.42, r * 0.56, -r * 0.06), "#a8a0b8", 4,
      { opacity = 0.5 }))
  end
end
piece("puff", 110, puff(3, 66))
piece("puff2", 290, puff(8, 54))

-- A tongue of fire, three sheets deep. It points up.
local function flame(bend)
  return function()
    for i, tongue in ipairs { { 1, "#e0502c", "#ffa040" }, { 0.72, "#ff9a3a", "#ffd070" },
      { 0.42, "#ffe08a", "#fffbe0" } } do
      local s = tongue[1]
      hide(shape(path("M0", 62 - i * 6, "C", -52 * s, 60 - i * 6, -58 * s, 4, -26 * s, -22 * s,
        "C", -20 * s, -44 * s, (bend - 10) * s, -60 * s,
        bend * s, -96 * s, "C", (bend + 34) * s, -52 * s, 56 * s, -20 * s, 50 * s, 16,
        "C", 48 * s, 48, 26 * s, 62 - i * 6, 0, 62 - i * 6, "Z"),
        fade { { 0, tongue[3] }, { 1, tongue[2] } }), { shadow = { 1, 2, 3, 0.35 }, edge = 1, edgeColour = "#fff0c0" })
    end
  end
end
piece("flame", 440, flame(12))
piece("flame2", 580, flame(-16))

-- Sugar, in crystals.
piece("sugar", 680, function()
  hide(shape("M-9 -12L8 -14L13 4L2 15L-12 8Z", "#fff4f8"), { shadow = { 1, 2, 2, 0.35 }, edge = 0.8 })
  add(shape("M-9 -12L8 -14L0 0Z", "#ffffff") .. shape("M0 0L13 4L2 15Z", "#f0a8c0"))
end)
-- What is left of a sweet when somebody has eaten it.
piece("wrapper", 840, function()
  local function twist(s)
    return many(6, function(i)
      local y = (i - 3.5) * 17
      return shape(
        path("M", s * 56, y * 0.3, "L", s * (112 + i % 3 * 10), y - 9, "L", s * (106 + i % 2 * 9), y + 9, "Z"),
        i % 2 == 0 and "#fff0dc" or "#c8385a"
      )
    end)
  end
  hide(twist(1) .. twist(-1), small)
  hide(shape("M-62 -10L-40 -34L-12 -22L8 -38L36 -24L64 -12L58 14L30 34L4 24L-22 38L-48 22Z",
    fade({ { 0, "#ffd0dc" }, { 0.5, "#f07aa0" }, { 1, "#8a2458" } }, 0, 0, 1, 0.6)), small)
  add(shape("M-40 -34L-12 -22L-22 38L-48 22Z", "#fff0dc", { opacity = 0.85 })
    .. shape("M8 -38L36 -24L30 34L4 24Z", "#fff0dc", { opacity = 0.7 })
    .. line("M-50 -6L-20 4L4 -8L30 6L54 -2", "#8a2458", 3, { opacity = 0.4 }))
end)
-- The lump of web that a spider throws.
piece("web", 1010, function()
  local d = dice(6)
  hide(many(16, function(i)
    local a, r = math.rad(i * 22.5), d:between(44, 62)
    return line(path("M", math.cos(a) * 20, math.sin(a) * 20,
      "Q", math.cos(a + 0.5) * r * 0.7, math.sin(a + 0.5) * r * 0.7, math.cos(a) * r,
      math.sin(a) * r), "#e8eef6", 4)
  end), { shadow = { 1, 2, 2, 0.4 }, edge = 0.6 })
  hide(disc(0, 0, 40, halo({ { 0, "#ffffff" }, { 0.6, "#d8e0ee" }, { 1, "#8a94b0" } }, 0.36, 0.3, 0.8)), small)
  add(many(7, function(i)
    return line(path("M", -34, -26 + i * 8, "Q0", -44 + i * 11, 34, -26 + i * 8), "#a4aec8", 2.4, { opacity = 0.7 })
  end))
end)
-- Air, in a jar.
piece("bubble", 1140, function()
  add(disc(0, 0, 30, halo({ { 0, "#ffffff", 0.05 }, { 0.7, "#e8fff8", 0.2 }, { 1, "#ffffff", 0.9 } }, 0.5, 0.5, 0.5))
    .. disc(-10, -11, 7, "#ffffff"))
end)
