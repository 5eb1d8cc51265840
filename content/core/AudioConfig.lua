-- Which event each sound of the game plays. Nearly all have one of their own name; see content/sounds for how they sound.
local sounds = {}
local function each(names) for name in names:gmatch("%S+") do sounds[name] = name end end

-- menus
each [[
  bagOpen bagClose acquireItem AuraButton menuTab menuIndex MenuClick2 gearTurn clickItem dialogueContinue
  pressureMeterbreak pressureMeterIncreasing LevelUp MenuClick MenuExitButton Save Load Unavailable GameStart
  SuccessMoveButton ReadParchment writeIn
]]

-- steps
each [[
  stepStone stepGrass stepLeaves stepSand stepWater stepWood stepGravel stepConcrete stepCarpet singleStepWood
]]

-- the player's fight
each [[
  blockMelee blockRange lightningShieldLoop lightningShieldAbsorb absorbHealingSoul parriedEffect hit normalHit
  strongAttack sharpAttack deepPunchAttack clubAttack axeAttack heavyAxeAttack castDenied killerVision
  killerVisionLoop katanaSheathed katanaUnsheathed cutNothing hitMetal cutFlesh hitFlesh swordOnFlesh swordOnWood
  swordOnWoodWeak cuttingApple cuttingStrawMat punch lightningStrike lightningBlade lightningStrikeCast
  fireExecution fortification healingAura electrocute lightningStrikeImpact LSExecution LSExecutionCasting
]]

-- companions
each [[
  companion_PunchMedium companion_HealOnce companion_GunFire companion_LanceAttack companion_PunchLight
]]

-- people
each [[
  NavigatorFly NavigatorNormal NavigatorAngry NavigatorNoise NavigatorClick NavigatorBroken smallCaterpillarJump
  smallCaterpillarType monitorNPC_GunShot monitorNPC_GunShotBackGround lionmanAttack meeliaCastFire
]]

-- minions and what lives in the desert
each [[
  bodySplat bodySplatMinion eyemonsterDie newEyemonsterCast newEyemonsterScream newEyemonsterDead
  newEyeMonsterHealing CaterpillarSpit CaterpillarBite CaterpillarScream CaterpillarDead CaterpillarSandDamage
  mushroomBuff mushroomJump mushroomScream mushroomDead ghostLampConversation ghostLampFireAttck
  ghostLampBeforeFireAttck ghostLampBite ghostLampScream ghostLampDead ghostLampGetAttacked ghostwheelFire
  ghostwheelJump ghostwheelScream ghostwheelDead ghostwheelAttack ghostCandyConversation ghostCandyScream
  ghostCandyDead ghostCandyAttack ghostFacelessConversation ghostFacelessScream ghostFacelessDead
  ghostFacelessAttack ghostThreeEyesConversation ghostOldManConversation spiderAttack spiderScream spiderDead
  spiderWebJet crazyMouseAttack crazyMouseScream crazyMouseDead crazyMouseThorn crazyMouseGrowThorn
  DesertDemonAttack DesertDemonLaugh DesertDemonRun DesertSandWormFadeIn DesertSteamSound SandWormRoar
]]

-- bosses
each [[
  newPigWarriorAxe newPigWarriorRoar newPigWarriorAttackRoar newPigWarriorGetsDamagedRoar earthquake ninjaThrow
  ninjaSlash ninjaShadowCloak ninjaClone ninjaUltimateMove ninjaStrongAttackCast ninjaUltimateCut ninjaScream
  HeartBeat demonVoice1 demonVoice2 demonVoice3 demonMeleeAttack demonStomp demonStompHit demonScream demonDead
  demonDeadVoice demonSummon demonSummonRelease demonClaw demonLBAttack demonLBGetAttacked demonLBGetDestoried
  demonLBLoopSound frogLeftLeg frogRightLeg frogJump frogLick frogSwarmFirstPart frogSwarm frogDead frogScream
  spiderQueenScream spiderQueenDead spiderQueenSpecialAttack spiderQueenSpecialAttack2 spiderQueenMeleeAttack
  spiderQueenWeb KnightShieldHit KnightShieldBreak KnightSwing KnightFireSwing KnightShieldAttack KnightShieldBash
  KnightFireBall KnightFireBuff KnightFireBallBurning KnightFireBallExplosion KnightHealing KnightHealingLoop
  KnightHitOnArmor KnightHitOnSword FadeInMetalCollision FadeInElectricity FadeInHelmet LizardFireExplosion
  LizardFireStart LizardSpike LizardSummonPort LizardSummonItem LizardSummonGroundPort HarpyFeatherSound
  HarpyScream HarpyDead HarpyFireClaw HarpyFireArrowCast HarpyFireArrowRelease HarpyFireTornadoCast
  HarpyFireTornadoRelease CentaurRunning FrostSpike IceBuff FrostMelee CentaurMelee CentaurScream CentaurWaterHose
  HitTheGround castingIce castingShareLife TimeMachineGunShot TimeMachineSniperShot TimeMachineGunCharge
  TimeMachineFadeInWind TheSaintWindMove TheSaintMissileHold TheSaintMissileRelease TheSaintExplosionHold
  TheSaintExplosionRelease TheSaintHumanShapeMissile TheSaintScream TheSaintWindFadeOut TheSaintTattooDefense
  fallenAngelLaserAttack fallenAngelWingFlap fallenAngelSummonPort
]]

-- music
each [[
  MainMenuBGM bossFightBGM dungeon1_3BGM island1_1BGM cave dungeonMinion ninjaBoss islandMinion suspicious
  suspicious2 beforeDying battleBGM mysteryBGM sad deseperate warm buddhism mistForestBattle cityMorning cityNight
  church cathedral shops innIndoor destinies dream thinkingBeforeRest mushroomForest mushroomForestBattle loopRoom
  loopRoomSpace loopRoomReverse temple murderRoom murderRoomFunny demonRoom tibetMemory tibetSad bloodMoonCity
  bloodMoonCityOutside bloodMoonSellsword toWindmill toMistForest lab labMonitorGun mistForest mistForestFull
  desert treeManBGM mistForestTop flying landing CastleShortBGM centaurBattleBGM sewerBattle sewerBGM auroraBGM
  sayGoodByeBGM castleHeavy castleLight controlRoomBGM castleTowerPuzzle castleTowerMain noneBGM
  demonBattle frogBattle swordNinjaBattle lizardBattle harpyBattle spiderQueenBattle knightBattle timeMachineBattle
  saintBattle
]]

-- places
each [[
  dungeon1_1_Ambience island1_1_Ambience island1_1_Branch_waterfall wetCave oceanAndSeagull beachMorning
  beachNight squareDayAmb cityNightAmb fountain rain_medium rain_light thunder heavySnowingWithCampFire campFire
  fireLightLoop fountainWater toWindmillAmb mushroomForestAmb mistForestAmb volcanoAmb flyingWindAmb
  castle2ForestNightAmb sewerAmb rainingCastleTower controlRoomAmb
]]

-- things in scenes
each [[
  gateFromTheOtherWorld waterSplash flute BoxingBell BoxingCheer sleepBreath bangDoor doorHudeOpen doorMediumOpen
  doorSmallOpen doorMediumClose doorSmallClose gateWithChain lockOpen discovery pay coin slidingDoor poof universe
  confessionRoomSlidingDoor closetDoor biteApple loopRoomEarthquake murderRoomEarthquake earthquakeloop
  muderRoomSign DemonRoomLightningStone DemonRoomLightningStoneClick DemonRoomTeleport ChestDrop ChestUnlock
  ChestLock ChestOpen teleport beep dialing timeMachineDoorOpen timeMachineDoorClose timeMachineBeep
  timeMachineFly timeMachineNoise timeMachineRumble timeMachineElectric timeMachineElectricLoop spaceJump warmhole
  soulMoveToBrain WingsFlapping bambooSwordFight bambooSwordHit throwSandTo zipline aFewMomentsLater boing ding
  crowScream wingFlaps Do Re Mi Fa So BadSing GunShot woodTrap spiderGiggle RunningOnWetGround VaccumAttackLoop
  VaccumAttack whiteNoise grabHangGlider windBlow hangGliderImpact branchLeavesImpact fallingImpact appear crows
  arrow trapSwitch arrowsKillShot showSewerHole EquipClothes showSuspect moveBrick tinaMove tinaMoveBody knockDoor
  chainMail woodShield thunderStrike puzzleCircle acquireFloatingObject aiDance aiStart aiChangeFace
  BrightFutureBGM LeaveBGM SeeTheFutureBGM Rewind BigBell LizardManJump StarBlink IslandNightSpace
  IslandNightToSky
]]

return sounds
