-- Everything that can be carried: one big thing on a dark card, readable at 48 pixels. Groups are named as the items.
require "interface"
require "regions/city/keepsakes"
require "regions/castle/keepsakes"
board { width = 1170, height = 790, scale = 2, grain = 0.25 }

local steel = { { 0, "#f4f8ff" }, { 0.5, "#aab8d4" }, { 0.52, "#6a7698" }, { 1, "#c8d4ea" } }
local brass = { { 0, "#ffe09a" }, { 1, "#a86a20" } }
local flat = { shadow = { 1, 2, 2, 0.5 }, edge = 0.8 }

local function turned(turn, draw, scale) at(0, 0, scale or 1, turn, 1, draw) end
local function thin(path, colour, width) return line(path, colour, width, { stroke_linecap = "butt" }) end

local function key(ring, bits, metal, gem)
  turned(35, function()
    sign(disc(0, -28, 20, "none", { stroke = ring, stroke_width = 10 })
      .. shape("M-5 -10H5V48H-5Z" .. bits, fade(metal, 0, 0, 1, 0))
      .. disc(0, -28, 7, gem))
  end)
end

local function gem(dark, light, middle, deep)
  sign(shape("M-34 10L-18 -34L20 -36L38 0L16 36L-20 34Z", dark)
    .. shape("M-18 -34L20 -36L2 -4Z", light)
    .. shape("M20 -36L38 0L2 -4Z", middle)
    .. shape("M-34 10L-18 -34L2 -4Z", mix(light, middle, 0.5)) .. shape("M38 0L16 36L2 -4Z", deep))
end

-- A page of the journal of somebody who signs the last one first.
local function journal(number)
  turned(-6 + number * 3, function()
    sign(shape("M-38 -46H34L38 46H-34Z", "#6a3a30")
      .. shape("M-32 -42H30L34 42H-30Z", cream)
      .. many(number < 4 and 5 or 0, function(i)
        return thin(path("M-24", -30 + i * 11, "h", 46 - (i * 7 + number * 5) % 17), "#a89878", 3)
      end))
    if number == 4 then add(line("M-14 32q6 -22 10 -8t8 -4t8 2t8 -4q6 2 10 -2", "#3a4a7a", 2.6)) end
    sign(shape("M-40 -46H-26V46H-40Z", "#8a4a38"), flat)
    sign(disc(16, -26, 13, red), flat)
    add(words(16, -20, ({ "I", "II", "III", "IV" })[number], 16, "#fff4dc", { weight = 700 }))
  end)
end

local items = {
  { "Coin", "#4a3a70", function()
    sign(disc(6, 6, 36, "#8a5a1a")
      .. disc(0, 0, 38, fade({ { 0, "#ffe9a0" }, { 0.5, gold }, { 1, "#a86a20" } }, 0, 0, 1, 1)))
    sign(
      disc(0, 0, 27, "none", { stroke = "#a86a20", stroke_width = 3 }) .. line("M-12 -14L0 18L12 -14", "#8a4a12", 7),
      flat
    )
  end },
  { "Katana", "#3a2438", function()
    turned(42, function()
      sign(shape("M-5 16L-6 -50Q-4 -62 4 -64L6 -50L5 16Z", fade(steel, 0, 0, 1, 0)))
      sign(disc(0, 18, 13, gold, { ry = 6 })
        .. shape("M-5 20H5V56H-5Z", "#3a1a2a")
        .. many(4, function(i) return thin(path("M-5", 16 + i * 9, "l10 5"), cream, 2.4) end)
        .. disc(0, 57, 6, gold))
    end)
  end },
  { "TheNoteInTheMouth", "#33304e", function()
    turned(7, function()
      sign(shape("M-44 -30L-8 -36L0 -28L12 -36L44 -30L40 4L46 30L6 36L-4 28L-12 36L-42 32L-38 0Z", cream)
        .. shape("M0 -28L-4 28L6 36L46 30L40 4L44 -30L12 -36Z", "#cdbb9a", { opacity = 0.55 }))
      add(words(-34, -4, "VED OVID", 15, ink, { anchor = "start", weight = 700 })
        .. words(-30, 16, "IREZAV", 15, ink, { anchor = "start", weight = 700 })
        .. disc(22, 18, 9, "#7a0a1a", { ry = 7, opacity = 0.7 }))
    end)
  end },
  { "DungeonKey", "#4a2438", function()
    key("#8a94ac", "M5 24H20V33H5ZM5 39H16V48H5Z", { { 0, "#d8e0ee" }, { 1, "#5a6480" } }, "#2a3050")
  end },
  { "DrakeJournalName1", "#2f4858", function() journal(1) end },
  { "DrakeJournalName2", "#2f4858", function() journal(2) end },
  { "DrakeJournalName3", "#2f4858", function() journal(3) end },
  { "DrakeJournalName4", "#2f4858", function() journal(4) end },
  { "Ruby", "#2a2444", function() glow(0, 0, 52, "#ff5a6a", 0.6) gem("#5a0a24", "#ff9aa0", "#e0344a", "#8a1230") end },
  { "HealingStone", "#1f3a3c", function()
    glow(0, 0, 52, "#7affb0", 0.6)
    gem("#0f4a38", "#b0ffd0", "#4ac08a", "#1a6a50")
    sign(shape("M-5 -20H7V-6H21V6H7V20H-5V6H-19V-6H-5Z", "#f4fff4"), flat)
  end },
  { "BrokenMask", "#4a3040", function() turned(6, brokenMask, 0.84) end },
  { "Fish", "#2a4a6a", function()
    sign(shape("M24 0L52 -24L46 0L52 24Z", "#d86a4a"))
    sign(shape("M-50 2Q-20 -36 30 -2Q-16 36 -50 2Z", fade { { 0, "#fff0b0" }, { 0.5, "#f0c45c" }, { 1, "#c8863c" } })
      .. line("M-28 -14Q-18 2 -28 16", "#a8603c", 3)
      .. line("M-12 -12q6 6 0 12M-12 4q6 6 0 12M2 -10q6 6 0 12M2 4q6 6 0 12M14 -6q6 6 0 12", "#a8603c", 2.5,
        { opacity = 0.7 })
      .. disc(-36, -2, 5, "#ffffff")
      .. disc(-36, -2, 2.6, "#12060e"))
    sign(shape("M-10 -18Q2 -40 18 -14Z", "#e88a54"))
  end },
  { "Beef", "#3a3a58", function()
    sign(shape(
      "M-44 4C-50 -30 -16 -44 12 -36C40 -30 52 -6 40 16C28 40 -38 40 -44 4Z",
      fade({ { 0, "#ffe0c8" }, { 1, "#d8a890" } }, 0, 0, 1, 1)
    ))
    sign(
      shape(
        "M-34 4C-38 -20 -12 -32 10 -27C32 -22 40 -6 31 12C20 30 -30 28 -34 4Z",
        fade({ { 0, "#e85a5a" }, { 1, "#9a2030" } }, 0, 0, 1, 1)
      )
        .. line("M-20 -8q14 -8 22 2M-10 10q14 -6 28 2M6 -16q12 2 16 10", "#ffc8b8", 3, { opacity = 0.8 }),
      flat
    )
    sign(disc(-2, -2, 9, cream) .. disc(-2, -2, 4, "#c8a080"), flat)
  end },
  { "ChurchBadge", "#2f3064", churchBadge },
  { "KeyOfEverything", "#2a1a4a", function()
    glow(0, 0, 56, "#ffd86a", 0.4)
    turned(35, function()
      sign(disc(0, -30, 23, "none", { stroke = gold, stroke_width = 9 })
        .. shape(
          "M-5 -8H5V48H-5ZM5 10H14V16H5ZM5 20H22V27H5ZM5 31H12V36H5ZM5 40H24V48H5ZM-5 24H-14V31H-5ZM-5 38H-18V44H-5Z",
          fade(brass, 0, 0, 1, 0)
        ))
      at(0, -30, 0.44, -35, 1, function() sign(signs.eye, flat) end)
    end)
  end },
  { "MonsterGrowthHormone", "#2a3a30", growthHormone },
  { "SeahorseNerve", "#1f3a5a", function()
    sign(shape("M-30 -34H30V40Q0 50 -30 40Z", "#bfe6ee", { opacity = 0.92 })
      .. shape("M-30 -16H30V40Q0 50 -30 40Z", "#4a9ac0", { opacity = 0.8 }))
    sign(
      line("M8 -12Q-14 -16 -10 2Q-2 14 4 18Q10 32 -4 32Q-12 28 -6 22", "#ffb08a", 8)
        .. shape("M6 -18L24 -10L8 -5Z", "#ffb08a")
        .. disc(4, -11, 2.4, ink),
      flat
    )
    sign(shape("M-34 -46H34V-32H-34Z", "#8a5a3a"))
    add(line("M-22 -22v40", "#ffffff", 4, { opacity = 0.7 }))
  end },
  { "FarewellLetter", "#4a2f50", function()
    turned(-7, function()
      sign(shape("M-46 -28H46V32H-46Z", cream) .. shape("M-46 32L-8 2H8L46 32Z", "#e0d0b0"))
      sign(shape("M-46 -28H46L0 12Z", "#fffaf0"))
      sign(disc(0, 10, 11, red) .. disc(0, 10, 6, "#a81e38"), flat)
    end)
  end },
  { "UnknownKey", "#3a3a4a", function()
    key("#a87a4a", "M5 28H18V34H5ZM5 40H22V48H5Z", { { 0, "#d8a86a" }, { 1, "#6a4020" } }, "#4a2a1a")
    add(words(34, -22, "?", 40, cream, { weight = 800 }))
  end },
  { "AmazingLeaf", "#2f4a48", function()
    sign(shape("M0 46Q-52 4 -8 -48Q50 -8 0 46Z", "#e0a02a")
      .. shape("M0 46Q6 0 -8 -48Q50 -8 0 46Z", "#a8501e")
      .. line("M0 48Q4 0 -8 -44M2 14L22 0M0 26L-20 8M2 -8L18 -20M0 0L-18 -14", "#ffe6a0", 3))
    glow(0, 0, 50, "#ffd24a", 0.35)
  end },
  { "UndefinedKey", "#1a2a3a", function()
    for i, c in ipairs { "#ff4a6a", "#4ad8ff", "#f4f8ff" } do
      at((i - 2) * 5, (i - 2) * -2, 1, 35, 1, function()
        add(disc(0, -28, 20, "none", { stroke = c, stroke_width = 9, opacity = i == 3 and 1 or 0.6 })
          .. shape("M-5 -10H5V6H12V16H2V22H-8V30H5V48H-5Z", c, { opacity = i == 3 and 1 or 0.6 }))
      end)
    end
  end },
  -- Twelve spokes less one.
  { "Relic", "#3a2a2a", function()
    glow(0, 0, 54, "#ffb04a", 0.45)
    local spokes = many(12, function(i)
      if i == 2 then return "" end
      local a = (i - 1) * math.pi / 6 - math.pi / 2
      return line(path("M", math.cos(a) * 8, math.sin(a) * 8, "L", math.cos(a) * 36, math.sin(a) * 36), "#c8925a", 4)
    end)
    sign(disc(0, 0, 38, "none", { stroke = "#e0a860", stroke_width = 9 }) .. spokes)
    sign(disc(0, 0, 10, "#f0c888") .. disc(0, 0, 4.5, red), flat)
  end },
  { "HellFlowerPaint", "#2a1a34", function()
    sign(shape("M-30 -8H30L25 44H-25Z", fade({ { 0, "#9aa6c2" }, { 1, "#3a4468" } }, 0, 0, 1, 0))
      .. disc(0, -8, 30, "#7a0a2a", { ry = 8 })
      .. shape("M-26 -8Q-24 22 -18 10Q-14 -4 -10 4Q-6 14 -2 -2Z", red))
    sign(many(5, function(i)
      return ('<g transform="translate(12 -28) rotate(%d)"><path d="M0 2C-12 -8 -8 -24 0 -26C8 -24 12 -8 0 2Z" fill="%s"/></g>'):format(i * 72, i % 2 == 0 and "#ff5a5a" or "#d8243e")
    end)
      .. disc(12, -28, 6, "#ffd86a"))
  end },
  { "LightningStone", "#1f2448", lightningStone },
  { "GhostBusinessCard", "#2f3a4a", function()
    turned(-9, function()
      sign(shape("M-48 -28H48V28H-48Z", "#eef4f4"))
      add(thin("M-2 -10H38M-2 2H30M-2 14H22", "#8a9aa8", 3.5))
      sign(
        shape("M-38 18V-6Q-38 -22 -24 -22Q-10 -22 -10 -6V18L-17 12L-24 18L-31 12Z", "#b8d8e8")
          .. disc(-29, -6, 3, ink)
          .. disc(-19, -6, 3, ink),
        flat
      )
    end)
  end },
  { "LabInvitation", "#24405a", function() turned(6, labInvitation) end },
  { "NinjaDaily", "#3a3040", function()
    turned(-5, function()
      sign(shape("M-40 -44H36V40H-40Z", "#d8cdb8") .. shape("M-36 -40H40V44H-36Z", "#f0e6d0"))
      add(thin("M-26 -26q6 -9 12 0t12 0t12 0t12 0", ink, 4)
        .. thin("M-30 -24H28", "#c8283e", 3)
        .. thin("M-30 -12H34", ink, 2)
        .. thin("M4 0H34M4 9H34M4 18H34M4 27H26M-30 34H34", "#9a8c78", 3))
      add(shape("M-30 -4H-4V26H-30Z", "#4a4458")
        .. disc(-17, 10, 9, "#1a1626")
        .. shape("M-26 7H-8V12H-26Z", "#e8c8a0")
        .. disc(-20, 9.5, 1.6, ink)
        .. disc(-14, 9.5, 1.6, ink))
    end)
  end },
  { "OldPhotoLeft", "#5a3040", function() turned(-8, photoOfOni, 0.2) end },
  { "OldPhotoRight", "#5a3040", function() turned(7, photoOfRose, 0.2) end },
  { "PoisonDagger", "#3a2a5a", function()
    turned(38, function()
      sign(shape("M-9 -2L-11 -40Q-2 -56 0 -64Q4 -54 11 -38L9 -2Z", "#d8e2ee")
        .. shape("M0 -64Q4 -54 11 -38L9 -2H0Z", "#7a8ab0"))
      sign(shape("M-24 -4Q0 8 24 -4L22 8Q0 18 -22 8Z", gold)
        .. shape("M-6 8H6V42H-6Z", "#4a1f4a")
        .. disc(0, 46, 8, gold)
        .. disc(0, 5, 5, "#6ad84a"))
    end)
  end },
  { "BrokenChickToy", "#4a3a6a", function()
    sign(disc(0, 8, 34, halo({ { 0, "#ffe98a" }, { 1, "#e0902a" } }, 0.35, 0.3, 0.8), { ry = 32 })
      .. disc(14, -22, 21, "#ffdf7a"))
    sign(shape("M32 -22L48 -16L32 -10Z", "#e0602a")
      .. disc(18, -26, 4, ink)
      .. shape("M-16 6Q-2 24 14 8Q4 -4 -16 6Z", "#e0902a")
      .. line("M-34 12l-14 -8M-34 16l-16 2", "#8a96b4", 5)
      .. disc(-52, 4, 7, "none", { stroke = "#8a96b4", stroke_width = 4 })
      .. line("M-4 -10l8 8 -6 8 8 8", ink, 3), flat)
    sign(line("M-14 38l-4 10h14M8 38l-2 10h14", "#e0602a", 5))
  end },
  { "HarpyBone", "#3a4a6a", function()
    turned(-40, function()
      sign(shape(
        "M-34 -8H34Q40 -26 50 -14Q56 -2 46 2Q56 10 48 20Q38 26 34 10H-34Q-40 26 -50 16Q-56 6 -46 0Q-56 -8 -48 -18Q-38 -24 -34 -8Z",
        fade { { 0, "#fffaf0" }, { 1, "#b8a890" } }
      )
        .. line("M-10 -8l6 9 -8 9", "#6a5a5a", 2.5))
    end)
    sign(shape("M-6 40Q-30 20 -26 -10Q-2 10 -6 40Z", "#7a3fa0") .. line("M-8 38Q-18 14 -24 -4", "#d8b8f0", 2))
  end },
  { "SpiderQueenLeg", "#30243c", function()
    sign(line("M-40 36Q-34 -10 -6 -30", "#6a4258", 15)
      .. line("M-6 -30Q24 -24 40 34", "#8a4a50", 9)
      .. shape("M35 28L44 52L46 30Z", "#fff2d8"))
    sign(disc(-6, -30, 9, "#4a2c46") .. line("M-38 8l10 3M-31 -10l10 5M10 -24l-4 9M24 -6l-9 5", "#e0703a", 4.5), flat)
  end },
  { "HemomorphElixir", "#2a3050", function()
    at(0, 46, 0.9, 0, 1, elixir)
  end },
  { "PhoenixHairTonic", "#4a2a28", function()
    at(0, 46, 0.9, 0, 1, function() flask("#ffe8c8", { { 0, "#ffd24a" }, { 1, "#d8482a" } }, -46, "#3a2430") end)
    sign(shape("M2 40C-16 34 -12 14 0 4C2 14 16 18 14 30C12 38 8 40 2 40Z", "#fff0b0"), flat)
  end },
  { "LifeEssence", "#1f4038", function()
    glow(0, 4, 56, "#ffd86a", 0.75)
    sign(shape(
      "M0 -46C14 -14 34 0 32 20C28 50 -28 50 -32 20C-34 0 -14 -14 0 -46Z",
      fade({ { 0, "#fff6c0" }, { 0.5, "#ffc040" }, { 1, "#b8601a" } }, 0, 0, 0.6, 1)
    ))
    sign(shape("M0 34Q-16 20 -2 -2Q18 16 0 34Z", "#6ac05a") .. line("M0 34Q2 16 -1 4", "#e8ffc0", 2.2), flat)
    add(line("M-20 8q-6 14 4 24", "#ffffff", 4.5, { opacity = 0.8 }))
  end },
}

for i, item in ipairs(items) do
  local name, ground, draw = table.unpack(item)
  group(name, function() card(75 + (i - 1) % 8 * 145, 80 + (i - 1) // 8 * 150, ground, draw) end)
end
