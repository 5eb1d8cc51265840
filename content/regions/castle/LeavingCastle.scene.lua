-- In the carriage. One falls asleep before the castle is out of sight, and wakes up on the way to the forest.
local quest = include "regions/castle/quest.lua"
local sways, lost = include "places/sways.lua", include "places/lost.lua"
local function scenery(time)
  return (("sky* castle* road* cabin* window* curtainLeft* curtainRight* seat*"):gsub("*", time))
end

return include "places/place.lua" ("regions/castle/LeavingCastle", {
  isClear = true,
  cast = { always = "Guganza" },
  hasBook = false,  -- he is falling asleep
  dress = {
    windowNight = { Drifting = { by = { 0.006, 0.01, 0 }, period = 0.37 } },
    windowMorning = { Drifting = { by = { 0.006, 0.01, 0 }, period = 0.37 } },
    lantern = sways(3, 2.1), watch = sways(4, 1.7), curtainLeftNight = sways(0.6, 2.6),
    curtainRightNight = sways(0.6, 2.3),
    curtainLeftMorning = sways(0.6, 2.6), curtainRightMorning = sways(0.6, 2.3),
    castleNight = { active = false }, litWindow = { active = false },
    lidAbove = { active = true, sprite = { sortingLayer = "NPC" } },
    lidBelow = { active = true, sprite = { sortingLayer = "NPC" } },
  },
  -- The castle grows smaller as long as one looks, and its one window with it.
  objects = { {
    name = "castle",
    children = {
      { name = "farCastle", picture = "regions/castle/LeavingCastle#castleNight" },
      { name = "farWindow", picture = "regions/castle/LeavingCastle#litWindow" },
    },
  }, {
    -- Somewhere between the coach and the road.
    name = "rain", active = false, position = { 0, 5, 8 }, SoundEmitter = { event = "rain_light", whileShown = true },
    ParticleSystem = {
      pictures = { "screen/motes#drop" }, rate = 90, looping = true, ahead = 1, shape = "line", extent = { 11, 0 },
      angle = 262, spread = 3, speed = { 11, 13 }, life = { 0.5, 0.6 }, size = { 0.5, 0.7 },
      aligned = true, stretch = 0.06, colors = { "#e4f2ffb0" },
    },
  } },
  air = "castleNightAmb",
  rules = {
    { when = quest.night(3200, 3250) .. " and Int('SideQuests.TinasQuest.KillerIndex') == 1", show = "rain" },
    -- Whoever had the other half of the photograph was seen for the last time on the fourth day.
    { on = "D5", run = lost("OniTheOnly", "not Item('OldPhotoRight', 'IsOwn')") },
    { when = "Bool('IsMorning')", hide = "castle " .. scenery "Night", show = scenery "Morning" },
    {
      when = quest.night(3200, 3250), run = "WakeAtNight()", talk = "TheTimeTraveler/Night4/LeavingCastle/Start",
      wait = 3,
    },
    {
      when = quest.night(3300, 3300), run = "Shift('lidAbove', 0, 4.6, 3) Shift('lidBelow', 0, -4.6, 3)",
      talk = "TheTimeTraveler/Day5/LeavingCastle/Start", wait = 2,
    },
  },
  functions = {
    SetLitWindow = { on = "Appear('farWindow', 0)", off = "Vanish('farWindow', 0)" },
    -- Eyes that fall shut, and open again.
    SetBlackScreenInScene = {
      on = "Shift('lidAbove', 0, -4.6, 2) Shift('lidBelow', 0, 4.6, 2)",
      off = "Shift('lidAbove', 0, 4.6, 2) Shift('lidBelow', 0, -4.6, 2)",
    },
    -- With one blink on the way.
    WakeAtNight = [[
      Stretch('castle', 0.7, 0.7, 30) Shift('lidAbove', 0, 2.6, 1.6) Shift('lidBelow', 0, -2.6, 1.6)
      wait 1.9
      Shift('lidAbove', 0, -1.6, 0.3) Shift('lidBelow', 0, 1.6, 0.3)
      wait 0.5
      Shift('lidAbove', 0, 3.6, 2.6) Shift('lidBelow', 0, -3.6, 2.6)
    ]],
    ToTrainingScene = [[
      Busy(true) Shift('lidAbove', 0, -3.6, 0.7) Shift('lidBelow', 0, 3.6, 0.7)
      wait 0.8
      Shift('lidAbove', 0, 1.7, 0.35) Shift('lidBelow', 0, -1.7, 0.35)
      wait 0.4
      Shift('lidAbove', 0, -2.7, 0.8) Shift('lidBelow', 0, 2.7, 0.8)
      wait 0.9
      ChangeScene('Training')
    ]],
  },
})
