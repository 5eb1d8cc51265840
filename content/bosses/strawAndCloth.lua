-- What the ninja is made of, on the island and again on the windmill road.
require "beasts"

local night, small = "#14101c", { shadow = { 2, 4, 4, 0.5 }, edge = 1.2, rough = 1.2 }

-- The one who is wide awake has dyed his straw: his drawing says so before it requires this file.
straw = strawIsBlack and "#4a4258" or "#ccb888"
reed = sheets { edge = 1.2, edgeShare = 0.55, shadow = { 2, 5, 5, 0.42 }, rough = 1.2, shadowColour = night }

-- `flip` for what hangs to the right of its joint: there the light falls on the other side.
function fabric(colour, flip)
  local tones = { { 0, mix(colour, "#b8c0f0", 0.34) }, { 0.45, colour }, { 1, mix(colour, "#06060f", 0.6) } }
  return fade(tones, flip and 1 or 0, 0, flip and 0 or 1, 0.3)
end
-- Strips of cloth wound round an arm or a leg, `y` apart, `w` wide at the top and `narrow` less each time.
function bands(count, top, y, w, narrow, shade)
  hide(many(count, function(i)
    local half, at = w - i * narrow, top + i * y
    return shape(
      path("M", -half, at + 7, "L", half, at, "v10L", -half, at + 17, "Z"),
      mix("#8a8cae", night, shade + i % 2 * 0.15)
    )
  end), small)
end

-- A row of straw over a round back: half its width, its top, how far the sides drop, length, spread. Stalks are cut
-- blunt.
function thatch(w, top, drop, length, spread, count, tone, seed)
  local d = dice(seed)
  local function row(lower, shade)
    reed(many(count, function(n)
      local t = (n - 0.5) / count * 2 - 1 + d:between(-0.03, 0.03)
      local x, y, wide = w * t, top + drop * t * t + lower, w / count * 1.5
      local reach = length * d:between(0.78, 1.1) * (1 - 0.1 * t * t)
      local tx, ty, thin = x * spread + d:between(-6, 6), y + reach, wide * d:between(0.3, 0.62)
      local light = mix(mix(straw, d:next() > 0.5 and "#fff0c0" or "#a88a5a", d:between(0.1, 0.6)), "#3a2848",
        math.min(0.7, shade + math.max(0, t) * 0.42))
      return shape(
        path("M", x - wide, y, "L", x + wide, y, "L", tx + thin, ty - d:between(0, 9), "L", tx - thin, ty, "Z"),
        fade({ { 0, mix(light, "#3a2438", 0.42) }, { 0.3, light }, { 1, mix(light, "#fff4d0", 0.2) } }, 0, 0, 0, 1)
      )
    end))
  end
  row(length * 0.16, tone + 0.26)
  row(0, tone)
end
