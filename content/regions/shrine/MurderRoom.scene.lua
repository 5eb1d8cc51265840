-- One supper, five times, with one bowl fewer each time. The rooms stand one behind the other and come to whoever
-- waits.
local here = "regions/shrine/MurderRoom"
local stand = include "places/people.lua"
local sheet = include "screen/sheets.lua" (here)
local touch, atlas = include "places/touch.lua", include "places/atlas.lua"

-- ---------------------------------------------------------------- a room

-- The doors in the middle slide over the wall beside them.
local function slot(name, x) return { name = name, position = include "places/pixel.lua".at(x, 506, 4.85) } end

local function room(name, parts, more)
  local children = {
    sheet "beyond", sheet "room", sheet "screens",
    slot("left", 545 - 184), sheet "doorLeft", sheet "doorRight", slot("right", 735 + 184),
    sheet "posts", sheet "wallBoard", sheet("wallSign", { active = false }), sheet "table",
  }
  for _, part in ipairs(parts) do children[#children + 1] = part end
  local object = {
    name = name, active = false, children = children,
    JapaneseDoorController = { doors = { "left", "doorLeft", "doorRight", "right" } },
  }
  for key, value in pairs(more or {}) do object[key] = value end
  return object
end

-- All the light there is.
local function flame() return sheet("flame", include "places/burns.lua".flame(1.1)) end

-- What is only paper has black blood, as ink runs when one has pressed too hard.
local function bleeds() return { effect = "regions/shrine/BlackBlood", sound = "cuttingStrawMat" } end

-- What a figure has thrown on the paper stays for a moment, whole, and then sits down.
local function shadowOf(figure)
  return { name = figure .. "Shadow", active = false, position = { 0.12, 0, 0.3 }, children = {
    sheet(figure, { name = "sheet", sprite = { color = "#30181890" } }),
  }, Animator = { rig = { states = { Sits = { clip = { length = 2, tracks = { ["."] = {
    y = { 0, 0, 1, 0, 1.7, -0.9 },
  }, ["./*"] = { alpha = { 0, 1, 1.2, 1, 1.9, 0 } } } } } } } } }
end

-- They are only paper, as a hand finds out.
local function touched(name, material)
  return call("Place", "Visit.Do", touch(atlas.find(here .. "#" .. name), material))
end

-- Each of them can be cut. Whoever is neither a killer nor the monk has done nothing.
local kinds = { Killer = "Killer", Monk = "Monk" }
local function supper(number, guests, more, struck)
  local parts, name = { sheet("murderRoom" .. number), sheet "candle", flame() }, "room" .. number
  for _, guest in ipairs(guests) do
    local figure, who = "Room" .. number .. guest, kinds[guest] or "Innocent"
    parts[#parts + 1] = shadowOf(figure)
    parts[#parts + 1] = sheet(figure, {
      layer = "Destructible", Collider2D = { fit = "picture" }, Body2D = {}, SlashAnswer = bleeds(),
      DestructibleSprite = { onSplit = call(name, "MurderRooms.Strike", who, figure) },
      Tap = touched(figure, "Paper"),
    })
  end
  for _, part in ipairs(more or {}) do parts[#parts + 1] = part end
  return room(name, parts, { MurderRooms = struck or {} })
end

-- In the fourth room somebody stands opposite. He lifts his arm when you do, and strikes when you strike; then he wipes
-- his blade and sits down where no bowl has stood since the second room. He can't be cut: there it's blade on blade.
local sitsDown = { 0, 0, 2.2, 0, 3.2, -0.62 }
local hisBlow = { states = {
  Strikes = { clip = { length = 3.4, tracks = { ["."] = { y = sitsDown, rotation = {
    0, 0, 0.07, 62, "OutCubic", 0.75, 62, 1.1, 20, 1.35, 46, 1.6, 20, 1.85, 46, 2.3, 70,
  } } } } },
  Sits = { loop = true, clip = { length = 1, tracks = { ["."] = { y = { 0, -0.62 }, rotation = { 0, 70 } } } } },
}, first = "Strikes", transitions = { { from = "Strikes", to = "Sits" } } }
local you = { name = "you", children = {
  sheet("Room4You", {
    layer = "Destructible", Collider2D = { fit = "picture" }, Body2D = {},
    SlashAnswer = { effect = "regions/shrine/HisScratch", sound = "KnightHitOnSword" },
    DisableComponentInBattle = { collider2D = "Room4You" },
  }),
  sheet("Room4YourArm", { CopiesYou = {}, Animator = { enabled = false, rig = hisBlow } }),
  sheet("Room4Cut", { active = false }),
}, Animator = { rig = {
  parameters = { "Strike" }, first = "Stands",
  states = {
    Stands = { loop = true, clip = { length = 1, tracks = {} } },
    Strikes = { clip = { length = 3.4, tracks = {
      Room4You = { y = sitsDown }, Room4Cut = { active = { 0, false, 0.05, true } },
    }, events = { 0, call("CopiesYou.StopLooking") } } },
    Sits = { loop = true, clip = { length = 1, tracks = {
      Room4You = { y = { 0, -0.62 } }, Room4Cut = { active = { 0, true } },
    } } },
  },
  transitions = { { on = "Strike", to = "Strikes" }, { from = "Strikes", to = "Sits" } },
} } }

-- The old man clears his throat after a while, and turns a page; he has time.
local page = {
  length = 8, tracks = { ["."] = { scaleX = { 0, 1, 7.4, 1, 7.6, 0.75, 7.8, 1 } } },
  events = { 7.4, call "SoundEmitter.Play" },
}
local ledger = sheet("ledger", {
  SoundEmitter = { event = "ghostOldManConversation" },
  Animator = { rig = { states = { Turns = { loop = true, clip = page } } } },
})

local ghosts = { "ghostCandy", "ghostFaceless", "ghostLamp" }
local standing, paintings, lastParts = {}, {}, { sheet "candle", flame(), ledger }
for i, ghost in ipairs(ghosts) do
  standing[i], paintings[i] = ghost .. "InEndRoom", ghost .. (i == 3 and "InInPainting" or "InPainting")
  lastParts[#lastParts + 1] = sheet(standing[i], { Swaying = { degrees = 1.5, period = 3.1 + i } })
  lastParts[#lastParts + 1] = sheet(paintings[i], {
    Collider2D = { fit = "bounds", isTrigger = true }, Tap = touched(paintings[i], "Wood"),
  })
end
lastParts[#lastParts + 1] = stand("GhostOldMan", nil, {
  name = "oldMan", eyes = { 640, 330 }, depth = 4, size = 0.42, talk = "TheOrientalWarrior/Shrine/MurderRoom/OldMan",
})

-- Who comes in which encounter, and how many ghosts are beaten after that. Before the first three upstairs has heard it.
local talks, story = "TheOrientalWarrior/Shrine/MurderRoom/", "TheMainStory.TheOrientalWarrior."
local function ghost(begins, wave, beaten)
  return { begins = begins, spawner = wave, won = ("Set('%sGhostKill', %d) MoveToNextRoom()"):format(story, beaten) }
end
local function stamps(fight)
  return "Battle(true) wait 1 Tell('GhostBigFoot', 'GhostBigFoot.Attack') wait 2 " .. fight
end

return include "places/place.lua" (here, {
  air = "emptyHouseAmb",
  picture = false,
  isClear = true,
  place = "Location/MurderRoom",
  cast = { always = "GhostCandy GhostFaceless GhostThreeEyes GhostOldMan GhostLamp" },
  objects = {
    room("startingRoom", { sheet("candle", {
      children = { include "places/chalk.lua".round(atlas.find(here .. "#candle"), {}) },
      Collider2D = { fit = "bounds", isTrigger = true },
      ConversationTrigger = { title = "TheOrientalWarrior/Shrine/MurderRoom/StartingRoom" },
    }), flame() }, { active = true }),
    supper(1, { "Killer", "Monk" }, { sheet "faceInTheSoup" }),
    supper(2, { "Killer", "Dad", "Mother", "Monk" }),
    supper(3, { "Monk", "Killer", "Dad" }),
    supper(4, { "Monk", "Girl" }, { you }, {
      onStruck = call("you", "Animator.SetTrigger", "Strike"), otherCut = { { 0.9, 2.6 }, { -0.9, 0 } },
    }),
    supper(5, { "Monk", "Girl" }),
    room("EndRoom", lastParts),
    sheet("bound", { active = false }),
    sheet "startingRoomEntryIncon",
    sheet("card", { active = false }),
    sheet "frame",
    {
      name = "mat", position = { 0, 0, 4.7 }, layer = "Destructible",
      Collider2D = { box = { 14, 8 }, isTrigger = true }, Body2D = {}, SlashAnswer = bleeds(),
      DisableComponentInBattle = { collider2D = "mat" },
    },
    {
      -- Black blood lands here. The floor that fights bring lies nearer, and would stop it in the middle of the wall.
      name = "underTheTable", position = include "places/pixel.lua".at(640, 578, 4.7), layer = "EnemySpell",
      Collider2D = { box = { 14, 0.2 }, isTrigger = true },
    },
    { prefab = "minions/GhostBigFoot" },
    { name = "funny", active = false, SoundEmitter = { event = "murderRoomFunny", whileShown = true } },
    { name = "Enchance", ParticleSystem = {
      playOnShow = false, pictures = { "screen/motes#mote" }, burst = 40, duration = 0.1, life = { 0.5, 1.2 },
      speed = { 0.5, 2.5 }, spread = 180, size = { 0.06, 0.2 }, colors = { "#ffb050", "#d3283a" },
      colorOverLife = { "#ffffff", "#ffffff00" },
    } },
    {
      name = "Rooms",
      UILogicJapaneseMurderRoom = {
        rooms = { "startingRoom", "room1", "room2", "room3", "room4", "room5", "EndRoom" }, bound = "bound",
        enchanceParticle = "Enchance", bigFoot = "GhostBigFoot", standing = standing, paintings = paintings,
      },
    },
  },
  rules = { { show = "funny", run = ("Set('%sGhostKill', 0) Set('%sTalkedToOldMan', false)"):format(story, story) } },
  fights = {
    ghost("FightCandy", "GhostCandyBrownEye2_0", 1), ghost("FightFaceless", "GhostFacelessBrownEye2_0", 2),
    ghost("FightLamp", "GhostLampBrownEye2_0", 3),
    ghost("FightBrownEye", "NewEyeMonsterBrown", 3), ghost("FightDarkEye", "NewEyeMonsterDark", 3),
  },
  functions = {
    Encounter = {
      "wait 2 Talk('" .. talks .. "ShowCandy')", "wait 2 Talk('" .. talks .. "ShowFaceless')", stamps "FightLamp()",
      "wait 2 FightBrownEye()", "wait 2 FightDarkEye()",
    },
    ShowGhostCandy = stamps "FightCandy()", ShowGhostFaceless = stamps "FightFaceless()",
    SetCardActive = { on = "SlideIn('card', 0, 0.4, 0.8)", off = "Take('card')" },
    -- He shuts the ledger, and turns to fog from his feet up.
    GoToShrine = [[
      Busy(true) Stretch('ledger', 0.1, 1, 0.4) PlayOneShot('bagClose')
      wait 0.5
      Vanish('oldMan ledger', 6)
      wait 6.5
      Busy(false) ChangeScene('JapaneseShrine')
    ]],
  },
})
