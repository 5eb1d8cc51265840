#pragma once
#include <optional>
#include <string>

#include "engine/core/Event.h"
#include "engine/core/Services.h"
#include "engine/scenes/Preparation.h"

namespace engine {

// The one loaded scene. A scene is `content/<area>/<name>.scene.lua`; it is read while frames go on, and takes the
// place of the old one at the start of a frame. Kept objects stay.
class Scenes {
 public:
  // Begins to read what a scene needs, while the player still sees the old one: then `Load` has little left to do.
  static void Prepare(const std::string& name);
  // Asks for a scene, also for the one that is loaded; the latest call counts.
  static void Load(const std::string& name);
  // True from the frame on in which the scene that was asked for last exists.
  static bool IsDone();
  // Whether the loaded scene is empty because its file can't be read.
  static bool IsDamaged() { return Use<Scenes>().isDamaged_; }
  static const std::string& Current();
  static bool Exists(const std::string& name);
  // Raised when the old scene is gone and the new one is not there yet.
  static Event<>& Cleared();

  // The frame calls this first of all.
  void Begin();

 private:
  Event<> cleared_;
  std::string current_, next_, aheadName_;
  std::optional<Preparation> preparation_, ahead_;
  bool isDamaged_ = false;
};

}  // namespace engine
