-- Cell three: a man with an old shadow, a door that hasn't heard, and a fern under which somebody digs.
local burns, pixel = include "places/burns.lua", include "places/pixel.lua"
local stage = "Int('TheMainStory.EscapeTheJail')"
local talk = "Dungeon/Dungeon1_3_Sellsword"
local key = { "Dungeon/Dungeon1_3_Key", when = "Within('TheMainStory.EscapeTheJail', 20, 24)" }

return include "places/place.lua" ("regions/dungeon/Dungeon1_3", {
  place = "Location/Dungeon1_3",
  cast = { always = "SellSword" },
  chalk = { fern = false, soil = false, bench = false },
  taps = {
    bench = "Dungeon/Dungeon1_3_Bench",
    soil = key,
    fern = key,  -- the jailer's register speaks of it
  },
  people = {
    { "SellSword", name = "sellSwordInTheCell", feet = { 572, 546 }, depth = 6.9, size = 0.25, pose = "sits",
      shade = "#fff6f0", talk = talk },
    { "SellSword", name = "sellSwordOutSideTheCell", waits = true, feet = { 318, 600 }, depth = 2, size = 0.25,
      shade = "#c0bcdc", talk = talk },
  },
  saves = "bottle",
  functions = { Dungeon1_3_BreakDoor = "SetDestructibleDoor(true)" },
  cards = { SetSoilPanel = "regions/dungeon/closeups#soil" },
  cuts = { destructibleDoor = {
    of = "Metal", leastCut = 0.25, push = { 4, 1.5 },  -- away from whoever comes out
    onSplit = call("Cell", "UILogicDungeon1_3.SellSwordLeaveTheCell"),
  } },
  dress = {
    tail = { Swaying = { degrees = 5, period = 3.4 } },
    fern = { Swaying = { degrees = 0.8, period = 4.2 } },
    embers = burns.light(1.7),
    emberlight = burns.light(2.3),
  },
  objects = {
    { name = "Floor", layer = "Enviroment", position = pixel.at(640, 592, 5.7), Collider2D = { box = { 40, 1 } } },
    {
      name = "Cell",
      UILogicDungeon1_3 = {
        destructibleDoor = "destructibleDoor",
        sellSwordInTheCell = "sellSwordInTheCell",
        sellSwordOutSideTheCell = "sellSwordOutSideTheCell",
        shadow = { "shadow", "tail" },
      },
    },
    { prefab = "screen/Dust" },
  },
  rules = {
    { run = "Set('DungeonExploreDone', true)" },
    { when = stage .. " >= 20", hide = "fog" },
    {
      when = "Bool('Dungeon1_3_doorOpen')",
      hide = "destructibleDoor sellSwordInTheCell shadow tail", show = "cutDoor sellSwordOutSideTheCell",
    },
    { when = stage .. " >= 20 and not Bool('IsSellswordSaved')", hide = "sellSwordInTheCell shadow tail" },
    { when = stage .. " >= 25", hide = "sellSwordInTheCell sellSwordOutSideTheCell shadow tail" },
  },
  left = {
    {
      when = "Bool('IsSellswordSaved') and not Bool('Dungeon1_3_doorOpen')",
      talk = "Dungeon/Dungeon1_3_DoorNeedToBeDestroied",
    },
    { when = stage .. " >= 15", to = "Dungeon1_4", step = "stepStone" },
    { talk = "General/Investigate/NotDoneYet" },
  },
  backward = { { to = "Dungeon1_2", step = "stepStone" } },
})
