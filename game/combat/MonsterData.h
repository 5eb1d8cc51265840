#pragma once
#include <string>
#include <vector>

#include "engine/animation/Clip.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/References.h"
#include "engine/pools/Template.h"
#include "game/combat/AttackingManager.h"
#include "game/combat/ConditionManager.h"
#include "game/combat/TriggerHandler.h"

// The words of which a monster's prefab is made. Figures are named as in the monster's config: hp = "lipHP".
namespace game {

class LockOn;

// Calls, written as in clips. In `wounds` a number says at which share of the health the calls after it come:
// { 0.4, call("Open", "chest"), 0, call("Drop", "horn") }. Without a number they come when no health is left.
struct MonsterCalls { std::vector<engine::Clip::Event> all; };

// A part that the blade can meet, by the name of its bone. What isn't named more closely is flesh:
// parts = { head = {} }
struct MonsterPart {
  std::string hp;         // its own health, if it has any
  float times = 1;        // ... so many times
  std::string shares;     // or the part whose health it has a share in, as the joints of one leg have
  std::string of;         // or the part that it is a piece of, as a finger is of its hand: all else is said there
  float readyAt = 0.25f;  // from which share on it shows that it is about to tear
  std::string defense;    // the share of a blow that the monster is spared
  bool hurts = true;      // whether the monster feels a blow here; armour keeps it off
  bool poise = true;      // whether it loses its poise by one
  bool kills = true;      // whether it can die of one
  bool vital = false;     // its loss is the end, whatever is left of the rest
  bool always = false;    // can be hit before the fight has begun
  bool shatters = false;  // lightning breaks it at once
  bool breaks = true;     // a blow here can take it off; otherwise it hangs on by a thread
  bool shakes = true;     // the monster trembles under a blow here, stops for a moment, and may scream
  bool covered = false;   // can't be hit until somebody calls Open
  bool silent = false;    // no sign that it was hit
  std::string sound;      // what it adds to the sound of a blow
  bool cuts = true;       // the blow that breaks it, or kills the monster here, goes through it
  int pieces = 0;         // the end blows it into so many; other parts fall as they are
  bool lock = false;      // killer vision makes it glow and shows what is left of it
  MonsterCalls wounds;    // as its own health falls
  MonsterCalls lost;      // when it has been cut off
  MonsterCalls killing;   // with the blow that kills the monster here

  engine::Ref<engine::Object> bone, skin;
  engine::Ref<engine::SpriteRenderer> sprite;
  engine::Ref<LockOn> lockOn;
  float left = 0, most = 0;
  template <class V> static void Describe(V& v) {
    FIELDS(hp, times, shares, of, readyAt, defense, hurts, poise, kills, vital, always, shatters, breaks, shakes);
    FIELDS(covered, silent, sound, cuts, pieces, lock, wounds, lost, killing);
  }
};

// What an attack does when it lands. Clips say when: call("Strike", "bite").
struct MonsterAttack {
  std::string damage, blockDamage;
  float share = 1;           // of both, for attacks that land many times
  AttackingManager::ShakingType shaking = AttackingManager::ShakingType::regular;
  GetHitSoundType sound = GetHitSoundType::hit;
  BlockSoundType blockSound = BlockSoundType::physics;
  engine::Template onHit;    // over the picture; that of a spell right before his eyes
  engine::Template onBlock;  // at the blade; sparks when there is none
  ConditionManager::ConditionType condition = ConditionManager::ConditionType::None;  // what a hit leaves behind
  engine::Template thrown;   // what flies at the player and does it when it arrives: a Projectile with its Damage
  template <class V> static void Describe(V& v) {
    FIELDS(damage, blockDamage, share, shaking, sound, blockSound, onHit, onBlock, condition, thrown);
  }
};

// What it may do next: a trigger of its rig, as likely as its weight says.
struct MonsterAction {
  std::string trigger, phase;  // only in that phase
  float weight = 1;
  std::string percent;         // the weight by its name in the config
  std::string needs;           // the part that does it; of several one is enough
  float rests = 0;             // seconds after it in which it isn't chosen again
  float wait = 0;              // seconds after it in which it may be chosen, but `instead` is done
  float first = 0;             // seconds before it may come for the first time
  // What is done in its place while the part that it `needs` is gone, or `wait` isn't over: the first of these triggers
  // that can be done. An action without `instead` isn't chosen then.
  std::string instead;
  double last = -1e9;
  template <class V> static void Describe(V& v) {
    FIELDS(trigger, phase, weight, percent, needs, rests, wait, first, instead);
  }
};

}  // namespace game

template <> struct engine::Convert<game::MonsterCalls> {
  static void Read(const Data& data, game::MonsterCalls& value, Reading& reading);
  static Data Write(const game::MonsterCalls&) { return {}; }
};
