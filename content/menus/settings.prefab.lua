-- The settings: tabs at the left, and for each a page of lines. A line has a slider, two arrows, a key, or is a button.
local ink, cream = "#2a1a2c", "#fff4dc"
local wide, high = 1110, 78  -- of a line; the ten of the keys fill the page

local function label(name, anchor, x, width, more)
  local text = { smallest = 20, wraps = false, vertical = "middle", color = ink }
  for key, value in pairs(more or {}) do text[key] = value end
  return { name = name, rect = { anchor = anchor, position = { x, 0 }, size = { width, 56 } }, Label = text }
end

local function line(type, key, parts, more)
  local item = { type = type, chosen = "Chosen" }
  for name in pairs(parts) do
    item[name] = ({ slider = "Track", value = "Value", less = "Less", more = "More" })[name]
  end
  local made = { name = type, rect = { size = { wide, high } }, image = "menus/settings#line", SettingsItem = item,
    children = {
      {
        name = "Chosen",
        active = false,
        rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 3, -4 }, size = { 26, 30 } },
        image = "menus/settings#lineChosen",
      },
      label("Caption", { 0, 0.5 }, 46, 480, { key = key }),
    } }
  for _, part in pairs(parts) do made.children[#made.children + 1] = part end
  for name, value in pairs(more or {}) do made[name] = value end
  return made
end

local function slider(type, key)
  return line(type, key, {
    slider = { name = "Track", rect = { anchor = { 1, 0.5 }, position = { -170, 0 }, size = { 400, 36 } }, image = "menus/settings#track",
      Slider = { handle = "Bead", bar = "Run", reach = 20 },
      children = {
        {
          name = "Run",
          rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 1 }, size = { -34, -14 } },
          Image = { picture = "menus/settings#run" },
        },
        { name = "Bead", rect = { size = { 66, 70 } }, image = "menus/settings#bead" },
      } },
    value = label("Value", { 1, 0.5 }, -34, 110, { align = "right" }),
  })
end

local function picker(type, key)
  local function arrow(name, picture, x)
    return {
      name = name,
      rect = { anchor = { 1, 0.5 }, position = { x, 0 }, size = { 72, 72 } },
      image = "menus/settings#" .. picture,
      Button = { reach = 10 },
    }
  end
  return line(
    type,
    key,
    {
      less = arrow("Less", "less", -500),
      more = arrow("More", "more", -30),
      value = label("Value", { 1, 0.5 }, -106, 390, { align = "centre" }),
    }
  )
end

local function key(type, text)
  return line(type, text, {
    value = { name = "Cap", rect = { anchor = { 1, 0.5 }, position = { -36, -2 }, size = { 360, 94 } }, image = "menus/settings#key",
      children = { { name = "Value", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 8 }, size = { -70, -30 } },
        Label = { smallest = 18, wraps = false, align = "centre", vertical = "middle", color = cream } } } },
  }, { Button = {} })
end

local function button(type, text)
  return line(
    type,
    text,
    {
      sign = {
        name = "Sign",
        rect = { anchor = { 1, 0.5 }, position = { -30, 0 }, size = { 72, 72 } },
        image = "menus/settings#more",
      },
    },
    { Button = {} }
  )
end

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
  Control = { key("BookKey", "KeyBook"), key("KatanaKey", "KeyKatana"), key("HealingKey", "KeyHealing"), key("LightningBladeKey", "KeyLightningBlade"),
    key("BloodVeinKey", "KeyBloodVein"), key(
      "LightningStrikeKey", "KeyLightningStrike"
    ), key("KillerVisionKey", "KeyKillerVision"),
    key("BlockKey", "KeyBlock"), key("AttackModeKey", "KeyAttackMode"), button("ControlDefault", "Default") },
  Other = { button("ReturnToMenu", "ReturnToMenu") },
}

-- How large people will speak.
local sample = { name = "Sample", rect = { anchor = { 0.5, 0 }, position = { 0, 90 }, size = { 820, 262 } }, image = "screen/talk#speech",
  children = {
    {
      name = "Words",
      rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 4 }, size = { -150, -106 } },
      Label = { key = "SubtitleSample", smallest = 26, vertical = "middle", color = ink },
    },
    { name = "Ribbon", rect = { anchor = { 0, 1 }, position = { 56, 38 }, size = { 380, 90 } }, image = "screen/talk#name",
      children = { { name = "Name", rect = "fill", Label = { key = "SubtitleSampleName", size = 36, smallest = 20, wraps = false, align = "centre", vertical = "middle", color = cream } } } },
  } }

local children = {
  { name = "Veil", rect = "fill", Image = { color = "#0c0a1ec0", blocks = true } },
  { name = "Cover", drawn = "menus/saves#cover" },
  { name = "Heading", drawn = "menus/saves#heading",
    children = { { name = "Title", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 8, 0 }, size = { -120, 0 } },
      Label = { key = "Settings", smallest = 30, wraps = false, align = "centre", vertical = "middle", color = cream } } } },
}
for i, title in ipairs(titles) do
  tabs[i] = { selectionType = title, tab = "Tab" .. title, panel = "Page" .. title }
  children[#children + 1] = { name = "Tab" .. title, rect = { position = { -590, 420 - i * 104 }, size = { 350, 96 } }, image = "menus/settings#tab", Button = {},
    children = { { name = "Text", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { -6, 2 }, size = { -90, 0 } },
      Label = { key = captions[title], smallest = 20, wraps = false, align = "centre", vertical = "middle", color = cream } } } }
  children[#children + 1] = { name = "Page" .. title, active = false, rect = { pivot = { 0.5, 1 }, position = { 180, 372 }, size = { wide, 850 } },
    children = { { name = "Lines", rect = { anchor = { 0.5, 1 }, size = { wide, 850 } },
      Stack = { spacing = { 0, title == "Control" and 3 or 16 }, cell = { wide, title == "Control" and high or 92 } }, children = lines[title] } } }
  if title == "UI" then table.insert(children[#children].children, sample) end
end
for _, child in ipairs {
  { name = "Note", rect = { position = { -590, -250 }, size = { 370, 170 } }, image = "menus/settings#note", CanvasGroup = { alpha = 0, touchable = false },
    children = { { name = "Text", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 10 }, size = { -70, -50 } }, Label = { smallest = 20, align = "centre", vertical = "middle", color = cream } } } },
  {
    name = "Thread",
    active = false,
    rect = { position = { -590, -384 } },
    image = "menus/settings#thread",
    children = { {
      name = "Words",
      rect = { position = { 0, -44 }, size = { 340, 40 } },
      Label = { key = "NotConnected", size = 26, smallest = 18, align = "centre", vertical = "middle", color = ink },
    } },
  },
  { name = "Hints", rect = { position = { 410, 414 }, size = { 640, 44 } }, Label = { smallest = 18, wraps = false, align = "right", vertical = "middle", color = ink },
    KeyboardHints = { hints = { { action = "Click", text = "HintChoose" }, { action = "Exit", text = "HintBack" } } } },
  {
    name = "Close",
    drawn = "menus/saves#close",
    Button = { onClick = call("SettingsScreen", "SettingsManager.ToggleSettings"), reach = 20 },
  },
  { prefab = "menus/question" },
} do children[#children + 1] = child end

return {
  name = "SettingsScreen", Canvas = { order = 430, patient = true },
  SettingsManager = {
    canvas = "SettingsScreen", title = "Heading/Title", question = "Question", warning = "Note",
    disconnected = "Thread", sample = "Sample/Words",
  },
  SettingsPages = { tabs = tabs, closed = "menus/settings#tab", open = "menus/settings#tabOpen" },
  SettingsKeys = {},
  children = children,
}
