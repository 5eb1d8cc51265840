-- The rock that comes at noon. It fills the tunnel when it is near.
require "stage"
drawing()
local d = dice(5)

group("rock", { depth = 0, scale = 1, joint = { 640, 360 } }, function()
  local rim = {}
  for i = 0, 15 do
    local r = d:between(218, 246)
    rim[#rim + 1] = { 640 + math.cos(i * math.pi / 8) * r, 360 + math.sin(i * math.pi / 8) * r }
  end
  sheet(
    shape(straight(rim), halo({ { 0, "#c8a890" }, { 0.5, "#7a6468" }, { 1, "#2a2238" } }, 570, 270, 330, true)),
    { rough = 5, edge = 3, edgeColour = "#ffd9a0", edgeShare = 0.7, shadow = { 0, 12, 16, 0.7 } }
  )
  for i = 1, 19 do
    local a, far, r = i * 2.4, 42 * math.sqrt(i), d:between(24, 50)
    local x, y = 640 + math.cos(a) * far, 360 + math.sin(a) * far
    sheet(
      shape(
        straight {
          { x - r, y }, { x - r * 0.3, y - r * 0.7 }, { x + r * 0.8, y - r * 0.4 }, { x + r, y + r * 0.3 },
          { x, y + r * 0.7 },
        },
        mix("#a88c80", "#3a2e48", (far + y - 360) / 330 + 0.2)
      ),
      { rough = 3, edge = 1.8, edgeColour = "#ffe0b8", edgeShare = 0.5, shadow = { 2, 4, 4, 0.5 } }
    )
  end
  add(line("M500 300l60 34l-18 50l66 30M720 220l-10 60l50 26", "#1a1226", 5, { opacity = 0.7 }))
end)
