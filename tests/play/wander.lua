-- Somebody who doesn't know the game does whatever comes to hand, at the worst moments: in talks, in fights, behind the
-- black screen. Then he comes to his senses, and must find something to do, whatever he has done before. Nothing may
-- complain, and the story never runs backwards. For a long walk by hand, through the whole story:
--   WANDER=2000 SEED=5 build/vazev --drive tests/play/wander.lua
-- START="Day1Begin InnIndoor build/game-Farewell-205.json" names checkpoints, scenes or pages that tools/game has left,
-- to begin from; without it he tries all checkpoints in turn.
local long = os.getenv "WANDER"
local steps, seed = tonumber(long or 60), tonumber(os.getenv "SEED" or 7)
math.randomseed(seed)

local function words(text)
  local list = {}
  for word in text:gmatch "%S+" do list[#list + 1] = word end
  return list
end
local starts = words(os.getenv "START" or long and [[
  Start LeaveTheJail Onboard Day1Begin Day1End Night1Begin Night1End Day2Begin Day2DoneMushroomForest Day2End Night2Begin
  Night2End Day3Begin Day3End Night3Begin Night3End BloodMoonStart BloodMoonDungeon Day4Begin Day4MistForestBottomTreeHouses
  Day4MistForestMiddleMaze1 Day4MistForestMiddleDoneRope Day4MistForestMiddleDoneStair Day4Desert1 Day4DoneParasite
  Day4KilledSpiderQueen Night4ArrivedAtToCastle1 Night4SewerStarting Night4CastleKitchenStarting
  Night4CastleKitchenStartInvestigation Night4CastleKitchenStartInvestigationPart2 Night4CastleTowerPuzzle1Start
  Night4CastleTowerStairs Night4CastleTowerReadyToLeave Day5ArrivedOnToForest3 Day5Begin Day5End Night5Begin JoeEndRich
  JoeEndPoor JoeEndControlled JoeEndAdventurer]] or "Start Day1Begin Day3End")

-- What he did last, for whoever has to find out what went wrong.
local trail = {}
local function remember(what, ...)
  trail[#trail + 1] = what:format(...)
  if #trail > 40 then table.remove(trail, 1) end
end
local function check(holds, text)
  if holds then return end
  local shot = os.getenv "SHOT"
  if shot then picture(("%s-%d.png"):format(shot, seed)) end
  error(("%s (seed %d)\n  on the way: %s"):format(text, seed, table.concat(trail, ", ")), 0)
end

local function pick(list) return list[math.random(#list)] end
local function anywhere() return { math.random(-20, 1300), math.random(-20, 740) } end
local function anything()
  local thing = pick(things())
  return thing and { thing.x, thing.y } or anywhere()
end

local keys = words [[Return Return Space Escape Up Down Left Right I E W Q O 1 2 3 Tab Delete pad:a pad:b pad:x pad:y pad:start
  pad:back pad:dpup pad:dpdown pad:dpleft pad:dpright pad:leftshoulder pad:rightshoulder pad:leftstick]]
local buttons = words [[Settings BookButton Save Load Slot1 Slot2 Yes No Close Leave Less More TabUI TabAudio TabResolution
  TabControl TabOther ReturnToMenu Language ScreenMode ResolutionApply ControlDefault Remove Answer1 Answer2 Answer3 Panel
  Left Right Forward Backward Bead Back]]
local sizes = { { 1280, 720 }, { 1024, 768 }, { 2560, 1080 }, { 320, 200 }, { 720, 1280 }, { 1280, 720 } }
local held = {}

local function letGo()
  for key in pairs(held) do release(key) end
  held = {}
end

-- What he may do, and how often he thinks of it.
local deeds = {
  { 20, "touch", function() tap(anything()) end },
  { 8, "tap", function() tap(anywhere()) end },
  { 14, "drag", function() drag(anywhere(), anywhere(), math.random() / 2) end },
  { 20, "press", function()
    local key = pick(keys)
    remember(key)
    press(key)
  end },
  { 5, "hold", function()
    local key = pick(keys)
    held[key] = true
    hold(key)
  end },
  { 5, "let go", letGo },
  { 25, "button", function()
    local seen = {}
    for _, name in ipairs(buttons) do if sees(name) then seen[#seen + 1] = name end end
    if #seen == 0 then return end
    local name = pick(seen)
    remember(name)
    tap(name)
  end },
  { 5, "all at once", function()  -- as a slow display hands it over
    for _ = 1, 4 do
      local at = anywhere()
      pointer("down", at[1], at[2]) pointer("move", at[2], at[1]) pointer("up", at[2], at[1])
    end
    frame()
  end },
  { 5, "two fingers", function()
    local one, other = anything(), anything()
    use "touch"
    pointer("down", one[1], one[2], 1) pointer("down", other[1], other[2], 2)
    if math.random(2) == 1 then frame() end
    pointer("up", one[1], one[2], 1) pointer("up", other[1], other[2], 2)
    frame()
  end },
  { 4, "hurry", function()  -- he taps in the very frame in which he leaves or arrives
    local before = state()
    for _ = 1, 90 do
      frame()
      if state() ~= before then break end
    end
    local at = anything()
    for _ = 1, 3 do
      pointer("down", at[1], at[2]) pointer("up", at[1], at[2])
      if math.random(2) == 1 then button("Escape", true) button("Escape", false) end
      frame()
    end
  end },
  { 2, "look away", function()
    local at = anywhere()
    pointer("down", at[1], at[2]) frame()
    lookAway() frame()
  end },
  { 2, "resize", function() window(table.unpack(pick(sizes))) frame() end },
  { 2, "other hand", function() use(pick { "touch", "mouse" }) end },
  { 10, "wait", function() wait(math.random() * 3) end },
  { 1, "die", function() if player "battle" == 1 then weaken(1) end end },
  { 1, "speak", function() language(pick { "en", "zh", "zh_CN" }) end },
}
local total = 0
for _, deed in ipairs(deeds) do total = total + deed[1] end
local function doSomething()
  local luck = math.random(total)
  for _, deed in ipairs(deeds) do
    luck = luck - deed[1]
    if luck <= 0 then remember(deed[2]) return deed[3]() end
  end
end

-- The story's stages and days only go up, until another game begins. One from the saves may begin between two looks.
local told, isLoaded = {}, false
local next_frame = frame
function frame()
  next_frame()
  isLoaded = isLoaded or state() == "LoadingSavingFile"
end
local function isStage(name)
  if name == "TheMainStory.GiveHemomorphElixirTo" then return false end  -- he may think again
  return name == "Day" or name == "TimeLine" or name:find "^TheMainStory%.%w+$"
end
local function hearTheStory(isNew)
  local now = story()
  for name, value in pairs(now) do
    local before = told[name]
    if not isNew and isStage(name) and type(value) == "number" and type(before) == "number" then
      check(value >= before, ("%s goes back from %s to %s in %s"):format(name, before, value, state()))
    end
  end
  told = now
end

local function listen()
  for line in function() return complaint() end do check(false, line) end
end

-- What somebody sees who wonders whether anything has happened.
local function look()
  local seen = { state(), player "battle", player "talking", player "menu", player "busy" }
  for _, thing in ipairs(things()) do seen[#seen + 1] = thing.name end
  for _, arrow in ipairs { "Forward", "Left", "Right", "Backward" } do seen[#seen + 1] = sees(arrow) and arrow or "-"
  end
  return table.concat(seen, " ")
end

local function answer()
  local answers = {}
  for i = 1, 4 do if sees("Answer" .. i) then answers[#answers + 1] = "Answer" .. i end end
  tap(pick(answers))
end

-- Whoever he fights is nearly done for: he ends it by hand, since some have something to say or to give then.
local function strike()
  weaken(player "maxHP") exhaust(1)
  for _, one in ipairs(enemies()) do
    for _, part in ipairs(one.parts) do
      if part.hurts and part.y > 0 and part.y < 640 then return slash(part) end
    end
  end
end

-- Whatever he has begun, he puts it away, hears it out or fights it to its end; then there is something to do.
local function comeToHisSenses()
  letGo()
  window(1280, 720) use "mouse" language "en"
  pointer("up", 5, 5) frame()
  remember "calm"
  local here, patience = state(), 400
  while patience > 0 do
    patience = patience - 1
    if state() ~= here then here, patience = state(), 400 end  -- some roads are one long talk
    if state() == "" then wait(0.5)
    elseif state() == "MainMenu" then
      if sees "NewGame" then return end
      press "Escape" wait(0.3)
    elseif sees "No" then tap "No"
    elseif sees "Keep it" then tap "Keep it"
    elseif sees "Answer1" then answer()
    elseif sees "Panel" then tap "Panel"
    elseif sees "Reading" then tap "Reading"
    elseif sees "Back" then tap "Back"
    elseif sees "Close" then tap "Close"
    elseif sees "Leave it" then tap "Leave it"
    elseif player "battle" == 1 then strike()
    elseif player "busy" == 0 and player "talking" == 0 and (#things() > 0 or sees "Left" or sees "Right"
      or sees "Forward" or sees "Backward") then
      return
    -- the first hint lets him touch nothing but the book
    elseif player "busy" == 0 and player "talking" == 0 and sees "BookButton" then tap "BookButton"
    -- what he looks at closely goes with a tap
    elseif player "busy" == 1 and player "talking" == 0 then tap { 20, 700 }
    end
    wait(0.25)
  end
  check(false, "nothing more can be done in " .. state() .. ": " .. look())
end

local function settle() waitFor(function() return state() ~= "" and state() ~= "LoadingSavingFile" end, 60) end
local function open(page)
  local file = io.open(page)
  check(file, "there is no " .. page)
  io.open(saves() .. "/slot-9.json", "w"):write(file:read "a"):close()
  check(openPage(9) == "", page .. " can't be read")
end
local function begin(start)
  settle()  -- nobody goes anywhere else while he is on his way
  remember("{%s}", start)
  if start:find "%.json$" then open(start)
  elseif not checkpoint(start) then check(enter(start), "there is no " .. start)
  end
  frame() settle()
end

waitFor(function() return state() ~= "" and state() ~= "Entry" end, 60)
for line in function() return complaint() end do end
local wasTitle = false
for _, start in ipairs(starts) do
  begin(start)
  hearTheStory(true)
  local here
  for step = 1, steps do
    if state() == "MainMenu" then
      -- It has a way out of the game: from there he always begins anew.
      wasTitle = true
      if sees "NewGame" then begin(start) else press "Escape" wait(0.3) end
    else
      doSomething()
    end
    if state() ~= here then
      here = state()
      remember("[%s]", here)
    end
    listen()
    hearTheStory(wasTitle or isLoaded or here == "" or here == "MainMenu")
    isLoaded = isLoaded and (here == "" or here == "LoadingSavingFile")
    wasTitle = wasTitle and (here == "" or here == "MainMenu")
    if step % 30 == 0 then comeToHisSenses() end
  end
end
