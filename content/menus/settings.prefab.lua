-- The settings: tabs at the left, and for each a page of lines. A line has a slider, two arrows, a key, or is a button.
local screens = include "core/screens.lua"
local kit = include "screen/page.lua"
local inside, title = kit.inside, kit.title
local ink, cream = "#2a1a2c", "#fff4dc"
local wide, high = 1110, 78  -- of a line; the ten of the keys fill the page

local function atRight(x, y, width, height)
  return { anchor = { 1, 0.5 }, position = { x, y }, size = { width, height } }
end

local function label(name, anchor, x, width, more)
  local text = { smallest = 20, wraps = false, vertical = "middle", color = ink }
  for key, value in pairs(more or {}) do text[key] = value end
  return { name = name, rect = { anchor = anchor, position = { x, 0 }, size = { width, 56 } }, Label = text }
end

-- The parts by which a line is changed, and the objects that play them.
local roles = { { "slider", "Track" }, { "less", "Less" }, { "more", "More" }, { "value", "Value" }, { "sign" } }
local function line(type, key, parts, more)
  local item = { type = type, chosen = "Chosen" }
  local made = {
    name = type,
    rect = { size = { wide, high } },
    image = "menus/settings#line",
    SettingsItem = item,
    children = {
      { name = "Chosen", active = false, rect = inside(3, -4, 26, 30), image = "menus/settings#lineChosen" },
      label("Caption", { 0, 0.5 }, 46, 480, { key = key }),
    },
  }
  for _, role in ipairs(roles) do
    made.children[#made.children + 1] = parts[role[1]]
    item[role[1]] = parts[role[1]] and role[2]
  end
  for name, value in pairs(more or {}) do made[name] = value end
  return made
end

local function slider(type, key)
  local track = {
    name = "Track",
    rect = atRight(-170, 0, 400, 36),
    image = "menus/settings#track",
    Slider = { handle = "Bead", bar = "Run", reach = 28 },
    children = {
      { name = "Run", rect = inside(0, 1, -34, -14), Image = { picture = "menus/settings#run" } },
      { name = "Bead", rect = { size = { 66, 70 } }, image = "menus/settings#bead" },
    },
  }
  return line(type, key, { slider = track, value = label("Value", { 1, 0.5 }, -34, 110, { align = "right" }) })
end

local function sign(name, picture, x, more)
  local made = { name = name, rect = atRight(x, 0, 72, 72), image = "menus/settings#" .. picture }
  for key, value in pairs(more or {}) do made[key] = value end
  return made
end

local function picker(type, key)
  return line(type, key, {
    less = sign("Less", "less", -500, { Button = { reach = 20 } }),
    more = sign("More", "more", -30, { Button = { reach = 20 } }),
    value = label("Value", { 1, 0.5 }, -106, 390, { align = "centre" }),
  })
end

local function key(type, text)
  local cap = {
    name = "Cap",
    rect = atRight(-36, -2, 360, 94),
    image = "menus/settings#key",
    children = { title("Value", inside(0, 8, -70, -30), { smallest = 18 }) },
  }
  return line(type, text, { value = cap }, { Button = {} })
end

local function button(type, text) return line(type, text, { sign = sign("Sign", "more", -30) }, { Button = {} }) end

local titles, tabs = { "UI", "Audio", "Resolution", "Control", "Other" }, {}
local captions = {
  UI = "UISettings", Audio = "AudioSettings", Resolution = "ResolutionSettings", Control = "controlSettings",
  Other = "SettingExit",
}
local lines = {
  UI = { picker("Language", "Language"), slider("SubtitleSize", "SubtitleSize") },
  Audio = {
    slider("Master", "SettingsMaster"), slider("BGM", "SettingsMusic"), slider("Ambience", "SettingsAmbience"),
    slider("SFX", "SettingsSFX"),
  },
  Resolution = {
    picker("ScreenMode", "ScreenMode"), picker("Resolution", "Resolution"), button("ResolutionApply", "ApplyButton"),
  },
  Control = {
    key("BookKey", "KeyBook"),
    key("KatanaKey", "KeyKatana"),
    key("HealingKey", "KeyHealing"),
    key("LightningBladeKey", "KeyLightningBlade"),
    key("BloodVeinKey", "KeyBloodVein"),
    key("LightningStrikeKey", "KeyLightningStrike"),
    key("KillerVisionKey", "KeyKillerVision"),
    key("BlockKey", "KeyBlock"),
    key("AttackModeKey", "KeyAttackMode"),
    button("ControlDefault", "Default"),
  },
  Other = { button("ReturnToMenu", "ReturnToMenu") },
}

-- How large people will speak.
local sample = {
  name = "Sample",
  rect = { anchor = { 0.5, 0 }, position = { 0, 90 }, size = { 820, 262 } },
  image = "screen/talk#speech",
  children = {
    {
      name = "Words",
      rect = inside(0, 4, -150, -106),
      Label = { key = "SubtitleSample", smallest = 26, vertical = "middle", color = ink },
    },
    {
      name = "Ribbon",
      rect = { anchor = { 0, 1 }, position = { 56, 38 }, size = { 380, 90 } },
      image = "screen/talk#name",
      children = { title("Name", "fill", { key = "SubtitleSampleName", size = 36 }) },
    },
  },
}

local ratio = label("Ratio", { 0.5, 1 }, 0, wide - 92, { key = "RecommendedRatio", size = 34, color = "#6a5646" })
ratio.rect.position = { 0, -346 }  -- below the lines of its page

local function tab(i, name)
  return {
    name = "Tab" .. name,
    rect = { position = { -590, 420 - i * 104 }, size = { 350, 96 } },
    image = "menus/settings#tab",
    Button = {},
    children = { title("Text", inside(-6, 2, -90, 0), { key = captions[name] }) },
  }
end
local function page(name)
  local isLong = name == "Control"
  local stack = { spacing = { 0, isLong and 3 or 16 }, cell = { wide, isLong and high or 92 } }
  local list = {
    name = "Lines",
    rect = { anchor = { 0.5, 1 }, size = { wide, 850 } },
    Stack = stack,
    children = lines[name],
  }
  return {
    name = "Page" .. name,
    active = false,
    rect = { pivot = { 0.5, 1 }, position = { 180, 372 }, size = { wide, 850 } },
    children = { list, ({ UI = sample, Resolution = ratio })[name] },
  }
end

local children = {
  {
    name = "Veil", rect = "fill", Image = { color = "#0c0a1ec0", blocks = true },
    ComesAndGoes = { comes = "fades", goes = "fades" },
  },
  { name = "Cover", drawn = "menus/saves#cover" },
  {
    name = "Heading",
    drawn = "menus/saves#heading",
    children = { title("Title", inside(8, 0, -120, 0), { key = "Settings", smallest = 30 }) },
  },
}
for i, name in ipairs(titles) do
  tabs[i] = { selectionType = name, tab = "Tab" .. name, panel = "Page" .. name }
  children[#children + 1] = tab(i, name)
  children[#children + 1] = page(name)
end

local notConnected = title("Words", { position = { 0, -44 }, size = { 340, 40 } }, {
  key = "NotConnected", size = 26, smallest = 18, wraps = true, color = ink,
})
for _, child in ipairs {
  {
    name = "Note",
    rect = { position = { -590, -250 }, size = { 370, 170 } },
    image = "menus/settings#note",
    CanvasGroup = { alpha = 0, touchable = false },
    children = { title("Text", inside(0, 10, -70, -50), { wraps = true }) },
  },
  {
    name = "Thread",
    active = false,
    rect = { position = { -590, -384 } },
    image = "menus/settings#thread",
    children = { notConnected },
  },
  {
    name = "Hints",
    rect = { position = { 410, 414 }, size = { 640, 44 } },
    Label = { smallest = 18, wraps = false, align = "right", vertical = "middle", color = ink },
    KeyboardHints = { hints = { { action = "Click", text = "HintChoose" }, { action = "Exit", text = "HintBack" } } },
  },
  {
    name = "Close",
    drawn = "menus/saves#close",
    Button = { onClick = call("SettingsScreen", "SettingsManager.ToggleSettings"), reach = 20 },
  },
  { prefab = "menus/question" },
} do children[#children + 1] = child end

return {
  name = "SettingsScreen", Canvas = { order = screens.settings, patient = true }, ComesAndGoes = {},
  SettingsManager = {
    canvas = "SettingsScreen", title = "Heading/Title", question = "Question", warning = "Note",
    disconnected = "Thread", sample = "Sample/Words",
  },
  SettingsPages = { tabs = tabs, closed = "menus/settings#tab", open = "menus/settings#tabOpen" },
  SettingsKeys = {},
  children = children,
}
