-- The plaza, paved like a wheel round one old tree that two little girls have planted.
local sways = include "places/sways.lua"
local chat = include "regions/city/chat.lua"
local stand = include "regions/city/townsfolk.lua" "day"
-- They lie before the blur of the talks that tell of them.
local tall = { position = { 0, 0, 0.4 }, active = false, sprite = { order = 30, sortingLayer = "NPC" } }
local function picture(name)
  local object = { name = name, picture = "regions/city/PlazaPictures#" .. name }
  for word, value in pairs(tall) do object[word] = value end
  return object
end

return include "places/place.lua" ("regions/city/PlazaMorning", {
  place = "JoyValleyPlaza", leaving = "stepGravel",
  cast = { ["D1 D3"] = "Laurel Yanny", D5 = "Guganza PlazaMerchant1" },
  people = {
    stand("Laurel", { on = "D1", feet = { 230, 640 }, talk = "City/Plaza/Festival/Laurel" }),
    stand("Yanny", { on = "D1", feet = { 370, 650 }, talk = "City/Plaza/Festival/Yanny" }),
    stand("Laurel", { name = "LaurelDay3", on = "D3", feet = { 330, 650 } }),
    stand("Guganza", { on = "D5", when = "Int('TheMainStory.TheTimeTraveler') >= 3550", feet = { 330, 650 } }),
    stand("PlazaMerchant1", { on = "D5", feet = { 880, 660 },
      talk = "TheTimeTraveler/Day5/Plazamorning/GuganzaStart" }),
  },
  chalk = { tree = false, people = { 838, 532, 130, shape = "ground" } },
  taps = { tree = "City/Plaza/Tree", soup = "City/Plaza/Soup" },
  dress = {
    ground = { depth = 12.5 }, people = chat "OnThePlaza", kite = sways(4, 3.7), crown = sways(0.5, 5.8),
    pigeon1 = sways(7, 1.9), pigeon2 = sways(5, 2.7), pigeon3 = sways(8, 1.6),
  },
  functions = { ShakeTheTree = [[
    Swing('tree', 1, 1.4) if Once('City.Plaza.ShookTheTree') then ThrowCoins('tree', 'BeforeTheTree', 2) end
  ]] },
  objects = {
    { name = "BeforeTheTree", position = { 1, -1.15, 0 } },
    picture "firstTime", picture "festival", picture "festivalAfter",
    { name = "Pictures", UILogicPlazaMorning = { firstTime = "firstTime", festival = "festival",
      festivalAfter = "festivalAfter" } },
  },
  rules = {
    {
      on = "D1", when = "not Bool('hasArrivedOnPlaza')", run = "Set('hasArrivedOnPlaza', true)",
      talk = "City/Plaza/Day1/FirstTime", wait = 0,
    },
    { on = "D3", when = "Within('SideQuests.GoodToBeAlive', 200, 239)", show = "chairAndPear" },
    { on = "D3", when = "Int('SideQuests.GoodToBeAlive') == 200", talk = "SideQuests/GoodToBeAlive/Plaza" },
    { on = "D4", talk = "City/Plaza/Day4/Busy" },
    -- Behind the merchant one would see two pieces of their circle.
    { on = "D5", run = "Tell('people/Chalk', 'ChalkCircleController.ForceCircleOff')" },
    { on = "D5", talk = "TheTimeTraveler/Day5/Plazamorning/GuganzaStart" },
  },
  backward = "CityMorning",
})
