-- The guardroom before the cells. Three watchers come in, one after the other.
local function watcher(name, x, y, z) return { prefab = "minions/Watcher", name = name, position = { x, y, z } } end

local function flame(name, speed)
  return { prefab = "regions/dungeon/Flame", name = name, picture = "regions/dungeon/Dungeon1_2#" .. name, Animator = { speed = speed } }
end

return {
  picture = "regions/dungeon/Dungeon1_2",
  objects = {
    { name = "Guardroom", ScenePanel = { parts = { fog = "fog", watcher = "Watcher1" } }, Watchers = { watchers = { "Watcher1", "Watcher2", "Watcher3" } } },
    flame("flame1", 1.1), flame("flame2", 0.9),
    { name = "fog", picture = "regions/dungeon/Dungeon1_2#fog" },
    watcher("Watcher1", -2.8, 0.1, 1.9), watcher("Watcher2", 1.7, 0.5, 1.9), watcher("Watcher3", 0, 0.1, 1.8),
  },
}
