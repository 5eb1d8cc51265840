-- A monster or a boss as he is drawn, for scenes in which he only lies or stands there:
--   figure("FrogAsleep", "bosses/frog", { position = { 0, -1, 3.8 }, scale = 1.4 })
return function(name, drawing, o)
  local children = o.children or {}
  for _, group in ipairs(include(drawing .. ".atlas.lua").groups) do
    if not group.hidden then
      children[#children + 1] = { name = group.name, picture = drawing .. "#" .. group.name, sprite = o.sprite }
    end
  end
  o.name, o.children, o.sprite = name, children, nil
  return o
end
