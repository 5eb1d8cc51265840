-- The first cell. What the prisoner looks at closely lies on cards over the room.
local function closeUp(name)
  return { name = name, active = false, drawn = "regions/dungeon/closeups#" .. name }
end

local function look(name, title)
  return { name = name, picture = "regions/dungeon/cell#" .. name, Collider2D = { fit = "picture", isTrigger = true },
    ConversationTrigger = { title = "Dungeon/Dungeon1_1_" .. title } }
end

return {
  picture = "regions/dungeon/cell",
  objects = {
    { name = "Cell", ScenePanel = { parts = { door = "door", window = "CloseUps/window", note = "CloseUps/note", katana = "CloseUps/katana", katanaAtTheWall = "katana" } } },
    { name = "katana", picture = "regions/dungeon/cell#katana" },
    { name = "door", tag = "Untagged", layer = "Metal", picture = "regions/dungeon/cell#door", Collider2D = { fit = "picture" }, Body2D = {},
      DestructibleSprite = { onSplit = call("ConversationTrigger.Start") },
      ConversationTrigger = { title = "Dungeon/Dungeon1_1_DoorBroken", when = "call", condition = "Int('TheMainStory.EscapeTheJail') < 5" } },
    look("window", "Window"), look("bed", "Bed"), look("tallies", "Tallies"), look("chain", "Chain"),
    { name = "CloseUps", Canvas = { order = 50 }, children = { closeUp "window", closeUp "note", closeUp "katana" } },
  },
}
