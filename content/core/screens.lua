-- Which screen lies over which. A canvas takes its order from here:
--   Canvas = { order = include "core/screens.lua".book }
-- What a place shows under the display has a number of its own, below 9.
return {
  hud = 100, finds = 101, closeUps = 102, counter = 103,  -- the display, and what a place lays over it
  arrows = 104, mapQuestion = 110, battleButtons = 110, placeName = 115,
  dimmer = 150, shop = 150,       -- what waits for a decision, or points to something in the dark
  liftedButton = 200, lesson = 210,  -- a lesson lifts one button out of the dark, and writes over both
  talk = 300, parchment = 310,    -- nothing covers who speaks but what he hands over
  book = 400, levelUp = 404, news = 405, statistics = 406, itemCard = 410, ring = 415,
  saves = 420, settings = 430, developerTools = 440,
  death = 480, version = 490, blackScreen = 500,
}
