-- A page that a power cut has spoilt gives its place to the one before it, and the game goes on from that.
local stage = "TheMainStory.EscapeTheJail"
local function write(at)
  order(("Set('%s', %d)"):format(stage, at))
  touch "bottle" touch "Slot1" touch "Yes" wait(1.2)
  touch "Close" gone "Slot1" wait(0.5)
end

arrive "InnIndoor" hear()
write(30) write(40)
local page = io.open(saves() .. "/slot-0.json", "r+")
page:write "torn" page:close()
order(("Set('%s', 50)"):format(stage))

touch "bottle" touch "Load" wait(0.3)
tap "Slot1" touch "Yes" gone "Yes"
touch "Slot1" touch "Yes"
waitFor(function() return state() ~= "InnIndoor" end, 5) arrive "InnIndoor"
expect(story(stage) == 30, "it is another page")
