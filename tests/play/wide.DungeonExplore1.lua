-- On a screen that is wider than any picture the display stands in the picture, not on the black beside it; and the back
-- key of a phone leads back.
arrive "DungeonExplore1" waitFor(isFree) wait(1)
use "touch"
local function from(side, thing) return math.floor(place(thing) - side + 0.5) end
window(1440, 720) wait(0.1)
local settings, book = from(0, "Settings"), from(0, "BookButton")
window(1600, 720) wait(0.1)
expect(from(80, "Settings") == settings and from(80, "BookButton") == book, "the display leaves the picture")
tap "BookButton" see "JournalTab" press "AC Back"
gone("JournalTab", 1)
tap "Settings" see "Language" press "AC Back"
gone("Language", 1)
waitFor(function() return fight "Caterpillar" end, 20) wait(1.5)
expect(sees "Heart" and not sees "Settings", "the settings wait on the black")
