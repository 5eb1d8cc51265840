-- The save and load screen: a page of ten strips. Places are those of the drawing, in pixels of a 1920 x 1080 canvas.
local screens = include "core/screens.lua"
local kit = include "screen/page.lua"
local inside, title = kit.inside, kit.title
local ink, pale, cream = "#2a1a2c", "#6a5646", "#fff4dc"

local function text(name, x, y, width, height)
  return {
    name = name,
    rect = { anchor = { 0, 1 }, position = { x, -y }, size = { width, height } },
    Label = { smallest = 20, wraps = false, vertical = "middle", color = pale },
  }
end

local function picture(name, x, size)
  local rect = { anchor = { 0, 0.5 }, position = { x, 0 }, size = size }
  return { name = name, rect = rect, Image = { keepsShape = true } }
end

local function number(slot)
  local digit = { text = tostring(slot), size = 28, align = "centre", vertical = "middle", color = cream }
  return {
    name = "Number",
    rect = { anchor = { 0, 1 }, position = { 8, 6 }, size = { 52, 52 } },
    image = "menus/saves#number",
    children = { { name = "Digit", rect = "fill", Label = digit } },
  }
end

local function row(slot)
  local row = {
    name = "Slot" .. slot,
    rect = { size = { 1470, 150 } },
    image = "menus/saves#row",
    Button = {},
    SetPointingColor = {
      buttonIndex = slot - 1, panelColorPointerEnter = ink, panelOriginalColor = pale, selectionImage = "Chosen",
      fillImage = "Written",
    },
    children = {
      { name = "Chosen", active = false, rect = inside(6, -4, 44, 52), image = "menus/saves#rowChosen" },
      {
        name = "Written",
        active = false,
        rect = "fill",
        Image = { picture = "menus/saves#written", color = "#ffffff66" },
      },
      picture("SceneBG", 26, { 250, 144 }),
      number(slot),
      text("Location", 292, 4, 620, 54),
      text("Date", 292, 54, 350, 44),
      text("PlayTime", 660, 54, 220, 44),
      text("Progress", 292, 94, 620, 44),
      {
        name = "Remove",
        rect = { anchor = { 1, 0.5 }, position = { -26, 0 }, size = { 78, 78 } },
        image = "menus/saves#remove",
        Button = { reach = 16 },
      },
    },
  }
  for i = 1, 4 do row.children[#row.children + 1] = picture("Companion" .. i, 800 + i * 112, { 118, 118 }) end
  return row
end

local rows, names = {}, {}
for slot = 1, 10 do rows[slot], names[slot] = row(slot), "Slot" .. slot end

local list = {
  name = "List",
  rect = { position = { 0, -46 }, size = { 1500, 850 } },
  ScrollArea = { content = "Rows", bar = "Bar" },
  children = {
    {
      name = "Rows",
      rect = { anchorMin = { 0, 1 }, anchorMax = { 1, 1 }, size = { 0, 1600 } },
      Stack = { spacing = { 0, 10 }, margin = 8 },
      children = rows,
    },
  },
}
local hints = {
  { action = "Click", text = "HintChoose" }, { action = "Delete", text = "HintTear" },
  { action = "Exit", text = "HintBack" },
}

return {
  name = "Saves",
  Canvas = { order = screens.saves, patient = true },
  ComesAndGoes = {},
  SaveScreen = {
    canvas = "Saves", cover = "Cover", title = "Heading/Title", turn = "Turn", list = "List", question = "Question",
    rows = names, kept = { "menus/savePlaces#Dungeon1_3", "menus/savePeople#Meelia" },
  },
  children = {
    {
      name = "Veil", rect = "fill", Image = { color = "#0c0a1ec0", blocks = true },
      ComesAndGoes = { comes = "fades", goes = "fades" },
    },
    { name = "Cover", drawn = "menus/saves#cover" },
    { name = "Heading", drawn = "menus/saves#heading", children = { title("Title", inside(8, 0, -120, 0),
      { smallest = 30 }) } },
    {
      name = "Turn",
      drawn = "menus/saves#turn",
      Button = { onClick = call("Saves", "SaveScreen.TurnPage") },
      children = { title("Text", inside(0, 0, -90, 0), { smallest = 24 }) },
    },
    list,
    {
      name = "Bar",
      rect = { position = { 767, -46 }, size = { 14, 820 } },
      Image = { color = "#c9b28a" },
      Scrollbar = { handle = "Handle", reach = 16 },
      children = { { name = "Handle", rect = {}, Image = { color = "#c8283e" } } },
    },
    {
      name = "Hints",
      rect = { position = { 410, 414 }, size = { 640, 44 } },
      Label = { smallest = 18, wraps = false, align = "right", vertical = "middle", color = ink },
      KeyboardHints = { hints = hints },
    },
    {
      name = "Close",
      drawn = "menus/saves#close",
      Button = { onClick = call("Saves", "SaveScreen.CloseSaveLoadMenu"), reach = 20 },
    },
    { prefab = "menus/question" },
  },
}
