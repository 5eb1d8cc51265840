-- The first five minutes, by each device: wake up, talk, open and close the book, cut the door, walk out.
local function through(seen)
  return waitFor(function()
    if seen() then return true end
    if sees "Keep it" then tap "Keep it" elseif sees "Answer1" then tap "Answer1" elseif sees "Panel" then tap "Panel" end
    wait(0.2)
  end, 90)
end

local function byKeys(seen)
  return waitFor(function()
    if seen() then return true end
    press "Space"
    wait(0.2)
  end, 90)
end

local hints = { talked = "Your book. It remembers more than you do.", cut = "Draw a line across the bars. Everything here is paper." }

for _, device in ipairs { "mouse", "touch", "keys" } do
  local isByKeys = device == "keys"
  if not isByKeys then use(device) end
  local talkUntil = isByKeys and byKeys or through
  waitFor(function() return state() == "MainMenu" and sees "New Game" end, 20)
  tap "New Game"
  arrive "Intro"
  talkUntil(function() return state() == "Dungeon1_1" end)
  expect(not sees "Forward", "the door holds")
  talkUntil(function() return sees(hints.talked) end)

  wait(0.5)
  if isByKeys then press "I" else tap "BookButton" end
  see "Ved Ovid Irezav"
  press "Escape"
  waitFor(function() return sees(hints.cut) end, 5)

  wait(1)
  drag({ 250, 320 }, { 0, 420 }, 0.15)
  talkUntil(function() return story "TheMainStory.EscapeTheJail" == 5 and sees "Forward" end)
  wait(1)
  expect(not sees(hints.cut), "the hint goes with the door")
  if isByKeys then press "Up" else tap "Forward" end
  arrive "Dungeon1_2"
  for _, button in ipairs { "Settings", "Leave", "Back to the title", "Yes" } do
    see(button)
    tap(button)
  end
end
