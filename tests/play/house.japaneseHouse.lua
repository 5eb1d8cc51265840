-- The paper house goes past on its own: round a corner to the right, one to the left, and one to the right again.
local function turned() return (field("maze", "rotation")[2] + 180) % 360 - 180 end
local function comesRound(angle) waitFor(function() return math.abs(turned() - angle) < 0.1 end, 9) end

waitFor(function() return plays "flyingWindAmb" end)
waitFor(function() return shown "ghost5" end)
comesRound(-90)
waitFor(function() return shown "ghost3" and not shown "ghost4" end)
comesRound(0)
comesRound(-90)
waitFor(function() return not shown "floor1" end)
expect(math.abs(turned() + 90) < 0.1, "it goes on turning")
