-- A ledge under the bitten peak, two cushions, and a girl who counts.
local here = "regions/dreams/Tibet"
local function mist(by, period) return { Drifting = { by = { by, 0, 0 }, period = period } } end
local intoTheBite = { x = { 0, 0, 6.5, -20.1, "InOutSine" }, y = { 0, 0, 6.5, -4, "InOutSine" } }
return include "places/place.lua" (here, {
  isClear = true,
  place = "Location/Tibet",
  isRepeatable = true,
  hasBook = false, isSheathed = true,  -- he is a boy here, and holds on to that
  offers = { SetBoy = "boySit", SetGirl = "girlStand" },
  fades = { SetGirl2 = "girlStand2", SetVazevStand = "vazevStand", SetVazevJump1 = "vazevJump1",
    SetVazevJump2 = "vazevJump2" },
  functions = {
    -- Off the cushions: she on three, he on four, or on one.
    JumpLate = "Throw('girlStand', 0, 0, 0.5)\nwait 0.5\nThrow('boySit', 0, 0, 0.5)",
    JumpEarly = "Throw('boySit', 0, 0, 0.5)\nwait 0.8\nThrow('girlStand', 0, 0, 0.5)",
    ShowEvening = "SetLut('evening', 0, 0.9, 7) Cue('sun', 'Set')",
    ShowEveningImmediately = "SetLut('evening', 0.9, 0.9, 0.01)",
  },
  dress = {
    mist1 = mist(0.8, 31), mist2 = mist(0.7, 23), mist3 = mist(0.6, 19),
    sun = { Animator = { rig = {
      parameters = { "Set" }, first = "Stands",
      states = { Stands = { clip = { length = 1 } }, Sets = { clip = { length = 6.5,
        tracks = { ["."] = intoTheBite } } } },
      transitions = { { on = "Set", to = "Sets" } },
    } } },
    flags1 = { Swaying = { degrees = 1.3, period = 2.7 } },
    flags2 = { Swaying = { degrees = 1.1, period = 2.3 } },
    vazevJump1 = { Drifting = { by = { 0.05, 0.12, 0 }, period = 2.6 } },
  },
  -- What burns in the valley comes up to them.
  objects = { { name = "Sparks", active = false, position = { 0, -1, 2 }, ParticleSystem = {
    pictures = { "screen/motes#mote" }, rate = 22, looping = true, ahead = 4, shape = "box", extent = { 9, 3 },
    angle = 115, spread = 30, speed = { 0.4, 1.1 }, flutter = 0.4, life = { 2.5, 5 }, size = { 0.03, 0.1 },
    colors = { "#ffb050", "#ff7a40", "#5a3038" }, colorOverLife = { "#ffffff00", "#ffffff", "#ffffff00" },
  } } },
  rules = {
    { on = "D2", show = "boySit", talk = "Dream/Tibet/Day2" },
    { on = "N2 D3", run = "Stretch('girlStand', 1.25, 1.25, 0)" },  -- some years later
    { on = "N2", talk = "Dream/Tibet/Night2", wait = 0 },
    -- The soldiers have come up behind the same mountain.
    {
      on = "D3", hide = "normal sun mountain", show = "war warShade Sparks", run = "SetLut('jumpFromMountain', 0, 0.5, 8)",
      wait = 5,
      talk = "Dream/Tibet/Day3",
    },
  },
})
