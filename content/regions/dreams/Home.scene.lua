-- Home, as one dreams of it: in the morning, at sunset, in ruins, as a path of blades, and with one face between everybody.
local view = include "places/view.lua"
local ticking = {
  pendulum1 = { Swaying = { degrees = 8, period = 2 } },
  pendulum2 = { Swaying = { degrees = 9, period = 1.9 } },
  pendulum3 = { Swaying = { degrees = 8, period = 2.1 } },
  mist = { Drifting = { by = { 0.5, 0, 0 }, period = 27 } },
  father = { Swaying = { degrees = 0.7, period = 4 } },
}
local function home(name, drawing) return view(name, "regions/dreams/" .. drawing, ticking, { active = name == "morning" }) end

-- He comes out of coarse blocks.
local function lizard(name)
  return { name = name, picture = "bosses/lizard#" .. name, sprite = { sortingLayer = "NPC", material = "Sharpening" } }
end
local blades = {}
for i = 0, 6 do blades[#blades + 1] = "deathPath/blade" .. i end

return include "places/place.lua" ("regions/dreams/Home", {
  isClear = true,
  picture = false,
  cast = { N5 = "Igor LizardMan" },
  cards = {
    SetTreasurePanel = "regions/dreams/HomeCloseUps#treasurePanel",
    SetLionsFightingPanel = "regions/dreams/HomeCloseUps#lionsFightingPanel",
  },
  objects = {
    home("morning", "Home"), home("sunset", "HomeSunset"), home("broken", "HomeBroken"), home("deathPath", "HomeDeathPath"),
    home("anotherWorld", "HomeAnotherWorld"),
    { name = "lizardHead", active = false, position = { 0, -0.15, 0 }, children = { lizard "neck", lizard "jaw", lizard "head" } },
    {
      name = "Fog", position = { -0.9, -1.2, 4.9 },
      ParticleSystem = {
        playOnShow = false, pictures = { "screen/motes#mote" }, rate = 70, looping = false, duration = 3.4, shape = "box", extent = { 0.9, 1.6 },
        angle = 90, spread = 60, speed = { 0.1, 0.5 }, life = { 1, 2 }, size = { 0.2, 0.5 }, colors = { "#fff4e0b0", "#ffffff90" },
        colorOverLife = { "#ffffff00", "#ffffffff", "#ffffff00" },
      },
    },
    {
      name = "House",
      UILogicHome = {
        morning = "morning", sunset = "sunset", broken = "broken", deathPath = "deathPath", anotherWorldPanel = "anotherWorld",
        lizardHead = "lizardHead", treasurePanel = "CloseUps/Cards/treasurePanel", lionsFightingPanel = "CloseUps/Cards/lionsFightingPanel",
        morningPeople = "morning/morningPeople", day5OldManFogPS = "Fog", day5OldMan = "morning/day5OldMan",
        day5OldManShadow = "morning/day5OldManShadow", BladeArray = blades, BrokenOldManPosA = "broken/brokenOldManPosA",
        BrokenOldManPosB = "broken/brokenOldManPosB", BrokenOldManPosBShadow = "broken/brokenOldManPosBShadow",
        brokenTimeMachineLight = "broken/brokenTimeMachineLight",
      },
    },
  },
})
