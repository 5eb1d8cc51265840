-- How many mushrooms of each colour are in the bag.
local function count(name, picture, x)
  return {
    name = name, rect = { anchor = { 0, 1 }, position = { x, -158 }, size = { 128, 96 } },
    children = {
      {
        name = "Picture",
        rect = { anchor = { 0, 0.5 }, position = { 0, 0 }, size = { 62, 88 } },
        Image = { picture = picture, keepsShape = true },
      },
      {
        name = "Number", rect = { anchor = { 1, 0.5 }, position = { 0, -4 }, size = { 60, 80 } },
        Label = { text = "0", size = 54, align = "left", vertical = "middle", color = "#fff4dc", outline = "#14243acc" },
      },
    },
  }
end

return {
  name = "MushroomHud", Canvas = { order = 20 },
  UILogicMushroomForest = { redMushroomAmountText = "Red/Number", whiteMushroomAmountText = "White/Number" },
  children = {
    count("Red", "regions/mushroomForest/MushroomForestBR#redMushroom0", 52),
    count("White", "regions/mushroomForest/MushroomForestBR#whiteMushroom0", 196),
  },
}
