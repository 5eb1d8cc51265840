-- The two signs of the shopping street, which hang on chains so close to each other that they fence.
local perPixel = 2 * 3 * math.tan(math.rad(30)) / 720  -- at depth 0, for the resting camera

return function(drawing)
  local groups = {}
  for _, group in ipairs(include(drawing .. ".atlas.lua").groups) do groups[group.name] = group end

  -- Everything that hangs on a bar swings round one point of it.
  local function hang(name, x, y, depth, period, parts)
    local function at(px, py, d)
      return { (px - 640) * perPixel * (d + 3) / 3, (360 - py) * perPixel * (d + 3) / 3, d }
    end
    local pivot = at(x, y, depth)
    local children = {}
    for i, part in ipairs(parts) do
      local group = groups[part]
      local joint = group.joint or { group.x + group.width / 2, group.y + group.height / 2 }
      local place = at(joint[1], joint[2], group.depth)
      children[i] = {
        name = part, picture = drawing .. "#" .. part,
        position = { place[1] - pivot[1], place[2] - pivot[2], place[3] - pivot[3] },
      }
    end
    return { name = name, position = pivot, Swaying = { degrees = 1.6, period = period }, children = children }
  end

  return {
    hang("ScalesSign", 506, 172, 5.9, 5.3, { "scalesChains", "scales" }),
    hang("SwordSign", 760, 190, 5.9, 4.4, { "swordChains", "sword" }),
  }
end
