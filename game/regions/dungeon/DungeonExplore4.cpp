#include "engine/particles/ParticleSystem.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/UILogicBase.h"
#include "game/core/UIProxy.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

// The tunnel that falls in. Its conversation decides what comes down, and when.
class UILogicDungeonExplore4 : public UILogicBase {
 public:
  Ref<Object> rock;
  std::vector<Ref<Object>> torches;
  Ref<ParticleSystem> dust, sandLeft, sandRight;

  // It ends with the place at the latest.
  void ShakeForever() { UIProxy::Call(&UILogicCamera::shakingForever, 0.008f, 0.01f); }
  void StopShake() { UIProxy::Call(&UILogicCamera::StopShakingForever); }
  void ShowSand() {
    sandLeft->Play();
    sandRight->Play();
  }
  void ShowDust() { dust->Play(); }
  // Rolls to a depth; below -1 it is past the player, and its wind has put out the torches.
  void ShowRock(int distance) {
    constexpr float kBehindTheCamera = -3.5f;
    bool isPast = distance < -1;
    rock->SetActive(true);
    Move(&rock->transform, {0, 0, isPast ? kBehindTheCamera : float(distance)}, 0.5).Link(rock);
    for (auto& torch : torches)
      if (isPast) torch->SetActive(false);
  }

  template <class V> static void Describe(V& v) {
    FIELDS(rock, torches, dust, sandLeft, sandRight);
    OPERATIONS(ShakeForever, StopShake, ShowSand, ShowDust, ShowRock);
  }
};

const Known<UILogicDungeonExplore4> known("UILogicDungeonExplore4");

}  // namespace
}  // namespace game
