-- The waiter's mask from within, as one wears it: two holes to look through, and a stroke for everybody who wore it
-- before. It comes down as a whole in the kitchen; at the gate the coachman makes two halves of it.
require "stage"
drawing()

local felt = sheets { rough = 1.6, edge = 2.4, edgeColour = "#ffe0e4", edgeShare = 0.8, shadow = { 6, 10, 12, 0.6 } }
local fine = sheets { rough = 0.8, edge = 1.4, edgeColour = "#fff0ec", edgeShare = 0.8, shadow = { 2, 3, 3, 0.45 } }
local left, right = 372, 908

local function hole(x)
  return path("M", x - 186, 338, "a186", 172, 0, 1, 1, 372, 0, "a186", 172, 0, 1, 1, -372, 0, "Z")
end
local function eye(x, side)
  add(line(hole(x), "#8a3c60", 9, { opacity = 0.5 }))
  for i = -1, 1 do  -- the wires of the whiskers
    local y = 586 + i * 34
    fine(disc(x + side * 96, y, 7, "#f8d8c8"))
    add(line(path("M", x + side * 96, y, "l", side * 24, -7 + i * 4), "#4a2440", 3.5))
  end
  at(x + side * 20, 84, 1, side * -16, 1, function()  -- paper strips keep the ear where it is
    fine(shape("M-70 -20H70V20H-70Z", "#f4dcc0") .. shape("M-56 14H62V46H-56Z", "#e8c8a8"))
  end)
  if side < 0 then
    add(line("M62 300l3 46M78 298l2 48M95 299l1 46M112 297l-2 49M52 338L122 306M72 372l2 46M90 370l1 48", "#ffe8ec", 5,
      { opacity = 0.8 }))
  end
end
local function sheet(name, joint, face, eyes)
  group(name, { depth = 0.5, scale = 1, hidden = true, joint = { joint, 360 } }, function()
    local dye = halo({ { 0, "#e88ca4" }, { 0.5, "#b85a7c" }, { 1, "#5c2448" } }, 640, 360, 860, true)
    felt(shape(face, dye, { fill_rule = "evenodd" }))
    eyes()
  end)
end
sheet("mask", 640, "M-150 -90H1430V810H-150Z" .. hole(left) .. hole(right), function() eye(left, -1) eye(right, 1) end)
sheet("maskLeft", left, "M-150 -90H722L556 810H-150Z" .. hole(left), function() eye(left, -1) end)
sheet("maskRight", right, "M1430 -90H722L556 810H1430Z" .. hole(right), function() eye(right, 1) end)
-- What made two halves of it.
group("lash", { depth = 0.49, scale = 1, hidden = true, joint = { 722, -90 } }, function()
  local way = "M790 -90C640 60 760 190 690 330C640 450 560 520 600 640C620 720 560 760 540 810"
  soft(line(way, "#fff0dc", 40), 12, 0.7)
  add(line(way, "#ffffff", 16) .. line(way, "#2a1a1c", 6))
end)
