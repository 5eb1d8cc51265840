#include "engine/graphics/Camera.h"
#include "engine/input/Input.h"
#include "engine/objects/References.h"
#include "game/core/Exploring.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

// While exploring, something small follows the finger as long as it is down.
class PlayerPointer : public Component {
 public:
  Ref<Object> playerPointer;

  void OnFrame() override {
    if (!PlayerData::Instance().isPlayerPointerOn) return;
    auto& pointer = Input::MainPointer();
    Ref<Camera> camera = Camera::Main();
    bool isShown = camera && pointer.held && IsExploring();
    if (isShown) playerPointer->transform.SetPosition(camera->ScreenToWorld(pointer.position, 0));
    if (isShown != playerPointer->IsActive()) playerPointer->SetActive(isShown);
  }
  template <class V> static void Describe(V& v) { FIELDS(playerPointer); }
};

const Known<PlayerPointer> known("PlayerPointer");

}  // namespace
}  // namespace game
