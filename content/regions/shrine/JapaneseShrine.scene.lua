-- The shrine: three doors that open one after the other. Round those that are still ahead burns a fire.
local here = "regions/shrine/JapaneseShrine"
local stage = "Int('TheMainStory.TheOrientalWarrior')"
local function talk(name) return "TheOrientalWarrior/Shrine/" .. name end
local function sways(degrees, period) return { Swaying = { degrees = degrees, period = period } } end

return include "places/place.lua" (here, {
  place = "Location/JapaneseShrine",
  isRepeatable = true,
  saves = "bottle",
  taps = { road = talk "WayOut", wheel = talk "Wheel", rope = { talk "Rope", when = stage .. " < 10" } },
  doors = {
    loopRoomSprite = { { when = stage .. " == 8", run = "GoToJapLoop()" }, { talk = talk "PaintedCorridor" } },
    murderRoomSprite = { { when = stage .. " == 9", to = "MurderRoom", step = "slidingDoor" }, { talk = talk "ThreeShadows" } },
    demonRoomSprite = { { when = stage .. " >= 10", to = "DemonRoom", step = "slidingDoor" }, { talk = talk "Rope" } },
  },
  dress = {
    wheel = sways(1.2, 4.7), lantern1 = sways(1.6, 3.9), lantern2 = sways(1.4, 4.4),
  },
  rules = {
    { when = stage .. " <= 8", show = "loopRoomFire murderRoomFire demonRoomFire", run = "Fade('demonRoomFire', 0.25, 0)" },
    { when = stage .. " == 9", show = "loopRoomFire murderRoomFire demonRoomFire", run = [[
      Fade('demonRoomFire', 0.25, 0)
      wait 1
      Vanish('loopRoomFire', 5)
    ]] },
    { when = stage .. " == 10", hide = "loopRoomFire", show = "murderRoomFire", run = [[
      wait 1
      Vanish('murderRoomFire', 5)
      wait 1
      Appear('ropeBurnigDust', 0.5) Vanish('rope', 2.5)
      wait 2.5
      Vanish('ropeBurnigDust', 1)
    ]] },
    { when = stage .. " >= 11", hide = "loopRoomFire rope" },
    { when = stage .. " >= 10", hide = "redSandals" },
    { when = stage .. " == 8 and not Bool('TheMainStory.TheOrientalWarrior.SawTheWheelHang')", talk = talk "WheelIsBack" },
  },
})
