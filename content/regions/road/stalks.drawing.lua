-- What stands at the edge of a road and gives way: tufts of wheat and poppies. Each hangs on its foot.
require "regions/road/country"
drawing { loose = true, width = 1280, height = 720, grain = 0.2 }
local age = ages.day
local lit = light(age.ambient, { { 640, 360, 900, age.lamps[1], 0.42 } })

for i = 1, 4 do
  local x, y = 100 + i * 200, 300
  group("wheat" .. i, { joint = { x, y } }, function()
    wheat(x - 26, x + 14, function() return y - 12 end, 112, 9, age, lit, 30 + i * 7)
  end)
end
for i, tall in ipairs { 1, 0.8, 1.2 } do
  local x, y = 100 + i * 200, 600
  group("poppy" .. i, { joint = { x, y } }, function()
    poppies({ { x - 2, y - 70 * tall, tall } }, age, "#4f7a3c")
  end)
end
