-- A door in a door in a door, and somebody hums behind it. Whoever opens it sees the room lose one thing after the
-- other, the lighter ones first.
local drawing = "regions/castle/tower/CastleTowerStudyRoom"
local stage = "Int('TheMainStory.TheTimeTraveler')"
local isOpen = "Bool('TheMainStory.TheTimeTraveler.IsGateToAnotherWorldOpend')"
local keyhole = { 640, 407 }
local dogs = "SideQuests/HeroDogs/Night4/StudyRoom"

-- Orders by the second in which they come, in any order.
local steps = {}
local function at(second, orders) steps[#steps + 1] = { second, #steps, orders } end
local function told()
  table.sort(steps, function(a, b) return a[1] < b[1] or a[1] == b[1] and a[2] < b[2] end)
  local text, now = {}, 0
  for i, step in ipairs(steps) do
    text[i] = (step[1] > now and ("wait %.2f\n"):format(step[1] - now) or "") .. step[3]
    now = step[1]
  end
  return table.concat(text, "\n")
end

-- Through the keyhole of the last door, smaller and smaller.
local joints = {}
for _, group in ipairs(include(drawing .. ".atlas.lua").groups) do joints[group.name] = group end
local function swallow(second, part, seconds, moved)
  local group = joints[part]
  local unit = include "places/pixel.lua".size(group.depth)
  local x, y = (keyhole[1] - group.joint[1]) * unit - (moved or 0), (group.joint[2] - keyhole[2]) * unit
  at(second, ("Shift('%s', %.3f, %.3f, %g) Stretch('%s', 0.1, 0.1, %g)"):format(part, x, y, seconds, part, seconds))
  at(second + seconds, ("Vanish('%s', 0)"):format(part))
end

at(0, "Appear('aurora', 1.5) Swing('flame', 16, 4) BendTheAir()")
for i = 1, 6 do at(1 + i * 0.1, ("Appear('door%d', 0) Vanish('door%d', 0)"):format(i, i - 1)) end
at(1, "PlayOneShot('doorHudeOpen')")
at(1.6, "SetHumming(false) Tell('Pull', 'SoundEmitter.Play')")
for i = 1, 5 do  -- papers get up, and walk
  local page, t = "sheet" .. i, 2.4 + i * 1.1
  at(t, ("Appear('%s', 0) PlayOneShot('landedPaper') Throw('%s', 0.35, 0, 0.4)"):format(page, page))
  at(t + 0.45, ("Throw('%s', 0.35, 0, 0.4)"):format(page))
  at(t + 1, ("Turn('%s', -540, 0.8)"):format(page))
  swallow(t + 1, page, 0.8, 0.7)
end
at(3.4, "Vanish('Scene0', 0.4)")
at(4.6, "Appear('auroraFront', 2)")
for i = 1, 5 do  -- books fly like gulls
  local t = 8 + i * 0.95
  at(t, ("Appear('book%d', 0) Swing('book%d', 20, 1.2) PlayOneShot('wingFlaps')"):format(i, i))
  swallow(t + 0.25, "book" .. i, 1)
end
swallow(13.4, "flame", 1.2)
at(15, "Shift('soup', 1.55, 0, 2.2)")  -- it reaches the edge, and stops there
at(17.6, "Appear('pinkScreen', 5) StopAllBGM()")
at(20.4, "Appear('farHouse', 1.6)")

return include "places/place.lua" (drawing, {
  place = "Location/CastleTowerStudyRoom",
  isClear = true,
  cast = { always = "Guganza SmallDog BigDog" },
  chalk = { door0 = { 640, 552, 250, depth = 5.1 } },  -- on the carpet
  taps = { door0 = "TheTimeTraveler/Night4/CastleTower/StudyRoom/Gate", tail1 = dogs, tail2 = dogs },
  reads = { DarkBloodDiseaseStudy3 = "CastleTowerStudyRoom/DarkBloodDiseaseStudy3" },
  dress = {
    flame = { Swaying = { degrees = 3, period = 0.9 } },
    swarm1 = { Drifting = { by = { 0.16, 0.1, 0 }, period = 7 }, Swaying = { degrees = 1.5, period = 11 } },
    swarm2 = { Drifting = { by = { -0.12, 0.14, 0 }, period = 9 }, Swaying = { degrees = 2, period = 13 } },
    swarm3 = { Drifting = { by = { 0.1, -0.12, 0 }, period = 5.5 }, Swaying = { degrees = 1, period = 8 } },
    tail1 = { Swaying = { degrees = 16, period = 0.5 } }, tail2 = { Swaying = { degrees = 12, period = 0.8 } },
  },
  objects = {
    { name = "Humming", active = false, SoundEmitter = { event = "humBehindTheGate", whileShown = true } },
    -- It lasts half a minute. Played by `PlayOneShot` it would go on in the next place, and over the title.
    { name = "Pull", SoundEmitter = { event = "gateFromTheOtherWorld" } },
  },
  offers = { SetHumming = "Humming" },
  functions = { ShowOpenDoor = told() },
  rules = {
    { when = stage .. " < 2650", show = "Humming" },
    { hide = "door1 door2 door3 door4 door5 door6" },
    { when = isOpen, show = "door6 Scene1 swarm1 swarm2 swarm3 aurora", hide = "door0 Scene0 flame",
      run = "Shift('soup', 1.55, 0, 0)" },
    {
      when = isOpen .. " and Bool('SideQuests.HeroDogs.isGivenInvisibleBlanket') and Int('SideQuests.HeroDogs') < 60",
      show = "tail1 tail2", follows = true,
    },
  },
  backward = { to = "CastleTowerStairs", door = "doorMediumClose" },
  leaving = "stepConcrete",
})
