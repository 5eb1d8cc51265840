-- A screen that lists what can be had for coins; game/places/TradeScreen.h tells how it works and how to use it.
--   trade("Wishes", "MakeAWish", "UILogicFountain")      the object's name, the key of its title, and its class
local screens = include "core/screens.lua"
local kit = include "screen/page.lua"
local hints = include "menus/hints.lua"
local text, series, inside = kit.text, kit.series, kit.inside
local cream = "#fff4dc"
local width, height = 1560, 880

local function place(x, y, w, h) return { anchor = { 0, 1 }, position = { x, -y }, size = { w, h } } end

local function dart(name, picture, x)
  return { name = name, image = "menus/settings#" .. picture, rect = place(x, 14, 70, 70), Button = { reach = 18 } }
end

local function row(i)
  return {
    name = "Ware" .. i,
    rect = place(70, i * 108 - 8, 870, 98),
    image = "menus/book#row",
    Button = {},
    TradeRow = {
      nameText = "Name", price = "Price", number = "Number", picture = "Picture", chosen = "Chosen", coin = "Coin",
      less = "Less" .. i, more = "More" .. i,
    },
    children = {
      { name = "Chosen", active = false, image = "menus/book#rowChosen", rect = inside(4, -8, 22, 30) },
      { name = "Picture", rect = place(34, 4, 90, 90), Image = { keepsShape = true } },
      text("Name", place(140, 0, 350, 98), "questListTextSize", { wraps = false }),
      { name = "Coin", image = "places/trade#coin", rect = place(500, 24, 54, 54) },
      text("Price", place(558, 0, 80, 98), "questListTextSize", { wraps = false }),
      dart("Less" .. i, "less", 640),
      text("Number", place(706, 0, 64, 98), "questListTextSize", { align = "centre", wraps = false }),
      dart("More" .. i, "more", 770),
    },
  }
end

local function bar(i)
  local groove = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 } }
  return {
    name = "Bar" .. i,
    rect = place(1000, 434 + i * 42, 490, 40),
    Button = {},
    TradeBarRow = { nameText = "Name", button = "Bar" .. i, now = "Groove/Now", ["then"] = "Groove/Then" },
    children = {
      text("Name", place(0, 0, 250, 40), "attributesDetailTextSize", { wraps = false }),
      {
        name = "Groove",
        image = "menus/book#groove",
        rect = place(260, 12, 230, 16),
        children = {
          { name = "Then", image = "places/trade#barThen", rect = groove },
          { name = "Now", image = "menus/book#blue", rect = groove },
        },
      },
    },
  }
end

local function heading(key, x, y)
  return text(key, place(x, y, 330, 60), "settingsSubTitle2TextSize", { key = key, wraps = false })
end

local function button(name, x, key)
  return {
    name = name,
    image = "screen/hud#button",
    rect = { anchor = { 0, 0 }, position = { x, 24 }, size = { 330, 116 } },
    Button = {},
    children = {
      text("Text", inside(0, 8, -100, -30), "settingsSubTitle2TextSize", {
        key = key, align = "centre", wraps = false, color = cream,
      }),
    },
  }
end

return function(name, title, class)
  local rows, row_names = series(5, row)
  local bars, bar_names = series(6, bar)
  local screen = {
    sheet = "Sheet", rows = row_names, bars = bar_names, picture = "Details/Picture", nameText = "Details/Name",
    words = "Details/Words", purse = "Purse/Coins", accept = "Accept", reset = "Reset", close = "Close",
  }
  local details = {
    { name = "Picture", rect = place(1420, 50, 70, 70), Image = { keepsShape = true } },
    text("Name", place(1000, 50, 400, 70), "journalTitleTextSize", { smallest = 24 }),
    { name = "Rule", image = "menus/book#rule", rect = place(1000, 128, 490, 5) },
    text("Words", place(1000, 140, 490, 276), "itemListTextSize", { vertical = "top" }),
  }

  local paper = {
    { name = "Board", image = "menus/book#sheet", rect = { size = { width + 120, height + 124 },
      position = { 0, -18 } } },
    {
      name = "Title",
      image = "screen/bars#place",
      rect = { anchor = { 0.5, 1 }, pivot = { 0.5, 0.5 }, position = { 0, 0 }, size = { 760, 140 } },
      children = {
        text("Text", inside(0, 13, -180, -60), "settingsSubTitleTextSize", {
          key = title, align = "centre", wraps = false, color = cream,
        }),
      },
    },
    { name = "Details", rect = "fill", children = details },
    heading("Traits", 84, 30), heading("Attributes", 1000, 416),
    {
      name = "Purse",
      image = "places/trade#purse",
      rect = { anchor = { 0, 0 }, position = { 60, 30 }, size = { 400, 104 } },
      children = {
        { name = "Coin", image = "places/trade#coin", rect = { anchor = { 0, 0.5 }, position = { 52, 5 },
          size = { 60, 60 } } },
        text("Coins", place(122, 4, 240, 86), "settingsSubTitle2TextSize", { wraps = false, color = cream }),
      },
    },
    button("Reset", 780, "TradeReset"),
    button("Accept", 1130, "Confirm"),
    {
      name = "Close",
      image = "menus/book#close",
      rect = { anchor = { 1, 1 }, pivot = { 0.5, 0.5 }, position = { -14, -14 } },
      Button = { reach = 20 },
    },
    hints({ 0, -508 }, { { "Click", "HintTake" }, { "Delete", "HintPutBack" }, { "Exit", "HintBack" } }),
  }
  for _, made in ipairs(rows) do paper[#paper + 1] = made end
  for _, made in ipairs(bars) do paper[#paper + 1] = made end

  return {
    name = name,
    Canvas = { order = screens.shop },
    [class] = screen,
    children = {
      {
        name = "Sheet",
        rect = "fill",
        Image = { color = "#0c0a1ec0" },
        ComesAndGoes = { comes = "fades", goes = "fades" },
        -- Beside the paper: a touch there puts it away.
        Button = { hoveredTint = "#ffffff", pressedTint = "#ffffff", onClick = call(name, class .. ".Exit") },
        children = { { name = "Paper", rect = { size = { width, height } }, TouchArea = { blocks = true }, ComesAndGoes = {},
          children = paper } },
      },
    },
  }
end
