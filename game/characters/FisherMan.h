#pragma once
#include "engine/objects/References.h"

namespace game {

// The fisherman keeps his flute until the story has taken it from him.
class FisherMan : public engine::Component {
 public:
  // Shows or hides the flute as the story has it now, and says which.
  bool IsShowingFlute();
  void OnCreated() override { IsShowingFlute(); }

  template <class V> static void Describe(V& v) { FIELDS(flute); }

 private:
  engine::Ref<engine::Object> flute;
};

}  // namespace game
