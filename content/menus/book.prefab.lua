-- The book: tabs, pages, and the large sheet over them. Places are pixels of the drawings, 1280 x 720.
local screens = include "core/screens.lua"
local kit, hints = include "screen/page.lua", include "menus/hints.lua"
local text, series = kit.text, kit.series
local ink, faded, pale = "#2a1a2c", "#6a5646", "#fff4dc"

local function place(x, y, width, height)
  return { anchor = { 0, 1 }, position = { x * 1.5, -y * 1.5 }, size = { width * 1.5, height * 1.5 } }
end
local function inner(left, bottom, right, top)  -- margins within the parent; below 0 for pictures with a shadow
  return {
    anchorMin = { 0, 0 },
    anchorMax = { 1, 1 },
    position = { (left - right) / 2, (bottom - top) / 2 },
    size = { -left - right, -bottom - top },
  }
end
-- On the parent's left or right edge, or at its upper left corner.
local function atLeft(x, width, height)
  return { anchor = { 0, 0.5 }, position = { x, 0 }, size = width and { width, height } }
end
local function atRight(x) return { anchor = { 1, 0.5 }, position = { x, 0 } } end
local function atTop(x, y, width, height)
  return { anchor = { 0, 1 }, position = { x, -y }, size = { width, height } }
end

-- A number on a badge, always in the same size.
local function figure(rect, size, more)
  local label = { size = size, align = "centre", vertical = "middle" }
  for key, value in pairs(more) do label[key] = value end
  return { name = "Number", rect = rect, Label = label }
end
local function mark(x, y, size)
  return {
    name = "Fresh",
    active = false,
    image = "menus/fresh",
    rect = { anchor = { 1, 1 }, pivot = { 0.5, 0.5 }, position = { x, y }, size = { size or 52, size or 52 } },
  }
end
-- What is seen of a row only while it is the chosen one.
local function chosen(rect, picture)
  return { name = "Chosen", active = false, rect = rect, image = "menus/book#" .. picture }
end
local function bar(colour)
  return { name = "Bar", rect = "fill", image = "menus/book#" .. colour }
end
local function glass(page, operation)
  return {
    name = "Glass",
    active = false,
    drawn = "menus/book#glass",
    Magnifier = {},
    Button = { reach = 12, onClick = call(page, operation) },
  }
end
local function heading(key)
  return text("Heading", place(158, 118, 430, 40), "journalTitleTextSize", { key = key, wraps = false })
end
local function rule() return { name = "Rule", image = "menus/book#rule", rect = place(158, 160, 432, 4) } end

-- What a page says before there is anything to tell.
local function nothing(key)
  return text("Nothing", place(158, 250, 432, 160), "journalTextSize", { key = key, align = "centre", color = faded })
end

-- A page covers the whole book and is shown while its tab is open. Those with a `popup` have leaves to turn, and
-- something to magnify; the lowest line names no key that does nothing.
local function page(name, component, fields, children)
  local keys = { { "MenuTabRight", "HintTab" }, { "Exit", "HintBack" } }
  if fields.popup then
    table.insert(keys, 2, { "MenuIndexUp", "HintLeaf" })
    table.insert(keys, 3, { "Click", "HintMagnify" })
  end
  if name == "TeamPage" then table.remove(keys, 1) end  -- no part comes after it
  table.insert(children, hints({ 0, -512 }, keys))
  return { name = name, active = false, rect = "fill", [component] = fields, children = children }
end

local function tab(name, picture, key, pageName)
  local function caption(rect, color)
    return text("Caption", rect, "tabSize", { key = key, align = "centre", wraps = false, color = color })
  end
  local open = {
    name = "Open",
    active = false,
    drawn = "menus/book#" .. picture .. "Open",
    children = { caption(inner(0, 20, 0, 0), "#ffffff") },
  }
  return {
    name = name,
    drawn = "menus/book#" .. picture,
    BookTab = { page = pageName, open = "Open", fresh = "Fresh" },
    Button = { reach = 8 },
    children = { caption(inner(0, 8, 0, 0), pale), open, mark(-6, -6) },
  }
end

local function leafNumber(i)
  local function number(color)
    return figure(inner(0, 8, 4, 0), 32, { text = ({ "I", "II", "III", "IV" })[i], color = color })
  end
  local open = {
    name = "Open",
    active = false,
    rect = "fill",
    image = "menus/book#leafNumberOpen",
    children = { number(pale) },
  }
  return {
    name = "Leaf" .. i,
    image = "menus/book#leafNumber",
    rect = place(157 + i * 76, 596, 54, 54),
    BookTab = { open = "Open", fresh = "Fresh" },
    Button = { reach = 16 },
    children = { number(ink), open, mark(-14, -14, 34) },
  }
end

-- Journal: five lines below the heading, six on the other page.
local lines, lineNames = {}, {}
for i = 1, 11 do
  local rect = i <= 5 and place(158, 88 + i * 84, 432, 92) or place(694, i * 82 - 376, 424, 92)
  lines[i] = text("Line" .. i, rect, "journalTextSize", { vertical = "top", smallest = 0 })
  lineNames[i] = "Line" .. i
end

-- Quests: five strips.
local function questRow(i)
  return {
    name = "Quest" .. i,
    rect = place(150, 112 + i * 68, 446, 54),
    image = "menus/book#row",
    Button = {},
    BookRow = { text = "Name", picture = "Stamp", chosen = "Chosen", fresh = "Fresh" },
    children = {
      chosen(inner(-7, -23, -15, -7), "rowChosen"),
      text("Name", inner(56, 0, 92, 0), "questListTextSize", { wraps = false }),
      { name = "Stamp", active = false, image = "menus/book#success", rect = atRight(-22) },
      mark(-8, -8, 44),
    },
  }
end

-- The bag: ten names, each with a small picture before it.
local function itemRow(i)
  return {
    name = "Item" .. i,
    rect = place(150, 133 + i * 40.5, 446, 37),
    image = "menus/book#line",
    Button = {},
    BookRow = { text = "Name", picture = "Picture", number = "Number", chosen = "Chosen", fresh = "Fresh" },
    children = {
      chosen(inner(-4, -14, -9, -5), "lineLit"),
      { name = "Picture", rect = atLeft(16, 62, 62), Image = { keepsShape = true } },
      text("Name", inner(94, 0, 110, 0), "itemListTextSize", { wraps = false }),
      text("Number", inner(550, 0, 34, 0), "itemListTextSize", { align = "right", wraps = false, color = faded }),
      mark(-6, -8, 40),
    },
  }
end

-- Attributes at the left, the numbers of a fight at the right.
local function attribute(i, name, icon)
  return {
    name = name,
    rect = place(150, 110 + i * 78, 446, 66),
    image = "menus/book#row",
    Button = {},
    BookRow = { text = "Name", number = "Number", chosen = "Chosen" },
    children = {
      chosen(inner(-7, -23, -15, -7), "rowChosen"),
      { name = "Icon", image = "menus/book#" .. icon, rect = atLeft(28) },
      text("Name", inner(122, 0, 150, 0), "attributesPersonalityTextSize", { wraps = false }),
      text("Number", inner(380, 0, 40, 0), "attributesPersonalityTextSize", { align = "right" }),
    },
  }
end
local bars = { "red", "blue", "blue", "green", "gold", "gold", "green", "blue", "blue" }
local function detail(i)
  local groove = {
    name = "Groove",
    image = "menus/book#groove",
    rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 0 }, pivot = { 0.5, 0 }, position = { 0, 6 }, size = { -60, 12 } },
    children = { bar(bars[i]) },
  }
  return {
    name = "Detail" .. i,
    rect = place(692, 66 + i * 56, 430, 48),
    image = "menus/book#line",
    BookRow = { text = "Name", number = "Number", picture = "Groove/Bar", chosen = "Chosen" },
    children = {
      chosen(inner(-4, -14, -9, -5), "lineLit"),
      text("Name", inner(30, 10, 150, 0), "attributesDetailTextSize", { wraps = false }),
      text("Number", inner(330, 10, 30, 0), "attributesDetailTextSize", { align = "right", wraps = false }),
      groove,
    },
  }
end

local function landmark(key, x, y)
  local rect = { anchor = { 0, 1 }, pivot = { 0.5, 0.5 }, position = { x * 1.5, -y * 1.5 }, size = { 390, 48 } }
  local look = { key = key, align = "centre", wraps = false, outline = "#fff4dcd0" }
  return text(key, rect, "journalTextSize", look)
end

local function companion(i)
  local column, row = (i - 1) // 2, (i - 1) % 2
  local function strength(name, icon, colour, y)
    return {
      name = name,
      rect = atTop(236, y, 350, 44),
      children = {
        { name = "Icon", image = "menus/book#" .. icon, rect = { anchor = { 0, 0.5 }, size = { 50, 50 } } },
        { name = "Groove", image = "menus/book#groove", rect = atLeft(62, 280, 14), children = { bar(colour) } },
      },
    }
  end
  return {
    name = "Companion" .. i,
    active = false,
    rect = place(column == 0 and 152 or 690, 122 + row * 238, 436, 222),
    TeamInfoData = {
      nameText = "Name", portrait = "Portrait", hpBar = "Health/Groove/Bar", cdBar = "Speed/Groove/Bar",
      attackBar = "Attack/Groove/Bar", defenseBar = "Defence/Groove/Bar",
    },
    children = {
      {
        name = "Card",
        rect = inner(-15, -27, -20, -12),
        image = "menus/book#companion",
        Button = { onClick = call("TeamPage", "UILogicTeamInfo.SpeakTo", i) },
      },
      { name = "Portrait", rect = atLeft(34, 180, 180), Image = { keepsShape = true } },
      text("Name", atTop(240, 32, 380, 56), "npcName", { wraps = false }),
      strength("Health", "heart", "red", 98),
      strength("Speed", "wing", "blue", 154),
      strength("Attack", "sword", "gold", 210),
      strength("Defence", "shield", "green", 266),
    },
  }
end

local function with(first, ...)
  local all = { table.unpack(first) }
  for _, child in ipairs { ... } do all[#all + 1] = child end
  return all
end
local quests, questNames = series(5, questRow)
local items, itemNames = series(10, itemRow)
local companions, companionNames = series(4, companion)
local leaves, leafNames = series(4, leafNumber)
local details, detailNames = series(9, detail)

local journalPage = page("JournalPage", "JournalPage", {
  title = "Heading", nothing = "Nothing", lines = lineNames, glass = "Glass", popup = "Popup",
}, with(lines, heading(), rule(), nothing("JournalNothing"), glass("JournalPage", "JournalPage.JournalContentPopup")))

-- With the line under it, which goes when there is nothing to tell.
local questTitle = text("Title", place(694, 118, 424, 40), "journalTitleTextSize", { wraps = false })
questTitle.children = {
  { name = "Rule", image = "menus/book#rule", rect = { anchor = { 0, 0 }, position = { 0, -9 }, size = { 636, 6 } } },
}
local questPage = page("QuestPage", "QuestPage", {
  rows = questNames, nothing = "Nothing", title = "Title", words = "Words", glass = "Glass", popup = "Popup",
  success = "menus/book#success", failure = "menus/book#failure", abandoned = "menus/book#abandoned",
}, with(
  quests, heading("QuestsHeading"), rule(), nothing("QuestsNothing"), questTitle,
  text("Words", place(694, 176, 424, 390), "questContextSize", { vertical = "top", smallest = 22 }),
  glass("QuestPage", "QuestPage.QuestContentPopup")
))

local attributesPage = page("AttributesPage", "AttributesPage", {
  attributes = { "Courage", "Aggressive", "Energetic", "Calm", "Insight" }, details = detailNames,
}, with(
  details, heading("AttributesHeading"), rule(), attribute(1, "Courage", "heart"), attribute(2, "Aggressive", "flame"),
  attribute(3, "Energetic", "bolt"), attribute(4, "Calm", "drop"), attribute(5, "Insight", "eye")
))

local chosenItem = {
  name = "Chosen item",
  rect = "fill",
  children = {
    {
      name = "Picture",
      rect = place(796, 128, 228, 228),
      Image = { keepsShape = true },
      Button = { onClick = call("ItemPage", "ItemPage.ItemImagePopUp") },
    },
    {
      name = "Coins", rect = place(1012, 196, 112, 80),
      Label = { size = 84, smallest = 40, wraps = false, vertical = "middle", color = ink },
    },
    text("Name", place(694, 354, 432, 42), "journalTitleTextSize", { align = "centre", wraps = false }),
    { name = "Rule", drawn = "menus/book#ruleWithGem" },
    text("Words", place(694, 420, 424, 170), "itemDescSize", { vertical = "top", smallest = 22 }),
    {
      name = "Read",
      drawn = "menus/book#glass",
      Magnifier = {},
      Button = { reach = 12, onClick = call("ItemPage", "ItemPage.ItemDescPopUp") },
    },
  },
}
local itemPage = page("ItemPage", "ItemPage", {
  rows = itemNames, rightPage = "Chosen item", picture = "Chosen item/Picture",
  nameText = "Chosen item/Name", description = "Chosen item/Words", coins = "Chosen item/Coins", popup = "Popup",
}, with(items, heading("ItemsHeading"), rule(), chosenItem))

local mapPage = page("MapPage", "MapPage", { marker = "Here" }, {
  { name = "World", drawn = "menus/map#world" },
  { name = "Compass", drawn = "menus/map#compass" },
  landmark("MapJail", 262, 514),
  landmark("MapVolcano", 250, 300),
  landmark("MapTown", 536, 420),
  landmark("MapWindmill", 680, 276),
  landmark("MapMushrooms", 846, 247),
  landmark("MapShrine", 874, 334),
  landmark("MapMist", 822, 512),
  landmark("MapDesert", 1010, 522),
  landmark("MapCastle", 1030, 290),
  {
    name = "Here",
    image = "menus/map#marker",
    rect = { anchor = { 0.5, 0.5 }, pivot = { 0.5, 0.1 }, position = { 0, 0 } },
  },
})

local teamPage = page("TeamPage", "BookPage", {}, with(companions, nothing("TeamAlone")))
teamPage.UILogicTeamInfo = { cards = companionNames, alone = "Nothing" }

-- A touch beside the book, or beside its large sheet, puts it away.
local function veil(name, color, onClick, children)
  local button = { hoveredTint = "#ffffff", pressedTint = "#ffffff", onClick = onClick }
  return {
    name = name, rect = "fill", Image = { color = color }, Button = button, children = children,
    ComesAndGoes = { comes = "fades", goes = "fades" },
  }
end

local largeSheet = {
  name = "Paper",
  rect = { size = { 1180, 900 } },
  ComesAndGoes = {},
  TouchArea = { blocks = true },
  children = {
    { name = "Sheet", rect = inner(-61, -80, -60, -44), image = "menus/book#sheet" },
    {
      name = "Window",
      rect = inner(90, 80, 90, 80),
      ScrollArea = { content = "Words" },
      children = {
        text("Words", { anchorMin = { 0, 1 }, anchorMax = { 1, 1 }, pivot = { 0.5, 1 } }, "descPopUpTextSize",
          { vertical = "top", smallest = 0 }),
      },
    },
    { name = "Picture", rect = inner(90, 80, 90, 80), Image = { keepsShape = true } },
    text("Few words", inner(130, 110, 130, 110), "settingsTitleTextSize", { align = "centre", smallest = 34 }),
    {
      name = "Back",
      image = "menus/book#close",
      rect = { anchor = { 1, 1 }, pivot = { 0.5, 0.5 }, position = { -18, -18 } },
      Button = { reach = 20, onClick = call("Popup", "BookPopup.Close") },
    },
  },
}
local large = veil("Large", "#0c0a1e90", call("Popup", "BookPopup.Close"), { largeSheet })
large.active = false

-- The book appears once all pictures of the open page are read. These invisible ones lie on the same sheets as those of
-- the other pages. So the book waits for these sheets, too, and no page is half empty when somebody turns to it.
local function ahead(picture) return { name = "Ahead", Image = { picture = picture, color = "#ffffff00" } } end

local pages = {
  name = "Pages",
  rect = { size = { 1920, 1080 } },
  ComesAndGoes = {},
  children = {
    { name = "Cover", drawn = "menus/book#cover", TouchArea = { blocks = true } },
    { name = "Paper", drawn = "menus/book#pages" },
    tab("JournalTab", "journal", "Journal", "JournalPage"),
    tab("QuestTab", "quests", "Quests", "QuestPage"),
    tab("AttributesTab", "attributes", "Attributes", "AttributesPage"),
    tab("ItemTab", "items", "Items", "ItemPage"),
    tab("MapTab", "map", "Map", "MapPage"),
    tab("TeamTab", "team", "TeamInfo", "TeamPage"),
    journalPage, questPage, attributesPage, itemPage, mapPage, teamPage,
    { name = "Leaf", active = false, drawn = "menus/book#leaf", rect = { pivot = { 0, 0.5 } } },
    leaves[1], leaves[2], leaves[3], leaves[4],
    ahead "menus/book#leaf", ahead "menus/map#world", ahead "menus/items#Coin", ahead "menus/items#LifeEssence",
    {
      name = "Close",
      drawn = "menus/book#close",
      Button = { reach = 20, onClick = call("Book", "MenuManager.ExitButton") },
    },
  },
}
local popup = {
  name = "Popup",
  rect = "fill",
  BookPopup = {
    panel = "Large", words = "Large/Paper/Window/Words", fewWords = "Large/Paper/Few words",
    scroll = "Large/Paper/Window", image = "Large/Paper/Picture",
  },
  children = { large },
}

return {
  name = "Book",
  Canvas = { order = screens.book, patient = true },
  MenuManager = {
    sheet = "Sheet", turningLeaf = "Leaf", popup = "Popup", ShiningButtonForPC = "BookIsNew", leaves = leafNames,
    tabs = { "JournalTab", "QuestTab", "AttributesTab", "ItemTab", "MapTab", "TeamTab" },
  },
  children = {
    {
      name = "Sheet",
      rect = "fill",
      children = { veil("Veil", "#0c0a1ec0", call("Book", "MenuManager.ExitButton")), pages, popup },
    },
  },
}
