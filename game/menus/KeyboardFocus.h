#pragma once
#include <optional>
#include <vector>

#include "engine/canvas/Layout.h"
#include "engine/input/Input.h"
#include "engine/objects/References.h"
#include "game/core/KeyboardScreens.h"

namespace game {

// For everything that has no keys of its own: doors, people, things on the ground, single buttons. Arrow keys walk
// where an arrow points; where none does, a ring comes to a way on that side. Enter brings the ring, too. While
// it is out, arrow keys lead it from one thing that can be touched or cut to the next, Enter does it, and Escape puts the
// ring away. The wheel of a lock, on which it lies, turns by Up and Down. In a fight it lies on the part of an enemy at
// which the player aims, until he aims at another.
class KeyboardFocus : public engine::Component {
 public:
  void OnStart() override;
  void OnFrame() override;

  struct Thing { engine::Ref<engine::Object> object; engine::Vec2 at; };
  // All that the ring could go to now, from left to right.
  std::vector<Thing> Touchable() const;

  template <class V> static void Describe(V& v) { FIELDS(ring, wayBack); }

 private:
  bool IsUp() const { return true; }
  void OnBattle(bool) { Forget(); }
  bool Listen();
  bool ReadsOn();
  bool OnKey(Key key);
  bool StrikeWhoeverCame();
  bool Walk(const engine::ActionEvent& event);
  static std::vector<Thing>::iterator NearestTo(engine::Vec2 place, std::vector<Thing>& things);
  std::vector<Thing> Choice() const;
  std::vector<Thing> WithoutArrows() const;
  bool Aim(Key key);
  void Strike();
  void Begin(engine::Vec2 way = {});
  void ComeTo(engine::Vec2 place, std::vector<Thing> things);
  void Step(int by);
  void Jump(engine::Vec2 way);
  bool Roll(engine::Vec2 way);
  void Touch();
  void Put(const Thing& thing);
  void PutAway();
  void Forget();

  engine::Ref<engine::Layout> ring;
  engine::Ref<engine::Object> wayBack;  // tells how one walks again, until somebody has done it
  engine::Ref<engine::Object> chosen_;  // on which it lies
  std::optional<engine::Vec2> last_;    // where the ring lay last in this place, or fight
  bool isOut_ = false;                  // also while a talk or a menu hides it
  bool isWalking_ = false;              // a direction key brought the ring to the arrow, path or door on which it lies
  bool isWayBackKnown_ = false;
  bool isNewWay_ = false;               // a direction was pressed, not held since the last place
  double readAt_ = -1;                  // when Enter was last pressed for something else
  double coveredAt_ = -1;               // when something else heard the keys last
};

}  // namespace game
