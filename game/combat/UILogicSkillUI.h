#pragma once
#include "engine/canvas/Canvas.h"
#include "engine/canvas/Image.h"
#include "engine/canvas/Layout.h"
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"
#include "game/core/Halt.h"
#include "game/core/Hides.h"
#include "game/core/UILogicBase.h"

namespace game {

// The right side of the screen: the book and the katana while exploring, the buttons of the fight while there is one.
class UILogicSkillUI : public UILogicBase {
 public:
  // Hides all of it, and shows it again once nobody else has a reason against it.
  void SetRightUI(Hides why, bool isActive);
  void SetbookButtonAndKatanaIcon(bool isActive);
  bool IsBookAway() const { return bookButton && !bookButton->IsActive(); }
  // The lightning has left the hand.
  void PlayExplosionEffect();

  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(rightUI, bookButton, katanaIconPanelCanvas);
    FIELDS(ButtonPanelForBattle, ButtonPanelForBattleRotation, ButtonPanelForNonBattle, attackingMode);
    FIELDS(lsCDBarPC, shinyParticle, shinyParticleExplosion);
  }

 protected:
  void AwakeInit() override;

 private:
  void RotateGear(bool isBattle);
  void RotateBattleMode(double time);
  void RotateExploreMode(double time);
  // A scene shows something, and one can only look.
  bool IsWatching() const;

  Halt<Hides> isHidden_;
  engine::Ref<engine::Object> rightUI, bookButton;
  engine::Ref<engine::Canvas> katanaIconPanelCanvas;
  engine::Ref<engine::Layout> ButtonPanelForBattle, ButtonPanelForNonBattle;
  engine::Ref<engine::Layout> attackingMode;                 // comes from the side
  engine::Ref<engine::Object> ButtonPanelForBattleRotation;  // the gear behind the lightning
  engine::Vec2 attackingModePlace_;
  engine::Ref<engine::Image> lsCDBarPC;          // how soon lightning can be called again
  engine::Ref<engine::Object> shinyParticle;     // shines when it can
  engine::Ref<engine::ParticleSystem> shinyParticleExplosion;
};

}  // namespace game
