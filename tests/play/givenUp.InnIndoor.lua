-- Whatever goes on when somebody gives up for the title: the page to which he then goes back is as he saved it, with
-- all that hangs there, at its usual pace, and with its own music.
local function look()
  local seen = playing()
  table.sort(seen)
  local display = { "BookButton", "Settings", "Right", "Backward", "Panel", "Close", "Yes", "Face1", "Feather" }
  for _, thing in ipairs(display) do seen[#seen + 1] = sees(thing) and thing or "-" end
  for _, what in ipairs { "battle", "busy", "menu", "talking", "speed", "isVisionOn", "isBlock", "isCasting", "hp" } do
    seen[#seen + 1] = what .. " " .. player(what)
  end
  for _, thing in ipairs(things()) do seen[#seen + 1] = thing.name end
  return table.concat(seen, ", ")
end
local function fights()
  waitFor(function() return fight "Caterpillar" end)
  waitFor(function() return enemy().hp end)
  wait(1)
end

local moments = {
  { "a blow behind the shield", "DungeonExplore1", function() fights() hold "Space" slash(enemy().parts[1]) end },
  { "killer vision", "DungeonExplore1", function()
    fights()
    waitFor(function() press "W" return player "isVisionOn" == 1 end)
  end },
  { "the last blow", "DungeonExplore1", function() fights() winAtOnce() wait(0.5) end },
  { "a boss and his spells", "DungeonExplore1", function()
    waitFor(function() return fight "TheSaintBoss" end, 20)
    waitFor(function() weaken(100) return plays "TheSaintHumanShapeMissile" end, 30)
  end },
  { "death", "DungeonExplore1", function() order "Dead()" arrive "Dead" wait(0.8) end },
  { "a question", "InnIndoor", function() talk "TheTimeTraveler/Night4/Sewer/Climb" see "Climb." end },
  { "a gift", "Island1_1", function() order [[AcquireItem("Fish", true)]] touch "Keep it" end },
  { "a show without a display", "Island1_1", function()
    order [[SetDisplay(false) SetCompanionCanvas(false) IsDrugActive(true) BlurOn()]]
    order [[InsertBGM("sad") SetLut("ninjaSpell", 0, 1, 1)]] wait(1)
  end },
}

arrive "InnIndoor"
waitFor(isFree, 20)
order [[AddCompanion("Vasco")]]
touch "bottle" touch "Slot1" touch "Yes" see "Remove" tap "Close" wait(4)
local before = look()
for _, moment in ipairs(moments) do
  local name, place, happens = table.unpack(moment)
  enter(place) arrive(place)
  happens()
  press "Escape" touch "Leave" touch "Back to the title" touch "Yes"
  release "Space"
  arrive "MainMenu"
  tap "Skip" touch "Continue" touch "Slot1" touch "Yes"
  arrive "InnIndoor" wait(4)
  local after = look()
  expect(after == before, ("after %s:\n  %s\n  but it was\n  %s"):format(name, after, before))
end
