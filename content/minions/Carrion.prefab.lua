-- What is left of a watcher: something to learn on.
local function half(side)
  return {
    name = side,
    layer = "Flesh",
    picture = "minions/carrion#" .. side,
    sprite = { sortingLayer = "Monster", order = side == "left" and 3 or 5 },
    Collider2D = {}, Body2D = {}, TriggerHandler = {}, SlicedObjectSettings = { dropValue = 1 },
    children = { {
      name = side .. "Eye", active = false, picture = "minions/carrion#" .. side .. "Eye", position = { 0, 0, 0 },
      sprite = { sortingLayer = "Monster", order = side == "left" and 4 or 6 },
    } },
  }
end
local function stain(side)
  return { name = side .. "LeftOver", picture = "minions/carrion#" .. side .. "LeftOver",
    sprite = { sortingLayer = "Monster", order = 1 } }
end
return {
  name = "Carrion",
  children = {
    stain "left", stain "right",
    {
      name = "Halves",
      Carrion = {
        left = "left", right = "right", leftEye = "leftEye", rightEye = "rightEye", leftLeftOver = "leftLeftOver",
        rightLeftOver = "rightLeftOver",
      },
      children = { half "left", half "right" },
    },
  },
}
