#pragma once
#include <string>
#include <vector>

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
  bool isShy = false;       // the sound is also heard when the slash touches somebody else
  std::vector<std::string> cries;  // heard with the effect
  float least = 0.15f;      // a slash that is smaller (`SplashSize`) brings nothing out
  bool shakes = false;

  void OnCreated() override;
  template <class V> static void Describe(V& v) { FIELDS(effect, sound, isShy, cries, least, shakes); }

 private:
  void SlashTriggerFunction(const SlashTrigger& touch);
  long heardAt_ = -1, struckAt_ = -1;  // frames
};

}  // namespace game
