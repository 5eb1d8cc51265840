-- Where everything lies that somebody looks at closely: over the place, to the left of the answers and above the words.
-- Most places need no more than their `cards`; this is for pictures that change by themselves.
--   objects = { include "places/closeUps.lua" ("Treasure", { card, anotherCard }) }
-- Talks show them by `closeUps = { SetTreasure = "Treasure/Cards/cardsName" }`.
local screens = include "core/screens.lua"
return function(name, cards)
  local sheet = {
    name = "Cards", rect = { size = { 1920, 1080 }, position = { -120, 30 } }, scale = 0.85, children = cards,
  }
  return { name = name, Canvas = { order = screens.closeUps }, children = { sheet } }
end
