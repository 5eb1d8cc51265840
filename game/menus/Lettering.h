#pragma once
#include "engine/canvas/Label.h"
#include "game/core/LanguageTextConfig.h"

namespace game {

// Keeps the label beside it in the letters of the player's language: Lettering = { size = "tabSize" }. The size is one
// of those of `LanguageTextConfig`.
class Lettering : public engine::Component {
 public:
  std::string size = "journalTextSize";

  void OnCreated() override;
  void OnEnabled() override { Dress(); }

  template <class V> static void Describe(V& v) { FIELDS(size); }

 private:
  void Dress();
  void OnLanguage(const LanguageChange&) { Dress(); }
};

}  // namespace game
