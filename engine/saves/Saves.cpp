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
    Log::Warning("Slot ", slot, " can't be read: ", why);
    *error = "This save is damaged.";
    return Data();
  }
  if (data["version"].Number() > kVersion) {
    *error = "This save comes from a newer game.";
    return Data();
  }
  return data;
}

std::string Saves::Save(int slot) {
  auto& self = Use<Saves>();
  Data data = Data::Table(), records = Data::Table();
  for (auto& [key, saver] : self.savers_) records.Set(key, saver.record());
  data.Set("version", kVersion);
  data.Set("story", Use<StoryStore>().Save());
  data.Set("records", records);
  // A damaged file must not take the place of the good one before it.
  if (std::string damage; Has(slot) && !ReadSlot(slot, &damage)) SetAside(PathOf(slot));
  std::string why = WriteSafely(PathOf(slot), ToJson(data));
  if (!why.empty()) {
    Log::Warning("Slot ", slot, " can't be written: ", why);
    return "The game could not be saved: " + why;
  }
  self.saveEnded_(slot);
  return "";
}

std::string Saves::Load(int slot, const std::function<void()>& before) {
  Data data;
  std::vector<std::function<void()>> keep;
  std::string why = ReadAll(slot, data, keep);
  if (!why.empty()) return why;
  before();
  for (auto& part : keep) part();
  return "";
}

Data Saves::Check(int slot, std::string* why) {
  Data data;
  std::vector<std::function<void()>> unused;
  *why = ReadAll(slot, data, unused);
  return why->empty() ? data["records"] : Data();
}

std::string Saves::ReadAll(int slot, Data& data, std::vector<std::function<void()>>& keep) {
  std::string error;
  data = ReadSlot(slot, &error);
  if (!error.empty()) return error;
  if (!data["story"]["variables"].IsTable()) return "This save is incomplete.";
  Reading reading("slot " + std::to_string(slot));
  reading.skipsUnknown = true;  // an older game knew other fields
  std::vector<std::function<void()>> parts = {[story = data["story"]] { Use<StoryStore>().Load(story); }};
  for (auto& [key, saver] : Use<Saves>().savers_) {
    const Data& record = data["records"][key];
    if (!record) return Log::Warning("Slot ", slot, " has no ", key), "This save is incomplete.";
    auto scope = reading.In(key);
    parts.push_back(saver.read(record, reading));
  }
  if (reading.problems()) return "This save is damaged.";
  keep = std::move(parts);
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
  if (!why.empty()) SetAside(PathOf(slot));
  Data records = data["records"];
  records.Set(key, record);
  data.Set("version", kVersion);
  data.Set("records", records);
  return WriteSafely(PathOf(slot), ToJson(data));
}

fs::path Saves::Folder() { return Use<Saves>().folder_; }

}  // namespace engine
