-- A sentence never covers what it speaks of: about things that lie low the strip hangs at the upper edge, with its
-- answers below it, and comes down again for what stands high and for people.
local function height(name) local _, y = place(name) return y end

arrive "Island1_2" wait(1)
local boots = height "boots"
tap "boots" see "Leave them as they are." wait(0.5)
expect(height "Panel" < 200, "the boots are covered")
expect(height "Panel" < height "Answer1" and height "Answer3" < boots, "the answers hang between both")
hear "Leave them as they are."
tap "arch" see "Panel" wait(0.5)
expect(height "Panel" > 520, "the house on the arch is covered")
hear()

order [[Set("TheMainStory.LeaveTheIsland", 1)]]
enter "Island1_3" arrive "Island1_3" wait(1)
tap "tin" see "Panel" wait(0.5)
expect(height "Panel" > 520, "somebody who talks stands above his words")
