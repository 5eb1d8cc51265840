-- What comes under the door of the room in the inn: an invitation, what its writer forgot to say, and a note in very
-- straight letters.
require "interface"
require "regions/city/keepsakes"
drawing { grain = 0.25 }

group("card", { hidden = true }, function() at(640, 330, 4.6, -3, 1, labInvitation) end)

-- Torn off something that had been more important, with a burn from the last experiment.
group("igorsNote", { hidden = true }, function()
  at(640, 330, 1, 4, 1, function()
    leaf(shape("M-230 -130L-150 -140L-60 -128L40 -142L228 -130L234 20L222 134L60 126L-90 140L-224 128L-238 0Z", cream),
      { rough = 5, shadow = { 0, 14, 20, 0.7 } })
    local ink = "#3a4a8a"
    add(line("M-180 -62q12 -40 24 0t22 -6t20 10t26 -14t18 10t30 -8q20 -20 34 4t30 -8t26 6", ink, 5))
    add(line("M-184 4q16 -34 28 2t30 -10t24 8t20 -12t34 14t22 -10t40 4t26 -16t30 12", ink, 5))
    add(line("M70 74V106M54 72H88M56 108H90M120 66V92M120 104V108", ink, 7))
    soft(disc(-160, 96, 30, "#8a5a30"), 5, 0.7)
    add(disc(-160, 96, 15, "#2a1a20"))
  end)
end)

-- Ruled twice, once for the letters and once for her.
group("laurelsNote", { hidden = true }, function()
  at(640, 330, 1, 0, 1, function()
    leaf(shape("M-220 -120H220V120H-220Z", "#fffaf0"), { rough = 0.6, shadow = { 0, 14, 20, 0.7 } })
    local function letters(row)
      local y, d = -66 + row * 46, dice(row)
      return many(17 - row * 2, function(i)
        local x = -186 + i * 20
        if i % 5 == 0 then return "" end
        return line(path("M", x, y, "v", -22) .. (d:next() < 0.5 and path("h", 9, "v", 22) or path("M", x, y, "h", 9)),
          "#2a3060", 4)
      end)
    end
    add(many(4, function(i) return line(path("M-190", -112 + i * 46, "H190"), "#b8c0d8", 2) end))
    add(many(3, function(i) return letters(i - 1) end))
  end)
end)
