-- The first cell. What the prisoner looks at closely lies on cards over the room.
local props = include "regions/dungeon/props.lua"
local function look(name, title, material, mark)
  return props.look("regions/dungeon/cell", name, "Dungeon/Dungeon1_1_" .. title, material, mark)
end

local stage = "Int('TheMainStory.EscapeTheJail')"
return include "places/place.lua" ("regions/dungeon/cell", {
  place = "Location/Dungeon1_1",
  air = "cellAmb",
  cards = {
    SetWindowPanel = "regions/dungeon/closeups#window",
    SetNotePanel = { "regions/dungeon/closeups#note", "regions/dungeon/closeups#noteBack" },
    SetKatanaPanel = "regions/dungeon/closeups#katana",
    SetPagePanel = "regions/dungeon/closeups#page",
  },
  offers = { SetPage = "page" },
  functions = { TurnNote = "SetNotePanel(true, 1)" },
  rules = { { when = stage .. " > 0", hide = "katana" }, { when = stage .. " >= 5", show = "cutDoor", hide = "door" },
    { when = "Item('DrakeJournalName1', 'IsOwn')", hide = "page" } },
  objects = {
    { name = "katana", picture = "regions/dungeon/cell#katana" },
    { name = "door", layer = "Metal", picture = "regions/dungeon/cell#door", Collider2D = { fit = "picture" },
      Body2D = {},
      DestructibleSprite = { leastCut = 0.25, push = { 5.2, 1.5 } } },  -- into the room
    { name = "cutDoor", active = false, picture = "regions/dungeon/cell#cutDoor" },
    { name = "Floor", layer = "Enviroment", position = { 0, -2.75, 2.25 }, Collider2D = { box = { 40, 1 } } },
    look("window", "Window", "Metal"), look("bed", "Bed", "Wood"), look("tallies", "Tallies"),
    look("chain", "Chain", "Metal", { 520, 268, 80, 80, shape = "circle" }),
    look("bowl", "Bowl", "Wood"), look("page", "Page", nil, false),
  },
})
