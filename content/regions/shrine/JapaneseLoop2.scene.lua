-- The corridor, backwards: what one has come through is taken down before one's eyes, until only the hole is left.
local clip = include "places/clip.lua"
local objects = include "regions/shrine/corridor.lua" {
  startsInARoom = false, returns = { 90, 0 },
  drifts = { {}, { currentRespawnPos = "BH3", destination = { 0, 0, -200 } } },
}
-- At the speed of light stars become threads.
objects[#objects + 1] = { name = "Threads", Canvas = { order = 5 }, children = { {
  name = "streaks", active = false, rect = { size = { 1920, 1080 } },
  Image = { picture = "regions/shrine/JapaneseLoop2#streaks" },
  Animator = clip(8, {
    alpha = { 0, 0, 3, 1 }, scale = { 0, 0.5, 8, 3.5, "InQuad" },
  }),
} } }

local talks = "TheOrientalWarrior/Shrine/LoopRoom/"

return include "places/place.lua" ("regions/shrine/JapaneseLoop2", {
  picture = false,
  isClear = true,
  objects = objects,
  rules = { {
    show = "windReverse", hide = "blackHoleAllSet", run = "RotateMaze(30, 1) StartReverse()", wait = 0,
    talk = talks .. "StartingReverse",
  } },
  fights = {
    { begins = "FirstWave", spawner = "WheelGhostLampLV2_1_1", won = [[
      ChangeMovingStatus('ReverseGhostRoom') ChangeRoomAction('closeDoor')
      Tell('demonHead', 'LoopRoomDemonHead.Speak', 'demonVoice1')
      wait 3
      PickUpCoins()
      wait 3
      PlayOneShot('demonVoice2')
      wait 2
      ChangeMovingStatus('Reverse') Appear('drift1', 0) SecondWave()
    ]] },
    { begins = "SecondWave", spawner = "WheelGhostLampLV2_2_2", won = [[
      ChangeMovingStatus('StoppingReverse') ChangeRoomAction('closeDoor')
      Fly(true) Appear('blackHoleAllSet drift2', 0) Vanish('windReverse drift1', 0)
      wait 2
      Tell('demonHead', 'LoopRoomDemonHead.Speak', 'demonVoice1')
      wait 1
      PickUpCoins()
    ]], wait = 6, talk = talks .. "SeeThirdBlackHole" },
  },
  functions = {
    StartingBattle = "RotateMaze(0, 5) wait 2 ChangeRoomAction('breakRoom') wait 5 FirstWave()",
    PlaySeeThirdBlackHole = "Cue('CutScene', 'SeeThirdBlackHole')",
    -- There is nobody. Then the last rooms go, and whoever stands in them: out at the speed of light.
    TurnBack = [[
      Cue('CutScene', 'TurnBackFromThirdBlackHole') ShowWayBack()
      wait 2.5
      ChangeMovingStatus('Empty') PlayOneShot('loopRoomEarthquake')
      wait 5
      PlayOneShot('loopRoomEarthquake')
      wait 5
      PlayOneShot('loopRoomEarthquake') Vanish('blackHoleAllSet', 0) SpeedOfLight()
      wait 1
      Vanish('drift2', 0) Appear('streaks', 1) Vanish('Sky', 1) SetLut('travelAtLightSpeed', 0, 1, 7)
      wait 7.5
      BlackScreen(true)
      wait 1
      ChangeScene('JapaneseShrine')
    ]],
  },
})
