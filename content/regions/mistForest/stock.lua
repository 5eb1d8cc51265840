-- A maze that looks different each time: the backdrop is put together anew from the pieces of one drawing.
--   for _, object in ipairs(include "regions/mistForest/stock.lua") do ...
local drawing = "regions/mistForest/stock"
local pixel = include "places/pixel.lua"
local foot = 488

local function slot(name, x, y, depth)
  return { name = name, position = pixel.at(x, y, depth) }
end
local function named(kind, count)
  local all = {}
  for i = 1, count do all[i] = kind .. i end
  return all
end

local pieces, objects = {}, {}
for _, names in ipairs { named("tree", 6), named("plant", 7) } do
  for _, name in ipairs(names) do
    pieces[#pieces + 1] = { name = name, picture = drawing .. "#" .. name, active = false }
  end
end
objects[1] = {
  name = "Stock", children = pieces,
  MistForestPrefabSingleton = { backgroundTreeArray = named("tree", 6), bgLayerPlantArray = named("plant", 7) },
}

for i, x in ipairs { 180, 930, 1130, 430, 800 } do
  objects[#objects + 1] = slot("BGLayer2Tree" .. i, x, foot, i <= 3 and 12 or 14)
end
for i, place in ipairs { { 90, 512 }, { 250, 500 }, { 860, 506 }, { 1010, 500 }, { 1200, 516 } } do
  objects[#objects + 1] = slot("BGLayer2Plant" .. i, place[1], place[2], 8)
end
for i, x in ipairs { 40, 1040, 1290, 290, 900 } do
  local near = slot("BGLayer1Tree" .. i, x, i <= 3 and 502 or 494, i <= 3 and 8 or 10)
  near.picture = drawing .. "#nearTree" .. i
  objects[#objects + 1] = near
end
objects[#objects + 1] = {
  name = "Backdrop",
  MistForestRandomScene = {
    stock = "Stock", BGLayer2Tree = named("BGLayer2Tree", 5), BGLayer2Plant = named("BGLayer2Plant", 5),
    BGLayer1Tree = named("BGLayer1Tree", 5),
    BGLayer2FrontTreeOffSet = 0.8, BGLayer2BackTreeOffSet = 0.5, BGLayer1TreeOffSet = 0.6,
  },
}
return objects
