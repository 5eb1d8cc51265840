-- The game's name, as the mark and the title show it. It is a sign, not a text: its letters are drawn, so that it looks
-- the same whatever fonts a system has.
require "paper"

-- As large as on the title: 110 pixels from the top of a letter to the line that it stands on.
local V = "M0 0H54V5L39 6L69 83L100.5 6.5L81.5 5V0H125V5L109 6.5L62 113H51L9.5 5.5L0 5Z"
local A = "M0 110V105L13 103.5L41 20Q37.5 15.5 33 15V8Q52 2.5 56.5 -2H66Q67.5 5 71 15L102.5 104.5L112 105V110H57.5V105"
  .. "L71 104L61.5 74H30.5L21.5 103L38 105V110Z" .. "M32.5 68.5H59.5L47 31L45.5 27.5Z"
local Z = "M0 110V106L77.5 5.5H27Q23.5 5.5 21.5 9Q17 16 13 31L7.5 30Q9.5 14 10 1L12.5 -2Q20 0 25 0H112.5V4.5L35.5 104.5"
  .. "L91.5 103.5Q100 102.5 109 82L114 83.5Q111 95 110.5 110L108.5 112.5Q97 110 70 110Z"
local E = "M0 0H95.5V29.5H90.5L78 9Q76 5.5 70 5.5H42V52H71V36H76V72.5H71V58H42V104.5H78Q84 104.5 87 100.5L101.5 81H106"
  .. "L103 110H0V105L13.5 104V6L0 5Z"
-- Where each begins when nothing more lies between them: V and A reach into each other.
local letters, width = { { V, 0 }, { A, 112 }, { Z, 229 }, { E, 349 }, { V, 454 } }, 579

-- Its middle is at x, and it stands on y; `apart` are the pixels that keep its letters from each other.
function wordmark(x, y, scale, apart)
  local colour = fade({ { 0, "#fff8ea" }, { 1, "#e2cba6" } }, 0, -2, 0, 113, true)
  local left, top = x - width * scale / 2 - 2 * apart, y - 110 * scale
  return many(#letters, function(i)
    local path, from = table.unpack(letters[i])
    local place = ("translate(%.2f %.2f) scale(%g)"):format(left + from * scale + (i - 1) * apart, top, scale)
    return shape(path, colour, { transform = place })
  end)
end
