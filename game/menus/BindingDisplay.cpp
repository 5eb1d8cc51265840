#include "game/menus/BindingDisplay.h"

#include "engine/canvas/Button.h"
#include "engine/canvas/Sight.h"
#include "engine/core/Signals.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {

static const Known<BindingDisplay> known("BindingDisplay");

constexpr float kKey = 140, kLetter = 18;  // how wide it is at least, and for each letter

void BindingDisplay::OnCreated() {
  Input::BindingsChanged().Subscribe(this, &BindingDisplay::ShowBinding);
  Input::DeviceChanged().Subscribe(this, &BindingDisplay::OnDevice);
  Subscribe<LanguageChange>(this, &BindingDisplay::OnLanguage);
  if (presses) Input::Get(map, action).Subscribe(this, &BindingDisplay::Press, 1);
}

void BindingDisplay::ShowBinding() {
  if (!cap || !text) return;  // its prefab is damaged, which the log has said
  text->text = Input::DisplayName(Input::Get(map, action));
  bool hasKeys = Input::IsByKeys() || (teaches && Input::CurrentDevice() == Device::Mouse);
  cap->SetActive(hasKeys && !text->text.empty());
  cap->Get<Layout>()->size.x = std::max(kKey, kLetter * float(text->text.size()));  // "Right click" is a wide one
}

// Down, up and click, as a finger has them; whoever was pressed is let go, whatever happened meanwhile.
bool BindingDisplay::Press(const ActionEvent& event) {
  Ref<Button> button = object->Get<Button>(Where::Above);
  if (!button) return false;
  if (event.phase == Phase::Cancelled) return button->IsPressed() && (button->OnPointerUp({}), true);
  const PlayerData& player = PlayerData::Instance();
  if (player.isMenuOn || (restsInFights && player.IsBattle()) || !FindSeen(*button->object)) return false;
  event.phase == Phase::Started ? button->OnPointerDown({}) : button->Click();
  return event.phase == Phase::Performed;
}

}  // namespace game
