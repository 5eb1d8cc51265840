-- The demon's hall behind a lattice door, and behind the hall the room where such halls are kept.
local clip = include "places/clip.lua"
local view = include "places/view.lua"
local touch, atlas = include "places/touch.lua", include "places/atlas.lua"
local isAlive = "Int('TheMainStory.TheOrientalWarrior') <= 10"
local hall, backstage = "regions/shrine/DemonRoom", "regions/shrine/DemonRoomBackstage"
local chalk = include "places/chalk.lua"
local function tapped(operation, ring)
  return {
    Collider2D = { fit = "bounds", isTrigger = true }, Tap = call("Room", "UILogicDemonRoom." .. operation),
    children = { ring },
  }
end

-- The door slides open, and one walks through.
local function past(x)
  return { x = { 0.1, 0, 0.7, x, "InOutSine" }, scale = { 0.5, 1, 1.4, 2.2, "InQuad" }, alpha = { 1, 1, 1.4, 0 } }
end
local walking = {
  parameters = { "Move" },
  first = "Outside",
  states = {
    Outside = { loop = true, clip = { length = 1, tracks = {} } },
    Inside = { clip = { length = 1.4, tracks = {
      bossDoorLeft = past(-3), bossDoorRight = past(3), startingRoom = past(0),
    } } },
  },
  transitions = { { on = "Move", to = "Inside" } },
}

-- A page sails down from the flies.
local function falling(late, sway)
  return { active = false, Animator = clip(3.4 + late, {
    y = { 0, 7, late, 7, 3.4 + late, 0, "Linear" },
    x = { 0, 0, late, sway, late + 1.1, -sway, late + 2.2, sway, late + 3.4, 0 },
    rotation = { 0, 0, late, 40, late + 1.1, -40, late + 2.2, 30, late + 3.4, 0 },
  }) }
end
local function hand(turn)
  return { Animator = { rig = {
    parameters = { "Cast" },
    first = "Hangs",
    states = {
      Hangs = { loop = true, clip = { length = 5, tracks = {
        ["."] = { y = { 0, 0, 2.5, 0.1, 5, 0 }, rotation = { 0, 0, 2.5, turn * 0.2, 5, 0 } },
      } } },
      Casts = { clip = { length = 2.2, tracks = { ["."] = {
        rotation = { 0, 0, 0.9, -turn, 1.2, turn, "OutCubic", 1.4, turn * 0.4, 1.7, turn, "OutCubic", 2.2, 0 },
        y = { 0, 0, 0.9, 0.5, 1.2, -0.2, "OutCubic", 2.2, 0 },
      } } } },
      Goes = { clip = { length = 1.4, tracks = { ["."] = { y = { 0, 0, 0.3, 0.2, 1.4, -7, "InCubic" } } } } },
    },
    transitions = { { on = "Cast", to = "Casts" }, { from = "Casts", to = "Goes" } },
  } } }
end

-- What stands about gives way to a hand, as in all places; while somebody fights it is in nobody's way.
local function answers(drawing, name, material)
  return {
    Collider2D = { fit = "bounds", isTrigger = true }, DisableComponentInBattle = { collider2D = name },
    Tap = call("Place", "Visit.Do", touch(atlas.find(drawing .. "#" .. name), material)),
  }
end

-- What hangs or rolls there goes farther.
local function moves(name, sound, tracks, seconds)
  return {
    Collider2D = { fit = "bounds", isTrigger = true },
    Tap = { call(name, "Animator.SetTrigger", "Touched"), call("Place", "Visit.Do", ("PlayOneShot('%s')"):format(sound)) },
    Animator = { rig = {
      parameters = { "Touched" }, first = "Rests",
      states = {
        Rests = { loop = true, clip = { length = 1, tracks = {} } },
        Moves = { clip = { length = seconds, tracks = { ["."] = tracks } } },
      },
      transitions = { { on = "Touched", to = "Moves" }, { from = "Moves", to = "Rests" } },
    } },
  }
end

local leaves, prompter = {}, {
  cloaks = moves("cloaks", "touchedCloth", { rotation = { 0, 0, 0.3, 3, 0.9, -2.2, 1.5, 1.4, 2.1, -0.7, 2.6, 0 } }, 2.6),
  spareMoon = moves("spareMoon", "touchedWood", { x = { 0, 0, 0.9, 0.35, 2.2, 0 }, rotation = { 0, 0, 0.9, -14, 2.2, 0 } }, 2.2),
  paintedBoss = answers(backstage, "paintedBoss", "Wood"), spareHeads = answers(backstage, "spareHeads", "Wood"),
  bottle = {
    Swaying = { degrees = 1.4, period = 2.3 }, Collider2D = { fit = "bounds", isTrigger = true },
    Tap = { call("Room", "UILogicDemonRoom.ClickOnBottle"), call("Place", "Visit.Do", "LetHimSpeak()") },
    children = { chalk.round(atlas.find(backstage .. "#bottle"), { 784, 372, 120, 150, shape = "circle" }) },
  },
  leftHand = hand(16), rightHand = hand(-16),
  EntryToLeaveTheLastRoom = {
    Collider2D = { fit = "bounds", isTrigger = true },
    ChangeSceneObject = { enterSoundType = "smallDoor", delayChangeScene = 0.3 },
    Tap = call("ChangeSceneObject.ChangeScene", "JapaneseShrine"),
    children = { chalk.round(atlas.find(backstage .. "#EntryToLeaveTheLastRoom"), { 1020, 520, 160 }) },
  },
}
for i = 1, 6 do
  leaves[i] = "lastRoom/leaf" .. i
  prompter["leaf" .. i] = falling(i * 0.3 % 1, i % 2 == 0 and 0.5 or -0.4)
end

-- A ring of light, and what jumps out of it.
local function light(name, y, more)
  local o = {
    playOnShow = false, looping = true, pictures = { "screen/motes#mote" },
    colors = { "#8fd0ff", "#ffffff", "#fff4b0" },
    colorOverLife = { "#ffffff00", "#ffffff", "#ffffff00" },
  }
  for key, value in pairs(more) do o[key] = value end
  return { name = name, position = { -0.42, y, 3.4 }, ParticleSystem = o }
end
local stone = {
  name = "LightningStone", active = false,
  SoundEmitter = { event = "DemonRoomLightningStone", whileShown = true },
  DemonRoomLightningStone = {
    onLearnt = call("Place", "Visit.Do", "TakeTheStone()"),
    stone = "stone", chalkCircle = "chalk", ring = "Ring", lightning = "Lightning", absorb = "Absorb",
    preStoneEnlargeTime = 2, stoneEnlargeTime = 6, stoneShrinkTime = 3,
  },
  children = {
    { name = "chalk", picture = hall .. "#chalkCircle", active = false },
    {
      name = "stone", picture = hall .. "#lightningStone",
      Collider2D = { fit = "bounds", isTrigger = true },
      Tap = call("LightningStone", "DemonRoomLightningStone.Click"),
    },
    light("Ring", -2, {
      rate = 60, shape = "ring", extent = { 1.4, 0.35 }, life = { 0.6, 1.4 }, speed = { 0.1, 0.4 }, angle = 90,
      size = { 0.08, 0.2 },
    }),
    light("Lightning", -1.5, { pictures = { "combat/effects#string" }, rate = 7, shape = "circle", extent = { 0.8, 0 },
      life = { 0.1, 0.25 }, speed = 0, size = { 0.7, 1.8 }, turn = { 0, 360 } }),
    light("Absorb", -1.5, {
      looping = false, rate = 70, duration = 2.4, shape = "circle", extent = { 0.5, 0 }, life = { 0.8, 1.4 },
      speed = { 1, 3 }, angle = 270, spread = 40, size = { 0.1, 0.26 },
    }),
  },
}

return include "places/place.lua" (hall, {
  isClear = true,
  picture = false,
  place = "Location/DemonRoom",
  rules = { {
    when = isAlive, run = "ShowFakeBoss() PlayOneShot('demonVoice3') SetBGMIntensity('demonRoom', 0.5)", wait = 0,
    talk = "TheOrientalWarrior/Shrine/DemonRoom/Demon",
  } },
  offers = { LearnLBAndGetTheGem = "LightningStone" },
  functions = {
    MeetTheDemon = "PlayOneShot('demonVoice2') SetBGMIntensity('demonRoom', 1) StartDemon()",
    TakeTheStone = "Talk('SideQuests/TheAmazingStone/Day2/AcquireStone') wait 2 Appear('EntryToTheLastRoom', 1)",
    LetHimSpeak = [[
      InsertBGM('buddhism')
      wait 2
      SlideIn('leftHand', -6, 0, 2.5) SlideIn('rightHand', 6, 0, 2.5)
      wait 2
      Appear('fakeBossFrame', 0) SlideIn('fakeBossHPBar', -15, 0, 2)
      wait 3
      Talk('TheOrientalWarrior/Shrine/DemonRoom/TheVoiceOfGod')
    ]],
    HandsCast = [[
      Cue('leftHand rightHand', 'Cast')
      wait 1.2 PlayOneShot('DemonRoomTeleport')
      wait 0.2 PlayOneShot('DemonRoomTeleport')
      wait 0.3 PlayOneShot('DemonRoomTeleport')
    ]],
    ShowEntryToLeaveTheLastRoom = "Appear('EntryToLeaveTheLastRoom', 1)",
  },
  fights = { {
    when = isAlive, begins = "StartDemon", boss = "Demon", delay = 0.45, run = "PlayOneShot('slidingDoor')",
    won = "Set('TheMainStory.TheOrientalWarrior', 11) AddQuest('TheAmazingStone', 'TheAmazingStone_2')",
  } },
  objects = {
    view("hall", hall, {
      bossDoorLeft = tapped("MoveToTheBoss", chalk.round(atlas.find(hall .. "#bossDoorLeft"), { 644, 650, 260 })),
      bossDoorRight = tapped "MoveToTheBoss",
      EntryToTheLastRoom = tapped("MoveToTheLastRoom",
        chalk.round(atlas.find(hall .. "#EntryToTheLastRoom"), { 940, 500, 150, depth = 5.9 })),
      coat = answers(hall, "coat", "Cloth"), fakeBoss = { active = false, Swaying = { degrees = 0.6, period = 4.4 } },
      embers = { Drifting = { by = { 0.12, 0.2, 0 }, period = 5 } },
    }, { Animator = { rig = walking } }),
    view("lastRoom", backstage, prompter, { active = false }),
    stone,
    {
      name = "Room",
      UILogicDemonRoom = {
        hall = "hall", lastRoom = "lastRoom", EntryToTheLastRoom = "hall/EntryToTheLastRoom",
        bossDoor = { "hall/startingRoom", "hall/bossDoorLeft", "hall/bossDoorRight" }, fakeBoss = "hall/fakeBoss",
        fakeBossFrame = "lastRoom/fakeBossFrame", fakeBossHPBar = "lastRoom/fakeBossHPBar",
        bottle = "lastRoom/bottle", leaves = leaves,
      },
    },
  },
})
