#pragma once
#include <functional>
#include <string>

#include "engine/core/Services.h"
#include "engine/data/Type.h"

namespace game {

// Numbers and tables that designers tune: `Config<FountainConfig>().coinCost`. The record lies in the data file of
// its name (content/core/FountainConfig.lua) and never changes while the game runs. Announce each in a .cpp:
//   static const KnownConfig<FountainConfig> known("FountainConfig");
class Configs {
 public:
  // Reads all that were announced, so that none is read in the middle of a fight. The content check does it too.
  static void LoadAll();
  static void Fill(const std::string& name, const engine::Type& type, void* record);
  // Called before `main`, by `KnownConfig`.
  static void Register(std::function<void()> load);
};

template <class T> struct ConfigOf {
  static inline const char* name = "";
  T record;
  ConfigOf() { Configs::Fill(name, engine::TypeOf<T>(), &record); }
};

template <class T> const T& Config() { return engine::Use<ConfigOf<T>>().record; }

template <class T> struct KnownConfig {
  explicit KnownConfig(const char* name) {
    ConfigOf<T>::name = name;
    Configs::Register([] { Config<T>(); });
  }
};

}  // namespace game
