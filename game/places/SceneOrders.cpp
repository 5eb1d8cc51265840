#include "game/places/SceneOrders.h"

#include "engine/animation/Animator.h"
#include "engine/core/Log.h"
#include "engine/data/NameIn.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/objects/References.h"
#include "engine/scenes/Scenes.h"
#include "engine/text/Texts.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/UIProxy.h"
#include "game/places/Fading.h"
#include "game/screen/Glowgrading.h"
#include "game/screen/UILogicBlackScreen.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

using TextKey = NameIn<&Texts::Has>;

Ref<Object> Part(const std::string& name) {
  Ref<Object> part = Resolve(name, nullptr);
  if (!part) Log::Error(Scenes::Current(), ".scene.lua: there is no part ", name);
  return part;
}

}  // namespace

void RegisterSceneOrders(Referable* owner) {
  auto command = [owner](const char* name, auto order) { Dialogue::Register(name, owner, order); };
  // Seconds come last.
  command("Appear", [](std::string name, float seconds) {
    if (auto part = Part(name)) Appear(part, seconds);
  });
  command("Vanish", [](std::string name, float seconds) {
    if (auto part = Part(name)) Vanish(part, seconds);
  });
  command("Shift", [](std::string name, float x, float y, float seconds) {
    if (auto part = Part(name)) MoveLocal(&part->transform, {x, y, 0}, seconds).Relative().Ease(InCubic).Link(part);
  });
  // From its joint: a door that is drawn with its hinge there swings open.
  command("Stretch", [](std::string name, float x, float y, float seconds) {
    if (auto part = Part(name)) Scale(&part->transform, {x, y, 1}, seconds).Link(part);
  });
  // To an angle, round its joint; 720 is twice round.
  command("Turn", [](std::string name, float degrees, float seconds) {
    if (auto part = Part(name)) Spin(&part->transform, {0, 0, degrees}, seconds).Link(part);
  });
  // On threads: down from so far above its place, with a swing at the end, and up again and away.
  command("Drop", [](std::string name, float height, float seconds) {
    if (auto part = Part(name)) Drop(part, height, seconds);
  });
  command("Lift", [](std::string name, float height, float seconds) {
    if (auto part = Part(name)) Lift(part, height, seconds);
  });
  // What its rig plays at that word.
  command("Cue", [](std::string name, std::string trigger) {
    if (auto part = Part(name))
      for (auto& animator : part->All<Animator>()) animator->SetTrigger(trigger);
  });
  command("Shake", [](float strength, float seconds) {
    constexpr float kBetween = 0.03f;
    UIProxy::Call(&UILogicCamera::StartShaking, strength, seconds, kBetween);
  });
  // The colours of the whole picture, from one strength to another.
  command("SetLut", [](Glowgrading::LutTextureType look, float from, float to, float seconds) {
    UIProxy::Call(&Glowgrading::SetLutTexture, look);
    UIProxy::Call(&Glowgrading::SetLutOn, from, to, seconds);
  });
  command("SetBlurAndBloom", [](float blur, float toBlur, float bloom, float toBloom, float seconds) {
    UIProxy::Call(&Glowgrading::SetBlurAndBloom, blur, toBlur, bloom, toBloom, seconds);
  });
  // Words on the black screen.
  command("ShowCaption", [](TextKey key) { UIProxy::Call(&UILogicBlackScreen::SetText, std::string(key), false); });
  command("HideCaption", [] { UIProxy::Call(&UILogicBlackScreen::SetTextOff, false); });
}

}  // namespace game
