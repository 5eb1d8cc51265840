-- The corridor, forwards: a voice, a hole in the sky, and a run that only ends when somebody is sucked out of it. One
-- stands still; the corridor doesn't.
local function talk(name) return (" Talk('TheOrientalWarrior/Shrine/LoopRoom/%s') "):format(name) end

return include "places/place.lua" ("regions/shrine/JapaneseLoop", {
  picture = false,
  isClear = true,
  place = "Location/JapaneseLoop",
  air = "emptyHouseAmb",
  objects = include "regions/shrine/corridor.lua" {
    startsInARoom = true, returns = { 180, 90 },
    drifts = { { currentRespawnPos = "BH2", destination = { -1300, 0, 0 } } },
  },
  rules = { { hide = "leftBH", run = "Begin()" } },
  fights = {
    { begins = "FirstWave", spawner = "WheelGhostLamp1_1", won = [[
      Wander(false) ChangeMovingStatus('SpecialEvent1') SetBGMIntensity('loopRoom', 1)
      wait 3
      PickUpCoins() Tell('demonHead', 'LoopRoomDemonHead.Speak', 'demonVoice2')
      wait 7
      PlayOneShot('demonVoice3')
      wait 7
      ChangeRoomAction('buildRoom') Wander(true) SecondWave()
    ]] },
    { begins = "SecondWave", spawner = "WheelGhostLamp2_2", won = [[
      Wander(false) ChangeRoomAction('floorOnly') Fly(true) Appear('blackHoleAllSet drift1', 0)
      wait 2
      Tell('demonHead', 'LoopRoomDemonHead.Speak', 'demonVoice2')
      wait 1
      PickUpCoins()
      wait 4
      RotateMaze(30, 5) Vanish('wind', 0) PlayOneShot('loopRoomEarthquake')
    ]] .. talk "BlackHolesSecondTime" },
  },
  offers = { SetHomeActive = "HomeSide -maze" },
  functions = {
    HearTheVoice = "Fly(true) SetBGMIntensity('loopRoom', 0) Appear('spaceSound', 0) wait 1.5 PlayOneShot('demonVoice1')"
      .. talk "UnknownVoice",
    PlaySeeBlackHole = "Cue('CutScene', 'SeeBlackHole') Swing('startingRoom/hanging', 16, 4)",
    LookIntoIt = "wait 2" .. talk "SawTheBlackHole",
    EnlargeBlackHole = "Tell('CutScene', 'UILogicBlackHole.EnlargeBlackHole', 30) Turn('lampBehind', 18, 9)",
    -- The lamp comes off while he turns, and runs along.
    PlayRunAway = "wait 2 Cue('CutScene', 'RunAway') PlayOneShot('loopRoomEarthquake')" .. talk "RunAway"
      .. "wait 0.25 Vanish('startingRoom/hanging lampBehind', 0)",
    PlayTurnBack = "Cue('CutScene', 'TurnBack')",
    RunFromIt = "RememberTheHole() wait 2 StartLoop() wait 1 Run()",
    Run = [[
      Fly(false) Vanish('blackHoleAllSet spaceSound', 0) Appear('wind', 0)
      Battle(true) SetBGMIntensity('loopRoom', 0.75) Wander(true)
      wait 2
      FirstWave()
    ]],
    SeeBlackHoleSecondTime = "Appear('leftBH', 0) Cue('CutScene', 'SeeBlackHoleSecondTime') wait 1 StopShaking()",
    EnlargeSecondBlackHole = "EnlargeBlackHoleSecond(10)",
    TurnBackFromSecondBH = "Cue('CutScene', 'TurnBackFromSecondBlackHole')",
    StopMoving = "ChangeMovingStatus('Stopping') Vanish('blackHoleAllSet drift1', 0)",
    -- First the floor goes, like a tablecloth, then you.
    PlaySuckInBlackHole = [[
      Cue('CutScene', 'SuckInBlackHole')
      wait 0.7
      SlideOut('maze', -22, 0, 0.8)
      wait 0.8
      PlayOneShot('VaccumAttack')
    ]],
    TurnOffLoopRoomBGMAndTurnOnSpaceBGM = "StopAllBGM() Appear('spaceSound', 0)",
    TurnOffLoopSpaceBGM = "Vanish('spaceSound', 0)",
    -- Whoever doesn't knock never learns that somebody was up.
    KnockAtHome = "wait 0.8\nAppear('homeFather', 0) SlideIn('homeFather', 0, -0.45, 0.4)",
    -- The thread is drawn up, without haste, and one is set down again.
    PlayReturnFromBlackHome = "Lift('house', 14, 2) Cue('CutScene', 'ReturnFromBlackHole')",
  },
})
