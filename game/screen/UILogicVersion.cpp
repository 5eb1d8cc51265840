/*
 * Writes "Ver " and the application's version into the label when the object starts.
 */
#include "game/screen/UILogicVersion.h"

#include "engine/app/Application.h"

namespace game {

static const engine::Known<UILogicVersion> known("UILogicVersion");

void UILogicVersion::OnStart() { versionText->text = "Ver " + engine::Application::Version(); }

}  // namespace game
