-- It rains people: those of the sky have let go of one another, and come down like paper, with their hands still out.
-- Hidden until somebody shows it; `ahead` says for how many seconds it seems to have gone on by then.
local function layer(position, o)
  o.pictures = { "regions/island/passing#comesDown1", "regions/island/passing#comesDown2" }
  o.looping, o.shape, o.angle, o.spread = true, "box", -90, 10
  o.turn, o.spin, o.flutter = { -30, 30 }, { -12, 12 }, 1
  return { position = position, ParticleSystem = o }
end

return function(ahead)
  return { name = "PeopleRain", active = false, children = {
    layer({ 0, 11, 16 }, {
      ahead = ahead, rate = 5, extent = { 40, 1 }, depth = 6, life = 22, speed = { 1.1, 1.5 }, size = { 0.9, 1.2 },
    }),
    layer({ 0, 4.4, 3.4 }, {
      ahead = ahead, rate = 2.4, extent = { 14, 0.4 }, depth = 1, life = 10, speed = { 0.9, 1.3 }, size = { 0.7, 1.1 },
    }),
  } }
end
