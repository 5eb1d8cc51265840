-- How many mushrooms of each colour are in the bag.
local screens = include "core/screens.lua"
local function count(name, picture, x)
  return {
    name = name, rect = { anchor = { 0, 1 }, position = { x, -158 }, size = { 168, 96 } },
    children = {
      {
        name = "Picture",
        rect = { anchor = { 0, 0.5 }, position = { 0, 0 }, size = { 62, 88 } },
        Image = { picture = picture, keepsShape = true },
      },
      {
        name = "Number", rect = { anchor = { 1, 0.5 }, position = { 0, -4 }, size = { 100, 80 } },
        Label = { text = "0/6", size = 48, align = "left", vertical = "middle", color = "#fff4dc",
          outline = "#14243acc" },
      },
    },
  }
end

-- Whoever talks would stand behind them.
return {
  name = "MushroomHud", Canvas = { order = screens.finds }, DisabloeComponentWhenBusy = { go = "Counts" },
  UILogicMushroomForest = { redMushroomAmountText = "Counts/Red/Number",
    whiteMushroomAmountText = "Counts/White/Number" },
  children = { {
    name = "Counts", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, size = { 0, 0 } },
    children = {
      count("Red", "regions/mushroomForest/MushroomForestBR#redMushroom0", 52),
      count("White", "regions/mushroomForest/MushroomForestBR#whiteMushroom0", 232),
    },
  } },
}
