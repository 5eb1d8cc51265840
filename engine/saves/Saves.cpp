#include "engine/saves/Saves.h"

#include "engine/core/Log.h"
#include "engine/core/Services.h"
#include "engine/data/Json.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/saves/SafeFile.h"

namespace engine {
namespace fs = std::filesystem;

void Saves::SetFolder(const fs::path& folder) { Use<Saves>().folder_ = folder; }
fs::path Saves::PathOf(int slot) { return Use<Saves>().folder_ / ("slot-" + std::to_string(slot) + ".json"); }
Event<int>& Saves::SaveEnded() { return Use<Saves>().saveEnded_; }
bool Saves::Has(int slot) { return fs::exists(PathOf(slot)); }

void Saves::AddSaver(const std::string& key, std::function<Data()> record, std::function<void(const Data&)> keep, bool needed) {
  Use<Saves>().savers_[key] = {std::move(record), std::move(keep), needed};
}
void Saves::RemoveSaver(const std::string& key) { Use<Saves>().savers_.erase(key); }

Data Saves::ReadSlot(int slot, std::string* error) {
  if (!Has(slot)) return *error = "This slot is empty.", Data();
  std::string why;
  Data data = FromJson(ReadWhole(PathOf(slot)), &why);
  if (!why.empty() || !data["records"].IsTable()) {
    Log::Warning("Slot ", slot, " can't be read: ", why);
    return *error = "This save is damaged.", Data();
  }
  if (data["version"].Number() > kVersion) return *error = "This save comes from a newer game.", Data();
  return data;
}

std::string Saves::Save(int slot) {
  auto& self = Use<Saves>();
  Data data = Data::Table(), records = Data::Table();
  for (auto& [key, saver] : self.savers_) records.Set(key, saver.record());
  data.Set("version", kVersion);
  data.Set("story", Use<StoryStore>().Save());
  data.Set("records", records);
  std::string why = WriteSafely(PathOf(slot), ToJson(data));
  if (!why.empty()) return Log::Warning("Slot ", slot, " can't be written: ", why), "The game could not be saved: " + why;
  self.saveEnded_(slot);
  return "";
}

std::string Saves::Load(int slot) {
  std::string error;
  Data data = ReadSlot(slot, &error);
  if (!error.empty()) return error;
  auto savers = Use<Saves>().savers_;
  for (auto& [key, saver] : savers)
    if (saver.needed && !data["records"][key]) return Log::Warning("Slot ", slot, " has no ", key), "This save is incomplete.";
  if (!data["story"].IsTable()) return "This save is incomplete.";
  Use<StoryStore>().Load(data["story"]);
  for (auto& [key, saver] : savers)
    if (data["records"][key]) saver.keep(data["records"][key]);
  return "";
}

void Saves::Delete(int slot) {
  std::error_code none;
  fs::remove(PathOf(slot), none);
}

Data Saves::ReadRecord(int slot, const std::string& key, std::string* error) {
  std::string why;
  Data data = ReadSlot(slot, &why);
  if (error) *error = Has(slot) ? why : "";
  return data["records"][key];
}

std::string Saves::WriteRecord(int slot, const std::string& key, const Data& record) {
  std::string why;
  Data data = Has(slot) ? ReadSlot(slot, &why) : Data();
  // A damaged file is set aside, never written over.
  if (!why.empty()) fs::rename(PathOf(slot), PathOf(slot).string() + ".damaged");
  Data records = data["records"];
  records.Set(key, record);
  data.Set("version", kVersion);
  data.Set("records", records);
  return WriteSafely(PathOf(slot), ToJson(data));
}

fs::path Saves::Folder() { return Use<Saves>().folder_; }

Preferences::Preferences() {
  std::string error, text = ReadWhole(Saves::Folder() / "preferences.json");
  if (!text.empty()) values_ = FromJson(text, &error);
  if (!error.empty()) Log::Warning("The preferences can't be read: ", error);
}

std::string Preferences::Get(const std::string& key, const std::string& fallback) {
  const Data& value = Use<Preferences>().values_[key];
  return value.IsText() ? value.Text() : fallback;
}

void Preferences::Set(const std::string& key, const std::string& value) {
  Data& values = Use<Preferences>().values_;
  if (values[key].IsText() && values[key].Text() == value) return;
  values.Set(key, value);
  std::string why = WriteSafely(Saves::Folder() / "preferences.json", ToJson(values));
  if (!why.empty()) Log::Warning("The preferences can't be written: ", why);
}

}  // namespace engine
