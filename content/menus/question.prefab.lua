-- What asks before something is done; a screen hangs it over all else that it has.
local function answer(name, x)
  return { name = name, rect = { anchor = { 0.5, 0 }, position = { x, 92 }, size = { 300, 104 } },
    image = "menus/saves#answer", Button = {},
    children = { { name = "Text", rect = { position = { 0, 8 }, size = { 260, 80 } }, Label = { smallest = 24,
      align = "centre", vertical = "middle", color = "#2a1a2c" } } } }
end

return {
  name = "Question", rect = "fill",
  Question = { panel = "Asked", words = "Asked/Card/Words", yes = "Asked/Card/Yes", no = "Asked/Card/No",
    plain = "menus/saves#answer", chosen = "menus/saves#answerChosen" },
  children = {
    { name = "Asked", active = false, rect = "fill", Image = { color = "#0c0a1e90", blocks = true },
      ComesAndGoes = { comes = "fades", goes = "fades" },
      children = {
        { name = "Card", rect = { size = { 1060, 440 } }, image = "menus/saves#question", ComesAndGoes = {},
          children = {
            {
              name = "Words",
              rect = { anchor = { 0.5, 1 }, position = { 0, -50 }, size = { 860, 170 } },
              Label = { smallest = 26, align = "centre", vertical = "middle", color = "#f4e8cf" },
            },
            answer("Yes", -170), answer("No", 170),
          } },
      } },
  },
}
