#pragma once
#include "engine/canvas/Layout.h"
#include "engine/objects/References.h"
#include "game/core/FSMState.h"
#include "game/menus/BookPage.h"

namespace game {

// Where the player stands on the map of the world, by the scene that he is in.
struct WorldMapConfig {
  struct Position {
    std::string name;
    float x = 0, y = 0;
    FSMState stateStart = FSMState::None, stateEnd = FSMState::None;  // with all scenes between them
    template <class V> static void Describe(V& v) { FIELDS(name, x, y, stateStart, stateEnd); }
  };
  std::vector<Position> mapPosition;  // the first that holds is taken
  template <class V> static void Describe(V& v) { FIELDS(mapPosition); }
};

// The map of the world, with a pin where the player is.
class MapPage : public BookPage {
 public:
  // In a scene that is on no map the marker stays where it was.
  void Fill() override;
  template <class V> static void Describe(V& v) { FIELDS(marker); }

 private:
  engine::Ref<engine::Layout> marker;
};

}  // namespace game
