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
  template <class Panel> Panel* GetUI() { return dynamic_cast<Panel*>(Find(typeid(Panel), &UIManager::Newest<Panel>)); }

 private:
  struct Known {
    engine::Ref<engine::Component> panel;
    bool isItself = false;  // of exactly that class
    long searched = -1;     // how many components there had been when nobody was found
  };
  using Search = engine::Component* (*)();
  template <class Panel> static engine::Component* Newest() {
    auto all = engine::AllOf<Panel>();
    return all.empty() ? nullptr : all.back().Get();
  }
  engine::Component* Find(std::type_index wanted, Search search);

  std::unordered_map<std::type_index, Known> panels_;
};

}  // namespace game
