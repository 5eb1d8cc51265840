-- The last roll of the ending: a heading, then panels of names that climb in turn.
-- names/thanks*.txt have more names than both panels have room for: with fewer, the second one would climb more slowly.
local names = include "menus/names.lua"
local ink = { size = 44, color = names.ink, outline = names.edge }

-- The second panel follows 1250 below the first: as far as ten rows are high, so that one sees a single list.
local row_height = 125
local function panel(name)
  local made = { name = name, rect = { position = { 0, -1250 }, size = { 1700, 1250 } }, children = {} }
  for i = 1, 30 do
    local column, row = (i - 1) % 3, (i - 1) // 3
    made.children[i] = names.label(
      "Name" .. i,
      { anchor = { 0, 1 }, position = { column * 570, -60 - row * row_height }, size = { 540, 80 } },
      ink
    )
  end
  return made
end

return {
  name = "SpecialThanks", rect = "fill", ReadExcel = { textAssetData = "menus/names/thanks.txt" },
  SepcialThanks = { specialThanks = "Heading", panels = { "Panel1", "Panel2" }, readExcel = "SpecialThanks" },
  children = {
    names.label(
      "Heading",
      { position = { 0, -600 }, size = { 1500, 110 } },
      { key = "ThanksHeading", size = 84, color = names.ink, outline = names.edge }
    ),
    panel("Panel1"), panel("Panel2"),
  },
}
