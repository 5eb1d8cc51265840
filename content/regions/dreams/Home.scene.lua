-- Home, as one dreams of it: in the morning, at sunset, in ruins, as a path of blades, and with one face between
-- everybody.
local clip = include "places/clip.lua"
local view = include "places/view.lua"
local ticking = {
  pendulum1 = { Swaying = { degrees = 8, period = 2 } },
  pendulum2 = { Swaying = { degrees = 9, period = 1.9 } },
  pendulum3 = { Swaying = { degrees = 8, period = 2.1 } },
  mist = { Drifting = { by = { 0.5, 0, 0 }, period = 27 } },
  father = { Swaying = { degrees = 0.7, period = 4 } },
}
-- In ruins one clock still goes. Where everybody has one face, all of them swing as one, and nothing else moves.
local alone = { pendulum2 = ticking.pendulum2, mist = ticking.mist, father = ticking.father }
local beat = { Swaying = { degrees = 8, period = 2 } }
local asOne = { pendulum1 = beat, pendulum2 = beat, pendulum3 = beat }
-- On the morning that has been mended all twelve agree.
local mended = { name = "mended", active = false, children = {} }
for i = 1, 3 do
  mended.children[i] = { name = "pendulum" .. i .. "Mended", picture = "regions/dreams/Home#pendulum" .. i,
    Swaying = beat.Swaying }
end
mended.children[4] = { name = "wheelHandsMended", picture = "regions/dreams/Home#wheelHandsMended" }
-- The blades fall from where one can't see, and tremble for a moment.
local path = { mist = ticking.mist }
for i = 0, 6 do
  local lean = i % 2 == 0 and 5 or -5
  local trembles = { 0, 0, 0.16, 0, 0.2, lean, 0.28, -lean * 0.7, 0.38, lean * 0.45, 0.5, -lean * 0.2, 0.7, 0 }
  path["blade" .. i] = {
    active = false, SoundEmitter = { event = "blade" .. i .. "Falls", whileShown = true },
    Animator = clip(0.8, { y = { 0, 9, 0.16, 0, "InQuad" }, rotation = trembles }),
  }
end
local function home(name, drawing, dress)
  return view(name, "regions/dreams/" .. drawing, dress or ticking, { active = name == "morning" })
end

-- He comes out of coarse blocks.
local function lizard(name)
  return { name = name, picture = "bosses/lizard#" .. name, sprite = { sortingLayer = "NPC", material = "Sharpening" } }
end

-- They come one at a time. The first one ends the looking at close-ups.
local blades = {}
for i = 0, 6 do
  blades[#blades + 1] = ("Appear('deathPath/blade%d', 0) PlayOneShot('cutFlesh')"):format(i)
end
blades[1] = "SetPanel(false) " .. blades[1]

-- "Which?" They all tilt their heads, to the same side, in the same moment. The moon has to think first.
local tilted, tilts = {}, "Appear('tilted', 0)"
for name in ("neighboursFace1 neighboursFace2 neighboursFace3 neighboursNearFace1 neighboursNearFace2 neighboursNearFace3 neighboursNearFace4 moon"):gmatch "%S+" do
  local at = name == "moon" and 0.9 or 0
  tilted[#tilted + 1] = {
    name = name .. "Tilted", picture = "regions/dreams/HomeAnotherWorld#" .. name,
    Animator = clip(at + 0.4, { rotation = { 0, 0, at, 0, at + 0.3, -9, "OutQuad" } }),
  }
  tilts = tilts .. " Vanish('anotherWorld/" .. name .. "', 0)"
end

-- How the way home ends, by what has been done with the elixir.
local lastNight, elixir = "Int('TimeLine') == 10", "Int('TheMainStory.GiveHemomorphElixirTo')"
local meelia = "Bool('SideQuests.UltimateGoal.TakeMeeliaToTheSaint')"
local isHome = " ShowPlace('Location/Home')"  -- two of them nobody would call that
local function ending(number, talk, when, show, run)
  return {
    when = ("%s and (%s)"):format(lastNight, when), show = show, wait = 3, talk = "Dream/Home/Night5/" .. talk,
    run = ("GetAchievement('VazevEnding%d')"):format(number) .. (run or ""),
  }
end
local gave = "not " .. meelia .. " and " .. elixir

return include "places/place.lua" ("regions/dreams/Home", {
  isClear = true,
  picture = false,
  color = 1,
  hasBook = false,  -- whoever comes here is asleep
  cast = { N5 = "Igor LizardMan" },
  cards = { SetPanel = {
    "regions/dreams/HomeCloseUps#treasurePanel", "regions/dreams/HomeCloseUps#lionsFightingPanel",
  } },
  functions = {
    SetSunset = "wait given Appear('sunset', 0) Vanish('morning', 0)",
    StartVazevFather2 = "wait given Talk('Dream/Home/Night4/VazevFather2')",
    TiltHeads = tilts,
    -- From what he has lost to where it might be.
    MoveBrokenOldManAToB = [[
      Shift('brokenOldManPosA', 0.25, 0, 1) Vanish('brokenOldManPosA', 1)
      wait 1
      Appear('brokenOldManPosB brokenOldManPosBShadow', 1)
    ]],
    SetBrokenTimeMachineLight = {
      on = "wait 1 Appear('brokenTimeMachineLight', 0.4)", off = "wait 1 Vanish('brokenTimeMachineLight', 0.4)",
    },
    BlackScreenInScene = { on = "Appear('blackScreenInScene', 1)", off = "Vanish('blackScreenInScene', 1)" },
    -- The old man is Igor. Fog comes, and takes him along.
    OldManFadeOut = "Tell('Fog', 'ParticleSystem.Play', true) wait 3 Vanish('day5OldMan day5OldManShadow', 1)",
    -- The pictures change behind black.
    ToTreasurePanel = "BlackScreen(true) wait 1 SetPanel(true, 0) BlackScreen(false)",
    ToLionsFightingPanel = "BlackScreen(true) wait 1 SetPanel(true, 1) BlackScreen(false)",
    ShowBlade = blades,
    ShowLizardHeadPanelFadeIn = {
      on = [[
        Appear('lizardHead', 1) Look('lizardHead', '_PixelateSize', 24, 1)
        wait 0.8
        Look('lizardHead', '_PixelateSize', 512, 1.2)
      ]],
      off = "Vanish('lizardHead', 1)",
    },
  },
  rules = {
    { run = "SetCompanionCanvas(false)" },
    {
      when = "Int('TheMainStory.TheTimeTraveler') == 1250", run = isHome, wait = 3,
      talk = "Dream/Home/Night4/VazevFather1",
    },
    ending(1, "MountainPeakSurvive", gave .. " == 1",
      "morningPeople laidPlace day5OldMan day5OldManShadow mended "
      .. "-morning/pendulum1 -morning/pendulum2 -morning/pendulum3 -morning/wheelHands", isHome),
    ending(2, "MountainPeakDestoried", ("%s == 0 or %s == 2"):format(gave, gave),
      "broken brokenOldManPosA -morning", isHome),
    ending(3, "MountainPeakDeathPath", ("%s < 0 or %s > 2"):format(gave, gave), "deathPath -morning", " SetPanel(true, 0)"),
    ending(4, "AnotherWorld", meelia, "anotherWorld -morning"),
  },
  objects = {
    { name = "blackScreenInScene", active = false, picture = "regions/dreams/HomeCloseUps#blackScreenInScene" },
    { name = "tilted", active = false, children = tilted }, mended,
    home("morning", "Home"), home("sunset", "HomeSunset"), home("broken", "HomeBroken", alone),
    home("deathPath", "HomeDeathPath", path),
    home("anotherWorld", "HomeAnotherWorld", asOne),
    { name = "lizardHead", active = false, position = { 0.5, -1.75, 0 }, scale = 1.7,
      children = { lizard "neck", lizard "jaw", lizard "head" } },
    {
      name = "Fog", position = { -0.9, -1.2, 4.9 },
      ParticleSystem = {
        playOnShow = false, pictures = { "screen/motes#mote" }, rate = 70, looping = false, duration = 3.4,
        shape = "box", extent = { 0.9, 1.6 },
        angle = 90, spread = 60, speed = { 0.1, 0.5 }, life = { 1, 2 }, size = { 0.2, 0.5 },
        colors = { "#fff4e0b0", "#ffffff90" },
        colorOverLife = { "#ffffff00", "#ffffffff", "#ffffff00" },
      },
    },
  },
})
