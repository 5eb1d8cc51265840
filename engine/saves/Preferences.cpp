/*
 * Keeps text settings in memory and in one JSON file. SetFolder replaces what is in memory with
 * the file's content; Get answers from memory alone, while Set changes memory and writes the file
 * in the same call.
 */
#include "engine/saves/Preferences.h"

#include <filesystem>

#include "engine/core/Log.h"
#include "engine/core/Services.h"
#include "engine/data/Json.h"
#include "engine/saves/SafeFile.h"

namespace engine {

void Preferences::SetFolder(const std::filesystem::path& folder) {
  auto& self = Use<Preferences>();
  RemoveUnfinished(folder);
  self.file_ = folder / "preferences.json";
  self.values_ = self.changed_ = {};
  std::string error, text = ReadWhole(self.file_);
  if (!text.empty()) self.values_ = FromJson(text, &error);
  // A missing or empty file gives no text, is never parsed and so counts as no error.
  if (error.empty()) return;
  Log::Warning(self.file_.string(), " can't be read and is set aside: ", error);
  SetAside(self.file_);
}

std::string Preferences::Get(const std::string& key, const std::string& fallback) {
  const Data& value = Use<Preferences>().values_[key];
  return value.IsText() ? value.Text() : fallback;
}

// Another window of the game may have changed others meanwhile: those stay as they are in the file.
void Preferences::Set(const std::string& key, const std::string& value) {
  auto& self = Use<Preferences>();
  if (self.values_[key].IsText() && self.values_[key].Text() == value) return;
  self.values_.Set(key, value);
  self.changed_.Set(key, value);
  if (self.file_.empty()) return;
  std::string error;
  Data kept = FromJson(ReadWhole(self.file_), &error);
  // If the file can't be parsed, all values in memory stand in for it. Otherwise just this game's
  // changes go on top: if another window wrote a new language and this one a key, both end up in
  // the file.
  if (!error.empty()) kept = self.values_;
  for (auto& [name, mine] : self.changed_.Named()) kept.Set(name, mine);
  std::string why = WriteSafely(self.file_, ToJson(kept));
  if (!why.empty()) Log::Warning("The preferences can't be written: ", why);
}

}  // namespace engine
