-- What all places of the last walk share: its colours, and that one looks out of Joe's eyes, who has neither book nor
-- sword. The first place of a walk says `opens`, the sound that is heard under the words on the black.
local place = include "places/place.lua"

local opening = [[
  Busy(true) BlackOut()
  wait 1
  ShowCaption('15YearsLater') PlayOneShot('%s')
  wait 2
  HideCaption()
  wait 1
  BlackScreen(false) Busy(false)
]]

return function(name, o)
  o.isClear, o.hasBook = true, false
  table.insert(o.rules, 1, { run = "SetLut('joeFuture', 0, 1, 0)\n" .. (o.opens and opening:format(o.opens) or "") })
  o.opens = nil
  return place("regions/future/" .. name, o)
end
