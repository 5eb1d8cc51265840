#include "engine/dialogue/Dialogue.h"
#include "engine/objects/References.h"
#include "game/characters/TimeMachine.h"
#include "game/core/UILogicBase.h"

using namespace engine;

namespace game {
namespace {

// The time machine beside its lunch. Igor says something about every fourth slam of its door.
class UILogicBloodMoonVolcano : public UILogicBase {
 public:
  Ref<Object> timeMachine;
  int toggleDoorCount = 0;

  // Call when the player taps the door. While it swings nothing happens, and nothing is counted.
  void IncreaseToggleDoorCount() {
    auto machine = timeMachine->Get<TimeMachine>();
    bool wasOpen = machine->isOpen;
    machine->ToggleDoor();
    if (machine->isOpen == wasOpen || ++toggleDoorCount < 4) return;
    toggleDoorCount = 0;
    Dialogue::Start("BloodMoon/Volcano1/PlayDoor");
  }

  template <class V> static void Describe(V& v) {
    FIELDS(timeMachine);
    OPERATIONS(IncreaseToggleDoorCount);
  }

 protected:
  void AwakeInit() override { timeMachine->Get<TimeMachine>()->CloseDoorImmediately(); }
};

const Known<UILogicBloodMoonVolcano> known("UILogicBloodMoonVolcano");

}  // namespace
}  // namespace game
