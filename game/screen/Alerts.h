#pragma once
#include <deque>
#include <string>

#include "engine/canvas/Label.h"
#include "engine/objects/References.h"
#include "engine/tweens/Sequence.h"
#include "game/core/UILogicBase.h"

namespace game {

// Short news at the edge ("Now yours: Coin"), one after the other. They wait while something is looked at closely,
// and come again when a change of scene, or a talk that begins or ends, has cut them short.
class Alerts : public UILogicBase {
 public:
  static void Show(const std::string& text);
  // Ends the one that is shown; the next one comes.
  void HideNow();
  void DropAll();

  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(strip, words, stay); }

 protected:
  void AwakeInit() override;

 private:
  void Add(const std::string& text) { waiting_.push_back(text); }
  void Next();
  bool CanBeRead() const;

  engine::Ref<engine::Layout> strip;
  engine::Ref<engine::Label> words;
  float stay = 2.2f;  // seconds
  std::deque<std::string> waiting_;
  engine::Sequence showing_;
  bool isShown_ = false, isInTheCorner_ = false;
  double seen_ = 0;  // seconds
};

}  // namespace game
