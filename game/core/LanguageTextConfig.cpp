/*
 * Finds the fonts and letter sizes for a language and puts them on labels. `Dress` asks `Current`,
 * which passes the language shown now to `GetTextSettings`. The row is looked up anew on each
 * call, so a change of language takes effect with the next one, but labels dressed earlier keep
 * their look until they are dressed again.
 */
#include "game/core/LanguageTextConfig.h"

#include "engine/canvas/Label.h"
#include "engine/text/Texts.h"

using namespace engine;

namespace game {

static const KnownConfig<LanguageTextConfig> known("LanguageTextConfig");

// Returns a reference into the configuration or to `kPlain`, never to a temporary; it stays good
// as long as the rows aren't changed.
const TextSettings& LanguageTextConfig::GetTextSettings(const std::string& language) const {
  static const TextSettings kPlain;
  Language wanted = Language::Default;
  FromName(language, wanted);
  // Rows match exactly and the first match wins. With rows for en and zh, "zh_CN" doesn't fall
  // back to zh but gets the first row, en.
  for (auto& row : textSettings)
    if (row.language == wanted) return row;
  // With no rows at all, the defaults of `TextSettings` serve: Vollkorn, and 32 for every size.
  return textSettings.empty() ? kPlain : textSettings[0];
}

const TextSettings& LanguageTextConfig::Current() {
  return Config<LanguageTextConfig>().GetTextSettings(Texts::Language());
}

// `size` is a pointer to a member, so the caller picks the kind of text and the language's row
// supplies the number. Font and size both come from that row; `boldFont` isn't applied here.
void LanguageTextConfig::Dress(Label& label, float TextSettings::*size) {
  label.style.font = Current().font;
  label.style.size = Current().*size;
}

}  // namespace game
