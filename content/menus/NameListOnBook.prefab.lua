-- The names of the benefactors once more, in a book that lies open for visitors.
local names = include "menus/names.lua"
local list = { readExcel = "NameListOnBook", labels = {} }
local function arrow(name, x, operation, turn)
  return {
    name = name,
    image = "screen/arrows#right",
    rect = { anchor = { 0.5, 0 }, position = { x, 78 }, size = { 110, 110 } },
    scale = { turn, 1, 1 },
    Button = { onClick = call("NameListOnBook", "NameListOnBook." .. operation) },
  }
end

local book = {
  name = "NameListOnBook", rect = { size = { 1920, 1080 } }, ReadExcel = {
    textAssetData = "menus/names/donators.txt",
  }, NameListOnBook = list,
  children = {
    { name = "Cover", drawn = "menus/book#cover" },
    { name = "Pages", drawn = "menus/book#pages" },
    arrow("Back", -330, "PrePage", -1),
    arrow("On", 330, "NextPage", 1),
  },
}
for i = 1, 14 do
  local column, row = (i - 1) // 7, (i - 1) % 7
  list.labels[i] = "Name" .. i
  book.children[#book.children + 1] = names.label(
    "Name" .. i,
    { anchor = { 0, 1 }, position = { column == 0 and 240 or 1040, -190 - row * 88 }, size = { 640, 80 } },
    { size = 40 }
  )
end
return book
