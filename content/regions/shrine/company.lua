-- Who comes to supper: the people of the house, cut out of black paper. One meets them three times: behind the paper of
-- the corridor, on the door of the shrine, and at table.
--
-- All are seen from the side and look right. Their feet are at (0, 0), a grown-up is 100 high. The head hangs on its
-- neck by itself, so that it can look back while the rest walks on.
require "paper"

local ink, slit = "#160610", "#f6863a"
local function cuts(way, width) return line(way, slit, width or 0.9, { opacity = 0.75 }) end

-- A face, its neck at (0, 0), then what lies on it.
local function face(more)
  return shape("M-3.6 4Q-4.2 -2 -7.4 -6C-10 -13 -6 -19 0 -18.8Q5.2 -18.4 5.8 -13L5.3 -11.6L8.6 -8.4L6.4 -7.7L7.2 -6.3L6.1 -5.7L6.7 -4.5"
    .. "L5.5 -3.6Q6.4 -1 3.4 -0.8L3.2 4Z", ink) .. (more or "")
end

company = {}

-- The host. In the corridor he has come to meet you with a lantern, at table he holds what he eats with.
local lantern = line("M30 -56L45 -64V-58", ink, 1.4)
  .. shape("M39 -56Q34 -47 39 -37H51Q56 -47 51 -56Z", "#ffcf70")
  .. shape("M38 -58H52V-55.5H38ZM38 -38H52V-35.5H38Z", ink)
  .. line("M36.6 -51q8 2.4 16.8 0M35.6 -46.6q9 2.6 18.8 0M36.4 -42q8 2.4 17 0", "#b84a20", 0.7)
local bowl = shape("M25 -66H43Q42 -56 37 -56H31Q26 -56 25 -66Z", ink) .. line("M36 -68L48 -80M39 -67L51 -78", ink, 1.2)
local spoon = line("M30 -55L40 -72", ink, 1.8) .. disc(41.6, -75, 3.4, "#fff0d4", { ry = 4.4 })
local function father(holds)
  return {
    neck = { 1, -80 },
    head = face(shape("M-9 -9Q-10 -20 0 -20.6Q4 -20 5.6 -15Q-1 -17 -5 -8Z", ink)
      .. shape("M-8 -19Q-10 -26 -3 -25L1 -20.6Z", ink)
      .. cuts("M-7 -19.4L-1 -21.4")),
    body = shape("M-12 -2L-17 -36Q-20 -63 -12 -75Q-5 -82 5 -80Q14 -76 15 -60L18 -32L16 -2Q2 1 -12 -2Z", ink)
      .. shape("M-9 -3H3L5 0H-10ZM5 -3H16L19 0H5Z", ink)
      .. shape("M2 -74Q17 -68 28 -59L30 -54Q28 -39 20 -34Q12 -44 5 -50Z", ink) .. holds .. disc(31, -56, 2.6, ink)
      .. cuts("M3 -79L9 -62L9 -50M-17 -49Q0 -45 16 -49M10 -45L12 -4M26 -57Q18 -46 19 -37"),
  }
end
company.father, company.dad, company.dadWithSpoon = father(lantern), father(bowl), father(spoon)

-- She carries what there is to eat. It's hot.
company.mother = {
  neck = { 0, -75 },
  head = face(shape("M-9.4 -8Q-11 -20 -1 -20.8Q5.6 -20 6 -14Q0 -16 -3 -8Q-5 -4 -9.4 -8Z", ink)
    .. disc(-9.4, -15.6, 6, ink, { ry = 5.2 })
    .. line("M-18 -20L-1 -13M-17 -13L-3 -20", ink, 1.1) .. disc(-18, -20, 1.3, slit)),
  body = shape("M-9 -1Q-9 -24 -11 -40Q-14 -58 -10 -69Q-4 -77 4 -74Q11 -70 11 -56Q10 -40 11 -28Q13 -12 21 -1Q4 2 -9 -1Z", ink)
    .. shape("M-9 -60L-22 -67Q-25 -56 -23 -46L-10 -48Z", ink)
    .. shape("M3 -68Q14 -64 25 -55L24 -51Q20 -29 11 -28Q7 -40 5 -52Z", ink) .. disc(26, -53.4, 2.2, ink)
    .. shape("M20 -53H50V-50.4H20Z", ink)
    .. many(2, function(i)
      return shape(path("M", 8 + i * 15, -59, "h11q-1 6 -4 6h-3q-3 0 -4 -6Z"), ink)
    end)
    .. line("M28 -62q-3 -4 0 -8t0 -8M43 -62q3 -4 0 -8t0 -8", "#fff2d0", 1.2, { opacity = 0.7 })
    .. cuts("M2 -73L8 -60M-11 -59Q0 -56 11 -59M-11 -48Q0 -45 10.6 -48M-22 -57L-11 -54M8 -44Q8 -20 13 -3M23 -53Q17 -44 15 -31"),
}

-- She has made the little mill herself. In the last room she holds something else.
local mill = line("M19.4 -46L24 -70", ink, 1.2) .. many(4, function(i)
  local a = i * math.pi / 2 + 0.5
  local function q(turn, r) return { 24 + math.cos(a + turn) * r, -71 + math.sin(a + turn) * r } end
  return shape(path("M", 24, -71, "L", q(0, 12), "L", q(0.75, 8.5), "Z"), i % 2 == 0 and "#ffd890" or slit)
end) .. disc(24, -71, 1.2, ink)
local knife = shape("M17 -48L21.6 -49.6L23.4 -54L18 -53Z", ink)
  .. shape("M17.6 -53L24 -54.4Q31 -68 29 -83Q20 -69 17.6 -53Z", "#fff0d4")
local function girl(holds)
  return {
    neck = { 0, -44 },
    head = face(shape("M-8.6 -1Q-13 -10 -9 -17Q-4 -22 2 -20Q6.4 -18 6 -13.4L2 -14Q-1 -8 -1.4 -1Z", ink)
      .. shape("M-4 -19L-8 -27L-1 -23.4L3 -28L2 -19Z", ink) .. cuts("M-5 -20.6H3")),
    body = shape("M-9 -2Q-7 -14 -7 -24Q-10 -36 -6 -42Q0 -47 6 -42Q9 -35 8 -24Q10 -12 15 -2Q3 1 -9 -2Z", ink)
      .. shape("M-5 -3H1L2 0H-6ZM5 -3H11L13 0H5Z", ink) .. shape("M-6 -33L-17 -38Q-19 -29 -16 -24L-7 -25Z", ink)
      .. shape("M1 -40Q11 -42 18 -49L21 -46Q18 -30 10 -26Q6 -31 4 -34Z", ink) .. holds
      .. cuts("M1 -43L5 -34M-7 -34Q0 -31 8 -34M-7 -25Q0 -22 8 -25M5 -20Q6 -10 8 -3"),
  }
end
company.girl, company.girlWithKnife = girl(mill), girl(knife)

-- He prays for everybody at the table. It has never helped.
company.monk = {
  neck = { 0, -78 },
  head = face(shape("M-22 -11Q-2 -32 21 -9Q0 -4 -22 -11Z", ink)
    .. cuts("M-17 -11.6Q0 -27 15 -10M-9 -10Q0 -24 6 -9", 0.7)),
  body = shape("M-14 -2L-17 -36Q-19 -62 -11 -73Q-3 -80 5 -77Q13 -72 14 -56L16 -30L19 -2Q3 1 -14 -2Z", ink)
    .. shape("M-9 -3H2L4 0H-10ZM6 -3H17L20 0H6Z", ink)
    .. shape("M2 -72Q14 -66 24 -62L26 -57Q26 -36 17 -31Q10 -40 6 -50Z", ink) .. disc(27, -60, 2.6, ink)
    .. line("M28 0V-104", ink, 1.7) .. disc(28, -110, 6, "none", { ry = 7, stroke = ink, stroke_width = 1.8 })
    .. disc(23.4, -102, 2.6, "none", { stroke = ink, stroke_width = 1 })
    .. disc(32.6, -102, 2.6, "none", { stroke = ink, stroke_width = 1 })
    .. many(9, function(i) return disc(20 - 9 * math.sin(i * 0.31), -57 + i * 2.6, 1.15, slit) end)
    .. cuts("M2 -76L-8 -50Q-12 -30 -10 -6M2 -76L10 -60M-3 -62Q8 -44 14 -40M4 -40L7 -5"),
}

-- Somebody has to cut the meat. `raised` is how one sees it when one is afraid.
local function cook(raised)
  return {
    neck = { 0, -76 },
    head = face(shape("M-8.6 -6Q-11 -19 -1 -20.8Q5.6 -20 6 -14L1 -16Q-2 -12 -3 -6Z", ink)
      .. shape("M-8 -18Q-20 -22 -22 -8Q-17 -13 -12 -12Q-16 -8 -15 -2Q-10 -9 -6 -11Z", ink)
      .. cuts("M-9.6 -18L-6.6 -12.6")),
    body = shape("M-10 -40L-18 -3H-3L1 -27L8 -3H23L12 -40Q14 -58 10 -69Q3 -78 -5 -73Q-13 -67 -12 -52Z", ink)
      .. shape("M-17 -3H-4L-2 0H-19ZM9 -3H22L25 0H9Z", ink)
      .. (raised and shape("M1 -70Q13 -74 19 -91L24 -89Q21 -68 7 -60Z", ink) .. disc(22, -91, 2.8, ink)
        .. shape("M19.6 -92L25 -94L27 -98L21 -98Z", ink)
        .. shape("M21 -98L27.6 -98Q34 -112 32 -128Q24 -112 21 -98Z", "#fff0d4")
        or shape("M1 -70Q12 -62 20 -50L16 -46Q6 -52 0 -60Z", ink) .. disc(19, -47, 2.8, ink)
          .. shape("M17 -46L22 -47L24 -42L18.6 -41Z", ink)
          .. shape("M18.4 -41L24.4 -42Q32 -28 31 -15Q23 -24 18.4 -41Z", "#fff0d4"))
      .. shape("M-8 -62L-20 -50L-17 -44L-8 -48Z", ink)
      .. cuts("M1 -74L8 -60L-11 -46M-9 -66L9 -46M-12 -46Q0 -42 12 -46M-3 -38L-9 -6M6 -38L14 -6"),
  }
end
company.cook, company.killer = cook(false), cook(true)

-- You. His place at the table has been laid for some time.
company.you = {
  neck = { 2, -76 },
  head = shape("M-8 5Q-14 -7 -9 -17L0 -31Q4 -23 8 -17Q8.6 -14 7.6 -12.4L9.8 -9L7.8 -8.2L8.4 -6.8L7.4 -6L7.8 -4.8L6.6 -3.6L7 5Z", ink)
    .. cuts("M0 -29Q2 -22 6 -17Q7 -8 5 4"),
  body = shape("M-16 -6L-21 -32Q-19 -62 -10 -73Q0 -81 9 -75Q15 -64 16 -44L20 -12L9 -7Q-4 -3 -16 -6Z", ink)
    .. shape("M-10 -8L-13 0H-3L1 -8ZM5 -9L8 0H18L13 -11Z", ink)
    .. shape("M-9 -64L-22 -94L-17.6 -96L-4 -67Z", ink) .. line("M-23 -82L-12.6 -86.6", ink, 2)
    .. shape("M-5 -77Q-24 -88 -44 -79Q-26 -77 -8 -70ZM-8 -74Q-26 -76 -42 -63Q-24 -67 -8 -67Z", "#d3283a")
    .. cuts("M9 -73Q11 -40 9 -9M-12 -62Q-16 -36 -13 -8M-19.6 -90L-16.6 -91.4M-17.6 -85L-14.4 -86.6M-15.4 -80L-12 -81.6"),
}
-- His arm with the sword, for the one who lifts it when you do: it hangs on the shoulder.
company.shoulder = { 7, -67 }
company.arm = shape("M-4 -3Q10 -12 22 -12L24 -7Q12 -2 2 6Q-4 5 -4 -3Z", "#160610") .. disc(24, -9.6, 2.8, "#160610")
  .. shape("M20 -8L34 -12L35 -9.4L21 -5.2Z", "#160610") .. line("M33 -15L36.6 -6.6", "#160610", 1.6)
  .. shape("M35 -12.4Q62 -22 84 -36Q66 -14 36.4 -8.6Z", "#fff0d4") .. cuts("M-1 -1Q10 -8 21 -9")

-- Whoever was served first. His bowl stands at (0, 0).
company.asleep = shape("M-27 1Q-28 -16 -13 -22Q2 -27 17 -21Q29 -14 29 1Z", ink)
  .. cuts("M-13 -21Q-8 -14 -9 -6M15 -21Q11 -14 12 -6M-20 -18Q-24 -10 -23 0")
  .. shape("M18 -8Q31 -6 36 2Q40 3 44 2L43 5Q34 7 27 3Q20 0 15 -1Z", ink) .. disc(0, -12, 9, ink, { ry = 9.6 })
  .. shape("M-3 -20Q-6 -30 3 -29Q6 -25 3 -20Z", ink) .. cuts("M-3.4 -21.6H3.6M-8 -13Q0 -18 8 -13")
  .. shape("M-11.5 -8H11.5Q10.6 3 4 3H-4Q-10.6 3 -11.5 -8Z", "#f4dcc0")
  .. shape("M-11.5 -8H11.5L11 -5.6H-11Z", "#d3283a")
  .. shape("M-16 4q-3 -5 0 -9q3 4 0 9ZM15 -12q3 -3 5 -1q-1 4 -5 1Z", "#f0b060")

-- One of them as a whole: kind, and how his head is turned (-1 looks back).
function guest(kind, looks)
  local who = company[kind]
  return who.body .. ('<g transform="translate(%.1f %.1f) scale(%d 1)">%s</g>'):format(who.neck[1], who.neck[2], looks
    or 1, who.head)
end
