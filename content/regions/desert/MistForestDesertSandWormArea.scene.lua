-- A ribcage like a cloister, with somebody's washing in it. Later its ribs have got up and put a worm on.
local stage = "Int('SideQuests.Cycle')"
local talk = "SideQuests/Cycle/Day4/MistForestDesertSandWormArea/"
local bones = "ribsFar ribs ribsNear washing bone1 bone2 bone3 bone4"
local drawing = "regions/desert/MistForestDesertSandWormArea"
local dress = { smallRibs = {}, shirt = {} }
for name in bones:gmatch "%S+" do dress[name] = {} end

local function worm(name, x, z, size)
  return { name = name, active = false, position = { x, -1.9, z }, scale = size, children = { { prefab = "minions/SandWorm" } } }
end
-- It rises after so many seconds, and roars.
local function rises(name) return ("wait given\nAppear('%s', 0) Cue('%s', 'FadeIn')"):format(name, name) end
-- The blade reaches it only when the talk says so.
local function can_be_hurt(name, fight)
  return {
    on = ("Tell('%s', 'SandWorm.SetAttackable', true) %s()"):format(name, fight),
    off = ("Tell('%s', 'SandWorm.SetAttackable', false)"):format(name),
  }
end

return include "regions/desert/sand.lua" ("MistForestDesertSandWormArea", {
  place = "Location/MistForestDesertSandWormArea",
  cards = { SetRibcagePanel = drawing .. "#ribcagePanel" },
  dress = dress,
  objects = { worm("BigSandWorm", -0.6, 5, 1.5), worm("SmallSandWorm", 1.9, 4.6, 0.8) },
  functions = {
    BigSandWormFadeIn = rises "BigSandWorm", SmallSandWormFadeIn = rises "SmallSandWorm",
    SetBigSandWormAttackable = can_be_hurt("BigSandWorm", "MeetTheBigOne"),
    SetSmallSandWormAttackable = can_be_hurt("SmallSandWorm", "MeetTheSmallOne"),
  },
  rules = {
    { when = stage .. " >= 71", hide = bones },
    { talk = talk .. "Start" },
  },
  fights = {
    {
      begins = "MeetTheBigOne", music = "IslandMinion", run = "Battle(true)",
      won = "Battle(false)\neach 0.25 Drop('ribsNear ribs ribsFar', 9, 0.5)", wait = 1.6, talk = talk .. "DoneKillingSandWorm",
    },
    {
      begins = "MeetTheSmallOne", music = "IslandMinion", run = "Battle(true)",
      won = "Battle(false) Drop('smallRibs', 6, 0.5)", wait = 1.2, talk = talk .. "DoneKillingSandWorm",
    },
  },
  backward = { to = "MistForestDesertLong1", arrow = stage .. " <= 80" },
  forward = { to = "MistForestDesertLong2", after = "SetMovement" },
})
