-- Who killed the pigeon? What all ways to the answer share: five clues, three suspects, an accusation, and whoever was
-- named lies on the table when one comes down from the tower.
local function quest() return story "SideQuests.TinasQuest" end

-- Places of the map, doors, and things to tap, one after the other. What is said on the way is heard.
function walk(steps)
  for step in steps:gmatch "%S+" do
    local from = state()
    local thing = step == "back" and "Backward" or step
    see(thing) wait(0.4) tap(thing)
    if from == "CastleMap" then see "Yes" tap "Yes" end
    if from == "CastleMap" or step == "back" or step:match "^to%u" then
      waitFor(function() return state() ~= "" and state() ~= from end, 20)
      wait(state() == "CastleMap" and 0 or 1.6)
      if sees "Panel" then hear() end
    else
      wait(0.6) hear()
    end
  end
end

local function begin()
  enter "CastleFountainRoom" arrive "CastleFountainRoom"
  order [[
    for _, clue in ipairs { "1Approach", "2LionMan", "3CrocodileMan", "4HyenaMan", "5CrossBow", "6LetterSecret", "7CastleKey", "8FoundBloodArrow" } do
      Set("SideQuests.TinasQuest.FoundClue" .. clue, false)
    end
    for _, flag in ipairs { "InvitedLion", "InvitedCrocodile", "InvitedHyena", "CastleBarrackRoom1.Wall" } do
      Set("SideQuests.TinasQuest." .. flag, false)
    end
    Set("Day", 4) Set("IsMorning", false) Set("TheMainStory.TheTimeTraveler", 1750) Set("SideQuests.TinasQuest", 300)
  ]]
  enter "CastleMap" arrive "CastleMap"
end

-- A road has four walks: two to the clues, one round the suspects, one to the last clues. Then it names the accused:
-- the `answer` that is chosen, his `number`, and how he lies on the table then (`dead`).
function solve(road)
  begin()
  walk(road[1]) walk(road[2])
  expect(quest() == 300, "nobody is invited before all five clues are found")
  walk "kitchen toCastleMap" expect(quest() == 340)
  walk(road[3]) expect(quest() >= 360, "all three are invited")
  walk(road[4]) expect(quest() == 400)
  walk "kitchen" see "guganzaInScene" wait(0.5) tap "guganzaInScene" wait(0.6) hear(road.answer)
  expect(quest() == 440 and story "SideQuests.TinasQuest.KillerIndex" == road.number)

  order [[Set("TheMainStory.TheTimeTraveler", 3000)]]  -- the tower has a play of its own
  walk "toCastleMap hall"
  expect(quest() == 550) see(road.dead)
  expect(story "TheMainStory.TheTimeTraveler" == 3100)
end
