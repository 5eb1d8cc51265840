#pragma once
#include "game/core/Singleton.h"

namespace game {

// The book: items, quests and the journal.
class MenuManager : public engine::Component, public MonoSingleton<MenuManager> {
 public:
  // A new game begins with an empty book.
  virtual void ClearData() = 0;
};

}  // namespace game
