-- An `Animator` with nothing but one clip of its own object, from the moment it is shown:
--   steam = { Animator = clip(4, { y = { 0, 0, 4, 0.3 } }, "again") }
return function(length, tracks, again)
  local plays = { loop = again ~= nil, clip = { length = length, tracks = { ["."] = tracks } } }
  return { rig = { states = { Plays = plays } } }
end
