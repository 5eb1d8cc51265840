/*
 * Finds a text size by the name of its field in the settings of the current language, and gives it
 * to the label together with the font.
 */
#include "game/menus/Lettering.h"

#include "engine/core/Log.h"
#include "engine/core/Signals.h"
#include "engine/objects/Object.h"

using namespace engine;

namespace game {

static const Known<Lettering> known("Lettering");

void Lettering::OnCreated() { Subscribe<LanguageChange>(this, &Lettering::OnLanguage); }

void Lettering::Dress() {
  auto label = object->Get<Label>();
  auto* field = TypeOf<TextSettings>().FindField(size);
  // A misspelt size shows up only in the log; the label keeps its letters.
  if (!label || !field) return Log::Error(object->Path(), " has no label or no size \"", size, "\"");
  const TextSettings& settings = LanguageTextConfig::Current();
  label->SetFont(settings.font);
  label->SetSize(float(field->write(&settings).Number()));
}

}  // namespace game
