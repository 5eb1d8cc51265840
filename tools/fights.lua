-- One fight, played by one kind of player; tools/fights starts it. It prints a line of the table.
local foe, kind, luck = os.getenv "FIGHT_FOE", os.getenv "FIGHT_PLAYER", tonumber(os.getenv "FIGHT_LUCK")

-- What a player has bought at the fountain when the road brings him there: he keeps half of his coins for the shops.
local levels = {
  Demon = 7, Frog = 8, NinjaWithSwordEasy = 10, NinjaWithSwordHard = 10, Harpy = 13, SpiderQueen = 14, Lizard = 14,
  Centaur = 15, Knight = 16, TimeMachineBoss = 18, TheSaintBoss = 20,
}

-- pause: seconds between two cuts; length: of a cut, in pixels; waits: how long after the sign he raises his hand
-- (0.1 to 0.5 s is a parry); sees: how many of the signs; picks: whether he cuts where it hurts; reads: whether he cuts
-- first what blinks, then what can come off.
local player_kinds = {
  careful = { pause = 0.55, length = 420, waits = 0.25, sees = 1, picks = true, reads = true },
  slasher = { pause = 0.3, length = 460, sees = 0, picks = true },
  newcomer = { pause = 1.1, length = 300, waits = 0.45, sees = 0.6, picks = false },
}
local me = player_kinds[kind]

local seed = 7 * luck
local function chance()
  seed = (seed * 16807) % 2147483647
  return seed / 2147483647
end

arrive "DungeonExplore1"
local attributes = { "Courage", "Aggressive", "Energetic", "Calm", "Insight" }
for level = 1, levels[foe] or 0 do order(('AddPersonality("%s")'):format(attributes[level % 5 + 1])) end
wait(luck / 7)  -- the foe is in another mood each time
waitFor(function() return fight(foe) end, 20)
local seconds, cuts, blows, lost, parried = 0, 0, 0, 0, 0
local health, parries, calm, since, holds, seen = player "hp", 0, 0, 0, 0, false

local struck = 9  -- seconds since the last blow, caught ones too
local function look()
  local now = player "hp"
  struck = now < health and 0 or struck + 1 / 60
  if now < health - 0.5 then blows, lost = blows + 1, lost + health - now end
  health = now
  local stack = player "parries"
  if stack > parries then parried, struck = parried + 1, 0 end
  parries = stack
end

local function target(foes)
  local best, loose
  for _, one in ipairs(foes) do
    for _, part in ipairs(one.parts) do
      if me.reads and part.tears and part.y < 620 then return part end
      if me.reads and part.lock and part.y < 620 then loose = loose or part end
      local fits = me.picks and part.hurts or not me.picks and chance() < 0.25
      if fits and part.y < 620 then best = best or part end
    end
  end
  return loose or best
end

local result = "won"
for _ = 1, 60 * 240 do
  frame()
  look()
  if state() ~= "DungeonExplore1" then result = "DIED" break end
  local foes = enemies()
  calm = #foes == 0 and calm + 1 / 60 or 0
  if #foes > 0 then seconds = seconds + 1 / 60 end
  if calm > 6 and seconds > 0 then break end

  local warned = 9
  for _, one in ipairs(foes) do warned = math.min(warned, one.warned) end
  if warned < 0.05 and not seen then
    seen = true
    if chance() < me.sees then holds = 1 end
  elseif warned > 0.7 then
    seen = false
  end
  if holds == 1 and warned >= me.waits then hold "Space" holds = 2 end
  if holds == 2 and warned > 0.95 and struck > 0.4 then release "Space" holds = 0 end

  since = since + 1 / 60
  if holds == 0 and since > me.pause and player "energy" > me.length / 8 and player "execution" == 0 then
    local part = target(foes)
    if part then
      slash(part, me.length, chance() * 50 - 25)
      since, cuts, seconds = 0, cuts + 1, seconds + 8 / 60
    end
  end
  if seconds > 180 then result = "endless" break end
end
print(("%-38s %-9s %-8s %6.1f s %4d cuts %4d blows %4d parried %6.0f health lost"):format(
  foe, kind, result, seconds, cuts, blows, parried, lost))
