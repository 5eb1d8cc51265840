-- The tunnel with the torches, and who lives off them.
local function watcher(name, x, y, z) return { prefab = "minions/Watcher", name = name, position = { x, y, z } } end
local function flame(name, speed)
  return { prefab = "regions/dungeon/Flame", name = name, picture = "regions/dungeon/DungeonExplore2#" .. name, Animator = { speed = speed } }
end

return {
  picture = "regions/dungeon/DungeonExplore2",
  objects = {
    { name = "Fight", Watchers = { type = "NewEyeMonsterBrown", tint = "#ffd2a0", watchers = { "Watcher1", "Watcher2", "Watcher3" } } },
    flame("flame1", 1.05), flame("flame2", 0.87),
    watcher("Watcher1", 0, 0.3, 1.9), watcher("Watcher2", -2, 0, 1.9), watcher("Watcher3", 2, 0.4, 1.8),
  },
}
