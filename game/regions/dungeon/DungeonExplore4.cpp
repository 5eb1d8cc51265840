#include "engine/particles/ParticleSystem.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/screen/Exits.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

// What falls and rolls in the last tunnel.
class UILogicDungeonExplore4 : public UILogicBase {
 public:
  Ref<Object> rock;
  std::vector<Ref<Object>> torches;
  Ref<ParticleSystem> dust, sandLeft, sandRight;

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

  template <class V> static void Describe(V& v) { FIELDS(rock, torches, dust, sandLeft, sandRight); }
};

// The tunnel that falls in. Its conversation decides what comes down, and when.
class DungeonExplore4 : public State {
 public:
  void Awake() override {
    OfferExits(this);
    PlayerData::Instance().isPlayerPointerOn = false;
    Offer("ShakeForever", [] { UIProxy::Call(&UILogicCamera::shakingForever, 0.008f, 0.01f); });
    Offer("StopShake", this, &DungeonExplore4::StopShake);
    Offer("ShowSand", [] { UIProxy::Call(&UILogicDungeonExplore4::ShowSand); });
    Offer("ShowDust", [] { UIProxy::Call(&UILogicDungeonExplore4::ShowDust); });
    Offer("ShowRock", [](double distance) { UIProxy::Call(&UILogicDungeonExplore4::ShowRock, int(distance)); });
  }
  void Start() override {
    constexpr double kQuiet = 1.2;  // still an ordinary tunnel
    After(kQuiet, [] { Dialogue::Start("Dungeon/DungeonExplore4"); });
  }
  void OnDestroy() override { StopShake(); }

 private:
  void StopShake() { UIProxy::Call(&UILogicCamera::StopShakingForever); }
};

const KnownState<DungeonExplore4> known(FSMState::DungeonExplore4);
const Known<UILogicDungeonExplore4> knownPanel("UILogicDungeonExplore4");

}  // namespace
}  // namespace game
