-- A gull that crosses the picture, flapping now and then: gull("gull1", y, speed, how far it still has to come)
local flap = { { 0, { 1, 1, 1 } }, { 0.25, { 1.1, -0.2, 1 } }, { 0.5, { 1, 1, 1 } }, { 0.75, { 1.1, -0.2, 1 } },
  { 1, { 1, 1, 1 } }, { 3, { 1, 0.9, 1 } } }
return function(drawing)
  return function(name, y, speed, away)
    return {
      name = name,
      picture = drawing .. "#" .. name,
      position = { -19 - away, y, 12 },
      ShiftTransform = { from = { -19, y, 12 }, to = { 22, y + 2, 12 }, speed = speed },
      Animator = {
        speed = speed * 0.8,
        rig = { states = { Fly = { loop = true, clip = { length = 3, tracks = { ["."] = { scale = flap } } } } } },
      },
    }
  end
end
