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
    {
      name = "Cell",
      ScenePanel = {
        parts = {
          door = "door", window = "CloseUps/Cards/window", note = "CloseUps/Cards/note",
          katana = "CloseUps/Cards/katana", katanaAtTheWall = "katana",
        },
      },
    },
    { name = "katana", picture = "regions/dungeon/cell#katana" },
    { name = "door", tag = "Untagged", layer = "Metal", picture = "regions/dungeon/cell#door", Collider2D = { fit = "picture" }, Body2D = {},
      DestructibleSprite = { onSplit = call("ConversationTrigger.Start") },
      ConversationTrigger = { title = "Dungeon/Dungeon1_1_DoorBroken", when = "call", condition = "Int('TheMainStory.EscapeTheJail') < 5" } },
    look("window", "Window"), look("bed", "Bed"), look("tallies", "Tallies"), look("chain", "Chain"),
    -- Above the words that are said about them.
    { name = "CloseUps", Canvas = { order = 50 }, children = {
      {
        name = "Cards",
        rect = { size = { 1920, 1080 }, position = { 0, 96 } },
        scale = 0.92,
        children = { closeUp "window", closeUp "note", closeUp "katana" },
      },
    } },
  },
}
