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
void Saves::Add(const std::string& key, Saver saver) { Use<Saves>().savers_[key] = std::move(saver); }

bool Saves::Has(int slot) {
  std::error_code none;
  return fs::exists(PathOf(slot), none);
}

Data Saves::ReadSlot(int slot, std::string* error) {
  if (!Has(slot)) {
    *error = "This slot is empty.";
    return Data();
  }
  std::string why;
  Data data = FromJson(ReadWhole(PathOf(slot)), &why);
  if (!why.empty() || !data["records"].IsTable()) {
    Log::Warning("Slot ", slot, " can't be read: ", why.empty() ? "it holds no records" : why);
    *error = "This save is damaged.";
    return Data();
  }
  if (data["version"].Number() > kVersion) {
    *error = "This save comes from a newer game.";
    return Data();
  }
  return data;
}

// The page that takes an old one's place has been read again: one that nobody can load would be a game lost.
std::string Saves::Save(int slot) {
  auto& self = Use<Saves>();
  Data data = Data::Table(), records = Data::Table();
  for (auto& [key, saver] : self.savers_) records.Set(key, saver.record());
  data.Set("version", kVersion);
  data.Set("story", Use<StoryStore>().Save());
  data.Set("records", records);
  std::string text = ToJson(data), why, damage;
  Parts unused;
  Data again = FromJson(text, &why);
  if (why.empty()) why = Examine(slot, again, unused);
  if (why.empty())
    why = WriteSafely(PathOf(slot), text, Has(slot) && !ReadSlot(slot, &damage) ? OldFile::Unusable : OldFile::Fine);
  if (!why.empty()) {
    Log::Warning("Slot ", slot, " can't be written: ", why);
    return "The game could not be saved: " + why;
  }
  self.saveEnded_(slot);
  return "";
}

std::string Saves::Load(int slot, Data* story) {
  std::string why;
  Parts keep;
  Data data = ReadSlot(slot, &why);
  if (why.empty()) why = Examine(slot, data, keep);
  if (!why.empty()) return why;
  if (story) *story = data["story"];
  else Use<StoryStore>().Load(data["story"]);
  for (auto& part : keep) part();
  return "";
}

Data Saves::Check(int slot, std::string* why) {
  Parts unused;
  Data data = ReadSlot(slot, why);
  if (why->empty()) *why = Examine(slot, data, unused);
  return why->empty() ? data["records"] : Data();
}

std::string Saves::Examine(int slot, const Data& data, Parts& keep) {
  if (!data["story"]["variables"].IsTable()) return "This save is incomplete.";
  Reading reading("slot " + std::to_string(slot));
  reading.skipsUnknown = true;  // an older game knew other fields
  for (auto& [key, saver] : Use<Saves>().savers_) {
    const Data& record = data["records"][key];
    if (!record) {
      Log::Warning("Slot ", slot, " has no ", key);
      return "This save is incomplete.";
    }
    auto scope = reading.In(key);
    keep.push_back(saver.read(record, reading));
  }
  return reading.problems() ? "This save is damaged." : "";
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
  OldFile old = why.empty() ? OldFile::Fine : OldFile::Unusable;
  Data records = data["records"];
  records.Set(key, record);
  data.Set("version", kVersion);
  data.Set("records", records);
  return WriteSafely(PathOf(slot), ToJson(data), old);
}

fs::path Saves::Folder() { return Use<Saves>().folder_; }

}  // namespace engine
