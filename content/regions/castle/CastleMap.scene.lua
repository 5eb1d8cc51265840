-- The castle, cut open like a doll's house. A waiter goes where he is sent; later he goes where the clues are.
local quest = include "regions/castle/quest.lua"
local found, night = quest.found, quest.night
local function from(least, most, more) return quest.from(least, most) .. (more and " and " .. more or "") end
local function missing(...) return "not (" .. found(...) .. ")" end

return include "regions/locationMap.lua" ("regions/castle/CastleMap", {
  isCastle = true, home = "CastleKitchen", dayKey = "NightX",
  zones = {
    { "jail", "CastleJail", "CastleMapJail" }, { "barrack", "CastleBarrack", "CastleMapBarrack" },
    { "corridor", "CastleCorridor", "CastleMapCorridor" }, { "hall", "CastleHall", "CastleMapHall" },
    { "gate", "CastleGate", "CastleMapGate" }, { "kitchen", "CastleKitchen", "CastleMapKitchen" },
    { "main", "CastleTower", "CastleMapTower" },
  },
  rules = {
    { when = from(0, 29), mark = "corridor", hide = "barrack gate hall jail main" },
    { when = from(30, 39), mark = "gate", hide = "barrack hall main jail" },
    { when = from(40, 49), mark = "jail", hide = "barrack hall main" },
    { when = from(50, 99), mark = "kitchen", hide = "barrack hall main" },
    { when = from(100, 159), mark = "hall", hide = "main barrack" },
    { when = from(160, 169), mark = "barrack", hide = "main gate corridor jail" },
    { when = from(170, 439), hide = "main" },
    { when = from(170, 359, missing(1)), mark = "barrack" },
    { when = from(170, 359, missing(2, 3)), mark = "corridor" },
    { when = from(170, 359, missing(4)), mark = "jail" },
    { when = from(170, 359, found(4) .. " and " .. missing(5)), mark = "barrack" },
    { when = from(170, 359, found(1, 2, 3, 4, 5)), mark = "kitchen" },
    { when = from(360, 439, missing(6)), mark = "jail" },
    { when = from(360, 399), mark = "corridor" },
    { when = from(400, 439, found(6, 7, 8)), mark = "kitchen" },
    { when = from(440, 440, night(0, 2999)), mark = "main", hide = "barrack corridor gate hall jail kitchen" },

    { when = night(3000, 3099), hide = "barrack corridor gate jail main", mark = "hall" },
    { when = night(3100), hide = "barrack corridor jail main", mark = "gate" },
  },
})
