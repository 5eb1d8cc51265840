#pragma once
#include <string>
#include <vector>

#include "game/core/Config.h"
#include "game/core/Enum.h"

namespace engine { class Label; }

namespace game {

// Raised when the player has chosen another language; open panels write their texts anew.
struct LanguageChange { std::string language; };

// Fonts and letter sizes of each language.
class LanguageTextConfig {
 public:
#define TEXT_LANGUAGES(_) _(Default, 0) _(zh, 1) _(en, 2) _(jp, 3) _(zh_CN, 4)
  enum class Language : int { TEXT_LANGUAGES(NAMED_ENUM_MEMBER) };

#define TEXT_SIZES(_) \
  _(MenuTextSize) _(tabSize) _(itemListTextSize) _(itemDescSize) _(descPopUpTextSize) _(logicItemDescTextSize) \
  _(journalTitleTextSize) _(journalTextSize) _(settingsTitleTextSize) _(settingsSubTitleTextSize) \
  _(settingsSubTitle2TextSize) _(settingsDescTextSize) _(saveDateTextSize) _(saveLocationTextSize) \
  _(saveLoadWarningTextSize) _(savePlaytimeTextSize) _(questListTextSize) _(questContextSize) \
  _(questContextPopUPTextSize) _(attributesPersonalityTextSize) _(attributesDetailTextSize) _(npcName) _(npcDesc) \
  _(trueFactTitle) _(npcFact) _(locationTextSize) _(subTitleSize) _(portraitNameSize) _(responseSize) \
  _(TutorialTextSize) _(destinationText) _(yesOrNoText) _(alterTextSize) _(BossPopupSize)
  struct TextSettings {
    Language language = Language::Default;
    std::string font = "Vollkorn", boldFont = "Vollkorn Bold";
#define SIZE_MEMBER(name) float name = 32;
    TEXT_SIZES(SIZE_MEMBER)
#undef SIZE_MEMBER
    template <class V> static void Describe(V& v) {
      FIELDS(language, font, boldFont);
#define SIZE_FIELD(name) v.Field(#name, &TextSettings::name);
      TEXT_SIZES(SIZE_FIELD)
#undef SIZE_FIELD
    }
  };
  std::vector<TextSettings> textSettings;

  // The row of a language ("en", "zh", "jp", "zh_CN"), or the first one.
  const TextSettings& GetTextSettings(const std::string& language) const;
  // The row of the language that is shown now.
  static const TextSettings& Current();
  // Sets a label in the current language's font and in one of its sizes: Dress(title, &TextSettings::tabSize).
  static void Dress(engine::Label& label, float TextSettings::*size);

  template <class V> static void Describe(V& v) { FIELDS(textSettings); }
};
using TextSettings = LanguageTextConfig::TextSettings;

inline std::span<const engine::EnumName> Names(LanguageTextConfig::Language) {
  static constexpr engine::EnumName all[] = {TEXT_LANGUAGES(NAMED_ENUM_NAME)};
  return all;
}

}  // namespace game
