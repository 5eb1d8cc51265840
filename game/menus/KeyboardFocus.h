#pragma once
#include <vector>

#include "engine/canvas/Layout.h"
#include "engine/input/Input.h"
#include "engine/objects/References.h"
#include "game/core/KeyboardScreens.h"

namespace game {

// For everything that has no keys of its own: doors, people, things on the ground, single buttons. Arrow keys walk
// where an arrow leads. Else a ring comes to a path or a door on that side, jumps from one thing that can be touched or
// cut to the next, and Enter does it. In a fight the ring lies on the part of an enemy at which the player aims, until
// he aims at another.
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
  bool StrikeWhoeverCame();
  bool Walk(const engine::ActionEvent& event);
  static std::vector<Thing>::iterator NearestTo(engine::Vec2 place, std::vector<Thing>& things);
  std::vector<Thing> Choice() const;
  void Aim(Key key);
  void Follow();
  void Begin(engine::Vec2 way = {});
  void Step(int by);
  void Jump(engine::Vec2 way);
  void Touch();
  void Put(const Thing& thing);

  engine::Ref<engine::Layout> ring;
  engine::Ref<engine::Object> chosen_;
  engine::Vec2 last_;  // where the ring lay last
};

}  // namespace game
