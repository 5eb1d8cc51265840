-- A phone in two hands: one thumb rests on the picture, the other lands beside what it means, and slips.
use "touch"
arrive "InnIndoor" hear() wait(1)
local function spot(name)
  for _, thing in ipairs(things()) do if thing.name == name then return thing.x, thing.y end end
end
local function touchBeside(name, aside, slip)
  local x, y = spot(name)
  pointer("down", x + aside, y, 2) frame()
  pointer("move", x + aside, y + slip, 2) frame()
  pointer("up", x + aside, y + slip, 2) frame()
end

pointer("down", 40, 690, 1) wait(0.5)
touchBeside("bottle", 34, 0)
see "Slot1"
pointer("up", 40, 690, 1) frame()
tap "Close" gone "Slot1" wait(0.5)
touchBeside("RobertD1", 0, 20)
waitFor(function() return player "talking" == 1 end)

-- Who is still drawing when somebody begins to speak misses nothing.
wait(1)
local line = said().text
drag({ 400, 200 }, { 800, 300 }) wait(0.3)
expect(said().text == line, "a stroke reads on")
hear() wait(1)

-- A letter looks like a scroll. Whoever pulls at it reads on; whoever taps it has read it.
order "ReadParchment('CastleKitchen/Letter')"
see "Reading" wait(1)
drag({ 640, 500 }, { 640, 250 }, 0.2) wait(0.6)
expect(sees "Reading", "who unrolls a letter puts it away")
tap "Reading" gone "Reading"

-- Who touches a face means him, and not those who stand behind him.
enter "Fountain" arrive "Fountain" hear() wait(1)
tap { 449, 499 } waitFor(said)
expect(said().name == "Joe", "the people behind Joe answer for him")
