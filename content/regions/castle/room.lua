-- What all rooms of the castle share: Guganza is a mouse until the lion bites, and forgets it with each door.
--   include "regions/castle/room.lua" ("CastleJail", { leaving = "stepConcrete", ... })
-- `air` is what one hears there besides the music; without it, a hearth, a draught, and a table that is being laid.
-- With `hasOwnMask` the player's own mask can come down over the picture: SetOwnMask(true). All other words are those
-- of places/place.lua.
local quest = include "regions/castle/quest.lua"

-- Seen from inside. It lies before whoever speaks.
local function mask(sheet)
  local picture = "regions/castle/MouseMask#" .. sheet
  return { name = sheet, picture = picture, active = false, sprite = { sortingLayer = "NPC", order = 90 } }
end

return function(name, o)
  o.place = o.place or "Location/" .. name
  o.rules, o.objects = o.rules or {}, o.objects or {}
  o.air = o.air or "castleHallAmb"
  if o.cast and o.cast.always:find "Guganza" then
    table.insert(o.rules, 1, { when = quest.from(10, 399), run = "SetMouseMask(true)" })
  end
  for _, person in ipairs(o.people or {}) do  -- whoever has nothing to say at this stage bows
    if type(person.talk) ~= "string" then
      person.talk = person.talk or {}
      local bow = ("Swing('%s', 4, 1.2) PlayOneShot('touchedCloth')"):format(person.name)
      table.insert(person.talk, { run = bow, isIdle = true })
    end
  end
  if o.hasOwnMask then
    o.functions = o.functions or {}
    for _, sheet in ipairs { "mask", "maskLeft", "maskRight", "lash" } do table.insert(o.objects, mask(sheet)) end
    o.functions.SetOwnMask = {
      on = "PlayOneShot('EquipClothes') SlideIn('mask', 0, 9, 0.35)",
      off = "SlideOut('mask', 0, 9, 0.5)",
    }
    o.hasOwnMask = nil
  end
  return include "places/place.lua" ("regions/castle/" .. name, o)
end
