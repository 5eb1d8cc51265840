-- The strip on which people speak, and the answers. The pictures reach beyond their paper, for its shadow: words stay
-- inside of that.
local screens = include "core/screens.lua"
local function answer(index)
  return { name = "Answer" .. index, active = false, rect = { anchor = { 0.5, 0 }, size = { 780, 128 } },
    Image = { picture = "screen/talk#answer", reach = -10 }, Button = { reach = -10 },
    ComesAndGoes = { comes = "atOnce", goes = "fades" },
    children = {
      {
        name = "Words",
        rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 6, 9 }, size = { -120, -46 } },
        Label = { smallest = 24, vertical = "middle" },
      },
      {
        name = "Feather",
        tag = "Mark",
        active = false,
        rect = { anchor = { 0, 0.5 }, position = { -64, 12 }, size = { 70, 110 } },
        image = "screen/talk#feather",
      },
    } }
end

return {
  name = "Talk", Canvas = { order = screens.talk }, KeyboardTalk = {},
  DialogueUI = { canvas = "Talk", panel = "Panel", ribbon = "Panel/Ribbon", nameText = "Panel/Ribbon/Name",
    words = "Panel/Words", feather = "Panel/Feather",
    page = "Page", answers = { "Answer1", "Answer2", "Answer3", "Answer4" },
    plain = "screen/talk#answer", chosen = "screen/talk#answerChosen" },
  children = {
    -- A touch anywhere goes on with the talk. It lies under the buttons that may be touched meanwhile.
    { name = "Page", active = false, rect = "fill", Canvas = { order = 9 }, TouchArea = { blocks = true } },
    { name = "Panel", active = false, rect = { anchor = { 0.5, 0 }, position = { 0, 12 }, size = { 1540, 262 } },
      image = "screen/talk#speech", ComesAndGoes = { comes = "atOnce", goes = "slides" },
      children = {
        {
          name = "Words",
          rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 4 }, size = { -180, -106 } },
          Label = { smallest = 26, vertical = "middle" },
        },
        { name = "Ribbon", rect = { anchor = { 0, 1 }, position = { 56, 38 }, size = { 380, 90 } },
          image = "screen/talk#name",
          children = {
            {
              name = "Name",
              -- between pin and notch
              rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 8, 0 }, size = { -116, 0 } },
              Label = { size = 36, smallest = 20, wraps = false, align = "centre", vertical = "middle",
                color = "#fff4dc" },
            },
          } },
        {
          name = "Feather",
          rect = { anchor = { 1, 0 }, position = { -34, -18 }, size = { 66, 104 } },
          image = "screen/talk#feather",
          Swaying = { degrees = 5, period = 1.4 },
        },
      } },
    -- Between those who talk, so that nobody's face is covered.
    {
      name = "Answers",
      rect = { anchor = { 0.5, 0 }, position = { 80, 0 }, size = { 780, 600 } },
      children = { answer(1), answer(2), answer(3), answer(4) },
    },
  },
}
