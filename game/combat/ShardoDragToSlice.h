#pragma once
#include "engine/graphics/Camera.h"
#include "game/combat/Kerfline.h"

namespace game {

// The player's blade. Drawn by hand, one drag is one slash, cut when the finger lifts; in a fight it may instead be
// left to aim by itself, and then each press is a short slash.
class ShardoDragToSlice : public engine::Component {
 public:
  void OnStart() override;
  void OnFrame() override;

  // For those who have no pointer to draw with: whether a key can cut or hit a thing, where one aims, and the slash
  // through there. It costs and counts like any other.
  static bool CanCut(const engine::Object& thing);
  static engine::Vec3 MiddleOf(const engine::Object& thing);
  void Cut(const engine::Object& thing);

  template <class V> static void Describe(V& v) { FIELDS(Thickness); }

 private:
  struct Line { engine::Vec3 start, end; };

  void AttackMode(bool isManual) { Cancel(); }
  void Cancel();
  bool IsBlocked() const;
  bool IsSheathed() const;
  void ShowPress();
  void ShowLackOfPower(engine::Vec3 at);
  void ManualSlice();
  void AutoSlice();
  void Aim();
  void SlashAtOnce(Line line);
  void Release(Line line);
  void SliceAndForce(Line line);
  void CalculateSlashRangeAndDamage(float distance);
  void ProbeDepth();
  engine::Vec3 OnPlane(engine::Vec2 screen) const;
  void Lay(const engine::Ref<engine::Object>& indicator, Line line, engine::Vec3 scale) const;
  void LayBlade(Line line);

  float Thickness = 1;
  bool isBegun_ = false;  // a press that is no slash yet: the shield is still up, or it lies on a button
  bool down_ = false;
  engine::Vec2 startMousePosition_;
  engine::Ref<engine::Object> indicatorInstance_, indicatorAfterReleaseInstance_, sliceReleased_;
  bool isRunOutOfPowerIconShown_ = false;
  double indicatorAfterReleaseInstanceCounter_ = 0;  // seconds since the last slash
  Kerfline::Infos m_SlicedSpriteInfo_;
};

}  // namespace game
