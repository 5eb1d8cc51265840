-- Those who stand up for the Saint in heaven, two at a time.
local angels, places = {}, {}
for i = 1, 6 do
  local name = "Angel" .. i
  places[i] = name
  angels[i] = { prefab = "minions/FallenAngel", name = name, position = { i % 2 == 0 and 1.7 or -1.7, 0.3, 0 } }
end
return { name = "FallenAngels", FallenAngelManager = { fallenAngelArray = places }, children = angels }
