-- A little of everything, with pictures: a tap, a talk with a choice, a cut door, and a story that is kept, left and
-- gone on with. Played twice, it must look the same.
local count = 0
local function look() count = count + 1 picture(("look%d.png"):format(count)) end

see "New Game" look() tap "New Game"
waitFor(function()
  if sees "Keep it" then tap "Keep it"
  elseif sees "Answer2" then look() tap "Answer2"
  elseif sees "Panel" then tap "Panel"
  end
  wait(0.2)
  return sees "Your book. It remembers more than you do."
end, 120)
tap "BookButton" wait(0.5) tap "Close" wait(0.5)
drag({ 250, 320 }, { 0, 420 }, 0.15) frame() look() wait(0.4) look()
waitFor(function() if sees "Panel" then tap "Panel" end wait(0.2) return sees "Forward" end, 30)

enter "CastleTowerControlRoom"
see "bottle" tap "bottle" see "Slot1" tap "Slot1" see "Yes" tap "Yes" see "Remove" tap "Close" wait(0.3)
for _, button in ipairs { "Settings", "Leave", "Back to the title", "Yes" } do see(button) tap(button) end
arrive "MainMenu"
tap "Skip" see "Continue" tap "Continue" see "Slot1" tap "Slot1" see "Yes" tap "Yes"
arrive "CastleTowerControlRoom"
expect(story "TheMainStory.EscapeTheJail" == 5, "the story goes on where it was")
wait(0.5) look()
