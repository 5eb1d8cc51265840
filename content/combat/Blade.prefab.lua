-- The player's blade, and the paper that it needs: pieces for what it cuts, effects for what it meets.
return {
  name = "Blade", DontDestroy = {}, ShardoDragToSlice = {},
  children = { { name = "Slices", SlicesPoolManager = { length = 240 } }, { name = "SceneData", SceneData = {} } },
}
