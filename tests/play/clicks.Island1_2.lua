-- Who clicks quickly through a talk neither answers by accident nor begins it again.
arrive "Island1_2" wait(1)
tap "boots" see "Answer1" wait(0.5)
local answer = { place "Answer1" }
hear "Leave them as they are." wait(1)
tap "boots" wait(0.2)
for _ = 1, 3 do tap(answer) wait(0.1) end
expect(sees "Answer1", "he only meant to read on")
wait(0.7) tap(answer) gone "Answer1"
hear() wait(1)

local arch, began, wasTalking = { place "arch" }, 0, 0
for _ = 1, 40 do
  tap(arch) wait(0.1)
  local isTalking = player "talking"
  if isTalking > wasTalking then began = began + 1 end
  wasTalking = isTalking
end
expect(began == 1 and wasTalking == 0, "it begins again")

wait(1) tap { 1000, 620 } wait(1)
expect(player "talking" == 0, "the meadow speaks of the house on the arch")
