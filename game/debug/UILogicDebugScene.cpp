#include "game/debug/UILogicDebugScene.h"

#include <algorithm>

#include "engine/canvas/Label.h"
#include "engine/canvas/Stack.h"
#include "game/core/Config.h"
#include "game/core/FSM.h"

using namespace engine;

namespace game {

static const Known<UILogicDebugScene> known("UILogicDebugScene");

void UILogicDebugScene::OnStart() {
  for (auto& [name, value] : Names(StoryState{})) CreateButton(name, StoryState(value));
  KeyboardScreens::Add(this, &UILogicDebugScene::IsUp, &UILogicDebugScene::OnKey);
}

void UILogicDebugScene::CreateButton(const std::string& name, StoryState checkpoint) {
  Ref<Object> copy = Clone(button->object, button->object->Parent());
  copy->SetName(name);
  Ref<Label> label = copy->Get<Label>(Where::Below);
  label->text = name;
  label->SetSize(buttonFontSize);
  buttons_.push_back(copy->Get<Button>());
  buttons_.back()->Add(this, [this, checkpoint] { SetName(checkpoint); });
  copy->SetActive(true);
}

void UILogicDebugScene::SetName(StoryState checkpoint) {
  if (FSM::Instance().isSceneTransited) return;
  StoryStateConfig config = Config<StoryStateConfig>();
  config.storyState = checkpoint;
  FSM::Instance().Switch(config.Init());
}

bool UILogicDebugScene::OnKey(Key key) {
  int columns = button->object->Parent()->Get<Stack>()->columns;
  switch (key) {
    case Key::Up: Choose(chosen_ - columns); break;
    case Key::Down: Choose(chosen_ < 0 ? 0 : chosen_ + columns); break;
    case Key::Left: case Key::TabLeft: Choose(chosen_ - 1); break;
    case Key::Right: case Key::TabRight: Choose(chosen_ + 1); break;
    case Key::IndexUp: Choose(chosen_ - 6 * columns); break;
    case Key::IndexDown: Choose(chosen_ + 6 * columns); break;
    case Key::Enter:
      if (chosen_ >= 0) buttons_[size_t(chosen_)]->Click();
      break;
    default: return false;
  }
  return true;
}

// It looks as if the pointer lay on it.
void UILogicDebugScene::Choose(int index) {
  if (chosen_ >= 0) buttons_[size_t(chosen_)]->OnPointerExit({});
  chosen_ = std::clamp(index, 0, int(buttons_.size()) - 1);
  buttons_[size_t(chosen_)]->OnPointerEnter({});
  list->Reveal(*buttons_[size_t(chosen_)]->object);
}

}  // namespace game
