#include "game/screen/ChangeSceneObject.h"

#include "engine/core/Log.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/screen/UILogicMovement.h"

using namespace engine;

namespace game {

static const Known<ChangeSceneObject> known("ChangeSceneObject");

void ChangeSceneObject::ChangeScene(FSMState scene) {
  if (scene == FSMState::None) return Log::Error(object->Path(), " leads to no scene");
  if (leaving_.IsRunning()) return;  // a second tap on the same door
  PlayerData::Instance().isOnBusy = true;
  UIProxy::Call(&UILogicMovement::HideAll);
  Sequence().Wait(delayPlaySound).Call([this] { PlaySound(enterSoundType); }).Link(object);
  leaving_ = Sequence().Wait(delayChangeScene).Call([scene] { FSM::Instance().Switch(scene); }).Link(object);
}

void ChangeSceneObject::PlaySound(EnterSoundType type) {
  constexpr const char* kSounds[] = {"", "doorSmallOpen", "doorMediumOpen", "doorHudeOpen", "zipline"};
  Play(kSounds[size_t(type)]);
}

}  // namespace game
