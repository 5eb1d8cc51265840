#include "game/core/DriverAnswers.h"

#include "engine/core/Signals.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/driver/Driver.h"
#include "engine/graphics/Graphics.h"
#include "engine/saves/Saves.h"
#include "engine/text/Texts.h"
#include "game/core/FSM.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/LoadPrefabManager.h"

namespace game {

void AnswerDriver(engine::Driver& driver) {
  using engine::Data;
  // While a scene changes nobody is there yet.
  driver.Answer("state", [](const Data::List&) -> Data {
    FSM& fsm = FSM::Instance();
    return fsm.isSceneTransited ? std::string() : engine::NameOf(fsm.curStateEnum);
  });
  driver.Answer("story", [](const Data::List& arguments) -> Data {
    if (arguments.empty()) return {};
    auto& variables = engine::Use<engine::StoryStore>().Variables();
    auto found = variables.find(arguments[0].Text());
    return found == variables.end() ? Data() : found->second;
  });
  // What a conversation can order: order [[NPCFadeIn("Joe", 0)]]. Whoever isn't in the scene is called first: cast "Joe".
  driver.Answer("order", [](const Data::List& arguments) { return engine::Use<engine::Dialogue>().Lua().Run(arguments.at(0).Text(), "driver"); });
  // Begins a conversation.
  driver.Answer("talk", [](const Data::List& arguments) -> Data { return engine::Dialogue::Start(arguments.at(0).Text()), true; });
  // Goes to a place as an exit would: enter "Dungeon1_2".
  driver.Answer("enter", [](const Data::List& arguments) -> Data {
    FSMState place;
    if (!engine::FromName(arguments.at(0).Text(), place)) return false;
    return FSM::Instance().Switch(place), true;
  });
  driver.Answer("cast", [](const Data::List& arguments) -> Data {
    NPCType type;
    if (!engine::FromName(arguments.at(0).Text(), type)) return false;
    LoadPrefabManager::Instance().LoadNPC(type);
    return true;
  });
  // Where the slots lie, for scripts that scratch or carry them.
  driver.Answer("saves", [](const Data::List&) -> Data { return engine::Saves::Folder().string(); });
  // To look at pictures in other languages and windows: language "zh_CN", window(1024, 768).
  driver.Answer("language", [](const Data::List& arguments) -> Data {
    engine::Texts::SetLanguage(arguments.at(0).Text());
    engine::Broadcast(LanguageChange{engine::Texts::Language()});
    return true;
  });
  driver.Answer("window", [](const Data::List& arguments) -> Data {
    engine::Graphics::SetWindow(int(arguments.at(0).Number()), int(arguments.at(1).Number()), engine::WindowMode::Window);
    return true;
  });
}

}  // namespace game
