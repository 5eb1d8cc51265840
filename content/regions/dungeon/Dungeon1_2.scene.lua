-- The guardroom before the cells. Three watchers come in, one after the other; the state counts them,
-- and lets the blade through once the talk is over.
local function to(value, length) return { 0, value[1], length / 2, value[2], length, value[1] } end

local function watcher(name, x, y, z, period)
  return { name = name, active = false, position = { x, y, z },
    Animator = { rig = { states = { Hover = { loop = true, clip = { length = period, tracks = { body = { y = to({ -0.09, 0.09 }, period) } } } } } } },
    children = { { name = "body", layer = "Flesh", tag = "Untagged", picture = "minions/eye#whole", position = { 0, 0, 0 }, Collider2D = { fit = "picture" }, Body2D = {}, DestructibleSprite = { indestructible = true } } } }
end

local function flame(name, period)
  return { name = name, picture = "regions/dungeon/Dungeon1_2#" .. name,
    Animator = { rig = { states = { Burn = { loop = true, clip = { length = period, tracks = { ["."] = { scale = {
      { 0, { 1, 1, 1 } }, { period * 0.2, { 0.94, 1.1, 1 } }, { period * 0.45, { 1.05, 0.93, 1 } }, { period * 0.7, { 0.97, 1.06, 1 } }, { period, { 1, 1, 1 } } } } } } } } } } }
end

return {
  picture = "regions/dungeon/Dungeon1_2",
  objects = {
    { name = "Guardroom", ScenePanel = { parts = { fog = "fog", watcher1 = "Watcher1", watcher2 = "Watcher2", watcher3 = "Watcher3" } } },
    flame("flame1", 0.9), flame("flame2", 1.13),
    { name = "fog", picture = "regions/dungeon/Dungeon1_2#fog" },
    watcher("Watcher1", -2.8, 0.1, 1.9, 2.6), watcher("Watcher2", 1.7, 0.5, 1.9, 2.1), watcher("Watcher3", 0, 0.1, 1.8, 1.7),
  },
}
