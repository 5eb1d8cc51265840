-- Parts of the screens that show lists of names. The names are in names/, one a line. The last line has no line feed:
-- it would add an empty name.
local names = { ink = "#2a1a2c", edge = "#fff8e8f0" }  -- of those that go by over a picture

function names.label(name, rect, more)
  local label = { size = 34, smallest = 20, wraps = false, align = "centre", vertical = "middle" }
  for key, value in pairs(more or {}) do label[key] = value end
  return { name = name, rect = rect, Label = label }
end

-- A sheet with a long list that is pulled up and down. `kind` is its component, `more` what else lies on it.
function names.scroll(name, kind, fields, file, heading, more)
  local list = { scroll = "Window", readExcel = name, height = 62 }
  for key, value in pairs(fields) do list[key] = value end
  local children = {
    {
      name = "Paper",
      rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, -18 }, size = { 121, 124 } },
      image = "menus/book#sheet",
    },
    names.label(
      "Heading",
      { anchor = { 0.5, 1 }, position = { 0, -56 }, size = { 680, 70 } },
      { key = heading, size = 46 }
    ),
    { name = "Rule", image = "menus/book#ruleWithGem", rect = { anchor = { 0.5, 1 }, position = { 0, -130 } } },
    { name = "Window", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, -46 },
      size = { -180, -250 } }, ScrollList = { row = "Row", content = "Rows", pullsBottom = true },
      children = {
        { name = "Rows", rect = { anchorMin = { 0, 1 }, anchorMax = { 1, 1 }, pivot = { 0.5, 1 } } },
        {
          name = "Row",
          active = false,
          rect = { anchorMin = { 0, 1 }, anchorMax = { 1, 1 }, pivot = { 0.5, 1 }, size = { 0, 62 } },
          children = { names.label("Name", "fill") },
        },
      } },
  }
  for _, child in ipairs(more or {}) do children[#children + 1] = child end
  return {
    name = name, rect = { size = { 860, 900 } }, ReadExcel = { textAssetData = file }, [kind] = list,
    children = children,
  }
end

return names
