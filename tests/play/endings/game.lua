-- A whole game for each ending of the Saint. Between the deciding talks the story is set on; every answer that an
-- ending hangs on is given to whoever asks, and from the rest on the fifth day the game goes on by itself to the title.
--
--   play(games[1])
local function stage(variable, value) order(("Set('%s', %d)"):format(variable, value)) end
local function quest(name) return story("SideQuests." .. name) or 0 end
local function time(day, isMorning, line)
  order(("Set('Day', %d) Set('IsMorning', %s) Set('TimeLine', %d)"):format(day, tostring(isMorning), line))
end
local function go(place) enter(place) arrive(place, 40) end
local function untilState(place, ...) readUntil(function() return state() == place end, ...) end
local function touch(thing) see(thing, 20) wait(0.5) tap(thing) end

-- Which road the fourth morning takes, and what is promised on the fifth.
local roads = {
  Backlash = {
    morning = function()
      go "ToWindMill1_4" touch "day4TheSaint"
      readUntil(function() return quest "Backlash" == 40 end, "Put your hands on his back.", "Push.")
    end,
    promise = function()
      go "InnIndoor" readUntil(function() return quest "Backlash" == 100 end)
    end,
    night = function()
      go "ChurchNight" touch "WitchHere" readUntil(function() return quest "Backlash" == 120 end) hear()
      go "PlazaNight" touch "GuganzaSeesDouble" readUntil(function() return quest "Backlash" == 140 end) hear()
      go "FountainNight" touch "VascoHere" readUntil(function() return quest "Backlash" == 160 end) hear()
      go "ChurchNight"
      for girl = 1, 3 do touch("night5FakeGirl" .. girl) hear() end
      expect(quest "Backlash" == 170)
      go "PlazaNight"
      for girl = 4, 5 do touch("waxGirl" .. girl) hear() end
      expect(quest "Backlash" == 180)
      go "ToBeachNight" touch "WitchHere" untilState "SeaNight"
    end,
  },
  UltimateGoal = {
    morning = function()
      go "ToWindMill1_4" touch "day4TheSaint"
      readUntil(function() return quest "UltimateGoal" == 10 end, "Let him finish.", "I'll tell her.") hear()
      go "InnIndoor" hear() touch "rosebethHearsALie"
      readUntil(function() return quest "UltimateGoal" == 20 end, "He wants to apologise.", "He's ashamed.")
      stage("SideQuests.UltimateGoal", 70)  -- he has walked her to the cliff
    end,
    promise = function(game)
      go "CathedralConfession"
      local answers = game.meelia and { "I'll bring her.", "I'll bring her." } or { "No. I'm coming alone." }
      readUntil(function() return quest "UltimateGoal" == 100 end, table.unpack(answers))
    end,
    night = function(game)
      if game.meelia then
        go "InnNight" touch "meeliaNight5" readUntil(function() return quest "UltimateGoal" == 120 end) hear()
      end
      go "ToBeachNight"
    end,
  },
  Farewell = {
    morning = function()
      go "ToWindMill1_4" touch "day4TheSaint"
      readUntil(function() return quest "UltimateGoal" == 10 end, "Let him finish.", "I'll tell her.") hear()
      go "InnIndoor" hear() touch "rosebethHearsALie"
      readUntil(function() return quest "UltimateGoal" == 0 end, "He wants you dead. Run.")
      stage("SideQuests.Farewell", 20)  -- Meelia has heard why people die, and got a book about it
    end,
    promise = function(game)
      order [[AcquireItem("LifeEssence", false)]]
      if game.fire then order [[AcquireItem("HarpyBone", false)]] end
      go "Fountain" readUntil(function() return quest "Farewell" == 50 end, "Light the fire.", "Light it.") hear()
      expect(story "SideQuests.Farewell.IsGoingToResurrectionNight5" == (game.fire or false))
    end,
    night = function(game)
      go "ToBeachNight"
      if not game.fire then return end
      touch "campFire" readUntil(function() return quest "Farewell" == 120 end) hear()
      touch "farewareYannyHere" untilState "SeaNight"
    end,
  },
}

-- Igor, the fisherman and Aelred ask for the elixir, one after the other.
local function whoDrinks(game)
  local tower, machine, beach = { "Keep it." }, { "No. Go home, Igor." }, { "Sit down with him.", "Hold it still." }
  if game.elixir == "Aelred" then tower = { "Give it to him.", "Drink." }
  elseif game.elixir == "Igor" then machine = { "Give him the elixir.", "Drink." }
  elseif game.elixir == "fisherman" then beach = { "Give him the elixir.", "Give it." } end
  local function stands(at) return function() return story "TheMainStory.TheTimeTraveler" == at end end

  time(4, false, 8)
  stage("TheMainStory.TheTimeTraveler", 2800)
  go "CastleTowerAelredRoom" readUntil(stands(2900), table.unpack(tower)) hear()
  time(5, true, 9)
  stage("TheMainStory.TheTimeTraveler", 3400) go "ToMistForest2" readUntil(stands(3500), table.unpack(machine)) hear()
  stage("TheMainStory.TheTimeTraveler", 3550) go "ToBeach" readUntil(stands(3600), table.unpack(beach)) hear()
end

local function decide(game)
  stage("TheMainStory.EscapeTheJail", 10)
  go "Dungeon1_3" touch "sellSwordInTheCell"
  local isFreed = game.sellsword ~= false
  local cell = isFreed and { "I'll let you out." } or { "You stay where you are.", "You stay here." }
  readUntil(function() return story "TheMainStory.EscapeTheJail" == 15 end, table.unpack(cell)) hear()

  time(4, true, 7)
  go "BloodMoonInnRoom"
  readUntil(function() return story "TheMainStory.TheTimeTraveler" == 10 end,
    game.power and "Give it to me." or "No, thank you.") hear()
  if not isFreed then  -- he is asked again, ten thousand years too early
    go "BloodMoonDungeon1_3_10000Ago" untilState("BloodMoonDungeon1_1", "You stay here.", "Yes.")
  end

  stage("TheMainStory.VedOvidIrezav", 2500)
  stage("TheMainStory.TheMissingWoman", 100) stage("SideQuests.Backlash", 20)
  roads[game.road].morning(game)

  stage("TheMainStory.TheTimeTraveler", 2600)
  time(4, false, 8)
  go "CastleTowerStudyRoom" touch "door0"
  if game.isGateShut then
    readUntil(function() return story "TheMainStory.TheTimeTraveler" == 2650 end, "Leave it shut.") hear()
  else
    untilState("CastleTowerStairs", "Open it.", "Open it all the same.")
  end
  whoDrinks(game)
  roads[game.road].promise(game)
end

-- Reads what is said, wins the fights, and takes the way that a place offers, until one is there. Some ways depend on
-- the story: those are a function that names them. Before each he pauses: clicks that go on after a talk don't count.
local function onTo(place, ways)
  local function way()
    local here = ways[state()] or {}
    for _, one in ipairs(type(here) == "function" and here() or here) do if sees(one) then return one end end
  end
  for _ = 1, 900 do
    if state() == place then return end
    if sees "Answer1" then tap "Answer1"
    elseif sees "Keep it" then tap "Keep it"
    elseif sees "Reading" then tap "Reading"
    elseif sees "Panel" then tap "Panel"
    elseif player "battle" == 1 then wait(1) winAtOnce()
    elseif player "talking" == 0 and way() then wait(0.8) if way() then tap(way()) end end
    wait(0.25)
  end
  error(("no way from %s to %s"):format(state(), place), 2)
end

local function sleep(game)
  go "InnIndoor" hear() touch "Right" untilState("InnRoom", "Good night, Robert.")
  touch "bed" untilState "TheGate"
  if not game.isGateShut then untilState "Home" end
  untilState "InnRoom"
  onTo("InnIndoor", { InnRoom = { "Backward" } })
end

-- The boat waits until the Saint is over.
local function onIslandBeach()
  local isOver = quest "Backlash" >= 260 or quest "UltimateGoal" >= 200 or quest "Farewell" >= 220
  return { isOver and "boat" or "Left" }
end
local function rowHome()
  onTo("SeaMorning", {
    IslandBeachNight = onIslandBeach, IslandNight = { "Backward" }, ToBeachNight = { "Left" },
  })
end

local function lastMorning(game)
  onTo("ToBeach", { SeaMorning = { "Forward" } }) hear()
  go "InnIndoor" hear()
  if game.road == "UltimateGoal" then see "Backward" tap "Backward" arrive "Inn" hear() end
  go "ToWindMill1_4" hear()
  touch "Forward"
  onTo("InsideAirship", { AirshipStation = { "airship" } })
end

local function fifteenYearsLater()
  onTo("MainMenu", {
    FutureAirshipStation = { "Backward" }, FutureToWindMill1_3 = { "Backward" }, FutureToWindMill1_2 = { "Backward" },
    FutureInn = { "Backward", "door" }, FutureInnIndoor = { "Backward" }, FutureGeneralStore = { "Backward" },
    FuturePlaza = { "Backward", "chair" }, FutureBeach = { "bottle" },
  })
end

games = {
  { road = "Backlash", power = true, elixir = "Igor", endings = "VazevEnding1 SaintEnding1 JoyValleyEnding3" },
  { road = "UltimateGoal", meelia = true, elixir = "Aelred", endings = "VazevEnding4 SaintEnding2 JoyValleyEnding2" },
  { road = "Farewell", fire = true, power = true, endings = "VazevEnding3 SaintEnding3 JoyValleyEnding4" },
  { road = "UltimateGoal", power = true, elixir = "Igor", endings = "VazevEnding1 SaintEnding4 JoyValleyEnding2" },
  { road = "Farewell", elixir = "fisherman", endings = "VazevEnding2 SaintEnding5 JoyValleyEnding1" },
  { road = "UltimateGoal", sellsword = false, endings = "VazevEnding3 SaintEnding6 JoyValleyEnding4" },
  -- Whoever left the gate shut doesn't come home in his dream either.
  { road = "Backlash", isGateShut = true, elixir = "fisherman", endings = "SaintEnding1 JoyValleyEnding1" },
}

-- From New Game to the title, with exactly the endings that were earned. `onTheWay` is done before the last night.
function play(game, onTheWay)
  arrive("MainMenu", 60)
  if sees "Skip" then tap "Skip" end
  see "New Game" tap "New Game" arrive "Intro"
  local before = #achievements()
  decide(game)
  if onTheWay then onTheWay() end
  sleep(game)
  roads[game.road].night(game)
  rowHome()
  lastMorning(game)
  fifteenYearsLater()
  local reached = {}
  for i, name in ipairs(achievements()) do
    if i > before and name:match "Ending" then reached[#reached + 1] = name end
  end
  expect(table.concat(reached, " ") == game.endings, "it ended with " .. table.concat(reached, " "))
end
