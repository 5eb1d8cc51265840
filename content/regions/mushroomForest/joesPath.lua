-- A stretch of Joe's path where something waits for whoever comes first.
return function(name, o)
  local beaten = "SideQuests.JoeMission.Beaten" .. name:match "1_%d"
  return include "places/place.lua" ("regions/mushroomForest/" .. name, {
    cast = { always = "Joe" },
    dress = o.dress,
    objects = { { prefab = "screen/Fireflies" } },
    fights = {
      {
        when = "not Bool('" .. beaten .. "')", spawner = o.spawner, music = "mushroomForestBattle",
        won = "Set('" .. beaten .. "', true)", talk = "SideQuests/JoeMission/Day3/" .. name,
      },
    },
    forward = { { to = o.forward, step = "stepLeaves" } },
    backward = { { to = o.backward, step = "stepLeaves" } },
  })
end
