#pragma once
#include "engine/audio/SoundInstance.h"
#include "engine/objects/Component.h"

namespace engine {

// A thing in the scene that sounds: a fountain, a campfire, a galloping horse. It falls silent with its object.
class SoundEmitter : public Component {
 public:
  std::string event;        // the path of the sound
  bool whileShown = false;  // starts by itself each time the object appears

  // From the beginning.
  void Play();
  void Stop() { instance_.Stop(); }
  // To change its parameters and volume or to pause it.
  SoundInstance& Instance();

  void OnEnabled() override { if (whileShown) Play(); }
  void OnDisabled() override { Stop(); }
  void OnDestroyed() override { instance_.Release(); }

  template <class V> static void Describe(V& v) {
    FIELDS(event, whileShown);
    OPERATIONS(Play, Stop);
  }

 private:
  SoundInstance instance_;
};

}  // namespace engine
