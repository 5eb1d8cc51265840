-- The first five minutes, by each device: wake up, talk, open and close the book, cut the door, walk out.
local yourBook, cutThis = "Your book. It remembers more than you do.",
  "Draw a line across the door. Everything here is paper."
local leadsOn = "Arrows lead on. Keyboards and pads have some, too."

local function byPointer()
  if sees "Keep it" then tap "Keep it" elseif sees "Answer1" then tap "Answer1" elseif sees "Panel" then tap "Panel" end
end
local function by(key) return function() press(key) end end
local function draw() drag({ 250, 320 }, { 0, 420 }, 0.15) end
-- The arrow stands at the left and points up: whoever presses left means it, too, and then goes where it points.
local function towardsTheArrow() press "pad:dpleft" wait(0.3) press "pad:dpup" end
local function aimAndCut(key) return function() press(key) wait(0.3) press(key) end end

local devices = {
  { talk = byPointer, openBook = function() tap "BookButton" end, closeBook = function() tap "Close" end, cut = draw,
    walk = function() tap "Forward" end },
  { talk = by "Space", openBook = by "I", closeBook = by "Escape", cut = aimAndCut "Return", walk = by "Up" },
  { talk = by "pad:a", openBook = by "pad:y", closeBook = by "pad:b", cut = aimAndCut "pad:a", walk = towardsTheArrow },
}

local function play(device)
  local function talkUntil(test)
    waitFor(function()
      if test() then return true end
      device.talk()
      wait(0.2)
    end, 90)
  end
  arrive "MainMenu" see "New Game" tap "New Game"
  arrive "Intro"
  talkUntil(function() return state() == "Dungeon1_1" end)
  expect(not sees "Forward", "the door holds")
  talkUntil(function() return sees(yourBook) end)
  wait(0.5)
  expect(not sees "page", "under the hint only the book can be touched: who spoke there would take it away")

  device.openBook() see "Ved Ovid Irezav"
  wait(0.5) device.closeBook() see(cutThis)

  wait(1) device.cut()
  talkUntil(function() return story "TheMainStory.EscapeTheJail" == 5 and sees "Forward" end)
  wait(1)
  expect(not sees(cutThis), "the hint goes with the door")
  see(leadsOn)
  device.walk()
  arrive "Dungeon1_2"
  enter "Dungeon1_3"
  for _, button in ipairs { "Settings", "Leave", "Back to the title", "Yes" } do see(button) tap(button) end
end

play(devices[1])
use "touch"
for _, device in ipairs(devices) do play(device) end
