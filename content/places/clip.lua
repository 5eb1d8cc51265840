-- An `Animator` with nothing but one clip, from the moment it is shown:
--   steam = { Animator = clip(4, { y = { 0, 0, 4, 0.3 } }, "again") }
-- Its tracks move the object itself, or parts below it by their names. What it calls stands behind, with its seconds:
--   Animator = clip(0.6, { Face = { y = { 0, -3.4, 0.5, 0 } } }, "once", 0.05, call("SoundEmitter.Play"))
return function(length, tracks, how, ...)
  if how and how ~= "once" and how ~= "again" then error(('a clip plays "once" or "again", not %s'):format(how), 0) end
  local _, first = next(tracks)
  local has_parts = type(first) == "table" and first[1] == nil
  local clip = { length = length, tracks = has_parts and tracks or { ["."] = tracks }, events = { ... } }
  return { rig = { states = { Plays = { loop = how == "again", clip = clip } } } }
end
