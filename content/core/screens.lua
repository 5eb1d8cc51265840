-- Which screen lies over which. A canvas takes its order from here:
--   Canvas = { order = include "core/screens.lua".book }
-- What a place shows for itself alone has numbers of its own below 50.
return {
  hud = 10, finds = 20,                          -- the display, and what is counted beside it
  closeUps = 50, counter = 92,                   -- what one looks at from near, and a number to reach
  arrows = 100, mapQuestion = 110,
  placeName = 115,                               -- over the buttons of a fight, which have 110
  dimmer = 150, shop = 150,                      -- what waits for a decision, or points to something in the dark
  book = 200, lesson = 210,                      -- a lesson's words lie over its dark
  talk = 300, levelUp = 306, parchment = 310,    -- nothing covers who speaks but what he hands over
  news = 335, statistics = 336, itemCard = 340, ring = 345,
  developerTools = 400, saves = 420, settings = 430,
  death = 480, version = 490, blackScreen = 500,
}
