-- The four boards of the tower: three of them are lost once before they are won, and one is won by keys alone.
local function stage() return story "TheMainStory.TheTimeTraveler" end
local function ready() waitFor(function() return sees "glove1" or sees "glove2" end, 8) end
-- Presses the gloves in this order, each as soon as nothing moves any more.
local function play(moves)
  for knight in moves:gmatch "%d" do ready() tap("glove" .. knight) wait(0.1) end
end
-- A blow turns a thing over.
local function strike(thing)
  ready()
  local x, y = place(thing)
  drag({ x - 130, y - 40 }, { x + 130, y + 40 }, 0.1)
  wait(0.4)
end
-- The same by keys: the ring goes from thing to thing.
local function choose(thing)
  ready()
  for _ = 1, 12 do
    press "Tab" wait(0.1)
    local x, y = place "Ring"
    local atX, atY = place(thing)
    if x and atX and math.abs(x - atX) < 40 and math.abs(y - atY) < 40 then return press "Return", wait(0.5) end
  end
  error("no key leads to " .. thing, 2)
end
local function lose(moves)
  play(moves)
  see("Panel", 8) hear()
  see("leaf", 8) wait(1)
  expect(stage() % 100 == 50, "a lost board counts as won")
end
local function won(to)
  see("Panel", 12) hear()
  expect(stage() % 100 == 0)
  touch "doorOpen" arrive(to)
  hear()
end

arrive "CastleTowerPuzzle1"
order [[Set("TheMainStory.TheTimeTraveler", 1850)]]
hear()
-- A toy on the floor: each pawn has a place of his own.
for _, pawn in ipairs { "pawnRed", "pawnRed", "pawnRed", "pawnBlue", "pawnBlue" } do touch(pawn) wait(3.2) end
expect(math.abs(place "pawnRed" - 612) < 30 and math.abs(place "pawnBlue" - 330) < 30, "they don't come home")
touch "Forward" arrive "CastleTowerPuzzle2"
hear()

play "11"
won "CastleTowerPuzzle3"

lose "111"
play "1" strike "piece1" play "2"
won "CastleTowerPuzzle4"

lose "122"
strike "piece1" play "1" strike "piece2" play "22"
won "CastleTowerPuzzle5"

lose "111"
for _, thing in ipairs { "glove1", "piece1", "glove1", "glove2", "piece2" } do choose(thing) end
won "CastleTowerPuzzle6"
