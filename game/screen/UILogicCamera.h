#pragma once
#include "engine/graphics/Camera.h"
#include "engine/objects/References.h"
#include "engine/objects/Routine.h"
#include "engine/physics/WorldPointer.h"
#include "engine/tweens/Sequence.h"
#include "game/core/Slash.h"
#include "game/core/UILogicBase.h"

namespace game {

// The three cameras and all that they do: shakes for blows and kills, punches, and the zooms with which the player
// walks into the next scene.
class UILogicCamera : public UILogicBase {
 public:
  engine::Ref<engine::Camera> mainCamera, npcCamera, uiCamera;
  engine::Vec3 defaultPos{0, 0, -3};

  void OnBlockShaking() { OnBlockShakingSeq.Restart(); }
  void OnHitShaking() { OnHitShakingSeq.Restart(); }
  void OnMicroHitShaking();
  void OnSlashKillShaking();
  // By the length of the slash; silent while a kill shakes the picture.
  void OnMeleeShaking(const Slash& slash);
  void OnStrongHitShaking();
  // A tremble that wanders around the rest position.
  void StartShaking(float shakeMagnetude, float shakeTime, float shakingInterval);
  void shakingForever(float shakeMagnetude, float shakingInterval);
  void StopShakingForever() { Stop(shakingForeverCo); }
  void OnLightningStrikeShaking();
  void OnLightningStrikeOnKillShaking();
  void OnExecutionShake();
  void BoingEffect();
  void BePushed() { Punch({-0.3f, 0, 0}, 0.3f); }
  void BePunch() { Punch({-0.15f, 0, 0}, 0.12f); }

  // A step into the scene, back out of it, or past its left or right side.
  void ZoomIn();
  // The same on foot, before a scene changes: the picture rises and falls with each step.
  static constexpr double kStep = 0.5;  // seconds
  void Walk(float seconds);
  void ZoomOut() { Zoom({0, 0, -3}); }
  void ZoomLeft() { Zoom({-1.5f, 0, -1.7f}); }
  void ZoomRight() { Zoom({1.5f, 0, -1.7f}); }
  // As far as the others, straight to a door or whatever one leaves through.
  void ZoomTowards(engine::Vec3 thing);

  // Where a scene's own eye stands (see Eye.h), and how it is turned. All the rest happens there as at home.
  void LookFrom(engine::Vec3 place, engine::Quat turn);
  void GoHome() { LookFrom(defaultPos, {}); }

  void ResetCameraAndKillShake();
  // Back to rest, at once.
  void ResetMainCamera();
  // For a new scene: a step towards the old one's exit must not go on.
  void ResetMainCameraPos();
  void SetFOV(float endValue, float time);
  // Whether taps reach things in the world.
  void SetRaycaster2D(bool isActive) { engine::WorldPointer::SetOn(isActive); }
  void SetCameraClearFlag(int flag);
  void SetCameraDepthOn(bool isActive) { if (mainCamera) mainCamera->depthTexture = isActive; }
  void SetCameraActive(bool isOn) { if (mainCamera) mainCamera->SetEnabled(isOn); }
  void ActiveGlowgradingScript(bool isActive);
  // Switched off, it forgets every wound.
  void SetBleedingEffect(bool isActive);
  engine::Ref<engine::Camera> GetUICamera() { return uiCamera; }
  engine::Ref<engine::Camera> GetMainCamera() { return mainCamera; }

  template <class V> static void Describe(V& v) {
    FIELDS(mainCamera, npcCamera, uiCamera, defaultPos);
    OPERATIONS(OnBlockShaking, OnHitShaking, OnStrongHitShaking, OnSlashKillShaking, OnLightningStrikeShaking,
               BoingEffect, BePushed, BePunch, ZoomIn, ZoomOut, ZoomLeft, ZoomRight, ResetMainCamera, SetFOV,
               StartShaking, SetBleedingEffect);
  }

 protected:
  void AwakeInit() override;
  void Release() override;

 private:
  engine::Ref<engine::Transform> Place() const;
  engine::Sequence ShakeAndReset(float duration, float strength);
  void ShakeOnce(float duration, float strength);
  void Punch(engine::Vec3 by, float time);
  void Zoom(engine::Vec3 to);
  void KillCameraTweens();
  engine::Routine StartShakingIE(float shakeMagnetude, float shakeTime, float shakingInterval);

  engine::RoutineHandle startShakingCo, shakingForeverCo;
  engine::Sequence OnBlockShakingSeq, OnHitShakingSeq;
  engine::Tween leap_;  // with a finishing blow
  bool isKillShake = false;
};

}  // namespace game
