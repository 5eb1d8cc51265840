-- Two pictures and a voice, before the first day.
local turning = {
  states = {
    Turn = { loop = true, clip = { length = 150, tracks = { ["."] = { rotation = { 0, 0, 150, -360, "Linear" } } } } },
  },
}

return include "places/place.lua" ("regions/dungeon/intro", {
  picture = false,
  hasBook = false,
  objects = {
    {
      name = "World",
      children = {
        { name = "Sky", picture = "regions/dungeon/intro#sky" },
        { name = "Wheel", picture = "regions/dungeon/intro#wheel", Animator = { rig = turning } },
        { name = "Hub", picture = "regions/dungeon/intro#hub" },
      },
    },
    {
      name = "Road",
      active = false,
      children = {
        { name = "Night", picture = "regions/dungeon/intro#road", depth = 12 },
        { prefab = "screen/Rain", name = "Rain" },
      },
    },
  },
  offers = { SetIntro1 = "World -Road", SetIntro2 = "Road -World" },
  rules = { { talk = "Dungeon/Intro/Start", wait = 0 } },
})
