#include "game/core/DriverAnswers.h"

#include "engine/dialogue/StoryStore.h"
#include "engine/driver/Driver.h"
#include "game/core/FSM.h"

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
}

}  // namespace game
