-- Saved, given up, and gone on with from the title; then a new game begins with an empty book.
local here = "CastleTowerControlRoom"

arrive(here)
wait(0.5)
order [[AddJournal(0, "Journal1_1")]]
tap "bottle" see "Slot1" tap "Slot1" see "Yes" tap "Yes" see "Remove" tap "Close" wait(0.3)
tap "Settings" see "Leave" tap "Leave" see "Back to the title" tap "Back to the title" see "Yes" tap "Yes"
arrive "MainMenu"
expect(not sees "Continue", "the fog comes first")
press "Return" wait(0.1)
see "Continue"
press "Down" press "Up" press "Return" see "Slot1"
press "Escape" wait(0.3)
expect(sees "New Game" and not sees "Slot1", "one press puts one screen away")
tap "Continue" see "Slot1" tap "Slot1" see "Go on from this page?" press "Return"
arrive(here)
wait(0.5)
tap "BookButton" see "Ved Ovid Irezav" tap "Close" wait(0.3)
expect(not sees "BookIsNew")

local function leave()
  tap "Settings" see "Leave" tap "Leave" see "Back to the title" tap "Back to the title" see "Yes" tap "Yes"
  arrive "MainMenu"
end
-- On the saved page he hadn't read it yet.
leave() tap "Skip" tap "Continue" see "Slot1" tap "Slot1" see "Yes" tap "Yes" arrive(here) see "BookIsNew"
-- A blade that was put away is out again on a page where nobody had done so.
tap "Scabbard" expect(player "sheathed" == 1)
openPage(0) waitFor(function() return state() ~= here end) arrive(here)
expect(player "sheathed" == 0, "the other game's scabbard came along")
waitFor(isFree) wait(0.5)
order [[AddCompanion("Guganza") SetMouseMask(true)]]
leave()
-- With the last page torn out there is nothing to go on with.
tap "Skip" tap "Continue" see "Remove" tap "Remove" see "Yes" tap "Yes" gone "Remove" tap "Close"
gone "Continue"
press "Return" wait(0.3) press "Escape" press "pad:start"
arrive "Intro"
expect(story "Day" == 1 and player "menu" == 0)
enter(here) arrive(here)
order [[NPCFadeIn("Guganza", 0)]] wait(0.5)
expect(shown "pos1" and not shown "mouseMask", "he still wears what he put on in the other game")

-- A fight at the door hides the name of a place until it is won. Whoever gives it up doesn't read it on the title.
enter "Island1_1_Branch" arrive "Island1_1_Branch"
waitFor(function() return player "battle" == 1 end) wait(1)
press "Escape" touch "Leave" touch "Back to the title" touch "Yes"
for _ = 1, 200 do expect(not sees "The Waterfall", "nobody has won there") frame() end
arrive "MainMenu"

-- Whoever dies and goes back to the title from the red screen has his display again when he plays on.
enter "DungeonExplore1" arrive "DungeonExplore1"
order "Dead()" arrive "Dead" wait(0.8)
press "Escape" touch "Leave" touch "Back to the title" touch "Yes"
arrive "MainMenu"
enter "DungeonExplore1" arrive "DungeonExplore1"
see "BookButton"

-- While the settings lie over the title, keys move nothing on the title behind them.
press "Escape" see "TabOther"
order "ChangeScene('MainMenu')" arrive "MainMenu"
wait(7)
press "Down" press "Down" press "Down" press "Return" wait(0.3)
expect(sees "TabOther")
