-- Inside the time machine: a sofa, a helm, and a mirror in which one is having breakfast. Nobody leaves it but with it.
local clip, pixel = include "places/clip.lua", include "places/pixel.lua"
local years, stage = "regions/lab/TheYears", "Int('TheMainStory.TheTimeTraveler')"
local lamps = "lamp1 lamp2 lamp3 lamp4 lamp5 lamp6"

-- ---------------------------------------------------------------- what goes past the window

local depth, heart = 22, { 600, 262 }
local function at(x, y) return pixel.at(x, y, depth) end

-- Out of the heart of the tunnel and past the edge of the window in 2.6 s. Those that come again do so after `again`
-- seconds.
local function passing(name, side, low, size, again, children)
  local from, to = at(heart[1], heart[2]), at(heart[1] + side * 470, heart[2] + low)
  return {
    name = name, position = from, active = false, children = children,
    Animator = clip(again or 2.7, {
      x = { 0, 0, 2.6, to[1] - from[1], "InCubic" },
      y = { 0, 0, 2.6, to[2] - from[2], "InCubic" },
      scale = { 0, 0.02, 2.6, size, "InCubic", 2.65, 0, "Linear" },
    }, again and "again"),
  }
end
local function sheet(group, position)
  return { name = group, picture = years .. "#" .. group, position = position or { 0, 0, 0 } }
end

local unit = pixel.size(0)
local passes = {
  passing("Kitchen", -1, -10, 7, nil, {
    sheet "kitchen", sheet("kettle", { -60 * unit, -66 * unit, 0 }), sheet("steam", { -10 * unit, -32 * unit, 0 }),
  }),
}
for i, low in ipairs { 50, -60, -30, 40, 20 } do
  passes[#passes + 1] = passing("Year" .. i, i % 2 == 0 and -1 or 1, low, 13, 4.5, { sheet("year" .. i) })
end

-- ---------------------------------------------------------------- the cabin

local turns = clip(45, {
  rotation = { 0, 0, 45, 360, "Linear" }, scale = { 0, 1, 20, 1.1, "Linear", 45, 1.1, "Linear" },
}, "again")

-- You, in the mirror. Whoever is touched by a look stops for a moment.
local chews = {
  parameters = { "Stops" }, first = "Chews",
  states = {
    Chews = { loop = true, clip = { length = 0.6, tracks = { ["."] = {
      x = { 0, 0, 0.3, -0.022, 0.6, 0 }, scaleY = { 0, 1, 0.3, 0.72, 0.6, 1 },
    } } } },
    Stops = { clip = { length = 2.4 } },
  },
  transitions = { { on = "Stops", to = "Stops" }, { from = "Stops", to = "Chews" } },
}

local objects = {
  { name = "Rumble", active = false, SoundEmitter = { event = "timeMachineRumble", whileShown = true } },
  { name = "WarmHole", active = false, SoundEmitter = { event = "warmhole", whileShown = true } },
}
for _, one in ipairs(passes) do objects[#objects + 1] = one end

return include "places/place.lua" ("regions/lab/InsideTimeMachine", {
  place = "Location/InsideTimeMachine",
  isClear = true,
  cast = { always = "SmallCaterpillar Igor" },
  people = {
    {
      "Igor", head = 50, name = "IgorDialogue", when = stage .. " >= 405",
      feet = { 988, 612 }, depth = 4.1, size = 0.306,
      talk = "TheTimeTraveler/BloodMoon/TimeMachine/TakeOff",
    },
    {
      "SmallCaterpillar", name = "CaterpillarInScene", when = "not Bool('IsDead.smallCaterPillar')",
      feet = { 470, 527 }, depth = 3.05, size = 0.153,
    },
  },
  taps = {
    helm = { run = "Swing('helm', 20, 0.7) PlayOneShot('ding')" },
    mirror = { run = "Cue('jaw', 'Stops')" },
  },
  dress = { tunnelVideo = { Animator = turns }, jaw = { Animator = { rig = chews } } },
  objects = objects,
  rules = {
    { when = stage .. " < 405", run = "Tint('" .. lamps .. "', '#2c3450', 0)" },
    { when = stage .. " < 405", talk = "TheTimeTraveler/BloodMoon/TimeMachine/FirstTime" },
  },
  functions = {
    -- Along the sofa, one jump, and down into the dials. They light up where he is.
    FixCP = [[
      NPCFadeOut('SmallCaterpillar', 1)
      wait 0.3
      Shift('CaterpillarInScene', 2, 0, 0.4)
      wait 0.4
      Throw('CaterpillarInScene', 3.5, 0.5, 1)
      wait 1
      Stretch('CaterpillarInScene', 1, 0.1, 0.25) Vanish('CaterpillarInScene', 0.25) PlayOneShot('timeMachineElectric')
      each 0.14 Tint('lamp6 lamp5 lamp4 lamp3 lamp2 lamp1', '#ffffff', 0.12)
    ]],
    SetIgorDialogueActive = {
      on = "Appear('IgorDialogue', 0.4) Tint('" .. lamps .. "', '#ffffff', 0.2)", off = "Vanish('IgorDialogue', 0.4)",
    },
    -- The lever, a door, a rumble. After three seconds the volcano sinks; Igor knows two of the three noises that come.
    TakeOff = [[
      Busy(true) Turn('lever', -48, 0.25) PlayOneShot('timeMachineDoorClose')
      Appear('Rumble WarmHole', 0) Shake(0.007, 1.5)
      wait 1.5
      Shake(0.02, 17.5)
      wait 1.5
      Shift('VolcanoBG', 0, -16, 4) PlayOneShot('timeMachineFly') Busy(false)
      Talk('TheTimeTraveler/BloodMoon/TimeMachine/WormHoleTunnel')
      wait 0.4
      PlayOneShot('timeMachineNoise')
      wait 2.6
      Appear('windTunnel wind', 1.2)
      wait 2.4
      PlayOneShot('NavigatorBroken')
      wait 5
      PlayOneShot('timeMachineElectric')
      wait 5.6
      PlayOneShot('spaceJump') BlackScreen(true)
      wait 2
      ShowTunnelVideo()
    ]],
    ShowTunnelVideo = [[
      Vanish('windTunnel VolcanoBG Rumble', 0) Appear('tunnelVideo', 0) BlackScreen(false) Shake(0.004, 300)
      each 0.9 Appear('Year1 Year2 Year3 Year4 Year5', 0)
    ]],
    -- One window like the others. It is quiet while it goes by.
    PassKitchen = [[
      Vanish('WarmHole', 0) StopAllBGM()
      wait 0.6
      Appear('Kitchen', 0) PlayOneShot('kettlePasses')
      wait 1.5
      SlideIn('wavingHand', 0, -0.7, 0.2) Swing('wavingHand', 24, 1.6)
      wait 1.5
      Vanish('Kitchen', 0) Appear('WarmHole', 0) SlideOut('wavingHand', 0, -0.7, 0.4)
    ]],
    GoDark = "BlackScreen(true) Vanish('WarmHole', 0)",  -- and quiet: one might hear something once more
  },
})
