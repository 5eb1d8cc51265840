#pragma once
#include <span>

#include "engine/data/Convert.h"

namespace engine {

// What a thing is made of, or who it belongs to: decides what meets and how a cut feels.
enum class Layer { Default, Flesh, Wood, Metal, Destructible, PlayerWeapon, EnemySpell, Enviroment };

inline std::span<const EnumName> Names(Layer) {
  static const EnumName names[] = {{"Default", 0}, {"Flesh", 1}, {"Wood", 2}, {"Metal", 3}, {"Destructible", 4},
                                   {"PlayerWeapon", 5}, {"EnemySpell", 6}, {"Enviroment", 7}};
  return names;
}

// A set of layers, for queries: Layers(Layer::Flesh, Layer::Wood).
template <class... L> constexpr unsigned Layers(L... layers) { return (0u | ... | (1u << int(layers))); }
inline constexpr unsigned kAllLayers = ~0u;

}  // namespace engine
