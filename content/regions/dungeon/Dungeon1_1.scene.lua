-- The first cell. What the prisoner looks at closely lies on cards over the room.
local function closeUp(name)
  return { name = name, active = false, drawn = "regions/dungeon/closeups#" .. name }
end

local props = include "regions/dungeon/props.lua"
local function look(name, title, material)
  return props.look("regions/dungeon/cell", name, "Dungeon/Dungeon1_1_" .. title, material)
end

return {
  picture = "regions/dungeon/cell",
  objects = {
    { name = "katana", picture = "regions/dungeon/cell#katana" },
    { name = "door", layer = "Metal", picture = "regions/dungeon/cell#door", Collider2D = { fit = "picture" }, Body2D = {},
      DestructibleSprite = { leastCut = 0.25, push = { 4, 1.5 } } },  -- into the room
    { name = "cutDoor", active = false, picture = "regions/dungeon/cell#cutDoor" },
    { name = "Floor", layer = "Enviroment", position = { 0, -2.75, 2.25 }, Collider2D = { box = { 40, 1 } } },
    look("window", "Window", "Metal"), look("bed", "Bed", "Wood"), look("tallies", "Tallies"), look("chain", "Chain", "Metal"),
    look("bowl", "Bowl", "Wood"), look("page", "Page"),
    include "places/closeUps.lua" ("CloseUps", {
      closeUp "window", closeUp "note", closeUp "noteBack", closeUp "katana", closeUp "page",
    }),
  },
}
