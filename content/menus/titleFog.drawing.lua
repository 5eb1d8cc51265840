-- Two banks of fog that lie before the title until they part. The left one sinks as it goes and the right one rises, so
-- each is longer where its end would come into the picture.
require "stage"
drawing { beyond = { 0.25, 0.8 } }

for side, name in pairs { [-1] = "left", [1] = "right" } do
  group(name, { depth = 1, scale = 0.5 }, function()
    local d = dice(side == 1 and 31 or 8)
    local top, bottom = side == 1 and -110 or -620, side == 1 and 1340 or 830
    for i, tone in ipairs { "#5a2340", "#431a3c", "#301438", "#21102f" } do
      local points, y = {}, top
      while y < bottom do
        points[#points + 1] = { 640 + side * (i * 130 - 290 + d:between(-70, 70) * (1.3 - i * 0.15)), y }
        y = y + d:between(60, 150)
      end
      points[#points + 1] = { 640 + side * (i * 130 - 260), bottom + 20 }
      points[#points + 1] = { 640 + side * 980, bottom + 30 }
      points[#points + 1] = { 640 + side * 980, top - 20 }
      sheet(
        shape(curve(points, true) .. "Z", tone, { opacity = 0.94 }),
        { rough = 8, edgeColour = "#ffd8d0", edgeShare = 0.4, shadow = { -side * 8, 6, 14, 0.4 } }
      )
    end
  end)
end
