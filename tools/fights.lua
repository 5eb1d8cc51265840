-- One fight, played by one kind of player; tools/fights starts it. It prints a line of the table.
dofile "tools/fighters.lua"
local foe, kind, luck = os.getenv "FIGHT_FOE", os.getenv "FIGHT_PLAYER", tonumber(os.getenv "FIGHT_LUCK" or 1)

-- What the road brings, in its order: fights, of which the first of several is paid, coins from talks, orders of talks
-- that make him stronger or send somebody along, and the fountains at which he buys levels. `tools/game` tells whether
-- he is as strong there.
local road = {
  "NewEyeMonster", { "NewEyeMonsterBrown", "NewEyeMonsterDark", "NewEyeMonsterTutorialNoDamage" },
  'AddPersonality("Calm")', "NewPigWarrior", "Caterpillar", "Ninja", "Caterpillar", 5, "Fountain",
  "NewEyeMonsterDarkCaterpillarLV2Mix2_3", "Mushroom1_2", "MushroomCaterpillarlv2Mix2_2",
  "MushroomCaterpillarlv2Mix2_3",
  'AddPersonality("Courage")',
  "WheelGhostLamp1_1", "WheelGhostLamp2_2", "WheelGhostLampLV2_1_1", "WheelGhostLampLV2_2_2",
  "GhostCandyBrownEye2_0", "GhostFacelessBrownEye2_0", "GhostLampBrownEye2_0", "Demon", "NewEyeMonsterTutorial",
  "Fountain", { "NinjaWithSwordEasy", "NinjaWithSwordHard" },
  { "None", "MushroomElite2_2", "Frog" },
  "NewEyeMonsterBloodMoon", "NewEyeMonsterBloodMoon", "Lizard",
  "Fountain", "Harpy", 'AddCompanion("Gale")', 'AddCompanion("Joe")',
  "Spider1_2", "Spider1_2", "Spider1_2", "Spider2_3", "SpiderWhiteMix2_0Spawner",
  "Fountain", 'AddCompanion("Guganza")', "Spider2_3", "SpiderLV1LV2_2_2", "SpiderLV1LV2_2_2",
  "SpiderLV1LV2_2_3", "SpiderLV1LV2_2_2", "Spider2_3", "SpiderLV1LV2_2_3", "SpiderLV1LV2_2_3", "SpiderLV1LV2_2_2",
  'RemoveCompanion("Gale")', "CaterpillarSandSpawner", "CaterpillarSandSpawner", 'AddPersonality("Courage")', "None",
  "None",
  "Fountain", "SpiderQueen", 'RemoveCompanion("Joe")', 'RemoveCompanion("Guganza")', "Centaur",
  'AddCompanion("Guganza")', "SewerMouseLv1_1_2", "SewerMouseLV1_2_3", "SewerMouseGreenLV1EliteEyeDark2_3", "Knight",
  "Fountain", 'AddCompanion("Vasco")', 'AddCompanion("Rosebeth")', { "TimeMachineBoss", "TheSaintBoss" },
}

local me = fighter(kind, luck)

-- Walks it as far as that fight.
local function growUp(goal)
  local pays, prices = dofile "content/combat/RewardConfig.lua".coins, dofile "content/core/FountainConfig.lua".coinCost
  local attributes = { "Courage", "Aggressive", "Energetic", "Calm", "Insight" }
  local purse, bought = 0, 0
  for _, step in ipairs(road) do
    local fights = type(step) == "table" and step or { step }
    for _, name in ipairs(fights) do if name == goal then return end end
    if step == "Fountain" then
      local next = 0
      while purse >= prices[bought + 1] do
        bought, next = bought + 1, next % 5 + 1
        purse = purse - prices[bought]
        order(('AddPersonality("%s")'):format(attributes[next]))
      end
    elseif type(step) == "string" and step:find "%(" then
      order(step)
    else
      if type(step) ~= "number" then me.learn() end
      purse = purse + (type(step) == "number" and step or pays[fights[1]] or 0)
    end
  end
  error(("the road never brings %s: say before which of its fights, BEFORE=Ninja"):format(goal), 0)
end

arrive "DungeonExplore1"
growUp(os.getenv "BEFORE" or foe)
wait(luck / 7)  -- the foe is in another mood each time
waitFor(function() return fight(foe) end, 20)
me.begin()

-- How often each of them has done something; the laziest counts.
local rests = { Arrive = true, Idle = true, Low = true, Stagger = true, NoHead = true, Dead = true }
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

local result, began, seen = "won", nil, now()
while true do
  frame()
  me.watch()
  if state() ~= "DungeonExplore1" then result = "DIED" break end
  local foes = enemies()
  countActs(foes)
  if #foes > 0 then began, seen = began or now(), now() end
  if began and now() - seen > 6 then break end
  if now() - (began or now()) > 180 then result = "endless" break end
  me.act(foes)
end
print(("%s %s %s %.1f %d %d %d %.0f %.0f %d"):format(foe, kind, result, seen - (began or seen), me.cuts, me.blows,
  me.parried, me.lost, player "maxHP", laziest()))
