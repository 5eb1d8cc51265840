-- A tag at the upper edge that counts: { prefab = "places/Counter", Counter = { pictures = { apple = "...#appleRed" } }
-- }
local screens = include "core/screens.lua"
local top, middle = { 0.5, 1 }, { 0.5, 0.5 }
return {
  name = "Counter",
  Canvas = { order = screens.counter },
  Counter = {
    tag = "Tag",
    number = "Tag/Number",
    picture = "Tag/Picture",
    time = "Tag/Time",
    bar = "Tag/Time/Bar",
    countDown = "CountDown",
  },
  children = {
    {
      name = "Tag",
      active = false,
      rect = { anchor = top, position = { 0, 260 }, size = { 330, 150 } },
      image = "screen/hud#button",
      children = {
        { name = "Picture", active = false, rect = { anchor = middle, position = { -74, 10 }, size = { 92, 92 } },
          Image = { keepsShape = true } },
        {
          name = "Number",
          rect = { anchor = middle, position = { 30, 10 }, size = { 170, 96 } },
          Label = { size = 66, smallest = 40, wraps = false, align = "centre", vertical = "middle", color = "#fff4dc" },
        },
        {
          name = "Time",
          active = false,
          rect = { anchor = { 0.5, 0 }, position = { 0, -34 }, size = { 560, 50 } },
          image = "screen/bars#enemySlot",
          children = { { name = "Bar", rect = { anchor = middle, position = { 0, 3 }, size = { 500, 26 } },
            image = "screen/bars#enemy" } },
        },
      },
    },
    {
      name = "CountDown",
      active = false,
      rect = { anchor = middle, position = { 0, 120 }, size = { 400, 400 } },
      Label = { size = 260, wraps = false, align = "centre", vertical = "middle", color = "#fff4dc",
        shadow = "#12060ee0" },
    },
  },
}
