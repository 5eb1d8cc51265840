-- Clips as one thinks of them: a body goes from pose to pose. A pose says what differs from rest.
--
--   local poses = include "bosses/poses.lua"
--   local up, down = { shoulderR = { rotation = -100 } }, { shoulderR = { rotation = 30 }, body = { scaleY = 0.9 } }
--   tracks = poses.through { 0, {}, 0.8, up, "OutCubic", 1, down, "InCubic", 1.6, {} }
--
-- A time, the pose in which the body is then, and the ease that leads there. `both(a, b)` is a pose with what another
-- one changes in it; `lag` of a part holds for the whole clip.
local rests = { scale = 1, scaleX = 1, scaleY = 1, alpha = 1 }
local poses = {}

function poses.both(pose, change)
  local sum = {}
  for _, one in ipairs { pose, change } do
    for part, values in pairs(one) do
      sum[part] = sum[part] or {}
      for name, value in pairs(values) do sum[part][name] = value end
    end
  end
  return sum
end

function poses.through(steps)
  local keys = {}  -- { time, pose, ease }
  for _, step in ipairs(steps) do
    if type(step) == "number" then keys[#keys + 1] = { step }
    elseif type(step) == "table" then keys[#keys][2] = step
    else keys[#keys][3] = step end
  end
  local tracks = {}
  for _, key in ipairs(keys) do
    for part, values in pairs(key[2]) do
      tracks[part] = tracks[part] or {}
      for name, value in pairs(values) do tracks[part][name] = name == "lag" and value or {} end
    end
  end
  for part, track in pairs(tracks) do
    for name, course in pairs(track) do
      for _, key in ipairs(name == "lag" and {} or keys) do
        local pose = key[2][part] or {}
        course[#course + 1] = { key[1], pose[name] or rests[name] or 0, key[3] }
      end
    end
  end
  return tracks
end

return poses
