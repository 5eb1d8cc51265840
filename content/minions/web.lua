-- One web: strings from a mouth to somewhere behind the player's ears, and the lump that flies ahead of them.
--
--   include "minions/web.lua" ("Web", "head", 5)
return function(name, from, count)
  local children, strings, ends = {}, {}, {}
  for i = 1, count do
    strings[i], ends[i] = "String" .. i, "End" .. i
    children[#children + 1] = { name = ends[i] }
    children[#children + 1] = {
      name = strings[i],
      layer = "Destructible",
      LineRenderer = { sortingLayer = "MonsterSkill", order = 90 + i, picture = "screen/props#thread" },
      RopeBridge3D = { StartPoint = from, EndPoint = ends[i], ropeSegLen = 0.1, segmentLength = 36, lineWidth = 0.035 },
      LineCollision = {}, WebString = {}, TriggerHandler = {}, Body2D = {},
      Collider2D = { isTrigger = true, box = { 0.01, 0.01 } },
    }
  end
  children[#children + 1] = {
    name = "Lump",
    picture = "minions/scraps#web",
    position = { 0, 0, 0 },
    sprite = { sortingLayer = "MonsterSkill", order = 97 },
  }
  return {
    name = name,
    SpiderWebController = { startingPoint = from, endPoints = ends, webStringArray = strings, webMissle = "Lump" },
    children = children,
  }
end
