#pragma once
#include <vector>

#include "game/core/Config.h"
#include "game/core/FSMState.h"

namespace game {

// Where the feather stands on a map that the player travels by, for each scene that it leads to or that he may come
// from.
struct MapConfig {
  struct Position {
    float x = 0, y = 0, size = 0;  // in the world, at depth 0
    FSMState state = FSMState::None;
    bool isNamedLeft = false;  // on which side of the feather his name hangs: another may be in the way
    template <class V> static void Describe(V& v) { FIELDS(x, y, size, state, isNamedLeft); }
  };
  std::vector<Position> mapPosAndSize;
  template <class V> static void Describe(V& v) { FIELDS(mapPosAndSize); }
};

struct CityMapConfig : MapConfig {};  // by day and by night
struct CastleMapConfig : MapConfig {};

}  // namespace game
