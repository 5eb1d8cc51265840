-- The town's map by finger and by keys: it asks, takes no for an answer, refuses on a wet day, and leads back.
arrive "CityMorning" see "Church"
tap "Church" see "Go to the Church?" tap "No" gone "Yes"
wait(0.4) tap "Church" wait(0.2) tap "Church" wait(0.2)
expect(sees "Yes", "whoever is in a hurry is asked at once") press "Escape" gone "Yes"
press "Right" wait(1.1) press "Return" see "Go to the Fountain?"
press "Right" press "Return" gone "Yes"
press "Return" see "Go to the Beach?" press "Escape" gone "Yes"
press "Up" wait(1.1) press "Return" see "Go to the Inn?" press "Escape" gone "Yes"
-- One of the church's spires, and one of the mill's sails.
local function tapBeside(part, right, down)
  local x, y = place(part)
  tap { x + right, y + down }
end
tapBeside("spires", -24, -16) see "Go to the Church?" tap "No" gone "Yes"
tapBeside("sails", 29, 17) see "Go to the Windmill?" tap "No" gone "Yes"

order [[Set("TheMainStory.VedOvidIrezav", 1)]]
enter "Inn" arrive "Inn" see "Backward" tap "Backward" arrive "CityMorning"
see "Mark"
expect(not sees "Church" and not sees "Shops", "what the story doesn't need yet isn't there")
press "Right" wait(1.1) press "Return" see "Go to the Beach?" press "Escape" gone "Yes"
press "Left" wait(1.1) press "Left" wait(1.1) press "Down" wait(1.1)
expect(state() == "CityMorning" and sees "Backward", "down leads the feather on, and the arrow stays")
press "Return" see "Yes" press "Escape" gone "Yes"
press "Down" arrive "Inn"
see "Backward" tap "Backward" arrive "CityMorning"
press "Right" wait(1.1) tap "Backward" arrive "Inn"

-- Two fingers leave the picture in the same instant, one a place and one the arrow back: who has gone isn't asked.
see "Backward" tap "Backward" arrive "CityMorning" see "ToBeach" wait(0.3)
use "touch"
local fingers = { { place "ToBeach" }, { place "Backward" } }
for i, at in ipairs(fingers) do pointer("down", at[1], at[2], i) frame() end
for i, at in ipairs(fingers) do pointer("up", at[1], at[2], i) end
arrive "Inn" see "Backward"
use "mouse"

order [[Set("Day", 2) Set("TheMainStory.TheMissingWoman", 5)]]
enter "CityMorning" arrive "CityMorning" see "Shops"
tap "Shops" see "Panel" hear()
expect(not sees "Yes", "it doesn't ask about a place that is refused")
-- A finger finds "No" chosen, a pointer what it lies on.
tap "Inn" see "Go to the Inn?" press "Return" gone "Yes"
tap "Inn" see "Go to the Inn?"
local x, y = place "Yes"
pointer("move", x - 20, y) frame() pointer("move", x, y) frame()
press "Return" arrive "Inn"
