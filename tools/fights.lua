-- One fight, played by one kind of player; tools/fights starts it. It prints a line of the table.
local foe, kind, luck = os.getenv "FIGHT_FOE", os.getenv "FIGHT_PLAYER", tonumber(os.getenv "FIGHT_LUCK" or 1)

-- What the road brings, in its order: fights, of which the first of several is paid, coins from talks, orders of talks
-- that make him stronger or send somebody along, and the fountains at which he can buy levels.
local road = {
  "NewEyeMonster", { "NewEyeMonsterBrown", "NewEyeMonsterDark", "NewEyeMonsterTutorialNoDamage" },
  'AddPersonality("Calm")', "NewPigWarrior",
  "Caterpillar", "Ninja", "Caterpillar", 5, "Fountain",
  "NewEyeMonsterDarkCaterpillarLV2Mix2_3", "Mushroom1_2", "MushroomCaterpillarlv2Mix2_2", "MushroomCaterpillarlv2Mix2_3",
  "Fountain", "WheelGhostLamp1_1", "WheelGhostLamp2_2", "WheelGhostLampLV2_1_1", "WheelGhostLampLV2_2_2",
  "GhostCandyBrownEye2_0", "GhostFacelessBrownEye2_0", "GhostLampBrownEye2_0", "Demon", "NewEyeMonsterTutorial",
  "Fountain", { "NinjaWithSwordEasy", "NinjaWithSwordHard" },
  "Fountain", "MushroomCaterpillarlv2Mix2_2", "MushroomElite2_2", "Frog", 15,
  "Fountain", "NewEyeMonsterBloodMoon", "NewEyeMonsterBloodMoon", "Lizard", "Harpy",
  'AddCompanion("Gale")', 'AddCompanion("Joe")', "Spider1_2", "Spider1_2", "Spider1_2", "Spider2_3", "SpiderWhiteMix2_0Spawner",
  'AddPersonality("Insight")', "Fountain", 'AddCompanion("Guganza")', "Spider2_3", "SpiderLV1LV2_2_2", "SpiderLV1LV2_2_2",
  "SpiderLV1LV2_2_3", "SpiderLV1LV2_2_2", "Spider2_3", "SpiderLV1LV2_2_3", "SpiderLV1LV2_2_3", "SpiderLV1LV2_2_2",
  'RemoveCompanion("Gale")', "CaterpillarSandSpawner", "CaterpillarSandSpawner", 'AddPersonality("Courage")', "None", "None",
  "SpiderQueen", 'RemoveCompanion("Joe")', 'RemoveCompanion("Guganza")', "Centaur",
  'AddCompanion("Guganza")', "SewerMouseLv1_1_2", "SewerMouseLV1_2_3", "SewerMouseGreenLV1EliteEyeDark2_3", "Knight",
  "TimeMachineBoss", "Fountain", 'AddCompanion("Vasco")', 'AddCompanion("Rosebeth")', "TheSaintBoss",
}

-- pause: seconds between two cuts; length: of a cut, in pixels; waits: how long after the sign he raises his hand
-- (0.1 to 0.5 s is a parry); sees: how many of the signs; picks: whether he cuts where it hurts, and wild: there, but
-- anywhere; reads: whether he cuts first what blinks, then what can come off; learns: what each fight of the road leaves
-- of his overlooking signs; keys: he brings the ring to a part with the arrows and strikes with Enter.
local player_kinds = {
  careful = { pause = 0.55, length = 420, waits = 0.25, sees = 0.9, picks = true, reads = true },
  slasher = { pause = 0.3, length = 460, sees = 0, picks = true, wild = true },
  keys = { pause = 0.55, length = 420, waits = 0.25, sees = 0.9, picks = true, reads = true, keys = true },
  newcomer = { pause = 1.1, length = 300, waits = 0.45, sees = 0.6, learns = 0.98, picks = false },
}
local me = player_kinds[kind]

-- Walks it as far as the foe. Half of the coins go to the shops, the others to the five attributes in turn.
local function growUp()
  local pays, prices = dofile "content/combat/RewardConfig.lua".coins, dofile "content/core/FountainConfig.lua".coinCost
  local attributes = { "Courage", "Aggressive", "Energetic", "Calm", "Insight" }
  local purse, bought = 0, 0
  for _, step in ipairs(road) do
    local fights = type(step) == "table" and step or { step }
    for _, name in ipairs(fights) do if name == foe then return end end
    if step == "Fountain" then
      while purse >= prices[bought + 1] do
        bought = bought + 1
        purse = purse - prices[bought]
        order(('AddPersonality("%s")'):format(attributes[bought % 5 + 1]))
      end
    elseif type(step) == "string" and step:find "%(" then
      order(step)
    else
      if type(step) ~= "number" then me.sees = 1 - (1 - me.sees) * (me.learns or 1) end
      purse = purse + (type(step) == "number" and step or pays[fights[1]] or 0) / 2
    end
  end
  error("the road never brings " .. foe)
end

local seed = 7 * luck
local function chance()
  seed = (seed * 16807) % 2147483647
  return seed / 2147483647
end

arrive "DungeonExplore1"
growUp()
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

-- Nobody cuts what has jumped out of the picture, or lies behind his own hands.
local function inSight(part) return part.y > 0 and part.y < 620 end
local function target(foes)
  local hurting, loose = {}, nil
  for _, one in ipairs(foes) do
    for _, part in ipairs(one.parts) do
      if me.reads and part.tears and inSight(part) then return part end
      if me.reads and part.lock and inSight(part) then loose = loose or part end
      local fits = me.picks and part.hurts or not me.picks and chance() < 0.25
      if fits and inSight(part) then hurting[#hurting + 1] = part end
    end
  end
  return loose or hurting[me.wild and math.ceil(chance() * #hurting) or 1]
end

local function cutByHand(part)
  slash(part, me.length, chance() * 50 - 25)
  return true
end

-- Brings the ring nearer to the part, or strikes; answers whether he struck.
local steps = 0
local function cutByKeys(part)
  local x, y = 0, 0
  if sees "Ring" then x, y = place "Ring" end
  local right, down = part.x - x, part.y - y
  local isThere = math.max(math.abs(right), math.abs(down)) < 25
  if isThere or steps == 4 then  -- nobody aims for ever at what moves
    steps = 0
    press "Return"
    return true
  end
  steps = steps + 1
  if math.abs(right) > math.abs(down) then press(right > 0 and "Right" or "Left")
  else press(down > 0 and "Down" or "Up") end
  wait(0.1)
  return false
end
local cut = me.keys and cutByKeys or cutByHand

-- How often each of them has done something; the laziest counts.
local rests = { Arrive = true, Idle = true, Low = true, Stagger = true, StaggerLow = true, NoHead = true, Dead = true }
local acts, last = {}, {}
local function countActs(foes)
  for _, one in ipairs(foes) do
    local isNew = one.state ~= last[one.name] and not rests[one.state]
    acts[one.name] = (acts[one.name] or 0) + (isNew and 1 or 0)
    last[one.name] = one.state
  end
end
local function laziest()
  local least = 99
  for _, count in pairs(acts) do least = math.min(least, count) end
  return least
end

local result = "won"
for _ = 1, 60 * 240 do
  frame()
  look()
  if state() ~= "DungeonExplore1" then result = "DIED" break end
  local foes = enemies()
  countActs(foes)
  calm = #foes == 0 and calm + 1 / 60 or 0
  if #foes > 0 then seconds = seconds + 1 / 60 end
  if calm > 6 and seconds > 0 then break end

  local warned = 9
  for _, one in ipairs(foes) do warned = math.min(warned, one.warned) end
  if warned < 0.2 and not seen then  -- also one that came while he was cutting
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
      if cut(part) then since, cuts = 0, cuts + 1 end
      seconds = seconds + 8 / 60
    end
  end
  if seconds > 180 then result = "endless" break end
end
print(("%s %s %s %.1f %d %d %d %.0f %.0f %d"):format(foe, kind, result, seconds, cuts, blows, parried, lost,
  player "maxHP", laziest()))
