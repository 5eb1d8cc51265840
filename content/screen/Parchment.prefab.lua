-- The page on which letters, menus and lists are read. While it is read, all else lies under a veil and waits.
local screens = include "core/screens.lua"
return {
  name = "Parchment",
  Canvas = { order = screens.parchment, patient = true },
  Parchment = {
    page = "Page", sheet = "Page/Letter", veil = "Page/Reading", feather = "Page/Letter/Feather",
    descText = "Page/Letter/Words",
  },
  children = {
    {
      name = "Page",
      active = false,
      children = {
        {
          name = "Reading",
          rect = "fill",
          Image = { color = "#0a0814a8" },
          Button = { onClick = call("Parchment", "Parchment.PutAside") },
        },
        {
          name = "Letter",
          rect = {},
          image = "screen/parchment#page",
          children = {
            {
              name = "Words",
              rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 8 }, size = { -200, -200 } },
              Label = { smallest = 22, vertical = "middle" },
            },
            { name = "Seal", rect = { anchor = { 0.5, 0 }, position = { 0, -22 } }, image = "screen/parchment#seal" },
            {
              name = "Feather",
              rect = { anchor = { 1, 0 }, position = { -50, 20 }, size = { 66, 104 } },
              image = "screen/talk#feather",
              Swaying = { degrees = 5, period = 1.4 },
            },
          },
        },
      },
    },
  },
}
