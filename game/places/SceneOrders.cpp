#include "game/places/SceneOrders.h"

#include <algorithm>

#include "engine/animation/Animator.h"
#include "engine/core/Log.h"
#include "engine/core/Words.h"
#include "engine/data/NameIn.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/objects/Calls.h"
#include "engine/objects/References.h"
#include "engine/scenes/Scenes.h"
#include "engine/text/Texts.h"
#include "engine/tweens/LookTweens.h"
#include "engine/tweens/TransformTweens.h"
#include "game/characters/DialogueUI.h"
#include "game/characters/UILogicCompanion.h"
#include "game/combat/rewards/RewardController.h"
#include "game/core/PlayerData.h"
#include "game/core/TalkTitle.h"
#include "game/core/UIProxy.h"
#include "game/places/Clock.h"
#include "game/places/Fading.h"
#include "game/places/Moves.h"
#include "game/screen/Glowgrading.h"
#include "game/screen/ScreenBlood.h"
#include "game/screen/Swaying.h"
#include "game/screen/UILogicBlackScreen.h"
#include "game/screen/UILogicCamera.h"
#include "game/screen/UILogicLocation.h"

using namespace engine;

namespace game {
namespace {

using TextKey = NameIn<&Texts::Has>;

// An order for all the parts that are named first: Appear('door lamp', 1).
template <class... A> auto ForParts(void (*act)(Ref<Object>, A...)) {
  return [act](std::string names, A... how) {
    for (auto& name : Words(names))
      if (auto part = FindPart(name)) act(part, how...);
  };
}

// Seconds come last.
template <class F> void EachPartOrder(F&& order) {
  order("Appear", +[](Ref<Object> part, float seconds) { Appear(part, seconds); });
  order("Vanish", +[](Ref<Object> part, float seconds) { Vanish(part, seconds); });
  // To a part of its strength: at 0.5 one sees half of what is behind it.
  order("Fade", +[](Ref<Object> part, float strength, float seconds) { Appear(part, seconds, strength); });
  order("Shift", +[](Ref<Object> part, float x, float y, float seconds) { Shift(part, {x, y}, seconds); });
  // The same through the air: the longer it flies the higher it goes. With Turn it tumbles; to 0, 0 it is a hop.
  order("Throw", +[](Ref<Object> part, float x, float y, float seconds) { Throw(part, {x, y}, seconds); });
  // In from so far beside and above its place, and out to there and away. Paper that can leave doesn't fade.
  order("SlideIn", +[](Ref<Object> part, float x, float y, float seconds) { SlideIn(part, {x, y}, seconds); });
  order("SlideOut", +[](Ref<Object> part, float x, float y, float seconds) { SlideOut(part, {x, y}, seconds); });
  // On threads: down from so far above its place, with a swing at the end, and up again and away.
  order("Drop", +[](Ref<Object> part, float height, float seconds) { Drop(part, height, seconds); });
  order("Lift", +[](Ref<Object> part, float height, float seconds) { Lift(part, height, seconds); });
  // On foot: in from so far beside its place and behind it (below 0: before it), and out to there and away.
  order("WalkIn", +[](Ref<Object> part, float x, float z, float seconds) { WalkIn(part, x, z, seconds); });
  order("WalkOut", +[](Ref<Object> part, float x, float z, float seconds) { WalkOut(part, x, z, seconds); });
  order("Take", +[](Ref<Object> part) { Take(part); });
  // The next lines are about it, and their strip won't cover it. What is touched needs no such order.
  order("Spare", +[](Ref<Object> part) { CallIfThere(&DialogueUI::Spare, *part); });
  // From its joint: a door that is drawn with its hinge there swings open.
  order("Stretch", +[](Ref<Object> part, float x, float y, float seconds) { Stretch(part, {x, y}, seconds); });
  // To an angle, round its joint; 720 is twice round.
  order("Turn", +[](Ref<Object> part, float degrees, float seconds) { Turn(part, degrees, seconds); });
  // As a thing does that somebody has knocked against: to so many degrees, less each time, and still again.
  order("Swing", +[](Ref<Object> part, float degrees, float seconds) { Swing(part, degrees, seconds); });
  // The light that falls on it; "#ffffff" is its own colours.
  order("Tint", +[](Ref<Object> part, Color light, float seconds) { Light(part, light, seconds); });
  // A value of its material: Look('ground grass', '_GlitchAmount', 0, 2).
  order("Look", +[](Ref<Object> part, std::string value, float to, float seconds) {
    for (auto& sprite : part->All<SpriteRenderer>())
      MaterialFloat(sprite->OwnMaterial(), value, to, seconds).Link(part);
  });
  // What its rig plays at that word, or the rigs of parts below it.
  order("Cue", +[](Ref<Object> part, std::string trigger) {
    bool isKnown = false;
    for (auto& animator : part->All<Animator>()) {
      if (animator->rig->FindParameter(trigger) < 0) continue;
      animator->SetTrigger(trigger);
      isKnown = true;
    }
    if (!isKnown) Log::Warning(part->Path(), " has no animation parameter ", trigger);
  });
  // What one of its components can do, by its operations: Tell('Demon', 'DesertDemon.ChangeSize', 2).
  order("Tell", +[](Ref<Object> part, std::string operation, Data with, Data more) {
    size_t dot = operation.find('.');
    if (dot == operation.npos)
      return Log::Error(Scenes::Current(), ".scene.lua: ", operation, " is no \"Component.Operation\"");
    Data::List given;
    for (auto& one : {with, more})
      if (one) given.push_back(one);
    RunOperation(*part, operation.substr(0, dot), operation.substr(dot + 1), given);
  });
}

}  // namespace

bool IsForParts(const std::string& order) {
  bool isIt = false;
  EachPartOrder([&](const char* name, auto) { isIt |= name == order; });
  return isIt;
}

void RegisterSceneOrders(Referable* owner) {
  auto command = [owner](const char* name, auto order) { Dialogue::Register(name, owner, order); };
  EachPartOrder([&](const char* name, auto order) { command(name, ForParts(order)); });
  // When nobody speaks any more. What answers after a moment may have been touched twice by then; it says it once.
  command("Talk", [](TalkTitle title) {
    const Dialogue::State* talk = Dialogue::Current();
    if (!talk || talk->title != std::string(title)) Dialogue::Start(title);
  });
  // From where one part is to where another lies. Who leaves them lying has them all the same.
  command("ThrowCoins", [](std::string from, std::string to, int count) {
    auto start = FindPart(from), end = FindPart(to);
    if (!start || !end) return;
    RewardController::Instance().AddCoins(start->transform.Position(), end->transform.Position(), count);
  });
  // Seconds that are left until then; none when it is over.
  command("Until", [](std::string name, double then) {
    auto part = FindPart(name);
    auto clock = part ? part->Get<Clock>() : nullptr;
    return clock ? std::max(0.0, then - clock->seconds) : 0;
  });
  // Nobody walks off meanwhile: until Busy(false), or the next scene.
  command("Busy", [](bool isBusy) { PlayerData::Instance().isOnBusy = isBusy; });
  // What a fight has left on the ground goes into the bag: before a moment that happens there.
  command("PickUpCoins", [] { RewardController::Instance().AutoPickupItem(); });
  // All that moves holds its breath, talks too.
  command("Still", [](float seconds) { HoldStill(seconds); });
  command("Shake", [](float strength, float seconds) {
    constexpr float kBetween = 0.03f;
    UIProxy::Call(&UILogicCamera::StartShaking, strength, seconds, kBetween);
  });
  // Red paper closes in as after a wound, and draws back by itself. 1 is the most.
  command("Blood", [](float amount) {
    if (auto blood = First<ScreenBlood>()) blood->Set(amount);
  });
  // It gets dark from the edges, and light again.
  command("CloseEye", [](float seconds) { UIProxy::Call(&Glowgrading::CloseEye, seconds); });
  command("OpenEye", [](float seconds) { UIProxy::Call(&Glowgrading::OpenEye, seconds); });
  // The colours of the whole picture, from one strength to another.
  command("SetLut", [](Glowgrading::LutTextureType look, float from, float to, float seconds) {
    UIProxy::Call(&Glowgrading::SetLutTexture, look);
    UIProxy::Call(&Glowgrading::SetLutOn, from, to, seconds);
  });
  command("SetBlurAndBloom", [](float blur, float toBlur, float bloom, float toBloom, float seconds) {
    UIProxy::Call(&Glowgrading::SetBlurAndBloom, blur, toBlur, bloom, toBloom, seconds);
  });
  // At once. Whatever is to be seen next waits for BlackScreen(false).
  command("BlackOut", [] { UIProxy::Call(&UILogicBlackScreen::SetBlackScreenImmediately); });
  // What somebody who fights along says meanwhile; nobody hears who has fallen or isn't there.
  command("Shout", [](Companion who, TextKey words) {
    UIProxy::Call(&UILogicCompanion::Say, who, std::string(words));
  });
  // The name of a place that doesn't always have one; all others say `place`.
  command("ShowPlace", [](TextKey name) { UIProxy::Call(&UILogicLocation::Show, std::string(name), true); });
  // Words on the black screen.
  command("ShowCaption", [](TextKey key) { UIProxy::Call(&UILogicBlackScreen::SetText, std::string(key), false); });
  command("HideCaption", [] { UIProxy::Call(&UILogicBlackScreen::SetTextOff, false); });
}

}  // namespace game
