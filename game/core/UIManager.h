#pragma once
#include <typeindex>
#include <unordered_map>

#include "game/core/Singleton.h"
#include "game/core/UILogicBase.h"

namespace game {

// Knows the living panels, one of each class. A panel answers for its own class and for those that it derives from,
// also while it is hidden.
class UIManager : public Singleton<UIManager> {
 public:
  // A second panel of a class takes the place of the first.
  void RegLogic(UILogicBase* panel);
  // Withdraws a panel; one that was replaced meanwhile changes nothing.
  void UnregLogic(UILogicBase* panel);
  template <class Panel> Panel* GetUI() { return dynamic_cast<Panel*>(Find(engine::KindOf<Panel>())); }

 private:
  struct Known {
    engine::Ref<engine::Component> panel;
    bool isItself = false;  // of exactly that class
    long searched = -1;     // how many components there had been when nobody was found
  };
  engine::Component* Find(engine::Kind wanted);

  std::unordered_map<std::type_index, Known> panels_;
};

}  // namespace game
