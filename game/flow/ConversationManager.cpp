#include "game/flow/ConversationManager.h"

#include "engine/core/Log.h"
#include "engine/core/Signals.h"
#include "engine/text/Texts.h"
#include "engine/tweens/Sequence.h"
#include "game/characters/DialogueUI.h"
#include "game/characters/NPCController.h"
#include "game/characters/UILogicCompanion.h"
#include "game/combat/Display.h"
#include "game/combat/UILogicPlayer.h"
#include "game/core/FSM.h"
#include "game/core/FountainConfig.h"
#include "game/core/Play.h"
#include "game/core/UIProxy.h"
#include "game/flow/TalkCommands.h"
#include "game/places/Visit.h"
#include "game/screen/Alerts.h"
#include "game/screen/Glowgrading.h"
#include "game/screen/UILogicBlackScreen.h"
#include "game/screen/UILogicCamera.h"
#include "game/screen/UILogicVignette.h"
#include "game/screen/UILogic_Cursor.h"

using namespace engine;

namespace game {
namespace {

const Known<ConversationManager> known("ConversationManager");

constexpr std::string_view kWithoutBlur[] = {"Caption", "Voice", "Reader"};  // over pictures that want to be seen
constexpr int kHighestAttribute = 35;

void SetHud(bool isOn) {
  SetDisplay(Hides::talk, isOn);
  UIProxy::Call(&UILogicCamera::SetRaycaster2D, isOn || PlayerData::Instance().hasFreeHands);
  UIProxy::Call(&UILogic_Cursor::SetDefaultCursor);
}

const FountainConfig::LevelUp* LevelOf(Personality attribute) {
  auto& levels = Config<FountainConfig>();
  const FountainConfig::LevelUp* all[] = {nullptr, &levels.courage, &levels.aggressive,
                                          &levels.energetic, &levels.calm, &levels.insight};
  return all[int(attribute)];
}

}  // namespace

void ConversationManager::OnCreated() {
  Dialogue::Started().Subscribe(this, &ConversationManager::ConversationStart);
  Dialogue::Ended().Subscribe(this, &ConversationManager::ConversationEnd);
  Dialogue::ResponseMenu().Subscribe(this, &ConversationManager::OnConversationResponseMenu);
  RegisterTalkCommands(this);
}

void ConversationManager::ConversationStart() {
  PlayerData::Instance().OnConversationStart();
  PlayerData::Instance().isOnConversation = true;
  SetHud(false);
  const Dialogue::State* talk = Dialogue::Current();
  isClear = talk && std::count(std::begin(kWithoutBlur), std::end(kWithoutBlur), talk->name) > 0;
  if (auto here = First<Visit>()) isClear |= here->isClear;
  isBlurred = false;
}

// Behind people and close-ups. Where there is neither, one speaks of the place itself.
void ConversationManager::BlurThePlace() {
  bool isCovered = !NPCController::Instance().IsPlaceInView();
  if (isClear || isDrunk || std::exchange(isBlurred, isCovered) == isCovered) return;
  if (isCovered) UIProxy::Call(&Glowgrading::SetBlurOn, 0, Glowgrading::kBehindTalks, 0.3f);
  else UIProxy::Call(&Glowgrading::SetBlurOff, 0.3f);
}

void ConversationManager::ConversationEnd() {
  if (!FSM::Instance().isSceneTransited) SetHud(true);  // else it comes back behind the black screen
  if (!isDrunk) UIProxy::Call(&Glowgrading::SetBlurOff, 0);
  UIProxy::Call(&UILogicVignette::SetConversationVignetteCanvas, false);
  litSpeaker.clear();
}

// Follows the speaker; while somebody is still coming in, the light waits for him.
void ConversationManager::OnFrame() {
  const Dialogue::State* talk = Dialogue::Current();
  PlayerData::Instance().isOnConversation = talk != nullptr;
  if (!talk) return litSpeaker.clear();
  BlurThePlace();
  if (talk->name == litSpeaker) return;
  auto& stage = NPCController::Instance();
  if (stage.isReadyToFocus && talk->entry != 0) {
    const Actor* actor = Use<StoryStore>().FindActor(talk->name);
    stage.FocusOn(actor ? actor->figure : talk->name);
    litSpeaker = talk->name;
  }
  UIProxy::Call(&UILogicVignette::SetConversationVignetteCanvas, talk->name == "Thought");
}

// With more answers than buttons the way out still gets one: the last.
void ConversationManager::OnConversationResponseMenu(std::vector<Response>& responses) {
  size_t buttons = DialogueUI::Instance().ButtonCount();
  auto exit = std::find_if(responses.begin(), responses.end(), [](auto& r) { return r.isExit; });
  if (buttons && responses.size() > buttons && exit != responses.end() && size_t(exit - responses.begin()) >= buttons) {
    Response out = *exit;
    responses.erase(exit);
    responses.insert(responses.begin() + long(buttons) - 1, out);
  }
  Broadcast(ResponseMSG{int(responses.size()), true});
}

void ConversationManager::AddPersonality(Personality attribute) {
  std::string name = NameOf(attribute);
  if (const FountainConfig::LevelUp* level = LevelOf(attribute)) {
    auto& story = Use<StoryStore>();
    int value = story.Int("Attributes." + name) + 1;
    if (value > kHighestAttribute) return;
    story.Set("Attributes." + name, value);
    Alerts::Show(Localize(name) + " + 1");
    level->Apply(PlayerData::Instance());
    UIProxy::Call(&UILogicCompanion::FillCompanionInfo);
  }
  Play("LevelUp");
  UIProxy::Call(&UILogicPlayer::PlayLevelUp);
  PlayerData::Instance().ResetHPAndEnergy();
}

void ConversationManager::IsDrunkActive(bool isOn) {
  if (!isOn) return UIProxy::Call(&Glowgrading::SetBlurOff, 0);
  UIProxy::Call(&Glowgrading::SetDrunk, 15);
  isDrunk = true;
  Sequence().Wait(15).Call([this] { isDrunk = isBlurred = false; }).Link(object);
}

void ConversationManager::BlackScreenOneSecond() {
  UIProxy::Call(&UILogicBlackScreen::SetBlackScreenInSecond, 0.8f);
  DialogueUI::Instance().HideContinueButton();
  Sequence().Wait(2).Call([] { DialogueUI::Instance().ShowContinueButton(); }).Link(object);
}

void ConversationManager::DisableContinueButton(float seconds) {
  DialogueUI::Instance().HideContinueButton();
  DialogueUI::Instance().HideConversationPanel();
  auto goOn = [] {
    DialogueUI::Instance().ShowContinueButton();
    if (Dialogue::IsActive()) DialogueUI::Instance().ShowConversationPanel();
  };
  Sequence().Wait(seconds).Call(goOn).Link(object);
}

}  // namespace game
