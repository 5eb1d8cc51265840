/*
 * Wakes monsters and bosses from their real prefabs, lets the game run frame by frame and strikes
 * single parts to see what becomes of them. SetUp provides the battle manager and the souls and
 * declares a battle. A test then usually goes from Wake through Wait to Strike, and reads states,
 * hit points or the signals it has subscribed to. The waits are part of each test: they place a
 * blow before, during or after an entrance or an attack, so a change in the timing of an animation
 * can call for new numbers.
 */
#include <functional>
#include <map>
#include <set>

#include "engine/animation/Animator.h"
#include "engine/core/Files.h"
#include "engine/core/Signals.h"
#include "engine/data/LuaData.h"
#include "engine/frame/Frame.h"
#include "engine/objects/World.h"
#include "engine/pools/Pools.h"
#include "game/bosses/SpiderQueen.h"
#include "game/characters/UILogicCompanion.h"
#include "game/combat/BattleManager.h"
#include "game/combat/LockOn.h"
#include "game/core/Config.h"
#include "game/core/PlayerData.h"
#include "game/core/PrefabOf.h"
#include "game/minions/DesertMonsters.h"
#include "game/minions/MinionsManager.h"
#include "game/minions/SpiderManager.h"
#include "game/minions/SpiderWeb.h"
#include "tests/Build.h"

using namespace engine;
using namespace game;

// The monsters of the game as their prefabs make them, without a scene round them.
class MonstersTest : public testing::Test {
 protected:
  Services services;
  PlayerData& player = PlayerData::Instance();

  void SetUp() override {
    Time::Reset();
    Files::AddRoot("content");
    Files::AddRoot(BUILT "/content");
    Build(R"({ name = "hub", BattleManager = {} })");
    Build(R"({ prefab = "combat/Souls" })");
    player.SetBattle(true);
  }
  // Returns the root of the prefab, which is often only a holder; that is why many tests look for
  // the Monster with Where::Below.
  static Ref<Object> Wake(const std::string& prefab) {
    Ref<Object> made = Clone(Template("minions/" + prefab).Original());
    made->SetActive(true);
    return made;
  }
  // Runs whole frames at 60 to the second without sleeping, so Wait(0.1) is 6 frames. A part of a
  // frame is dropped.
  static void Wait(double seconds) {
    for (int i = 0; i < int(seconds * 60); ++i) StepFrame();
  }
  // The name must be one of the monster's parts, or at() throws, and the part must have a skin, as
  // that is where the handler sits.
  static void Strike(Monster& monster, const std::string& part, float damage) {
    monster.Parts().at(part).skin->Get<TriggerHandler>()->LightStrikeDamage(damage);
  }
};

// Hears when a fight is over.
struct Ends : Referable {
  // One entry for each end that was announced, so a fight that ends twice shows as two.
  std::vector<MinionSpawnerType> all;
  Ends() { Subscribe<BattleManager::MinionBattleEnd>(this, &Ends::Hear); }
  void Hear(const BattleManager::MinionBattleEnd& end) { all.push_back(end.minionType); }
};

TEST_F(MonstersTest, EveryWaveComesAndEveryFightEnds) {
  constexpr float kDeadly = 1e5f;
  for (auto& [name, number] : Names(MinionSpawnerType{})) {
    auto type = MinionSpawnerType(number);
    std::string prefab = PrefabOf(type);
    if (Files::Named(prefab + ".prefab.lua").empty()) continue;  // --check names those that are still missing
    SCOPED_TRACE(name);
    Ends ends;
    player.SetBattle(true);
    auto spawner = Wake(prefab);
    Wait(0.1);
    spawner->Get<MinionsManager>()->StartAttack(type);
    // Strikes once a second, since a wave may send its monsters one after another, and gives up
    // after 60 seconds of game time. Death is looked up again before each part, because the first
    // blow may already have killed.
    for (int seconds = 0; ends.all.empty() && seconds < 60; ++seconds) {
      Wait(1);
      for (auto& monster : AllOf<Monster>())
        for (auto& [part, data] : monster->Parts())
          if (monster->object->IsShown() && !monster->isDead && data.skin) Strike(*monster, part, kDeadly);
    }
    // Asks for exactly one end and for the right type; an empty list means that the time ran out.
    EXPECT_EQ(ends.all, std::vector{type});
    Destroy(spawner);
    Wait(2.5);
  }
}

// A place has a wave of its own, in which somebody is busy as one enters.
TEST_F(MonstersTest, WhoeverIsBusyIsThereBeforeTheFightAndLooksUpWhenStruck) {
  Ends ends;
  auto spawner = Wake("SpiderLV1LV2_2_2Spawner");
  Wait(0.1);
  auto& fight = *spawner->Get<MinionsManager>();
  // A copy of the first wave, cut down to two monsters, of which the second gets something to do.
  // Prepare then puts it in the place of the planned waves.
  MinionsManager::MinionWave wave = fight.minionWaves[0];
  wave.waveDatas.resize(2);
  // Refers into the local wave and is read again further down, so waveDatas must not be resized
  // after this.
  auto& planned = wave.waveDatas[1];
  planned.doing = "Knit";
  fight.Prepare({wave});
  Wait(1);
  std::vector<Ref<Monster>> shown;
  for (auto& monster : AllOf<Monster>())
    if (monster->object->IsShown()) shown.push_back(monster);
  ASSERT_EQ(shown.size(), 1u);
  Monster& knits = *shown[0];
  EXPECT_EQ(knits.State(), "Knit");
  EXPECT_TRUE(Same(knits.object->transform.Position(), planned.minionPos));
  // The first monster's place gives the height of the floor, as the busy one hangs above it.
  float shadow = FindBelow(*knits.object, "Shadow")->transform.Position().y;
  EXPECT_NEAR(shadow, wave.waveDatas[0].minionPos.y, 0.03f) << "it lies on the floor, however high she hangs";
  Strike(knits, "bodyTop", 10);
  Wait(0.1);
  EXPECT_EQ(knits.currentHP, knits.maxHP) << "nobody fights yet";

  fight.StartAttack(MinionSpawnerType::SpiderLV1LV2_2_2);
  Wait(0.1);
  EXPECT_EQ(knits.State(), "Knit");
  Ref<SpriteRenderer> leg = knits.Parts().at("leftLeg2_2").sprite;
  // Remembered before killer vision begins. It begins while she is still busy, and the leg must
  // have another material once the flash of the blow is over.
  MaterialRef paper = leg->material;
  Broadcast(KillerVisionController::KillerVision{true});
  Strike(knits, "bodyTop", 10);
  Wait(0.1);
  EXPECT_EQ(knits.State(), "LookUp");
  Wait(2);  // the lightning has gone
  EXPECT_NE(leg->material, paper) << "killer vision doesn't find her";
  // Brings the fight to its end with deadly blows, to show that a monster who was there early
  // still counts as part of the wave.
  for (int seconds = 0; ends.all.empty() && seconds < 20; ++seconds) {
    Wait(1);
    for (auto& monster : AllOf<Monster>())
      if (monster->object->IsShown() && !monster->isDead) Strike(*monster, "bodyTop", 1e5f);
  }
  EXPECT_EQ(ends.all.size(), 1u);
}

TEST_F(MonstersTest, AFallenCompanionStrikesNoMore) {
  Build(R"({ name = "hud", UILogicCompanion = { companionPanel = { "Companion1" } }, children = {
    { prefab = "combat/hud/Companions" } } })");
  UILogicCompanion& team = *First<UILogicCompanion>();
  team.AddCompanion(Companion::Joe);
  struct Strikes : Referable {
    int count = 0;
    Strikes() { Subscribe<BattleManager::ActionMsg>(this, &Strikes::Hear); }
    void Hear(const BattleManager::ActionMsg&) { ++count; }
  } strikes;
  auto spawner = Wake("SpiderLV1LV2_2_2Spawner");
  Wait(0.1);
  spawner->Get<MinionsManager>()->StartAttack(MinionSpawnerType::SpiderLV1LV2_2_2);
  // With a strike every 4.5 seconds, 7 seconds hold the first and not the second, due at 9. The
  // next 7 would hold that one, so a count of 0 there means that he has really stopped. The
  // exchange reads the count and clears it for the second half.
  Wait(7);
  EXPECT_EQ(std::exchange(strikes.count, 0), 1) << "he strikes every 4.5 seconds";
  player.CompanionTakeDamage(1000, 1000);
  Wait(7);
  EXPECT_EQ(strikes.count, 0);
}

// What bursts out of somebody, or over the picture, is over some time.
TEST_F(MonstersTest, NothingThatBurstsStaysForEver) {
  const std::set<std::string> kWords = {"onHit",  "onBlock",        "explosion",
                                        "effect", "ExplosionOnHit", "ExplosionOnBlock"};
  // Keyed by name, so that a burst used by many monsters is tried once. The search fills in the
  // names only; the objects follow below.
  std::map<std::string, Ref<Object>> bursts;
  // Goes through a prefab to any depth. A text under one of the words is the name of a burst;
  // anything else under them, such as a table, is searched further.
  std::function<void(const Data&)> collect = [&](const Data& data) {
    for (auto& [word, value] : data.Named()) {
      if (kWords.contains(word) && value.IsText()) bursts[value.Text()];
      else collect(value);
    }
    for (auto& item : data.Items()) collect(item);
  };
  for (auto& file : Files::Ending(".prefab.lua"))
    if (file.find("minions/") != file.npos || file.find("bosses/") != file.npos) collect(LoadLua(file));
  // Guards the search itself: if the words or folders changed and nothing were found, the loops
  // below would pass without testing anything.
  EXPECT_GT(bursts.size(), 20u);
  // All are spawned before the wait, so that they share the same 8 seconds. They come from a pool,
  // and being over means being inactive there.
  for (auto& [name, shown] : bursts) shown = Spawn("Basic", Template(name), {});
  Wait(8);
  for (auto& [name, shown] : bursts) EXPECT_FALSE(shown->IsActive()) << name;
}

TEST_F(MonstersTest, AWebLetsGoWhenItIsCutAndWhenItFades) {
  Build(R"({ name = "conditions", ConditionManager = {} })");
  auto web = Wake("Spider")->Get<SpiderWebController>(Where::Below);
  auto strings = web->object->All<WebString>();
  Wait(0.1);
  web->ThrowSpiderWeb();
  EXPECT_FALSE(player.isSlowDown);
  Wait(2.1);
  EXPECT_TRUE(player.isSlowDown);
  int all = player.slowDownStack;
  EXPECT_GT(all, 1);
  // Begins at 1 and so leaves the first string whole. The stack falls to 1, one for each string
  // that still holds, and the player stays slow until the web fades.
  for (size_t i = 1; i < strings.size(); ++i) strings[i]->object->Get<TriggerHandler>()->LightStrikeDamage(1000);
  EXPECT_EQ(player.slowDownStack, 1);
  web->FadeOutAll();
  Wait(4);
  EXPECT_FALSE(player.isSlowDown);
}

// She is still on her thread then. That can be pushed once she is down, also when lightning ended her way.
TEST_F(MonstersTest, ASpiderIsHurtBeforeSheHasLanded) {
  auto spider = Wake("Spider")->Get<Monster>(Where::Below);
  Ref<Object> thread = FindBelow(*spider->object->Parent(), "Thread");
  // The two blows lie on either side of the moment from which she can be hurt: nothing happens at
  // 1.4 seconds, and at 1.6 the same blow costs her 10.
  Wait(1.4);
  Strike(*spider, "bodyTop", 10);
  EXPECT_EQ(spider->currentHP, spider->maxHP);
  Wait(0.2);
  Strike(*spider, "bodyTop", 10);
  EXPECT_EQ(spider->currentHP, spider->maxHP - 10);
  Wait(0.1);
  EXPECT_EQ(spider->State(), "Stagger");
  Wait(1);
  EXPECT_GT(thread->Get<Collider2D>()->WorldBounds().height, 2);
}

TEST_F(MonstersTest, LightningOnALowerLegDoesntStopASpider) {
  auto spider = Wake("Spider")->Get<Monster>(Where::Below);
  Wait(2.6);
  Strike(*spider, "leftLeg1_1", 10);
  Wait(0.1);
  EXPECT_EQ(spider->State(), "Idle");
  Strike(*spider, "leftLeg1_2", 10);
  Wait(0.1);
  EXPECT_EQ(spider->State(), "Stagger");
  // Both blows cost their 10, also the one on the lower leg that didn't make her stagger.
  EXPECT_EQ(spider->currentHP, spider->maxHP - 20);
}

TEST_F(MonstersTest, TheQueensSpidersComeInPairs) {
  auto den = Build(R"({ name = "den", SpiderManager = { spiderArray = { "a", "b", "c" }, posA = { -1, 0, 0 } }, children = {
    { prefab = "minions/Spider", name = "a" }, { prefab = "minions/Spider", name = "b" }, { prefab = "minions/Spider", name = "c" } } })");
  auto spiders = den->Get<SpiderManager>();
  int ends = 0;
  spiders->OnAllDead.Subscribe(spiders.Get(), std::function<void()>([&] { ++ends; }));
  auto shown = [&] {
    return int(den->Child("a")->IsActive()) + int(den->Child("b")->IsActive()) + int(den->Child("c")->IsActive());
  };
  Vec3 at;
  Wait(0.1);
  EXPECT_FALSE(spiders->CompanionAttack(5, at));
  spiders->ShowSpiders();
  Wait(0.1);
  EXPECT_EQ(shown(), 2);
  // Switching a spider off stands for its death here. One of the pair is left, so the signal must
  // not come yet.
  den->Child("a")->SetActive(false);
  Wait(0.1);
  EXPECT_EQ(ends, 0);
  EXPECT_TRUE(spiders->CompanionAttack(5, at));  // the other one
  den->Child("b")->SetActive(false);
  Wait(0.1);
  EXPECT_EQ(ends, 1);
  spiders->ShowSpiders();
  // The first pair was a and b, so the third spider has its turn in the second round.
  EXPECT_TRUE(den->Child("c")->IsActive());
}

TEST_F(MonstersTest, TheQueenIsCalledAwayInTheMiddleOfTheFirstFight) {
  Ref<Object> holder = Clone(Template("bosses/SpiderQueenBoss").Original());
  holder->SetActive(true);
  auto queen = holder->Get<SpiderQueen>(Where::Below);
  int calls = 0;
  queen->TurnOffCallSpider();
  queen->onHalfHP.Subscribe(queen.Get(), std::function<void()>([&] { ++calls, queen->RunAway(); }));
  Wait(4);
  // The two blows come to 0.39 and then 0.41 of her full points, on either side of the moment at
  // which the signal is sent. Its handler makes her run away, as a scene would.
  Strike(*queen, "head", queen->maxHP * 0.39f);
  Wait(0.1);
  EXPECT_EQ(calls, 0);
  Strike(*queen, "head", queen->maxHP * 0.02f);
  Wait(4);
  EXPECT_EQ(calls, 1);
  EXPECT_FALSE(FindBelow(*holder, "Table")->IsActive());
  // She has already left, so even a blow as large as her full points must neither open an
  // execution nor bring the table back.
  Strike(*queen, "head", queen->maxHP);
  Wait(4);
  EXPECT_FALSE(player.isExecutionOn);  // nobody executes who isn't there
  EXPECT_FALSE(FindBelow(*holder, "Table")->IsActive());
}

TEST_F(MonstersTest, LightningInTheEntranceOfABossDoesntKeepTheFightFromBeginning) {
  for (const char* boss : {"bosses/NewPigWarriorBoss", "bosses/TimeMachineBoss"}) {
    SCOPED_TRACE(boss);
    Ref<Object> holder = Clone(Template(boss).Original());
    holder->SetActive(true);
    Ref<Monster> monster = holder->Get<Monster>(Where::Below);
    constexpr float kLight = 40;
    auto strikeAll = [&] {
      for (auto& [name, part] : monster->Parts()) Strike(*monster, name, kLight);
    };
    // Still within the entrance. Five seconds later the same blows have to cost more than one of
    // them alone, which fails if the first ones left the boss stuck where nothing can hurt it.
    Wait(1.2);
    strikeAll();
    Wait(5);
    float before = monster->currentHP;
    strikeAll();
    EXPECT_LT(monster->currentHP, before - kLight);
    Destroy(holder);
    Wait(0.1);
  }
}

TEST_F(MonstersTest, TheCentaursIceSparesHisHeadAndHisPlatesAsMuchAsHimself) {
  constexpr float kBlow = 40;
  Ref<Object> holder = Clone(Template("bosses/CentaurBoss").Original());
  holder->SetActive(true);
  Wait(5.7);
  Ref<Monster> centaur = holder->Get<Monster>(Where::Below);
  centaur->object->Get<Animator>()->SetTrigger("Fortification");
  Wait(0.9);
  // The share that gets through, taken from the boss's own configuration so that the test follows
  // a change there. A reduction of 0.5 would let 20 of 40 through.
  const float felt = kBlow * (1 - LoadLua("bosses/CentaurConfig.lua")["damageReduction"].Number());
  for (const char* name : {"head", "horseArmor", "rightShoulderArmor"}) {
    Strike(*centaur, name, kBlow);
    const MonsterPart& part = centaur->Parts().at(name);
    EXPECT_NEAR(part.most - part.left, felt, 0.01) << name;
  }
  EXPECT_NEAR(centaur->maxHP - centaur->currentHP, felt, 0.01) << "plates are no part of him, his head is";
  // A companion's attack names no part but is softened in the same way, so the loss is now twice
  // the share of one blow.
  centaur->CompanionAttack(kBlow);
  EXPECT_NEAR(centaur->maxHP - centaur->currentHP, 2 * felt, 0.01);
}

TEST_F(MonstersTest, WhoComesBackAfterKillerVisionHasNoRings) {
  auto caterpillar = Wake("Caterpillar");
  Wait(0.1);
  // Fetched while killer vision is still off, so that the same ring can be watched through all
  // that follows.
  Ref<LockOn> ring = caterpillar->Get<Monster>(Where::Below)->Parts().at("lips").lockOn;
  caterpillar->Get<MinionMonsterBase>(Where::Below)->SetSpriteOrder(2);
  Broadcast(KillerVisionController::KillerVision{true});
  Wait(0.5);
  EXPECT_TRUE(ring->center->IsActive());
  int number = ring->center->Get<SpriteRenderer>()->order;
  EXPECT_LT(ring->object->Get<LineRenderer>()->order, number) << "the ring of one who stands behind covers its number";
  // Killer vision ends while the caterpillar is switched off. The ring was showing when it went,
  // and must not show when it returns.
  caterpillar->SetActive(false);
  Broadcast(KillerVisionController::KillerVision{false});
  caterpillar->SetActive(true);
  EXPECT_FALSE(ring->center->IsActive());
}

// His coat keeps him alive, so he must not just stand there.
TEST_F(MonstersTest, AMushroomFightsOnWhenHisCapWasAllHeHadLeft) {
  auto mushroom = Wake("Mushroom")->Get<Monster>(Where::Below);
  Wait(2);
  Strike(*mushroom, "head", mushroom->maxHP * 2);
  Wait(0.1);
  EXPECT_FALSE(mushroom->isDead);
  bool jumps = false;
  // Looks at the state in each of 360 frames, as a jump could begin and end between two checks a
  // second apart.
  for (int i = 0; i < 60 * 6; ++i) StepFrame(), jumps |= mushroom->State() == "JumpAttack";
  EXPECT_TRUE(jumps);
}

TEST_F(MonstersTest, AHandIsHitOnceHoweverManyFingersTheBladeCrosses) {
  auto ghost = Wake("GhostFacelessMonster")->Get<Monster>(Where::Below);
  Wait(2);
  const MonsterPart& hand = ghost->Parts().at("rightHand");
  float before = hand.left;
  // Four slices on one hand. If each finger counted, the hand would lose eight times SlashDamage
  // instead of twice.
  for (auto part : {"rightFinger1", "rightFinger2", "rightHand", "rightFinger3"})
    ghost->Parts().at(part).skin->Get<TriggerHandler>()->Slice({.damageModifier = 2});
  EXPECT_FLOAT_EQ(before - hand.left, player.SlashDamage * 2);
}

TEST_F(MonstersTest, TheLightningBladeHoldsABossForAMomentOnly) {
  Ref<Object> harpy = Clone(Template("bosses/HarpyBoss").Original());
  harpy->SetActive(true);
  Wait(5);
  player.isLightningBladeOn = true;
  harpy->Get<Monster>()->Parts().at("body").skin->Get<TriggerHandler>()->Slice({.curslashRange = 3});
  // Checked without a wait in between, so the hold has to begin with the slice itself; 15 frames
  // later the animation must run at its usual speed again.
  EXPECT_EQ(harpy->Get<Animator>()->speed, 0);
  Wait(0.25);
  EXPECT_EQ(harpy->Get<Animator>()->speed, 1);
}

TEST_F(MonstersTest, LightningShutsTheMouthOfALampThatBreathesFire) {
  auto lamp = Wake("GhostLampMonster")->Get<Monster>(Where::Below);
  Wait(2);
  lamp->object->Get<Animator>()->SetTrigger("Fire");
  player.currentHP = 100;
  Wait(3);
  float burnt = player.currentHP;
  EXPECT_LT(burnt, 100);
  // A blow of 1 is too weak to matter by itself; what is tested is that no more fire reaches the
  // player in the 1.2 seconds after it.
  Strike(*lamp, "headTop", 1);
  Wait(1.2);
  EXPECT_EQ(player.currentHP, burnt);
}

// It hangs there for a moment; then it comes down on the player, or on the other side.
TEST_F(MonstersTest, LightningHoldsWhoeverIsInTheAirAndNoLonger) {
  struct Leap { const char* who; const char* trigger; const char* part; double rises; };
  for (auto& leap : {Leap{"Mushroom", "JumpAttack", "leftLeg", 1.1}, {"WheelMonster", "Roll", "wheel", 0.9}}) {
    SCOPED_TRACE(leap.who);
    auto monster = Wake(leap.who)->Get<Monster>(Where::Below);
    // Starts at x = 1, so that a place beyond -0.9 later on can only mean that it has crossed to
    // the other side.
    monster->object->transform.SetPosition({1, 0, 0});
    Wait(1.2);
    monster->object->Get<Animator>()->SetTrigger(leap.trigger);
    Wait(leap.rises);
    player.currentHP = 100;
    Strike(*monster, leap.part, 1);
    // Where it was when the lightning struck. For 1.2 seconds it may move no more than 0.05 to the
    // side and must not hurt the player.
    Vec3 held = monster->object->transform.Position();
    Wait(1.2);
    EXPECT_EQ(monster->State(), leap.trigger);
    EXPECT_NEAR(monster->object->transform.Position().x, held.x, 0.05f);
    EXPECT_EQ(player.currentHP, 100);
    Wait(2);
    // The mushroom and the wheel end their attacks differently, so either result will do: the
    // player was hurt, or the monster has crossed.
    bool isOnTheOtherSide = monster->object->transform.Position().x < -0.9f;
    EXPECT_TRUE(player.currentHP < 100 || isOnTheOtherSide) << "it never came down";
    Destroy(monster->object->Parent());
    Wait(0.1);
  }
}

TEST_F(MonstersTest, TheWindTakesTheDemonThatCanBeHurt) {
  Ends ends;
  auto demon = Wake("DesertDemon")->Get<DesertDemon>();
  Wait(0.1);
  Strike(*demon, "body", 500);
  EXPECT_FALSE(demon->isDead);
  demon->SetAttackable(true);
  // The blow of 500 before it could be hurt left nothing behind, or this one would kill. 399 isn't
  // enough, and the 2 on another part are, so its parts draw on the same points.
  Strike(*demon, "head2", 399);
  EXPECT_FALSE(demon->isDead);
  Strike(*demon, "leftArm", 2);
  // Strikes once more after the deadly blow; the fight must still end only once, between 1.9 and
  // 2.2 seconds later.
  Strike(*demon, "body", 500);
  Wait(1.9);
  EXPECT_TRUE(ends.all.empty());
  Wait(0.3);
  EXPECT_EQ(ends.all.size(), 1u);
  EXPECT_FALSE(demon->object->IsActive());
}
