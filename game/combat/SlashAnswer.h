#pragma once
#include <string>

#include "engine/objects/Object.h"
#include "engine/pools/Template.h"
#include "game/combat/SlashTrigger.h"

namespace game {

// What comes out of a monster where a slash touches it: sand, sparks, feathers, a cloud. Its skins lie on the layer
// "Destructible"; those on "Flesh", "Wood" and "Metal" answer by themselves.
class SlashAnswer : public engine::Component {
 public:
  engine::Template effect;  // turned along the slash, as large as the slash is long
  std::string sound;
  float least = 0.15f;      // of the size; a scratch brings nothing out
  bool shakes = false;

  void OnCreated() override;
  template <class V> static void Describe(V& v) { FIELDS(effect, sound, least, shakes); }

 private:
  void SlashTriggerFunction(const SlashTrigger& touch);
  long frame_ = -1;
};

}  // namespace game
