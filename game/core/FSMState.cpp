/*
 * Turns a state into the name of the engine scene to load. States whose scene is called
 * differently have a case of their own, a few have no scene, and the rest use their enumeration
 * name as it stands.
 */
#include "game/core/FSMState.h"

namespace game {

std::string SceneOf(FSMState state) {
  switch (state) {
    case FSMState::None:
    case FSMState::Entry:
    // The three share one empty result, which callers must take as "nothing to load" and not as a
    // scene name.
    case FSMState::ToForestNight: return "";
    case FSMState::MainMenu: return "Mainmenu";
    case FSMState::ToBeach: return "CityBeachDay";
    case FSMState::ToBeachNight: return "CityBeachNight";
    case FSMState::Fountain: return "Square";
    case FSMState::FountainNight: return "SquareNight";
    case FSMState::Inn: return "InnMorning";
    case FSMState::Shops: return "ShopsMorning";
    // `Church` gives "Church", whereas `ToBeach` above gives "CityBeachDay". States added in
    // `core/names.lua` have no case and end here as well, so their name must be that of their
    // scene. The same goes for a new member of the list, unless it gets a case.
    default: return engine::NameOf(state);
  }
}

}  // namespace game
