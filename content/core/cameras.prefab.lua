-- The three eyes of the game. The scene's own picture goes through the screen effects; speakers stay sharp before it.
return {
  name = "Cameras",
  children = {
    { name = "Main Stand", children = { {  -- scenes move it, blows shake what stands on it
      name = "Main Camera",
      tag = "MainCamera",
      position = { 0, 0, -3 },
      Camera = {
        depth = 0,
        composed = true,
        layers = { "FarestBG", "Default", "Monster", "MonsterSkill" },
      },
      ScreenRatio = {},
      ScreenBlood = {},
      BlackHole = { enabled = false },
    } } },
    {
      name = "NPC Camera",
      position = { 0, 0, -3 },
      Camera = { depth = 10, clear = 3, layers = { "NPC" } },
      ScreenRatio = {},
    },
    { name = "UICamera", position = { 0, 0, -3 }, Camera = { depth = 20, clear = 3, layers = {}, interface = true } },
  },
}
