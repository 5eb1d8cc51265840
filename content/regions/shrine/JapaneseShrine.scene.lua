-- The shrine: three doors that open one after the other. Round those that are still ahead burns a fire.
local here = "regions/shrine/JapaneseShrine"
local stage = "Int('TheMainStory.TheOrientalWarrior')"
local function talk(name) return "TheOrientalWarrior/Shrine/" .. name end
local sways = include "places/sways.lua"
local coins = include "places/coins.lua"

-- A fire by its door: its tufts from the lintel down to the feet, and the light that breathes with them.
local fires, tufts = {}, {}
local dress = {
  wheel = sways(1.2, 4.7), lantern1 = sways(1.6, 3.9), lantern2 = sways(1.4, 4.4),
  coins = coins("JapShrineRoof", "coins", "BeforeTheDoors", { count = 6 }),
}
for _, door in ipairs { "loopRoom", "murderRoom", "demonRoom" } do
  local names = {}
  for i = 1, 16 do
    names[i] = door .. "Fire" .. i
    dress[names[i]] = sways(9, 0.9 + i * 7 % 11 * 0.05)
  end
  tufts[door], fires[door] = table.concat(names, " "), table.concat(names, " ") .. " " .. door .. "Glow"
  local breath = { length = 2.6, tracks = { ["."] = { alpha = { 0, 1, 1.3, 0.6, 2.6, 1 } } } }
  dress[door .. "Glow"] = { Animator = { rig = { states = { Breathes = { loop = true, clip = breath } } } } }
end
-- Tuft by tuft, each with a small hiss.
local function goesOut(door)
  return ("wait 1\neach 0.3 Vanish('%s', 0.25) PlayOneShot('poof')\nVanish('%sGlow', 0.8)"):format(tufts[door], door)
end

return include "places/place.lua" (here, {
  place = "Location/JapaneseShrine",
  air = "shrineAmb",
  isRepeatable = true,
  saves = "bottle",
  chalk = {
    road = { 259, 530, 110, depth = 4.4 }, loopRoomSprite = { 462, 534, 170, depth = 4.4 },
    murderRoomSprite = { 680, 534, 170, depth = 4.4 }, demonRoomSprite = { 898, 534, 170, depth = 4.4 },
    rope = false,  -- it hangs across that door
  },
  taps = { road = talk "WayOut", wheel = talk "Wheel", rope = { talk "Rope", when = stage .. " < 10" } },
  doors = {
    loopRoomSprite = { { when = stage .. " == 8", run = "GoToJapLoop()" }, { talk = talk "PaintedCorridor" } },
    murderRoomSprite = {
      { when = stage .. " == 9", to = "MurderRoom", step = "slidingDoor" }, { talk = talk "ThreeShadows" },
    },
    demonRoomSprite = { { when = stage .. " >= 10", to = "DemonRoom", step = "slidingDoor" }, { talk = talk "Rope" } },
  },
  dress = dress,
  objects = { { name = "BeforeTheDoors", position = { 0.3, -1.1, 1 } } },
  rules = {
    { when = stage .. " <= 10", run = "Fade('" .. fires.demonRoom .. "', 0.25, 0)" },
    { when = stage .. " == 9", run = goesOut "loopRoom" },
    { when = stage .. " >= 10", hide = fires.loopRoom },
    { when = stage .. " == 10", run = goesOut "murderRoom" },
    -- The rope burns from its middle, and falls as red dust. Then the fire behind it can breathe.
    { when = stage .. " == 10", run = [[
      wait 2
      Look('rope', '_FadeAmount', 1, 2.5) Appear('ropeBurnigDust', 0.5)
      wait 2.5
      Vanish('rope', 0) Vanish('ropeBurnigDust', 1) PlayOneShot('slidingDoor')
      Fade(']] .. fires.demonRoom .. [[', 1, 2)
    ]] },
    { when = stage .. " >= 11", hide = fires.murderRoom .. " " .. fires.demonRoom .. " rope" },
    { when = stage .. " >= 10", hide = "redSandals" },
    {
      when = stage .. " == 8 and not Bool('TheMainStory.TheOrientalWarrior.SawTheWheelHang')",
      talk = talk "WheelIsBack",
    },
  },
})
