-- The first cell. What the prisoner looks at closely lies on cards over the room.
local function closeUp(name)
  return { name = name, active = false, drawn = "regions/dungeon/closeups#" .. name }
end

-- What can be looked at. The blade doesn't cut it, but it answers as its material does.
local function look(name, title, material)
  return { name = name, layer = material, picture = "regions/dungeon/cell#" .. name, Collider2D = { fit = "picture", isTrigger = true },
    ConversationTrigger = { title = "Dungeon/Dungeon1_1_" .. title } }
end

return {
  picture = "regions/dungeon/cell",
  objects = {
    { name = "katana", picture = "regions/dungeon/cell#katana" },
    { name = "door", layer = "Metal", picture = "regions/dungeon/cell#door", Collider2D = { fit = "picture" }, Body2D = {},
      DestructibleSprite = { leastCut = 0.25 } },
    { name = "Floor", layer = "Enviroment", position = { 0, -2.75, 2.25 }, Collider2D = { box = { 40, 1 } } },
    look("window", "Window", "Metal"), look("bed", "Bed", "Wood"), look("tallies", "Tallies"), look("chain", "Chain", "Metal"),
    -- Above the words that are said about them, and to the left of the answers.
    { name = "CloseUps", Canvas = { order = 50 }, children = {
      {
        name = "Cards",
        rect = { size = { 1920, 1080 }, position = { -250, 104 } },
        scale = 0.82,
        children = { closeUp "window", closeUp "note", closeUp "noteBack", closeUp "katana" },
      },
    } },
  },
}
