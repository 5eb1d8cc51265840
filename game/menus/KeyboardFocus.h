#pragma once
#include <vector>

#include "engine/canvas/Layout.h"
#include "engine/input/Input.h"
#include "engine/objects/References.h"
#include "game/menus/KeyboardScreens.h"

namespace game {

// For everything that has no keys of its own: doors, people, things on the ground, single buttons. Arrow keys walk where
// an arrow leads; else a ring jumps from one thing that can be touched or cut to the next, and Enter does it.
class KeyboardFocus : public engine::Component {
 public:
  void OnStart() override;
  void OnFrame() override;

  struct Thing { engine::Ref<engine::Object> object; engine::Vec2 at; };
  // All that the ring could go to now, from left to right.
  std::vector<Thing> Touchable() const;

  template <class V> static void Describe(V& v) { FIELDS(ring); }

 private:
  bool IsUp() const { return true; }
  bool OnKey(Key key);
  bool Strike();
  bool Walk(const engine::ActionEvent& event);
  static std::vector<Thing>::iterator NearestToTheMiddle(std::vector<Thing>& things);
  void Begin();
  void Step(int by);
  void Jump(engine::Vec2 way);
  void Touch();
  void Put(const Thing& thing);

  engine::Ref<engine::Layout> ring;
  engine::Ref<engine::Object> chosen_;
  std::vector<engine::Ref<engine::Object>> struck_;  // in a fight, since the round began
};

}  // namespace game
