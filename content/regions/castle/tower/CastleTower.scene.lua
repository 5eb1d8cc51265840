-- Seven hundred steps, seen from outside: in each lit window somebody is busy with what awaits us there. Whoever has
-- seen it before lets the tower run down with a tap, like a blind.
local drawing = "regions/castle/tower/CastleTower"
local pixel, view = include "places/pixel.lua", include "places/view.lua"

-- When the view is where, in pixels of the drawing: at the door, at six windows, and at the one on top. It passes the
-- windows slowly, at a sixth of its speed, and stands still only below and above.
local foot, middle = 1800, 1080
local stops = {
  { 2, foot }, { 3.5, 1690 }, { 6.5, 1460 }, { 9.3, 1290 }, { 12.7, 1050 }, { 15.5, 890 }, { 18.5, 675 }, { 22, 372 },
}
local ends, shut = 26, 28
local way = { { 0, foot } }
for i = 2, #stops do
  local from, to, steps = stops[i - 1], stops[i], 12
  local first, last = i == 2 and 0 or 1 / 6, i == #stops and 0 or 1 / 6
  for step = 0, steps - 1 do
    local t = step / steps
    local far = first * t * (1 - t) ^ 2 + t * t * (3 - 2 * t) - last * t * t * (1 - t)
    way[#way + 1] = { from[1] + (to[1] - from[1]) * t, from[2] + (to[2] - from[2]) * far }
  end
end
way[#way + 1] = stops[#stops]

-- Every sheet goes as far on the screen as all others, but for a little air between them.
local climb, stand, down = {}, {}, {}
for _, group in ipairs(include(drawing .. ".atlas.lua").groups) do
  local depth = group.depth
  local air = depth > 15 and 0.96 or depth > 4.5 and depth < 11 and 1.05 or 1
  local function at(y) return (y - middle) * pixel.size(depth) * air end
  local keys = {}
  for _, place in ipairs(way) do table.move({ place[1], at(place[2]), "Linear" }, 1, 3, #keys + 1, keys) end
  climb[group.name], stand[group.name], down[group.name] = { y = keys }, { y = at(foot) }, { y = at(foot) }
end
climb.thunder.active = { 0, false, 7, true, 7.12, false, 7.22, true, 7.4, false }
climb.birds.x = { 0, 0, 11.6, 0, 15, 6, "InCubic" }
climb.Night = { alpha = { 0, 0, ends, 0, ends + 1, 1 } }
stand.Night = { alpha = { 0, 1, 1, 0 } }
down.Night = { alpha = 0 }

local function sound(name, event) return { name = name, SoundEmitter = { event = event } } end
local function clip(length, tracks, ...) return { clip = { length = length, tracks = tracks, events = { ... } } } end
local arrive = call("Arrival", "ConversationTrigger.Start")

local waving = { Swaying = { degrees = 22, period = 0.8 } }
local tower = view("Tower", drawing, { hello = waving }, { Animator = { rig = {
  parameters = { "RunDown" },
  first = "View",
  states = {
    View = clip(shut, climb, 7, call("Thunder", "SoundEmitter.Play"), 11.8, call("Wings", "SoundEmitter.Play")),
    Foot = clip(1.2, stand, 1.1, arrive),
    RunDown = clip(1.8, down, 1.7, arrive),
    Rest = clip(1, down),
  },
  transitions = {
    { from = "View", on = "RunDown", to = "RunDown", blend = 1.5 }, { from = "View", to = "Foot" },
    { from = "Foot", to = "Rest" }, { from = "RunDown", to = "Rest" },
  },
} } })
for _, child in ipairs {
  { name = "Night", picture = "regions/castle/CastleHallDinner#dark", position = { 0, 0, 0.2 }, scale = 3,
    sprite = { sortingLayer = "NPC", color = "#000000" } },
  sound("Thunder", "thunderStrike"), sound("Wings", "wingFlaps"),
  { name = "Arrival", ConversationTrigger = { title = "SideQuests/TinasQuest/CastleTower/Start", when = "call" } },
} do table.insert(tower.children, child) end

return include "places/place.lua" (drawing, {
  picture = false,
  isClear = true,
  cast = { always = "Guganza PigTina" },
  people = {
    { "Guganza", feet = { 480, 690 }, depth = 2.6, size = 0.243, shade = "#b8b8e0", waits = true },
    { "PigTina", feet = { 880, 692 }, depth = 2.6, size = 0.261, shade = "#b8b8e0", waits = true },
  },
  objects = {
    tower,
    { name = "Rain", SoundEmitter = { event = "rainingCastleTower", whileShown = true } },
    {
      name = "Air", active = false, position = { 0, 0, -0.5 }, Collider2D = { box = { 9, 6 }, isTrigger = true },
      Tap = call("Tower", "Animator.SetTrigger", "RunDown"),
    },
  },
  rules = {
    { run = "SetDisplay(false)" },
    { when = "Int('SideQuests.TinasQuest') < 500", run = "Cough()" },
    { when = "Int('SideQuests.TinasQuest') >= 500", show = "Air hello" },
  },
  functions = {
    Cough = [[
      wait 23.2
      PlayOneShot('aelredCoughs')
      wait 0.4
      Vanish('litWindow', 0.1)
      wait 1
      Appear('litWindow', 0.2)
    ]],
    SetCastleTowerNPC = {
      on = [[
        Vanish('Air', 0) SetDisplay(true) WalkIn('GuganzaHere', -1, 0, 0.8) Appear('PigTinaHere', 0.3) OpenTheDoor()
      ]],
      off = "Vanish('GuganzaHere PigTinaHere', 0) OpenTheDoor(false)",
    },
  },
  forward = { to = "CastleTowerPuzzle1", after = "OpenTheDoor", step = "stepStone", door = "doorMediumOpen" },
})
