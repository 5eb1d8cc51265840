-- The ninja of the island: he kills somebody, is still there afterwards, heals behind his mask, loses it, an arm and
-- his head.
local stage = "TheMainStory.LeaveTheIsland"
local function he() return enemy "Ninja" end
local function his(name) return partOf(he(), name) end
local function cut(name, length, turn) cutPart(he, name, length, turn) end
local function begin()
  see "Panel" hear()
  waitFor(function() return enemy("Ninja").state == "Idle" end)
end

arrive "Island1_1_Branch"
order [[Set("TheMainStory.LeaveTheIsland", 5)]]
enter "Island1_1_Branch" arrive "Island1_1_Branch"
skipFight(10)  -- he comes out as soon as the caterpillars are gone
begin()
weaken(1)
act "Throw"
waitFor(function() return state() == "Dead" end)
expect(story "HasKilledYou.Ninja", "nobody remembers who killed whom")
arrive "Island1_1" hear()
see "Left" wait(1) tap "Left" arrive "Island1_1_Branch"

begin()
expect(player "hp" == 100)
act "Slash" wait(0.65) hold "Space" wait(0.7) release "Space"
expect(player "parries" > 0, "the slash wasn't parried")
waitFor(function() return enemy("Ninja").state == "Idle" end)
local half = enemy("Ninja").maxHP / 2
while his("body") and enemy("Ninja").hp > half - 100 do cut("body", 420, 0) end
waitFor(function() return enemy("Ninja").hp == half end, 8)
expect(his("helmet").tears, "nothing says that the mask is the trouble")
while his "helmet" do cut("helmet", 420, 70) end
while his "leftArm" do cut("leftArm", 460, 20) end
while (enemy("Ninja").hp or 0) > 0 do cut("body", 420) end
waitFor(function() return sees "Feather" end)
expect(not shown "Shadow", "his shadow stays without him")
see("Panel", 12) hear()
waitFor(function() return story(stage) == 10 and player "battle" == 0 end)
