#include "engine/core/Time.h"
#include "engine/text/WorldText.h"

using namespace engine;

namespace game {
namespace {

// Letters that can't keep still. Each trembles on its own, and its last corner most.
class TextEffects : public Component {
 public:
  float NOISE_MAGNITUDE_ADJUSTMENT = 0.01f;  // in parts of the text's size
  float NOISE_FREQUENCY_ADJUSTMENT = 15;
  void OnCreated() override { text_ = object->Get<WorldText>(); }
  void OnFrame() override {
    TextBlock& block = text_->Block();
    float size = text_->style.size * NOISE_MAGNITUDE_ADJUSTMENT;
    block.bends.resize(block.Count());
    for (size_t i = 0; i < block.bends.size(); ++i) {
      float at = float(Time::realNow + double(i)) * NOISE_FREQUENCY_ADJUSTMENT;
      Vec2 step = Vec2{SmoothNoise(at) - 0.5f, SmoothNoise(at, 1000) - 0.5f} * size;
      for (size_t corner = 0; corner < 4; ++corner) block.bends[i][corner] = step * float(corner + 1);
    }
  }
  template <class V> static void Describe(V& v) { FIELDS(NOISE_MAGNITUDE_ADJUSTMENT, NOISE_FREQUENCY_ADJUSTMENT); }

 private:
  Ref<WorldText> text_;
};

const Known<TextEffects> known("TextEffects");

}  // namespace
}  // namespace game
