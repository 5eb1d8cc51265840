/*
 * Runs the fights of a place, from the first order to what follows the last blow. Enter gives
 * talks the fights they call by name and prepares the waves of the others; Begin collects those
 * others and GoOn plans them once nobody talks. Plan waits out the delay, Fight notes the fight in
 * running_ and starts it, and the battle's end signals lead to OnWon, which clears running_ again.
 * Leave undoes the subscriptions that Enter made.
 */
#include "game/places/PlaceFights.h"

#include "engine/core/Signals.h"
#include "engine/tweens/Sequence.h"
#include "game/characters/LoadPrefabManager.h"
#include "game/places/BeginFight.h"
#include "game/places/Visit.h"

using namespace engine;

namespace game {

void PlaceFights::LoadOthers() const {
  auto& loader = LoadPrefabManager::Instance();
  for (auto& fight : all) {
    if (!place_.Holds(fight.on, fight.when)) continue;
    if (fight.spawner != MinionSpawnerType::None) loader.LoadSpawner(fight.spawner);
    if (fight.boss != BossType::none) loader.LoadBoss(fight.boss);
  }
}

void PlaceFights::Enter() {
  for (auto& fight : all) {
    if (!place_.Holds(fight.on, fight.when)) continue;
    if (!fight.begins.empty()) {
      // The offered function keeps a reference into `all`, as toCome_ and running_ keep pointers,
      // so the list must not grow or shrink after this.
      place_.Offer(fight.begins, [this, &fight] { Plan(fight); });
      continue;
    }
    Ref<Object> spawner = LoadPrefabManager::Instance().GetSpawner(fight.spawner);
    if (spawner) spawner->Get<MinionsManager>(Where::Below)->Prepare(fight.waves);
  }
  Subscribe<BattleManager::MinionBattleEnd>(this, &PlaceFights::OnMinionsWon);
  Subscribe<BattleManager::BossBattleEnd>(this, &PlaceFights::OnBossWon);
}

void PlaceFights::Begin() {
  for (auto& fight : all)
    if (fight.begins.empty() && place_.Holds(fight.on, fight.when)) toCome_.push_back(&fight);
  GoOn();
}

void PlaceFights::GoOn() {
  if (Dialogue::IsActive() || place_.IsAboutToSpeak()) return;
  // The list is emptied before the first fight is planned, so a call of GoOn from within can't
  // plan one twice. On the early return above it stays full for the next call.
  for (auto waiting = std::exchange(toCome_, {}); auto* fight : waiting) Plan(*fight);
}

void PlaceFights::Leave() {
  toCome_.clear();
  Unsubscribe<BattleManager::MinionBattleEnd>(this, &PlaceFights::OnMinionsWon);
  Unsubscribe<BattleManager::BossBattleEnd>(this, &PlaceFights::OnBossWon);
}

void PlaceFights::Plan(const PlaceFight& fight) {
  if (fight.delay <= 0) return Fight(fight);
  place_.Later(fight.delay, [this, &fight] { Fight(fight); });
}

void PlaceFights::Fight(const PlaceFight& fight) {
  // Set before the orders and BeginFight, so that an end signal finds it. A fight without spawner
  // or boss gets its orders and music here and nothing more.
  running_ = &fight;
  Perform(fight.run, place_.object);
  AudioManager::Instance().InsertBGM(fight.music);
  if (fight.spawner != MinionSpawnerType::None && !fight.isCalled) BeginFight(fight.spawner);
  if (fight.boss != BossType::none) BeginFight(fight.boss);
}

// Minions end the battle by themselves; after a boss it ends with the words that follow.
void PlaceFights::OnBossWon(const BattleManager::BossBattleEnd&) {
  // This has to come before OnWon, which sets running_ to null.
  if (running_) Sequence().Wait(running_->wait).Call(EndFight).Link(place_.object);
  OnWon();
}

void PlaceFights::OnWon() {
  // Cleared first: a second end signal finds null and does nothing, and a fight that the orders
  // below begin keeps its own entry.
  const PlaceFight* won = std::exchange(running_, nullptr);
  if (!won) return;
  auto silence = [won] { if (!won->music.empty()) AudioManager::Instance().RemoveInsertedBGM(); };
  if (won->isHeardOut) place_.Later(won->wait, silence);
  else silence();
  Perform(won->won, place_.object);
  place_.Say(won->talk, won->wait);
  place_.ways.GoOn();
}

}  // namespace game
