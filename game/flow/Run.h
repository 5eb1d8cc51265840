#pragma once
#include <memory>
#include <typeindex>
#include <unordered_map>

#include "game/core/Singleton.h"

namespace game {

// One playthrough, from New Game or a loaded save to the return to the title.
class Run : public Singleton<Run> {
 public:
  // Call for a new game and for a loaded one, before the first scene: forgets everything that belonged to the run
  // before, so that nobody finds fights already won.
  void Begin();

  template <class T> T& Get() {
    std::shared_ptr<void>& kept = kept_[typeid(T)];
    if (!kept) kept = std::make_shared<T>();
    return *static_cast<T*>(kept.get());
  }

 private:
  std::unordered_map<std::type_index, std::shared_ptr<void>> kept_;
};

// What a region remembers for one run and no save keeps: rooms seen, mushrooms counted. It starts anew with each
// run, without being asked: struct MushroomCounter : PerRun<MushroomCounter> { int red = 0; };
template <class T> class PerRun {
 public:
  static T& Instance() { return Run::Instance().Get<T>(); }
};

}  // namespace game
