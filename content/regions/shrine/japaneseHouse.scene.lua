-- The rooms of the corridor, for those who build them: ./play --scene japaneseHouse
-- They come by themselves, round three corners.
local room = include "regions/shrine/loopRoom.lua"
local function kept(name, o)
  o.name, o.active = name, false
  return room(o)
end

return {
  objects = {
    { name = "maze", position = { 0, -1.6, -3 } },
    kept("roomPrefab", { left = { who = 1 }, right = { who = 2, looksBack = true } }),
    kept("fiveInTheCorner", { turn = 1, ghosts = { "WomanBack", "ManBack", "ChildBack", "WomanBack", "ManBack" } }),
    kept("threeInTheCorner", { turn = -1, ghosts = { "ManBack", "ChildBack", "WomanBack" } }),
    kept("nobodyInTheCorner", { turn = 1 }),
    { name = "wind", SoundEmitter = { event = "flyingWindAmb", whileShown = true } },
    { name = "House", UILogicJapaneseHouse = {
      maze = "maze", pool = "JapaneseHouse", roomPrefab = "roomPrefab", roomTurnRight5GhostPrefab = "fiveInTheCorner",
      roomTurnLeft3GhostPrefab = "threeInTheCorner", roomTurnRightNoGhostPrefab = "nobodyInTheCorner",
    } },
  },
}
