/*
 * Lends out copies of originals and takes them back for later use. Spawn gets a copy through Take,
 * which reuses a free one or clones, then places and shows it. Nothing returns at the moment it is
 * hidden: Step finds copies that are due or switched off, resets them and puts them below their
 * pool's place. Hiding an object can run game code that spawns more, so pointers into a pool's
 * list are looked up again afterwards.
 */
#include "engine/pools/Pools.h"

#include <algorithm>

#include "engine/core/Files.h"
#include "engine/core/Time.h"
#include "engine/data/LuaData.h"
#include "engine/tweens/Tween.h"

namespace engine {
namespace {

// Something is an effect when its own object plays; then all that plays below it counts.
std::vector<Ref<Component>> EffectsOf(const Object& object) {
  std::vector<Ref<Component>> effects;
  auto isEffect = [](Component* component) { return dynamic_cast<Passing*>(component) != nullptr; };
  auto& own = object.Components();
  if (std::none_of(own.begin(), own.end(), [&](auto& component) { return isEffect(component.get()); })) return effects;
  for (auto& component : object.All<Component>())
    if (isEffect(component.Get())) effects.push_back(component);
  return effects;
}

}  // namespace

Pools::Pools() {
  constexpr char kFile[] = "core/pools.lua";
  if (Files::Find(kFile).empty()) return;
  Data all = LoadLua(kFile);
  Reading reading(kFile);
  for (auto& [name, settings] : all.Named()) {
    auto scope = reading.In(name);
    for (auto& [key, value] : settings.Named())
      if (key != "kept" && key != "ready") reading.Problem("knows no " + key + ", only kept and ready");
    Pool& pool = Named(name);
    pool.kept = settings["kept"].Bool();
    // A prefab without a file is reported and never queued; the others wait in ahead_ for
    // MakeAhead, which serves them in this order.
    for (auto& [prefab, count] : settings["ready"].Named()) {
      if (Template::FileOf(prefab).empty()) reading.Problem("there is no prefab " + prefab);
      else ahead_.push_back({name, prefab, int(count.Number())});
    }
  }
}

Pools::Pool& Pools::Named(const std::string& name) {
  Pool& pool = pools_[name];
  pool.name = name;
  return pool;
}

// Where copies lie that nobody gave a parent.
const Ref<Object>& Pools::PlaceOf(Pool& pool) {
  if (pool.place) return pool.place;
  pool.place = Create(pool.name + " pool");
  if (pool.kept) pool.place->Keep();
  return pool.place;
}

void Pools::Adopt(const std::string& name, Ref<Object> manager) {
  Pool& pool = Use<Pools>().Named(name);
  // The children get no original. A fixed pool therefore hands out whichever child is free, and
  // Spawn ignores the template it is given.
  pool.fixed = true, pool.place = manager;
  pool.copies.clear();
  for (Object* child : manager->Children()) pool.copies.push_back({child});
}

Pools::Copy* Pools::Find(const Ref<Object>& object) {
  for (auto& [name, pool] : pools_)
    for (auto& copy : pool.copies)
      if (object && copy.object == object) return &copy;
  return nullptr;
}

// Gives a free copy of this original, else null, so that Take clones. A fixed pool can't grow and
// gives its longest used copy instead: with 7, 5 and 9 all out, it is number 5.
Pools::Copy* Pools::Free(Pool& pool, const Ref<Object>& original) {
  Copy* oldest = nullptr;
  for (auto& copy : pool.copies) {
    if (!copy.object) continue;
    if (!copy.out && (pool.fixed || copy.original == original)) return &copy;
    if (pool.fixed && (!oldest || copy.number < oldest->number)) oldest = &copy;
  }
  return oldest;
}

Ref<Object> Pools::Take(Pool& pool, const Ref<Object>& original) {
  Copy* copy = Free(pool, original);
  if (!copy && (pool.fixed || !original)) return nullptr;
  Ref<Object> object = copy ? copy->object : Clone(original, PlaceOf(pool));
  if (copy) {
    // A copy taken from a fixed pool may still be showing. Switching it off first makes the later
    // SetActive(true) a real start, and its old tweens don't run on in the new use.
    object->SetActive(false);
    PutTweensAway(*object);
  }
  // Code that ran because it was hidden may have taken copies, too, and moved the list.
  copy = Find(object);
  if (!copy) copy = &pool.copies.emplace_back(Copy{object, original});
  *copy = {object, copy->original};
  // EffectsOf is asked at each use, since components may have come or gone since the last one. The
  // rising number is what Free compares for age.
  copy->out = true, copy->number = ++lastNumber_, copy->effects = EffectsOf(*object);
  return object;
}

void Pools::Return(Pool& pool, Copy& copy) {
  // All but the object and its original falls back to first values, so an old time limit or owner
  // can't end the next use.
  copy = {copy.object, copy.original};
  PutTweensAway(*copy.object);
  if (!pool.fixed) copy.object->SetParent(PlaceOf(pool), false);
}

bool Pools::IsDue(Copy& copy) {
  if (!copy.out || !copy.object) return false;
  // For a held copy only the owner counts; time and effects are not looked at.
  if (copy.held) return !copy.owner;
  constexpr double kSlack = 1e-5;
  // A negative time means no limit. The slack lets a clock that rounding left just short count:
  // with until at 2.5, 2.499995 is late enough.
  if (copy.until >= 0 && Time::now > copy.until - kSlack) return true;
  bool playing = std::any_of(copy.effects.begin(), copy.effects.end(),
                             [](auto& effect) { return effect && dynamic_cast<Passing&>(*effect).IsPlaying(); });
  // An effect must have been seen playing once before its silence counts. Without that, one that
  // hasn't begun by the first Step would go back at once.
  return std::exchange(copy.played, playing || copy.played) && !playing;
}

void Pools::Step() {
  for (auto& [name, pool] : pools_) {
    // Counts by index, as hiding a copy may add to this very list and move it. The Ref made for
    // the call keeps its own hold on the object, and the copy is fetched anew below.
    for (size_t i = 0; i < pool.copies.size(); ++i) {
      if (IsDue(pool.copies[i])) {
        pool.copies[i].held = false;
        Ref<Object>(pool.copies[i].object)->SetActive(false);
      }
      Copy& copy = pool.copies[i];
      // Also catches objects that game code switched off itself. A held one is left alone, however
      // long it is off.
      if (copy.out && !copy.held && copy.object && !copy.object->IsActive()) Return(pool, copy);
      // Nobody will ask again for copies of something that is gone.
      if (!copy.out && !pool.fixed && !copy.original) Destroy(copy.object);
    }
    std::erase_if(pool.copies, [](Copy& copy) { return !copy.object; });
  }
  MakeAhead();
}

// One copy a frame, once all that it shows has been read.
void Pools::MakeAhead() {
  if (ahead_.empty()) return;
  Ahead& next = ahead_.front();
  // Until the prefab is ready, the whole queue waits behind it. A count of 3 takes three frames,
  // then the entry leaves; it leaves at once if there is no original.
  Template prefab(next.prefab);
  if (!prefab.Prepare(true)) return;
  Ref<Object> original = prefab.Original();
  if (original) pools_[next.pool].copies.push_back({Clone(original, PlaceOf(pools_[next.pool])), original});
  if (--next.count <= 0 || !original) ahead_.erase(ahead_.begin());
}

Ref<Object> Spawn(const std::string& name, const Template& original, Vec3 position, Quat rotation, Ref<Object> parent) {
  auto& pools = Use<Pools>();
  Pools::Pool& pool = pools.Named(name);
  Ref<Object> source = pool.fixed ? nullptr : original.Original(), object = pools.Take(pool, source);
  if (!object) return nullptr;
  object->SetParent(parent ? parent : pools.PlaceOf(pool), false);
  object->transform.SetPosition(position);
  object->transform.SetRotation(rotation);
  // The last user may have scaled the copy. Objects of a fixed pool have no source and keep the
  // scale they have.
  if (source) object->transform.SetLocalScale(source->transform.LocalScale());
  object->SetActive(true);
  return object;
}

void Despawn(Ref<Object> object, double seconds) {
  if (!object) return;
  Pools::Copy* copy = Use<Pools>().Find(object);
  // An explicit Despawn ends a Hold, else Step would wait for the owner.
  if (copy) copy->held = false;
  if (seconds <= 0) object->SetActive(false);
  else if (copy) copy->until = Time::now + seconds;
  else After(seconds, [object] { object->SetActive(false); }).Link(object);
}

void DespawnAll(const std::string& name) {
  // Walks a copy of the list, since Despawn hides objects and so may change the real one.
  for (auto copies = Use<Pools>().Named(name).copies; auto& copy : copies)
    if (copy.out && !copy.held) Despawn(copy.object);
}

void Hold(Ref<Object> object, Ref<Object> owner) {
  if (Pools::Copy* copy = Use<Pools>().Find(object)) copy->held = true, copy->owner = owner;
}

}  // namespace engine
