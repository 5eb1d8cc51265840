#include "game/flow/PlainStage.h"

#include "engine/scenes/Scenes.h"
#include "engine/text/Texts.h"
#include "game/core/Config.h"
#include "game/core/FSM.h"

namespace game {
namespace {

const engine::Known<PlainStage> known("PlainStage");
const KnownConfig<PlainStages> config("PlainStages");

constexpr float kColumn = 600, kRow = 116;

}  // namespace

bool PlainStages::Has(FSMState place) {
  std::string scene = SceneOf(place);
  return !scene.empty() && !engine::Scenes::Exists(scene);
}

void PlainStage::OnStart() {
  FSMState here = FSM::Instance().curStateEnum;
  title->text = engine::NameOf(here);
  const PlainStages& stages = Config<PlainStages>();
  if (auto exits = stages.exits.find(here); exits != stages.exits.end())
    for (FSMState to : exits->second) AddButton(engine::NameOf(to), [to] { FSM::Instance().Switch(to); });
  if (buttons_.empty()) AddButton(engine::Localize("ReturnToMenu"), [] { FSM::Instance().Switch(FSMState::MainMenu); });
  // Two columns, from the top down; a last one alone stands in the middle.
  for (size_t i = 0; i < buttons_.size(); ++i) {
    bool alone = i % 2 == 0 && i + 1 == buttons_.size();
    buttons_[i]->position += engine::Vec2{kColumn * (alone ? 0.5f : float(i % 2)), -kRow * float(i / 2)};
  }
}

void PlainStage::AddButton(const std::string& text, std::function<void()> action) {
  engine::Ref<engine::Object> copy = engine::Clone(exit->object, exit->object->Parent());
  copy->Get<engine::Label>(engine::Where::Below)->text = text;
  copy->Get<engine::Button>()->Add(this, std::move(action));
  copy->SetActive(true);
  buttons_.push_back(copy->Get<engine::Layout>());
}

}  // namespace game
