-- The legs of spiders, which come in pairs: both do the same, each on its side. Tracks are called after the leg and its
-- joint, `leftLeg1_3`.
local legs = {}

-- Keys with their values the other way round, if `s` is -1; their times and eases stay.
function legs.mirrored(keys, s)
  local all, is_value = {}, false
  for i, key in ipairs(keys) do
    all[i] = is_value and key * s or key
    is_value = type(key) == "number" and not is_value
  end
  return all
end

-- Turns joints of the legs of those numbers: motion = { [3] = keys }. `sides` says which way each side counts, and
-- `lag(number, s)` how late a leg is.
function legs.move(tracks, which, motion, sides, lag)
  for n in which:gmatch "%d" do
    for side, s in pairs(sides) do
      for joint, keys in pairs(motion) do
        tracks[side .. n .. "_" .. joint] = { rotation = legs.mirrored(keys, s), lag = lag(tonumber(n), s) }
      end
    end
  end
  return tracks
end

return legs
