-- What a thing does that somebody touches and that has nothing else to do: it gives way a little, sounds like what it
-- is made of, and is still again. Places say `of = "Wood"`; this is the one table of how far, how long and how loud.
-- What hangs on its joint swings; what stands tips, a large thing as far at its edge as a small one.
local atlas = include "places/atlas.lua"
local hangs, stands, locked = { 25, 1.8 }, { 5, 0.7 }, { 2.5, 0.4 }  -- pixels, seconds
local sounds = {
  Wood = "touchedWood", Metal = "touchedMetal", Glass = "touchedGlass", Cloth = "touchedCloth", Paper = "touchedPaper",
  Lock = "touchedLock",
}

-- The orders for a sheet of a drawing, as its atlas describes it.
return function(sheet, material)
  local sound = sounds[material] or error(("nothing is made of %s"):format(material), 0)
  local joint = atlas.joint(sheet)
  local above, below = joint[2] - sheet.y, sheet.y + sheet.height - joint[2]
  local aside = math.max(joint[1] - sheet.x, sheet.x + sheet.width - joint[1])
  local reach = math.sqrt(math.max(above, below) ^ 2 + aside ^ 2)
  local way = material == "Lock" and locked or above < sheet.height / 3 and hangs or stands
  return ("Swing('%s', %.2f, %g) PlayOneShot('%s')"):format(sheet.name, math.deg(way[1] / reach), way[2], sound)
end
