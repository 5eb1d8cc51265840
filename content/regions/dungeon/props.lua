-- What the scenes of the jail have in common.
return {
  -- One of those that wait there; `Watchers` lets them in.
  watcher = function(name, x, y, z) return { prefab = "minions/Watcher", name = name, position = { x, y, z } } end,
  -- A torch's flame in a drawing. Each flickers at its own speed.
  flame = function(drawing, name, speed)
    return {
      prefab = "regions/dungeon/Flame", name = name, picture = drawing .. "#" .. name, Animator = { speed = speed },
    }
  end,
}
