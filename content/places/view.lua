-- A whole drawing as one object, for places that are seen in several: view("sunset", "regions/dreams/HomeSunset")
-- `dress` says more about its parts, by their names, as in `places/place.lua`. The place itself then has
-- `picture = false`.
return function(name, drawing, dress, more)
  local sheets = {}
  for _, group in ipairs(include(drawing .. ".atlas.lua").groups) do
    local sheet = { name = group.name, picture = drawing .. "#" .. group.name, active = not group.hidden }
    for key, value in pairs(dress and dress[group.name] or {}) do sheet[key] = value end
    sheets[#sheets + 1] = sheet
  end
  local object = { name = name, children = sheets }
  for key, value in pairs(more or {}) do object[key] = value end
  return object
end
