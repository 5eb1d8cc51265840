#pragma once
#include <map>
#include <string>
#include <vector>

#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/References.h"

namespace game {

// Vazev's hands as he sees them. The right one holds the blade and leads it where the player slashes; clips of the
// finishing move lead it too. Both sink out of the picture when there is nothing to fight.
class PlayerHands : public engine::Component {
 public:
  // How the blade is held: the hilt's place and the blade's turn, counted from how both rest.
  struct Pose {
    float x = 0, y = 0, turn = 0;
    template <class V> static void Describe(V& v) { FIELDS(x, y, turn); }
  };

  // A slash from one place of the world to another; the blade lies on its line in the same frame.
  void Slash(engine::Vec3 from, engine::Vec3 to);
  // The blade is raised to block, and until it is lowered again neither hand is where it was.
  void SetGuard(bool isUp);

  // For clips: hold the blade like this until the next call, or as always.
  void Take(const std::string& pose);
  void Free() { held_.clear(); }
  // For clips: a stroke through the picture, between two places of it.
  void Stroke(float fromX, float fromY, float toX, float toY) { Sweep({fromX, fromY}, {toX, toY}); }

  void OnCreated() override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(arm, hand, blade, left, poses, tip, shoulder);
    OPERATIONS(Take, Free, Stroke);
  }

 private:
  void Flinch(float damage);
  bool AreNeeded() const;
  Pose Wanted() const;
  void Sweep(engine::Vec2 from, engine::Vec2 to);
  Pose Along(engine::Vec2 place) const;  // the blade lies on that place
  void Lay(const Pose& pose);
  void ShowConditions(float share);
  engine::Vec2 OnPicture(engine::Vec3 world) const;

  engine::Ref<engine::Object> arm, hand, blade;  // each hangs on the one before it
  engine::Ref<engine::Object> left;
  std::map<std::string, Pose> poses;  // "away", "aim" and those of the clips
  engine::Vec2 tip, shoulder;         // the blade's point seen from its hilt; where the arm comes from

  engine::Vec2 wrist_, hilt_, rest_;  // from the elbow, from the wrist, and the hilt's place
  Pose now_;
  std::string held_;
  engine::Vec2 from_, to_;  // of the stroke that goes on
  float stroke_ = 1;        // how much of it is done
  float leftDown_ = 1;      // 0: the left hand is there, 1: it isn't
  bool isGuarding_ = false;
  std::vector<engine::Ref<engine::SpriteRenderer>> paper_;
  engine::Color tint_;
};

}  // namespace game
