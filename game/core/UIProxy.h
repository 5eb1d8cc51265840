#pragma once
#include <type_traits>
#include <utility>

#include "game/core/UIManager.h"

namespace game {

// The way of game logic to the panels. Nobody keeps a panel: name the operation, and it is done if the panel lives
// now. If not, nothing happens and the answer is the default (false, 0, an empty reference):
//   UIProxy::Call(&UILogicCamera::SetFOV, 50, 1);
class UIProxy {
 public:
  template <class Panel, class R, class... P, class... A>
  static std::decay_t<R> Call(R (Panel::*operation)(P...), A&&... arguments) {
    Panel* panel = UIManager::Instance().GetUI<Panel>();
    if constexpr (std::is_void_v<R>) return panel ? (panel->*operation)(std::forward<A>(arguments)...) : void();
    else return panel ? (panel->*operation)(std::forward<A>(arguments)...) : std::decay_t<R>{};
  }
  template <class Panel, class R, class... P, class... A>
  static std::decay_t<R> Call(R (Panel::*operation)(P...) const, A&&... arguments) {
    const Panel* panel = UIManager::Instance().GetUI<Panel>();
    return panel ? (panel->*operation)(std::forward<A>(arguments)...) : std::decay_t<R>{};
  }
  // A single field of a panel.
  template <class Panel, class V> static V Get(V Panel::*field) {
    Panel* panel = UIManager::Instance().GetUI<Panel>();
    return panel ? panel->*field : V{};
  }
  template <class Panel, class V, class A> static void Set(V Panel::*field, A&& value) {
    if (Panel* panel = UIManager::Instance().GetUI<Panel>()) panel->*field = std::forward<A>(value);
  }
};

}  // namespace game
