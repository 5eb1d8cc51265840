-- Dinner is at eight: a mask, a bottle of blood that comes home, a coachman who is the main course, and a postman who
-- doesn't open any more.
local function quest() return story "SideQuests.TinasQuest" end
local function through(door, to) see(door) wait(0.4) tap(door) arrive(to or "CastleMap") end
local function ask(thing, ...) see(thing) wait(0.5) tap(thing) wait(0.6) hear(...) end

arrive "CastleKitchen"
hear() expect(quest() == 10)
through "toCastleMap" travel "corridor" arrive "CastleCorridor"
expect(not sees "toLab", "nobody has been asked into the laboratory yet")
through("toLionsRoom", "CastleLionsRoom") wait(1)
expect(not sees "Backward", "he has only just begun to die")
hear() through("Backward", "CastleCorridor")
through("toLab", "CastleLab") hear() ask "toLab2"
expect(state() == "CastleLab", "the inner laboratory is locked")
through("Backward", "CastleCorridor") through "Backward"
travel "gate" arrive "CastleGate" hear() through "Backward"
travel "jail" arrive "CastleJail" hear() through "toCastleMap"
travel "kitchen" arrive "CastleKitchen" hear() expect(quest() == 100 and sees "blood")
through "toCastleMap" travel "hall" arrive "CastleHall"

see "pigeonSit" wait(0.5) tap "toCastleMap" wait(1)
expect(state() == "CastleHall", "nobody leaves before he has dined")
tap "chair1" readUntil(function() return sees "Is it eight?" end) wait(1)
tap "Panel" wait(0.1) tap "Panel"
wait(4) expect(not sees "flame7", "a candle goes out with each stroke")
hear() expect(quest() == 120) see "flame7" see "outline"
expect(not sees "chair1", "nobody sits down to the same dinner twice")
-- Whoever comes back in the middle of the meal finds his slice, and then Tina.
enter "CastleFountainRoom" arrive "CastleFountainRoom" through("Backward", "CastleHall")
ask("meat", "Let it fall under the table.") expect(quest() == 150)
enter "CastleFountainRoom" arrive "CastleFountainRoom" through("Backward", "CastleHall")
ask "pigTinaInScene" expect(quest() == 160)

through "toCastleMap" travel "barrack" arrive "CastleBarrack"
for stage = 170, 190, 10 do ask "door2" expect(quest() == stage) end
tap "door2" readUntil(function() return state() == "CastleBarrackRoom2" end)
hear() expect(quest() == 250 and not sees "entry")
ask("window", "I've seen enough.") through("entry", "CastleBarrack") hear()
ask "door1" expect(quest() == 300)
see "toExitDoor" see "toRoom1Door" see "toRoom2Door"
