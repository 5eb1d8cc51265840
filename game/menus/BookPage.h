#pragma once
#include "engine/core/Event.h"
#include "engine/objects/Component.h"

namespace game {

// What lies open behind a tab of the book. Some have several leaves, turned by the numbers at their foot.
class BookPage : public engine::Component {
 public:
  engine::Event<> looked;  // the player has seen something that was new

  // Writes everything anew: the page is opened, or what it tells has changed.
  virtual void Fill() {}
  // How many there are; 0 when it is only one without a number.
  virtual int Leaves() const { return 0; }
  // The leaf that lies open; below 0 when there is only one.
  virtual int Leaf() const { return -1; }
  virtual void Turn(int leaf) {}
  // One entry up or down, over to the next leaf at the end; nothing at the first and the last.
  virtual void Step(int by) {}
  // Enter: the page shows larger what is chosen on it.
  virtual void Magnify() {}
  // Whether a leaf has something that the player hasn't looked at.
  virtual bool IsNew(int leaf) const { return false; }
  bool HasNews() const;
  // Another game begins.
  virtual void Reset() {}

  template <class V> static void Describe(V&) {}
};

}  // namespace game
