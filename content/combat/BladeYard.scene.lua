-- A place to try the blade, and what it feels like on wood, metal and flesh: ./play --scene BladeYard
local function thing(name, layer, more)
  local object = {
    name = name, tag = "Slice", layer = layer, picture = "regions/dungeon/cell#" .. name, Collider2D = {}, Body2D = {},
    SlicedObjectSettings = {},
  }
  for key, value in pairs(more or {}) do object[key] = value end
  return object
end
return {
  picture = "regions/dungeon/cell",
  objects = {
    thing("door", "Wood"), thing("bed", "Wood"), thing("window", "Metal"), thing("katana", "Metal"),
    thing("blanket", "Flesh"), thing("bowl", "Destructible"),
    { name = "Floor", layer = "Enviroment", position = { 0, -2.6 }, Collider2D = { box = { 30, 1 } } },
  },
}
