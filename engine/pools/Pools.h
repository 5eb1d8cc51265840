#pragma once
#include <map>

#include "engine/pools/Template.h"

// Things that come and go often, such as sparks, coins and rooms, are taken from a pool and put back, not made anew:
//   Ref<Object> spark = Spawn("Basic", config.hitSpark, place);   Despawn(spark, 0.5);
// Whoever switches such an object off gives it back. An effect goes back when its last particle is gone.
namespace engine {

// Shows a copy at once. Without a parent it lies with its pool. Never keep it longer than it is shown, but for `Hold`.
Ref<Object> Spawn(const std::string& pool, const Template& original, Vec3 position, Quat rotation = {},
                  Ref<Object> parent = {});
// Puts one back, now or after some seconds of game time; void if it was put back and taken anew meanwhile.
void Despawn(Ref<Object> object, double seconds = 0);
// Puts back all objects of a pool but those that somebody keeps with `Hold`.
void DespawnAll(const std::string& pool);
// Keeps a taken object out of the pool, also while it is off, until its owner is destroyed.
void Hold(Ref<Object> object, Ref<Object> owner);

// What particles and the like tell their pool.
class Passing {
 public:
  virtual ~Passing() = default;
  virtual bool IsPlaying() const = 0;
};

// All pools. Which of them live for the whole run, and what they have ready, stands in `core/pools.lua`; the others go
// with their scene.
class Pools {
 public:
  Pools();
  // Makes a pool of exactly the objects below its manager. When all are out it takes back the oldest.
  static void Adopt(const std::string& pool, Ref<Object> manager);
  // At the start of a frame: takes back what was switched off or has had its time, and makes copies ahead.
  void Step();

 private:
  friend Ref<Object> Spawn(const std::string&, const Template&, Vec3, Quat, Ref<Object>);
  friend void Despawn(Ref<Object>, double);
  friend void DespawnAll(const std::string&);
  friend void Hold(Ref<Object>, Ref<Object>);

  struct Copy {
    Ref<Object> object, original, owner;
    bool out = false, held = false, played = false;
    long number = 0;    // of its last use
    double until = -1;  // when it goes back by itself
    std::vector<Ref<Component>> effects{};
  };
  struct Pool {
    std::string name;
    bool kept = false, fixed = false;
    Ref<Object> place;
    std::vector<Copy> copies;
  };
  struct Ahead { std::string pool, prefab; int count; };

  Pool& Named(const std::string& name);
  const Ref<Object>& PlaceOf(Pool& pool);
  Copy* Find(const Ref<Object>& object);
  Copy* Free(Pool& pool, const Ref<Object>& original);
  Ref<Object> Take(Pool& pool, const Ref<Object>& original);
  void Return(Pool& pool, Copy& copy);
  static bool IsDue(Copy& copy);
  void MakeAhead();

  std::map<std::string, Pool> pools_;
  std::vector<Ahead> ahead_;
  long lastNumber_ = 0;
};

}  // namespace engine
