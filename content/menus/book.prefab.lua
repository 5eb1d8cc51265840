-- The book: tabs, pages, and the large sheet over them. Places are pixels of the drawings, 1280 x 720.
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

-- Words in one of the sizes of the language; `more` are fields of the label.
local function text(name, rect, size, more)
  local label = { color = ink, vertical = "middle", smallest = 20 }
  for key, value in pairs(more or {}) do label[key] = value end
  return { name = name, rect = rect, Label = label, Lettering = { size = size } }
end
local function mark(name, x, y, size)
  return {
    name = name,
    active = false,
    image = "menus/fresh",
    rect = { anchor = { 1, 1 }, pivot = { 0.5, 0.5 }, position = { x, y }, size = { size or 52, size or 52 } },
  }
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
local function rule(x, y, width)
  return { name = "Rule", image = "menus/book#rule", rect = place(x or 158, y or 160, width or 432, 4) }
end

-- What a page says before there is anything to tell.
local function nothing(key)
  return text("Nothing", place(158, 250, 432, 160), "journalTextSize", { key = key, align = "centre", color = faded })
end

-- A page covers the whole book and is shown while its tab is open.
local function page(name, component, fields, children)
  return { name = name, active = false, rect = "fill", [component] = fields, children = children }
end

local function tab(i, name, picture, key, pageName)
  local function caption(rect, color)
    return text("Caption", rect, "tabSize", { key = key, align = "centre", wraps = false, color = color })
  end
  return { name = name, drawn = "menus/book#" .. picture, BookTab = { page = pageName, open = "Open", fresh = "Fresh" }, Button = { reach = 8 },
    children = {
      caption("fill", pale),
      {
        name = "Open",
        active = false,
        drawn = "menus/book#" .. picture .. "Open",
        children = { caption(inner(0, 20, 0, 0), "#ffffff") },
      },
      mark("Fresh", -6, -6),
    } }
end

local function leafNumber(i)
  local function number(color)
    return {
      name = "Number",
      rect = inner(0, 8, 4, 0),
      Label = {
        text = ({ "I", "II", "III", "IV" })[i],
        size = 26,
        align = "centre",
        vertical = "middle",
        color = color,
      },
    }
  end
  return { name = "Leaf" .. i, image = "menus/book#leafNumber", rect = place(220 + i * 56, 596, 54, 54), BookTab = { open = "Open", fresh = "Fresh" }, Button = { reach = 4 },
    children = {
      number(ink),
      { name = "Open", active = false, rect = "fill", image = "menus/book#leafNumberOpen", children = { number(pale) } },
      mark("Fresh", -14, -14, 34),
    } }
end

-- Journal: five lines below the heading, six on the other page.
local lines, lineNames = {}, {}
for i = 1, 11 do
  local left = i <= 5
  lines[i] = text(
    "Line" .. i,
    left and place(158, 88 + i * 84, 432, 92) or place(694, i * 82 - 376, 424, 92),
    "journalTextSize",
    { vertical = "top", smallest = 22 }
  )
  lineNames[i] = "Line" .. i
end

-- Quests: five strips.
local function questRow(i)
  return { name = "Quest" .. i, rect = place(150, 112 + i * 68, 446, 54), image = "menus/book#row", Button = {},
    BookRow = { text = "Name", picture = "Stamp", chosen = "Chosen", fresh = "Fresh" },
    children = {
      { name = "Chosen", active = false, rect = inner(-7, -23, -15, -7), image = "menus/book#rowChosen" },
      text("Name", inner(56, 0, 76, 0), "questListTextSize", { wraps = false }),
      {
        name = "Stamp",
        active = false,
        image = "menus/book#success",
        rect = { anchor = { 1, 0.5 }, position = { -22, 0 } },
      },
      mark("Fresh", -8, -8, 44),
    } }
end

-- The bag: ten slots.
local function slot(i)
  local column, row = (i - 1) % 4, (i - 1) // 4
  return { name = "Slot" .. i, rect = place(150 + column * 112, 178 + row * 118, 97, 97), image = "menus/book#emptySlot", Button = {},
    BookRow = { picture = "Picture", number = "Count/Number", chosen = "Chosen", fresh = "Fresh" },
    children = {
      {
        name = "Picture",
        rect = { anchor = { 0.5, 0.5 }, position = { 3, -3 }, size = { 173, 173 } },
        Image = { keepsShape = true },
      },
      {
        name = "Chosen",
        active = false,
        image = "menus/book#chosenSlot",
        rect = { anchor = { 0.5, 0.5 }, position = { 0, -1 } },
      },
      { name = "Count", active = false, image = "menus/book#badge", rect = { anchor = { 1, 0 }, pivot = { 0.5, 0.5 }, position = { -8, 10 } },
        children = { { name = "Number", rect = inner(12, 0, 12, 0), Label = { size = 25, smallest = 14, wraps = false, align = "centre", vertical = "middle", color = pale } } } },
      mark("Fresh", -6, -6, 44),
    } }
end

-- Attributes at the left, the numbers of a fight at the right.
local function attribute(i, name, icon)
  return { name = name, rect = place(150, 110 + i * 78, 446, 66), image = "menus/book#row", Button = {},
    BookRow = { text = "Name", number = "Number", chosen = "Chosen" },
    children = {
      { name = "Chosen", active = false, rect = inner(-7, -23, -15, -7), image = "menus/book#rowChosen" },
      { name = "Icon", image = "menus/book#" .. icon, rect = { anchor = { 0, 0.5 }, position = { 28, 0 } } },
      text("Name", inner(122, 0, 150, 0), "attributesPersonalityTextSize", { wraps = false }),
      text("Number", inner(380, 0, 40, 0), "attributesPersonalityTextSize", { align = "right" }),
    } }
end
local function detail(i, bar)
  return { name = "Detail" .. i, rect = place(692, 66 + i * 56, 430, 48), image = "menus/book#line", BookRow = { text = "Name", number = "Number", picture = "Groove/Bar", chosen = "Chosen" },
    children = {
      { name = "Chosen", active = false, rect = inner(-4, -14, -9, -5), image = "menus/book#lineLit" },
      text("Name", inner(30, 10, 230, 0), "attributesDetailTextSize", { wraps = false }),
      text("Number", inner(330, 10, 30, 0), "attributesDetailTextSize", { align = "right", wraps = false }),
      { name = "Groove", image = "menus/book#groove", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 0 }, pivot = { 0.5, 0 }, position = { 0, 6 }, size = { -60, 12 } },
        children = { { name = "Bar", rect = "fill", image = "menus/book#" .. bar } } },
    } }
end

local function landmark(key, x, y)
  return text(key, { anchor = { 0, 1 }, pivot = { 0.5, 0.5 }, position = { x * 1.5, -y * 1.5 }, size = { 330, 40 } }, "settingsDescTextSize",
    { key = key, align = "centre", wraps = false, outline = "#fff4dcd0" })
end

local function companion(i)
  local column, row = (i - 1) // 2, (i - 1) % 2
  local function bar(name, icon, colour, y)
    return { name = name, rect = { anchor = { 0, 1 }, position = { 236, -y }, size = { 350, 44 } },
      children = {
        { name = "Icon", image = "menus/book#" .. icon, rect = { anchor = { 0, 0.5 }, size = { 50, 50 } } },
        { name = "Groove", image = "menus/book#groove", rect = { anchor = { 0, 0.5 }, position = { 62, 0 }, size = { 280, 14 } },
          children = { { name = "Bar", rect = "fill", image = "menus/book#" .. colour } } },
      } }
  end
  return { name = "Companion" .. i, active = false, rect = place(column == 0 and 152 or 690, 122 + row * 238, 436, 222),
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
      {
        name = "Portrait",
        rect = { anchor = { 0, 0.5 }, position = { 34, 0 }, size = { 180, 180 } },
        Image = { keepsShape = true },
      },
      text("Name", { anchor = { 0, 1 }, position = { 240, -32 }, size = { 380, 56 } }, "npcName", { wraps = false }),
      bar("Health", "heart", "red", 98), bar("Speed", "wing", "blue", 154), bar("Attack", "sword", "gold", 210), bar(
        "Defence", "shield", "green", 266
      ),
    } }
end

local function series(count, make, ...)
  local made, names = {}, {}
  for i = 1, count do made[i] = make(i, ...) names[i] = made[i].name end
  return made, names
end
local function with(first, ...)
  local all = { table.unpack(first) }
  for _, child in ipairs { ... } do all[#all + 1] = child end
  return all
end

-- With the line under it, which goes when there is nothing to tell.
local quest_title = text("Title", place(694, 118, 424, 40), "journalTitleTextSize", { wraps = false })
quest_title.children = {
  { name = "Rule", image = "menus/book#rule", rect = { anchor = { 0, 0 }, position = { 0, -9 }, size = { 636, 6 } } },
}

local quests, questNames = series(5, questRow)
local slots, slotNames = series(10, slot)
local companions, companionNames = series(4, companion)
local leaves, leafNames = series(4, leafNumber)
local bars = { "red", "blue", "blue", "green", "gold", "gold", "green", "blue", "blue" }
local details, detailNames = series(9, function(i) return detail(i, bars[i]) end)

return {
  name = "Book", Canvas = { order = 200, patient = true },
  MenuManager = { sheet = "Sheet", popup = "Popup", ShiningButtonForPC = "BookIsNew",
    tabs = { "JournalTab", "QuestTab", "AttributesTab", "ItemTab", "MapTab", "TeamTab" }, leaves = leafNames },
  children = {
    { name = "Sheet", rect = "fill", children = {
      -- Beside the book: a touch there puts it away.
      {
        name = "Veil",
        rect = "fill",
        Image = { color = "#0c0a1ec0" },
        Button = { hoveredTint = "#ffffff", pressedTint = "#ffffff", onClick = call("Book", "MenuManager.ExitButton") },
      },
      { name = "Pages", rect = { size = { 1920, 1080 } }, children = {
        { name = "Cover", drawn = "menus/book#cover", TouchArea = { blocks = true } },
        { name = "Paper", drawn = "menus/book#pages" },
        tab(1, "JournalTab", "journal", "Journal", "JournalPage"), tab(2, "QuestTab", "quests", "Quests", "QuestPage"),
        tab(
          3, "AttributesTab", "attributes", "Attributes", "AttributesPage"
        ), tab(4, "ItemTab", "items", "Items", "ItemPage"),
        tab(5, "MapTab", "map", "Map", "MapPage"), tab(6, "TeamTab", "team", "TeamInfo", "TeamPage"),

        page("JournalPage", "JournalPage", { title = "Heading", nothing = "Nothing", lines = lineNames, glass = "Glass", popup = "Popup" },
          with(lines, heading(), rule(), nothing("JournalNothing"), glass("JournalPage", "JournalPage.JournalContentPopup"))),

        page("QuestPage", "QuestPage", { rows = questNames, nothing = "Nothing", title = "Title", words = "Words", glass = "Glass", popup = "Popup",
            success = "menus/book#success", failure = "menus/book#failure", abandoned = "menus/book#abandoned" },
          with(quests, heading("QuestsHeading"), rule(), nothing("QuestsNothing"), quest_title,
            text("Words", place(694, 176, 424, 390), "questContextSize", { vertical = "top", smallest = 22 }), glass("QuestPage", "QuestPage.QuestContentPopup"))),

        page("AttributesPage", "AttributesPage", { attributes = { "Courage", "Aggressive", "Energetic", "Calm", "Insight" }, details = detailNames },
          with(details, heading("AttributesHeading"), rule(), attribute(1, "Courage", "heart"), attribute(2, "Aggressive", "flame"), attribute(3, "Energetic", "bolt"),
            attribute(4, "Calm", "drop"), attribute(5, "Insight", "eye"))),

        page("ItemPage", "ItemPage", { rows = slotNames, columns = 4, rightPage = "Chosen item", picture = "Chosen item/Picture", nameText = "Chosen item/Name",
            description = "Chosen item/Words", popup = "Popup" },
          with(slots, heading("ItemsHeading"), rule(), { name = "Chosen item", rect = "fill", children = {
            {
              name = "Picture",
              rect = place(796, 128, 228, 228),
              Image = { keepsShape = true },
              Button = { onClick = call("ItemPage", "ItemPage.ItemImagePopUp") },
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
          } })),

        page("MapPage", "MapPage", { marker = "Here" }, {
          { name = "World", drawn = "menus/map#world" },
          { name = "Compass", drawn = "menus/map#compass" },
          landmark("MapJail", 262, 514), landmark("MapVolcano", 250, 300), landmark("MapTown", 536, 420), landmark("MapWindmill", 690, 270), landmark(
            "MapMushrooms", 836, 252
          ),
          landmark("MapShrine", 874, 334), landmark("MapMist", 822, 512), landmark("MapDesert", 1010, 522), landmark(
            "MapCastle", 1030, 290
          ),
          {
            name = "Here",
            image = "menus/map#marker",
            rect = { anchor = { 0.5, 0.5 }, pivot = { 0.5, 0.1 }, position = { 0, 0 } },
          },
        }),

        { name = "TeamPage", active = false, rect = "fill", BookPage = {}, UILogicTeamInfo = { cards = companionNames, alone = "Nothing" },
          children = with(companions, nothing("TeamAlone")) },

        leaves[1], leaves[2], leaves[3], leaves[4],
        {
          name = "Close",
          drawn = "menus/book#close",
          Button = { reach = 20, onClick = call("Book", "MenuManager.ExitButton") },
        },
      } },

      { name = "Popup", rect = "fill", BookPopup = { panel = "Large", words = "Large/Paper/Window/Words", fewWords = "Large/Paper/Few words", scroll = "Large/Paper/Window", image = "Large/Paper/Picture" }, children = {
        { name = "Large", active = false, rect = "fill", Image = { color = "#0c0a1e90" }, Button = { hoveredTint = "#ffffff", pressedTint = "#ffffff", onClick = call("Popup", "BookPopup.Close") },
          children = {
            { name = "Paper", rect = { size = { 1180, 900 } }, TouchArea = { blocks = true }, children = {
              { name = "Sheet", rect = inner(-61, -80, -60, -44), image = "menus/book#sheet" },
              { name = "Window", rect = inner(90, 80, 90, 80), ScrollArea = { content = "Words" }, children = {
                text(
                  "Words",
                  { anchorMin = { 0, 1 }, anchorMax = { 1, 1 }, pivot = { 0.5, 1 } },
                  "descPopUpTextSize",
                  { vertical = "top", smallest = 0 }
                ),
              } },
              { name = "Picture", rect = inner(90, 80, 90, 80), Image = { keepsShape = true } },
              text("Few words", inner(130, 110, 130, 110), "settingsTitleTextSize", { align = "centre", smallest = 34 }),
              {
                name = "Back",
                image = "menus/book#close",
                rect = { anchor = { 1, 1 }, pivot = { 0.5, 0.5 }, position = { -18, -18 } },
                Button = { reach = 20, onClick = call("Popup", "BookPopup.Close") },
              },
            } },
          } },
      } },
    } },
  },
}
