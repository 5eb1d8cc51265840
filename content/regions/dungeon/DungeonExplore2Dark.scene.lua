-- The dark tunnel. They see better here than you do.
local function watcher(name, x, y, z) return { prefab = "minions/Watcher", name = name, position = { x, y, z } } end

return {
  picture = "regions/dungeon/DungeonExplore2Dark",
  objects = {
    { name = "Fight", Watchers = { type = "NewEyeMonsterDark", tint = "#8f9ad8", watchers = { "Watcher1", "Watcher2", "Watcher3" } } },
    watcher("Watcher1", 1.6, 0.5, 1.9), watcher("Watcher2", -1.8, 0.4, 1.9), watcher("Watcher3", 0, 0, 1.8),
  },
}
