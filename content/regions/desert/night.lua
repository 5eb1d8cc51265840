-- A night in the desert with its demon, and the morning after it.
-- include "regions/desert/night.lua" ("MistForestDesert2RunAway1", { feet = { 1016, 556 }, depth = 6.3, size = 2, ...
-- })
--
--   feet, depth, size  where he stands, in pixels of the drawing; without them he isn't there as a figure
--   build              which of his three figures it is: 0 is a tower, 1 (as long as nothing is said) a man, 2 a child
--   state              what the crossroads hear of this night
--   isLit              the fire burns already; else a talk has it lit
--   only               the talk comes only as long as this holds
--   talk               what he says when he is touched
--   morning            orders for what else happens when it gets light
-- All other words are those of places/place.lua.
local burns = include "places/burns.lua"
local own_words = { "feet", "depth", "size", "build", "state", "isLit", "only", "talk", "morning" }

local function add_demon(o)
  local looks = { name = "Looks", KeepsAnEye = { reach = 0.12, haste = 2 } }
  looks.children = { { prefab = "minions/DesertDemon" } }
  local he = {
    name = "Demon", scale = o.size, children = { looks },
    position = include "places/pixel.lua".at(o.feet[1], o.feet[2], o.depth),
  }
  if o.talk then
    he.Collider2D = { box = { 0.9, 2 }, offset = { 0, 1 }, isTrigger = true }
    he.ConversationTrigger = { title = o.talk }
    local unit = include "places/pixel.lua".size(o.depth) / o.size
    table.insert(he.children, include "places/chalk.lua".circle({ 0, 0, 0.02 }, 170, nil, unit, "ground"))
  end
  o.objects[#o.objects + 1] = he
  table.insert(o.rules, 1, { run = ([[
    Tell('Demon', 'DesertDemon.ChangeSize', %d) Tell('Demon', 'DesertDemon.ChangeColorToNight')
  ]]):format(o.build or 1) })
  o.functions.DemonFadeOut = "Tell('Demon', 'DesertDemon.FadeOut', given)\nwait given\nVanish('Demon', 0)"
end

-- The sky gives a light like a gentleman: it unfolds, waits for the flame, and is put away.
local function add_fire(o, lightning)
  o.dress.campfire, o.dress.campfireLight = burns.flame(0.9), burns.flame(1.9)  -- whose light fades in the morning
  if not o.isLit then o.rules[#o.rules + 1] = { hide = "campfire campfireLight" } end
  o.functions.StartFire = string.gsub([[
    each 0.07 Appear('LIGHTNING', 0)
    wait 0.36
    PlayOneShot('lightningStrike') Appear('campfire campfireLight', 0)
    wait 0.15
    Vanish('LIGHTNING', 0.1)
  ]], "LIGHTNING", lightning)
end

-- The wood builds itself, and the lightning comes before anybody asks. Whoever touches the fire has the rest of the
-- night told, and the morning; afterwards it is only a fire.
local function add_camp(name, o)
  local talks = "SideQuests.Cycle.DoesTheFireTalk"
  local talk = { "SideQuests/Cycle/Day4/" .. name .. "/CampFire", when = ("Bool('%s')"):format(talks) }
  o.taps = o.taps or {}
  o.taps.camp, o.taps.campfire = talk, talk
  o.chalk = o.chalk or {}
  o.chalk.campfire = false  -- it burns in the circle of its wood
  o.functions.ClickOnCamp = "Swing('camp', 5, 2)\nwait 3.5\nStartFire()"
  o.functions.SetCampFireDialogue = {
    on = ("Set('%s', true)"):format(talks), off = ("Set('%s', false)"):format(talks),
  }
  o.rules[#o.rules + 1] = { run = ("SetCampFireDialogue(%s)"):format(not o.isLit) }
end

-- It runs along the ground. Dust in the air would look like stars, and the first night has none.
local blowing_sand = { name = "BlowingSand", position = { 0, -1.5, 3 }, ParticleSystem = {
  pictures = { "screen/motes#mote" }, rate = 12, ahead = 6, looping = true, shape = "box", extent = { 9, 0.4 }, angle = 0,
  spread = 8, speed = { 0.5, 1.4 }, life = { 3, 6 }, size = { 0.02, 0.05 }, colors = { "#b8a8e8", "#8a7cc8" },
  colorOverLife = { "#ffffff00", "#ffffffa0", "#ffffff00" },
} }

return function(name, o)
  o.dress, o.objects, o.rules, o.functions = o.dress or {}, o.objects or {}, o.rules or {}, o.functions or {}
  table.insert(o.objects, blowing_sand)
  local has, lightning = {}, ""
  for _, group in ipairs(include("regions/desert/" .. name .. ".atlas.lua").groups) do
    local part = group.name
    has[part] = true
    if part:find "^lightning" then lightning = lightning .. part .. " " end
    if group.depth > 0 and group.hidden then o.dress[part] = o.dress[part] or {} end
  end

  local drank = "Bool('SideQuests.Cycle.DrankTheStars')"
  if has.milkyWay then o.rules[#o.rules + 1] = { when = drank, hide = "milkyWay" } end

  local morning = "Appear('dawn', 2) SlideIn('sunrise', 0, -6, 2)\n"
  if has.sun then morning = morning .. "Fade('sun', 0.2, 2)\n" end  -- so is the moon called, by night
  if o.feet then add_demon(o) end
  if has.campfire then
    add_fire(o, lightning)
    morning = morning .. "Vanish('campfireLight', 1)\n"
  end
  if has.camp then
    add_camp(name, o)
    morning = morning .. "SetCampFireDialogue(false)\n"
  end
  o.functions.SetToMorning = morning .. (o.morning or "")

  o.rules[#o.rules + 1] = { talk = "SideQuests/Cycle/Day4/" .. name .. "/FirstTime", when = o.only, wait = 0 }
  local note = o.state and ("Set('SideQuests.Cycle.State', %d)"):format(o.state)
  o.forward = o.forward or {}
  local behind_fire = { 660, 430 }
  table.insert(o.forward, 1, { to = "MistForestDesertLong1", after = "ShowMovement", run = note, at = behind_fire })
  for _, word in ipairs(own_words) do o[word] = nil end
  o.isNight = true
  return include "regions/desert/sand.lua" (name, o)
end
