-- Seven hundred steps, seen from outside: in each lit window somebody is busy with what awaits us there. Whoever has seen
-- it before lets the tower run down with a tap, like a blind.
local drawing = "regions/castle/tower/CastleTower"
local view = include "places/view.lua"

-- Where the view rests, in pixels of the drawing, and when: the door, six windows, and the one at the top.
local foot, middle = 1800, 1080
local stops = { { 1.6, foot }, { 3.2, 1690 }, { 6.3, 1460 }, { 9.1, 1290 }, { 12.5, 1050 }, { 15.3, 890 }, { 18.3, 675 }, { 22, 372 } }
local stays, ends, shut = 0.5, 26, 28

-- Every sheet goes as far on the screen as all others, but for a little air between them.
local function unit(group)
  local air = group.depth > 15 and 0.96 or group.depth < 11 and group.depth > 4.5 and 1.05 or 1
  return 1.1547 * (group.depth + 3) / 720 * air
end
local climb, stand = {}, {}
for _, group in ipairs(include(drawing .. ".atlas.lua").groups) do
  local function at(y) return (y - middle) * unit(group) end
  local keys = { 0, at(foot) }
  for _, stop in ipairs(stops) do
    keys[#keys + 1], keys[#keys + 2] = stop[1], at(stop[2])
    keys[#keys + 1], keys[#keys + 2] = stop[1] + stays, at(stop[2])
  end
  climb[group.name], stand[group.name] = { y = keys }, { y = at(foot) }
end
-- He coughs, and the light goes out and on.
climb.litWindow.alpha = { 0, 1, 23.6, 1, 23.7, 0, 24.6, 0, 24.8, 1 }
climb.birds.x = { 0, 0, 11.6, 0, 15, 6, "InCubic" }
climb.thunder.active = { 0, false, 7, true, 7.12, false, 7.22, true, 7.4, false }
climb.Night, stand.Night = { alpha = { 0, 0, ends, 0, ends + 1, 1 } }, { alpha = { 0, 1, 1, 0 } }
local down = {}
for name, track in pairs(stand) do down[name] = track end
down.Night = { alpha = 0 }

local tower = view("Tower", drawing, nil, { Animator = { rig = {
  parameters = { "RunDown" },
  first = "View",
  states = {
    View = { clip = { length = shut, tracks = climb, events = {
      7, call("Sounds", "SoundEmitter.Play"), 11.8, call("Wings", "SoundEmitter.Play"),
    } } },
    Foot = { clip = { length = 1.2, tracks = stand, events = { 1.1, call("Arrival", "ConversationTrigger.Start") } } },
    RunDown = { clip = { length = 1.8, tracks = down, events = { 1.7, call("Arrival", "ConversationTrigger.Start") } } },
    Rest = { loop = true, clip = { length = 1, tracks = down } },
  },
  transitions = {
    { from = "View", on = "RunDown", to = "RunDown", blend = 1.5 }, { from = "View", to = "Foot" },
    { from = "Foot", to = "Rest" }, { from = "RunDown", to = "Rest" },
  },
} } })
local children = tower.children
children[#children + 1] = { name = "Night", picture = "regions/castle/CastleHallDinner#dark", position = { 0, 0, 0.2 }, scale = 3, sprite = { sortingLayer = "NPC", color = "#000000" } }
children[#children + 1] = { name = "Sounds", SoundEmitter = { event = "thunderStrike" } }
children[#children + 1] = { name = "Wings", SoundEmitter = { event = "wingFlaps" } }
children[#children + 1] = { name = "Arrival", ConversationTrigger = { title = "SideQuests/TinasQuest/CastleTower/Start", when = "call" } }

return include "places/place.lua" (drawing, {
  picture = false,
  isClear = true,
  cast = { always = "Guganza PigTina" },
  people = {
    { "Guganza", eyes = { 480, 470 }, depth = 2.6, size = 0.27, legs = "trousers", cloth = "#5a5040", waits = true },
    { "PigTina", eyes = { 880, 424 }, depth = 2.6, size = 0.29, legs = "skirt", cloth = "#2c6a4c", waits = true },
  },
  objects = {
    tower,
    { name = "Rain", SoundEmitter = { event = "rainingCastleTower", whileShown = true } },
    { name = "Air", active = false, position = { 0, 0, -0.5 }, Collider2D = { box = { 9, 6 }, isTrigger = true }, Tap = call("Tower", "Animator.SetTrigger", "RunDown") },
  },
  rules = { { run = "SetDisplay(false)" }, { when = "Int('SideQuests.TinasQuest') >= 500", show = "Air" } },
  functions = {
    SetCastleTowerNPC = {
      on = "Vanish('Air', 0) WalkIn('GuganzaHere', -1, 0, 0.8) Appear('PigTinaHere', 0.3) OpenTheDoor() SetDisplay(true)",
      off = "Vanish('GuganzaHere PigTinaHere', 0)",
    },
  },
  forward = { to = "CastleTowerPuzzle1", after = "OpenTheDoor", step = "stepStone", door = "doorMediumOpen" },
})
