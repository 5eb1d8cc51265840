-- A ribcage like a cloister, with somebody's washing in it. Later its ribs have got up and put a worm on.
local stage = "Int('SideQuests.Cycle')"
local talk = "SideQuests/Cycle/Day4/MistForestDesertSandWormArea/"
local bones = "ribsFar ribs ribsNear washing bone1 bone2 bone3 bone4"
local drawing = "regions/desert/MistForestDesertSandWormArea"
local dress = {
  smallRibs = {},
  shirt = {
    position = { 0.75, 0.9, 4.4 }, sprite = { sortingLayer = "Monster", order = 90 },
    Swaying = { degrees = 14, period = 1.1 },
  },
}
for name in bones:gmatch "%S+" do dress[name] = {} end

local function worm(name, x, z, size)
  local children = { { prefab = "minions/SandWorm", SandWorm = { sand = "regions/desert/Friday" } } }
  return { name = name, active = false, position = { x, -1.9, z }, scale = size, children = children }
end
-- It rises after so many seconds, and roars.
local function rises(name)
  return ("wait given\nInsertBGM('islandMinion') Appear('%s', 0) Cue('%s', 'FadeIn')\n"):format(name, name)
end
-- The blade reaches it only when the talk says so.
local function can_be_hurt(name, fight)
  return {
    on = ("Tell('%s', 'SandWorm.SetAttackable', true) %s()"):format(name, fight),
    off = ("Tell('%s', 'SandWorm.SetAttackable', false)"):format(name),
  }
end

return include "regions/desert/sand.lua" ("MistForestDesertSandWormArea", {
  place = "Location/MistForestDesertSandWormArea",
  taps = {
    washing = { of = "Cloth" }, bone1 = { of = "Wood" }, bone2 = { of = "Wood" }, bone3 = { of = "Wood" },
    bone4 = { of = "Wood" },
  },
  cards = { SetRibcagePanel = drawing .. "#ribcagePanel" },
  dress = dress,
  objects = { worm("BigSandWorm", -0.6, 5, 2.7), worm("SmallSandWorm", 1.9, 4.6, 1.2) },
  functions = {
    -- Whoever felt the washing sees his shirt again, on a thorn.
    BigSandWormFadeIn = rises "BigSandWorm"
      .. "wait 3.4 if Bool('SideQuests.Cycle.FeltTheShirt') then Appear('shirt', 0.4) end",
    SmallSandWormFadeIn = rises "SmallSandWorm",
    SetBigSandWormAttackable = can_be_hurt("BigSandWorm", "MeetTheBigOne"),
    SetSmallSandWormAttackable = can_be_hurt("SmallSandWorm", "MeetTheSmallOne"),
  },
  rules = {
    { when = stage .. " >= 71", hide = bones },
    { talk = talk .. "Start" },
  },
  fights = {
    {
      begins = "MeetTheBigOne", music = "islandMinion", run = "Battle(true)",
      won = [[
        Battle(false) SlideOut('shirt', 0, -4, 0.6)
        each 0.25 Drop('ribsNear ribs ribsFar', 9, 0.5)
        each 0.25 PlayOneShot('ribFalls ribFalls ribFalls')
      ]], wait = 1.6, talk = talk .. "DoneKillingSandWorm",
    },
    {
      begins = "MeetTheSmallOne", music = "islandMinion", run = "Battle(true)",
      won = "Battle(false) Drop('smallRibs', 6, 0.5)\nwait 0.4\nPlayOneShot('ribFalls')",
      wait = 1.2, talk = talk .. "DoneKillingSandWorm",
    },
  },
  backward = { to = "MistForestDesertLong1", arrow = stage .. " <= 80" },
  forward = { to = "MistForestDesertLong2", after = "SetMovement" },
})
