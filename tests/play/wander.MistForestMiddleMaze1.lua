local steps, seed = tonumber(os.getenv "WANDER" or 25), tonumber(os.getenv "SEED" or 3)
local days = { "Day4MistForestMiddleMaze1", "Day4MistForestMiddleDoneRope", "Day4MistForestMiddleDoneStair", "Day4Desert1", "Day4DoneParasite", "Day4KilledSpiderQueen" }
local town = {}
for name in ([[Maze1 Maze2 Battle1 Battle1_2 Battle1_3 Maze3 Battle2 Battle2_2 Battle2_3 BranchEnd Battle3 Maze4 Battle4 Battle4_2 Maze5 Battle5 Battle5_2 Maze6 Battle6 Relic MazeTreeHeart]]):gmatch "%S+" do town["MistForestMiddle" .. name] = true end
town.MistForestTopMaze1 = true town.MistForestTopMaze2 = true
math.randomseed(seed)
local here, trail, since = "", {}, 0
local function remember(what)
  trail[#trail + 1] = what
  if #trail > 16 then table.remove(trail, 1) end
end
local function check(holds, text)
  if not holds then picture("/tmp/h/tp/wander" .. seed .. ".png") error(("%s V=%s C=%s\n  on the way: %s"):format(text, story "TheMainStory.VedOvidIrezav", story "SideQuests.Cycle", table.concat(trail, ", ")), 0) end
end
local function answer()
  local answers = {}
  for i = 1, 4 do if sees("Answer" .. i) then answers[#answers + 1] = "Answer" .. i end end
  tap(#answers > 0 and answers[math.random(#answers)] or "Panel")
end
local function choices()
  local all = {}
  for _, thing in ipairs(things()) do if thing.name ~= "bottle" then all[#all + 1] = thing end end
  for _, arrow in ipairs { "Forward", "Left", "Right", "Backward" } do if sees(arrow) then all[#all + 1] = { name = arrow } end end
  return all
end
local seen, log = {}, {}
local function look()
  local all = {}
  for _ = 1, 80 do
    if sees "Panel" or sees "Answer1" or sees "Reading" or sees "Keep it" or state() == "" then return end
    if player "battle" == 1 then winAtOnce() end
    all = choices()
    if #all > 0 then break end
    wait(0.25)
  end
  check(#all > 0, "nothing to do and no way out of " .. here)
  if not all[#all].x then
    local hidden = unreached()
    check(not hidden, tostring(hidden) .. " stands in " .. here .. " where nobody can touch him")
  end
  local thing = all[math.random(#all)]
  remember(thing.name)
  if thing.x then
    if math.random() < 0.5 then drag({ thing.x - 70, thing.y - 10 }, { thing.x + 70, thing.y + 10 }, 0.08) else tap { thing.x, thing.y } end
  else tap(thing.name) end
end
local function step()
  if state() == "" then return wait(0.3) end
  if state() ~= here then here, since = state(), 0 remember("[" .. here .. "]") seen[here] = (seen[here] or 0) + 1 end
  since = since + 1
  if here == "MistForestMiddleBattle5_2" and (story "TheMainStory.VedOvidIrezav" or 0) < 1900 then order [[Set("TheMainStory.VedOvidIrezav", 1900)]] enter(here) return wait(0.5) end
  check(since < 400, "can't get out of " .. here)
  if not town[here] then enter("MistForestMiddleMaze" .. math.random(1, 6)) return wait(0.5) end
  if player "battle" == 1 then winAtOnce() end
  if sees "Keep it" then tap "Keep it" elseif sees "Reading" then tap "Reading" elseif sees "Panel" or sees "Answer1" then answer() else look() end
  wait(0.25)
  local wrong, person = complaint(), twice()
  check(not wrong, wrong)
  check(not person, tostring(person) .. " is there twice, in " .. here)
end
arrive "MistForestMiddleMaze1"
complaint()
for _, day in ipairs(days) do
  remember("{" .. day .. "}")
  checkpoint(day) wait(0.5)
  waitFor(function() return state() ~= "" end, 30)
  if not town[state()] then enter "MistForestMiddleMaze1" end
  waitFor(function() return state() ~= "" end, 30)
  for _ = 1, steps do step() end
  print(day, "V", story "TheMainStory.VedOvidIrezav", "C", story "SideQuests.Cycle")
end
for k, v in pairs(seen) do io.write(k, " ", v, "  ") end print()
