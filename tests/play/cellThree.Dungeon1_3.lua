-- The other prisoner, once freed and once left where he is; then the key under his fern, the hall's door, and daylight.
local function stage() return story "TheMainStory.EscapeTheJail" end
local function refused(arrow)
  see(arrow) tap(arrow) see "Panel" hear()
  expect(state() == "Dungeon1_3", "nobody goes on yet")
end
local function begin()
  order [[Set("TheMainStory.EscapeTheJail", 10) Set("IsSellswordSaved", false) Set("Dungeon1_3_doorOpen", false)]]
  enter "Dungeon1_3" arrive "Dungeon1_3"
  refused "Left"
  drag({ 380, 300 }, { 830, 330 }, 0.1) wait(0.5)
  expect(not sees "Panel", "his door holds until he has been told that he is free")
  tap "sellSwordInTheCell" see "You again."
end

arrive "Dungeon1_3"
begin()
hear("You stay where you are.", "You stay here.")
expect(stage() == 15 and not story "IsSellswordSaved")
see "Left" tap "Left" arrive "Dungeon1_4"

begin()
hear "I'll let you out."
expect(stage() == 15 and story "IsSellswordSaved")
refused "Left"
drag({ 380, 300 }, { 830, 330 }, 0.1)
readUntil(function() return not sees "sellSwordOutSideTheCell" and story "Dungeon1_3_doorOpen" and sees "Left" end)

order [[Set("TheMainStory.EscapeTheJail", 20)]]
tap "soil" hear()
expect(stage() == 25 and order "return Item('DungeonKey')" == 1)
see "Left" tap "Left" arrive "Dungeon1_4"
see "Forward" tap "Forward" hear()
expect(state() == "Dungeon1_4" and stage() == 30, "the key is tried first")
see "Forward" tap "Forward" arrive "Island1_1"
