-- Between the island and the town: the fisherman's shadow rows a little late, and fish leap like coins.
local tide, view = include "regions/sea/tide.lua", include "places/view.lua"
local stage = "Int('TheMainStory.LeaveTheIsland')"

local function sea(name, drawing, more)
  local dress = {
    boat = { Swaying = { degrees = 0.8, period = 5.2 } },
    buoy = { Swaying = { degrees = 7, period = 3.1 } },
    shadow = { Drifting = { by = { 0.25, 0, 0 }, period = 3.4 } },
    driftwood = { DoMove = { trans = "driftwood", endPos = { -2, -0.9, 5 }, duration = 300 },
      Swaying = { degrees = 3, period = 4 } },
  }
  return view(name, drawing, tide(drawing, dress), more)
end

return include "places/place.lua" ("regions/sea/Island_Sea", {
  picture = false,
  objects = {
    {
      name = "mainScene",
      children = {
        sea("day", "regions/sea/Island_Sea"),
        sea("night", "regions/sea/Island_SeaNight", { active = false }),
      },
    },
    sea("demonScene", "regions/sea/Island_SeaDemon", { active = false }),
    {
      name = "Sea",
      UILogicSea = { fishPrefab = "regions/sea/Fish", demonScene = "demonScene" },
    },
    { prefab = "places/Counter", Counter = { pictures = { fish = "menus/items#Fish" } } },
  },
  fades = { SetMainScene = "mainScene -demonScene", SetDemonScene = "demonScene -mainScene" },
  functions = { QuitFishing = "ChangeScene(Bool('IsMorning') and 'ToBeach' or 'ToBeachNight')" },
  cast = { always = "Fisherman" },
  rules = {
    { when = "not Bool('IsMorning')", show = "night -day" },
    { when = stage .. " < 45", load = { "Vasco", "Meelia", "SmallCaterpillar" } },
    { when = stage .. " == 35", talk = "Vasco_Island" },
    { when = stage .. " == 40", talk = "Vasco_Island" },  -- there are still fish to catch
    { when = stage .. " >= 45", talk = "SideQuests/FishingMaster/StartChallenge" },
  },
  -- Below the town; the bow looks like an arrow itself.
  forward = {
    { arrow = stage .. " < 45", at = { 985, 392 }, talk = "Enter/Island/SeaToBeach" },
    { after = "ShowExit", run = "QuitFishing()" },
  },
  leaving = "stepWood",
})
