-- What the postman never delivered, dug out again: half a recipe. How one takes a mask off is on the half that is gone.
require "regions/castle/chambers"
require "regions/dreams/closeUp"
drawing { grain = 0.25 }

local earth = sheets { rough = 2.4, edge = 1.2, edgeColour = "#c8a8a0", edgeShare = 0.5, shadow = { 2, 4, 4, 0.5 } }
local paper = sheets { rough = 1.6, edge = 1.8, edgeColour = "#ffffff", edgeShare = 0.9, shadow = { 6, 9, 9, 0.5 } }

-- A face, and the mouse that sits on it or has left it.
local function face(x, lifted)
  at(x, 236, 1, 0, 1, function()
    paper(disc(0, 0, 40, "#e8b898", { ry = 46 }), { shadow = { 1, 2, 3, 0.4 } })
    add(disc(-13, -4, 4.6, ink) .. disc(13, -4, 4.6, ink) .. line("M-12 20Q0 30 12 20", "#8a4a3c", 4))
    at(lifted and 20 or 0, lifted and -66 or 0, 1, lifted and 16 or 0, 1, function()
      paper(disc(-28, -36, 19, "#a8a4b8") .. disc(28, -36, 19, "#a8a4b8") .. disc(0, 0, 42, "#b8b4c8", { ry = 40 }),
        { shadow = { 2, 4, 4, 0.45 } })
      add(disc(-14, -4, 6, ink)
        .. disc(14, -4, 6, ink)
        .. disc(0, 18, 6, hamPink)
        .. line("M-12 20H-40M12 20H40", "#6a6478", 2))
    end)
  end)
end

closeUp("buriedLetter", function()
  add(everywhere(halo({ { 0, "#7a5c64" }, { 0.6, "#443048" }, { 1, "#1c1630" } }, 640, 330, 500, true)))
  local d = dice(9)
  earth(many(70, function()
    local x, y, half, high = d:between(250, 1030), d:between(100, 620), d:between(6, 26), d:between(5, 16)
    return disc(x, y, half, d:pick { "#5a4050", "#6a4c54", "#4a3448" }, { ry = high })
  end))
  at(760, 380, 1, 7, 1, function()  -- the envelope, opened
    paper(shape("M-230 -130H230V150H-230Z", "#d8c8b0") .. shape("M-230 -130L0 -228L230 -130Z", "#c4b098"))
    add(line("M-230 150L0 10L230 150", "#a8947c", 3))
    paper(disc(150, 96, 34, red) .. shape("M132 98Q146 78 170 84Q160 102 132 98Z", "#f0a0a8"))
  end)
  at(560, 350, 1, -4, 1, function()
    paper(shape("M-210 -212L206 -218L212 128L176 150L150 122L112 158L84 130L40 166L10 134L-34 160L-66 128L-104 154"
      .. "L-138 126L-176 148L-208 122Z",
      fade { { 0, "#fffaf0" }, { 1, "#e8dcc4" } }))
    at(0, -350, 1, 0, 1, function()
      face(-96)
      face(96, true)
    end)
    add(line("M-26 -114H18M4 -126L20 -114L4 -102", red, 6))
    for row = 0, 3 do
      local words = path("M-160", -24 + row * 34, "q14 -12 28 0") .. ("t28 0"):rep(row < 3 and 9 or 7)
      add(line(words, "#5a4a78", 4))
    end
    soft(disc(120, 96, 46, "#a8b888", { ry = 30 }), 8, 0.5)  -- it smells of onions here
  end)
end)
