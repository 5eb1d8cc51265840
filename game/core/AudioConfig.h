/*
 * Keeps one list of sound names and makes two things of it: a struct with a string member for each
 * name, and a Describe that shows those members to a visitor. Play with a member pointer reads the
 * text from the AudioConfig that Config gives and plays the event of that name. Play with a string
 * doesn't look into the struct, so a replacement given in the data reaches only the calls made by
 * pointer. A misspelt pointer doesn't compile, whereas a misspelt string does.
 */
#pragma once
#include <string>

namespace game {

// The sounds that many ask for, by what they are for. Each plays the event of its name, or the one that the data gives
// it instead; an empty one is silent: Play(&AudioConfig::menuTab). What only one place needs has no line here:
// Play("creak").
#define AUDIO_SOUNDS(_) \
  /* menus */                                                                                                          \
    _(bagOpen) _(bagClose) _(acquireItem) _(AuraButton) _(menuTab) _(menuIndex) _(MenuClick2) _(gearTurn)              \
    _(clickItem) _(dialogueContinue) _(pressureMeterbreak) _(pressureMeterIncreasing) _(LevelUp) _(MenuClick)          \
    _(MenuExitButton) _(Save) _(Load) _(Unavailable) _(GameStart) _(SuccessMoveButton) _(ReadParchment) _(writeIn)     \
  /* steps */                                                                                                          \
    _(stepStone) _(stepGrass) _(stepLeaves) _(stepSand) _(stepWater) _(stepWood) _(stepGravel) _(stepConcrete)         \
    _(stepCarpet) _(singleStepWood)                                                                                    \
  /* the player's fight */                                                                                             \
    _(blockMelee) _(blockRange) _(lightningShieldLoop) _(lightningShieldAbsorb) _(absorbHealingSoul)                   \
    _(parriedEffect) _(hit) _(normalHit) _(strongAttack) _(sharpAttack) _(deepPunchAttack) _(clubAttack)               \
    _(axeAttack) _(heavyAxeAttack) _(castDenied) _(killerVision) _(killerVisionLoop) _(katanaSheathed)                 \
    _(katanaUnsheathed) _(cutNothing) _(hitMetal) _(cutFlesh) _(hitFlesh) _(swordOnFlesh) _(swordOnWood)               \
    _(swordOnWoodWeak) _(cuttingApple) _(cuttingStrawMat) _(punch) _(lightningStrike) _(lightningBlade)                \
    _(lightningStrikeCast) _(fireExecution) _(fortification) _(healingAura) _(electrocute) _(lightningStrikeImpact)    \
    _(LSExecution) _(LSExecutionCasting)                                                                               \
  /* companions */                                                                                                     \
    _(companion_PunchMedium) _(companion_HealOnce) _(companion_GunFire) _(companion_LanceAttack)                       \
    _(companion_PunchLight)                                                                                            \
  /* people */                                                                                                         \
    _(NavigatorFly) _(NavigatorNormal) _(NavigatorAngry) _(NavigatorNoise) _(NavigatorClick) _(NavigatorBroken)        \
    _(smallCaterpillarJump) _(smallCaterpillarType) _(monitorNPC_GunShot) _(monitorNPC_GunShotBackGround)              \
    _(lionmanAttack) _(meeliaCastFire)                                                                                 \
  /* minions and what lives in the desert */                                                                           \
    _(bodySplat) _(bodySplatMinion) _(eyemonsterDie) _(newEyemonsterCast) _(newEyemonsterScream)                       \
    _(newEyemonsterDead) _(newEyeMonsterHealing) _(CaterpillarSpit) _(CaterpillarBite) _(CaterpillarScream)            \
    _(CaterpillarDead) _(CaterpillarSandDamage) _(mushroomBuff) _(mushroomJump) _(mushroomScream) _(mushroomDead)      \
    _(ghostLampConversation) _(ghostLampFireAttck) _(ghostLampBeforeFireAttck) _(ghostLampBite) _(ghostLampScream)     \
    _(ghostLampDead) _(ghostLampGetAttacked) _(ghostwheelFire) _(ghostwheelJump) _(ghostwheelScream)                   \
    _(ghostwheelDead) _(ghostwheelAttack) _(ghostCandyConversation) _(ghostCandyScream) _(ghostCandyDead)              \
    _(ghostCandyAttack) _(ghostFacelessConversation) _(ghostFacelessScream) _(ghostFacelessDead)                       \
    _(ghostFacelessAttack) _(ghostThreeEyesConversation) _(ghostOldManConversation) _(spiderAttack) _(spiderScream)    \
    _(spiderDead) _(spiderWebJet) _(crazyMouseAttack) _(crazyMouseScream) _(crazyMouseDead) _(crazyMouseThorn)         \
    _(crazyMouseGrowThorn) _(DesertDemonAttack) _(DesertDemonLaugh) _(DesertDemonRun) _(DesertSandWormFadeIn)          \
    _(DesertSteamSound) _(SandWormRoar)                                                                                \
  /* bosses */                                                                                                         \
    _(newPigWarriorAxe) _(newPigWarriorRoar) _(newPigWarriorAttackRoar) _(newPigWarriorGetsDamagedRoar)                \
    _(earthquake) _(ninjaThrow) _(ninjaSlash) _(ninjaShadowCloak) _(ninjaClone) _(ninjaUltimateMove)                   \
    _(ninjaStrongAttackCast) _(ninjaUltimateCut) _(ninjaScream) _(HeartBeat) _(demonVoice1) _(demonVoice2)             \
    _(demonVoice3) _(demonMeleeAttack) _(demonStomp) _(demonStompHit) _(demonScream) _(demonDead) _(demonDeadVoice)    \
    _(demonSummon) _(demonSummonRelease) _(demonClaw) _(demonLBAttack) _(demonLBGetAttacked) _(demonLBGetDestoried)    \
    _(demonLBLoopSound) _(frogLeftLeg) _(frogRightLeg) _(frogJump) _(frogLick) _(frogSwarmFirstPart) _(frogSwarm)      \
    _(frogDead) _(frogScream) _(spiderQueenScream) _(spiderQueenDead) _(spiderQueenSpecialAttack)                      \
    _(spiderQueenSpecialAttack2) _(spiderQueenMeleeAttack) _(spiderQueenWeb) _(KnightShieldHit) _(KnightShieldBreak)   \
    _(KnightSwing) _(KnightFireSwing) _(KnightShieldAttack) _(KnightShieldBash) _(KnightFireBall) _(KnightFireBuff)    \
    _(KnightFireBallBurning) _(KnightFireBallExplosion) _(KnightHealing) _(KnightHealingLoop) _(KnightHitOnArmor)      \
    _(KnightHitOnSword) _(FadeInMetalCollision) _(FadeInElectricity) _(FadeInHelmet) _(LizardFireExplosion)            \
    _(LizardFireStart) _(LizardSpike) _(LizardSummonPort) _(LizardSummonItem) _(LizardSummonGroundPort)                \
    _(HarpyFeatherSound) _(HarpyScream) _(HarpyDead) _(HarpyFireClaw) _(HarpyFireArrowCast) _(HarpyFireArrowRelease)   \
    _(HarpyFireTornadoCast) _(HarpyFireTornadoRelease) _(CentaurRunning) _(FrostSpike) _(IceBuff) _(FrostMelee)        \
    _(CentaurMelee) _(CentaurScream) _(CentaurWaterHose) _(HitTheGround) _(castingIce) _(castingShareLife)             \
    _(TimeMachineGunShot) _(TimeMachineSniperShot) _(TimeMachineGunCharge) _(TimeMachineFadeInWind)                    \
    _(TheSaintWindMove) _(TheSaintMissileHold) _(TheSaintMissileRelease) _(TheSaintExplosionHold)                      \
    _(TheSaintExplosionRelease) _(TheSaintHumanShapeMissile) _(TheSaintScream) _(TheSaintWindFadeOut)                  \
    _(TheSaintTattooDefense) _(fallenAngelLaserAttack) _(fallenAngelWingFlap) _(fallenAngelSummonPort)                 \
  /* music */                                                                                                          \
    _(MainMenuBGM) _(bossFightBGM) _(dungeon1_3BGM) _(island1_1BGM) _(cave) _(dungeonMinion) _(ninjaBoss)              \
    _(islandMinion) _(suspicious) _(suspicious2) _(beforeDying) _(battleBGM) _(mysteryBGM) _(sad) _(deseperate)        \
    _(warm) _(buddhism) _(mistForestBattle) _(cityMorning) _(cityNight) _(church) _(cathedral) _(shops) _(innIndoor)   \
    _(destinies) _(dream) _(thinkingBeforeRest) _(mushroomForest) _(mushroomForestBattle) _(loopRoom)                  \
    _(loopRoomSpace) _(loopRoomReverse) _(temple) _(murderRoom) _(murderRoomFunny) _(demonRoom) _(tibetMemory)         \
    _(tibetSad) _(bloodMoonCity) _(bloodMoonCityOutside) _(bloodMoonSellsword) _(toWindmill) _(toMistForest) _(lab)    \
    _(labMonitorGun) _(mistForest) _(mistForestFull) _(desert) _(treeManBGM) _(mistForestTop) _(flying) _(landing)     \
    _(CastleShortBGM) _(centaurBattleBGM) _(sewerBattle) _(sewerBGM) _(auroraBGM) _(sayGoodByeBGM) _(castleHeavy)      \
    _(castleLight) _(controlRoomBGM) _(castleTowerPuzzle) _(castleTowerMain) _(noneBGM)                                \
  /* places */                                                                                                         \
    _(dungeon1_1_Ambience) _(island1_1_Ambience) _(island1_1_Branch_waterfall) _(wetCave) _(oceanAndSeagull)           \
    _(beachMorning) _(beachNight) _(squareDayAmb) _(cityNightAmb) _(fountain) _(rain_medium) _(rain_light)             \
    _(thunder) _(heavySnowingWithCampFire) _(campFire) _(fireLightLoop) _(fountainWater) _(toWindmillAmb)              \
    _(mushroomForestAmb) _(mistForestAmb) _(volcanoAmb) _(flyingWindAmb) _(castle2ForestNightAmb) _(sewerAmb)          \
    _(rainingCastleTower) _(controlRoomAmb)                                                                            \
  /* things in scenes */                                                                                               \
    _(gateFromTheOtherWorld) _(waterSplash) _(flute) _(BoxingBell) _(BoxingCheer) _(sleepBreath) _(bangDoor)           \
    _(doorHudeOpen) _(doorMediumOpen) _(doorSmallOpen) _(doorMediumClose) _(doorSmallClose) _(gateWithChain)           \
    _(lockOpen) _(discovery) _(pay) _(coin) _(slidingDoor) _(poof) _(universe) _(confessionRoomSlidingDoor)            \
    _(closetDoor) _(biteApple) _(loopRoomEarthquake) _(murderRoomEarthquake) _(earthquakeloop) _(muderRoomSign)        \
    _(DemonRoomLightningStone) _(DemonRoomLightningStoneClick) _(DemonRoomTeleport) _(ChestDrop) _(ChestUnlock)        \
    _(ChestLock) _(ChestOpen) _(teleport) _(beep) _(dialing) _(timeMachineDoorOpen) _(timeMachineDoorClose)            \
    _(timeMachineBeep) _(timeMachineFly) _(timeMachineNoise) _(timeMachineRumble) _(timeMachineElectric)               \
    _(timeMachineElectricLoop) _(spaceJump) _(warmhole) _(soulMoveToBrain) _(WingsFlapping) _(bambooSwordFight)        \
    _(bambooSwordHit) _(throwSandTo) _(zipline) _(aFewMomentsLater) _(boing) _(ding) _(crowScream) _(wingFlaps)        \
    _(Do) _(Re) _(Mi) _(Fa) _(So) _(BadSing) _(GunShot) _(woodTrap) _(spiderGiggle) _(RunningOnWetGround)              \
    _(VaccumAttackLoop) _(VaccumAttack) _(whiteNoise) _(grabHangGlider) _(windBlow) _(hangGliderImpact)                \
    _(branchLeavesImpact) _(fallingImpact) _(appear) _(crows) _(arrow) _(trapSwitch) _(arrowsKillShot)                 \
    _(showSewerHole) _(EquipClothes) _(showSuspect) _(moveBrick) _(tinaMove) _(tinaMoveBody) _(knockDoor)              \
    _(chainMail) _(woodShield) _(thunderStrike) _(puzzleCircle) _(acquireFloatingObject) _(aiDance) _(aiStart)         \
    _(aiChangeFace) _(BrightFutureBGM) _(LeaveBGM) _(SeeTheFutureBGM) _(Rewind) _(BigBell) _(LizardManJump)            \
    _(StarBlink) _(IslandNightSpace) _(IslandNightToSky)

// A new sound needs one more entry in the list above; its member, its default and its field follow
// from that. An entry has to be a valid C++ name and no keyword: Do is fine where do wouldn't be.
// The same name twice declares a member twice and doesn't compile, but case counts, so two
// spellings that differ in one capital are two sounds. The list is a single logical line: each of
// its lines but the last ends in a backslash, and its headings have to be block comments, since a
// // would swallow every entry after it.
struct AudioConfig {
// Turns an entry into a member: menuTab becomes std::string menuTab = "menuTab"; because # makes a
// string literal of the argument. A new AudioConfig therefore holds in each member that member's
// own name. The semicolon is part of the macro, as the entries stand side by side in the list with
// nothing but blanks between them. Renaming an entry changes the member, its default text and its
// field name together. Callers by pointer then stop compiling until they follow, but calls by
// string and data under the old name get no such warning from the compiler.
#define AUDIO_MEMBER(name) std::string name = #name;
  AUDIO_SOUNDS(AUDIO_MEMBER)
#undef AUDIO_MEMBER

  template <class V> static void Describe(V& v) {
// Turns an entry into a call on the visitor: coin becomes v.Field("coin", &AudioConfig::coin);
// with the name first and then where to find it. Describe is static and has no object at hand, so
// it passes a pointer to the member, of the same type that Play takes. The name is that of the
// member and not its present text: if the data makes coin play "ding", the field is still called
// "coin". Other types list their members by hand in FIELDS; here the list does it, so no sound can
// be declared and then left out.
#define AUDIO_FIELD(name) v.Field(#name, &AudioConfig::name);
    // The list's parameter _ stands for whichever macro is passed in, which is how the same
    // entries give declarations above and calls here. AUDIO_FIELD has to be defined at this point
    // and not where the list is written, since the entries are expanded only here. The visitor
    // meets the fields in the order of the list, which is also the order of the members in the
    // struct, so moving an entry moves both.
    AUDIO_SOUNDS(AUDIO_FIELD)
#undef AUDIO_FIELD
  }
};

// One of the game's own sounds: Play(&AudioConfig::menuTab).
void Play(std::string AudioConfig::*sound);
// Any other by its name: Play("creak"). The content check reads the code, too, and misses a sound that nobody has made.
void Play(const std::string& sound);

}  // namespace game
