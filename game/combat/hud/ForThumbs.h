#pragma once
#include "engine/input/Input.h"
#include "engine/objects/References.h"

namespace game {

// Shows a button only to those who play by touch; others have a key for it.
class ForThumbs : public engine::Component {
 public:
  void OnCreated() override;
  template <class V> static void Describe(V& v) { FIELDS(button); }

 private:
  void OnDevice(engine::Device device) { button->SetActive(device == engine::Device::Touch); }
  engine::Ref<engine::Object> button;
};

}  // namespace game
