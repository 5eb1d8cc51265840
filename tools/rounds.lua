-- Many fights in a row against one foe; tools/rounds starts it. It prints what grew from the first half to the second.
local foe, rounds = os.getenv "ROUNDS_FOE", tonumber(os.getenv "ROUNDS")
local place, elsewhere = "DungeonExplore1", "DungeonExplore2Dark"
local states = { "battle", "execution", "isVisionOn", "isBlock", "isCasting", "hp", "energy", "speed", "maxHP" }

-- Goes to a scene, whatever change is still under way.
local function go(name)
  repeat
    waitFor(function() return state() ~= "" end, 30)
    enter(name)
    for _ = 1, 300 do
      frame()
      if state() == name then break end
    end
  until state() == name
  wait(0.5)
end

-- Counts what there is, when everything has had time to fall.
local function count()
  wait(5)
  local all = census()
  for _, name in ipairs(states) do all["player's " .. name] = player(name) end
  return all
end

local function win()
  waitFor(function() return enemies()[1] and enemies()[1].state ~= "Away" end, 30)
  for _ = 1, 40 do
    exhaust(1)
    weaken(100)
    local one = enemies()[1]
    if not one or player "execution" ~= 0 then break end
    for _, part in ipairs(one.parts) do
      if part.hurts and part.y < 640 then
        slash(part, 400)
        break
      end
    end
    wait(0.5)
  end
end

local function die()
  while state() == place do
    if player "hp" > 1 then weaken(1) end
    frame()
  end
end

-- A third ends in victory, with and without the reward, a third in death, a third by leaving.
local function fightOnce(round)
  waitFor(function() return fight(foe) end, 30)
  wait(2 + round % 5)
  if round % 3 == 0 then
    win()
    wait(round % 2 == 0 and 12 or 3)
    if round % 2 == 0 then hear() end
  elseif round % 3 == 1 then
    die()
  end
  go(elsewhere)
  winAtOnce()
  go(place)
end

arrive(place)
order [[AddCompanion("Vasco") AddCompanion("Meelia") AddCompanion("Joe") AddCompanion("Yanny")]]
for round = 0, 5 do fightOnce(round) end  -- pools fill, files are read
local counts = { count() }
for half = 2, 3 do
  for round = 1, rounds // 2 do fightOnce(round) end
  counts[half] = count()
end

local grown = {}
for name, last in pairs(counts[3]) do
  local first, middle = counts[1][name] or 0, counts[2][name] or 0
  local grows = type(last) == "number" and last > middle and middle > first
  if grows or type(last) ~= "number" and last ~= first then
    grown[#grown + 1] = ("%s %s, %s, %s"):format(name, first, middle, last)
  end
end
table.sort(grown)
while true do
  local words = complaint()
  if not words then break end
  grown[#grown + 1] = words
end
print(("%-24s %d fights: %s"):format(foe, rounds, #grown == 0 and "nothing left behind" or table.concat(grown, "; ")))
