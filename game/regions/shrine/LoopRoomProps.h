#pragma once
#include "engine/graphics/Camera.h"
#include "engine/objects/References.h"
#include "game/combat/TriggerHandler.h"

namespace game {

// What hangs, stands and floats in the rooms of the corridor.

// The same six rooms come round again and again. This part of one is there only from one round on, or up to one.
class InRounds : public engine::Component {
 public:
  // Shows a room as it is in a round, counted from 1.
  static void Show(const engine::Object& room, int round);
  template <class V> static void Describe(V& v) { FIELDS(from, to); }

 private:
  int from = 1, to = 999;
};

// A lamp that can be cut down when it comes near. It never hangs again: when its room comes round it lies there.
class JapaneseLamp : public engine::Component {
 public:
  float attackRange = 9;

  // Whether the blade reaches it.
  void SetReadyToAttck(bool isReady);
  void OnCreated() override;
  void OnFrame() override;
  void OnDisabled() override;
  template <class V> static void Describe(V& v) { FIELDS(lamp, lampBottom, stick, light, attackRange); }

 private:
  using Part = engine::Ref<engine::Object>;
  void LampTrigger(const Blow&) { Fall({lampBottom}); }
  void StickTrigger(const Blow&) { Fall({stick, lamp, lampBottom}); }
  void Fall(const std::vector<Part>& parts);
  float Lying(const Part& part) const;
  bool IsOnScreen() const;

  Part lamp, lampBottom, stick, light;
  std::vector<Part> fallen_;
  bool isReadyToAttack = false;
};

// The demon's seal, pressed on the air: it comes out of the black, drifts for a while, and sinks away.
class LoopRoomDemonHead : public engine::Component {
 public:
  // With one of his voices.
  void Speak(std::string voice);
  void OnEnabled() override;
  void OnDisabled() override;
  template <class V> static void Describe(V& v) { OPERATIONS(Speak); }

 private:
  void Moving();
  void FadeOut();
};

// Two boards that rise into their places whenever they are shown.
class JapaneseFloor : public engine::Component {
 public:
  void OnCreated() override;
  void OnEnabled() override;
  template <class V> static void Describe(V& v) { FIELDS(floor1, floor2); }

 private:
  engine::Ref<engine::Object> floor1, floor2;
  engine::Vec3 floor1Originalpos, floor2Originalpos;
};

}  // namespace game
