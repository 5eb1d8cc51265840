#pragma once
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/References.h"

namespace game {

// Tiles side by side that pass by for ever: one that leaves at the end comes in again at the beginning.
struct MovingStruct {
  std::vector<engine::Ref<engine::Object>> transforms;
  float speed = 0;  // units a second; below zero to the left
  float xMax = 0, xMin = 0, width = 0;

  // Works out the range from the tiles themselves.
  void Measure();
  void Move(float speedPercentage);
  template <class V> static void Describe(V& v) { FIELDS(transforms, speed, xMax, width); }
};

// Scenery that passes by, until the cart stops.
class PassingBG : public engine::Component {
 public:
  float speedPercentage = 1;  // 0 stands still, 1 is full speed

  virtual void Init() = 0;
  virtual void Moving(float speedPercentage) = 0;
  // From full speed to a share of it.
  void StopMoving(float endValue, float time);
  void SetDpeedPercentage(float value) { speedPercentage = value; }

  void OnStart() override { Init(); }
  void OnFrame() override { Moving(speedPercentage); }
  template <class V> static void Describe(V& v) { OPERATIONS(StopMoving); }
};

// What a traveller sees: several rows of tiles, the near ones faster than the far ones.
class MovingBG : public PassingBG {
 public:
  using MovingStruct = game::MovingStruct;
  void Init() override;
  void Moving(float speedPercentage) override;
  template <class V> static void Describe(V& v) {
    PassingBG::Describe(v);
    FIELDS(movingLayers);
  }

 protected:
  std::vector<MovingStruct> movingLayers;
};

// The same with a single row, which is always measured.
class ScrollingBG : public PassingBG {
 public:
  void Init() override {
    movingLayers.Measure();
    speedPercentage = 1;
  }
  void Moving(float percentage) override { movingLayers.Move(percentage); }
  template <class V> static void Describe(V& v) {
    PassingBG::Describe(v);
    FIELDS(movingLayers);
  }

 private:
  MovingStruct movingLayers;
};

// A column of tiles, for flights upwards. It moves within its parent.
class ScrollingBGYAxis : public engine::Component {
 public:
  struct MovingStruct {
    std::vector<engine::Ref<engine::Object>> transforms;
    float speed = 0, yMax = 0, height = 0;
    template <class V> static void Describe(V& v) { FIELDS(transforms, speed, yMax, height); }
  };
  float speedPercentage = 1;

  void Init() { speedPercentage = 1; }
  void Moving(float speedPercentage);
  void StopMoving(float startValue, float endValue, float time);
  void StartToMove(float startValue, float endValue, float time, float delay);
  void SetSpeed(float value) { movingLayers.speed = value; }
  void SetSpeedPercentage(float value) { speedPercentage = value; }

  void OnStart() override { Init(); }
  void OnFrame() override { Moving(speedPercentage); }
  template <class V> static void Describe(V& v) {
    FIELDS(movingLayers);
    OPERATIONS(StopMoving, StartToMove);
  }

 private:
  MovingStruct movingLayers;
};

// Lets a large picture drift a little, so that it doesn't look dead.
class MovingCutSceneImage : public engine::Component {
 public:
  engine::Ref<engine::Object> imageTransform;
  float strength = 0.01f, duration = 20;
  void OnStart() override;
  template <class V> static void Describe(V& v) { FIELDS(imageTransform, strength, duration); }
};

// Moves something to the side once, steadily.
class MovingBGTest : public engine::Component {
 public:
  engine::Ref<engine::Object> movingTrans;
  float xMax = 0, speed = 1;  // where to, and in how many seconds
  void OnStart() override;
  template <class V> static void Describe(V& v) { FIELDS(movingTrans, xMax, speed); }
};

}  // namespace game
