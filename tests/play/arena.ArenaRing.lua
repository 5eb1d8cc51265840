-- The ring in which a question is fought out: a clock that nobody heeds, two bars, a sellsword who hops until he has to
-- think, an eye that shuts, and one way out.
local function clock() return tonumber(field("Bout/Seconds", "Label.text")) end
local function health(whose) return field("Bout/" .. whose .. "/Health", "Image.fill") end
local function height() return field("sellSword", "position")[2] end
-- A bar that is hit slides for two seconds.
local function slides(whose, to)
  local from = health(whose)
  readUntil(function() return health(whose) < from end)
  expect(health(whose) > to, "the bar jumps")
  wait(2)
  expect(math.abs(health(whose) - to) < 0.001, ("it is at %g"):format(health(whose)))
end

arrive "ArenaRing"
expect(clock() == 99 and health "Enemy" == 1 and health "Player" == 1)
local floor = height()
waitFor(function() return height() > floor + 0.15 end, 2)
waitFor(function() return clock() == 97 end, 3)

slides("Enemy", 0.7)
slides("Player", 0.6)
expect(shown "leftEyeBlock", "one sees with both eyes")
floor = height()
wait(0.5)
expect(height() == floor, "he hops while he waits for an answer")
readUntil(function() return not shown "leftEyeBlock" end)
slides("Enemy", 0)
expect(clock() > 50 and state() == "ArenaRing", "the clock decides")
readUntil(function() return not shown "sellSword" end)
expect(state() == "ArenaRing", "he stays until the end")
readTo "ShopsNight"
expect(story "SideQuests.TheMeaningOfLife" == 20)
see "Backward"
