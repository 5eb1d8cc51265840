-- How far Tina's quest has come, as the rooms and the map of the castle ask it:
--   quest.from(160, 199)     its stage lies there; quest.from(300) is from there on
--   quest.found(1, 4)        all these clues are found
--   quest.night(3000, 3099)  how far the night is, by the main story
--   quest.invites "Lion"     he is to be asked to the funeral
local clues = {
  "FoundClue1Approach", "FoundClue2LionMan", "FoundClue3CrocodileMan", "FoundClue4HyenaMan", "FoundClue5CrossBow",
  "FoundClue6LetterSecret", "FoundClue7CastleKey", "FoundClue8FoundBloodArrow",
}

local function between(variable)
  return function(least, most)
    if most then return ("Within('%s', %d, %d)"):format(variable, least, most) end
    return ("Int('%s') >= %d"):format(variable, least)
  end
end

local function found(...)
  local all = {}
  for i, number in ipairs { ... } do all[i] = ("Bool('SideQuests.TinasQuest.%s')"):format(clues[number]) end
  return table.concat(all, " and ")
end

-- Each is asked to the funeral once.
local function invites(guest)
  return ("Int('SideQuests.TinasQuest') >= 340 and not Bool('SideQuests.TinasQuest.Invited%s')"):format(guest)
end

return {
  from = between "SideQuests.TinasQuest", night = between "TheMainStory.TheTimeTraveler", found = found,
  invites = invites,
}
