#pragma once
#include <string>

#include "engine/canvas/Label.h"
#include "engine/core/Log.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/LineRenderer.h"
#include "engine/objects/References.h"

// Small tools that developers put into scenes of their own: ./play --scene developerTools
namespace game {

// The game's log on the screen, the newest line first. Whoever types adds to it.
class ShowLog : public engine::Component {
 public:
  static std::string& myLog();  // one for all, for as long as the game runs
  std::string output;           // the last line alone

  void Log(engine::Log::Level level, const std::string& logString);
  void OnEnabled() override;
  void OnDisabled() override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(text); }

 private:
  void Type(const std::string& letters) { myLog() += letters; }
  engine::Ref<engine::Label> text;
};

// Where on the screen an automatic clicker would click, in pixels. It clicks nowhere; its line shows the place.
class AutoClick : public engine::Component {
 public:
  enum class RandomPos { None, All, Conversation, Reply, RightUI };
  void SwitchRandomClickPos(RandomPos place);
  // From the lower left corner of the window.
  float xMin = 0, xMax = 0, yMin = 0, yMax = 0;

  void OnStart() override { SwitchRandomClickPos(RandomPos::All); }
  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(mainCamera, line);
    OPERATIONS(SwitchRandomClickPos);
  }

 private:
  void Measure();
  engine::Ref<engine::Camera> mainCamera;
  engine::Ref<engine::LineRenderer> line;
  float xPos = 0, yPos = 0, width = 0, height = 0;  // the same from the upper left corner
};
inline std::span<const engine::EnumName> Names(AutoClick::RandomPos) {
  static constexpr engine::EnumName all[] = {
      {"None", 0}, {"All", 1}, {"Conversation", 2}, {"Reply", 3}, {"RightUI", 4},
  };
  return all;
}

// Timelines to look at in the log: L begins three of them, K ends all that run.
class SequenceTest : public engine::Component {
 public:
  void OnCreated() override;
  template <class V> static void Describe(V&) {}

 private:
  bool Begin();
  bool Kill();
};

// Brings five people along who are wanted in front of a camera.
class Trailer : public engine::Component {
 public:
  void OnCreated() override;
  template <class V> static void Describe(V&) {}
};

}  // namespace game
