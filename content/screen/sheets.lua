-- For scenes that have more to say about the sheets of their drawing:
--   local sheet = include("screen/sheets.lua") "regions/island/Island1_1"
--   sheet("palm1", { Swaying = { degrees = 0.9 } })
return function(drawing)
  return function(name, more)
    local object = { name = name, picture = drawing .. "#" .. name }
    for key, value in pairs(more or {}) do object[key] = value end
    return object
  end
end
