-- The three lists of names that lie about in the church: pulled, leafed through, and put away by hand and by keys.
local function reads(thing) touch(thing) hear() expect(not isFree(), "it goes on lying there") end

arrive "CathedralMain" waitFor(isFree) wait(1)
reads "register"
tap "On" press "Left" expect(sees "On", "whoever turns a page reads on")
press "pad:start" see "TabOther" press "pad:start" gone "TabOther"
press "Right" wait(0.3) expect(not sees "The other warrior", "no page turns any more once the settings lay over it")
press "Escape" wait(0.3) expect(isFree() and not sees "On")

order [[Set("IsMorning", false)]]
enter "CathedralMainNight" arrive "CathedralMainNight" waitFor(isFree) wait(1)
reads "register"
drag({ 640, 500 }, { 640, 200 }) wait(0.3) expect(sees "Quill", "whoever pulls at a list reads on")
tap { 1200, 600 } wait(0.3) expect(isFree() and not sees "Quill")

go("Left", "CathedralConfessionNight")
reads "tablet"
press "Down" expect(sees "VictimsList")
press "Return" wait(0.3) expect(isFree())
