#include "game/characters/NavigatorNPC.h"

#include "engine/core/Random.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/tweens/Sequence.h"
#include "game/core/Play.h"

using namespace engine;

namespace game {
namespace {

const Known<NavigatorNPC> known("NavigatorNPC");

Vec3 Somewhere(Vec2 least, Vec2 most) { return {Random::Float(least.x, most.x), Random::Float(least.y, most.y), 0}; }

void ShowAll(const std::vector<Ref<Object>>& things, bool isShown) {
  for (auto& thing : things) thing->SetActive(isShown);
}

}  // namespace

void NavigatorNPC::OnStart() {
  whiteEyeStartingPos = eyeWhite->transform.LocalPosition();
  blackEyeStartingPos = eyeBlack->transform.LocalPosition();
  eyeMask->transform.SetLocalPosition({0, isEyeShut ? kShut : kOpen, 0});
}

void NavigatorNPC::MoveToPosition(Vec3 pos, float time) {
  BezierLocal(&object->transform, {pos, {-1.5f * pos.x, -1.5f * pos.y, 0.5f * pos.z}, {0, pos.y, pos.z / 3}}, time);
  Play("NavigatorFly");
}

void NavigatorNPC::ShowTheWay() {
  constexpr float kFlies = 5;
  MoveToPosition(exit, kFlies);
}

void NavigatorNPC::SetTemper(bool isAngry, const char* sound) {
  rootAnimator->SetBool("Angry", isAngry);
  Play(sound);
}

void NavigatorNPC::SetSmoke(bool isActive) {
  ShowAll(smokeAndLight, isActive);
  ShowAll(lightArray, !isActive);
}

void NavigatorNPC::Broken(float dropDistance) {
  OpenEye(kNarrow);
  rootAnimator->SetTrigger("Broken");
  MoveLocal(&object->transform, Axis::Y, object->transform.LocalPosition().y - dropDistance, 1).Ease(OutBounce);
  Sequence().CallAt(0.2, [] { Play("NavigatorBroken"); }).Real().Link(object);
}

void NavigatorNPC::OpenEye(float height) {
  if (!isEyeShut) MoveLocal(&eyeMask->transform, Axis::Y, height, 0.5);
}

void NavigatorNPC::MoveEye() {
  OpenEye(kOpen);
  MoveLocal(&eyeWhite->transform, Somewhere(whiteEyeMin, whiteEyeMax), 0.3);
  MoveLocal(&eyeBlack->transform, Somewhere(blackEyeMin, blackEyeMax), 0.3).Delay(0.3);
}

void NavigatorNPC::SetAngry() {
  OpenEye(kNarrow);
  MoveLocal(&eyeWhite->transform, whiteEyeStartingPos, 0.2);
  MoveLocal(&eyeBlack->transform, blackEyeStartingPos, 0.2);
}

void NavigatorNPC::Click() {
  const StoryStore& story = Use<StoryStore>();
  if (story.Bool("IsDead.Navigator")) return Dialogue::Start("VedOvidIrezav/Day4/MistForest/Navigator/Dead");
  if (story.Bool("IsDead.NavigatorBroken")) return Play("NavigatorNoise");
  Dialogue::Start("VedOvidIrezav/Day4/MistForest/Navigator/About");
  Play("NavigatorClick");
}

}  // namespace game
