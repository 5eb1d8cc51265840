return { objects = {
  { name = "Intro", ScenePanel = { parts = { intro = "Wheel", intro2 = "Road" } }, children = {
    { name = "Wheel", picture = "regions/dungeon/intro#wheel" },
    { name = "Road", active = false, picture = "regions/dungeon/intro#road" },
  } },
} }
